import type { Page } from 'playwright-core';
import { serveBuilt } from '../tools/built';
import { openChromium } from '../tools/chromium';

/** The window that the game is drawn for: a phone. */
const PHONE = { viewport: { width: 375, height: 667 }, deviceScaleFactor: 2 };

/** Opens a page of bench/pages/, built for production, and closes all of it after the work. */
export async function withPage<T>(name: string, work: (page: Page, url: string) => Promise<T>): Promise<T> {
  const served = await serveBuilt(`bench/pages/${name}.html`);
  const browser = await openChromium();
  try {
    const page = await browser.newPage(PHONE);
    page.on('pageerror', error => console.error(error));
    return await work(page, served.url);
  } finally {
    await browser.close();
    await served.close();
  }
}
