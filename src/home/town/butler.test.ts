/*
 * Checks where a tap on the butler leads while a new offer waits, with payment switched off and
 * then on.
 */
import { expect, test, vi } from 'vitest';
import { offerStateType } from '../../core/enums/goods';
import { reg } from '../../core/registry';
import { playerHandlers } from '../../net/ResvMsgPlayer';
import { at, openTown, seen } from '../testing';

test('while his channel takes no money the player gets to his mansion, and afterwards to what the butler has brought', async () => {
  const home = await openTown();
  const upgrade = vi.fn();
  Object.assign(reg.commonUi, { createMansionUpdateLay: upgrade });
  // Both records are emptied before each tap. The result is how often the mansion opened, then the
  // ids sent, so [1] also proves that nothing was sent.
  const call = () => {
    seen.sent.length = 0;
    upgrade.mockReset();
    at(home, 'guanliBut').emit('click');
    return [upgrade.mock.calls.length, ...seen.sent.map(({ id }) => id)];
  };
  reg.config.canPay = false;
  playerHandlers.smNewRandomGiftInfo({ status: offerStateType.NEW, showEndTs: 0 });
  expect(call()).toEqual([1]);
  reg.config.canPay = true;
  expect(call()).toEqual([0, reg.pb.M_ID_VIEW_NEW_RANDOMGIFT]);
});
