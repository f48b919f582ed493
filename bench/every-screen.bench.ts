import type { CDPSession, Page } from 'playwright-core';
import { objectsIn } from './objects';
import { atMost } from './results';
import { inTown } from './town';

const ROUNDS = 5;
const LIMIT = { usual: 16, longest: 50, growth: 5 };
const USUAL = 0.95;

/**
 * Each screen of the game, opened and closed again and again: script time to its first frame, and what is left when it
 * has closed. Waiting for other programs or for the graphics card is no script, so the time is that of the page's thread.
 */
export default function everyScreen() {
  return inTown(async page => {
    const errors: string[] = [];
    page.on('pageerror', ({ message }) => errors.push(message));
    const devtools = await page.context().newCDPSession(page);
    await devtools.send('Performance.enable');
    await page.addScriptTag({ type: 'module', url: 'everyScreen.js' });
    await page.waitForFunction('globalThis.fetchScreens');
    const screens = await page.evaluate(() => fetchScreens());
    const round = async () => {
      const times: { name: string; time: number }[] = [];
      for (const name of screens) times.push({ name, time: await open(page, devtools, name) });
      return times;
    };
    // What they show is fetched when they are first opened.
    await round();
    await page.waitForLoadState('networkidle');
    const times = await round();
    const before = await countAll(page, devtools);
    for (let i = 1; i < ROUNDS; i++) times.push(...(await round()));
    const after = await countAll(page, devtools);
    const growth = Object.entries(after).map(([name, count]) => {
      const value = 100 * (count / before[name]! - 1);
      return atMost(LIMIT.growth, `every-screen-${name}`, value, '%');
    });
    times.sort((a, b) => a.time - b.time);
    const { time: usual } = times[Math.ceil(USUAL * times.length) - 1]!;
    const { time: longest } = times.at(-1)!;
    for (const { name, time } of times) if (time > LIMIT.longest) console.error(`${name}: ${time.toFixed(0)} ms`);
    return [
      atMost(LIMIT.usual, 'every-screen-95', usual, 'ms'),
      atMost(LIMIT.longest, 'every-screen-max', longest, 'ms'),
      ...growth,
      atMost(0, 'every-screen-errors', errors.length, ''),
    ];
  }, 'bench/pages/everyScreen.ts');
}

/** From the town and back to it. */
async function open(page: Page, devtools: CDPSession, name: string): Promise<number> {
  await page.evaluate(() => keepPlayer());
  const begun = await threadTime(devtools);
  await page.evaluate(name => {
    openScreen(name);
    return runFrames(1);
  }, name);
  const time = (await threadTime(devtools)) - begun;
  await page.evaluate(async () => {
    // What comes a moment later finds the screen still open.
    await new Promise(done => setTimeout(done, 5));
    await runFrames(5, 1000 / 10);
    closeScreen();
    await runFrames(5, 1000 / 10);
  });
  return time;
}

/** In milliseconds. */
async function threadTime(devtools: CDPSession): Promise<number> {
  const { metrics } = await devtools.send('Performance.getMetrics');
  return 1000 * metrics.find(({ name }) => name === 'ThreadTime')!.value;
}

async function countAll(page: Page, devtools: CDPSession): Promise<Record<string, number>> {
  return { heap: await objectsIn(devtools), ...(await page.evaluate(() => takeStock())) };
}
