import { ids, prize } from '../../assets/tables/ids';
import { mainButType } from '../../src/core/enums/home';
import { reg } from '../../src/core/registry';
import { FESTIVAL_TASKS, LAST_REWARDED_UNION, PERSONAL_BOARD, UNION_BOARD } from '../../src/player/activities';
import { EVERYBODY } from '../../src/player/tiers';
import { festivalAt, MONDAY, type TimedActivity } from '../calendar';
import type { Feature } from '../feature';
import { earn } from '../purse';
import type { Session } from '../Session';
import { tiersFor } from './activities';
import { places, unionPlaces } from './races';

declare module '../player' {
  interface Player {
    /** All festival points that he has ever earned, spent or not. */
    celebrated: number;
    /** What today's work has brought him to light: by item, and up to which tap it is counted. */
    festive: { taps: number; given: Record<number, number> };
  }
}

const LANTERNS = 20;
const HARVEST = 21;
const FORTNIGHT = 14;
/** Kinds of conditions: nobody's statue, members and presidents. */
const [PERSONS, MEMBERS, PRESIDENTS] = [0, 59, 58];

/** `FESTIVAL=20 npm start` holds that one from today on, each week, and no other. */
const wanted = Number(globalThis.process?.env['FESTIVAL'] ?? 0);
const weekday = (new Date().getDay() + 6) % 7;

/** One festival every second week, in turn. It lasts until Sunday night, when most have time. */
function rhythm(activityType: number): TimedActivity['when'] {
  if (activityType === wanted) return { day: weekday, days: 6, after: 1 };
  return { every: 2 * FORTNIGHT, day: MONDAY + (activityType - LANTERNS) * FORTNIGHT, days: 7, after: 1 };
}

function festivalOf(activityType: number, activityName: string): TimedActivity[] {
  const common = {
    activityType,
    activityName,
    unit: '分',
    when: rhythm(activityType),
    counts: ({ celebrated }: { celebrated: number }) => celebrated,
    usual: ({ talents }: { talents: unknown[] }) => 40 * talents.length,
  };
  const id = 41 + 10 * (activityType - LANTERNS);
  return [
    {
      ...common,
      id,
      childType: PERSONAL_BOARD,
      tiers: places(PERSONS, [
        [1, { diamonds: 1000, doctorate: 3, strengthenCard: 40, exchangeCard: 20 }],
        [2, { diamonds: 700, doctorate: 2, strengthenCard: 30, exchangeCard: 15 }],
        [3, { diamonds: 500, doctorate: 1, strengthenCard: 20, exchangeCard: 10 }],
        [10, { diamonds: 300, diploma: 5, strengthenCard: 10 }],
        [50, { diamonds: 150, diploma: 3, leaflets: 10 }],
        [EVERYBODY, { diamonds: 30, purse: 2 }],
      ]),
    },
    {
      ...common,
      id: id + 1,
      childType: UNION_BOARD,
      tiers: unionPlaces(
        [
          [1, 1, { diamonds: 300, moneyBag: 1 }, { diamonds: 600, moneyBag: 3 }],
          [2, 5, { diamonds: 150, purse: 5 }, { diamonds: 300, moneyBag: 1 }],
          [6, LAST_REWARDED_UNION, { diamonds: 60, purse: 2 }, { diamonds: 120, purse: 5 }],
        ],
        [MEMBERS, PRESIDENTS],
      ),
    },
    {
      ...common,
      id: id + 2,
      childType: FESTIVAL_TASKS,
      tiers: tiersFor(
        '节日积分达到{0}',
        [
          [100, { diamonds: 30, sparkler: 10 }],
          [300, { diamonds: 50, lantern: 5, purse: 3 }],
          [600, { diamonds: 80, rocket: 5, moneyBag: 1 }],
          [1200, { diamonds: 150, fireworks: 3, diploma: 3 }],
        ],
        1,
      ),
    },
  ];
}

/** Points to spend in the festival's shop, and towards its ranks. */
export function givePoints(session: Session, points: number): void {
  session.player.celebrated += points;
  earn(session, prize({ festivalPoints: points }));
}

/**
 * Something to light for who has done well, so many times a day; what he gets, to be shown to him. Newcomers, whose town
 * doesn't show the festival yet, would wonder what its points are.
 */
export function treat(session: Session, item: number, times: number, most: number): string {
  const { festive, goldSpeed } = session.player;
  const { given } = festive;
  const count = Math.min(times, most - (given[item] ?? 0));
  const isShown = reg.arith.isBigSame(goldSpeed, reg.db.IconOpen[mainButType.ACTIVITY_FESTIVAL]!.value);
  if (count <= 0 || !isShown || !festivalAt(session.game.now())) return '';
  given[item] = (given[item] ?? 0) + count;
  const reward = `${item}=${count}`;
  earn(session, reward);
  return reward;
}

const [TAPS, MOST_SPARKLERS] = [50, 20];
/** Seconds without a tap. They come in heaps, about one a second. */
const REST = 2;
/** How often each had tapped, and when that changed. */
const tapped = new WeakMap<Session, { taps: number; time: number }>();

export const festival: Feature = {
  timed: [...festivalOf(LANTERNS, '灯笼之夜'), ...festivalOf(HARVEST, '丰收节')].filter(
    ({ activityType }) => !wanted || activityType === wanted,
  ),
  begin: () => ({ celebrated: 0, festive: { taps: 0, given: {} } }),
  dawn(player) {
    player.festive.given = {};
  },
  tick(session) {
    const { festive } = session.player;
    const taps = session.player.deeds.taps ?? 0;
    const rounds = Math.floor((taps - festive.taps) / TAPS);
    // What he gets covers the mansion, so it comes once his finger rests.
    const now = session.game.now();
    const last = tapped.get(session);
    if (last?.taps !== taps) tapped.set(session, { taps, time: now });
    if (rounds <= 0 || last?.taps !== taps || now < last.time + REST) return;
    festive.taps += rounds * TAPS;
    const reward = treat(session, ids.sparkler, rounds, MOST_SPARKLERS);
    if (reward) session.push('M_ID_PARTY_MANSION_REWARD', { reward });
  },
};
