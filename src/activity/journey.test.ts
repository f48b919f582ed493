/*
 * Plays three events that reward progress: the study abroad, the treasure boxes and the opening
 * event. Each test starts with a player who has already reached some aims, claims through the
 * screen and moves the clock over the event's limits. Prizes are checked on the game's own player,
 * and refusals and closings by the tips and the screens.
 */
import { afterEach, expect, test } from 'vitest';
import { ids, prize } from '../../assets/tables/ids';
import { refusals } from '../../server/refusals';
import { eventually } from '../../tests/eventually';
import { DAY, HOUR } from '../core/CommonTime';
import { systemGoToId } from '../core/enums/home';
import { reg } from '../core/registry';
import { createActivityAbroadLay, createActivityBoxLay } from '../ui/openers/activities';
import { closeScreen, openScreen, read, see, soon, tap, texts } from '../ui/testing';

afterEach(closeScreen);

test('study abroad pays extra for those who are quick, goes on to the next aim and ends with its time', async () => {
  const { game, player, tips } = await openScreen(() => reg.commonUi.createRuleLay(22), {
    plots: 12,
    player: { missionPassId: 46 },
  });
  await eventually(() => expect(reg.userMgr.curAbroadTask?.id).toBe(1));
  createActivityAbroadLay();
  // Twelve plots where nine are asked, so the first aim is reached from the start.
  await read('打包行李', '12/9');
  const { diamond } = player;
  // The second tap comes before the answer to the first. It must neither pay again nor bring up a
  // tip.
  tap('rewardBtn');
  tap('rewardBtn');
  await read('入学考试');
  expect(tips).toEqual([]);
  expect(player.diamond).toBe(diamond + 50);
  expect(player.items.find(({ itemType }) => itemType === 310002)!.num).toBe(30 + 20);
  const held = (id: number) => player.items.find(({ itemType }) => itemType === id)?.num ?? 0;
  const [cards, diplomas] = [held(ids.exchangeCard), held(ids.diploma)];
  // Lets the time for the extra prize run out. The next claim then adds the ten cards, but no
  // diploma.
  game.advance(2 * DAY);
  await read('45/45', '限时奖励时间结束');
  tap('rewardBtn');
  await read('语言课');
  expect([held(ids.exchangeCard), held(ids.diploma)]).toEqual([cards + 10, diplomas]);
  expect(player.journey!.step).toBe(2);

  game.advance(7.5 * DAY);
  tap('rewardBtn');
  await read('勤工俭学');
  // The time for an aim can't go beyond the event, so the last part of it is cut to the event's
  // end.
  expect(player.journey!.targetEndTs).toBe(player.journey!.systemEndTs);

  // He has reached two more, and doesn't take them. The first still pays extra when all is over.
  game.advance(DAY);
  await soon(() => expect(() => see('activityAbroadLay')).toThrow());
  expect(tips).toEqual(['活动已结束']);
  const letters = player.letters.filter(({ title }) => title === '留学奖励');
  // Just one letter comes, for both aims together.
  expect(letters.map(({ prizeStr }) => prizeStr)).toEqual([prize({ diamonds: 80, purse: 5, moneyBag: 1 })]);
});

test('points of tasks open one treasure box after the other', async () => {
  const { player } = await openScreen(createActivityBoxLay, {
    plots: 12,
    player: { boxIntegral: 60 },
  });
  // The box asks for 100 points and there are 60. The task brings 50, which makes 110; opening
  // takes 100, and the 10 left count towards the next box, which asks for 200.
  await read('已开启:0', '60/100', '拥有10栋建筑', '10 / 10');
  tap('modelNode1 > claimBut');
  await read('110/100');
  expect(texts()).not.toContain('拥有10栋建筑');
  const { diamond } = player;
  tap('openBtn');
  await read('已开启:1', '10/200');
  expect([player.diamond, player.totalRewardBoxCount]).toEqual([diamond + 50, 1]);
  // With 10 of 200 points this tap must open nothing, which the unchanged count below confirms.
  tap('openBtn');
  tap('lookBtn');
  await eventually(() => see('activityBoxDetailLay'));
  expect(player.totalRewardBoxCount).toBe(1);

  // The last one closes the screen.
  Object.assign(player, { boxIntegral: 1500, totalRewardBoxCount: 4 });
  // The count is set on the client as well as on the player, so both begin at four when the fifth
  // box is asked for.
  reg.userMgr.totalRewardBoxCount = 4;
  reg.net.sendPbMsg(reg.pb.M_ID_BOX_GET_SCORE_REWARD);
  await soon(() => expect(() => see('activityBoxLay')).toThrow());
  expect(player.totalRewardBoxCount).toBe(5);
});

/**
 * Asks the server directly, past whatever the screen would allow, and gives back its answer: 0
 * when the claim succeeds, otherwise the code of the refusal.
 */
const claimTask = (achievementId: number) =>
  new Promise<number>(answered => {
    reg.net.sendPbMsg(reg.pb.M_ID_GET_ACHIEVEMENT_AWARD, { achievementId }, ({ ret }) => answered(ret));
  });

test('the opening event goes on day by day, and its points open boxes', async () => {
  const { game, player, tips } = await openScreen(() => reg.fun.goToLayById(systemGoToId.ACTIVITY_OPEN_SERVER), {
    plots: 12,
  });
  await read('拥有4栋建筑', '4 / 4');
  tap('第2天');
  expect(tips).toEqual(['暂未开放']);
  const tomorrow = Object.values(reg.db.TaskDB).find(
    ({ introduction, type }) => type === 4 && introduction === '拥有9栋建筑',
  )!;
  // The closed tab isn't the only barrier, as the server refuses the task of a later day too.
  expect(await claimTask(tomorrow.taskId)).toBe(refusals.notNow);
  tap('modelNode1 > claimBut');
  await eventually(() => expect(player.sevenDays.integal).toBe(30));

  // Goes to one hour after the next midnight. At ten in the morning that would be 15 hours.
  game.advance(reg.time.getCurZeroTime(game.now()) + DAY + HOUR - game.now());
  await eventually(() => expect(player.openingDay).toBe(2));
  await soon(() => {
    tap('第2天');
    expect(texts()).toEqual(expect.arrayContaining(['拥有9栋建筑', '9 / 9']));
  });
  // Thirty points below what is read next, as the task pays 30: 250 and 30 make 280.
  player.sevenDays.integal = 250;
  expect(await claimTask(tomorrow.taskId)).toBe(0);
  await read('280');
  const { diamond } = player;
  tap('daojuSpr2 > spr');
  await soon(() => expect(player.diamond).toBe(diamond + 200));
  tap('daojuSpr3 > spr');
  await eventually(() => see('rewardLay'));

  // Day 2 and six more make day 8, the first one after the event.
  game.advance(6 * DAY);
  expect(player.openingDay).toBe(8);
  // What he has reached comes by letter, but not the second box again.
  const letter = player.letters.find(({ title }) => title === '七日庆奖励');
  const goods = letter?.prizeStr.split(';');
  expect(goods).toEqual(expect.arrayContaining([reg.db.SEVEN_ACTIVITY_REWARD.split(';')[0], prize({ diamonds: 100 })]));
  // The task is still in the player's list, but can no longer be claimed.
  const late = player.tasks.find(({ achievementId }) => reg.db.TaskDB[achievementId]?.type === 4)!;
  expect(await claimTask(late.achievementId)).toBe(refusals.eventOver);
  await soon(() => expect(tips).toContain('活动已结束'));
  expect(() => see('activityOpenServerLay')).toThrow();
});
