import { expect, test, vi } from 'vitest';
import { register } from '../accounts';
import { befriend } from '../friends';
import { GameServer } from '../GameServer';
import { mail } from './mail';

test('however many friends have news, each lies in the mailbox once', async () => {
  const game = new GameServer();
  const player = register(game, { userName: 'popular', serverId: 1 });
  const friends = game.population.some(50, 3);
  for (const friend of friends) befriend(player, friend);
  vi.spyOn(Math, 'random').mockReturnValue(0);
  for (let day = 0; day < 3; day++) for (const friend of friends) mail.act!(game, friend);
  expect(player.letters).toHaveLength(1);
  vi.restoreAllMocks();
  await game.close();
});
