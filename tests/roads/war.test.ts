/*
 * Takes a player through a won war, a lost revenge and a trial against bosses. The outcome of each
 * fight is decided by setting the levels of his talents on the server shortly before it. The clock
 * is moved past any festival before he is settled, and an enemy is written into his record so that
 * there is somebody to take revenge on.
 */
import { expect, test } from 'vitest';
import { festivalAt } from '../../server/calendar';
import { DAY } from '../../src/core/CommonTime';
import { warAttackType } from '../../src/core/enums/rivals';
import { withGame } from '../browser/game';
import { eventually } from '../eventually';
import { leapWhile } from '../leapWhile';

const game = withGame();

const PLOTS = 8;

test('a player wins a war, loses his revenge, and beats the bosses of a trial', async () => {
  const { server } = game;
  // What is won at one would lie over the tab after the fight.
  leapWhile(server, now => festivalAt(now) > 0);
  const general = game.settle('general', '老将军', PLOTS);
  general.weekCardEndTime = server.now() + DAY;
  // Changes the server's talents in place: 100 is for the fights he should win, 1 for the one he
  // should lose.
  const train = (level: number) => {
    for (const talent of general.talents) talent.level = level;
  };
  const strongest = server.population.get(server.population.all[0]!.playerId)!;
  // The first of the population is entered as if he had attacked a minute ago.
  general.war.enemies.push({
    enmyUserId: strongest.playerId,
    enmyNickname: strongest.playerName,
    enmyScore: 90,
    lastupdatetime: server.now() - 60,
    enemyTitleId: 9,
    enemyTitleName: '',
    headUrl: '3',
    unionName: '',
    city: '',
  });

  const hand = await game.enter('general');
  const fight = async () => {
    // News of the war shows the rival while the choice of the team still lies over him.
    await hand.page.waitForFunction(() => !reg?.ui.consortiumEditBALay);
    await hand.tap('chuzhanBut');
    await hand.tap('tiaoguoBut');
    await hand.see('jixuBut');
  };

  await hand.go('CONSORTIUM');
  await hand.tap('kaizhanBut');
  for (let place = 1; place <= 6; place++) await hand.tap(`modelNode${place}`);
  await hand.tap('出  战');
  await hand.see('guwuBut');
  train(100);
  await fight();
  expect(general.war.score).toBeGreaterThan(0);
  // This was his first war, so his whole score equals the points that the result screen announces.
  expect(await hand.read()).toContain(`我方积分+${general.war.score}`);
  await hand.tap('jixuBut');

  await hand.tap('laifangBut');
  await hand.tap('仇    人');
  await hand.tap('fuchouBut');
  train(1);
  // The last lineup stands ready.
  await hand.tap('出  战');
  // The match must have become the revenge before the fight starts, or the buttons could still
  // belong to the previous one.
  await eventually(() => expect(general.war.match?.kind).toBe(warAttackType.REVENGE));
  await fight();
  expect(await hand.read()).toContain('退 出');
  await hand.tap('jixuBut');

  train(100);
  await hand.go('CONSORTIUM_BOSS');
  await hand.tap('tiaozhanBut');
  await hand.tap('jiasuBut');
  await hand.tap('jixuBut');
  await hand.tap('shoushaBut');
  // The coins for the first boss.
  await hand.tap('10');
  await eventually(() => expect(general.bussinessBossRewardId).toBe(1));
  expect(hand.errors).toEqual([]);
});
