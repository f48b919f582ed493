import { expect, test } from 'vitest';
import { DAY } from '../src/core/CommonTime';
import { reg } from '../src/core/registry';
import { secondPlayer } from '../tests/secondPlayer';
import { toMonday } from '../tests/toMonday';
import { refusals } from './refusals';
import { serve } from './serve';

/** Without a client in this process: what it is told of activities, a server of its own never hears. */
test('the mall sells what it has for a race as long as that lasts', async () => {
  const served = await serve();
  const { ask, leave, player } = await secondPlayer(served, '飞毛腿');
  const { id } = Object.values(reg.db.MallDB).find(({ activeType }) => activeType)!;
  const buy = () => ask('M_ID_BUY_GOODS', { goodId: id, num: 1 });
  player.diamond = 1000;
  toMonday(served.game);
  expect(await buy()).toMatchObject({ ret: 0 });
  served.game.advance(3 * DAY);
  expect(await buy()).toMatchObject({ ret: refusals.notOnSale });
  leave();
  await served.close();
});
