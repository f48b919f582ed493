import { expect, test } from 'vitest';
import { refusals } from '../../server/refusals';
import { goodsCategory, itemIdType } from '../../src/core/enums/goods';
import { ShieldStrData } from '../../src/core/ShieldStrData';
import type { Amount, List, Prize, Table, Tables } from '../../src/data/rows';
import { inTables } from '../../tools/art/inTables';
import { canDraw } from '../art';
import { tables } from '.';
import { ACHIEVEMENTS } from './achievements';
import { TOWN } from './buildings';
import { FROM_TIERS, talentId } from './joining';
import { MAIN_LINE } from './mainLine';
import { params } from './params';
import { go } from './ways';

const { BuildBaseDB, BuildUpdateDB, GoodsDB, MallDB, MissionDB, StatusDB, TalentDB, TalentSkillDB, TaskDB, VehicleDB } =
  tables;

const rows = <Row>(table: Table<Row>): Row[] => Object.values(table);
const keys = <Row>(table: Table<Row>): number[] => Object.keys(table).map(Number);
const split = (text: Amount | List, at = ';') => `${text}`.split(at);
const upTo = (count: number, first = 1) => Array.from({ length: count }, (_, index) => first + index);
const isRising = (values: Amount[]) => values.every((value, at) => !at || Number(value) > Number(values[at - 1]));

/** "100001=5" names goods, or a talent, of which there is at least one. */
function isPrize(pair: string): boolean {
  const [id, count, ...rest] = pair.split('=').map(Number);
  return Boolean(GoodsDB[id!] ?? TalentDB[id!]) && count! > 0 && !rest.length;
}

type Column<Name extends keyof Tables> = Tables[Name] extends Table<infer Row> ? keyof Row & string : never;
const column = <Name extends keyof Tables>(name: Name, ...columns: Column<Name>[]): [string, unknown][] =>
  columns.flatMap(field =>
    Object.entries(tables[name]).map(([key, row]): [string, unknown] => [`${name}.${key}.${field}`, row[field]]),
  );

const PRIZE_PARAMS = [
  'CREATE_FORUM_COST',
  'DAILY_TASK_ACTIVE_REWARD',
  'FIRST_CHARGE_REWARD',
  'RICHBOX_REWARD',
  'SEVEN_ACTIVITY_REWARD',
  'SHARE_REWARD',
  'SIGN_IN_PRIZE',
  'STATUS_FUND_REWARD',
  'THREE_GIFT_EXTRA_REWARD',
  'TURN_TABLE_WEIGHT',
  'VIP_SERVER_REWARDS',
] as const;

test('no text of the game holds a banned word, nor does a name that it proposes', () => {
  const parts = rows(tables.NameDataDB);
  const texts = parts.flatMap(({ surname }) => (surname ? parts.map(({ name }) => surname + name) : []));
  JSON.stringify(tables, (_, value) => (typeof value === 'string' ? texts.push(value) : value));
  const all = texts.join('\n');
  expect(ShieldStrData.shieldStr.filter(word => all.includes(word))).toEqual([]);
});

test('prizes and prices name goods that exist', () => {
  const prizes = [
    ...column('BuildBaseDB', 'consume'),
    ...column('BuildUpdateDB', 'consume'),
    ...column('BuildManagUpdateDB', 'consume'),
    ...column('MansionUpdateDB', 'consume'),
    ...column('StatusDB', 'reward'),
    ...column('TalentSkillUpdateDB', 'consume'),
    ...column('TalentUpdateStarDB', 'consume'),
    ...column('UniversityClassReward', 'reward'),
    ...column('VehicleDB', 'reward'),
    ...column('VehicleStrengthenDB', 'cost'),
    ...column('VehicleViewDB', 'commonReward'),
    ...column('MissionDB', 'unlockbuilding', 'reward'),
    ...column('BusinessBossDB', 'firstWinCurrency', 'passPrize'),
    ...column('ConsortiumAwardDB', 'reward'),
    ...column('UnionBoss', 'unionReward', 'needWealth', 'needDiamond', 'ResetNeedWealth', 'ResetNeedDiamond'),
    ...column('UnionBoss', 'killerReward'),
    ...column('UnionBuilding', 'Reward'),
    ...column('UnionConstruction', 'Cost', 'Reward'),
    ...column('BanquetJoinDB', 'joinPrize'),
    ...column('GoodsDB', 'composeConsume'),
    ...column('MallDB', 'price'),
    ...column('SignInBoxsDB', 'prize'),
    ...column('TaskDB', 'reward'),
    ...column('TargetDB', 'reward', 'extraReward'),
    ...rows(tables.WorldBossRankDB).flatMap(({ rankList }) => rankList.map(({ reward }) => ['rank', reward])),
    ...rows(tables.RandomEvent).flatMap(({ type, K }) => (type === 1 ? [] : [['visitor', K]])),
    ...PRIZE_PARAMS.map(name => [name, params[name]]),
  ] as [string, Prize][];
  const isNone = (pair: string) => pair === '' || pair === '0';
  const faults = prizes
    .flatMap(([name, text]) => text.split(/[;,:]/).map(pair => `${name} ${pair}`))
    .filter(entry => !isNone(entry.split(' ')[1]!) && !isPrize(entry.split(' ')[1]!));
  expect(faults).toEqual([]);
});

