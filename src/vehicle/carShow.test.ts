import { afterEach, expect, test } from 'vitest';
import { ids } from '../../assets/tables/ids';
import { odds, seed } from '../../server/draws';
import { deliver } from '../../server/payments';
import { change } from '../../server/purse';
import { refusals } from '../../server/refusals';
import { drawVisit } from '../../server/requests/carShow';
import { startParade } from '../../server/requests/parade';
import { eventually } from '../../tests/eventually';
import { HOUR, MINUTE } from '../core/CommonTime';
import { reg } from '../core/registry';
import { engine } from '../engine';
import {
  appear,
  closeScreen,
  holdBack,
  loaded,
  lose,
  openScreen,
  pass,
  see,
  soon,
  stands,
  tap,
  texts,
} from '../ui/testing';
import { record } from './fleet.sample';

afterEach(closeScreen);

const openShow = () => reg.commonUi.createVehicleShowLay();

test('100,000 visits bring what the table says', async () => {
  await openScreen(() => reg.commonUi.createRuleLay(21));
  seed(7);
  const VISITS = 100_000;
  const visits = Array.from({ length: VISITS }, drawVisit);
  const share = (drawn: ReturnType<typeof drawVisit>[], among = VISITS) => (100 * drawn.length) / among;
  const pleased = visits.filter(({ row }) => row.VehicleID);
  const [[, friendliness], [, present], [, double]] = odds.showVisit;
  expect(friendliness + present + double).toBe(100);
  expect(share(pleased)).toBeCloseTo(friendliness, 0);
  expect(share(visits.filter(({ isCrit }) => isCrit))).toBeCloseTo(double, 0);
  for (const { ID } of reg.db.VehicleList)
    expect(
      share(
        pleased.filter(({ row }) => row.ID === ID),
        pleased.length,
      ),
    ).toBeCloseTo(100 / 8, 0);
  const guests = pleased.filter(({ reward }) => reward).map(({ reward }) => Number.parseInt(reward, 10));
  for (const [star, weight] of odds.showGuest.slice(1)) {
    const brought = guests.filter(typeId => reg.db.VehicleDB[typeId]!.star === star).length;
    expect((1000 * brought) / pleased.length / weight).toBeCloseTo(1, 0);
  }
  expect(new Set([...guests, ...reg.db.VehicleList.map(row => row.VehicleID)]).size).toBe(
    Object.keys(reg.db.VehicleDB).length,
  );
});

test('visits cost power and luck, which come back with time and for money', async () => {
  const { game, player, tips } = await openScreen(openShow, { player: { gold: '1000000000' } });
  const { carShow } = player;
  const marks = () => see('luck').worldPosition;
  const before = marks();
  tap('drawBut');
  await eventually(() => expect(reg.userMgr.vehiclePower).toBe(4));
  expect(reg.userMgr.vehicleLucky).toBe(90);
  pass(0.2);
  expect(texts()).not.toContain('参观');
  expect(marks()).toEqual(before);
  await soon(() => expect(see('sureBut')).toBeTruthy(), 1);
  tap('sureBut');
  Object.assign(carShow.power, { value: 0, since: game.now() });
  Object.assign(carShow.luck, { value: 0, since: game.now() });
  reg.userMgr.vehiclePower = 0;
  tap('drawBut');
  expect(tips).toContain('体力不足');
  tap('addPowerBut');
  await appear('使  用');
  const drinks = player.items.find(({ itemType }) => itemType === ids.showEnergy)!.num;
  tap('使  用');
  await eventually(() => expect(reg.userMgr.vehiclePower).toBe(5));
  expect(player.items.find(({ itemType }) => itemType === ids.showEnergy)!.num).toBe(drinks - 1);
  await soon(() => expect(reg.userMgr.vehicleLucky).toBe(0));
  tap('drawBut');
  expect(tips).toContain('幸运不足');
  tap('addLuckBut');
  await appear('运势增强');
  tap('转运');
  await eventually(() => expect(reg.userMgr.vehicleLucky).toBe(20));
  carShow.power.value = 1;
  game.advance(2 * HOUR);
  const { vehicleviewcost } = await ask();
  expect(vehicleviewcost.map(({ value }) => value)).toEqual([3, 100]);
});

