import type { Browser } from 'playwright-core';
import { type PreviewServer, preview } from 'vite';
import { afterAll, beforeAll, expect, test } from 'vitest';
import { openChromium } from '../../tools/chromium';

let browser: Browser;
let server: PreviewServer;

beforeAll(async () => {
  browser = await openChromium();
  server = await preview({ preview: { port: 0 } });
});

afterAll(async () => {
  await browser?.close();
  await server?.close();
});

test("a channel's page asks until it has its settings, and runs the main script that they name", async () => {
  const url = server.resolvedUrls?.local[0];
  const page = await browser.newPage();
  const asked: string[] = [];
  const settings = { default: { main: `${url}main.js` }, key1: { logo: 'theirs' } };
  await page.route('**/quarrowSettings.php', route => {
    asked.push(route.request().url());
    if (asked.length === 1) return route.abort();
    return route.fulfill({
      contentType: 'text/javascript',
      body: `globalInitSettings = ${JSON.stringify(settings)}`,
    });
  });
  await page.goto(`${url}index_android_morrow.html?appkey=key1&logo=mine&bg=mine&server=evil.host`);
  await page.waitForFunction(() => globalThis._loadIndex > 1);
  expect(new Set(asked)).toEqual(new Set(['https://test3.brassmoor.example/quarrowSettings.php']));
  expect(await page.evaluate(() => globalThis.pageParams)).toMatchObject({ pf: 'morrow', logo: 'theirs', bg: 'mine' });
});
