import { median } from './averages';
import { withPage } from './page';
import { atMost } from './results';

const TIMES = 21;
const LIMIT = 16;

/** Script time from the call to the first frame of a cached screen with 150 nodes, 25 of them texts. */
export default function openScreen() {
  return withPage('screens', async (page, url) => {
    await page.goto(url);
    await page.waitForFunction('globalThis.openScreens');
    const times = await page.evaluate(times => openScreens(times), TIMES);
    const value = median(times.slice(1));
    return atMost(LIMIT, 'open-screen', value, 'ms');
  });
}
