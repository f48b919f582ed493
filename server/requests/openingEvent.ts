import { taskType } from '../../src/core/enums/home';
import { reg } from '../../src/core/registry';
import type { achievementTemp } from '../../src/net/records';
import { openingDayAt } from '../../src/player/tasks';
import { sum } from '../../src/player/values';
import { dayOf } from '../day';
import type { Feature } from '../feature';
import type { GameServer } from '../GameServer';
import type { Player } from '../player';
import { OPENING_DAYS, takeStock } from '../progress';
import { sendUnclaimed } from '../unclaimed';

declare module '../player' {
  interface Player {
    /** Which day of the opening event it is for him, from 1; it is over after the seventh. */
    openingDay: number;
  }
}

/** What he had reached by the last midnight and didn't take comes by letter: its talents can be had nowhere else. */
function close(game: GameServer, player: Player): void {
  const { AchievmentConditionDB, SEVEN_ACTIVITY_INTEGAL, SEVEN_ACTIVITY_REWARD, TaskDB } = reg.db;
  const { sevenDays } = player;
  const isReached = ({ achievementId, param1 }: achievementTemp) => {
    const { littleType, type } = TaskDB[achievementId] ?? {};
    const isBegun = type === taskType.SEVEN && littleType! <= player.openingDay;
    return isBegun && reg.arith.isBigSame(param1, AchievmentConditionDB[achievementId]?.param4);
  };
  const reached = player.tasks.filter(isReached).map(({ achievementId }) => TaskDB[achievementId]!);
  player.claimed.push(...reached.map(({ taskId }) => taskId));
  player.tasks = player.tasks.filter(({ achievementId }) => !player.claimed.includes(achievementId));
  sevenDays.integal += sum(reached.map(({ integral }) => integral));

  const prizes = reached.map(({ reward }) => reward);
  for (const [box, threshold] of SEVEN_ACTIVITY_INTEGAL.split(';').map(Number).entries()) {
    if (sevenDays.integal < threshold || sevenDays.rewadIndex.includes(threshold)) continue;
    sevenDays.rewadIndex.push(threshold);
    prizes.push(SEVEN_ACTIVITY_REWARD.split(';')[box]!);
  }
  sendUnclaimed(game, player, '七日庆', prizes.join(';'));
}

/** The first seven days of a company. Its tasks are among the others (tasks.ts), and each waits for its day. */
export const openingEvent: Feature = {
  begin: () => ({ openingDay: 1 }),
  dawn(player, now) {
    player.openingDay = openingDayAt(player.sevenDays.starSevenActivityTime, now);
    takeStock(player);
  },
  pulse(game, since) {
    const now = game.now();
    if (dayOf(since) === dayOf(now)) return;
    for (const player of game.players.all) {
      const dayAt = (time: number) => openingDayAt(player.sevenDays.starSevenActivityTime, time);
      if (dayAt(since) <= OPENING_DAYS && dayAt(now) > OPENING_DAYS) close(game, player);
    }
  },
};
