import { DAY } from '../src/core/CommonTime';
import { countPurchase, onSale } from './offers';
import { change, earn } from './purse';
import { demand, refusals } from './refusals';
import type { Session } from './Session';
import { sendOtherData } from './state';

const FOR_EVER = 2 ** 31 - 1;

type Timed =
  'weekCardEndTime' | 'monthCardEndTime' | 'lifelongCardEndTime' | 'identityFundEndTime' | 'loginFundEndTime';

/** Offers that run for a time instead of going into the bag, by `MallDB` id. */
const TIMED: Record<number, [field: Timed, days: number]> = {
  1008: ['monthCardEndTime', 30],
  1009: ['weekCardEndTime', 7],
  1010: ['lifelongCardEndTime', Number.POSITIVE_INFINITY],
  1510: ['identityFundEndTime', 30],
  1511: ['loginFundEndTime', 30],
};

/** Delivers what costs money. This server takes none: the game asks for it by a test payment. */
export function deliver(session: Session, mallId: number): void {
  const { player, game } = session;
  const { offer, bought } = onSale(session, mallId, 1);
  demand(offer.priceRMB, refusals.notOnSale);
  demand(!offer.isThree || !player.isBuyedThreeGif, refusals.boughtUp);
  const isDoubled = offer.firstChargeDouble === 1 && !player.doubled.includes(mallId);
  if (isDoubled) {
    player.doubled.push(mallId);
    session.push('M_ID_SYNC_SHOP_DATAS', { shopDatas: [{ goodId: mallId, doubleState: 1 }] });
  }
  const timed = TIMED[mallId];
  if (timed) {
    const [field, days] = timed;
    player[field] = Math.min(FOR_EVER, Math.max(player[field], game.now()) + days * DAY);
  }
  const reward = timed ? '' : `${offer.goodsId}=${offer.num * (isDoubled ? 2 : 1)}`;
  earn(session, reward);
  player.rechargeValue += offer.priceRMB;
  if (offer.isThree) change(session, { isBuyedThreeGif: true });
  countPurchase(session, mallId, bought + 1);
  sendOtherData(session);
  session.push('M_ID_RMB_BUY', { reward });
}
