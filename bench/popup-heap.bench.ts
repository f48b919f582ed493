import { withPage } from './page';
import { atMost } from './results';

const TIMES = 200;
/** By then everything that is made once is there. */
const SETTLED = 20;
const COLLECTIONS = 8;
const LIMIT = 5;

/** What opening and closing a popup again and again leaves in memory. */
export default function popupHeap() {
  return withPage('screens', async (page, url) => {
    await page.goto(url);
    await page.waitForFunction('globalThis.openPopups');
    const devtools = await page.context().newCDPSession(page);
    const heapAfter = async (times: number) => {
      await page.evaluate(times => openPopups(times), times);
      const sizes: number[] = [];
      // Some of what is set free goes only with a later collection.
      for (let i = 0; i < COLLECTIONS; i++) {
        await page.waitForTimeout(50);
        await devtools.send('HeapProfiler.collectGarbage');
        sizes.push((await devtools.send('Runtime.getHeapUsage')).usedSize);
      }
      return Math.min(...sizes);
    };
    const settled = await heapAfter(SETTLED);
    const growth = 100 * ((await heapAfter(TIMES - SETTLED)) / settled - 1);
    return atMost(LIMIT, 'popup-heap', growth, '%');
  });
}
