import { afterEach, expect, test } from 'vitest';
import { eventually } from '../../tests/eventually';
import { systemGoToId } from '../core/enums/home';
import { reg } from '../core/registry';
import { closeScreen, openScreen, pass, tap, texts } from '../ui/testing';

afterEach(closeScreen);

test.each([
  ['task of the day', systemGoToId.TASK_DAILY],
  ['deed', systemGoToId.TASK_ACHIEVEMENT],
])('a claimed %s shows at once on its page', async (_, page) => {
  await openScreen(() => reg.fun.goToLayById(page));
  const before = texts();
  tap('领取');
  await eventually(() => {
    pass(0.1);
    expect(texts()).not.toEqual(before);
  });
});
