import { statSync } from 'node:fs';
import type { Browser } from 'playwright-core';
import { afterAll, beforeAll, expect, test } from 'vitest';
import { type Served, serve } from '../../server/serve';
import { openChromium } from '../../tools/chromium';
import { Hand } from './hand';

const MEGABYTE = 1024 * 1024;
const FEATURES = /\/(feature|player|home|business|social)-/;

let browser: Browser;
let served: Served;

beforeAll(async () => {
  browser = await openChromium();
  served = await serve({ dist: 'dist', socketPassword: import.meta.env['VITE_SOCKET_PASSWORD'] });
});

afterAll(async () => {
  await browser?.close();
  await served?.close();
});

test('the login comes without the features, and few pictures lead into the town', async () => {
  const page = await browser.newPage({ viewport: { width: 375, height: 667 } });
  const files = new Set<string>();
  page.on('request', request => files.add(new URL(request.url()).pathname));
  const hand = new Hand(page);

  await page.goto(`http://localhost:${served.port}/`);
  await hand.see('un_eb');
  // The login asks for the list of servers; what the town needs follows while the player types.
  const first = [...files].slice(0, [...files].indexOf('/cgi/select'));
  expect(first.length).toBeGreaterThan(0);
  expect(first.filter(file => FEATURES.test(file))).toEqual([]);

  await hand.type('un_eb', 'demo');
  await hand.tap('loginBut');
  await page.waitForFunction(() => reg?.ui.main);
  await page.waitForLoadState('networkidle');
  const pictures = [...files].filter(file => /\.(webp|png)$/.test(file));
  const sizes = pictures.map(file => statSync(`dist${file}`).size);
  expect(sizes.reduce((sum, size) => sum + size, 0)).toBeLessThan(3 * MEGABYTE);
});
