import { DAY } from '../src/core/CommonTime';
import { shelfType, shopType } from '../src/core/enums/goods';
import { reg } from '../src/core/registry';
import type { Mall } from '../src/data/rows';
import { boughtToday, isForPoints, leftToday } from '../src/player/prices';
import { isOffered } from './butler';
import { festivalAt, latestFestival, runsAt } from './calendar';
import { sellerOf, sellOnce } from './participation';
import { demand, refusals } from './refusals';
import { employs } from './roster';
import type { Session } from './Session';
import { formulas } from './world';

/** From the packs for VIPs on an activity sells the offers, from the small packs on each once. */
const { HAITAO, VIP_PACKS, SMALL_PACKS, FREE_GIFTS } = shelfType;

/** An offer of the mall and how often the player has bought it today. Refuses what he may not buy so many times more. */
export function onSale(session: Session, mallId: number, times: number): { offer: Mall; bought: number } {
  const offer = reg.db.MallDB[mallId];
  demand(offer, refusals.notOnSale);
  if (offer.shoptype >= VIP_PACKS) {
    const { tier } = sellerOf(session, mallId);
    demand(offer.shoptype !== VIP_PACKS || session.player.vipLevel >= Number(tier.param3), refusals.notOnSale);
  }
  // The butler has brought one.
  demand(offer.shoptype !== HAITAO || (isOffered(session, mallId) && times === 1), refusals.notOnSale);
  // Nobody joins twice.
  demand(!employs(session.player, offer.goodsId), refusals.boughtUp);
  const user = formulas(session.player);
  const now = session.game.now();
  // What is on, only the calendar knows.
  const isFestive = offer.festivalType > 0 && offer.category !== shopType.ZS;
  // Money may be on its way while the festival ends.
  const mayBeLate = isForPoints(offer) || offer.priceRMB > 0;
  const festival = mayBeLate ? latestFestival(now) : festivalAt(now);
  demand(isFestive ? offer.festivalType === festival : isInTime(offer, now), refusals.notOnSale);
  demand(times > 0 && times <= leftToday(user, offer), refusals.boughtUp);
  return { offer, bought: boughtToday(user, offer) };
}

/** Some offers are there for an activity, from its announcement to its end. */
const isInTime = ({ activeType }: Mall, now: number): boolean =>
  !activeType ||
  runsAt(now).some(({ endTime, tiers }) => endTime > now && tiers.some(({ type }) => type === activeType));

export function countPurchase(session: Session, shopId: number, count: number): void {
  const { player, game } = session;
  player.bought = [...player.bought.filter(other => other.shopId !== shopId), { shopId, count }];
  session.push('M_ID_SYNC_USER_BUY_SHOP_COUNT', { shopId, count });
  const { goodsName, price, shoptype } = reg.db.MallDB[shopId]!;
  if (shoptype < SMALL_PACKS) return;
  const { param2: days } = sellOnce(session, shopId);
  if (shoptype !== FREE_GIFTS) return;
  const diamonds = Number(reg.goods.CreatePrize(price)[0]?.count);
  player.refunds.push({ time: game.now() + Number(days) * DAY, diamonds, pack: goodsName });
}
