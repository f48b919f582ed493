/*
 * Works out whether the player could trade cards for a talent not yet owned. Offers are paired
 * with their talent rows at the first check and kept in `exhangeList`; each check rereads cards,
 * roster and prices and stores its answer in `canExchangeTalent`.
 */
import { itemIdType, shelfType } from '../core/enums/goods';
import { reg } from '../core/registry';
import type { Mall, Talent } from '../data/rows';
import { priceOf } from './prices';
import type { UserMgr } from './UserMgr';
import { num } from './values';

/** The shop that exchanges cards for talents. */
export class TalentExchange {
  /**
   * The offers aren't named here because they come from the tables, not from the player.
   */
  static readonly resets: (keyof TalentExchange)[] = ['canExchangeTalent'];

  canExchangeTalent = false;
  exhangeList: { good: Mall; talentStatic: Talent }[] | null = null;

  /** Sets `canExchangeTalent`: the cards suffice for a talent that the player lacks. */
  jugeTalentExchange(this: UserMgr): void {
    const cards = num(this.getItemNumByType(itemIdType.TALENT_EXCHANGE_CARD));
    this.exhangeList ??= exchangeOffers();
    this.canExchangeTalent = this.exhangeList.some(({ good, talentStatic }) => {
      return !this.talentList[talentStatic.Id] && cards >= num(priceOf(this, good));
    });
  }
}

/**
 * Offers whose `goodsId` has no talent row are dropped, since the check reads `talentStatic.Id`
 * unguarded.
 */
function exchangeOffers() {
  const { db } = reg;
  return db
    .getDbListBySearch(db.MallDB, { shoptype: shelfType.TALENT_EXCHANGE })
    .map(good => ({ good, talentStatic: db.TalentDB[good.goodsId]! }))
    .filter(offer => offer.talentStatic);
}
