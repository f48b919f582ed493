/** What the people of the town do now and then. It takes nothing of the luck in draws.ts, which tests can repeat. */

export const happens = (share: number): boolean => Math.random() < share;

/** Anything from one number to another. */
export const between = (least: number, most: number): number => least + (most - least) * Math.random();

/** From 0 to 1, and always the same for the same two numbers: what is drawn once and holds. */
export const lot = (one: number, other: number): number => (Math.imul(one ^ other, 0x9e3779b1) >>> 7) / 2 ** 25;

/** One of equals, if there is any. */
export const anyOf = <T>(list: readonly T[]): T | undefined => list[Math.floor(Math.random() * list.length)];

export const shuffled = <T>(list: readonly T[]): T[] =>
  list
    .map(entry => ({ entry, place: Math.random() }))
    .sort((a, b) => a.place - b.place)
    .map(({ entry }) => entry);
