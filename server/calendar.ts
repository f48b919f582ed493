import { DAY } from '../src/core/CommonTime';
import { reg } from '../src/core/registry';
import type { activityConditionDBTemp, activityConditionTemp, activityDBTemp, activityTemp } from '../src/net/records';
import { activityKind, isFestival, UNION_BOARD } from '../src/player/activities';
import { features } from './feature';
import type { GameServer } from './GameServer';
import type { Player } from './player';
import { demand, refusals } from './refusals';
import type { Session } from './Session';

/*
 * What is held in town for a time: tasks, races, recharge days, gifts that are sold, festivals. The clients show
 * whatever stands here and know nothing else of it. A feature adds its own under `timed`, and needs no other line:
 *
 *     export const picnic: Feature = {
 *       timed: [
 *         {
 *           id: 12,
 *           activityType: activityKind.TASKS,
 *           childType: 2,
 *           activityName: '野餐季',
 *           description: '招募员工，人手越多奖励越好',
 *           when: { day: SATURDAY, days: 2, after: 1 },
 *           counts: player => player.deeds.hires ?? 0,
 *           tiers: [{ titie: '招募100人', param3: '100', reward: prize({ diamonds: 50 }) }],
 *         },
 *       ],
 *     };
 *
 * Progress is counted, told, kept until the last day and paid out by activities.ts. Where a feature knows better, it
 * writes into `heldBy(player, run)` and the client hears of it within a second; `tellProgress(session)` is faster. Who
 * sells an offer of the mall that stands in a tier's `param1` calls `sellOnce(session, mallId)`.
 */

type Amount = string | number;

/** Days of the week, for `when`. */
export const [MONDAY, TUESDAY, WEDNESDAY, THURSDAY, FRIDAY, SATURDAY, SUNDAY] = [0, 1, 2, 3, 4, 5, 6] as const;

/** The `type` of tiers that are met by paying: without payments nobody sees them. */
export const PAID = 3;

/** Fields have the names under which they travel; what is left out goes empty. */
export interface TimedActivity extends Partial<Omit<activityDBTemp, 'activityId'>> {
  /** From 1 to 200, and never given to another one later: clients keep progress and boards by it. */
  id: number;
  activityType: number;
  childType: number;
  /** Without it the activity is always on, and counts from the player's first day. */
  when?: Rhythm;
  /** Something that only grows. The progress is what the player added to it since the activity began. */
  counts?(player: Player): Amount;
  /** What made-up people add to it from beginning to end, more or less. */
  usual?(person: Player): number;
  /** The progress that is shown where it isn't the player's own. */
  shows?(game: GameServer, player: Player, run: Run): Amount;
  /** Whether he may claim what he has reached; anybody may without it. */
  pays?(player: Player, now: number): boolean;
  tiers: Partial<Omit<activityConditionDBTemp, 'conditionId' | 'activityId'>>[];
}

/** In days, from midnight to midnight. With what lies around it a run must end before the next one is announced. */
interface Rhythm {
  /** Comes again after so many days; each week if nothing is said. */
  every?: number;
  /** Its first day, counted from a Monday. */
  day: number;
  days: number;
  /** Announced so many days ahead. */
  before?: number;
  /** Prizes wait for so many days more. */
  after?: number;
}

/** One time that an activity is held. Each has an id of its own. */
export interface Run {
  activityId: number;
  activity: TimedActivity;
  beginShowTime: number;
  beginTime: number;
  endTime: number;
  endShowTime: number;
  tiers: activityConditionDBTemp[];
}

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

const RUNS = 100_000;
const TIERS = 100;
/** A Monday, in days since 1970. */
const FIRST_MONDAY = 4;
const ALWAYS = { from: '2018-1-1', to: '2037-12-31' };

const today = (now: number) => {
  const date = new Date(now * 1000);
  return Math.floor(Date.UTC(date.getFullYear(), date.getMonth(), date.getDate()) / (DAY * 1000));
};
const midnight = (day: number) => new Date(1970, 0, 1 + day).getTime() / 1000;

/** All that a client may see now, the lowest id first. It changes at midnight only, and everybody asks each second. */
export function runsAt(now: number): Run[] {
  const day = today(now);
  if (day !== latest.day) {
    const all = features.flatMap(({ timed = [] }) => timed).sort((a, b) => a.id - b.id);
    latest = { day, runs: all.flatMap(activity => runOf(activity, day) ?? []) };
  }
  return latest.runs;
}

let latest: { day: number; runs: Run[] } = { day: Number.NaN, runs: [] };

/** Festivals have races of their own. */
export const isRace = ({ activityType, childType }: TimedActivity): boolean =>
  activityType === activityKind.RANK_RACE || (isFestival({ activityType }) && childType <= UNION_BOARD);

