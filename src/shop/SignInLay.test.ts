/*
 * Signs in on two days running through the open screen and opens the first box. In between it
 * sends the same requests directly, to see that the server refuses them when it is not their time.
 */
import { afterEach, expect, test } from 'vitest';
import { ids } from '../../assets/tables/ids';
import { refusals } from '../../server/refusals';
import { ask } from '../../tests/client';
import { eventually } from '../../tests/eventually';
import { DAY } from '../core/CommonTime';
import { reg } from '../core/registry';
import { createSignInLay } from '../ui/openers/offers';
import { closeScreen, openScreen, read, soon, tap, texts } from '../ui/testing';

afterEach(closeScreen);

test('a day is signed once and brings what it shows, and every fifth one opens a box', async () => {
  // With three days signed and the fourth due, the first signing still leaves the box of day 5 out
  // of reach.
  const { game, player } = await openScreen(createSignInLay, {
    player: { signCompletedDay: 3, signRewardDay: 4, items: [] },
  });
  const held = (itemType: number) => player.items.find(item => item.itemType === itemType)?.num;
  await read('第4天', '今天');
  tap('领取');
  await eventually(() => expect([held(ids.skillBook), held(ids.leaflets)]).toEqual([5, 3]));
  expect(await ask(reg.pb.M_ID_GET_SIGN_REWARD)).toMatchObject({ ret: refusals.alreadyTaken });
  expect(await ask(reg.pb.M_ID_GET_GIFT_DAY)).toMatchObject({ ret: refusals.notDone });
  await soon(() => expect(texts()).not.toContain('领取'));

  // One day later the fifth day is due.
  game.advance(DAY);
  await read('领取');
  const { diamond } = player;
  tap('领取');
  await eventually(() => expect(player.diamond).toBe(diamond + 50));
  await read('5');
  tap('box1');
  // The diamonds were read before the second signing, so the 100 are 50 from the day and 50 from
  // the box.
  await eventually(() => expect([player.diamond, held(ids.buildingCard)]).toEqual([diamond + 100, 3 + 20]));
  expect(await ask(reg.pb.M_ID_GET_GIFT_DAY)).toMatchObject({ ret: refusals.notDone });
});
