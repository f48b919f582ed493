/*
 * Runs the rich area against two small stations: seat lists and single changes, the player's own
 * seats, rates in per cent, the own square and the battle ticker. Records go straight into the
 * handlers or come as answers to a request, and the tests then compare the player's state with the
 * messages and redraws kept in done.
 */
import { expect, test } from 'vitest';
import { reg } from '../core/registry';
import type { RichAreaRankTemp } from '../net/records';
import { numberSeats } from './seats';
import { answer, done, player, talentRecord } from './testing';

const ME = 1;
const SQUARE = 10;
const HARBOUR = 20;

/**
 * A userId of 0 stands for a seat that nobody holds.
 */
const seat = (id: number, userId: number): RichAreaRankTemp => ({
  id,
  userId,
  headUrl: null,
  nickname: null,
  totalAttribute: 0,
  getRewardTime: 0,
  unionName: null,
});

/** A square with seats 1 to 5, a harbour with 6 and 7. */
function area() {
  // Only the screens named in open show up among the redraws, so a test's expected names depend on
  // this list.
  const me = player({
    tables: {
      RichBattleDB: {
        [SQUARE]: { ID: SQUARE, name: '广场', capacity: 5, goldSpeed: 100, goldSpeedincrement: 20 },
        [HARBOUR]: { ID: HARBOUR, name: '港口', capacity: 2, goldSpeed: 50, goldSpeedincrement: 0 },
      },
    },
    params: { PERSONAL_RICH_AREA_GOLD_SPEED: '30' },
    open: ['richMyStationLay', 'richRankSingleLay', 'richLay'],
  });
  me.playerId = ME;
  const { seats, numbers } = numberSeats(reg.db.RichBattleDB);
  // Puts the seat tables in place as initUserData does at login. Without them no seat number could
  // be traced to a station.
  return Object.assign(me, { RichStationDatas: seats, RichRichareaIds: numbers });
}

/**
 * Object.entries turns station ids into strings, hence '10' and '20' in the expectations.
 */
const held = (me: ReturnType<typeof area>) =>
  Object.entries(me.richAreaRankList ?? {}).map(([station, seats]) => [station, seats.map(({ userId }) => userId)]);

test('seats are filed by station, also when the list comes in parts', () => {
  const me = area();
  me.initRichAreaRankList({ list: [seat(1, 7)], isFirstMsg: true });
  // Without the first-message mark the list is added to what is there. Seat 99 belongs to no
  // station and is dropped.
  me.initRichAreaRankList({ list: [seat(2, 8), seat(6, 9), seat(99, 9)], isFirstMsg: null });
  expect(held(me)).toEqual([
    ['10', [7, 8]],
    ['20', [9]],
  ]);
  // A first message starts afresh, so the square disappears along with its old holders.
  me.initRichAreaRankList({ list: [seat(7, 5)], isFirstMsg: true });
  expect(held(me)).toEqual([['20', [5]]]);
});

test('a seat changes hands, falls empty or is taken', () => {
  const me = area();
  me.initRichAreaRankList({ list: [seat(1, 7), seat(2, 8)], isFirstMsg: true });
  // Seat 1 passes from 7 to 9, seat 2 is vacated, seat 3 was free already and stays so, and seat 4
  // is newly taken by 6.
  for (const richAreaRank of [seat(1, 9), seat(2, 0), seat(3, 0), seat(4, 6)]) {
    me.updateSingleRichAreaRank({ richAreaRank });
  }
  expect(held(me)).toEqual([['10', [9, 6]]]);
});

