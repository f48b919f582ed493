import { expect, test } from 'vitest';
import { withGame } from './game';

const game = withGame();

test("a channel's page asks until it has its settings, and runs the main script that they name", async () => {
  const { page } = await game.newHand();
  const asked: string[] = [];
  const settings = { default: { main: `${game.url}main.js` }, key1: { logo: 'theirs' } };
  await page.route('**/quarrowSettings.php', route => {
    asked.push(route.request().url());
    if (asked.length === 1) return route.abort();
    return route.fulfill({
      contentType: 'text/javascript',
      body: `globalInitSettings = ${JSON.stringify(settings)}`,
    });
  });
  await page.goto(`${game.url}index_android_morrow.html?appkey=key1&logo=mine&bg=mine&server=evil.host`);
  await page.waitForFunction(() => globalThis._loadIndex > 1);
  expect(new Set(asked)).toEqual(new Set(['https://test3.brassmoor.example/quarrowSettings.php']));
  expect(await page.evaluate(() => globalThis.pageParams)).toMatchObject({ pf: 'morrow', logo: 'theirs', bg: 'mine' });
});
