import { expect, test } from 'vitest';
import { LightRun } from './LightRun';

test.each([
  [4, 7],
  [2, 0],
])('the light runs %i laps, the last one slowly, and stops on place %i', (laps, place) => {
  const run = new LightRun(laps, 12, at => at === place);
  let seconds = 0;
  for (; !run.isOver; seconds += 0.2) run.advance(0.2);
  expect(run.place).toBe(place);
  expect(seconds).toBeCloseTo(((laps - 1) * 12 + 3 * (12 + place)) / 30, 0);
});
