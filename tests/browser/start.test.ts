/*
 * Serves the built site with Vite's preview and checks that its page loads with its title, one
 * game canvas and no uncaught error; one browser and one server last for the whole file.
 */
import type { Browser } from 'playwright-core';
import { type PreviewServer, preview } from 'vite';
import { afterAll, beforeAll, expect, test } from 'vitest';
import { openChromium } from '../../tools/chromium';

let browser: Browser;
let server: PreviewServer;

beforeAll(async () => {
  browser = await openChromium();
  // Port 0 lets the system pick a free one, which resolvedUrls then tells.
  server = await preview({ preview: { port: 0 } });
});

afterAll(async () => {
  await browser?.close();
  await server?.close();
});

test('the page opens without an error', async () => {
  const page = await browser.newPage({ viewport: { width: 375, height: 667 } });
  const errors: string[] = [];
  page.on('pageerror', error => errors.push(error.message));
  await page.goto(`${server.resolvedUrls?.local[0]}`);
  expect(await page.title()).toBe('Brassmoor');
  expect(await page.locator('#GameCanvas').count()).toBe(1);
  expect(errors).toEqual([]);
});
