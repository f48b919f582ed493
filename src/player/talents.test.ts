/*
 * Checks the talent rules through a complete player object built from a small set of tables and
 * parameters. Records enter through the same sync methods that store them in the roster, and the
 * tests then ask for abilities, speeds, prices or what is affordable. The expected numbers are
 * worked out from `world`, so changing a row or parameter there shifts results in several tests at
 * once.
 */
import { expect, test } from 'vitest';
import { reg } from '../core/registry';
import { player, talentRecord, vehicleRecord } from './testing';

const MODEL = 1;
const STAR = 2;

/**
 * Skill 4 sits in `skill4`, the aptitude slot, and adds a flat 0.6. Skill 12 raises gold speed by
 * 10 per cent at level 1 and by 5 more for each further level. Its price of 0 at level 2 marks the
 * end of its levels.
 */
const world = {
  tables: {
    TalentDB: {
      1: { Id: 1, type: MODEL, quality: 2, goldSpeed: 30, skill1: 12, isShowEffect: 0 },
      2: { Id: 2, type: STAR, quality: 3, goldSpeed: 10, skill4: 4, isShowEffect: 1 },
      3: { Id: 3, type: STAR, quality: 3, goldSpeed: 10, isShowEffect: 0 },
    },
    TalentSkillDB: {
      4: { id: 4, type: 2, param3: 0.6, isCanUpdate: 0 },
      12: { id: 12, type: 12, param3: 10, param4: 5, isCanUpdate: 1 },
      13: { id: 13, type: 3, param3: 12, param4: 0.8, isCanUpdate: 1 },
    },
    TalentSkillUpdateDB: {
      1: { level: 1, skillType: 12, consume: '100012=500' },
      2: { level: 2, skillType: 12, consume: '100012=0' },
    },
    TalentUpdateStarDB: {
      1: { star: 1, level: 10, consume: '370016=2', unlockSkillNum: 0 },
      2: { star: 2, level: 20, consume: '370016=4', unlockSkillNum: 1 },
    },
    VehicleDB: {
      1: { ID: 1, star: 5, vehicleType: STAR, qualification: 20, bonusPercent: 10, bonusPercent2: 6 },
      2: { ID: 2, star: 5, vehicleType: MODEL, qualification: 35, bonusPercent: 10, bonusPercent2: 0 },
    },
    VehicleSkillDB: { 7: { id: 7, effectTalentType: 0 }, 8: { id: 8, effectTalentType: MODEL } },
  },
  params: {
    TALENT_ATTRIBUTE: '5',
    TALENT_GOLDSPEED: '2;0.5',
    TALENT_LEVELUP_CONSUMEMONEY: '3;100',
    VEHICLE_SKILL_APT_VALUE: '5=3=5',
    VEHICLE_SKILL_ADD_PRE: '2=20;3=50',
    VEHICLE_MAX_VACANCY: '8',
    FORUM_SKILL_ADD_TALENT_PERCENT: '5;8',
  },
};

// The ability is 1040.5 before truncation. The speed before percentages is 2.08 + 300 - 5 =
// 297.08, and the skill's 10 per cent makes it 326.788.
test('a talent without a vehicle: ability and gold speed', () => {
  const me = player(world);
  me.initSyncTalentList({ list: [talentRecord({ talentId: 1, apt: 100, level: 10, lvs: [1] })] });
  const talent = me.talentList[1]!;
  // 100 × 10 + 5 × 9² × 100 / 1000
  expect(me.getTalentAllAttriValue(talent)).toBe(1040);
  // 2 × 1040 / 1000 + 30 × 10 - 0.5 × 10, and 10 per cent
  expect(Number(me.getTalentSpeed(talent))).toBe(326.788);
  // Forum level 1 adds 5 to the skill's 10 per cent: 297.08 × 1.15 = 341.642.
  me.forumSkill = { [MODEL]: { skillid: MODEL, level: 1 } };
  expect(Number(me.getTalentSpeed(talent))).toBe(341.642);
  // Only two percentages are configured, so level 9 takes the last one, 8: 297.08 × 1.18 =
  // 350.5544.
  me.forumSkill[MODEL]!.level = 9;
  expect(Number(me.getTalentSpeed(talent))).toBe(350.5544);
  expect(me.getAllTalentSpeed()).toBe('350');
  // The same talent of somebody else, whose forum skills nobody knows.
  expect(me.getAllTalentSpeed({ 1: talent }, {})).toBe('326');
});

// 12 + 0.8 × 14 = 23.2. `toBe` compares exactly, so a floating-point remainder would fail here.
test('a skill is worth no crumbs of a per cent', () => {
  const me = player(world);
  expect(me.getTalentSkillAddPer({ static: reg.db.TalentSkillDB[13]!, lv: 15 })).toBe(23.2);
});

