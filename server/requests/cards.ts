import { ids } from '../../assets/tables/ids';
import { reg } from '../../src/core/registry';
import { cardOf, welfareOf } from '../../src/player/cards';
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
      const midnight = reg.time.getCurZeroTime(now);
      demand(card && now <= player[card.end], refusals.notNow);
      demand(player[card.claimed] <= midnight, refusals.alreadyTaken);
      // What is taken at the stroke of midnight must not look like the day before.
      const cardGetTime = Math.max(now, midnight + 1);
      player[card.claimed] = cardGetTime;
      const [, diamonds, , , seconds] = welfareOf(card);
      const gold = reg.arith.getNumberRemoveDian(reg.arith.mul(player.goldSpeed, seconds));
      earn(session, `${ids.diamonds}=${diamonds};${ids.gold}=${gold}`);
      return { cardGetTime };
    },
  },
};
