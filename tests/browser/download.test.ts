/*
 * Checks in a real browser what the built game fetches and how it copes with a bad line, a lost
 * graphics card and a sleeping sound device. Faults are made with page.route(): aborting a request
 * is a line that breaks, and a handler that does nothing is one that stays silent. Sizes and the
 * start page are read from dist, so the game must have been built before.
 */
import { readFileSync, statSync } from 'node:fs';
import type { Route } from 'playwright-core';
import { expect, test } from 'vitest';
import { SMALL, withGame } from './game';

const MEGABYTE = 1024 * 1024;
/**
 * Matches scripts by the start of their file names, such as /home- before a hash.
 */
const FEATURES = /\/(feature|player|home|business|social)-/;
/** Adapters and scripts for the pages of publishing channels. */
const CHANNELS = /\/(sdk\/|[A-Z]\w*Platform-)/;

declare global {
  /** What plays on the page and goes round. */
  var tunes: Set<AudioBufferSourceNode>;
  /** Lets its sound device wake. */
  var wake: () => void;
}

const game = withGame();

test('the login comes without the features, and few pictures lead into the town', async () => {
  const hand = await game.newHand();
  const { page } = hand;
  // A set keeps the order of first requests, which the cut at the server list below relies on.
  const files = new Set<string>();
  page.on('request', request => files.add(new URL(request.url()).pathname));

  await page.goto(game.url);
  await hand.see('un_eb');
  // The login asks for the list of servers; what the town needs follows while the player types.
  const first = [...files].slice(0, [...files].indexOf('/cgi/select'));
  // Without this, an empty list would pass the next check and prove nothing.
  expect(first.length).toBeGreaterThan(0);
  expect(first.filter(file => FEATURES.test(file))).toEqual([]);

  expect([...files].filter(file => CHANNELS.test(file))).toEqual([]);

  await hand.logIn('demo');
  await page.waitForFunction(() => reg?.ui.main?.hasStarted);
  await page.waitForLoadState('networkidle');
  const pictures = [...files].filter(file => /\.(webp|png)$/.test(file));
  // Measures the files on disk, each path once, however it was sent. The limit is 3 × 1,048,576
  // bytes.
  const sizes = pictures.map(file => statSync(`dist${file}`).size);
  expect(sizes.reduce((sum, size) => sum + size, 0)).toBeLessThan(3 * MEGABYTE);
});

test('a browser that keeps scripts for hours still fetches the main one of a new build', () => {
  expect(readFileSync('dist/index.html', 'utf8')).toMatch(/ src="\.\/main\.js\?\w+"/);
});

test.each<[string, (route: Route) => void]>([
  ['browser takes no fonts from pages', route => route.abort()],
  ['line never answers for a font', () => {}],
])('whose %s can play all the same', async (_, answer) => {
  const hand = await game.newHand();
  await hand.page.route(/\.woff/, answer);
  // By default goto() waits for the load event, which an unanswered font may hold back.
  await hand.page.goto(game.url, { waitUntil: 'commit' });
  await hand.see('un_eb');
});

test('whose graphics card is gone when the game wants it plays as soon as it is back', async () => {
  const hand = await game.newHand();
  const { page } = hand;
  // Holds back the main script: the promise gives its route as soon as it is requested, and
  // nothing runs until continue() is called.
  const main = new Promise<Route>(asked => void page.route(/main\.js/, asked));
  await page.goto(game.url, { waitUntil: 'commit' });
  await page.waitForFunction(() => globalThis.early);
  // The extension has to be fetched while the context is still alive, since a lost one gives null.
  // The handle then serves for both losing and restoring it.
  const card = await page.evaluateHandle(
    () => document.querySelector('canvas')!.getContext('webgl2')!.getExtension('WEBGL_lose_context')!,
  );
  await card.evaluate(card => card.loseContext());
  await (await main).continue();
  // The game has started without its graphics by now. Restoring them earlier would not test that
  // wait.
  await page.waitForFunction(() => globalThis.reg);
  await card.evaluate(card => card.restoreContext());
  await hand.see('un_eb');
});

test('a screen opens at the first tap, though the line loses each of its files once', async () => {
  game.settle('listener');
  const hand = await game.enter('listener');
  const lost = new Set<string>();
  // The first request for an address fails and the second goes through, so a single retry per file
  // is enough.
  await hand.page.route(/\.(js|webp|png|json)$/, route => {
    const url = route.request().url();
    if (lost.has(url)) return route.continue();
    lost.add(url);
    return route.abort();
  });
  await hand.go('VEHICLE');
  await hand.see('catalogueBut');
  // Makes sure that the screen's own script was among the lost, or the missing error message would
  // mean little.
  expect([...lost].join()).toContain('/vehicle-');
  expect(await hand.read()).not.toContain('网络不稳定');
});