test('a vehicle raises aptitude and ability, more so for its own profession', () => {
  const me = player(world);
  const [model, star] = [talentRecord({ talentId: 1, apt: 20 }), talentRecord({ talentId: 2, apt: 20 })];
  me.initSyncTalentList({ list: [model, star] });
  // The fourth copy of the skill sits in an added slot: no part of the set, but it counts by itself.
  me.initVehicleList({ list: [vehicleRecord({ typeId: 1, lv: 3, skills: [7, 7, 8, 7], talentId: 1 })] });
  const vehicle = me.vehicleList[1]!;
  expect(vehicle.apt).toBe(35);
  // Skill 8 is for MODEL, so talent 1 counts all four skills (0.4) and talent 2 only the three
  // copies of skill 7 (0.3). The extra 0.06 goes to talent 2, which shares the vehicle's
  // profession.
  const bonus = (talentId: number) => me.getTalentEquipVehicleAddPer(me.talentList[talentId]!, vehicle);
  expect(bonus(1)).toBeCloseTo(0.4 * 1.2);
  expect(bonus(2)).toBeCloseTo((0.3 + 0.06) * 1.2);
  // 20 + 35: the vehicle suits STAR, so this MODEL talent gets no bonus on its aptitude.
  expect(me.getTalentApt(me.talentList[1])).toBe(55);
  // 20 + 0.6 + 35 + 3.5: floored once when the vehicle is tried on, and before the sum when it is driven.
  expect(me.getTalentApt(me.talentList[2], vehicle)).toBe(59);
  me.syncVehicle({ vt: vehicleRecord({ typeId: 1, lv: 3, talentId: 2 }) });
  // Now driven, the vehicle gives 38.5 floored to 38, and 38 + 20.6 is floored to 58.
  expect(me.getTalentApt(me.talentList[2])).toBe(58);
});

// 1091 and 1092 lie on either side of the price. Level 10 is the cap of star 1, where experience
// no longer matters and the check turns to cards, of which this player is given none.
test.each([
  [9, '1091', false],
  [9, '1092', true], // 3 × 8² + 100 × 9
  [10, '9999999', false], // at the star's cap only cards help
])('at level %i with %s experience the next level is affordable: %s', (level, talentExp, isAffordable) => {
  const me = player(world);
  me.initSyncTalentList({ list: [talentRecord({ level })] });
  me.talentExp = talentExp;
  expect(me.getAllTalentIsCanUpdateOrTuPo()).toBe(isAffordable);
});

test('the next star takes cards, and the last one is the end', () => {
  const me = player({ ...world, bag: { 370016: 4 } });
  me.initSyncTalentList({ list: [talentRecord({ level: 20 })] });
  expect(me.getAllTalentIsCanTuPo()).toBe(true);
  // The four cards would cover the price in the row of star 2, but there is no row for star 3, so
  // the answer is still false.
  me.updateSingleTalent({ talent: talentRecord({ level: 20, star: 2 }) });
  expect(me.getAllTalentIsCanUpdateOrTuPo()).toBe(false);
});

test('gold skills are paid from the talent’s own experience, up to the last level', () => {
  const me = player(world);
  // Each call overwrites the same talent, so the three cases in the array depend only on their own
  // experience and skill level.
  const canRaise = (exp: number, level: number) => {
    me.updateSingleTalent({ talent: talentRecord({ exp, lvs: [level] }) });
    return me.getAllTalentSkillsIsCanUpdate();
  };
  expect([canRaise(499, 1), canRaise(500, 1), canRaise(500, 2)]).toEqual([false, true, false]);
  // `findRow` keeps references to the rows, so this change is seen even though the table has
  // already been indexed. It would not be if `level` or `skillType`, the columns searched by, were
  // changed.
  reg.db.TalentSkillUpdateDB[1]!.needTalentLv = 10;
  expect(canRaise(500, 1)).toBe(false);
});

// 9999 experience is far above the price of 500, so only the skill level of 0 can be what stops
// the raise.
test('a skill that is still locked is worth nothing, and waits for no price', () => {
  const me = player(world);
  me.initSyncTalentList({ list: [talentRecord({ talentId: 1, exp: 9999, lvs: [0] })] });
  const talent = me.talentList[1]!;
  expect(me.getTalentSkillAddGoldSpeed(talent)).toBe(0);
  expect(me.getTalentSkillsIsCanUpdate(talent)).toBe(false);
});

// The first level is quoted without looking at the experience, which is why 0 still expects one
// level for 100. From level 8 the sum is 947 + 1092 = 2039, and the cap stops it there although
// more could be paid.
test.each([
  [8, '99999', 2, '2039'], // 3 × 7² + 100 × 8, and 3 × 8² + 100 × 9, up to the cap at 10
  [1, '250', 1, '100'], // 203 more would be too much
  [1, '0', 1, '100'],
])('from level %i a press for ten with %s experience takes %i', (level, talentExp, levels, price) => {
  const me = player(world);
  me.initSyncTalentList({ list: [talentRecord({ level })] });
  me.talentExp = talentExp;
  expect(me.getTalentNextLevels(me.talentList[1]!, 10)).toEqual({ levels, price });
});

test('lists the roster by quality and aptitude, then those who are missing', () => {
  const me = player(world);
  const list = [
    talentRecord({ talentId: 1, apt: 90 }),
    talentRecord({ talentId: 2, apt: 5 }),
    talentRecord({ talentId: 3, apt: 9 }),
  ];
  me.initSyncTalentList({ list });
  // Quality comes before aptitude: talent 1 is last despite its 90, and 3 beats 2 by 9 to 5.6.
  expect(me.getTalentListByProfession().map(talent => talent.talentId)).toEqual([3, 2, 1]);
  expect(me.getTalentListByProfession(STAR, 2).map(talent => talent.talentId)).toEqual([2]);
  // The map passed in replaces the player's own roster, in which talent 2 would not be missing.
  expect(me.getNoHaveTalentList(STAR, 1, { 3: me.talentList[3]! }).map(row => row.Id)).toEqual([2]);
});
