import { reg } from '../src/core/registry';
import type { activityConditionDBTemp, activityConditionTemp, activityTemp } from '../src/net/records';
import { isRace } from '../src/player/activities';
import { isOn, type Run, rowOf, runsAt } from './calendar';
import { assess } from './earnings';
import type { GameServer } from './GameServer';
import { lot } from './people/whims';
import type { Player } from './player';
import { demand, refusals } from './refusals';
import type { Session } from './Session';

/*
 * How far players have come in what the calendar holds. Progress is counted, told and kept until the last day. Where a
 * feature knows better, it writes into `heldBy(player, run)` and the client hears of it within a second;
 * `tellProgress(session)` is faster. Who sells an offer of the mall that stands in a tier's `param1` calls
 * `sellOnce(session, mallId)`.
 */

/** What a player has of a run. */
export interface Held {
  /** What he had when it began. */
  from: string;
  value: string;
  /** When he took the prize of a tier, by condition. */
  taken: Record<number, number>;
}

declare module './player' {
  interface Player {
    /** By activity id. */
    timed: Record<number, Held>;
  }
}

/** Begins at the player's first look at it. */
export function heldBy(player: Player, { activityId, activity }: Run): Held {
  const from = activity.when && !activity.isWhole ? String(activity.counts?.(player) ?? 0) : '0';
  player.timed[activityId] ??= { from, value: '0', taken: {} };
  return player.timed[activityId];
}

/** Brings the player's progress up to date, which is over when the activity is. */
export function countProgress(player: Player, runs: Run[], now: number): void {
  for (const run of runs) {
    const { counts, isThrough } = run.activity;
    if (!counts || !isOn(run, now)) continue;
    const held = heldBy(player, run);
    const count = counts(player);
    // Somebody may have less now than when it began, and amounts below zero can't be compared.
    if (reg.arith.isBig(count, reg.arith.add(held.from, held.value))) held.value = reg.arith.sub(count, held.from);
    const { param3: most } = run.tiers.at(-1)!;
    if (isThrough && reg.arith.isSmall(held.value, most) && isThrough(player)) held.value = most;
  }
}

/**
 * What others bring somebody who is away is his gain also in what he first looks at later, or never again before it ends.
 * Whoever hasn't come since it began takes nobody's place there.
 */
export function countAway(game: GameServer, player: Player, gain: () => void): void {
  if (game.population.isOne(player.playerId)) {
    gain();
    return;
  }
  const now = game.now();
  const runs = runsAt(now).filter(run => isOn(run, now));
  // What he earns may have been reckoned otherwise when he left: he would seem to have grown by the difference.
  assess(player, now);
  for (const run of runs) heldBy(player, run);
  gain();
  const isInIt = ({ beginTime }: Run) => player.lastSeen >= beginTime;
  countProgress(player, runs.filter(isInIt), now);
}

/** How far somebody is; made-up people go on steadily, each at his own pace. */
export function progressOf(game: GameServer, person: Player, run: Run): string | number {
  const { activity, activityId, beginTime, endTime } = run;
  if (!game.population.isOne(person.playerId)) return person.timed[activityId]?.value ?? '0';
  if (activity.isWhole) return activity.counts!(person);
  const share = Math.min(1, Math.max(0, (game.now() - beginTime) / (endTime - beginTime)));
  return Math.floor((activity.usual?.(person) ?? 0) * share * (0.5 + lot(person.playerId, activityId)));
}

/** The progress as the client sees it. */
export function shownValue({ game, player }: Pick<Session, 'game' | 'player'>, run: Run): string {
  return String(run.activity.shows?.(game, player, run) ?? player.timed[run.activityId]?.value ?? 0);
}

/** A race is one record, from its beginning on: it opens the board. */
export function recordsOf(session: Session, run: Run): activityTemp | null {
  const { game, player } = session;
  const { activity, activityId, tiers } = run;
  const isRacing = isRace(activity);
  if (isRacing && game.now() < run.beginTime) return null;
  const taken = player.timed[activityId]?.taken ?? {};
  const value = shownValue(session, run);
  const list = (isRacing ? tiers.slice(0, 1) : tiers).map(
    ({ conditionId }): activityConditionTemp => ({
      conditionId,
      value,
      isGetReward: conditionId in taken,
      startTime: taken[conditionId] ?? 0,
    }),
  );
  return { activityId, list };
}

/** What each client was told last, by activity. */
const told = new WeakMap<Session, Map<number, string>>();

/** The whole list: at login, and whenever something begins or ends. */
export function tellActivities(session: Session): void {
  const { game, player } = session;
  const runs = runsAt(game.now());
  countProgress(player, runs, game.now());
  const list = runs.flatMap(run => recordsOf(session, run) ?? []);
  told.set(session, new Map(list.map(record => [record.activityId, JSON.stringify(record)])));
  session.push('M_ID_ACTIVITY_LIST', {
    dbList: runs.map(run => rowOf(run, player, game.now())),
    acdbList: runs.flatMap(({ tiers }) => tiers),
    list,
  });
}

/** What has changed since the last time. */
export function tellProgress(session: Session): void {
  const { game, player } = session;
  const known = told.get(session);
  if (!known) return;
  const runs = runsAt(game.now());
  countProgress(player, runs, game.now());
  const list = runs
    .flatMap(run => recordsOf(session, run) ?? [])
    .filter(record => {
      const text = JSON.stringify(record);
      const isNew = known.get(record.activityId) !== text;
      known.set(record.activityId, text);
      return isNew;
    });
  if (list.length) session.push('M_ID_SYNC_ACTIVITY_LIST', { list });
}

/** What sells an offer of the mall to the player. Refuses what isn't sold now, or was bought already. */
export function sellerOf({ game, player }: Session, mallId: number): { held: Held; tier: activityConditionDBTemp } {
  const sells = ({ param1 }: activityConditionDBTemp) => Number(param1) === mallId;
  const run = runsAt(game.now()).find(one => isOn(one, game.now()) && one.tiers.some(sells));
  demand(run, refusals.notOnSale);
  const tier = run.tiers.find(sells)!;
  const held = heldBy(player, run);
  demand(!(tier.conditionId in held.taken), refusals.boughtUp);
  return { held, tier };
}

/** Marks the tier that sells it. */
export function sellOnce(session: Session, mallId: number): activityConditionDBTemp {
  const { held, tier } = sellerOf(session, mallId);
  held.taken[tier.conditionId] = session.game.now();
  session.afterwards(() => tellProgress(session));
  return tier;
}
