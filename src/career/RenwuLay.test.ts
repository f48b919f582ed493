import { afterEach, expect, test } from 'vitest';
import { systemGoToId } from '../core/enums/home';
import { reg } from '../core/registry';
import { closeScreen, openScreen, soon, tap, texts } from '../ui/testing';

afterEach(closeScreen);

test.each([
  ['task of the day', systemGoToId.TASK_DAILY],
  ['deed', systemGoToId.TASK_ACHIEVEMENT],
])('a claimed %s shows at once on its page', async (_, page) => {
  await openScreen(() => reg.fun.goToLayById(page));
  const before = texts();
  tap('领取');
  await soon(() => expect(texts()).not.toEqual(before));
});

test.each([
  ['of the day', systemGoToId.TASK_DAILY, '登录游戏'],
  ['of the first week', systemGoToId.OPEN_SERVER, '拥有4栋建筑'],
  ['that stay', systemGoToId.TASK_ACHIEVEMENT, '拥有30栋建筑'],
])('whoever has done all tasks %s finds them done when he comes back', async (_, page, task) => {
  await openScreen(() => reg.fun.goToLayById(page), { player: { tasks: [] } });
  expect(texts()).toContain(task);
});
