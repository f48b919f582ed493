/*
 * Checks how the database loads packed tables, derives values from settings and rows, and searches
 * them. The loading tests go through reg.db with a replaced reg.loadText, while the derivation
 * tests build a database of their own and hand it tables directly. In both, the tables have to be
 * in before initStaticData reads them out.
 */
import { deflateSync } from 'node:zlib';
import { beforeEach, expect, test, vi } from 'vitest';
import { CommonFront } from '../core/CommonFront';
import { reg } from '../core/registry';
import { CommonDB } from './CommonDB';
import type { Params, Tables } from './rows';

/**
 * Latin-1 turns each byte into one character, which inflate in CommonDB.ts reverses with
 * charCodeAt.
 */
const packed = (tables: object) => deflateSync(JSON.stringify(tables)).toString('latin1');
const load = (name: 'NameDataDB' | 'CommonDataDB', force?: boolean) =>
  new Promise<boolean>(done => reg.db.initData(name, done, force));

/** The database with these settings and tables read out. Rows need only what the test is about. */
function derived(params: Partial<Params>, tables: { [T in keyof Tables]?: Record<number, object> } = {}): CommonDB {
  const db = new CommonDB();
  // Each setting becomes a numbered row of param and value, the shape from which initStaticData
  // copies the value to a member named by param.
  const ConfigDB = Object.fromEntries(Object.entries(params).map(([param, value], id) => [id, { param, value }]));
  db.setTables({ ...tables, ConfigDB } as unknown as Partial<Tables>);
  db.initStaticData();
  return db;
}

beforeEach(() => {
  vi.spyOn(console, 'warn').mockReturnValue();
  // The load flags live on the object, so a kept one would answer the next test's load without
  // calling loadText.
  reg.db = new CommonDB();
  // unpack hands its errors to reg.front, so the failing loads below need it.
  reg.front = CommonFront;
});

test('the common data are loaded once, unless forced', async () => {
  // The table named toString must be refused, since the prototype chain has that name; otherwise
  // String(reg.db) below would fail on a number.
  const loadText = vi.fn((_, done) => done(null, packed({ GoodsDB: { 1: { name: '金币' } }, toString: 1 })));
  reg.loadText = loadText;
  expect(await load('CommonDataDB')).toBe(true);
  // Sets isParseCommonData, so that the last expectation can show the forced load clearing it.
  reg.db.initStaticData();
  expect(reg.db.GoodsDB[1]?.name).toBe('金币');
  expect(String(reg.db)).toBe('[object Object]');
  expect(await load('CommonDataDB')).toBe(true);
  expect(loadText).toHaveBeenCalledTimes(1);
  expect(await load('CommonDataDB', true)).toBe(true);
  expect(loadText).toHaveBeenCalledTimes(2);
  expect(reg.db.isParseCommonData).toBe(false);
});

// An empty asset counts as loaded because unpack skips it. The other three fail at different
// steps: before unpack, while inflating, and in JSON.parse.
test.each([
  ['an empty asset', null, '', true],
  ['a failed load', new Error('offline'), null, false],
  ['bytes that do not inflate', null, 'nonsense', false],
  ['text that does not parse', null, deflateSync('{').toString('latin1'), false],
])('%s', async (_, error, text, isLoaded) => {
  vi.spyOn(console, 'error').mockReturnValue();
  reg.loadText = (_, done) => done(error, text);
  expect(await load('NameDataDB')).toBe(isLoaded);
  expect(reg.db.isLoad).toBe(isLoaded);
});

// Among the cases: an empty first part of INFINITE_RECRUIT_COST gives 1800 and a missing second
// part 0; the last vehicle bonus, 10 for 3 equal skills, also holds for 4 and 5; a welfare value
// of 155 comes out as 15. Without settings and missions, maxMissionId is just the 7 added on top.
test.each<[Partial<Params>, Partial<CommonDB>]>([
  [{ INFINITE_RECRUIT_COST: ';0.5' }, { buildZhaoMuMaxCount: 1800, buildZhaoMuSplicData: '0.5' }],
  [{ INFINITE_RECRUIT_COST: '2000' }, { buildZhaoMuMaxCount: 2000, buildZhaoMuSplicData: 0 }],
  [
    { VEHICLE_SKILL_ADD_PRE: '2=5;3=10', VEHICLE_MAX_VACANCY: '6' },
    { skillAddPres: { 2: 5, 3: 10, 4: 10, 5: 10 }, skillAddMaxNum: 3 },
  ],
  [
    { WEEKCARD_WELFARE: '1;2;155', LIFELONGCARD_WELFARE: '1;2;300' },
    { weekAddGoldAdition: 15, lifelongAddGoldAdition: 30 },
  ],
  [{ BUILD_TALENT_ADD: '1=0;4=40' }, { buildTalentAdds: { 1: 0, 4: 40 }, buildMaxEmpoyTalentNum: 4 }],
  [{ VEHICLE_SKILL_APT_VALUE: '1=2=3' }, { skillAptValues: { 1: { skillNum: 2, addApt: 3 } } }],
  [{ CREATE_FORUM_COST: '370079=1' }, { CREATE_FORUM_COST_ITEM: 370079 }],
  [{ GOLD_SPEED_ACHEIVEMTN_REWARD: '1000=20=3' }, { goldSpeedRewards: [{ speed: '1000', diamond: '20', title: '3' }] }],
  [{}, { buildTalentAdds: undefined, TELENT_SKILL_NUM: 6, maxMissionId: 7, VehicleList: [] }],
])('%o is read as %o', (params, values) => {
  const db = derived(params);
  for (const [name, value] of Object.entries(values)) expect(Reflect.get(db, name)).toEqual(value);
});

