import { expect, test } from 'vitest';
import { reg } from '../core/registry';
import type { Activity, ActivityCondition } from '../data/rows';
import type { activityConditionTemp } from '../net/records';
import { answer, done, player } from './testing';

const NOW = '2019-03-05 12:00';

const activity = <Fields extends object>(activityId: number, fields: Fields) => ({
  activityId,
  childType: 0,
  beginShowTime: '2019-03-01',
  beginTime: '2019-03-01',
  endTime: '2019-03-08',
  endShowTime: '2019-03-10',
  ...fields,
});

const progress = (conditionId: number, value: string, isGetReward = false, startTime = 0): activityConditionTemp => ({
  conditionId,
  value,
  isGetReward,
  startTime,
});

/** Activities by id, each with its tiers and the player's progress. */
function running(
  activities: Partial<Activity>[],
  tiers: Record<number, Partial<ActivityCondition>> = {},
  list: Record<number, activityConditionTemp[]> = {},
  world: Parameters<typeof player>[0] = {},
) {
  const keyed = Object.fromEntries(activities.map(row => [row.activityId, row]));
  const conditions = Object.entries(tiers).map(([id, tier]) => [id, { conditionId: Number(id), ...tier }]);
  const tables = { ActivityDB: keyed, ActivityConditionDB: Object.fromEntries(conditions), ...world.tables };
  const me = player({ now: NOW, ...world, tables });
  me.activitys = list;
  return me;
}

test.each([
  ['-5', '3', false],
  ['120', '100', true],
  ['99.9', '100', false],
  ['100.5', '100', true],
  ['12345678901234567890', '9999999999999999999', true],
])('a progress of %s against a target of %s: claimable %s', (value, param3, claimable) => {
  const me = running([activity(1, { activityType: 3 })], { 11: { param3 } }, { 1: [progress(11, value)] });
  expect(me.isActivityIsRedByType(3)).toBe(claimable);
  me.activitys![1]![0]!.isGetReward = true;
  expect(me.isActivityIsRedByType(3)).toBe(false);
});

test.each([
  ['2019-02-28 23:59', false],
  ['2019-03-01 00:00', true],
  ['2019-03-10 00:00', true],
  ['2019-03-10 00:01', false],
])('at %s an activity is shown: %s', (now, shown) => {
  expect(running([activity(1, { activityType: 3 })], {}, {}, { now }).isActivityIsShowByType(3)).toBe(shown);
});

test('without payment a kind hides whose first activity has to be paid for', () => {
  const rows = [activity(1, { activityType: 5 }), activity(2, { activityType: 5 })];
  const shown = (paid: number) => {
    const me = running(rows, { 11: { activityId: paid, type: 16 } });
    expect(me.isActivityIsShowByType(5)).toBe(true);
    Object.assign(reg.config, { canPay: false });
    me.updateActivityPayStatus();
    return me.isActivityIsShowByType(5);
  };
  expect([shown(1), shown(2)]).toEqual([false, true]);
  expect(running(rows, {}, {}, { pageVars: { isAudit: 1 } }).isActivityIsShowByType(5)).toBe(false);
});

test('a fund shines only until it ends', () => {
  const fund = activity(1, { activityType: 7, childType: 3 });
  const me = running([fund], { 11: { param3: 1 } }, { 1: [progress(11, '5')] });
  expect(me.isActivityIsRedByType(7)).toBe(false);
  me.identityFundEndTime = reg.time.getServerTime() + 1;
  expect(me.isActivityIsRedByType(7)).toBe(true);
});

test.each([
  ['a personal race', 1, -1, '2019-03-09', true],
  ['a race under way', 1, 1, '2019-03-07', false],
  ['the 30th union', 2, 30, '2019-03-09', true],
  ['the 31st union', 2, 31, '2019-03-09', false],
  ['an unranked union', 2, -1, '2019-03-09', false],
])('the reward of %s', (_, childType, rank, now, red) => {
  const me = running([activity(1, { activityType: 4, childType })], {}, { 1: [progress(11, '0')] }, { now });
  me.rankList[1] = { list: [], rank, coolTime: 0 };
  expect(me.isShowRedXianshiChongbang()).toBe(red);
  me.registerTime = reg.time.DateToTime('2019-03-08')!;
  expect(me.isShowRedXianshiChongbang()).toBe(false);
});

