/*
 * Checks when a rank board is asked for again, how replies are filed, which screens redraw and
 * which season's rewards apply. Each test makes its own player, feeds it replies and reads what
 * was sent or redrawn from done.
 */
import { expect, test } from 'vitest';
import { reg } from '../core/registry';
import { answer, done, player } from './testing';

const reply = (type: number, value: string | null = null) => ({
  type,
  value,
  myRank: 3,
  worldRanks: { rankList: [] },
});

// The reply is stamped with 1000. Ages of 0 and 1 second count as fresh; at 1002 the age is 2, so
// the first request goes out. The numbers are running totals.
test('a board is asked for again two seconds after it came', () => {
  const me = player({ now: 1000 });
  me.initRankByMsg(reply(3));
  const asks = [1000, 1001, 1002].map(now => {
    reg.time.setServerTime(now);
    me.sendRankMsg(3);
    return done.sent.length;
  });
  expect(asks).toEqual([0, 0, 1]);
});

test('the board of the gold speeds tells the player where he stands', () => {
  const me = player();
  me.rank = 9;
  me.initRankByMsg(reply(21));
  expect(me.rank).toBe(9);
  me.initRankByMsg(reply(3));
  expect(me.rank).toBe(3);
});

test('parades and unions have no common board across servers; unions have their own', () => {
  const me = player();
  for (const type of [6, 7]) me.sendCrossRankMsg(type);
  expect(done.sent).toEqual([]);
  me.sendCrossUnionRankMsg();
  // This reply names no type. The callback adds the union type, which files the board under 7.
  answer(reg.pb.M_ID_CROSS_UNION_RANK_LIST, { worldRanks: { rankList: [] }, myRank: 4 });
  expect(me.crossRankList[7]).toMatchObject({ rank: 4 });
});

test("the player's value survives a reply without one, a union's does not", () => {
  const me = player();
  for (const value of ['70', null]) {
    me.initRankByMsg(reply(21, value));
    me.initUnionRankByMsg(reply(22, value));
  }
  expect([me.rankList[21]?.value, me.rankList[22]?.value]).toEqual(['70', undefined]);
});

// Only open screens are recorded, so the refresh of main that board 3 also causes does not show
// here.
test.each([
  [3, ['rankingLay.updateUiInfo']],
  [1, []],
  [30001, ['rankSingleLay.updateUiInfo']],
])('board %i redraws %j', (type, redrawn) => {
  player({ open: ['rankingLay', 'rankSingleLay'] }).initRankByMsg(reply(type));
  expect(done.names()).toEqual(redrawn);
});

test('rewards belong to their season, whichever was looked at first', () => {
  const me = player({
    now: '2019-03-08',
    tables: {
      ConsortiumActivityDB: {
        1: { activityId: 1, beginDate: '2019-03-01', endDate: '2019-03-08' },
        2: { activityId: 2, beginDate: '2019-03-08', endDate: '2019-03-15' },
      },
      ConsortiumAwardDB: { 1: { activityId: 1, reward: 'old' }, 2: { activityId: 2, reward: 'new' } },
    },
  });
  const rewards = (time?: number) => me.getRankAwardList(time).map(row => row.reward);
  // Seven days back is 2019-03-01, the first season's opening day. A season includes its beginDate
  // but not its endDate, so 2019-03-08 belongs to the second alone.
  const lastWeek = reg.time.getServerTime() - 604800;
  expect([rewards(lastWeek), rewards(), rewards(lastWeek)]).toEqual([['old'], ['new'], ['old']]);
  reg.time.setServerTime(reg.time.DateToTime('2019-03-15')!);
  expect(rewards()).toEqual([]);
});
