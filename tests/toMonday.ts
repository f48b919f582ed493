import type { GameServer } from '../server/GameServer';
import { CommonTime, DAY, HOUR } from '../src/core/CommonTime';

/** Goes on to the morning of the next Monday, when the weekly activities begin anew. */
export function toMonday(game: GameServer): void {
  const monday = CommonTime.getCurWeekFirstDataZeroTime(game.now()) + 7 * DAY;
  game.advance(monday + HOUR - game.now());
}