export const isOn = ({ beginTime, endTime }: Run, now: number): boolean => beginTime <= now && now < endTime;

/** The kind of the festival that is on, 0 for none. */
export const festivalAt = (now: number): number =>
  runsAt(now).find(run => isFestival(run.activity) && isOn(run, now))?.activity.activityType ?? 0;

/** The same, and after its end as long as its prizes wait. */
export const latestFestival = (now: number): number =>
  runsAt(now).find(run => isFestival(run.activity) && run.beginTime <= now)?.activity.activityType ?? 0;

function runOf(activity: TimedActivity, day: number): Run | null {
  const { when } = activity;
  if (!when) {
    const [from, to] = [reg.time.DateToTime(ALWAYS.from)!, reg.time.DateToTime(ALWAYS.to)!];
    return build(activity, 0, { beginShowTime: from, beginTime: from, endTime: to, endShowTime: to });
  }
  const { every = 7, days, before = 0, after = 0 } = when;
  const first = FIRST_MONDAY + when.day;
  const count = Math.floor((day - first + before) / every);
  const begin = first + count * every;
  const end = begin + days;
  if (day >= end + after) return null;
  return build(activity, count, {
    beginShowTime: midnight(begin - before),
    beginTime: midnight(begin),
    endTime: midnight(end),
    endShowTime: midnight(end + after),
  });
}

function build(activity: TimedActivity, count: number, times: Omit<Run, 'activityId' | 'activity' | 'tiers'>): Run {
  const activityId = activity.id * RUNS + count;
  const tiers = activity.tiers.map((tier, index) => ({
    titie: '',
    type: 0,
    reward: '',
    param1: '',
    param2: '',
    param3: '0',
    ...tier,
    conditionId: activityId * TIERS + index,
    activityId,
  }));
  return { activityId, activity, ...times, tiers };
}

export function rowOf({ activityId, activity, ...run }: Run): activityDBTemp {
  const { id, when, counts, usual, shows, pays, tiers, ...fields } = activity;
  const date = (time: number) => reg.time.TimeToDateHang(time, 2) ?? '';
  return {
    activityName: '',
    getWay: 0,
    description: '',
    rewardDesc: '',
    icon: '',
    pic: '',
    conditionalText: '',
    unit: '',
    ...fields,
    activityId,
    beginShowTime: date(run.beginShowTime),
    beginTime: date(run.beginTime),
    endTime: date(run.endTime),
    endShowTime: date(run.endShowTime),
  };
}

/** Begins at the player's first look at it. */
export function heldBy(player: Player, { activityId, activity }: Run): Held {
  const from = activity.when ? String(activity.counts?.(player) ?? 0) : '0';
  player.timed[activityId] ??= { from, value: '0', taken: {} };
  return player.timed[activityId];
}

/** Brings the player's progress up to date, which is over when the activity is. */
export function countProgress(player: Player, runs: Run[], now: number): void {
  for (const run of runs) {
    if (!run.activity.counts || !isOn(run, now)) continue;
    const held = heldBy(player, run);
    const count = run.activity.counts(player);
    // Somebody may have less now than when it began, and amounts below zero can't be compared.
    if (reg.arith.isBig(count, reg.arith.add(held.from, held.value))) held.value = reg.arith.sub(count, held.from);
  }
}

/** How far somebody is; made-up people go on steadily, each at his own pace. */
export function progressOf(game: GameServer, person: Player, run: Run): Amount {
  const { activity, activityId, beginTime, endTime } = run;
  if (!game.population.isOne(person.playerId)) return person.timed[activityId]?.value ?? '0';
  const share = Math.min(1, Math.max(0, (game.now() - beginTime) / (endTime - beginTime)));
  return Math.floor((activity.usual?.(person) ?? 0) * share * (0.5 + lot(person.playerId, activityId)));
}

/** From 0 to 1, always the same for the same person and run. */
export const lot = (playerId: number, activityId: number): number =>
  (Math.imul(playerId ^ activityId, 0x9e3779b1) >>> 8) / 2 ** 24;

/** The progress as the client sees it. */
export function shownValue({ game, player }: Session, run: Run): string {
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
  for (const id of Object.keys(player.timed).map(Number)) {
    if (!runs.some(({ activityId }) => activityId === id)) delete player.timed[id];
  }
  countProgress(player, runs, game.now());
  const list = runs.flatMap(run => recordsOf(session, run) ?? []);
  told.set(session, new Map(list.map(record => [record.activityId, JSON.stringify(record)])));
  session.push('M_ID_ACTIVITY_LIST', { dbList: runs.map(rowOf), acdbList: runs.flatMap(({ tiers }) => tiers), list });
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
