import { atMost } from './results';
import { inTown } from './town';

/** Of half a minute each. Other programs only add slow frames, so the best round counts. */
const ROUNDS = 4;
const FRAMES = 900;
const SLOW = 16;
const LIMIT = 1;

/** How many frames of a full town are late for the screen. */
export default function slowFrames() {
  return inTown(async page => {
    const shares: number[] = [];
    for (let round = 0; round < ROUNDS; round++) {
      const times = await page.evaluate(frames => runFrames(frames, 1000 / 30), FRAMES);
      shares.push((100 * times.filter(time => time >= SLOW).length) / FRAMES);
    }
    const value = Math.min(...shares);
    return atMost(LIMIT, 'slow-frames', value, '%');
  });
}
