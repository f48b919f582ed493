import { DAY, MINUTE } from '../src/core/CommonTime';
import { reg } from '../src/core/registry';
import { tellGoldSpeed } from './earnings';
import { features } from './feature';
import type { Player } from './player';
import type { Session } from './Session';
import { markSeen } from './state';

export const dayOf = (time: number) => new Date(time * 1000).toDateString();

export function midnightsBetween(since: number, until: number): number[] {
  const midnights: number[] = [];
  const next = (time: number) => reg.time.getZeroTimeIn(1, time);
  for (let time = next(since); time <= until; time = next(time)) midnights.push(time);
  return midnights;
}

/** When clocks show that hour, in seconds, on the day of `time`. Where they are changed, it comes earlier or later after midnight. */
export const hourOn = (time: number, hour: number): number => new Date(time * 1000).setHours(0, 0, hour, 0) / 1000;

/** By the midnights that begin them: another one begins the same week where clocks are changed, or in another time zone. */
export const isSameWeek = (one: number, other: number): boolean => Math.abs(one - other) < 2 * DAY;

/** Of reports, those since midnight. */
export function ofToday<T extends { lastupdatetime: number }>(reports: T[], now: number): T[] {
  const today = reg.time.getCurZeroTime(now);
  return reports.filter(({ lastupdatetime }) => lastupdatetime >= today);
}

/** To be noted for what is taken once a day: at the stroke of midnight it must not look like the day before. */
export const takenAt = (now: number): number => Math.max(now, reg.time.getCurZeroTime(now) + 1);

/** Starts the player's day, once: what is limited by the day is there again. */
export function beginDay(player: Player, now: number): boolean {
  if (player.day === dayOf(now)) return false;
  player.day = dayOf(now);
  for (const feature of features) feature.dawn?.(player, now);
  return true;
}

/** For who is online: midnight, the end of a doubling card, and what else the features count. */
export function passTime(session: Session, since: number): void {
  const { player, game } = session;
  if (beginDay(player, game.now())) {
    // Pages are up to a second late, and would still take what follows for the day before.
    session.push('M_ID_PING', { time: game.now() });
    for (const feature of features) feature.tellDay?.(session);
    // Cards end with their last day.
    tellGoldSpeed(session);
  }
  // A crash must not turn a long day into a long absence.
  if (game.now() >= player.lastSeen + MINUTE) markSeen(player, game.now());
  const cardEnd = player.goldSpeedAddEndTime;
  if (since < cardEnd && cardEnd <= game.now()) tellGoldSpeed(session);
  for (const feature of features) feature.tick?.(session, since);
}
