/*
 * Follows a union from its founding to the founder's departure, with taps in the browser on one
 * side and the server's records on the other. A second member is needed from early on: he has to
 * appear in the damage record and later takes over the lead. The steps depend on each other, so a
 * failure early in the session stops all that come after it.
 */
import { expect, test } from 'vitest';
import { features } from '../../server/feature';
import { membersOf } from '../../server/unions';
import { DAY, MINUTE } from '../../src/core/CommonTime';
import { withGame } from '../browser/game';
import { eventually } from '../eventually';

const game = withGame();
const NAME = '风和日丽';

test('a player founds a union, builds, beats a boss with others, buys, hands the lead over and leaves', async () => {
  const { server } = game;
  const founder = game.settle('founder', '陈掌柜');
  founder.weekCardEndTime = server.now() + DAY;
  founder.contribution = 5000;
  const hand = await game.enter('founder');
  await hand.go('UNION');
  await hand.tap('创建商会');
  await hand.type('mingchengEdit', NAME);
  await hand.tap('chuangjianBut');
  await hand.see(`${NAME}商会`);
  // The union just founded is taken to be the last entry.
  const union = Object.values(server.commons.unions).at(-1)!;

  server.advance(5 * MINUTE);
  await hand.tap('managerBut');
  await hand.tap('shenqingBut');
  await hand.tap('同 意');
  await eventually(() => expect(membersOf(server, founder)).toHaveLength(2));
  const [friend] = membersOf(server, founder).filter(member => member !== founder);
  const member = server.find(friend!.playerId)!;
  member.member.totalContribution = 10_000;
  await hand.tap('closeBut');

  await hand.tap('unionBuildBut');
  await hand.tap('建 设');
  await hand.see('已建设');
  await eventually(() => expect(union.wealth).toBeGreaterThanOrEqual(1300));
  // A new level would be celebrated over the next screens.
  union.experience = 0;
  await hand.tap('closeBut');

  await hand.tap('unionBossBut');
  await hand.tap('开 启');
  await hand.tap('wealthBut');
  await hand.see('开 战');
  // The other member has his turn before the boss is weakened, so that his name is in the record
  // which is read after the kill.
  for (const feature of features) feature.act?.(server, member);
  // So little blood is left that the single talent sent in below can finish the boss.
  union.dungeon!.bosses[1]!.remainBlood = 100;
  await hand.tap('开 战');
  await hand.tap('modelNode1');
  await hand.tap('出  战');
  await hand.see('击杀');
  await hand.tap('jixuBut');
  expect(founder.letters.at(-1)?.title).toBe('商会副本奖励');
  union.experience = 0;
  await hand.tap('unionBossBut');
  await hand.tap('记录');
  await hand.see('伤害记录');
  expect(await hand.read()).toContain(member.playerName);
  await hand.tap('closeBut');
  await hand.tap('closeBut');

  await hand.tap('exchangeBut');
  await hand.tap('珍宝');
  // Copied before the purchase, as the server lowers the field itself.
  const { contribution } = founder;
  await hand.tap('buyBut');
  await hand.tap('anniuBut');
  await eventually(() => expect(founder.contribution).toBeLessThan(contribution));
  await hand.tap('closeBut');

  await hand.tap('managerBut');
  await hand.tap('职位变更');
  await hand.tap('转让会长');
  await hand.tap('rightBut');
  // The lead must have passed on the server before the founder asks to leave.
  await eventually(() => expect(union.ownerId).toBe(member.playerId));
  await hand.tap('退出商会');
  await hand.tap('rightBut');
  // An empty name is how the player's record shows that he belongs to no union.
  await eventually(() => expect(founder.unionName).toBe(''));
  expect(hand.errors).toEqual([]);
});
