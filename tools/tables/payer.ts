import { ids } from '../../assets/tables/ids';
import { FROM_RECHARGE, FROM_TIERS, talentId } from '../../assets/tables/joining';
import { shelfType } from '../../src/core/enums/goods';
import { reg } from '../../src/core/registry';
import { type Company, priceOf } from './company';

/** Whoever pays 1,800 yuan within two weeks, in equal parts: what it is worth with first purchases, funds and cards. */
const [DAYS, DIAMONDS] = [14, 4500];
/** The tiers of payment that he reaches. */
const TIERS = 7;
/** What he buys of the mall each day, as often as it is sold. */
const WANTED = [
  ids.weekendPack,
  ids.moneyBag,
  ids.millionairePack,
  ids.earningsCard,
  ids.exchangeCard,
  ids.investorPack,
  ids.purse,
  ids.builderPack,
];

export function payAndBuy(company: Company, day: number): void {
  if (day > DAYS) return;
  company.player.lifelongCardEndTime = Number.MAX_SAFE_INTEGER;
  const friends = [FROM_RECHARGE, ...FROM_TIERS.slice(0, TIERS)];
  const [friend] = friends.slice(day - 1, day);
  if (friend) company.earn(`${talentId(friend)}=1`);
  company.earn(`${ids.diamonds}=${DIAMONDS}`);
  for (const { price, priceAdd, goodsId, num, buyUpLimit } of offers()) {
    for (let bought = 0; bought < buyUpLimit; bought++) {
      if (!company.pay(`${ids.diamonds}=${priceOf(price) + bought * priceAdd}`)) return;
      company.earn(`${goodsId}=${num}`);
    }
  }
}

const offers = () =>
  WANTED.flatMap(
    wanted =>
      Object.values(reg.db.MallDB).find(({ goodsId, shoptype }) => goodsId === wanted && shoptype === shelfType.MALL) ??
      [],
  );
