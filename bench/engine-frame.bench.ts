import { withPage } from './page';

const FRAMES = 240;
const ROUNDS = 3;
const LIMIT = 1.5;

/** Script time of a frame through the engine, for the same display list in bare PixiJS. */
export default function engineFrame() {
  return withPage('engine-frame', async (page, url) => {
    const measureAt = async (address: string) => {
      await page.goto(address);
      await page.waitForFunction('globalThis.measure');
      return page.evaluate(frames => measure(frames), FRAMES);
    };
    const ratios: number[] = [];
    for (let round = 0; round < ROUNDS; round++) {
      const own = await measureAt(url);
      ratios.push(own / (await measureAt(`${url}?bare`)));
    }
    const ratio = ratios.sort((a, b) => a - b)[Math.floor(ROUNDS / 2)]!;
    return { name: 'engine-frame', value: ratio, unit: 'x bare PixiJS', limit: LIMIT, holds: ratio <= LIMIT };
  });
}
