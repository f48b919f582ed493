import { inTown } from './town';

/** Half a minute. */
const FRAMES = 900;
const SLOW = 16;
const LIMIT = 1;

/** How many frames of the same town drop the next one. */
export default function slowFrames() {
  return inTown(async page => {
    const times = await page.evaluate(frames => runFrames(frames, 1000 / 30), FRAMES);
    const value = (100 * times.filter(time => time >= SLOW).length) / FRAMES;
    return { name: 'slow-frames', value, unit: '%', limit: LIMIT, holds: value <= LIMIT };
  });
}
