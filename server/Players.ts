import { newPlayer, type Player } from './player';
import type { Store } from './Store';

const KIND = 'player/';

export const playerKey = (playerId: number) => KIND + playerId;

/** All accounts. */
export class Players {
  readonly all: Player[] = [];

  constructor(private readonly store: Store) {
    for (const key of store.keys(KIND)) this.add(completed(store.get(key) as Player));
  }

  get(playerId: number): Player | undefined {
    return this.store.get(playerKey(playerId)) as Player | undefined;
  }

  add(player: Player): void {
    this.all.push(player);
    this.keep(player);
  }

  /** With the next save. */
  keep(player: Player): void {
    this.store.set(playerKey(player.playerId), player);
  }
}

/** Whoever was saved before the game grew begins anew where it did. */
export const completed = (player: Player): Player => ({
  ...newPlayer(player.playerId, player.serverId, player.account, player.registerTime),
  ...player,
});
