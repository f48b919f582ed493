import { beforeEach, expect, test } from 'vitest';
import { reg } from '../../core/registry';
import { engine, Label } from '../../engine';
import type { MainUiControl } from '../MainUiControl';
import { shownTown } from '../shownTown';
import { at, openTown, seen } from '../testing';

let home: MainUiControl;

/** A tap on this mansion gives 5. */
const VILLA = 1;
const shop = { buildingId: 200100, staffCount: 1, level: 1, talentIds: [] };

beforeEach(async () => {
  home = await openTown();
  Object.assign(reg.userMgr, { gold: '1000', mansionLevel: VILLA, buildList: { 200100: shop } });
  home.topics.mansionLay.updateMansionUiInfo();
});

const tap = (times: number) => {
  for (let i = 0; i < times; i++) at(home, 'mansionTouchLay').emit('click');
};
const gold = () => at(home, 'selfPlayerInfoLay/goldLab').get(Label)!.text;
const reports = () => seen.sent.filter(({ id }) => id === reg.pb.M_ID_RECEV_GOLD);
const bodies = () => reports().map(({ body }) => body);
const report = () => home.topics.mansionLay.sendMansionTouchGold();

test('taps are reported together, and count at once until the server has booked them', () => {
  tap(5);
  expect([bodies(), gold()]).toEqual([[], '1,025']);
  report();
  report();
  expect([bodies(), gold()]).toEqual([[{ recevNum: 5, critNum: 0, goldNum: 25 }], '1,025']);
  tap(1);
  // The gold push comes before the reply.
  reg.userMgr.gold = '1025';
  home.updateAttriUiInfo({ gold: true });
  expect(gold()).toBe('1,030');
});

test.each([
  [0, '1,000'],
  [1, '1,010'],
])('after the reply %d to a report the player sees %s', (ret, shown) => {
  tap(2);
  report();
  reports()[0]!.answer({ ret });
  home.topics.mansionLay.showAddMansionGold();
  expect(gold()).toBe(shown);
});

test('who owns nothing yet has each tap reported at once', () => {
  reg.userMgr.buildList = {};
  tap(2);
  const one = { recevNum: 1, critNum: 0, goldNum: 5 };
  expect(bodies()).toEqual([one, one]);
});

test('a report never asks for more gold than its field holds', () => {
  const palace = 99;
  reg.db.MansionUpdateDB[palace] = { ...reg.db.MansionUpdateDB[VILLA]!, addGoldSpeed: 1e9 };
  reg.userMgr.mansionLevel = palace;
  tap(3);
  report();
  expect(bodies()).toEqual([{ recevNum: 3, critNum: 0, goldNum: 2147483647 }]);
});

test('taps made without a connection outlive the next login, and go out bit by bit, each once', async () => {
  const { sendPbMsg } = reg.net;
  reg.net.sendPbMsg = () => false;
  tap(45);
  report();
  expect([bodies(), gold()]).toEqual([[], '1,225']);
  reg.userMgr.setDataNull();
  reg.net.sendPbMsg = sendPbMsg;
  for (let second = 0; second < 4; second++) reg.userMgr.sendUnsent();
  expect(reports().map(({ body }) => (body as { recevNum: number }).recevNum)).toEqual([20, 20, 5]);
});

test("another player's mansion neither takes taps nor changes what the own one earns", () => {
  tap(1);
  Object.assign(shownTown, { isShowSelf: false, playerData: { mansionLevel: 15 } });
  home.topics.mansionLay.updateMansionUiInfo();
  tap(3);
  report();
  expect(bodies()).toEqual([{ recevNum: 1, critNum: 0, goldNum: 5 }]);
});

test('the goddess comes when she has a card, and leaves with it', () => {
  const goddess = () => at(home, 'nvshenBut').active;
  const { nvshenBut } = home.topics;
  const now = reg.time.getServerTime();
  const wait = Number(reg.db.RUMOR_CARD_PRODUCTION_TIME);
  const states = [now - wait + 1, now - wait].map(lastGetRumorCardTime => {
    reg.userMgr.lastGetRumorCardTime = lastGetRumorCardTime;
    nvshenBut.nvShenLoopUpdate();
    return goddess();
  });
  expect(states).toEqual([false, true]);
  engine.step(0.1);
  expect(seen.errors).toEqual([]);
});

test.each(['nvshenBut', 'nvshenBut/kuangSpr'])('a tap on %s takes the card', place => {
  reg.userMgr.lastGetRumorCardTime = 0;
  home.topics.nvshenBut.nvShenLoopUpdate();
  at(home, place).emit('click');
  expect(seen.sent.filter(({ id }) => id === reg.pb.M_ID_GET_RUMOR_CARD)).toHaveLength(1);
});
