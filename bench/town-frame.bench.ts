import { mean } from './averages';
import { atMost } from './results';
import { inTown } from './town';

/** Of three seconds each. Other programs only add to the time, so the fastest round counts. */
const ROUNDS = 5;
const FRAMES = 90;
const LIMIT = 4;

/** Script time of a frame, on average, in a town with 30 buildings and every button. */
export default function townFrame() {
  return inTown(async page => {
    const means: number[] = [];
    for (let round = 0; round < ROUNDS; round++) {
      const times = await page.evaluate(frames => runFrames(frames), FRAMES);
      means.push(mean(times));
    }
    const value = Math.min(...means);
    return atMost(LIMIT, 'town-frame', value, 'ms');
  });
}
