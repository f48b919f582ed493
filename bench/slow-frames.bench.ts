import { smooth } from './results';
import { inTown } from './town';

/** Of half a minute each. Other programs only add slow frames, so the best round counts. */
const ROUNDS = 4;
const FRAMES = 900;

/** How many frames of a full town are late for the screen. */
export default function slowFrames() {
  return inTown(async page => {
    const rounds = [];
    for (let round = 0; round < ROUNDS; round++) {
      rounds.push(smooth('slow-frames', await page.evaluate(frames => runFrames(frames), FRAMES)));
    }
    return rounds.toSorted((a, b) => b.value - a.value)[0]!;
  });
}
