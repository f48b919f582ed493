/*
 * Checks with a faked clock that a tap soon after a claim prolongs the wait.
 */
import { afterEach, expect, test, vi } from 'vitest';
import { isStillClaiming, noteClaim } from './claims';

afterEach(() => vi.restoreAllMocks());

test('whoever goes on tapping after a claim is led nowhere until he pauses', () => {
  const clock = vi.spyOn(performance, 'now').mockReturnValue(0);
  noteClaim();
  // 900 still counts because 600 renewed the claim; 1500 comes 600 after the last renewal, beyond
  // the 500 allowed.
  const answers = [300, 600, 900, 1500].map(time => {
    clock.mockReturnValue(time);
    return isStillClaiming();
  });
  expect(answers).toEqual([true, true, true, false]);
});