test('ways lead to screens that exist, with goods where goods are needed', () => {
  const isPlace = (id: number) => id >= 1001 && id <= 1064 && id !== 1043;
  const withGoods = [1026, 1027];
  const written = [...column('GoodsDB', 'getWay'), ...column('TalentDB', 'getWay')].flatMap(([name, list]) =>
    split(list as List).map((way): [string, string[]] => [name, way.split('=')]),
  );
  const faults = written.filter(
    ([, [text, id, goods]]) =>
      text !== '0' && !(text && isPlace(Number(id)) && (!withGoods.includes(Number(id)) || GoodsDB[goods!])),
  );
  const plain = [
    ...column('TaskDB', 'goToScene'),
    ...column('TargetDB', 'goToScene'),
    ...column('RichBoxDB', 'goToScene'),
    ...column('SecretBooksDB', 'getWay'),
    ...column('GetGoodDB', 'getWay1'),
    ...column('PrivilegeTips', 'gotoId'),
    ...column('GoodsDB', 'canUse').filter(([, canUse]) => Number(canUse) > 1),
  ].filter(([, id]) => {
    const [place, hint] = split(id as Amount, ':');
    return id !== 0 && !(isPlace(Number(place)) && (!hint || tables.ErJiFingerDB[hint]));
  });
  expect([...faults, ...plain]).toEqual([]);
});

test('every picture that a table names can be drawn', () => {
  expect([...new Set(inTables())].filter(path => !canDraw(path))).toEqual([]);
});

test('the town: plots without gaps, equal levels, prices that rise, hiring that costs something', () => {
  expect(keys(BuildBaseDB)).toEqual(upTo(30).map(plot => 200000 + 100 * plot));
  expect(Number(params.UNLOCK_SPACE_BUILD_ID)).toBe(Math.max(...keys(BuildBaseDB)));
  expect(isRising(rows(BuildBaseDB).map(({ goldSpeed }) => goldSpeed))).toBe(true);
  const levels = new Map<number, number[]>();
  for (const { buildingId, Level } of rows(BuildUpdateDB)) {
    levels.set(buildingId, [...(levels.get(buildingId) ?? []), Level]);
  }
  expect([...levels.keys()]).toEqual(keys(BuildBaseDB));
  for (const found of levels.values()) expect(found).toEqual(upTo(levels.get(200100)!.length));

  expect(keys(tables.BuilderDB)).toEqual(upTo(Number.parseInt(params.INFINITE_RECRUIT_COST, 10)));
  const cheapest = Math.min(...rows(BuildBaseDB).map(({ addStaffCost }) => Number(addStaffCost)));
  expect(cheapest * Number(tables.BuilderDB[1]!.Conusme)).toBeGreaterThanOrEqual(1e6);

  expect(rows(tables.BuildManagDB).filter(({ unlockNum }) => unlockNum > 30)).toEqual([]);
  expect(rows(tables.RandomEvent).filter(({ type, attachId }) => type === 1 && !BuildBaseDB[attachId])).toEqual([]);
});

test('missions follow each other, and each list has an entry for every stage', () => {
  let next = 1;
  for (const mission of rows(MissionDB)) {
    const lists = [mission.blood, mission.attack, mission.enmyname, mission.actionlines, mission.enmypic];
    const lengths = [...lists.map(list => split(list).length), split(mission.reward, ',').length];
    expect(new Set(lengths).size, mission.name).toBe(1);
    expect(mission.pointid).toBe(next);
    expect(BuildBaseDB[Number(split(mission.addAddition, ',')[0])]).toBeDefined();
    next += lengths[0]!;
  }
  expect(split(rows(MissionDB).at(-1)!.blood).length).toBeLessThanOrEqual(7);
  const conditions = rows(BuildBaseDB).filter(({ companyCount }) => companyCount && !MissionDB[companyCount]);
  expect(conditions).toEqual([]);
});

/** Cheering, scaring and earning: they do something in any slot but the first and the fourth, which count by themselves. */
const SKILLS_FOR_ANY_SLOT = [3, 4, 12];

