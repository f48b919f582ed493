import { prize } from '../assets/tables/ids';
import { mailGetType } from '../src/core/enums/social';
import { reg } from '../src/core/registry';
import type { Mall, Prize } from '../src/data/rows';
import { cardOffers, fundOffers, welfareOf } from '../src/player/cards';
import { isSoldOnce } from '../src/player/prices';
import { LARGEST } from '../src/player/values';
import { tellGoldSpeed } from './earnings';
import { tellFundDay } from './funds';
import { sendLetter } from './letters';
import { countPurchase, onSale } from './offers';
import { tellProgress } from './participation';
import { change, earn } from './purse';
import { keepReceipt } from './receipts';
import { demand, Refusal, refusals } from './refusals';
import type { Session } from './Session';
import { sendOtherData } from './state';

declare module './player' {
  interface Player {
    /** He has what the first payment brings, whatever it was for. */
    hasFirstGift: boolean;
  }
}

/** Days that a card runs, by `MallDB` id. The lifelong one and the funds never end. */
const DAYS: Record<number, number> = { 1008: 30, 1009: 7 };

/** Yuan paid so far, from tier to tier; the last one reached is the player's VIP level. */
export const VIP_TARGETS = [0, 6, 30, 98, 198, 328, 648, 1000, 2000, 5000, 10000];

/** What a yuan buys where nothing else can be had for it. */
const DIAMONDS_PER_YUAN = 10;

/** Delivers what has been paid for. This server takes no money: the game asks for it by a test payment. */
export function deliver(session: Session, mallId: number): void {
  const offer = reg.db.MallDB[mallId];
  demand(offer?.priceRMB, refusals.notOnSale);
  try {
    handOver(session, mallId);
  } catch (error) {
    if (error instanceof Refusal) compensate(session, offer);
    throw error;
  } finally {
    bookMoney(session, offer);
  }
}

function handOver(session: Session, mallId: number): void {
  const { player } = session;
  const { offer, bought } = onSale(session, mallId, 1);
  demand(!offer.isThree || !player.isBuyedThreeGif, refusals.boughtUp);
  const started = start(session, offer);
  const reward = started ?? `${offer.goodsId}=${offer.num * factorOf(session, offer)}`;
  earn(session, reward);
  if (offer.isThree) change(session, { isBuyedThreeGif: true });
  countPurchase(session, mallId, bought + 1);
  // What a card gives at once floats from its button.
  session.push('M_ID_RMB_BUY', { reward: started === null ? reward : '' });
  keepReceipt(session, reward);
}

/**
 * The money is gone, and what it was for can't be had any more: he bought it twice, or too late. While a letter that
 * says so still waits, what he pays for the same thing comes back at once: gifts would fill his mailbox without end.
 */
function compensate(session: Session, { goodsName, priceRMB }: Mall): void {
  const { game, player } = session;
  const diamonds = priceRMB * DIAMONDS_PER_YUAN;
  const refund = prize({ diamonds });
  const content = `您为${goodsName}支付了${priceRMB}元，可它已经不能再买了。现折成${diamonds}钻石补给您，请查收！`;
  const isSaid = player.letters.some(letter => letter.content === content && letter.getState === mailGetType.NO_GET);
  if (!isSaid) {
    sendLetter(game, player, { title: '支付补偿', content, prize: refund });
    return;
  }
  earn(session, refund);
  session.push('M_ID_RMB_BUY', { reward: refund });
  keepReceipt(session, refund);
}

function bookMoney(session: Session, { priceRMB }: Mall): void {
  const { player } = session;
  player.rechargeValue += priceRMB;
  const vipLevel = VIP_TARGETS.findLastIndex(target => player.rechargeValue >= target);
  if (vipLevel > player.vipLevel) change(session, { vipLevel });
  sendOtherData(session);
  tellFundDay(session);
  session.afterwards(() => tellProgress(session));
  giveFirstGift(session);
}

const GIVEN = 2;

/** Once, to whoever has ever paid. */
export function giveFirstGift(session: Session): void {
  const { player } = session;
  if (player.hasFirstGift || !player.rechargeValue) return;
  player.hasFirstGift = true;
  earn(session, reg.db.FIRST_CHARGE_REWARD);
  session.push('M_ID_GET_FIRST_CHARGE_REWARD', { ret: 0, rewardState: GIVEN });
  keepReceipt(session, reg.db.FIRST_CHARGE_REWARD);
}

/** The first payment brings three times as much, and the first one of each heap of diamonds twice. */
function factorOf(session: Session, { firstChargeDouble, id, isThree }: Mall): number {
  const { player } = session;
  if (isThree) return 3;
  if (firstChargeDouble !== 1 || player.doubled.includes(id)) return 1;
  player.doubled.push(id);
  session.push('M_ID_SYNC_SHOP_DATAS', { shopDatas: [{ goodId: id, doubleState: 1 }] });
  return 2;
}

/** Cards and funds run instead of going into the bag. Returns what they give at once; null for all else. */
function start(session: Session, offer: Mall): Prize | null {
  const { player, game } = session;
  const card = cardOffers[offer.id];
  const field = card?.end ?? fundOffers[offer.id];
  if (!field) return null;
  const now = game.now();
  const isRunning = player[field] >= now;
  demand(!isRunning || !isSoldOnce(offer), refusals.boughtUp);
  player[field] = endOf(isRunning ? player[field] + 1 : now, DAYS[offer.id]);
  if (!card) return '';
  tellGoldSpeed(session);
  return prize({ diamonds: welfareOf(card)[0] });
}

/** The last second of the last day, or one that never comes. */
function endOf(begin: number, days?: number): number {
  if (!days) return LARGEST;
  return reg.time.getZeroTimeIn(days, begin) - 1;
}
