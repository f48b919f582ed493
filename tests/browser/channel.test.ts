/*
 * Loads the built pages of publishing channels in a real browser and checks how they start: where
 * settings and scripts come from, which parameter wins, and what happens when a file is lost.
 * Requests are caught with page.route() before the page is opened, so that even the first ones can
 * be refused, answered by the test or left hanging.
 */
import { expect, test } from 'vitest';
import { channels } from '../../pages/channels';
import { SMALL, withGame } from './game';

const game = withGame();

test("a channel's page asks until it has its settings, and runs the main script that they name", async () => {
  const { page } = await game.newHand();
  const asked: string[] = [];
  const settings = { default: { main: `${game.url}main.js` }, key1: { logo: 'theirs' } };
  await page.route('**/quarrowSettings.php', route => {
    asked.push(route.request().url());
    // The first request fails, so the page has to ask again to get its settings.
    if (asked.length === 1) return route.abort();
    return route.fulfill({
      contentType: 'text/javascript',
      body: `globalInitSettings = ${JSON.stringify(settings)}`,
    });
  });
  await page.goto(`${game.url}index_android_morrow.html?appkey=key1&logo=mine&bg=mine&server=evil.host`);
  await page.waitForFunction(() => globalThis._loadIndex > 1);
  // However often it asks, the address stays the same, whatever server the page's own address
  // names.
  expect(new Set(asked)).toEqual(new Set(['https://test3.brassmoor.example/quarrowSettings.php']));
  // The logo from the settings for key1 beats the one in the address. They have no bg, so that one
  // stays.
  expect(await page.evaluate(() => globalThis.pageParams)).toMatchObject({ pf: 'morrow', logo: 'theirs', bg: 'mine' });
});

test('a main script of another host brings its own files, and the page fetches none ahead', async () => {
  const { page } = await game.newHand();
  const fetched: string[] = [];
  page.on('request', request => fetched.push(request.url()));
  const elsewhere = 'https://elsewhere.example/';
  const settings = { default: { main: `${elsewhere}main.js` } };
  await page.route('**/quarrowSettings.php', route =>
    route.fulfill({ contentType: 'text/javascript', body: `globalInitSettings = ${JSON.stringify(settings)}` }),
  );
  // The other host is played by the game's own server: its files are fetched from there and
  // answered under the foreign address. Browsers load module scripts of another origin only with
  // the header added here.
  await page.route(`${elsewhere}**`, async route => {
    const response = await route.fetch({ url: route.request().url().replace(elsewhere, game.url) });
    await route.fulfill({ response, headers: { ...response.headers(), 'Access-Control-Allow-Origin': '*' } });
  });
  await page.goto(`${game.url}index_android_morrow.html`);
  const further = await (await page.waitForFunction(() => globalThis.further)).jsonValue();
  const scripts = Object.values(further!).flat();
  expect(scripts.filter(file => !file.startsWith(`${elsewhere}assets/`))).toEqual([]);
  const own = fetched.filter(file => file.startsWith(game.url));
  // Had the page fetched ahead by itself, pictures or start scripts would show up here under its
  // own host.
  expect(own.filter(file => /\/(art|assets\/(start|packages))/.test(file))).toEqual([]);
});

test('every page of a channel starts on the server of this machine', async () => {
  const { page } = await game.newHand(SMALL);
  const scripts: string[] = [];
  page.on('request', request => request.resourceType() === 'script' && scripts.push(request.url()));
  for (const name of Object.keys(channels)) {
    await page.goto(`${game.url}${name}.html?server=${new URL(game.url).host}&isSSL=false`);
    // A filled list of servers shows that the page has run its scripts and reached the server
    // given in its address.
    await page.waitForFunction(() => Object.keys(reg?.front?.serverList ?? {}).length);
  }
  // Browsers may keep them for hours, so that each build needs names of its own.
  expect(scripts.filter(script => /\.js$/.test(script) && !script.includes('/assets/'))).toEqual([]);
  // The addresses are joined in the order of their requests, so an adapter has to come before a
  // main.js.
  expect(scripts.join()).toMatch(/\/sdk\/\w+\.js\?.*\/main\.js\?/);
});

test("a channel's script that is lost is fetched again, and for one that is never answered a new page is offered", async () => {
  const hand = await game.newHand(SMALL);
  const { page } = hand;
  const address = `${game.url}index_ios_dx.html?server=${new URL(game.url).host}&isSSL=false`;
  let asked = 0;
  // Counts up after the comparison: the first request sees 0 and is aborted, later ones go
  // through.
  await page.route('**/sdk/*', route => (asked++ ? route.continue() : route.abort()));
  await page.goto(address);
  await page.waitForFunction(() => globalThis.sdk && globalThis.GameSDKInterface);
  // A handler that does nothing leaves the request open for good. That isn't a failure the page
  // could answer with another try, so it has to offer a reload.
  await page.route(/CorvelPlatform/, () => {});
  await page.goto(address);
  await hand.see('刷新');
});

test("a mini-game's host finds the pictures that its player shares", async () => {
  const { page } = await game.newHand(SMALL);
  await page.goto(`${game.url}?pf=wechat`);
  await page.waitForFunction(() => globalThis.sdk);
  const found = await page.evaluate(async () => {
    const { getShareImg } = globalThis.sdk as unknown as { getShareImg(): string };
    // One call gives one address, so many calls are made and the set keeps the different ones.
    // Three must turn up, and each must be served as a JPEG.
    const pictures = new Set(Array.from({ length: 50 }, getShareImg));
    return Promise.all([...pictures].map(async url => (await fetch(url)).headers.get('content-type')));
  });
  expect(found).toEqual(Array(3).fill('image/jpeg'));
});
