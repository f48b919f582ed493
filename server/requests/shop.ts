/*
 * Sells the offers of MallDB. Both purchase requests go through buy, which checks, charges and
 * records a purchase before its caller hands over the goods or the contents of a pack. The
 * player's bought list is emptied at dawn and sent with the news of the day, next to his doubled
 * offers.
 */
import { reg } from '../../src/core/registry';
import type { Mall } from '../../src/data/rows';
import { costOf } from '../../src/player/prices';
import { closeOffer } from '../butler';
import type { Answers, Feature } from '../feature';
import { countPurchase, onSale } from '../offers';
import { deliver } from '../payments';
import { count } from '../progress';
import { earn, pay } from '../purse';
import { demand, refusals } from '../refusals';
import type { Session } from '../Session';
import { levelOf } from '../unions';
import { formulas } from '../world';
import { contents, grant, isPack } from './items';

const answers: Answers = {
  M_ID_BUY_GOODS(session, { goodId, num }) {
    const offer = buy(session, goodId, num);
    earn(session, `${offer.goodsId}=${offer.num * num}`);
    return {};
  },

  M_ID_BUY_AND_USE_ITEM(session, { goodId, num }) {
    // Asked before buy, so that goods that can't be unpacked are refused while nothing has been
    // paid.
    demand(isPack(reg.db.MallDB[goodId]?.goodsId), refusals.notUsable);
    const offer = buy(session, goodId, num);
    return { gift: grant(session, contents(offer.goodsId, offer.num * num)) };
  },

  /** Some channels send their orders to the game server. */
  M_QZONE_PAY(session, { itemid }) {
    deliver(session, Number(itemid));
    return {};
  },
};

/** Takes the price of an offer and counts the purchase. */
function buy(session: Session, mallId: number, times: number): Mall {
  const { offer, bought } = onSale(session, mallId, times);
  const unionStaticData = levelOf(session.game, session.player);
  // An offer with a unionLv of 0 needs no union. For the next check a player without one counts as
  // level 0.
  demand(unionStaticData || !offer.unionLv, refusals.noUnion);
  demand(offer.unionLv <= (unionStaticData?.Lv ?? 0), refusals.unionTooSmall);
  const cost = costOf(Object.assign(formulas(session.player), { unionStaticData }), offer, times);
  demand(cost, refusals.notOnSale);
  pay(session, `${cost.typeId}=${cost.count}`, 1, refusals.cantAfford);
  // What is handed over is the new total, not the difference: 2 bought before and 3 now make 5.
  countPurchase(session, mallId, bought + times);
  closeOffer(session, mallId);
  count(session, 'purchases', times);
  return offer;
}

export const shop: Feature = {
  answers,
  dawn(player) {
    player.bought = [];
  },
  tellDay(session) {
    const { player } = session;
    session.push('M_ID_USER_BUY_SHOP_COUNT_LIST', { list: player.bought });
    session.push('M_ID_GET_SHOP_DATAS', { shopDatas: player.doubled.map(goodId => ({ goodId, doubleState: 1 })) });
  },
};
