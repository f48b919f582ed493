import { expect, test, vi } from 'vitest';
import { talentId } from '../../assets/tables/joining';
import { unionPositionType } from '../../src/core/enums/rivals';
import { raidsLeft } from '../../src/player/talentFormulas';
import { fallen, gather, neighbour, one, other, RICH, served, withTwoPlayers } from '../../tests/gatherUnion';
import { type SecondPlayer, secondPlayer } from '../../tests/secondPlayer';
import { blowsAgainst } from '../dungeon';
import { GameServer } from '../GameServer';
import { establish } from '../people/established';
import { newPlayer } from '../player';
import { refusals } from '../refusals';
import { newTalent } from '../roster';
import { serve } from '../serve';
import { unionOf } from '../unions';
import { unionBosses } from './unionBosses';

const { MASTER, DEPUTY_MASTER, CUSTOM } = unionPositionType;
/** After a week in town. */
const STRENGTH = 300_000;

withTwoPlayers();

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
  deputy.player.member.position = DEPUTY_MASTER;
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

test('whoever wakes a monster that nobody can fell doesn’t keep the others asleep', async () => {
  const { game } = served;
  const union = gather(CUSTOM);
  union.ownerId = neighbour();
  expect(await one.ask('M_ID_UNION_BOSS_OPEN', { bossId: 6, type: 2 })).toEqual({ ret: 0 });
  unionBosses.act!(game, game.find(union.ownerId)!);
  const { unionBossList } = await one.ask('M_ID_UNION_BOSS_DATA');
  expect(unionBossList?.filter(({ isOpen }) => isOpen).map(({ bossId }) => bossId)).toEqual([1, 6]);
});

/** The first boss, which has so much left. */
async function strike({ ask, player }: SecondPlayer, remainBlood: number): Promise<void> {
  served.game.commons.unions[99]!.dungeon!.bosses[1]!.remainBlood = remainBlood;
  player.letters = [];
  player.talents = [newTalent(talentId(1), 10)];
  expect(await ask('M_ID_UNION_BOSS_ATTACK', { bossId: 1, talentIdList: [talentId(1)] })).toMatchObject({ ret: 0 });
}

test('whoever has fought a monster is thanked when it falls, though he was thrown out before', async () => {
  gather(MASTER);
  fallen({});
  await strike(other, RICH);
  await one.ask('M_ID_UNION_KICK_PLAYER', { userId: other.player.playerId });
  await strike(one, 1);
  const titles = [one, other].map(({ player }) => player.letters.map(({ title }) => title));
  expect(titles).toEqual([['商会副本奖励'], ['离开商会', '商会副本奖励']]);
});

test('the last monster that a union can pay for waits for a player', async () => {
  const { game } = served;
  const union = gather(CUSTOM);
  union.ownerId = neighbour();
  union.wealth = 0;
  fallen({});
  const boss = Object.assign(union.dungeon!.bosses[1]!, { remainBlood: RICH });
  const fighters = () => blowsAgainst(game, union, boss).map(({ userId }) => userId);
  vi.spyOn(Math, 'random').mockReturnValue(0);
  unionBosses.act!(game, game.find(neighbour())!);
  expect(fighters()).toEqual([]);
  await strike(one, RICH);
  unionBosses.act!(game, game.find(neighbour())!);
  vi.restoreAllMocks();
  expect(fighters()).toEqual([one.player.playerId, neighbour()]);
});

test('a union has one master also in the records of a monster, and none who leads another by now', async () => {
  gather(MASTER);
  fallen({});
  const posts = async () => {
    const { damageRecord } = await other.ask('M_ID_UNION_BOSS_HARM_RECORD', { bossId: 1 });
    return damageRecord?.damageList?.map(({ position }) => position);
  };
  await strike(one, RICH);
  await one.ask('M_ID_UNION_POSITION_SET', { userId: other.player.playerId, position: MASTER });
  await strike(other, RICH);
  expect(await posts()).toEqual([CUSTOM, MASTER]);
  await one.ask('M_ID_UNION_QUIT');
  await one.ask('M_ID_UNION_CREATE', { name: '自立门户' });
  expect(one.player.member.position).toBe(MASTER);
  expect(await posts()).toEqual([CUSTOM, MASTER]);
});