test('a line that is gone at the login keeps nobody out whose browser never imports a lost script again', async () => {
  game.settle('traveller');
  const hand = await game.newHand(SMALL);
  let asked = 0;
  let isGivenUp = false;
  await hand.page.route('**/SorrelMsg-*.js', route => {
    // Four requests are lost. If one of them was the browser loading a script, the file stays lost
    // from then on, like in a browser that remembers a failed import. Lost requests of another
    // kind don't count, so the fifth may succeed.
    const isLost = ++asked <= 4;
    isGivenUp ||= isLost && route.request().resourceType() === 'script';
    return isLost || isGivenUp ? route.abort() : route.continue();
  });
  await hand.page.goto(game.url);
  // Logging in waits until the line is back, which is the fifth request.
  await expect.poll(() => asked, { timeout: 15_000 }).toBeGreaterThan(4);
  await hand.logIn('traveller');
  await hand.page.waitForFunction(() => reg?.ui.main?.hasStarted);
});

test('music that a weak line has lost is fetched when it is next wanted', async () => {
  game.settle('listener');
  const { page } = await game.enter('listener');
  const fight = () => page.evaluate(() => reg!.audioMgr.playBGM(reg!.audioMgr.SOUND_PATH_BGM2));
  const file = /game_bg/;
  await page.route(file, route => route.abort());
  // Listens before the music is asked for, so that the failure can't slip by unnoticed.
  const lost = page.waitForEvent('requestfailed', request => file.test(request.url()));
  await fight();
  await lost;
  await page.unroute(file);
  let answers = 0;
  page.on('response', response => {
    if (file.test(response.url())) answers++;
  });
  // Each poll wants the music again, as nothing else would fetch it a second time.
  const ask = async () => {
    await fight();
    return answers;
  };
  await expect.poll(ask, { interval: 500, timeout: 10_000 }).toBeGreaterThan(0);
});

test('music plays once, though the device wakes later than it has come, and is silent once it is switched off', async () => {
  const hand = await game.newHand(SMALL);
  const { page } = hand;
  // Runs before the page's own scripts, so that the game meets the altered sound device from the
  // start.
  await page.addInitScript(() => {
    // Chromium's device would wake by itself.
    let state = 'suspended';
    const awake = new Promise<void>(done => {
      globalThis.wake = () => {
        state = 'running';
        done();
      };
    });
    // The device claims to be suspended until the test calls wake(), and every resume() waits for
    // the same promise.
    Object.defineProperty(AudioContext.prototype, 'state', { get: () => state });
    AudioContext.prototype.resume = () => awake;
    const { start, stop } = AudioBufferSourceNode.prototype;
    globalThis.tunes = new Set();
    AudioBufferSourceNode.prototype.start = function (...when) {
      // Only sounds that loop count as music, so that the click of a button doesn't.
      if (this.loop) globalThis.tunes.add(this);
      start.apply(this, when);
    };
    AudioBufferSourceNode.prototype.stop = function (...when) {
      globalThis.tunes.delete(this);
      stop.apply(this, when);
    };
  });
  await page.goto(game.url);
  const music = page.waitForResponse(/loginMusic/);
  await hand.tap('un_eb');
  await (await music).finished();
  // Leaves the loaded music waiting for the device, which is when a second start could pile up.
  await page.waitForTimeout(1500);
  await page.evaluate(() => globalThis.wake());
  const tunes = () => page.evaluate(() => globalThis.tunes.size);
  await expect.poll(tunes, { timeout: 10_000 }).toBe(1);
  await page.waitForTimeout(1500);
  await page.evaluate(() => reg!.audioMgr.stopBGM());
  expect(await tunes()).toBe(0);
});

test('files that are never answered hold up no others, and a new page is offered for a screen', async () => {
  game.settle('listener');
  const hand = await game.enter('listener');
  const { page } = hand;
  // As many as are asked for at the same time.
  let silent = 0;
  // The first four pictures stay unanswered for good, later ones are let through.
  await page.route(/\.webp$/, route => (++silent > 4 ? route.continue() : undefined));
  await page.route(/\/vehicle-.*\.js$/, () => {});
  await hand.go('TALENT');
  // The count has to come to four before the next screen is opened, so that its files meet a line
  // already held up.
  await expect.poll(() => silent, { timeout: 10_000 }).toBe(4);
  await hand.go('LUCK_POOL');
  await hand.see('luckPoolLay');
  // The script of this screen is never answered, and so a reload is offered.
  await hand.go('VEHICLE');
  await hand.see('刷新');
});
