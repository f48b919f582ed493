import { afterAll, beforeAll } from 'vitest';
import { forgetBlows } from '../server/dungeon';
import { type Served, serve } from '../server/serve';
import { newUnion, type Union } from '../server/unions';
import { unionPositionType } from '../src/core/enums/rivals';
import { reg } from '../src/core/registry';
import { type SecondPlayer, secondPlayer } from './secondPlayer';

const { MASTER, CREAM, CUSTOM } = unionPositionType;
export const RICH = 1_000_000;

export let served: Served;
export let one: SecondPlayer;
export let other: SecondPlayer;

/** Two players who are online in a town of their own, the same ones for all tests of a file. */
export function withTwoPlayers(): void {
  beforeAll(async () => {
    served = await serve();
    one = await secondPlayer(served, '甲掌柜');
    other = await secondPlayer(served, '乙掌柜');
  });
  afterAll(() => served.close());
}

/** A rich union in which the first player holds a post, the second leads if the first doesn't, and a neighbour wants in. */
export function gather(post: number): Union {
  const { game } = served;
  const [applicant, member] = game.population.some(2, 5);
  const union = { ...newUnion(99, '有章程'), experience: RICH, wealth: RICH };
  union.ownerId = (post === MASTER ? one : other).player.playerId;
  union.requests = [{ playerId: applicant!.playerId, time: game.now() }];
  union.buildings[0]!.exp = RICH;
  game.commons.unions[99] = union;
  applicant!.unionName = '';
  for (const person of [one.player, other.player, member!]) {
    person.unionName = union.unionName;
    Object.assign(person.member, { position: CUSTOM, totalContribution: RICH });
  }
  other.player.member.position = post === MASTER ? CREAM : MASTER;
  one.player.member.position = post;
  one.player.diamond = RICH;
  return union;
}

export const neighbour = () => served.game.population.some(2, 5)[1]!.playerId;
export const applicant = () => served.game.population.some(2, 5)[0]!.playerId;

/** Of the first boss, which somebody has beaten before. */
export function fallen(fields: object): object {
  const { game } = served;
  const boss = { bossId: 1, isOpen: 1, remainBlood: 0, resetTimes: 0, before: 0 };
  forgetBlows(game, 99);
  game.commons.unions[99]!.dungeon = { day: reg.time.getCurZeroTime(game.now()), bosses: { 1: boss } };
  return { bossId: 1, ...fields };
}
