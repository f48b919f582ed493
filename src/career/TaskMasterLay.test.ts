/*
 * Claims the current main task, checks that the next one takes its place, and then that the same
 * button leads away and closes the screen.
 */
import { setTimeout } from 'node:timers/promises';
import { afterEach, expect, test } from 'vitest';
import { reg } from '../core/registry';
import { createTaskMasterLay } from '../ui/openers/career';
import { closeScreen, openScreen, soon, tap, texts } from '../ui/testing';

afterEach(closeScreen);

test('a task is claimed and makes room for the next, which leads to where it is done', async () => {
  const { player } = await openScreen(createTaskMasterLay, { plots: 3 });
  const { tasks } = player;
  // Picked before the tap, because the claim puts another task in curMaskerTask.
  const [task] = tasks.filter(({ achievementId }) => achievementId === reg.userMgr.curMaskerTask!.achievementId);
  const next = reg.db.TaskDB[reg.db.TaskDB[task!.achievementId]!.nextTaskId]!;
  expect(texts()).toContain('领取');
  tap('领取');
  await soon(() => expect(texts()).toContain(next.title));
  expect(player.claimed).toContain(task!.achievementId);
  // The client's diamonds have to agree with those of the test's player record once the reward is
  // in.
  expect(Number(reg.userMgr.diamond)).toBe(player.diamond);
  // The second half of a double tap.
  tap('anniuBut');
  expect(reg.ui.taskMaster?.valid).toBe(true);
  // Real time has to pass here, until a tap no longer counts as part of the claim.
  await setTimeout(600);
  tap('anniuBut');
  expect(reg.ui.taskMaster?.valid).toBeFalsy();
});
