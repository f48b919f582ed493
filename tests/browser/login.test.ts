/*
 * Drives the built game through its login and through changes of the window around it. The first
 * test follows one page through a new account, a dropped connection and a change of player,
 * comparing what the page holds with the server's own records. The others imitate keyboards, zoom
 * and phone screens by resizing the viewport or by DevTools commands, then wait for the canvas or
 * the input field to take its expected place. Each test gets a server and a browser of its own, so
 * accounts settled in one are unknown to the next.
 */
import { expect, test } from 'vitest';
import { withGame } from './game';

const game = withGame();

test('from the page into the town, back after a lost connection, and out for another player', async () => {
  const hand = await game.newHand();
  const { page } = hand;
  const { server } = game;
  const arrive = async (playerName: string) => {
    // The name is compared too, since a town alone could still be the former player's.
    await page.waitForFunction(name => reg?.ui.main && reg.userMgr.playerName === name, playerName);
    return server.people.find(player => player.playerName === playerName)!;
  };

  await page.goto(game.url);
  await hand.tap('un_eb');
  await page.setViewportSize({ width: 375, height: 740 });
  // Taps are placed by innerHeight, so the canvas must have grown from 667 to 740 before the next
  // one.
  await page.waitForFunction(() => document.querySelector('canvas')?.clientHeight === innerHeight);
  await hand.logIn('new');
  await hand.nameHimself('新来的掌柜');
  const { playerId } = await arrive('新来的掌柜');

  server.online(playerId)!.close();
  await hand.see('dialogLay');
  expect(await hand.read()).toContain('是否要重新连接?');
  await hand.tap('rightBut');
  // Until the loading scene shows, the town and name from before the loss could satisfy arrive at
  // once.
  await hand.see('loadScenePB');
  await arrive('新来的掌柜');

  await page.evaluate(() => reg?.fun.logout());
  await hand.logIn('demo');
  const { buildings } = await arrive('黄铜先生');
  expect(await hand.read()).not.toContain('新来的');
  // Buildings left over from the first player would make this count differ from the server's.
  expect(await page.evaluate(() => Object.keys(reg!.userMgr.buildList).length)).toBe(buildings.length);
  expect(server.online(playerId)).toBeUndefined();
  expect(hand.errors).toEqual([]);
});

test('a keyboard that takes its room from the window leaves the field in sight', async () => {
  const hand = await game.newHand();
  const { page } = hand;
  const phone = await page.context().newCDPSession(page);
  await phone.send('Emulation.setTouchEmulationEnabled', { enabled: true });
  await page.goto(game.url);
  await hand.tap('un_eb');
  await page.setViewportSize({ width: 375, height: 380 });
  const field = page.locator('body > input');
  await page.waitForFunction(() => document.querySelector('input')!.getBoundingClientRect().bottom <= innerHeight);
  // Sent to the page as source, so it can't use variables of the test.
  const atTop = () => document.querySelector('canvas')!.getBoundingClientRect().top === 0;
  expect(await page.evaluate(atTop)).toBe(false);
  // Whoever turns the phone meanwhile sees all of the game.
  await page.setViewportSize({ width: 667, height: 170 });
  await page.waitForFunction(atTop);
  await page.setViewportSize({ width: 375, height: 380 });
  // The height to match changes with the window: 380 after the phone is turned back, then 667
  // while the field is still focused.
  const fills = () => document.querySelector('canvas')!.getBoundingClientRect().height === innerHeight;
  await page.waitForFunction(fills);
  // The keyboard goes, and the field still has the focus.
  await page.setViewportSize({ width: 375, height: 667 });
  await page.waitForFunction(fills);
  await field.blur();
  await page.waitForFunction(atTop);
});

test('a finger goes from one field to the next while the keyboard has moved the game', async () => {
  game.settle('founder');
  const hand = await game.enter('founder');
  const { page } = hand;
  const phone = await page.context().newCDPSession(page);
  await phone.send('Emulation.setTouchEmulationEnabled', { enabled: true });
  await page.evaluate(() => reg!.commonUi.createUnionRealCreateLay());
  await hand.tap('jiaxunEdit');
  // Measured before the window shrinks, because the place is reckoned from innerHeight and takes
  // no account of a shifted canvas.
  const [x = 0, y = 0] = (await hand.see('qqEdit')).split(' ').map(Number);
  await page.setViewportSize({ width: 375, height: 340 });
  // Resolves at the first top other than 0. With a top of -150, say, a field at y 400 is touched
  // at 250.
  const moved = await page.waitForFunction(() => document.querySelector('canvas')!.getBoundingClientRect().top);
  const touchPoints = [{ x, y: y + Number(await moved.jsonValue()) }];
  await phone.send('Input.dispatchTouchEvent', { type: 'touchStart', touchPoints });
  await phone.send('Input.dispatchTouchEvent', { type: 'touchEnd', touchPoints: [] });
  // The browser sends a click after it, which takes the focus from whatever lies elsewhere.
  await page.waitForTimeout(300);
  expect(await page.locator('body > input').count()).toBe(1);
});

test('an account typed on the Chinese keyboard of an iPhone is the one that can be read', async () => {
  const { playerId } = game.settle('zhangsan');
  const hand = await game.newHand();
  const { page } = hand;
  const keyboard = await page.context().newCDPSession(page);
  await page.goto(game.url);
  await hand.tap('un_eb');
  // The text is still being composed, with U+2006 between its syllables. If that space stayed in
  // the account, it would no longer be zhangsan, and the player id awaited below would not come.
  const text = 'zhang\u2006san';
  await keyboard.send('Input.imeSetComposition', { text, selectionStart: text.length, selectionEnd: text.length });
  await hand.tap('loginBut');
  await page.waitForFunction(id => reg?.ui.main && reg.userMgr.playerId === id, playerId);
});

test('the game fills the window when the page is zoomed', async () => {
  const { page } = await game.newHand({ width: 400, height: 700 });
  await page.goto(game.url);
  const fills = () => document.querySelector('canvas')!.getBoundingClientRect().width === innerWidth;
  await page.waitForFunction(fills);
  const browser = await page.context().newCDPSession(page);
  // The window keeps its pixels, and the page has half as many of its own.
  const zoomed = { width: 200, height: 350, deviceScaleFactor: 2, mobile: false };
  await browser.send('Emulation.setDeviceMetricsOverride', zoomed);
  // Without this wait the old layout could pass the next check, its canvas and window both being
  // 400 wide.
  await page.waitForFunction(() => innerWidth === 200);
  await page.waitForFunction(fills);
});

test('a phone that opens the page as a computer would draws no more than its screen shows', async () => {
  const { page } = await game.newHand();
  const phone = await page.context().newCDPSession(page);
  const screen = { width: 400, height: 700, deviceScaleFactor: 2, mobile: true };
  await phone.send('Emulation.setDeviceMetricsOverride', screen);
  await page.goto(game.url);
  // What such a browser takes every page for.
  await page.evaluate(() => document.querySelector('meta[name=viewport]')!.setAttribute('content', 'width=980'));
  await page.waitForFunction(() => {
    const canvas = document.querySelector('canvas')!;
    // The canvas covers 980 CSS pixels but holds only 400 * 2 = 800 of its own, where 980 * 2
    // would make 1960.
    return Math.round(canvas.getBoundingClientRect().width) === 980 && canvas.width === 800;
  });
});
