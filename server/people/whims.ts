/** What the people of the town do now and then. It takes nothing of the luck in draws.ts, which tests can repeat. */

export const happens = (share: number): boolean => Math.random() < share;

/** Anything from one number to another. */
export const between = (least: number, most: number): number => least + (most - least) * Math.random();

/** One of equals, if there is any. */
export const anyOf = <T>(list: readonly T[]): T | undefined => list[Math.floor(Math.random() * list.length)];
