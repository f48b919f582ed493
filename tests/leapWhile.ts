import type { GameServer } from '../server/GameServer';
import { DAY } from '../src/core/CommonTime';

/** To the next day on which that holds no more: in one leap, since each costs the town's whole pulse. */
export function leapWhile(game: GameServer, holds: (now: number) => boolean): void {
  let now = game.now();
  while (holds(now)) now += DAY;
  if (now > game.now()) game.advance(now - game.now());
}
