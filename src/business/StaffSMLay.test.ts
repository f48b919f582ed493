import { afterEach, expect, onTestFinished, test, vi } from 'vitest';
import { eventually } from '../../tests/eventually';
import { itemIdType } from '../core/enums/goods';
import { systemGoToId } from '../core/enums/home';
import { reg } from '../core/registry';
import { isButShowRed } from '../ui/common/redPoints';
import { appear, bag, closeScreen, openScreen, see, tap } from '../ui/testing';

afterEach(closeScreen);

test('a manager is hired for his card, and a promotion that fails is not celebrated', async () => {
  const { player, tips } = await openScreen(() => reg.fun.goToLayById(systemGoToId.STAFF_MANAGER), { plots: 28 });
  tap('可解锁');
  await appear('unlockBut');
  tap('unlockBut');
  await appear('updateBut');
  const exp = player.managers.find(({ exp }) => exp > 0)?.exp;
  expect(exp).toBeGreaterThan(0);
  onTestFinished(() => void vi.restoreAllMocks());
  const celebrated = vi.spyOn(reg.fun, 'addNodeAndCreateSpineAction');
  // The player's new place among the richest may be celebrated meanwhile.
  const promotion = expect.objectContaining({ path: 'ui005/ui005' });
  // The town leaves something to chance at any time: all of it falls alike.
  const luck = vi.spyOn(crypto, 'getRandomValues');
  luck.mockImplementation(numbers => (numbers as Uint32Array).fill(2 ** 32 - 1) as typeof numbers);
  tap('updateBut');
  await eventually(() => expect(tips).toEqual(['这次没有成功，再试一次吧']));
  expect(celebrated).not.toHaveBeenCalledWith(promotion);
  await appear('updateBut');
  luck.mockImplementation(numbers => numbers);
  tap('updateBut');
  await eventually(() => expect(celebrated).toHaveBeenCalledWith(promotion));
  expect(tips).toHaveLength(1);
});

test('the red point that has led here is found again on those whose next step can be paid', async () => {
  const managers = [6, 1].map((step, index) => ({ id: index + 1, exp: 1000 * step }));
  const items = bag([itemIdType.BUILD_MANAGER_CARD, 3]);
  await openScreen(() => reg.fun.goToLayById(systemGoToId.STAFF_MANAGER), { plots: 28, player: { managers, items } });
  expect(isButShowRed(see('modelNode1 > card'))).toBe(false);
  expect(isButShowRed(see('modelNode2 > card'))).toBe(true);
});
