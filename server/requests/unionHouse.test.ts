import { expect, test } from 'vitest';
import { GameServer } from '../GameServer';
import { unionOf } from '../unions';
import { unionHouse } from './unionHouse';

test('people of the town give to houses that can still grow, and let full ones wait for their union', async () => {
  const game = new GameServer();
  const person = game.population.all.find(({ unionName }) => unionName)!;
  const union = unionOf(game, person)!;
  union.experience = 0;
  union.buildings = [3000, 3000, 2900, 3000].map((exp, index) => ({ buildingId: index + 1, lv: 2, exp }));
  for (const day of [1, 2]) {
    unionHouse.dawn!(person, game.now());
    for (let turn = 0; turn < 3; turn++) unionHouse.act!(game, person);
    expect(
      union.buildings.map(({ exp }) => exp),
      `day ${day}`,
    ).toEqual([3000, 3000, 3000, 3000]);
  }
  await game.close();
});