test('talents: all kinds of people, with skills for the slots that open', () => {
  expect(keys(TalentDB)).toEqual(upTo(rows(TalentDB).length, 500001));
  const kinds = new Set(rows(TalentDB).map(({ type, quality }) => `${type}.${quality}`));
  expect(kinds.size).toBe(20);

  const open = Object.fromEntries(split(params.TALENT_GRADE_SKILL_INITCOUNT).map(pair => pair.split('=').map(Number)));
  const added = rows(tables.TalentUpdateStarDB).map(({ unlockSkillNum }) => unlockSkillNum);
  for (const { name, quality, skill1, skill2, skill3, skill4, skill5, skill6 } of rows(TalentDB)) {
    const skills = [skill1, skill2, skill3, skill4, skill5, skill6].filter(Boolean);
    expect(skills.length, name).toBeLessThanOrEqual(open[quality] + Math.max(...added));
    expect(
      skills.filter(id => !TalentSkillDB[id]),
      name,
    ).toEqual([]);
    expect(BuildBaseDB[TalentSkillDB[skill1]!.param1], name).toBeDefined();
    expect(TalentSkillDB[skill4]!.description, name).toContain('资质');
    const others = [skill2, skill3, skill5, skill6].filter(Boolean).map(id => TalentSkillDB[id]!.type);
    expect(
      others.filter(type => !SKILLS_FOR_ANY_SLOT.includes(type)),
      name,
    ).toEqual([]);
  }
  expect(Math.max(...Object.values<number>(open)) + Math.max(...added)).toBeLessThanOrEqual(6);
  const values = rows(TalentSkillDB).filter(({ description }) => split(description, '|').length !== 2);
  expect(values).toEqual([]);
  expect(rows(tables.TalentUpdateStarDB).map(({ star }) => star)).toEqual(upTo(added.length));
});

test('vehicles: levels without gaps, eight stands in the show, all stars in the settings', () => {
  const spent = new Map<number, number[]>();
  for (const { star, level, cost, totalConsume } of rows(tables.VehicleStrengthenDB)) {
    const cards = spent.get(star) ?? [];
    expect(level).toBe(cards.length + 1);
    expect(totalConsume).toBe((cards.at(-1) ?? 0) + Number(cost.split('=')[1]));
    spent.set(star, [...cards, totalConsume]);
  }
  expect([...spent.keys()]).toEqual(upTo(7));
  expect(split(params.VEHICLE_SKILL_APT_VALUE).map(triple => Number.parseInt(triple, 10))).toEqual(upTo(7));
  const stands = rows(tables.VehicleViewDB).filter(({ VehicleID }) => VehicleID);
  expect(stands.map(({ rewardPool }) => rewardPool)).toEqual(upTo(8));
  expect(stands.filter(({ VehicleID }) => !VehicleDB[VehicleID])).toEqual([]);
  expect(rows(VehicleDB).filter(({ ID, pic }) => pic !== `${ID}`)).toEqual([]);
});

test('identities rise through all places, each with a level of investment', () => {
  expect(keys(StatusDB)).toEqual(upTo(rows(StatusDB).length, 0));
  expect(
    isRising(
      rows(StatusDB)
        .slice(0, -1)
        .map(({ goldSpeed }) => goldSpeed),
    ),
  ).toBe(true);
  expect([...new Set(rows(StatusDB).map(({ placeType }) => placeType))]).toEqual(upTo(5));
  expect(rows(StatusDB).filter(({ investmentId }) => tables.InvestTeamLvDb[investmentId]?.lv !== investmentId)).toEqual(
    [],
  );
  expect(split(params.TITLE_AREA_NAME)).toHaveLength(5);
  expect(rows(StatusDB).filter(({ unlockTalent }) => unlockTalent && !TalentDB[unlockTalent])).toEqual([]);
});

test('nobody is promised twice, and everybody can be hired', () => {
  const gifts = [
    500001,
    ...FROM_TIERS.map(talentId),
    ...rows(MissionDB).map(({ unlockbuilding }) => Number.parseInt(unlockbuilding, 10)),
    ...rows(StatusDB).map(({ unlockTalent }) => unlockTalent),
    ...rows(MallDB).map(({ goodsId }) => goodsId),
    ...rows(tables.SignInBoxsDB).flatMap(({ prize }) => split(prize).map(pair => Number.parseInt(pair, 10))),
    ...[params.SEVEN_ACTIVITY_REWARD, params.RICHBOX_REWARD, params.TURN_TABLE_WEIGHT, params.FIRST_CHARGE_REWARD]
      .flatMap(text => text.split(/[;:]/))
      .map(pair => Number.parseInt(pair, 10)),
  ].filter(id => TalentDB[id]);
  expect(gifts.toSorted()).toEqual(keys(TalentDB));
});

