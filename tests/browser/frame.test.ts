/*
 * Runs the game in an iframe of a page that the test itself supplies for the channel's origin.
 * That page records in wishes what the game posts to it and answers through tell, while the test
 * plays inside the frame and reads the record from the outer page. The order matters: the route is
 * set before the page is opened, and the hand is turned to the frame before its first tap.
 */
import { expect, test } from 'vitest';
import { eventually } from '../eventually';
import { withGame } from './game';

const CHANNEL = import.meta.env['VITE_FRAME_ORIGIN'];

declare global {
  /** On the channel's page: what the game wants of it, and how it answers. */
  var wishes: { functionName: string; parameter?: string }[];
  var tell: (action: string, reply: object) => void;
}

/** A channel's page, with the game in a frame. */
const pageAround = (game: string) => `<!doctype html>
  <style>* { margin: 0; border: 0 } iframe { display: block; width: 100vw; height: 100vh }</style>
  <iframe src="${game}"></iframe>
  <script>
    wishes = [];
    // Whoever was logged out takes his time to choose another account.
    let choice = 0;
    tell = (action, reply) => frames[0].postMessage({ action, data: JSON.stringify(reply) }, '*');
    onmessage = ({ data }) => {
      wishes.push(data);
      if (data.functionName === 'onLogin') setTimeout(tell, choice, 'login', { ret: 1, authorize_code: 'framed' });
      if (data.functionName === 'onLogout') {
        choice = 1000;
        setTimeout(tell, 500, 'logout', { ret: 1 });
      }
    };
  </script>`;

const game = withGame();

test("in a frame of a channel's page the player comes in, pays, and is sent out, by its word alone", async () => {
  const hand = await game.newHand();
  const { page } = hand;
  const { host } = new URL(game.url);
  const address = `${game.url}index_h5_test.html?server=${host}&isSSL=0&appkey=42`;
  await page.route(`${CHANNEL}/**`, route => route.fulfill({ contentType: 'text/html', body: pageAround(address) }));
  await page.goto(CHANNEL);
  // Frame 0 is the outer page. Places are measured in the iframe's pixels but touched with the
  // page's mouse, which agrees only because the iframe fills the window without margin or border.
  hand.game = page.frames()[1]!;

  await hand.tap('loginBut');
  await hand.nameHimself('框里的掌柜');
  await hand.game.waitForFunction(() => reg?.ui.main?.hasStarted);
  const wishes = () => page.evaluate(() => globalThis.wishes.map(({ functionName }) => functionName));
  const asked = ['onInit', 'onLogin', 'onLoginRsp', 'onLoginRoleInfo', 'onLoginRsp', 'onLoginRoleInfo'];
  await eventually(async () => expect(await wishes()).toEqual(asked));

  await hand.game.evaluate(() => {
    reg!.config.isGmRecharge = false;
    globalThis.sdk!.payStart(reg!.db.MallDB[1009]!);
  });
  await eventually(async () => expect(await wishes()).toContain('onPay'));
  await page.evaluate(() => tell('pay', { ret: 2 }));
  await hand.see('取消支付');

  // A frame may speak to itself; nobody listens.
  await hand.game.evaluate(() => postMessage({ action: 'logout', data: '{"ret":1}' }, '*'));
  await page.evaluate(() => tell('switch_account', { ret: 2 }));
  expect(await hand.game.evaluate(() => Boolean(reg?.ui.main))).toBe(true);
  // The same action and ret as in the message the frame sent to itself, so only the sender makes
  // the difference.
  await page.evaluate(() => tell('logout', { ret: 1 }));
  await hand.see('loginBut');

  const logins = async () => (await wishes()).filter(wish => wish === 'onLogin').length;
  const before = await logins();
  await hand.game.evaluate(() => globalThis.sdk!.switchAccount());
  await eventually(async () => expect(await logins()).toBe(before + 1));
  // The channel answers to the logout meanwhile, and nobody is asked again.
  await page.waitForTimeout(1500);
  // The page answers a logout after 500 ms, and a login that follows one after 1000 ms, so both
  // answers fit into the 1500 ms.
  expect(await logins()).toBe(before + 1);
  expect(hand.errors).toEqual([]);
});
