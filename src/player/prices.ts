import { cardType, shelfType, shopType } from '../core/enums/goods';
import { reg } from '../core/registry';
import type { Mall } from '../data/rows';
import { cardOf, cardOffers, fundOffers } from './cards';
import { heldOf, UNLIMITED } from './items';
import type { UserMgr } from './UserMgr';
import { num } from './values';

/** That many of one offer are bought at once. */
const MOST = 9999;
/** Shops whose prices fall with the level of the player's union. */
export const UNION_SHOPS = [shelfType.UNION_ITEM, shelfType.UNION_TREASURE];
/** A union's discount is measured by it. */
export const FULL_PRICE = 10_000;

export const isLimited = ({ buyUpLimit }: Mall): boolean => buyUpLimit < UNLIMITED;

export const boughtToday = (player: UserMgr, { id }: Mall): number => num(player.shopBuyGoods[id]?.count);

export const leftToday = (player: UserMgr, offer: Mall): number =>
  isLimited(offer) ? Math.max(0, offer.buyUpLimit - boughtToday(player, offer)) : Number.POSITIVE_INFINITY;

/** Of the cards and funds only the week card can be bought again while it runs. */
const isBusy = (mallId: number) =>
  mallId in fundOffers || (mallId in cardOffers && mallId !== cardOf(cardType.WEEK_CARD)!.mallId);

/** For money, and not again for a while, or ever. */
export const isSoldOnce = ({ buyUpLimit, id, isThree }: Mall): boolean =>
  Boolean(isThree) || buyUpLimit === 1 || isBusy(id);

/** Bought with a festival's points. The last ones are earned at its very end, so they can be spent as long as prizes wait. */
export const isForPoints = ({ shoptype }: Mall): boolean => shoptype === shelfType.FESTIVAL;

/** When an offer leaves the shops with its activity or its festival, or the butler takes it away; null for one that stays. */
export function endOfSale(player: UserMgr, offer: Mall): number | null {
  const { activeType, category, festivalType, id, shoptype } = offer;
  if (shoptype === shelfType.HAITAO) return id === player.haitaoModel.shopId ? player.haitaoModel.showEndTs : 0;
  if (!festivalType || category === shopType.ZS) return activeType ? player.getShopGoodActivityTime(activeType) : null;
  if (festivalType !== player.festivalTypeId) return 0;
  if (!isForPoints(offer)) return player.getFestivalShopEndTime(festivalType);
  return player.getActivityDBDataByActivityType(festivalType)?.dateUint.endShowTime ?? 0;
}

export function isOnSale(player: UserMgr, offer: Mall): boolean {
  const end = endOfSale(player, offer);
  return end === null || end > reg.time.getServerTime();
}

/** Of all offers of these goods the first that can be had now. */
export const offerOf = (player: UserMgr, goodsId: number): Mall | undefined =>
  Object.values(reg.db.MallDB).find(offer => offer.goodsId === goodsId && isOnSale(player, offer));

/** What an offer costs with the first purchase of the day, and of what. */
function basePrice(player: UserMgr, { price, shoptype }: Mall): { typeId: number; price: string | number } | null {
  const [first] = reg.goods.CreatePrize(price);
  if (!first) return null;
  const { typeId, count } = first;
  if (!UNION_SHOPS.includes(shoptype)) return { typeId, price: count };
  const discount = player.unionStaticData?.discount ?? FULL_PRICE;
  return { typeId, price: Math.floor((num(count) * discount) / FULL_PRICE) };
}

/** Some offers get dearer with each purchase of the day: by how much for the `nth` from now on. */
export const riseOf = (player: UserMgr, offer: Mall, nth = 1): number =>
  Math.max(0, offer.priceAdd) * (boughtToday(player, offer) + nth - 1);

/** What the purchase costs that is the `nth` from now on. */
export const priceOf = (player: UserMgr, offer: Mall, nth = 1): string =>
  reg.arith.add(basePrice(player, offer)?.price, riseOf(player, offer, nth));

/** What so many purchases cost together, as a prize; nothing for what is not sold for goods. */
export function costOf(player: UserMgr, offer: Mall, times = 1): { typeId: number; count: string } | null {
  const base = basePrice(player, offer);
  if (!base) return null;
  const rise = Math.max(0, offer.priceAdd) * (times * boughtToday(player, offer) + (times * (times - 1)) / 2);
  return { typeId: base.typeId, count: reg.arith.add(reg.arith.mul(base.price, times), rise) };
}

/** How often the player can buy it now, by his means and by the day's limit. */
export function affordable(player: UserMgr, offer: Mall): number {
  const limit = Math.min(MOST, offer.buyUpLimit, leftToday(player, offer));
  let [few, many] = [0, limit];
  while (few < many) {
    const times = Math.ceil((few + many) / 2);
    const cost = costOf(player, offer, times);
    if (cost && reg.arith.isBigSame(heldOf(player, cost.typeId) ?? 0, cost.count)) few = times;
    else many = times - 1;
  }
  return few;
}
