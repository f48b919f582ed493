import { reg } from '../../src/core/registry';
import { newPlayer, type Player } from '../player';
import { openSlots } from '../roster';
import type { Store } from './Store';

const KIND = 'player/';
/** As many accounts without a name wait for one. */
const MOST_NEWCOMERS = 1000;

export const playerKey = (playerId: number) => KIND + playerId;

/** All accounts. One is kept once it has a name; of the others the latest are remembered for a while. */
export class Players {
  readonly all: Player[];
  /** Without a name, by their ids, the latest last. */
  private readonly newcomers = new Map<number, Player>();

  constructor(private readonly store: Store) {
    const saved = store.renew(KIND, completed);
    this.all = saved.filter(({ playerName }) => playerName);
    // All were kept once.
    store.forget(saved.flatMap(({ playerName, playerId }) => (playerName ? [] : playerKey(playerId))));
  }

  get(playerId: number): Player | undefined {
    return this.newcomers.get(playerId) ?? (this.store.get(playerKey(playerId)) as Player | undefined);
  }

  /** To look at only. */
  look(playerId: number): Player | undefined {
    return this.newcomers.get(playerId) ?? (this.store.look(playerKey(playerId)) as Player | undefined);
  }

  add(player: Player): void {
    this.all.push(player);
    if (player.playerName) this.keep(player);
    else this.remember(player);
  }

  /** With the next save. */
  keep(player: Player): void {
    if (!player.playerName) return;
    this.newcomers.delete(player.playerId);
    this.store.set(playerKey(player.playerId), player);
  }

  private remember(newcomer: Player): void {
    this.newcomers.set(newcomer.playerId, newcomer);
    if (this.newcomers.size <= MOST_NEWCOMERS) return;
    const [oldest] = this.newcomers.values();
    this.newcomers.delete(oldest!.playerId);
    this.all.splice(this.all.indexOf(oldest!), 1);
  }
}

/** Whoever was saved before the game grew begins anew where it did. */
export const completed = (player: Player): Player => ({
  ...newPlayer(player.playerId, player.serverId, player.account, player.registerTime),
  ...player,
  ...changed(player),
  ...reordered(player),
});

/** For a coin of the rich area there are a hundred small ones. */
const changed = ({ hasSmallCoins, finance = '0' }: Player) =>
  hasSmallCoins ? {} : { hasSmallCoins: true, finance: reg.arith.mul(finance, 100) };

/** What talents learn in training has changed places with their cries in fights, and is open to everybody. */
function reordered({ hasNewSkillOrder, talents = [] }: Player): Partial<Player> {
  if (hasNewSkillOrder) return {};
  const moved = talents.map(talent => {
    const [building = 0, cry = 0, trained = 0, ...others] = talent.lvs;
    const { quality = 1 } = reg.db.TalentDB[talent.talentId] ?? {};
    // Whoever has raised the cry keeps it, also where it waits for a star now.
    const levels = [building, trained, cry > 1 ? cry : 0, ...others];
    return { ...talent, lvs: openSlots(levels, quality, talent.star) };
  });
  return { hasNewSkillOrder: true, talents: moved };
}
