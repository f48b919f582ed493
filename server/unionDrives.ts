import { activityKind } from '../src/player/activities';
import { type Run, runsAt } from './calendar';
import type { GameServer } from './GameServer';
import { heldBy, progressOf } from './participation';
import { lot } from './people/whims';
import type { Player } from './player';
import { membersOf, unionOf } from './unions';

/** The drive in which a union's members recharge together. */

declare module './unions' {
  interface Union {
    /** As many members as had ever paid at one time in the latest drive. */
    drive?: { activityId: number; most: number };
  }
}

declare module './participation' {
  interface Held {
    /** As many as he has seen pay in a union of his. */
    payers?: number;
  }
}

/** How many of his union have paid. What they have reached waits to be claimed, also when some of them, or he, have gone. */
export function payersAround(game: GameServer, player: Player, run: Run): number {
  const held = heldBy(player, run);
  const union = unionOf(game, player);
  if (union) {
    const { activityId } = run;
    const paid = membersOf(game, union).filter(person => hasPaid(game, person, run)).length;
    const most = union.drive?.activityId === activityId ? union.drive.most : 0;
    if (paid > most) union.drive = { activityId, most: paid };
    held.payers = Math.max(paid, most, held.payers ?? 0);
  }
  return held.payers ?? 0;
}

/** Of the made-up people every third one does sooner or later. */
function hasPaid(game: GameServer, person: Player, run: Run): boolean {
  if (!game.population.isOne(person.playerId)) return Number(progressOf(game, person, run)) > 0;
  const share = (game.now() - run.beginTime) / (run.endTime - run.beginTime);
  return lot(person.playerId, run.activityId) < Math.min(1, share) / 3;
}

/** Before somebody loses his union: he may not have been here since it came so far. */
export function noteReached(game: GameServer, person: Player): void {
  if (game.population.isOne(person.playerId)) return;
  const run = runsAt(game.now()).find(({ activity }) => activity.activityType === activityKind.UNION_DRIVE);
  if (run) payersAround(game, person, run);
}
