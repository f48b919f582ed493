import type { Player } from './player';
import { demand, refusals } from './refusals';
import type { Session } from './Session';

/** How often somebody may do what others hear of: so many times in one breath, then once in so many seconds. */
export class Pace {
  /** When each has drawn breath again. */
  private readonly rested = new WeakMap<Player, number>();

  constructor(
    private readonly seconds: number,
    private readonly atOnce: number,
  ) {}

  keep(session: Pick<Session, 'game' | 'player'>): void {
    demand(this.allows(session), refusals.tooFast);
  }

  /** The same for what may be left out. */
  allows({ game, player }: Pick<Session, 'game' | 'player'>): boolean {
    const rested = Math.max(game.now(), this.rested.get(player) ?? 0);
    if (rested >= game.now() + this.seconds * this.atOnce) return false;
    this.rested.set(player, rested + this.seconds);
    return true;
  }
}
