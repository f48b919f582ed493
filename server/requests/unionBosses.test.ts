import { expect, test } from 'vitest';
import { GameServer } from '../GameServer';
import { newPlayer } from '../player';
import { unionOf } from '../unions';
import { unionBosses } from './unionBosses';

/** After a week in town. */
const STRENGTH = 300_000;

test('a union that lives on what its members give wakes a monster that keeps them busy', async () => {
  const game = new GameServer();
  const unionName = '小满';
  const union = unionOf(game, { unionName })!;
  union.wealth = 0;
  for (let member = 1; member <= 20; member++) {
    const player = newPlayer(member, 1, `local:${member}`, game.now());
    game.players.add(Object.assign(player, { playerName: `伙计${member}`, unionName, strength: STRENGTH }));
  }
  for (let gift = 0; gift < 20; gift++) {
    union.wealth += 60;
    unionBosses.act!(game, game.find(union.ownerId)!);
  }
  const woken = Object.values(union.dungeon!.bosses).filter(({ isOpen }) => isOpen);
  expect(woken.map(({ remainBlood }) => remainBlood > STRENGTH)).toEqual([true]);
  await game.close();
});
