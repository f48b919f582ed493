import { assess } from '../../server/earnings';
import type { Feature } from '../../server/feature';
import { defendersOf, fight } from '../../server/fights';
import { GameServer } from '../../server/GameServer';
import type { Player } from '../../server/player';
import { drawRival } from '../../server/requests/businessWar';
import { carShow } from '../../server/requests/carShow';
import { identity } from '../../server/requests/identity';
import { stages } from '../../server/requests/stages';
import { talents } from '../../server/requests/talents';

/** What makes the made-up people greater, beside their daily work. */
const AMBITIONS: Feature[] = [carShow, identity, stages, talents];
/** Seconds between two turns of each of them; here he lives through many at once. */
const TURN = 300;
const AT_ONCE = 20;
const FIGHTS = 100;
/** Per cent by which he cheers up his team before a fight. */
const INSPIRED = 10;

/** The town's made-up people, who grow beside the simulated company. */
export class Neighbours {
  private readonly game = new GameServer();

  constructor() {
    clearInterval(this.game['pulse']);
  }

  live(seconds: number): void {
    const { game } = this;
    game['clock'].shift += seconds;
    for (let second = 0; second < TURN; second += AT_ONCE) {
      game.population.live(AT_ONCE, person => {
        for (let turn = 0; turn < seconds / TURN; turn++) for (const { act } of AMBITIONS) act!(game, person);
      });
    }
  }

  /** The player's place by income and by ability, and how many of ten matches he wins. */
  compare(player: Player) {
    assess(player, 0);
    const { all } = this.game.population;
    const place = (worth: (person: Player) => number) => 1 + all.filter(person => worth(person) > worth(player)).length;
    return {
      'by gold': place(({ goldSpeed }) => Number(goldSpeed)),
      'by ability': place(({ strength }) => strength),
      'won of ten': (10 * this.matches(player).filter(Boolean).length) / FIGHTS,
    };
  }

  private matches(player: Player): boolean[] {
    const team = defendersOf(player);
    return Array.from({ length: FIGHTS }, () => {
      const rivals = defendersOf(drawRival(this.game, player, player.prowess)!);
      return fight(team, rivals, { inspired: INSPIRED }).felled === rivals.talents.length;
    });
  }
}
