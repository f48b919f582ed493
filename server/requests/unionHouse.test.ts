/*
 * Drives a GameServer directly, without client requests, to check how made-up members pay for
 * their union's houses and what the union's news keeps. The first test calls the dawn and act
 * hooks by hand on one member; the last one lets the clock run the whole town.
 */
import { expect, test } from 'vitest';
import { DAY, HOUR, MINUTE } from '../../src/core/CommonTime';
import { reg } from '../../src/core/registry';
import { GameServer } from '../GameServer';
import { membersOf, news, report, unionOf } from '../unions';
import { unionHouse } from './unionHouse';

test('people of the town give to houses that can still grow, and let full ones wait for their union', async () => {
  const game = new GameServer();
  // By then everybody has time for it.
  game.advance(12 * HOUR);
  const person = game.population.all.find(({ unionName }) => unionName)!;
  const union = unionOf(game, person)!;
  union.experience = 0;
  // Only the third house has room. One donation of 100 fills it to 3000, so on the second day no
  // house is wanting and nothing is added.
  union.buildings = [3000, 3000, 2900, 3000].map((exp, index) => ({ buildingId: index + 1, lv: 2, exp }));
  for (const day of [1, 2]) {
    // The clock stays at noon. Dawn alone stands for the new day, as it sets the member's donation
    // count back to 0.
    unionHouse.dawn!(person, game.now());
    for (let turn = 0; turn < 3; turn++) unionHouse.act!(game, person);
    expect(
      union.buildings.map(({ exp }) => exp),
      `day ${day}`,
    ).toEqual([3000, 3000, 3000, 3000]);
  }
  await game.close();
});

test('however much its members build, their union still tells who has come', async () => {
  const game = new GameServer();
  const [union] = Object.values(game.commons.unions);
  report(game, union!, news.JOINED, '新来的');
  for (let day = 0; day < 100; day++) report(game, union!, news.DONATED, '勤快的', '藏书楼');
  expect(union!.news[0]!.content).toBe('新来的');
  expect(union!.news.at(-1)!.content).toContain('勤快的');
  await game.close();
});

test('members of the town build through the day, each at an hour of his own', async () => {
  const game = new GameServer();
  const [union] = Object.values(game.commons.unions);
  const midnight = reg.time.getCurZeroTime(game.now()) + DAY;
  const builtBy = (hour: number) => {
    game.advance(midnight + hour * HOUR - game.now());
    for (let turn = 0; turn < 16; turn++) game.advance(MINUTE);
    // The filter reaches back to midnight, so the late count includes those who built early.
    return membersOf(game, union!).filter(({ member }) => member.lastBuildingTime! >= midnight).length;
  };
  const [early, late] = [builtBy(1), builtBy(23)];
  expect(early).toBeLessThan(late / 2);
  expect(late).toBeGreaterThan(0.8 * membersOf(game, union!).length);
  await game.close();
});
