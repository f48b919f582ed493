/** A monster's hit points lie in three bars, one over the other. */

const THIRDS = 3;

/** Which bar is running out, the last one being 0, and how much of it there is. A full third belongs to the upper one. */
export function bandOf(left: number, whole: number): { band: number; share: number } {
  const third = Math.floor(whole / THIRDS);
  const band = Math.min(THIRDS - 1, Math.floor(left / third));
  return { band, share: (left - band * third) / third };
}

/** How many thirds a blow has cost, begun ones for whole, and all at most. */
export function thirdsLost(lost: number, whole: number): number {
  return Math.min(THIRDS, 1 + Math.floor(lost / Math.floor(whole / THIRDS)));
}