test('the full list brings activities and asks for the boards of its races; one gift of four is chosen', () => {
  const me = player({ now: NOW, open: ['main'] });
  const texts = { activityName: '', getWay: 0, description: '', rewardDesc: '', icon: '', pic: '', unit: '' };
  const sent = (id: number, activityType: number, childType: number) => ({
    ...texts,
    ...activity(id, { activityType, childType }),
    conditionalText: '今日充值;元',
  });
  const gifts = [1, 2, 3, 4, 5].map(id => progress(id, '0', id === 2));
  const dbList = [sent(7, 5, 1), sent(8, 4, 1), sent(9, 4, 2), sent(21, 25, 1)];
  me.initSyncActivityData({ list: [{ activityId: 7, list: gifts }], dbList, acdbList: [] }, true);
  expect(reg.db.ActivityDB[7]).toMatchObject({ conditionalText1: '今日充值', conditionalText2: '元' });
  expect(done.sent).toEqual([
    { id: reg.pb.M_ID_PLAYER_RANK, body: { type: 8 } },
    { id: reg.pb.M_ID_UNION_ACTIVITY_RANK, body: { type: 9 } },
    { id: reg.pb.M_ID_PLAYER_RANK, body: { type: 21 } },
  ]);
  expect(me.activitys![7]!.map(gift => gift.isGetReward)).toEqual([true, true, true, true, false]);
  expect([me.festivalTypeId, me.personActivityId]).toEqual([25, 21]);
  expect(done.names()).toContain('main.updateFestivalMenu');

  me.initSyncActivityData({ list: [{ activityId: 21, list: [progress(31, '70.5')] }] });
  expect(me.getFestivalTotalScore()).toBe(70);
  expect(Object.keys(reg.db.ActivityDB)).toHaveLength(4);
});

test('a festival shines for a task that needs no progress', () => {
  const me = running([activity(1, { activityType: 25, childType: 3 })], { 11: { activityId: 1, param3: 0 } });
  me.festivalTypeId = 25;
  me.getFestivalActivityRed();
  expect(me.festivalRed).toBe(true);
});

test('the gift for nothing stays for some days after it was taken', () => {
  const day = 86400;
  const offered = (...taken: (number | null)[]) => {
    const tiers = Object.fromEntries(taken.map((_, i) => [i + 1, { activityId: 6, param2: 3, param3: i }]));
    const me = running([activity(6, { activityType: 6 })], tiers);
    const now = reg.time.getServerTime();
    const gifts = taken.map((days, i) => progress(i + 1, '0', days !== null, now - (days ?? 0) * day));
    me.activitys = { 6: gifts };
    me.updateFreeGiftStatus();
    return [!me.freeGiftDisappear, me.freeGiftAllBuy];
  };
  expect(offered(4, null)).toEqual([true, false]);
  expect(offered(4, 2)).toEqual([true, true]);
  expect(offered(4, 4)).toEqual([false, true]);
});

test('a claim shows what was won, the president his own reward', () => {
  const me = player();
  const claimed: boolean[] = [];
  const claim = (ret: number, isPresidentReward: boolean | null) => {
    me.sendActivityGetRewardMsg(9, 0, '100001=5', { x: 1, y: 2 }, won => claimed.push(won), '100002=5');
    answer(reg.pb.M_ID_ACTIVITY_GET_REWARD, { ret, isPresidentReward });
  };
  claim(0, null);
  claim(0, true);
  claim(7, null);
  expect(claimed).toEqual([true, true, false]);
  expect(done.calls).toEqual([
    ['commonUi.createCommonRewardEffect', '100001=5', { x: 1, y: 2 }],
    ['commonUi.createCommonRewardEffect', '100002=5', { x: 1, y: 2 }],
  ]);
});

test('the wheel is red until its first spin, the welfare button until a pack is bought', () => {
  const wheel = activity(1, { activityType: 9, childType: 1 });
  const packs = activity(2, { activityType: 9, childType: 2 });
  const tiers = { 11: { activityId: 1 }, 21: { activityId: 2, param1: 1008 } };
  const me = running([wheel, packs], tiers, {}, { tables: { MallDB: { 1008: { id: 1008 } } }, open: ['main'] });
  expect([me.isLuckPoolButRed(), me.isLuckyWheelOpen]).toEqual([true, true]);
  me.activitys = { 1: [progress(11, '1')] };
  expect(me.isLuckPoolButRed()).toBe(false);

  expect(me.isActiveOpen({ activeType: 9, childType: 2 })).toBe(true);
  expect(me.isBuyPreferentialOnce()).toBe(false);
  me.shopBuyGoods = { 1008: { shopId: 1008, count: 1 } };
  expect(me.isBuyPreferentialOnce()).toBe(true);
});

test.each([
  ['2019-03-07 12:00', true],
  ['2019-03-09 12:00', false],
])('at %s a lantern calls for being lit: %s', (now, isLit) => {
  const [TICKETS, LANTERN] = [19, 380002];
  const tables = {
    GoodsDB: { [LANTERN]: { goodsId: LANTERN, category: TICKETS } },
    FestivalDB: { 20: { item: `380001,${LANTERN}` } },
  };
  const me = Object.assign(running([activity(1, { activityType: 20 })], {}, {}, { now, tables }), {
    festivalTypeId: 20,
  });
  me.updateDepotItem({ itemId: 1, itemType: LANTERN, num: 3, isExist: true });
  expect(me.isHaveItemByCategory(TICKETS)).toBe(isLit);
});
