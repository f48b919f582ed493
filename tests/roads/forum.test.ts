/*
 * Takes a speaker through a forum as a guest, through one of his own, and on to a boss of the
 * trade war. The first forum is written into the server's commons by hand, with one occupied seat;
 * from then on the hand acts in the page and the clock is advanced to bring each forum to its end.
 * The experience paid for the first forum is what he learns a skill with before he opens the
 * second.
 */
import { expect, test } from 'vitest';
import { HOUR, MINUTE } from '../../src/core/CommonTime';
import { sectionAt } from '../../src/player/tradeWar';
import { withGame } from '../browser/game';
import { eventually } from '../eventually';

const game = withGame();

test('a player argues for a seat, is paid, learns, opens a forum himself, and beats a boss of the trade war', async () => {
  const { server } = game;
  const speaker = game.settle('speaker', '茶馆先生');
  // He has signed in today, so that no calendar opens.
  const day = new Date(server.now() * 1000).toDateString();
  Object.assign(speaker, { day, signRewardDay: 1, signCompletedDay: 1, signGetGiftDay: 1 });
  const [chairman, guest] = server.population.near(speaker, 2);
  Object.assign(guest!, { identityId: 2 });
  const person = {
    fig: '3',
    titleId: 12,
    titleName: '杭州',
    strongestTalentId: 500002,
  };
  // The later `titleId` of 2 replaces the 12 that is spread in before it. With `vipEndTs` at 0 the
  // seat is unprotected and can be taken.
  const seat = {
    ...person,
    name: guest!.playerName,
    titleId: 2,
    goldSpeed: '5',
    joinTs: server.now() - MINUTE,
    vipEndTs: 0,
  };
  // Replaces whatever forums the town had, so the first entry below is sure to be this one. It
  // ends in an hour, which is the leap made later.
  server.commons.forums = [
    {
      ...person,
      name: chairman!.playerName,
      createUid: chairman!.playerId,
      endTs: server.now() + HOUR,
      member: [{ ...seat, pos: 0, member: guest!.playerId }],
      dynamic: [],
    },
  ];
  const hall = '玩家名字：';

  const hand = await game.enter('speaker');
  await hand.tap('huiyizhongxin');
  await hand.tap(hall + chairman!.playerName);
  await hand.tap('抢座');
  await hand.tap('开启保护');
  await hand.tap('rightBut');
  await hand.see('protectLab');
  const [{ member } = { member: [] }] = server.commons.forums;
  const own = member.find(other => other.member === speaker.playerId);
  // Fails too if he has no seat, since `own` is then undefined.
  expect(own).toMatchObject({ vipEndTs: expect.toSatisfy(time => time > server.now()) });

  server.advance(HOUR);
  await hand.tap('确定');
  expect(speaker.forumExp).toBeGreaterThan(0);
  await hand.tap('huiyizhongxin');
  await hand.tap('论坛技能');
  await hand.tap('升级');
  await eventually(() => expect(speaker.forumSkills).toEqual([1, 0, 0, 0, 0]));
  await hand.tap('closeBtn');

  await hand.tap('创建论坛');
  await hand.tap('创建');
  await hand.see('lectern');
  server.advance(2 * HOUR);
  await hand.see('论坛结算');
  expect(await hand.read()).toContain('巅峰论坛已经圆满结束，获得以下收益');
  await hand.tap('确定');

  // Goes on by half hours until the current section has at least an hour left, so the fight does
  // not run into its end.
  while (sectionAt(server.now()).left < HOUR) server.advance(HOUR / 2);
  const { section } = sectionAt(server.now());
  const fighter = () => server.commons.tradeWar[section]?.fighters[speaker.playerId];
  await hand.go('TRADE_WAR');
  await hand.tap(`gate${section}`);
  // Until his first blow there is no fighter, and his harm counts as 0. Waiting for the harm to
  // grow makes sure one battle is booked before the next tap.
  while (!fighter()?.gate) {
    const { harm = 0 } = fighter() ?? {};
    await hand.tap('fightBut');
    await eventually(() => expect(fighter()?.harm).toBeGreaterThan(harm));
  }
  await hand.tap('commonBattleResultLay');
  await hand.see('第2波');
  await hand.tap('更多');
  await hand.see('奖励');
  expect(hand.errors).toEqual([]);
});
