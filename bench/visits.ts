import type { Page } from 'playwright-core';
import { loadingLoginStep } from '../src/core/enums/home';
import { Hand } from '../tests/browser/hand';
import { median } from './averages';
import { Line } from './Line';
import { lendHelper, PHONE, withBuilt } from './page';

const VISITS = 3;
const MEGABYTE = 1e6;

interface Visit {
  hand: Hand;
  /** Megabytes that have come over the line so far. */
  traffic(): number;
  /** Milliseconds until the login button could be tapped, and the traffic up to then. */
  login: Cost;
}

export interface Cost {
  time: number;
  traffic: number;
}

/** The median cost for players who have never been here. */
export function costOf(play: (visit: Visit) => Promise<Cost>): Promise<Cost> {
  return withBuilt('index.html', async (browser, url) => {
    const costs: Cost[] = [];
    // The server compresses its files at the first visit, which does not count.
    for (let visit = 0; visit <= VISITS; visit++) {
      const context = await browser.newContext(PHONE);
      const page = await context.newPage();
      const cost = await play(await open(page, url));
      if (visit) costs.push(cost);
      await context.close();
    }
    return { time: median(costs.map(({ time }) => time)), traffic: median(costs.map(({ traffic }) => traffic)) };
  });
}

async function open(page: Page, url: string): Promise<Visit> {
  const line = await Line.of(page);
  await lendHelper(page);
  const traffic = () => line.bytes / MEGABYTE;
  // The game reports its servers when the login stands. Asked for it, the page would take us for the player's finger.
  const ready = new Promise<Cost>(done => {
    page.on('request', request => {
      const isReady = request.postData()?.includes(`&value=${loadingLoginStep.SERVER_LIST_COMPLETE}&`);
      if (isReady) done({ time: Date.now() - begun, traffic: traffic() });
    });
  });
  const begun = Date.now();
  await page.goto(url);
  return { hand: new Hand(page), traffic, login: await ready };
}