test('a seat lost to an attacker leaves the own list', () => {
  const me = area();
  me.sendGetRichPlayerData(ME);
  answer(reg.pb.M_ID_GET_RICH_PLAYER_DATA, { playerId: ME, list: [seat(1, ME), seat(6, ME)] });
  // The ranking names the best of them.
  expect(done.names()).toEqual(['richMyStationLay.updateUiInfo', 'richRankSingleLay.updateUiInfo']);
  // Forgets the redraws caused by the answer, so that the last check sees those of the seat change
  // alone. The open richLay is not among them because no seat counts have been loaded.
  done.calls.length = 0;
  me.updateSingleRichAreaRank({ richAreaRank: seat(1, 9) });
  expect(me.richMyStationRanks?.map(({ id, stationId }) => [id, stationId])).toEqual([[6, HARBOUR]]);
  expect(done.names()).toEqual(['richMyStationLay.updateUiInfo', 'richRankSingleLay.updateUiInfo']);
});

test('a station is asked for by its first and last seat', () => {
  const me = area();
  me.sendGetRichStationData(HARBOUR);
  // The harbour starts at seat 6 and has a capacity of 2, so its last seat is 6 + 2 - 1 = 7.
  expect(done.sent).toEqual([{ id: reg.pb.M_ID_GET_RICH_STATION_DATA, body: { startId: 6, endId: 7 } }]);
});

// For place 1 of the square the sum is (100 + 20 * (5 - 1)) / 10 = 18, and for place 5 the
// increment falls away, leaving 10. Station -1 is the own square, with 30 / 10 = 3 at any place.
// Without a place there is no rate.
test.each([
  [SQUARE, 1, 18],
  [SQUARE, 5, 10],
  [-1, 4, 3],
  [SQUARE, undefined, undefined],
])('station %i, place %s: %s per cent', (station, place, rate) => {
  expect(area().getRichStationFinanceAdd(station, place)).toBe(rate);
});

test('who works on the own square holds no other seat', () => {
  const me = area();
  me.initSyncTalentList({ list: [talentRecord({ richareaId: 3 })] });
  me.initSelfRichAreaData({ list: [1, 2].map(seatId => ({ seatId, talentId: [], getRewardTime: 0 })) });
  // Seating talent 1 on the own square clears its richareaId. Place 1 has no talents, so only
  // place 2 is listed.
  me.syncSelfRichAreaData({ richAreaData: { seatId: 2, talentId: [1], getRewardTime: 5 } });
  expect([me.talentList[1]?.richareaId, me.isInSelfRich(1)]).toEqual([0, true]);
  expect(me.getSelfRealRichList()).toMatchObject([{ pos: 2 }]);
});

/**
 * Here isWin is told from the enemy's side: true means that he took the seat. The name holds
 * markup to show that the ticker escapes it, and seat 7 is the harbour's second place.
 */
const report = (isWin: boolean) => ({
  enmyUserId: 9,
  enmyNickName: '<b>',
  lastupdatetime: reg.time.getServerTime() - 120,
  richareaId: '7',
  isWin,
  titleId: 0,
  titleName: '',
  headUrl: '',
  unionName: '',
  city: '',
});

test('the ticker tells of attacks, the newest first', () => {
  const me = area();
  // The older report is passed first, so the expected order proves the sorting.
  me.initBattleNotices([report(false), { ...report(true), lastupdatetime: reg.time.getServerTime() }], null, 2);
  expect(me.battleNotices2.map(notice => me.getBattleStrByTemp(notice))).toEqual([
    '<color=#ffffff>刚刚<color=#FF6A5E>玩家&lt;b&gt;<color=#ffffff>抢夺了你的<color=#50ff04>港口#2<color=#FF6A5E><u>复仇</u>',
    '<color=#ffffff>2分钟前<color=#ff9c00> &lt;b&gt;<color=#ffffff>骚扰了你的<color=#50ff04>港口#2<color=#1DD7FF><u>骚扰</u>',
  ]);
});

test('the open map marks and tells a new report at once, also when the attacker has won nothing', () => {
  const me = area();
  done.calls.length = 0;
  // A newRecord above 0 sets the unread mark, whatever the outcome of the fights in the list.
  me.initRichAreaFightRecordList({ list: [report(false)], newRecord: 1 });
  expect([me.richReportNoRead, done.names()]).toEqual([true, ['richLay.updateRed']]);
  expect(me.battleNotices2).toHaveLength(1);
});
