/*
 * Checks what a town costs and earns: hiring prices, gold speed, upgrades, managers, plots,
 * missions and the mansion. Most tests begin with `town`, a player with one building made from the
 * small tables in `world`; the mission tests take a player without buildings, and the mansion test
 * brings its own table. State comes in through the same message methods that server records use,
 * or is set on the player directly, and the getters are then compared with numbers worked out by
 * hand from the tables.
 */
import { describe, expect, test, vi } from 'vitest';
import { faults } from '../core/guard';
import { reg } from '../core/registry';
import { player, talentRecord } from './testing';

const building = { buildingId: 200100, staffCount: 20, level: 5, talentIds: [1, 2] };
const mission = (pointid: number, addAddition: string) => ({
  pointid,
  chapter: 1,
  blood: '900;1000',
  attack: '5;6',
  addAddition,
});

/**
 * Units differ between the tables. Mission and manager additions count in thousandths (200 adds
 * 0.2, 70 adds 0.07), skills and BUILD_TALENT_ADD in hundredths (60 adds 0.6, 10 gives × 1.1). A
 * change to one row moves the expected numbers of several tests.
 */
const world = {
  tables: {
    BuildBaseDB: {
      200100: { staffAddGold: 2, addStaffCost: 2000 },
      200200: { companyCount: 3, goldSpeed: 100, consume: '100001=500' },
    },
    BuildUpdateDB: {
      1: { buildingId: 200100, Level: 5, productionAddition: 1.5, needStaffCount: 20, consume: '100001=800' },
      2: { buildingId: 200100, Level: 6, productionAddition: 2, needStaffCount: 30, consume: '' },
      3: { buildingId: 200100, Level: 7, productionAddition: 3, needStaffCount: 40, consume: '' },
    },
    BuilderDB: { 1: { Conusme: 1500 }, 2: { Conusme: 499 }, 1800: { Conusme: 1_000_000 } },
    BuildManagDB: { 1: { id: 1, unlockNum: 1 }, 2: { id: 2, unlockNum: 3 }, 3: { id: 3, unlockNum: 5 } },
    BuildManagUpdateDB: {
      1: { addition: 30, consume: '300001=2' },
      2: { addition: 70, consume: '300001=4' },
      3: { addition: 120, consume: '300001=8' },
    },
    MissionDB: { 1: mission(1, '200100,200'), 3: mission(3, '200100,50'), 5: mission(5, '200200,10') },
    TalentDB: { 1: { Id: 1, skill1: 11 }, 2: { Id: 2, skill1: 12 } },
    TalentSkillDB: {
      11: { id: 11, type: 1, param1: 200300, param3: 40, param4: 10, isCanUpdate: 1 },
      12: { id: 12, type: 1, param1: 200000, param3: 500, param4: 0, isCanUpdate: 0 },
    },
  },
  params: { INFINITE_RECRUIT_COST: '1800;0.5', BUILD_TALENT_ADD: '1=0;2=10;3=20;4=40', TALENT_ATTRIBUTE: '5' },
};

const town = () => {
  const me = player({ ...world, bag: { 300001: 7 } });
  me.initBuildListByMsg({ buildList: [building] });
  return me;
};

// The price is taken from the row of the member to come: 0 staff reads row 1, 1799 reads row 1800.
// It counts in millions, so 998,000 comes to 0. Past the 1800 of INFINITE_RECRUIT_COST the last
// row is scaled by (next member / 1800 - 0.5)².
test.each([
  [0, 3], // 2000 × 1500 = 3,000,000
  [1, 0], // 2000 × 499 has six digits
  [1799, 2000],
  [1800, 501.1], // × (1801 / 1800 - 0.5)² = 0.25055
  [3599, 4500], // × 1.5²
])('hiring with %i members of staff costs %d', (staff, price) => {
  expect(Number(town().getBuildStaffCost(200100, staff))).toBe(price);
});

test('the town stands also when the channel fails to take note of it', () => {
  const me = town();
  const refuse = vi.fn(() => {
    throw new Error('no reports here');
  });
  // Set after `town()` has brought in its building, so `refuse` counts just the two messages
  // below.
  Object.assign(globalThis, { sdk: { reportLoginBuilding: refuse, reportBuildingCount: refuse } });
  // Both reports throw on purpose, so the handler drops the errors.
  faults.handler = () => {};
  me.initBuildListByMsg({ buildList: [{ ...building, level: 6 }] });
  me.updateBuildByMsg({ building: { ...building, buildingId: 200200 } });
  // Two calls show that both reports were tried; the levels show that the replaced building and
  // the new one were stored all the same.
  expect([refuse.mock.calls.length, me.buildList[200100]?.level, me.buildList[200200]?.level]).toEqual([2, 6, 5]);
});

test('a building earns by staff, level, missions, talents and managers', () => {
  const me = town();
  // At stage 3 mission 1 is finished and mission 3 under way, so building 200100 gets 200
  // thousandths and not 250.
  me.missionStatic = me.getStateMissionDataByID(3);
  me.missionPassId = 3;
  me.updateBuildMissionAdition();
  // An exp of 2500 earns the addition of row 2, 70 thousandths.
  me.buildManagerList = { 1: { id: 1, exp: 2500 } };
  // On level 3 the skill gives 40 + 2 × 10 = 60 hundredths. Talent 2 is not in this list, but
  // still counts as the second one in the building, which gives the factor 1.1.
  me.initSyncTalentList({ list: [talentRecord({ talentId: 1, lvs: [3] })] });
  // (2 + 8) × 20 × (1.5 + 0.2 + 0.6 × 1.1 + 0.07)
  expect(Number(me.getSingleBuildGoldSpeed(200100, 5, '8'))).toBe(486);
  // One member of staff on level 6: (2 + 8) × (2 + 0.2 + 0.66 + 0.07) = 29.3.
  expect(Number(me.getSingleStaffBuildGoldSpeed(200100, 6, '8', 1))).toBe(29.3);
});

