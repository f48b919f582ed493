import { median } from './averages';
import { withPage } from './page';
import { atMost } from './results';

/** Drawing without a graphics card takes far longer than the script that is measured, so there is little to fill. */
const WINDOW = { width: 38, height: 67 };
const SECONDS = 1.6;
const ROUNDS = 5;
const LIMIT = 1.5;

/** Script time of a frame through the engine, for the same display list in bare PixiJS. */
export default function engineFrame() {
  return withPage('engine-frame', async (page, url) => {
    await page.setViewportSize(WINDOW);
    const measureAt = async (address: string) => {
      await page.goto(address);
      await page.waitForFunction('globalThis.measure');
      return page.evaluate(seconds => measure(seconds), SECONDS);
    };
    const ratios: number[] = [];
    for (let round = 0; round < ROUNDS; round++) {
      const own = await measureAt(url);
      ratios.push(own / (await measureAt(`${url}?bare`)));
    }
    const ratio = median(ratios);
    return atMost(LIMIT, 'engine-frame', ratio, 'x bare PixiJS');
  });
}
