/** What may come out, each with its weight. */
export type Odds<T> = readonly (readonly [outcome: T, weight: number])[];

const span = (from: number, to: number, weight: (value: number) => number): Odds<number> =>
  Array.from({ length: to - from + 1 }, (_, index) => [from + index, weight(from + index)]);

/** All that the game leaves to chance by weight. Only the diamond wheel's odds stand in its table, `LuckyWheel`. */
export const odds = {
  /** Places of the luck pool, in a thousand. The fourth holds a talent. */
  luckPool: [150, 150, 120, 5, 130, 80, 100, 100, 45, 60, 50, 10].map((weight, index) => [index + 1, weight] as const),
  /** Per cent of a rerolled skill of a vehicle. A card leaves out the weak ones. */
  skillValue: span(1, 30, value => 31 - value),
  tunedSkillValue: span(20, 30, () => 1),
  /** What a visit to the car show brings. */
  showVisit: [
    ['friendliness', 60],
    ['present', 36],
    ['doublePresent', 4],
  ],
  /** Whether a car that was pleased brings another one along, and of how many stars. */
  showGuest: [
    [0, 900],
    [1, 32],
    [2, 25],
    [3, 18],
    [4, 12],
    [5, 7],
    [6, 4],
    [7, 2],
  ],
  /** Diamonds in a red packet that a motorcade scatters. */
  redPacket: [
    [0, 40],
    [5, 30],
    [10, 20],
    [20, 8],
    [50, 2],
  ],
} as const satisfies Record<string, Odds<unknown>>;

let state: number | null = null;

/** From here on the same luck as after the same number. For tests alone: whoever sees a few draws could foretell the next. */
export function seed(number: number): void {
  state = number >>> 0;
}

/** From 0 to below 1. */
export function chance(): number {
  if (state === null) return crypto.getRandomValues(new Uint32Array(1))[0]! / 2 ** 32;
  state = (state + 0x6d2b79f5) >>> 0;
  let mixed = Math.imul(state ^ (state >>> 15), 1 | state);
  mixed ^= mixed + Math.imul(mixed ^ (mixed >>> 7), 61 | mixed);
  return ((mixed ^ (mixed >>> 14)) >>> 0) / 2 ** 32;
}

/** One by weight. */
export function draw<T>(from: Odds<T>): T {
  let left = chance() * from.reduce((sum, [, weight]) => sum + weight, 0);
  const drawn = from.find(([, weight]) => {
    left -= weight;
    return left < 0;
  });
  return (drawn ?? from.at(-1)!)[0];
}

/** One of equals. */
export const pick = <T>(from: readonly T[]): T => from[Math.floor(chance() * from.length)]!;
