import { afterAll, beforeAll, expect, test } from 'vitest';
import { DAY } from '../../src/core/CommonTime';
import { type Served, serve } from '../serve';
import { tradeWarBoard } from './tradeWar';

let served: Served;
beforeAll(async () => {
  served = await serve();
});
afterAll(() => served.close());

test('the town has fought also in the sections that went by while the server was off', () => {
  const { game } = served;
  const leaders = () => [1, 2, 3, 4].map(section => tradeWarBoard(game, 2, section, 0).user);
  game.advance(DAY);
  const before = leaders();
  // One section may have begun this very minute.
  expect(before.filter(({ length }) => length).length).toBeGreaterThanOrEqual(3);
  game.advance(3 * DAY);
  expect(leaders()).not.toEqual(before);
});
