import { cardStateType, cardType } from '../core/enums/goods';
import { isAudit } from '../core/isAudit';
import { reg } from '../core/registry';
import { isDone } from '../core/reply';
import type { smPlayerOtherData } from '../net/records';
import type { RewardSource } from './services';
import type { UserMgr } from './UserMgr';
import { num } from './values';

export type Card = {
  end: keyof Cards & keyof smPlayerOtherData;
  claimed: keyof Cards & keyof smPlayerOtherData;
  mallId: number;
  welfare: 'WEEKCARD_WELFARE' | 'LIFELONGCARD_WELFARE' | 'MONTHCARD_WELFARE';
};

const CARDS: Record<number, Card> = {
  [cardType.WEEK_CARD]: {
    end: 'weekCardEndTime',
    claimed: 'lastGetWeekCardTime',
    mallId: 1009,
    welfare: 'WEEKCARD_WELFARE',
  },
  [cardType.LIFELONG_CARD]: {
    end: 'lifelongCardEndTime',
    claimed: 'lastGetLifelongCardTime',
    mallId: 1010,
    welfare: 'LIFELONGCARD_WELFARE',
  },
  [cardType.MONTH_CARD]: {
    end: 'monthCardEndTime',
    claimed: 'lastGetMonthCardTime',
    mallId: 1008,
    welfare: 'MONTHCARD_WELFARE',
  },
};

/** Editions that are under review, or that take no money, don't speak of cards, nor of what else only money brings. */
export function areCardsSold(): boolean {
  const { canPay, isBanShu, isIosTiSheng } = reg.config;
  return canPay && !isBanShu && !isIosTiSheng && !isAudit();
}

/** Whether a card runs, a `cardType`. */
export const hasCard = (player: UserMgr, type: number): boolean =>
  player.getCardStateType(type) !== cardStateType.NOBUY;

/** The three privilege cards. */
export class Cards {
  static readonly resets: (keyof Cards)[] = ['weekCardEndTime', 'lastGetWeekCardTime'];

  weekCardEndTime = 0;
  lastGetWeekCardTime = 0;
  monthCardEndTime = 0;
  lastGetMonthCardTime = 0;
  lifelongCardEndTime = 0;
  lastGetLifelongCardTime = 0;

  /** A card's reward comes back at midnight. */
  getCardStateType(this: UserMgr, type: number): number {
    const card = CARDS[type];
    if (!card || reg.time.getServerTime() > num(this[card.end])) return cardStateType.NOBUY;
    return num(this[card.claimed]) > reg.time.getCurZeroTime() ? cardStateType.BUYED : cardStateType.CAN_GET_REWARD;
  }

  /** Buys the card or claims its reward; what comes in flies from the button. */
  btnCallBack(this: UserMgr, type: number, button: RewardSource): void {
    const card = CARDS[type];
    if (!card) return;
    const state = this.getCardStateType(type);
    if (state === cardStateType.CAN_GET_REWARD) claim(this, type, card, button);
    // A week card can be bought again while it runs.
    else if (state === cardStateType.NOBUY || type === cardType.WEEK_CARD) buy(card, button);
  }
}

/** By the offer that sells them. */
export const cardOffers: Record<number, Card | undefined> = Object.fromEntries(
  Object.values(CARDS).map(card => [card.mallId, card]),
);

/** The two funds likewise: when each ends. */
export const fundOffers: Record<number, 'identityFundEndTime' | 'loginFundEndTime' | undefined> = {
  1510: 'identityFundEndTime',
  1511: 'loginFundEndTime',
};

export const cardOf = (type: number): Card | undefined => CARDS[type];

/** Diamonds at once, diamonds a day, more gold, a longer absence, gold a day in seconds of earnings, investment taps. */
export const welfareOf = (card: Card): string[] => (reg.db[card.welfare] ?? '').split(';');

function buy(card: Card, button: RewardSource): void {
  const offer = reg.db.MallDB[card.mallId];
  if (!offer) return;
  const [diamonds] = welfareOf(card);
  globalThis.sdk?.payStart({ ...offer, fun: paid => paid && float([[reg.goods.PRIZE_DIAMOND_ID, diamonds]], button) });
}

function claim(player: UserMgr, type: number, card: Card, button: RewardSource): void {
  const { goods, net, pb } = reg;
  net.sendPbMsg(
    pb.M_ID_GET_MONTHCARD_REWARD,
    { cardType: type },
    reply => {
      if (!isDone(reply)) return;
      player.initSyncPlayerOtherData({ [card.claimed]: reply.cardGetTime });
      const [, diamonds, , , seconds] = welfareOf(card);
      const gold = reg.arith.mul(player.goldSpeed, seconds);
      float(
        [
          [goods.PRIZE_DIAMOND_ID, diamonds],
          [goods.PRIZE_GOLD_ID, gold],
        ],
        button,
      );
    },
    pb.M_ID_GET_MONTHCARD_REWARD,
  );
}

function float(prizes: [typeId: number, count: string | undefined][], button: RewardSource): void {
  const won = prizes.filter(([, count]) => num(count) > 0).map(prize => prize.join('='));
  if (won.length) reg.commonUi.createRewardFloatEffectByNode(won.join(';'), button);
}
