import { DAY } from '../src/core/CommonTime';
import { reg } from '../src/core/registry';
import type { activityConditionDBTemp, activityDBTemp } from '../src/net/records';
import { activityKind, CHOOSE_GIFT, GIFT_CHOICE, isFestival } from '../src/player/activities';
import { features } from './feature';
import type { GameServer } from './GameServer';
import type { Player } from './player';

/*
 * What is held in town for a time: tasks, races, recharge days, gifts that are sold, festivals. The clients show
 * whatever stands here and know nothing else of it. A feature adds its own under `timed`, as races.ts does, and needs no
 * other line. How far each player has come stands in participation.ts, and activities.ts pays for it.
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
  /** The progress is that itself, and not what he adds to it. */
  isWhole?: boolean;
  /** He can add nothing more, and has done whatever is asked. */
  isThrough?(player: Player): boolean;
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
  /** Where several take turns: the how manieth it is, from 0, and of how many. */
  turn?: readonly [own: number, all: number];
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

const RUNS = 100_000;
const TIERS = 100;
/** A Monday, in days since 1970. */
const FIRST_MONDAY = 4;
/** For tasks `childType` is nothing but the order of their tabs, of which the first opens: what is done goes back. */
const BEHIND = 100;
/** The choice of gifts is known by its own and has to stay: once it is done, other recharge days go before it. */
const IN_FRONT = 0;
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
  const { every = 7, days, turn: [own, all] = [0, 1], before = 0, after = 0 } = when;
  const first = FIRST_MONDAY + when.day;
  const count = Math.floor((day - first + before) / every);
  const begin = first + count * every;
  const end = begin + days;
  if (day >= end + after || count % all !== own) return null;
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

/** As the player's client shows it. */
export function rowOf(shown: Run, player: Player, now: number): activityDBTemp {
  const { activityId, activity, ...run } = shown;
  const { id, when, counts, isWhole, isThrough, usual, shows, pays, tiers, ...fields } = activity;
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
    childType: childTypeOf(shown, player, now),
    activityId,
    beginShowTime: date(run.beginShowTime),
    beginTime: date(run.beginTime),
    endTime: date(run.endTime),
    endShowTime: date(run.endShowTime),
  };
}

function childTypeOf(run: Run, player: Player, now: number): number {
  const { activityType, childType } = run.activity;
  const done = howDone(run, player, now);
  if (activityType === activityKind.TASKS) return childType + done * BEHIND;
  const isPassing = activityType === activityKind.RECHARGE && !isChoice(run);
  const isAhead = isPassing && runsAt(now).some(other => isChoice(other) && howDone(other, player, now) > done);
  return isAhead ? IN_FRONT : childType;
}

/** 0 while he can still win something, 1 once he has taken every prize, 2 when it is over. */
function howDone(run: Run, { timed }: Player, now: number): number {
  if (run.endTime <= now) return 2;
  const { taken = {} } = timed[run.activityId] ?? {};
  return Number(run.tiers.every((_, index) => rivals(run, index).some(({ conditionId }) => conditionId in taken)));
}

/** Of some gifts only one may be taken: all of them, the prize itself included. */
export function rivals(run: Run, index: number): activityConditionDBTemp[] {
  const first = index - (index % GIFT_CHOICE);
  return isChoice(run) ? run.tiers.slice(first, first + GIFT_CHOICE) : [run.tiers[index]!];
}

const isChoice = ({ activity }: Run): boolean =>
  activity.activityType === activityKind.RECHARGE && activity.childType === CHOOSE_GIFT;
