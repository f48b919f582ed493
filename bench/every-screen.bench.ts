import type { Page } from 'playwright-core';
import { systemGoToId } from '../src/core/enums/home';
import { inTown } from './town';
import { WAYS } from './ways';

const ROUNDS = 5;
const LIMIT = { usual: 16, longest: 50, growth: 5 };
const USUAL = 0.95;

/** Each feature's screen, opened and closed again and again: script time to its first frame, and what stays in memory. */
export default function everyScreen() {
  return inTown(async page => {
    const devtools = await page.context().newCDPSession(page);
    const heap = async () => {
      for (let i = 0; i < 4; i++) await devtools.send('HeapProfiler.collectGarbage');
      return (await devtools.send('Runtime.getHeapUsage')).usedSize;
    };
    for (const way of WAYS) {
      await open(page, way);
      await page.waitForLoadState('networkidle');
    }
    await round(page);
    const before = await heap();
    const times: number[] = [];
    for (let i = 0; i < ROUNDS; i++) times.push(...(await round(page)));
    const growth = 100 * ((await heap()) / before - 1);
    times.sort((a, b) => a - b);
    const usual = times[Math.ceil(USUAL * times.length) - 1]!;
    const longest = times.at(-1)!;
    return [
      { name: 'every-screen-95', value: usual, unit: 'ms', limit: LIMIT.usual, holds: usual <= LIMIT.usual },
      { name: 'every-screen-max', value: longest, unit: 'ms', limit: LIMIT.longest, holds: longest <= LIMIT.longest },
      { name: 'every-screen-heap', value: growth, unit: '%', limit: LIMIT.growth, holds: growth <= LIMIT.growth },
    ];
  });
}

async function round(page: Page): Promise<number[]> {
  const times: number[] = [];
  for (const way of WAYS) times.push(await open(page, way));
  return times;
}

/** From the town and back to it. */
const open = (page: Page, way: (typeof WAYS)[number]) =>
  page.evaluate(
    async ([id, town]) => {
      const begun = performance.now();
      reg!.fun.goToLayById(id!);
      const called = performance.now() - begun;
      const [frame = 0] = await runFrames(1, 1000 / 30);
      await runFrames(5, 1000 / 10);
      reg!.fun.goToLayById(town!);
      await runFrames(5, 1000 / 10);
      return called + frame;
    },
    [systemGoToId[way], systemGoToId.BUILD],
  );
