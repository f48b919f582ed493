import { afterEach, expect, test } from 'vitest';
import { systemGoToId } from '../core/enums/home';
import { reg } from '../core/registry';
import { appear, closeScreen, openScreen, tap } from '../ui/testing';

afterEach(closeScreen);

test('a manager is hired for his card', async () => {
  const { player } = await openScreen(() => reg.fun.goToLayById(systemGoToId.STAFF_MANAGER), { plots: 28 });
  tap('可解锁');
  await appear('unlockBut');
  tap('unlockBut');
  await appear('updateBut');
  expect(player.managers.some(({ exp }) => exp > 0)).toBe(true);
});
