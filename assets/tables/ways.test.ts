import { expect, test } from 'vitest';
import { shelfType } from '../../src/core/enums/goods';
import { taskType } from '../../src/core/enums/home';
import { unionShopType } from '../../src/core/enums/rivals';
import { tables } from '.';
import { ids } from './ids';
import { params } from './params';
import { go } from './ways';

const { GoodsDB, MallDB, TaskDB } = tables;

const holds = (prizes: unknown, id: number) => `${prizes}`.split(/[;,:]/).some(pair => pair.startsWith(`${id}=`));
const anyHolds =
  <Row>(table: Record<string, Row>, prizes: (row: Row) => unknown) =>
  (id: number) =>
    Object.values(table).some(row => holds(prizes(row), id));
const sells = (shelf: number) => (id: number) =>
  Object.values(MallDB).some(({ shoptype, goodsId }) => shoptype === shelf && goodsId === id);
const unionShelf = (tab: string) =>
  Number(tab) === unionShopType.TREASURE ? shelfType.UNION_TREASURE : shelfType.UNION_ITEM;
/** What is nowhere else, also to a union that was founded today. */
const sellsToUnions = (id: number, tab: string) =>
  Object.values(MallDB).some(
    ({ shoptype, goodsId, unionLv }) =>
      shoptype === unionShelf(tab) && goodsId === id && (unionLv <= 1 || GoodsDB[id]!.getWay.includes(';')),
  );
const gives =
  (...goods: number[]) =>
  (id: number) =>
    goods.includes(id);
const task = (type: number) => anyHolds(TaskDB, row => (row.type === type ? row.reward : ''));

/** What each place gives: out of the tables, or by the rules of the server. */
const PLACES: Record<number, (id: number, param: string, text: string) => boolean> = {
  [go.buy]: sells(shelfType.MALL),
  [go.diamonds]: sells(shelfType.MALL),
  [go.warShop]: sells(shelfType.CONSORTIUM),
  [go.unionShop]: sellsToUnions,
  [go.smallPacks]: sells(shelfType.SMALL_PACKS),
  [go.freeGifts]: sells(shelfType.FREE_GIFTS),
  [go.offer]: (id, param, text) => {
    const { name, canUse } = GoodsDB[MallDB[param]!.goodsId]!;
    return canUse === 1 && id === ids.gold && text.endsWith(name);
  },
  [go.use]: (_, param) => GoodsDB[param]!.canUse === 1,
  [go.compose]: id => GoodsDB[id]!.composeConsume !== '0',
  [go.missions]: anyHolds(tables.MissionDB, row => `${row.reward};${row.unlockbuilding}`),
  [go.dailyTasks]: id => id === ids.activity || task(taskType.DAILY)(id) || holds(params.DAILY_TASK_ACTIVE_REWARD, id),
  [go.achievements]: task(taskType.ACHIEVEMENT),
  [go.signIn]: id => holds(params.SIGN_IN_PRIZE, id),
  [go.college]: id => id === ids.skillExp || anyHolds(tables.UniversityClassReward, row => row.reward)(id),
  [go.unionBuild]: anyHolds(tables.UnionConstruction, row => row.Reward),
  [go.unionTreasures]: anyHolds(tables.UnionBuilding, row => row.Reward),
  [go.union]: anyHolds(tables.UnionBoss, row => row.killerReward),
  [go.trials]: id =>
    sells(shelfType.CONSORTIUM_BOSS)(id) || anyHolds(tables.BusinessBossDB, row => row.firstWinCurrency)(id),
  [go.tradeWar]: id =>
    sells(shelfType.TRADE_WAR)(id) || tables.WorldBossRankDB[1001]!.rankList.some(({ reward }) => holds(reward, id)),
  [go.town]: anyHolds(tables.RandomEvent, row => row.K),
  [go.carShow]: id =>
    id === ids.affection ||
    Boolean(tables.VehicleDB[id]) ||
    anyHolds(tables.VehicleViewDB, row => row.commonReward)(id),
  [go.tapMansion]: gives(ids.gold, ids.sparkler, ids.festivalPoints),
  [go.richArea]: gives(ids.finance),
  [go.invest]: gives(ids.talentExp),
  [go.businessWar]: gives(ids.warCoins, ids.lantern, ids.rocket),
  [go.training]: gives(ids.skillExp),
  [go.goddess]: gives(ids.rumourCard),
  [go.cooperation]: anyHolds(tables.InvestCompanyDB, row => `${row.cardsArr}=1`),
};

test('whoever follows the way to something can get it there', () => {
  const ways = Object.values(GoodsDB).flatMap(({ goodsId, name, getWay }) =>
    (getWay === '0' ? [] : getWay.split(';')).map(way => {
      const [text = '', place, param = ''] = way.split('=');
      return { goodsId, place: Number(place), param, text, line: `${name}: ${text}` };
    }),
  );
  const lost = ways.filter(({ goodsId, place, param, text }) => !PLACES[place]?.(goodsId, param, text));
  expect(lost.map(({ line }) => line)).toEqual([]);
});

test.each([
  ['the coins of his won fights', shelfType.CONSORTIUM, go.warShop],
  ['what he gave his union', shelfType.UNION_ITEM, go.unionShop],
  ['more of that', shelfType.UNION_TREASURE, go.unionShop],
])('whoever lacks what he can get for %s reads so', (_, shelf, place) => {
  const sold = Object.values(MallDB).filter(({ shoptype }) => shoptype === shelf);
  const silent = sold.filter(({ goodsId }) => !GoodsDB[goodsId]!.getWay.includes(`=${place}`));
  expect(silent.map(({ goodsName }) => goodsName)).toEqual([]);
});

test('nobody reads of diamonds alone where the coins of his fights buy the same', () => {
  const { CONSORTIUM_BOSS, TRADE_WAR } = shelfType;
  const sold = Object.values(MallDB).filter(({ shoptype }) => [CONSORTIUM_BOSS, TRADE_WAR].includes(shoptype));
  const paid: string[] = [go.buy, go.compose].map(String);
  const isPaid = (way: string) => paid.includes(way.split('=')[1]!);
  const dear = sold.filter(({ goodsId }) => GoodsDB[goodsId]!.getWay.split(';').every(isPaid));
  expect(dear.map(({ goodsName }) => goodsName)).toEqual([]);
});

test('what the car show promises is among its presents, and a union sits down together', () => {
  const presents = Object.values(tables.VehicleViewDB).map(({ commonReward }) => commonReward);
  const promised = params.VEHICLE_VIEW_GIFT.split(';').map(Number);
  expect(promised.filter(id => !presents.some(present => holds(present, id)))).toEqual([]);
  const largest = Math.max(...Object.values(tables.Union).map(({ MaxPeopleNum }) => MaxPeopleNum));
  expect(tables.BanquetOpenDB[301]!.peopleUppe).toBeGreaterThanOrEqual(largest);
});