test('tasks: chains closed on both sides, features that wait for tasks and missions that exist', () => {
  const broken = rows(TaskDB).filter(
    ({ taskId, preTaskId, nextTaskId }) =>
      (preTaskId && TaskDB[preTaskId]?.nextTaskId !== taskId) ||
      (nextTaskId && TaskDB[nextTaskId]?.preTaskId !== taskId),
  );
  expect(broken).toEqual([]);
  expect(keys(tables.AchievmentConditionDB)).toEqual(keys(TaskDB));
  const [MISSION, TASK] = [3, 6];
  const locked = rows(tables.SystemOpenDB).filter(
    ({ conditionValue, value, guideId }) =>
      (conditionValue === MISSION && !MissionDB[value]) ||
      (conditionValue === TASK && !TaskDB[value]) ||
      (guideId && !tables.NoviceGuidesDB[guideId]),
  );
  expect(locked).toEqual([]);
  expect(rows(tables.NoviceGuidesDB).filter(({ nextId }) => nextId && !tables.NoviceGuidesDB[nextId])).toEqual([]);
});

test('the butler has told of his bargains before his first offer opens by itself', () => {
  const offer = tables.SystemOpenDB[19]!;
  const tellers = rows(tables.SystemOpenDB).filter(
    ({ guideId }) => tables.NoviceGuidesDB[guideId]?.nextId === offer.guideId,
  );
  expect(tellers).toMatchObject([{ conditionValue: offer.conditionValue }]);
  expect(isRising([tellers[0]!.value, offer.value])).toBe(true);
});

test('the main line leads to a system only when what came before has opened it', () => {
  const systems: Record<string, number> = {
    [go.ranks]: 8,
    [go.dailyTasks]: 9,
    [go.union]: 11,
    [go.fameHall]: 15,
    [go.college]: 16,
    [go.forum]: 17,
    [go.tradeWar]: 18,
  };
  const [SPEED, IDENTITY] = [1, 5];
  const reached = { [SPEED]: 0, [IDENTITY]: 0 };
  for (const { title, at, counts, target } of MAIN_LINE) {
    if (counts === 'buildings') reached[SPEED] = Math.max(reached[SPEED]!, TOWN[Number(target) - 1]!.speed);
    if (counts === 'identity') reached[IDENTITY] = Number(target);
    const system = tables.SystemOpenDB[systems[at!] ?? 0];
    if (system) expect(Number(system.value), title).toBeLessThanOrEqual(reached[Number(system.conditionValue)]!);
  }
});

test('the main line waits for nothing that is closed whenever somebody has time', () => {
  const timed = ['lessons', 'tradeFights'];
  expect(MAIN_LINE.filter(({ counts }) => timed.includes(counts))).toEqual([]);
  const asked = ACHIEVEMENTS.flatMap(({ goals }) => goals.map(({ counts }) => counts as string));
  expect(asked).toEqual(expect.arrayContaining(timed));
});

test('goods and shops: what the client knows by number is there, and packs have contents', () => {
  const tickets = upTo(3, 370080);
  const known = [...upTo(17, 100001), ...Object.values(itemIdType), 311119, 340003, 370079, ...tickets];
  expect(known.filter(id => !GoodsDB[id])).toEqual([]);
  expect([1008, 1009, 1010, 1510, 1511].filter(id => !MallDB[id])).toEqual([]);
  const packs = rows(GoodsDB).filter(({ category }) => category === goodsCategory.PACK);
  const contents = (id: number) => rows(tables.GoodsBoxDB).filter(({ giftId }) => giftId === id);
  expect(packs.filter(({ goodsId }) => contents(goodsId).length < 3)).toEqual([]);
  expect(split(tables.LuckyWheel[1]!.rate)).toHaveLength(6);
  expect(new Set(split(params.TURN_TABLE_WEIGHT)).size).toBe(12);
});

test('the server has a text for each refusal', () => {
  expect(Object.entries(refusals).filter(([, code]) => !tables.ErrorCodeDB[code]?.errorMessages)).toEqual([]);
});

test('battles and unions: lists of equal length, levels from one', () => {
  for (const { name, qualification, firstWinCurrency, bossIcon, bossName } of rows(tables.BusinessBossDB)) {
    const lengths = [qualification, firstWinCurrency, bossIcon, bossName].map(list => split(list).length);
    expect(new Set(lengths).size, name).toBe(1);
  }
  const levels = rows(tables.Union);
  expect(levels.map(({ Lv }) => Lv)).toEqual(upTo(levels.length));
  expect(isRising(levels.slice(0, -1).map(({ Experience }) => Experience))).toBe(true);
  expect([...new Set(levels.map(({ bossVacancy }) => bossVacancy))]).toEqual(upTo(4));
  for (const level of upTo(3)) {
    const ranks = rows(tables.UniversityClassReward).filter(row => row.level === level);
    expect(ranks).toHaveLength(30);
  }
});
