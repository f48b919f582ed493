import { shopSingleType } from '../src/core/enums/goods';
import { reg } from '../src/core/registry';
import type { Mall } from '../src/data/rows';
import { boughtToday, isOnSale, leftToday } from '../src/player/prices';
import { isOffered } from './butler';
import { demand, refusals } from './refusals';
import type { Session } from './Session';
import { formulas } from './world';

/** From this kind of shop on offers come with activities, and none are held yet. */
const FIRST_OF_ACTIVITIES = 13;

/** An offer of the mall and how often the player has bought it today. Refuses what he may not buy so many times more. */
export function onSale(session: Session, mallId: number, times: number): { offer: Mall; bought: number } {
  const offer = reg.db.MallDB[mallId];
  demand(offer && offer.shoptype < FIRST_OF_ACTIVITIES, refusals.notOnSale);
  demand(offer.shoptype !== shopSingleType.HAITAO || isOffered(session, mallId), refusals.notOnSale);
  // Nobody joins twice.
  demand(!session.player.talents.some(({ talentId }) => talentId === offer.goodsId), refusals.boughtUp);
  const user = formulas(session.player);
  demand(isOnSale(user, offer, session.game.now()), refusals.notOnSale);
  demand(times > 0 && times <= leftToday(user, offer), refusals.boughtUp);
  return { offer, bought: boughtToday(user, offer) };
}

export function countPurchase(session: Session, shopId: number, count: number): void {
  const { player } = session;
  player.bought = [...player.bought.filter(other => other.shopId !== shopId), { shopId, count }];
  session.push('M_ID_SYNC_USER_BUY_SHOP_COUNT', { shopId, count });
}
