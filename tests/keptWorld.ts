import { mkdtempSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { afterEach, beforeEach } from 'vitest';
import { register } from '../server/accounts';
import { GameServer } from '../server/GameServer';

/** A world on the disk that outlives its game, a new one for each test. */
export function withKeptWorld(): KeptWorld {
  const world = new KeptWorld();
  beforeEach(() => world.move());
  afterEach(() => world.close());
  return world;
}

class KeptWorld {
  folder = '';
  private game: GameServer | null = null;

  move(): void {
    this.folder = mkdtempSync(join(tmpdir(), 'world-'));
  }

  async close(): Promise<void> {
    await this.game?.close();
  }

  /** Ends the game and begins it anew from what was kept. */
  restart = async (): Promise<GameServer> => {
    await this.close();
    this.game = new GameServer({ folder: this.folder });
    return this.game;
  };
}

/** Only who has a name is kept. */
export function settle(game: GameServer, userName: string): void {
  const player = register(game, { userName, serverId: 1 });
  player.playerName = userName;
  game.players.keep(player);
}
