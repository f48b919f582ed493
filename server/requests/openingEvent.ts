import { openingDayAt } from '../../src/player/tasks';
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
    player.openingDay = openingDayAt(player.sevenDays.starSevenActivityTime, now);
    takeStock(player);
  },
};
