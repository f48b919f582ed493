import type { Browser } from 'playwright-core';
import { systemGoToId } from '../src/core/enums/home';
import { Line } from './Line';
import { PHONE, withBuilt } from './page';
import { atMost } from './results';
import { enterTown, foundTown } from './town';
import { WAYS } from './ways';

const LIMIT = 500;
/** At a time. */
const PLAYERS = 4;

/** What comes over the line when a feature is first opened, each by a player who has seen only the town. */
export default function featureBytes() {
  return withBuilt('index.html', async (browser, url, game) => {
    const results = new Map<string, number>();
    const left = WAYS.values();
    const play = async () => {
      for (const way of left) {
        foundTown(game, way);
        results.set(way, await bytesOf(browser, url, way));
      }
    };
    await Promise.all(Array.from({ length: PLAYERS }, play));
    return WAYS.map(way => {
      const value = results.get(way)! / 1000;
      return atMost(LIMIT, `feature-bytes ${way}`, value, 'KB');
    });
  });
}

async function bytesOf(browser: Browser, url: string, way: (typeof WAYS)[number]): Promise<number> {
  const context = await browser.newContext(PHONE);
  const page = await context.newPage();
  const line = await Line.of(page);
  await enterTown(page, url, way);
  // What the town fetches ahead would be counted with it.
  await page.evaluate(() => Object.assign(reg!.ui.main!.topics.leftBottomLay, { fetchPanels: () => {} }));
  await line.rest();
  const before = line.bytes;
  await page.evaluate(id => reg!.fun.goToLayById(id), systemGoToId[way]);
  await line.rest();
  await context.close();
  return line.bytes - before;
}
