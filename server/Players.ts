import { existsSync, mkdirSync, readFileSync, renameSync, writeFileSync } from 'node:fs';
import { dirname } from 'node:path';
import { newPlayer, type Player } from './player';

/** All accounts, kept in one file. Without a file they live as long as the process. */
export class Players {
  private readonly byId: Record<number, Player> = {};
  private saved = '';

  constructor(private readonly file: string | null) {
    const saved: Player[] = file && existsSync(file) ? Object.values(JSON.parse(readFileSync(file, 'utf8'))) : [];
    for (const player of saved) this.byId[player.playerId] = completed(player);
  }

  get all(): Player[] {
    return Object.values(this.byId);
  }

  get(playerId: number): Player | undefined {
    return this.byId[playerId];
  }

  add(player: Player): void {
    this.byId[player.playerId] = player;
    this.save();
  }

  /** Written beside the old file and moved over it, so that a crash leaves one or the other. */
  save(): void {
    if (!this.file) return;
    const text = JSON.stringify(this.byId);
    if (text === this.saved) return;
    mkdirSync(dirname(this.file), { recursive: true });
    writeFileSync(`${this.file}.new`, text);
    renameSync(`${this.file}.new`, this.file);
    this.saved = text;
  }
}

/** Whoever was saved before the game grew begins anew where it did. */
const completed = (player: Player): Player => ({
  ...newPlayer(player.playerId, player.serverId, player.account, player.registerTime),
  ...player,
});
