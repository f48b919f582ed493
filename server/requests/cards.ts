/*
 * Pays the daily reward of a card that still runs, marking the day as taken before it hands out
 * diamonds and the gold that the player's speed brings in the card's seconds.
 */
import { prize } from '../../assets/tables/ids';
import { reg } from '../../src/core/registry';
import { cardOf, welfareOf } from '../../src/player/cards';
import { takenAt } from '../day';
import type { Feature } from '../feature';
import { earn } from '../purse';
import { demand, refusals } from '../refusals';

export const cards: Feature = {
  answers: {
    /** Diamonds and an hour's gold or so, once a day while the card lasts. */
    M_ID_GET_MONTHCARD_REWARD(session, { cardType }) {
      const { player, game } = session;
      const card = cardOf(cardType);
      const now = game.now();
      demand(card && now <= player[card.end], refusals.notNow);
      demand(player[card.claimed] <= reg.time.getCurZeroTime(now), refusals.alreadyTaken);
      // A stored time equal to today's midnight passes the demand above again, so at the stroke of
      // midnight the plain now would not do.
      const cardGetTime = takenAt(now);
      player[card.claimed] = cardGetTime;
      const [, diamonds, , , seconds] = welfareOf(card);
      const gold = reg.arith.getNumberRemoveDian(reg.arith.mul(player.goldSpeed, seconds));
      earn(session, prize({ diamonds, gold }));
      return { cardGetTime };
    },
  },
};
