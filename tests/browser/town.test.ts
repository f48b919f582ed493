/*
 * Plays through a town by touch and checks the outcome on both sides: the page's registry and
 * texts, and the server's live player record, which the tests hold directly. The first test is one
 * long chain in which later steps need the shop built earlier. The second cuts off the server's
 * replies to show that a draw survives a reload.
 */
import { expect, test } from 'vitest';
import { eventually } from '../eventually';
import { withGame } from './game';

const game = withGame();

const PLOTS = 5;
const NEW_SHOP = 200600;

test('a player earns, builds, hires, upgrades, sends a talent and sees another town', async () => {
  const { server } = game;
  const mayor = game.settle('mayor', '老镇长', PLOTS);
  // Looked up anew at each call, and undefined until the shop is built.
  const shop = () => mayor.buildings.find(({ buildingId }) => buildingId === NEW_SHOP);

  const hand = await game.enter('mayor');
  const { page } = hand;

  const purse = () =>
    page.evaluate(() => {
      const { gold, goldSpeed, goldSyncTime } = reg!.userMgr;
      return { gold: Number(gold), speed: Number(goldSpeed), time: goldSyncTime };
    });
  const before = await purse();
  await page.waitForFunction(time => reg!.userMgr.goldSyncTime > time, before.time);
  const { gold, time } = await purse();
  // For example, 1000 gold at speed 20, synced at time 100 and again at 103, must be exactly 1060.
  expect(gold).toBe(before.gold + before.speed * (time - before.time));

  const { tapTime } = mayor;
  await hand.tap('mansionTouchLay');
  await eventually(() => expect(mayor.tapTime).toBeGreaterThan(tapTime));

  await hand.go('BUILDING_LOCK');
  await hand.tap(`${NEW_SHOP}`);
  await hand.tap('jianzaoBut');
  await eventually(() => expect(shop()).toMatchObject({ staffCount: 1, level: 1 }));

  const underWay = (count: number) =>
    page.waitForFunction(([id, count]) => reg!.userMgr.lastTouchDataList[id!]?.length === count, [
      NEW_SHOP,
      count,
    ] as const);
  let answer = () => {};
  const after = new Promise<void>(done => (answer = done));
  // Holds back the answers to both recruitments until answer() is called, so that the two requests
  // are under way together.
  server.faults.plan('M_ID_RECRUIT_STAFF', { after }, 2);
  await hand.tap(`${NEW_SHOP}`);
  await hand.tap('zhaomuBut');
  await underWay(1);
  await hand.tap('selectLianTog');
  await hand.tap('zhaomuBut');
  await underWay(2);
  answer();
  await underWay(0);
  // One from the building itself and 11 from the two requests; an answer lost or counted twice
  // would give another number.
  expect(await page.evaluate(id => reg!.userMgr.buildList[id]?.staffCount, NEW_SHOP)).toBe(12);

  await hand.tap('shengjiBut');
  await hand.tap('确定');
  expect(shop()?.level).toBe(2);
  await hand.tap('人才派遣');
  await hand.tap('pinqingBut');
  await hand.tap('modelNode1 > card');
  await hand.tap('confirmBut');
  await eventually(() => expect(shop()?.talentIds).toHaveLength(1));
  await hand.tap('closeBut');

  const [neighbour] = server.population.some(1);
  await page.evaluate(id => reg!.fun.lookOtherPlayerInfo(id), neighbour!.playerId);
  await hand.see('worldCircleBut');
  // RichText is read with its markup, hence the closing tag after the name.
  expect(await hand.read()).toContain(`${neighbour!.playerName}</color>的家`);
  await hand.tap('worldCircleBut');
  await hand.see('myselfUILay');
  expect(hand.errors).toEqual([]);
});

test('whoever loads the page anew instead of waiting for a draw reads what it has brought', async () => {
  const drawer = game.settle('drawer');
  // Changed before he enters, so that his page starts from these values.
  Object.assign(drawer, { diamond: 450, items: [] });
  const hand = await game.enter('drawer');
  await hand.go('LUCK_POOL');
  await hand.see('抽10次');
  // The server still carries out the draw, but nothing more reaches the page over this connection.
  // The login after the reload opens another.
  game.server.online(drawer.playerId)!['socket'].send = () => {};
  await hand.tap('抽10次');
  await eventually(() => expect(drawer.items).not.toEqual([]));
  await hand.page.reload();
  await hand.logIn('drawer');
  await hand.see('getRewardLay');
});
