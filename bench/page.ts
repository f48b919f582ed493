import type { Browser, Page } from 'playwright-core';
import type { GameServer } from '../server/GameServer';
import { serveBuilt } from '../tools/built';
import { openChromium } from '../tools/chromium';

/** The window that the game is drawn for: a phone. */
export const PHONE = { viewport: { width: 375, height: 667 }, deviceScaleFactor: 2 };

/** Opens a page of bench/pages/ and closes all of it after the work. */
export function withPage<T>(name: string, work: (page: Page, url: string) => Promise<T>): Promise<T> {
  return withBuilt(`bench/pages/${name}.html`, async (browser, url) => {
    const page = await browser.newPage(PHONE);
    page.on('pageerror', error => console.error(error));
    return work(page, url);
  });
}

/** A browser, and the address of a page that is built as for production. */
export async function withBuilt<T>(
  page: string,
  work: (browser: Browser, url: string, game: GameServer) => Promise<T>,
  script?: string,
): Promise<T> {
  const served = await serveBuilt(page, script);
  const browser = await openChromium();
  try {
    return await work(browser, served.url, served.game);
  } finally {
    await browser.close();
    await served.close();
  }
}

/** The runner gives functions their names with a helper that pages lack. */
export const lendHelper = (page: Page) => page.addInitScript('globalThis.__name = named => named');
