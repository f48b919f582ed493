import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { register } from '../../server/accounts';
import type { Player } from '../../server/player';
import { refusals } from '../../server/refusals';
import { type Served, serve } from '../../server/serve';
import { bindClient, logIn, logOut } from '../../tests/client';
import { eventually } from '../../tests/eventually';
import { reg } from '../core/registry';
import { businessHandlers } from '../net/ResvMsgBusiness';
import { playerHandlers } from '../net/ResvMsgPlayer';
import { promisedGold } from '../player/invest';
import { UserMgr } from '../player/UserMgr';
import { StaffOrders } from './StaffOrders';

const PANCAKES = 200100;

let served: Served;
let player: Player;
let orders: StaffOrders;
/** What the player reads after each answer. */
let shown: number[];

beforeEach(async () => {
  served = await serve();
  bindClient();
  reg.userMgr = new UserMgr();
  const { smPlayerData, smAttriuteArr } = playerHandlers;
  reg.net.resvMsg = { smPlayerData, smAttriuteArr, smBuildingList: businessHandlers.smBuildingList };
  player = register(served.game, { userName: 'dev', serverId: 1 });
  player.buildings = [{ buildingId: PANCAKES, staffCount: 1, level: 1, talentIds: [] }];
  player.gold = '1000000';
  await logIn(served.port, player.playerId);
  shown = [];
  orders = new StaffOrders(PANCAKES, () => shown.push(orders.staffNum));
});

afterEach(async () => {
  logOut();
  await served.close();
});

const answered = (count: number) => eventually(() => expect(shown).toHaveLength(count));
const hired = () => player.buildings[0]!.staffCount;

test('staff and price stay right while two answers are under way', async () => {
  orders.add(1);
  orders.add(10);
  orders.sendStaffMsg();
  orders.add(10);
  orders.sendStaffMsg();
  orders.add(1);
  const price = orders.zhaoMuGold;
  await answered(2);
  expect([...shown, orders.staffNum, hired()]).toEqual([23, 23, 23, 22]);
  expect(orders.zhaoMuGold).toBe(price);
  orders.sendStaffMsg();
  await answered(3);
  expect([orders.staffNum, hired()]).toEqual([23, 23]);
});

test('a shop that is opened anew before the answer has come still counts who was hired', async () => {
  let answer = () => {};
  served.game.faults.plan('M_ID_RECRUIT_STAFF', { after: new Promise<void>(done => (answer = done)) });
  orders.add(10);
  orders.sendStaffMsg();
  const anew = new StaffOrders(PANCAKES, () => {});
  expect([anew.staffNum, anew.zhaoMuGold]).toEqual([11, orders.zhaoMuGold]);
  answer();
  await answered(1);
  expect([anew.staffNum, hired()]).toEqual([11, 11]);
});

test('staff that other news of the building brought first is not counted twice', async () => {
  let answer = () => {};
  served.game.faults.plan('M_ID_RECRUIT_STAFF', { after: new Promise<void>(done => (answer = done)) });
  orders.add(10);
  orders.sendStaffMsg();
  await eventually(() => expect(hired()).toBe(11));
  reg.userMgr.updateBuildByMsg({ building: player.buildings[0]! });
  answer();
  await answered(1);
  expect([...shown, Number(promisedGold(reg.userMgr))]).toEqual([11, 0]);
});

test('gold that has been paid but not confirmed keeps nobody from hiring', async () => {
  // Nothing is earned meanwhile.
  player.goldTime = served.game.now();
  const clock = vi.spyOn(served.game, 'now').mockReturnValue(player.goldTime);
  const prices = [1, 2, 3].map(staff => Number(reg.userMgr.getBuildStaffCost(PANCAKES, staff)));
  player.gold = reg.userMgr.gold = String(prices.reduce((sum, price) => sum + price));
  const createItemNotEnoughLay = vi.fn();
  Object.assign(reg.commonUi, { createItemNotEnoughLay });
  let answer = () => {};
  served.game.faults.plan('M_ID_RECRUIT_STAFF', { after: new Promise<void>(done => (answer = done)) });
  orders.add(2);
  orders.sendStaffMsg();
  await eventually(() => expect(Number(reg.userMgr.gold)).toBe(prices[2]));
  expect(orders.add(1)).toBe(false);
  answer();
  await answered(1);
  expect([orders.add(1), createItemNotEnoughLay.mock.calls]).toEqual([true, []]);
  expect([orders.add(1), createItemNotEnoughLay.mock.calls.length]).toEqual([false, 1]);
  clock.mockRestore();
});

test('ten shrink to what the gold allows beside the orders before', async () => {
  const costs = Array.from({ length: 5 }, (_, hires) => Number(reg.userMgr.getBuildStaffCost(PANCAKES, 1 + hires)));
  reg.userMgr.gold = costs.reduce((sum, cost) => sum + cost);
  orders.add(1);
  orders.add(10);
  expect(orders.staffNum).toBe(6);
  expect(orders.isPayable).toBe(false);
});

test('after a refusal the player starts again from what the server knows', async () => {
  served.game.faults.plan('M_ID_RECRUIT_STAFF', { refuse: refusals.noGold });
  orders.add(10);
  orders.sendStaffMsg();
  orders.add(1);
  orders.sendStaffMsg();
  await answered(2);
  expect([shown, hired()]).toEqual([[1, 2], 2]);
});

test('on a silent line orders wait, unless the next level needs them', async () => {
  const silence = vi.spyOn(reg.net, 'isSilent', 'get').mockReturnValue(true);
  orders.add(1);
  orders.sendStaffMsg();
  expect(reg.userMgr.curTouchDataList[PANCAKES]).toHaveLength(1);
  orders.sendStaffMsg(true);
  await answered(1);
  expect(hired()).toBe(2);
  silence.mockRestore();
});

test('orders wait while there is no connection', () => {
  logOut();
  orders.add(1);
  orders.sendStaffMsg();
  expect(reg.userMgr.curTouchDataList[PANCAKES]).toHaveLength(1);
  expect(reg.userMgr.lastTouchDataList[PANCAKES] ?? []).toEqual([]);
});
