/** What was measured, and whether it keeps its limit. */
export interface Result {
  name: string;
  value: number;
  unit: string;
  limit: number;
  holds: boolean;
}

export const atMost = (limit: number, name: string, value: number, unit: string): Result => ({
  name,
  value,
  unit,
  limit,
  holds: value <= limit,
});

export const atLeast = (limit: number, name: string, value: number, unit: string): Result => ({
  ...atMost(limit, name, value, unit),
  holds: value >= limit,
});

/** Milliseconds of script after which a frame is late for the screen, and the per cent that must not be. */
const [FRAME, SMOOTH] = [16, 99];

export function smooth(name: string, frames: readonly number[]): Result {
  const share = (100 * frames.filter(time => time < FRAME).length) / frames.length;
  return atLeast(SMOOTH, name, share, `% of frames under ${FRAME} ms`);
}

/** Names what was found, each once: there should be nothing. */
export function none(bench: string, what: string, found: readonly string[]): Result {
  for (const line of new Set(found)) console.error(`${what}: ${line}`);
  return atMost(0, `${bench}-${what}`, found.length, what);
}
