import type { Pace } from '../src/battle/core/ring/Pace';
import { mean } from './averages';
import { atMost, smooth } from './results';
import { inTown } from './town';

const LIMIT = 4;
const FRAMES = 300;
/** The last trial: its bosses outlast everybody. */
const TRIAL = 20;
/** Until the pictures are there and the first have met. */
const BEFORE = 150;

/** Script time of a frame in the longest fight, 60 talents against the bosses of a trial, at both of its speeds. */
export default function battleFrame() {
  return inTown(async page => {
    await page.evaluate(trial => reg!.commonUi.createCommonBossBattleLay(trial), TRIAL);
    await page.waitForFunction(() => reg?.ui.commonBossBattleLay);
    await page.waitForLoadState('networkidle');
    const run = (frames: number) => page.evaluate(frames => runFrames(frames), frames);
    await run(BEFORE);
    const slow = await run(FRAMES);
    await page.evaluate(() => {
      const pace = reg!.ui.commonBossBattleLay!.node.get('Pace') as Pace;
      pace['ui'].jiasuBut.emit('click');
    });
    const fast = await run(FRAMES);
    return [...results('battle-frame', slow), ...results('battle-frame-fast', fast)];
  });
}

const results = (name: string, times: number[]) => [
  atMost(LIMIT, name, mean(times), 'ms'),
  smooth(`${name}-share`, times),
];
