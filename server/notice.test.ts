import { expect, test } from 'vitest';
import { secondPlayer } from '../tests/secondPlayer';
import { stopNotice } from './notice';
import { serve } from './serve';

test('everybody who is online hears that the server stops, and who tests it hears it alone', async () => {
  const served = await serve();
  expect(served.game.announceStop()).toBe(false);
  const [one, other] = [await secondPlayer(served, '甲老板'), await secondPlayer(served, '乙老板')];
  await one.ask('M_ID_SEND_WORLD_TALK', { content: '@stop' });
  expect(served.game.announceStop(10)).toBe(true);
  await Promise.all([one, other].map(({ ask }) => ask('M_ID_PING')));
  const heard = [one, other].map(line => line.heard('M_ID_SERVER_STOP_NOTICE').map(({ content }) => content));
  expect(heard).toEqual([[stopNotice(0), stopNotice(10)], [stopNotice(10)]]);
  await served.close();
});
