import type { GiftBagItem, GoodsBox, Table } from '../../src/data/rows';
import { type GoodsName, ids } from './ids';
import { numbered } from './table';

type Contents = { [goods in GoodsName]?: number };

/** What is inside each pack. The first three things are what an offer shows. */
// biome-ignore format: one pack a line
const PACKS: { [pack in GoodsName]?: Contents } = {
  starterPack: { diamonds: 100, buildingCard: 20, purse: 3, investCard: 3, talentExp: 2000 },
  builderPack: { buildingCard: 60, leaflets: 10, managerCard: 2 },
  coachPack: { skillBook: 20, certificate: 20, diploma: 5, aptitudePill: 5 },
  garagePack: { strengthenCard: 60, modifyCard: 3, extensionCard: 1 },
  investorPack: { investCard: 10, seedCapital: 10, exchangeCard: 5 },
  weekendPack: { moneyBag: 2, earningsCard: 4, luckTicket: 3, showEnergy: 2 },
  millionairePack: { diamonds: 500, moneyBag: 5, exchangeCard: 40, doctorate: 5, extensionCard: 2 },
  breakfastPack: { diamonds: 30, purse: 2, leaflets: 3 },
  lunchPack: { diamonds: 80, buildingCard: 20, purse: 3 },
  teaPack: { diamonds: 150, skillBook: 10, certificate: 10, investCard: 3 },
  supperPack: { diamonds: 400, strengthenCard: 40, exchangeCard: 5, moneyBag: 1, investCard: 5 },
  marketPack: { diamonds: 60, leaflets: 10, luckTicket: 1 },
  dinnerPack: { diamonds: 120, buildingCard: 40, luckTicket: 2, purse: 5 },
  outingPack: { diamonds: 240, strengthenCard: 40, diploma: 3, showEnergy: 2 },
  movingPack: { diamonds: 600, buildingCard: 80, managerCard: 3, moneyBag: 2, luckTicket: 5 },
  valuePack: { buildingCard: 60, leaflets: 10, purse: 3 },
  luxuryPack: { skillBook: 20, certificate: 20, diploma: 5, aptitudePill: 5 },
  exclusivePack: { moneyBag: 4, exchangeCard: 25, doctorate: 3, modifyCard: 4, extensionCard: 1 },
};

export const GoodsBoxDB: Table<GoodsBox> = numbered(
  Object.entries(PACKS).flatMap(([pack, contents]) =>
    Object.entries(contents).map(([goods, num]) => ({
      giftId: ids[pack as GoodsName],
      itemId: ids[goods as GoodsName],
      num,
    })),
  ),
);

/** Boxes with one thing in them, by weight. */
// biome-ignore format: one box a block
const SURPRISES: { [box in GoodsName]?: [goods: GoodsName, num: number, weight: number][] } = {
  surprise: [
    ['purse', 1, 30], ['buildingCard', 5, 25], ['skillBook', 3, 20], ['strengthenCard', 5, 15], ['diamonds', 30, 8], ['luckTicket', 1, 2],
  ],
  silverBox: [['buildingCard', 15, 40], ['certificate', 8, 30], ['investCard', 3, 20], ['diamonds', 60, 10]],
  goldBox: [['exchangeCard', 10, 40], ['moneyBag', 1, 30], ['doctorate', 1, 20], ['extensionCard', 1, 10]],
};

export const GiftBagItemDB: Table<GiftBagItem> = numbered(
  Object.entries(SURPRISES).flatMap(([box, draws]) =>
    draws.map(([goods, num, chance]) => ({
      giftId: ids[box as GoodsName],
      itemId: ids[goods],
      num,
      chance,
      isSelect: 1,
    })),
  ),
);