test('what talents add is not cut before it counts', () => {
  const me = town();
  // Four talents raise the skill's 1% by 40% to 1.4%. Cut to a whole percent, it would give 151000
  // instead of 151400.
  me.buildList[200100] = { ...building, staffCount: 1, talentIds: [1, 2, 3, 4] };
  reg.db.TalentSkillDB[11]!.param3 = 1;
  me.initSyncTalentList({ list: [talentRecord({ talentId: 1, lvs: [1] })] });
  // 100,000 x (1.5 + 0.014)
  expect(me.getSingleBuildGoldSpeed(200100, 5, '99998')).toBe('151400');
});

// The row of level 5 asks for 20 members of staff and 800 gold, and the second and third case each
// miss one of them by one.
test.each([
  [20, 5, 800, true],
  [19, 5, 800, false],
  [20, 5, 799, false],
  [40, 7, 999, false], // the last level
])(
  'a building with %i members of staff on level %i calls for the next one with %i gold: %s',
  (staffCount, level, gold, isCalling) => {
    const me = town();
    Object.assign(me, { gold: String(gold), buildMaxLevel: 7 });
    me.buildList[200100] = { ...building, staffCount, level };
    expect(me.getBuildIsCanUpdateLv(200100)).toBe(isCalling);
  },
);

test('managers come with grown buildings, and step up for cards', () => {
  const me = town();
  const grown = [200100, 200200, 200300].map(buildingId => ({ ...building, buildingId, level: 10 }));
  me.syncUpdateBuildListMsg({ buildList: grown });
  expect(Object.keys(me.buildManagerList)).toEqual(['1', '2']);
  expect(me.buildCountKeyed).toBe(3);
  // The bag holds 7 cards. The steps cost 2, 4 and 8, so the one after an exp of 2500 is out of
  // reach.
  const canStepUp = (exp: number) => me.getSingerManagerIsCanUpdate({ id: 1, exp });
  expect([0, 999, 1000, 2500].map(canStepUp)).toEqual([true, true, true, false]);
});

// The next plot is 200200, which asks for a speed of 100, stage 3 and 500 gold. Each refused case
// falls short in one of them.
test.each([
  ['99', 3, '500', false],
  ['100', 2, '500', false],
  ['100', 3, '499', false],
  ['100', 3, '500', true],
])('with a speed of %s, stage %i and %s gold the next plot is open: %s', (goldSpeed, missionPassId, gold, isOpen) => {
  const me = Object.assign(town(), { goldSpeed, missionPassId, gold });
  expect(me.getBuildIsCanUnLock()).toBe(isOpen);
});

describe('missions', () => {
  // A mission spans two stages from its `pointid`: mission 1 is under way at 1 and 2 and counts
  // from 3 on. At 5 missions 1 and 3 add up to 200 + 50 for the same building.
  test.each([
    [1, {}],
    [2, {}],
    [3, { 200100: 200 }],
    [5, { 200100: 250 }],
    [6, { 200100: 250 }],
    [7, { 200100: 250, 200200: 10 }],
    [13, {}],
  ])('at stage %i the finished ones add %o', (missionPassId, bonus) => {
    const me = player(world);
    me.syncMissonData({ missionPassId, missionRemoveBlood: '0' });
    expect(me.buildMissionAditionlist).toEqual(bonus);
  });

  test('a refused fight leaves the stage alone', () => {
    const me = player(world);
    me.syncMissonData({ missionPassId: 4, missionRemoveBlood: '100' });
    // A refusal brings null in these fields; taken over as it is, it would wipe out the stage and
    // the blood already removed.
    me.syncMissonData({ missionPassId: null, missionRemoveBlood: null, removeMoney: null });
    expect([me.missionPassId, me.missionRemoveBlood]).toEqual([4, '100']);
  });

  test('fighters take turns, and begin again after the last', () => {
    const me = player(world);
    me.initSyncTalentList({ list: [7, 8].map(talentId => talentRecord({ talentId })) });
    // Of two fighters, index 2 is the last one, 8. Passing true asks for the one after him, which
    // wraps round to 7.
    me.misssionSelectTalentIndex = 2;
    expect([me.getMissionSelectTalentId(), me.getMissionSelectTalentId(true)]).toEqual([8, 7]);
  });
});

// Level 1 asks for 500 gold and two items. Gold is not rounded up, so 499.9 is too little, and on
// level 2, the last row, no wealth helps.
test.each([
  [1, '500', 2, true],
  [1, '499.9', 2, false],
  [1, '500', 1, false],
  [2, '9999', 9, false],
])('a mansion of level %i with %s gold and %i items can grow: %s', (mansionLevel, gold, items, canGrow) => {
  const tables = { MansionUpdateDB: { 1: { consume: '100001=500;370001=2' }, 2: { consume: '' } } };
  const me = Object.assign(player({ tables, bag: { 370001: items } }), { mansionLevel, gold });
  expect(me.getSecretBooksIsCanUpdate(13)).toBe(canGrow);
});