test('luck that comes back is counted where more of it is sold', async () => {
  const { game } = await openScreen(openShow);
  Object.assign(reg.userMgr, { vehicleLucky: 50, vehicleLuckyCoolTime: game.now() });
  tap('addLuckBut');
  await appear('50/100');
  game.advance(MINUTE);
  await soon(() => see('51/100'));
});

test('who has all his power may buy a drink for later', async () => {
  const { player } = await openScreen(openShow, { player: { items: [] } });
  tap('addPowerBut');
  await appear('确定');
  tap('确定');
  await appear('购 买');
  tap('购 买');
  await eventually(() => expect(player.items.map(({ itemType }) => itemType)).toEqual([ids.showEnergy]));
});

test('the room that a card makes for power is as full as the server has it', async () => {
  const { game, player } = await openScreen(openShow);
  game.advance(3 * HOUR);
  deliver(game.online(player.playerId)!, WEEK_CARD);
  await soon(() => expect(reg.userMgr.vehiclePower).toBe(7), 1);
  const { vehicleviewcost } = await ask();
  expect(vehicleviewcost[0]!.value).toBe(7);
});

const WEEK_CARD = 1009;

const ask = () =>
  new Promise<{ vehicleviewcost: { value: number }[] }>(answered =>
    reg.net.sendPbMsg(reg.pb.M_ID_VEHICLESHOW_Info, null, answered),
  );

test('a car in love goes home with the player, before anything else is looked at', async () => {
  const stand = 1;
  const { player, tips } = await openScreen(openShow, { player: { vipLevel: 4 } });
  const { length } = player.vehicles;
  player.carShow.friendliness[stand] = 100;
  Object.assign(reg.userMgr.getVehicleShowInfoById(stand)!, { curFriendlyValue: 100 });
  tap('allBut');
  expect(tips).toContain('有车好感已满,请先提取车！');
  const refused = await new Promise<{ ret: number }>(answered =>
    reg.net.sendPbMsg(reg.pb.M_ID_VEHICLESHOW_Draw, null, answered),
  );
  expect(refused.ret).toBe(refusals.notNow);
  reg.ui.vehicleShowLay!.updateInfo();
  tap('提车');
  await eventually(() => expect(player.vehicles).toHaveLength(length + 1));
  await appear('missionBattlePassRewardLay');
  tap('quedingBut');
  await eventually(() => expect(Object.keys(reg.userMgr.vehicleList)).toHaveLength(length + 1));
  // For a moment a tap there is the second half of a double tap.
  pass(0.5);
  tap('allBut');
  await eventually(() => expect(player.carShow.power.value).toBe(0));
  await eventually(() => expect(reg.userMgr.vehiclePower).toBe(0));
});

test('who goes to pay for a VIP level from the show comes back to an open way', async () => {
  const { game, player, tips } = await openScreen(openShow, { player: { vipLevel: 0 } });
  tap('allBut');
  expect(tips).toEqual(['VIP4可一键参观']);
  change(game.online(player.playerId)!, { vipLevel: 4 });
  await soon(() => expect(texts()).not.toContain('VIP4'));
  tap('allBut');
  await eventually(() => expect(player.carShow.power.value).toBe(0));
});

test('a car that a visit brings along is met once, also by whoever does not wait for the hearts', async () => {
  await openScreen(openShow);
  const [view] = reg.userMgr.vehicleShowInfoList;
  const guest = reg.db.VehicleDB[400002]!;
  for (const isPatient of [false, true]) {
    reg.commonUi.createVehicleStationLay(view!, { ...view!, curFriendlyValue: 20 }, `${guest.ID}=1`);
    await appear('vehicleStationLay');
    if (isPatient) pass(3);
    else tapOutside();
    await stands('missionBattlePassRewardLay');
    see(guest.name);
    tap('quedingBut');
    pass(0.5);
    if (isPatient) tapOutside();
    pass(0.5);
    expect(reg.commonUi.getLastLayer()?.name).toBe('vehicleShowLay');
  }
});

const tapOutside = () => {
  const beside = { x: 0, y: 560 };
  engine.touch('touchstart', beside);
  engine.touch('touchend', beside);
};

const FLEET = [400026, 400027, 400028, 400029].map((typeId, index) => record(index + 1, typeId));
const open = () => reg.commonUi.createVehicleListLay();

