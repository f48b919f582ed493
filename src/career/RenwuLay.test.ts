/*
 * Drives the task screens as a player would: a test opens one with chosen player data, taps nodes
 * by name or by text, and waits for what should then be seen. Every test ends with closeScreen, so
 * the next one opens its own.
 */
import { afterEach, expect, test } from 'vitest';
import { ids } from '../../assets/tables/ids';
import { eventually } from '../../tests/eventually';
import { shown, textOf } from '../../tests/sight';
import { systemGoToId } from '../core/enums/home';
import { reg } from '../core/registry';
import { appear, closeScreen, openScreen, read, see, soon, tap, texts } from '../ui/testing';

afterEach(closeScreen);

// First, since for half a second after a claim no way leads on.
test('a deed leads out into the town', async () => {
  await openScreen(() => reg.fun.goToLayById(systemGoToId.TASK_ACHIEVEMENT));
  await appear('qianwangBut');
  tap('qianwangBut');
  // Leaving takes a moment, so the popup's end is awaited before the top layer is checked.
  await soon(() => expect(reg.ui.renwuLay?.valid).toBeFalsy());
  expect(reg.commonUi.getLastLayer()?.name).toBe('mainBuildLay');
});

test.each([
  ['task of the day', systemGoToId.TASK_DAILY],
  ['deed', systemGoToId.TASK_ACHIEVEMENT],
])('a claimed %s shows at once on its page', async (_, page) => {
  await openScreen(() => reg.fun.goToLayById(page));
  // Taken before the tap, since the test asks only that some text on the page changes, not which
  // one.
  const before = texts();
  tap('领取');
  await soon(() => expect(texts()).not.toEqual(before));
});

test('a chest of the day opens once when its points are there, and says before what it holds', async () => {
  // 30 points are enough for the first chest but not for the second, which asks for 60; the empty
  // list means that none has been opened.
  const activity = { integal: 30, rewadIndex: [] };
  const open = () => reg.fun.goToLayById(systemGoToId.TASK_DAILY);
  const { player, tips } = await openScreen(open, { player: { activity, items: [] } });
  tap('baoxiang1');
  await eventually(() => expect(player.items).toMatchObject([{ itemType: ids.purse, num: 2 }]));
  // The items alone aren't enough: the second tap has to wait until the claim is recorded too, or
  // it wouldn't test an opened chest.
  await eventually(() => expect(reg.userMgr.isDialyGetReward(30)).toBe(true));
  await appear('baoxiang1');
  tap('baoxiang1');
  // The whole list is compared, so the first tap must have left no tip of its own.
  expect(tips).toEqual(['已领取']);
  // Short of its 60 points, this chest shows what it holds.
  tap('baoxiang2');
  await read('活跃度奖励', /60/);
});

test('a task that brings two things shows both', async () => {
  await openScreen(() => reg.fun.goToLayById(systemGoToId.TASK_DAILY));
  // Searched only within the task's own row, so that amounts from other rows can't satisfy the
  // test.
  const row = [...shown(see('人才升级10次').parent)].map(textOf);
  expect(row).toEqual(expect.arrayContaining(['4', '8']));
});

test.each([
  ['of the day', systemGoToId.TASK_DAILY, '登录游戏'],
  ['of the first week', systemGoToId.OPEN_SERVER, '拥有4栋建筑'],
  ['that stay', systemGoToId.TASK_ACHIEVEMENT, '拥有30栋建筑'],
])('whoever has done all tasks %s finds them done when he comes back', async (_, page, task) => {
  // With an empty task list the finished tasks can't come from the player's data, and still have
  // to be on the page.
  await openScreen(() => reg.fun.goToLayById(page), { player: { tasks: [] } });
  expect(texts()).toContain(task);
});

test('a long chain of deeds opens where the player is: its last step is in sight, and not only what he has done', async () => {
  await openScreen(() => {
    const { taskId, introduction } = Object.values(reg.db.TaskDB).find(({ title }) => title === '环球之王')!;
    // An existing deed serves as the pattern and only its id and description are replaced, so the
    // other fields keep the form the screen expects.
    const deed = { ...Object.values(reg.userMgr.sortAchievements!)[0]!, achievementId: taskId, describe: introduction };
    reg.userMgr.sortAchievements = { [taskId]: deed };
    reg.commonUi.createAchievementInfoLay(deed);
  });
  // Waits for a late step of the chain to be in sight, which a list left at its start would not
  // show.
  await appear('modelNode10');
});
