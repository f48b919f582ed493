import { expect, test, vi } from 'vitest';
import { register } from '../accounts';
import { befriend } from '../friends';
import { GameServer } from '../GameServer';
import { mail } from './mail';

test('whoever clears his mailbox reads no news of the town twice', async () => {
  const game = new GameServer();
  const player = register(game, { userName: 'popular', serverId: 1 });
  const friends = game.population.some(50, 3);
  for (const friend of friends) befriend(player, friend);
  vi.spyOn(Math, 'random').mockReturnValue(0);
  const read: string[] = [];
  for (const friend of friends) {
    mail.act!(game, friend);
    read.push(...player.letters.splice(0).map(({ title }) => title));
  }
  expect(read).not.toEqual([]);
  expect(read).toEqual([...new Set(read)]);
  vi.restoreAllMocks();
  await game.close();
});
