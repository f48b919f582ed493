import { reg } from '../../src/core/registry';
import type { Mall, Prize } from '../../src/data/rows';
import { closeOffer } from '../butler';
import { count } from '../progress';
import { earn, pay } from '../purse';
import { demand, refusals } from '../refusals';
import type { Session } from '../Session';
import type { Handlers } from './handler';
import { contents, grant } from './items';

const UNLIMITED = 999;

export const shop: Handlers = {
  M_ID_BUY_GOODS(session, { goodId, num }) {
    const offer = buy(session, goodId, num);
    earn(session, `${offer.goodsId}=${offer.num * num}`);
    return {};
  },

  M_ID_BUY_AND_USE_ITEM(session, { goodId, num }) {
    const offer = buy(session, goodId, num);
    return { gift: grant(session, contents(offer.goodsId, offer.num * num)) };
  },
};

/** Takes the price of an offer and counts the purchase. */
function buy(session: Session, mallId: number, times: number): Mall {
  const offer = reg.db.MallDB[mallId];
  demand(offer && !offer.priceRMB && times > 0, refusals.notOnSale);
  const bought = session.player.bought.find(({ shopId }) => shopId === mallId)?.count ?? 0;
  demand(offer.buyUpLimit >= UNLIMITED || bought + times <= offer.buyUpLimit, refusals.boughtUp);
  pay(session, priceOf(offer, bought, times), 1, refusals.cantAfford);
  countPurchase(session, mallId, bought + times);
  closeOffer(session, mallId);
  count(session, 'purchases', times);
  return offer;
}

/** Some offers get dearer with each purchase of the day. */
function priceOf({ price, priceAdd }: Mall, bought: number, count: number): Prize {
  const [first] = reg.goods.CreatePrize(price);
  if (!first) return '';
  const rise = Math.max(0, priceAdd) * (count * bought + (count * (count - 1)) / 2);
  return `${first.typeId}=${reg.arith.add(reg.arith.mul(first.count, count), rise)}`;
}

export function countPurchase(session: Session, shopId: number, count: number): void {
  const { player } = session;
  player.bought = [...player.bought.filter(other => other.shopId !== shopId), { shopId, count }];
  session.push('M_ID_SYNC_USER_BUY_SHOP_COUNT', { shopId, count });
}
