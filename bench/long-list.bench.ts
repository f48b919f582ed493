import { withPage } from './page';
import { atMost, smooth } from './results';

const ROWS = 2000;
/** 1040 high, rows of 120: nine in view, two of them cut, and one row more. */
const CELLS = 11;

/** A board of 2,000 rows, scrolled from end to end. */
export default function longList() {
  return withPage('screens', async (page, url) => {
    await page.goto(url);
    await page.waitForFunction('globalThis.scrollList');
    const { frames, cells } = await page.evaluate(rows => scrollList(rows), ROWS);
    return [smooth('long-list', frames), atMost(CELLS, 'long-list-cells', cells, 'cells')];
  });
}
