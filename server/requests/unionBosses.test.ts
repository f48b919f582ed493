import { expect, test } from 'vitest';
import { unionPositionType } from '../../src/core/enums/rivals';
import { raidsLeft } from '../../src/player/talentFormulas';
import { secondPlayer } from '../../tests/secondPlayer';
import { GameServer } from '../GameServer';
import { establish } from '../people/established';
import { newPlayer } from '../player';
import { refusals } from '../refusals';
import { serve } from '../serve';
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

test('where one of the town leads, no deputy spends on small monsters what one for everybody costs', async () => {
  const served = await serve();
  const { game } = served;
  const deputy = await secondPlayer(served, '副手');
  const unionName = '小满';
  const union = unionOf(game, { unionName })!;
  establish(deputy.player, '副手', 14, game.now());
  deputy.player.unionName = unionName;
  deputy.player.member.position = unionPositionType.DEPUTY_MASTER;
  const spend = async (name: 'M_ID_UNION_BOSS_OPEN' | 'M_ID_UNION_BOSS_RESET', bossId: number) =>
    (await deputy.ask(name, { bossId, type: 1 })).ret;
  const fell = async () => {
    for (const { talentId } of deputy.player.talents.filter(raidsLeft)) {
      await deputy.ask('M_ID_UNION_BOSS_ATTACK', { bossId: 1, talentIdList: [talentId] });
    }
  };
  union.wealth = 700;
  expect(await spend('M_ID_UNION_BOSS_OPEN', 1)).toBe(0);
  await fell();
  expect(await spend('M_ID_UNION_BOSS_RESET', 1)).toBe(refusals.wealthKept);
  expect(await spend('M_ID_UNION_BOSS_OPEN', 2)).toBe(0);
  deputy.leave();
  await served.close();
});