// The highest key is 1050, and 1050 + 7 = 1057.
test('seven stages beyond the last mission count as well', () => {
  const { minMissionId, maxMissionId } = derived({}, { MissionDB: { 1001: {}, 1050: {} } });
  expect([minMissionId, maxMissionId]).toEqual([1001, 1057]);
});

test('a broken trial is skipped, and the bosses of the others are numbered on', () => {
  const log = vi.spyOn(console, 'log').mockReturnValue();
  // Each column lists two bosses, so the single name in trial 2 does not fit the rest.
  const trial = { qualification: '100;200', firstWinCurrency: '1;2', bossIcon: 'a=b;c=d', bossName: '甲;乙' };
  const db = derived(
    { PARTY_STAGE_SCORE: '5' },
    { BusinessBossDB: { 1: trial, 2: { ...trial, bossName: '甲' }, 3: { ...trial } } },
  );
  expect(log).toHaveBeenCalledTimes(1);
  expect(db.BusinessBossDB[2]?.static).toBeUndefined();
  // The id is the place within the trial, from 0, while index runs on across trials: after the two
  // bosses of trial 1, the second of trial 3 has 4.
  expect(db.BusinessBossDB[3]?.static?.[1]).toEqual({
    id: 1,
    hp: '200',
    reward: '2',
    bossName: '乙',
    bossIcon: 'c',
    smallIcon: 'd',
    index: 4,
  });
  expect(db.partyNeedScores).toEqual([5]);
});

test('the car show and the trade war are sorted anew at each login', () => {
  const boss = (bossId: number, type: number) => ({ bossId, type });
  const db = derived(
    {},
    {
      VehicleViewDB: {
        1: { VehicleID: 400002, rewardPool: 2 },
        2: { VehicleID: 400001, rewardPool: 1 },
        3: { VehicleID: 0, rewardPool: 1, commonReward: '1=1' },
        4: { VehicleID: 0, rewardPool: 1, commonReward: '2=1' },
      },
      WorldBossDB: { 1: { bossList: [boss(1, 1), boss(2, 1), boss(3, 2), boss(4, 2), boss(5, 2)] } },
      WorldBossRankDB: { 2001: { rankList: [{ rank: [1, 3], reward: '100002=5' }] } },
    },
  );
  // A second run skips the settings but sorts again; if VehicleReward were not emptied first, its
  // prizes would be joined twice.
  db.initStaticData();
  // Ordered by rewardPool; rows with VehicleID 0 only bring prizes.
  expect(db.VehicleList.map(row => row.VehicleID)).toEqual([400001, 400002]);
  expect(db.VehicleReward).toEqual({ 1: '1=1;2=1' });
  // The wave restarts when the type changes: two bosses of type 1 get 0 and 1, three of type 2 get
  // 0 to 2.
  expect(Object.values(db.TradeWar[1]!).map(one => one.waveIndex)).toEqual([0, 1, 0, 1, 2]);
  expect([db.TradeWarFirstBoss[1]?.[1]?.bossId, db.TradeWarFirstBoss[1]?.[2]?.bossId]).toEqual([1, 3]);
  // Section 2 of group 1 is row 1000 * 2 + 1 = 2001. Its band includes both ends, 1 and 3, so
  // ranks 0 and 4 get nothing.
  expect([0, 3, 4].map(rank => db.getTradeWarRankRewardsStr(1, 2, rank))).toEqual(['', '100002=5', '']);
});

test('rows with missing columns are left out', () => {
  // One row lacks the column and one is null; neither may stop the sorting.
  const broken = { 1: {}, 2: null as unknown as object };
  const db = derived(
    {},
    { VehicleViewDB: broken, WorldBossDB: broken, ActivityDB: broken, BusinessBossDB: { 1: {}, 2: broken[2] } },
  );
  expect([db.VehicleList, db.VehicleReward, db.TradeWar]).toEqual([[], {}, {}]);
});

test('rows are searched loosely, by rising key', () => {
  // Although b is written first, JavaScript lists integer keys first and rising: 3, 20, b.
  const table: Record<string, { lv: number; name?: string }> = { b: { lv: 3 }, 20: { lv: 3 }, 3: { lv: 1 } };
  expect(reg.db.getDbDataBySearch(table, { lv: '3' })).toBe(table[20]);
  expect(reg.db.getDbDataBySearch(table, {})).toBe(table[3]);
  // A criterion of undefined fits rows that lack the column.
  expect(reg.db.getDbListBySearch(table, { lv: 3, name: undefined })).toEqual([table[20], table.b]);
  expect(reg.db.getDbListBySearch(table, { lv: 4 })).toEqual([]);
});
