/*
 * Checks what players read when the server is about to stop: who gets the notice, and that it
 * promises no saved progress when saving has failed. Each test starts and closes its own town.
 */
import { mkdtempSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { expect, test, vi } from 'vitest';
import { secondPlayer } from '../tests/secondPlayer';
import { stopNotice } from './notice';
import { serve } from './serve';

test('everybody who is online hears that the server stops, and who tests it hears it alone', async () => {
  const served = await serve();
  // With nobody online there is nobody to tell, and the result says so.
  expect(served.game.announceStop()).toBe(false);
  const [one, other] = [await secondPlayer(served, '甲老板'), await secondPlayer(served, '乙老板')];
  await one.ask('M_ID_SEND_WORLD_TALK', { content: '@stop' });
  expect(served.game.announceStop(10)).toBe(true);
  await Promise.all([one, other].map(({ ask }) => ask('M_ID_PING')));
  const heard = [one, other].map(line => line.heard('M_ID_SERVER_STOP_NOTICE').map(({ content }) => content));
  // The first player tested the notice and has one more, with 0 seconds; the other heard only the
  // real one.
  expect(heard).toEqual([[stopNotice(0), stopNotice(10)], [stopNotice(10)]]);
  await served.close();
});

test('nobody reads that his progress is saved while the disk is full', async () => {
  const served = await serve({ folder: mkdtempSync(join(tmpdir(), 'full-')) });
  const player = await secondPlayer(served, '甲老板');
  // Errors are collected instead of printed, and compared after closing: exactly two, in this
  // order.
  const errors = vi.spyOn(console, 'error').mockImplementation(() => {});
  vi.spyOn(served.game.store['database']!, 'transactionSync').mockImplementation(() => {
    throw new Error('No space left on device');
  });
  // Something has to change first, so that the save has a reason to write and runs into the full
  // disk.
  served.game.find(player.player.playerId)!.diamond++;
  served.game.store.save();
  served.game.announceStop(10);
  await player.ask('M_ID_PING');
  expect(player.heard('M_ID_SERVER_STOP_NOTICE')).toEqual([{ content: '10秒后停机' }]);
  await served.close();
  // Whoever stops it learns what that has cost.
  expect(errors.mock.calls.flat()).toEqual([
    expect.stringMatching("can't be saved"),
    expect.stringMatching('is missing'),
  ]);
});