test('the fleet goes out once a day, and comes home with news', async () => {
  const { game, player, tips } = await openScreen(open, { plots: 28, player: { vehicles: FLEET } });
  reg.userMgr.rankList = {};
  tap('paradeBut');
  expect(tips.at(-1)).toMatch(/^必须集齐3辆6星/);
  reg.userMgr.sendRankMsg(3);
  await soon(() => expect(reg.userMgr.rankList[3]?.rank).toBeGreaterThan(0));
  tap('paradeBut');
  await appear('车队出行');
  tap('确定');
  await soon(() => expect(tips).toContain('出行成功，静候车队归来!'));
  tap('paradeBut');
  expect(tips).toContain('倒计时结束后才能出行!');
  tap('closeBut');
  await appear('vehicleTeamLay');
  game.advance(HOUR);
  await soon(() => expect(Number(player.looseMoneyReward)).toBeGreaterThan(0));
  tap('skipBut');
  await appear('车队归来');
});

test('a parade that a weak line has lost bothers nobody, and comes once the line is back', async () => {
  const { game } = await openScreen(() => reg.commonUi.createRuleLay(8));
  const find = lose('ZJ_goOutLay');
  reg.commonUi.setAllLayDestroy();
  startParade(game, game.population.some(1)[0]!);
  await eventually(() => expect(reg.userMgr.vehicleGoOutList).toHaveLength(1));
  for (let second = 0; second < 5; second++) {
    game.advance(1);
    pass(1);
    await loaded('showTipInfo');
    expect(() => see('showTipInfo')).toThrow();
  }
  find();
  game.advance(3);
  await appear('vehicleTeamLay');
});

test('a parade that comes late waits until what the player has opened meanwhile is closed', async () => {
  const { game } = await openScreen(() => reg.commonUi.createRuleLay(8));
  const arrive = holdBack('ZJ_goOutLay');
  reg.commonUi.setAllLayDestroy();
  startParade(game, game.population.some(1)[0]!);
  await eventually(() => expect(reg.userMgr.vehicleGoOutList).toHaveLength(1));
  game.advance(3);
  pass(1);
  reg.commonUi.createRuleLay(8);
  arrive();
  await loaded('ZJ_goOutLay');
  pass(1);
  expect(reg.userMgr.vehicleGoOutList).toHaveLength(1);
  reg.commonUi.setAllLayDestroy();
  game.advance(3);
  await appear('vehicleTeamLay');
});

test('a parade that is over before it has loaded leaves room for the next', async () => {
  const { game } = await openScreen(() => reg.commonUi.createRuleLay(8));
  const arrive = holdBack('ZJ_goOutLay');
  const [first, second] = game.population.some(2);
  reg.commonUi.setAllLayDestroy();
  startParade(game, first!);
  await eventually(() => expect(reg.userMgr.vehicleGoOutList).toHaveLength(1));
  game.advance(3);
  pass(1);
  game.advance(HOUR);
  await soon(() => expect(reg.userMgr.vehicleGoOutList).toEqual([]));
  arrive();
  await loaded('ZJ_goOutLay');
  pass(1);
  startParade(game, second!);
  await eventually(() => expect(reg.userMgr.vehicleGoOutList).toHaveLength(1));
  game.advance(3);
  await appear('vehicleTeamLay');
});

test('who watches a parade to its end may catch a red packet', async () => {
  const { game, player } = await openScreen(() => reg.commonUi.createRuleLay(8));
  const { diamond } = player;
  const [owner] = game.population.some(1);
  reg.commonUi.setAllLayDestroy();
  startParade(game, owner!);
  const [parade] = game.commons.parades.underWay;
  await appear('vehicleTeamLay');
  await soon(() => expect(parade!.viewers).toEqual([player.playerId]), 1);
  await eventually(() => expect(Number(reg.userMgr.diamond)).toBe(diamond + parade!.scattered));
  await soon(() => expect(reg.ui.vehicleTeamLay?.valid).toBeFalsy());
  const claim = () =>
    new Promise(answered =>
      reg.net.sendPbMsg(reg.pb.M_ID_GET_LOOSE_MONEY_REWARD, { vehicleListId: parade!.id }, answered),
    );
  expect(await claim()).toMatchObject({ ret: refusals.alreadyTaken });
  const { looseMoneyReward } = owner!;
  game.advance(HOUR);
  expect(Number(owner!.looseMoneyReward)).toBeGreaterThan(Number(looseMoneyReward) + parade!.scattered);
  expect(await claim()).toMatchObject({ ret: 0, reward: '' });
});
