import { afterEach, expect, test } from 'vitest';
import { ids } from '../../../assets/tables/ids';
import { earn } from '../../../server/purse';
import { ask } from '../../../tests/client';
import { eventually } from '../../../tests/eventually';
import { textOf } from '../../../tests/sight';
import { systemGoToId } from '../../core/enums/home';
import { rankType } from '../../core/enums/social';
import { reg } from '../../core/registry';
import { engine } from '../../engine';
import { appear, bag, closeScreen, openScreen, pass, see, soon, tap } from '../../ui/testing';
import { shownTown } from '../shownTown';

afterEach(closeScreen);

const reaches = (screen: string) => soon(() => expect(reg.commonUi.getLastLayer()?.name).toBe(screen));

test('who came from the boards can open them in the town that he visits', async () => {
  await openScreen(() => reg.commonUi.createRankByState());
  const richest = await eventually(() => reg.userMgr.rankList[rankType.GOLD_SPEED]!.list[0]!);
  reg.fun.lookOtherPlayerInfo(richest.playerId!);
  await reaches('mainBuildLay');
  tap('airship');
  await reaches('rankingLay');
});

test('a way to the friends leads there also in the town of one of them', async () => {
  const { game } = await openScreen(() => reg.fun.goToLayById(systemGoToId.FRIEND));
  reg.fun.lookOtherPlayerInfo(game.population.some(1)[0]!.playerId);
  await reaches('mainBuildLay');
  reg.fun.goToLayById(systemGoToId.FRIEND);
  await reaches('friendnoLay');
  expect(see('otherUILay').active).toBe(true);
});

test('the houses and the butler of somebody else say that they serve him alone', async () => {
  const { game, tips } = await openScreen(() => reg.commonUi.createRankByState());
  reg.fun.lookOtherPlayerInfo(game.population.some(1)[0]!.playerId);
  await reaches('mainBuildLay');
  tips.length = 0;
  for (const place of ['fameBut', 'guanliBut']) tap(place);
  expect(tips).toEqual(['其它玩家你不能操作', '其它玩家你不能操作']);
});

test('a finger that points at his own shop stays at home', async () => {
  const { game } = await openScreen(() => reg.commonUi.createRankByState());
  reg.fun.goToLayById(systemGoToId.BUILDING_LOCK);
  await soon(() => see('fingerLay'));
  reg.fun.lookOtherPlayerInfo(game.population.some(1)[0]!.playerId);
  await soon(() => see('otherUILay'));
  expect(() => see('fingerLay')).toThrow();
});

test('a page that covers the town lets go of it for a visit, and covers it again afterwards', async () => {
  const { game } = await openScreen(() => reg.commonUi.createVehicleListLay());
  const layers = ['mainBuildLay', 'myselfUILay', 'otherUILay', 'commonButLay', 'vehicleLay'];
  const seen = () => layers.filter(name => reg.commonUi.layerIsShow(name));
  expect(seen()).toEqual(['vehicleLay']);
  reg.fun.lookOtherPlayerInfo(game.population.some(1)[0]!.playerId);
  await soon(() => expect(seen()).toEqual(['mainBuildLay', 'otherUILay', 'commonButLay']));
  tap('worldCircleBut');
  expect(seen()).toEqual(['vehicleLay']);
  reg.ui.vehicleLay!.node.destroy();
  pass(0.1);
  expect(seen()).toEqual(['mainBuildLay', 'myselfUILay', 'commonButLay']);
});

test('a card for a rumour that was bought on the doorstep is there at once', async () => {
  const { game, player } = await openScreen(() => reg.commonUi.createRankByState(), { player: { items: [] } });
  reg.fun.lookOtherPlayerInfo(game.population.some(1)[0]!.playerId);
  await reaches('mainBuildLay');
  const card = () => textOf(see('rumorBut > infoRit'));
  expect(card()).toMatch(/>0\//);
  earn(game.online(player.playerId)!, `${ids.rumourCard}=7`);
  await eventually(() => expect(card()).toMatch(/>7\//));
});

test('a card for a rumour leads to friends, and whoever gets one on the doorstep stays there', async () => {
  const { game, player } = await openScreen(() => reg.commonUi.createBagLay(), {
    player: { items: bag([ids.rumourCard, 1]) },
  });
  tap('cell');
  await appear('前  往');
  tap('前  往');
  await reaches('friendnoLay');
  const [first, second] = game.population.some(2);
  reg.fun.lookOtherPlayerInfo(first!.playerId);
  await reaches('mainBuildLay');
  tap('rumorBut');
  await soon(() => expect(player.items).toEqual([]));
  reg.fun.lookOtherPlayerInfo(second!.playerId);
  await soon(() => expect(shownTown.playerData?.playerId).toBe(second!.playerId));
  pass(1);
  tap('rumorBut');
  await appear('获取途径');
  earn(game.online(player.playerId)!, `${ids.rumourCard}=1`);
  await appear('拥有数量:1');
  const rows = see('ways')
    .find('scroll/view/content')!
    .children.filter(row => row.activeInTree);
  tap(rows.at(-1)!.find('gotoBut')!);
  await reaches('mainBuildLay');
  expect(see('otherUILay').active).toBe(true);
});

test('a double tap on the way from one town to the next spreads no rumour there', async () => {
  const { game, player } = await openScreen(() => reg.commonUi.createRankByState(), {
    player: { items: bag([ids.rumourCard, 5]) },
  });
  const [first, second] = game.population.some(2);
  reg.fun.lookOtherPlayerInfo(first!.playerId);
  await reaches('mainBuildLay');
  pass(1);
  const { worldPosition } = see('rumorBut');
  tap('airship');
  await reaches('rankingLay');
  for (const gesture of ['touchstart', 'touchcancel'] as const) engine.touch(gesture, worldPosition);
  reg.fun.lookOtherPlayerInfo(second!.playerId);
  await reaches('mainBuildLay');
  tap('rumorBut');
  await ask(reg.pb.M_ID_PING);
  expect(player.items).toMatchObject([{ num: 5 }]);
});
