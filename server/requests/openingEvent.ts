import { DAY } from '../../src/core/CommonTime';
import { reg } from '../../src/core/registry';
import type { Feature } from '../feature';
import { takeStock } from '../progress';

declare module '../player' {
  interface Player {
    /** Which day of the opening event it is for him, from 1; it is over after the seventh. */
    openingDay: number;
  }
}

/** The first seven days of a company. Its tasks are among the others (tasks.ts), and each waits for its day. */
export const openingEvent: Feature = {
  begin: () => ({ openingDay: 1 }),
  dawn(player, now) {
    const { starSevenActivityTime } = player.sevenDays;
    player.openingDay = Math.floor((now - reg.time.getCurZeroTime(starSevenActivityTime)) / DAY) + 1;
    takeStock(player);
  },
};
