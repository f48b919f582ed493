import type { Page } from 'playwright-core';
import { register } from '../server/accounts';
import type { GameServer } from '../server/GameServer';
import { establish } from '../server/people/established';
import { Hand } from '../tests/browser/hand';
import { lendHelper, PHONE, withBuilt } from './page';

declare global {
  /** Runs so many frames, a thirtieth of a second or that many milliseconds of the page's time apart, and gives the script time of each. */
  function runFrames(count: number, apart?: number): Promise<number[]>;
}

const ACCOUNT = 'mayor';
const PLOTS = 30;
/** Drawing without a graphics card takes far longer than the script that is measured, so there is little to fill. */
const WINDOW = { width: 38, height: 67 };

/** A town with every building, for `enterTown`. */
export function foundTown(game: GameServer, userName: string): void {
  const { serverId } = game.servers[0]!;
  establish(register(game, { userName, serverId }), '老镇长', PLOTS, game.now());
}

export async function enterTown(page: Page, url: string, userName: string): Promise<void> {
  page.on('pageerror', error => console.error(error));
  await lendHelper(page);
  await page.goto(url);
  await new Hand(page).logIn(userName);
  await page.waitForFunction(() => reg?.ui.main);
}

/** Enters that town with every button shown, too. */
export const inTown = <T>(work: (page: Page, game: GameServer) => Promise<T>, script?: string): Promise<T> =>
  withBuilt(
    'index.html',
    async (browser, url, game) => {
      foundTown(game, ACCOUNT);
      const page = await browser.newPage(PHONE);
      await page.addInitScript(holdFrames);
      await enterTown(page, url, ACCOUNT);
      await page.evaluate(showAllButtons);
      await page.waitForLoadState('networkidle');
      await page.setViewportSize(WINDOW);
      return work(page, game);
    },
    script,
  );

/** Their rules are still followed: they are part of the work. */
function showAllButtons(): void {
  const { myselfUILay } = reg!.ui.main!.topics;
  const isShowBut = myselfUILay.isShowBut.bind(myselfUILay);
  myselfUILay.isShowBut = type => isShowBut(type) || true;
}

/** From the first call of `runFrames` on, the page has its frames and its time from there. */
function holdFrames(): void {
  const [time, date, draw] = [performance.now.bind(performance), Date.now, requestAnimationFrame.bind(window)];
  let isHeld = false;
  let ahead = 0;
  let waiting: FrameRequestCallback[] = [];
  performance.now = () => time() + ahead;
  Date.now = () => date() + ahead;
  globalThis.requestAnimationFrame = callback => (isHeld ? waiting.push(callback) : draw(callback));
  globalThis.runFrames = async (count, apart = 1000 / 30) => {
    isHeld = true;
    const times: number[] = [];
    while (times.length < count) {
      // Answers of the server come in between.
      await scheduler.postTask(() => {});
      ahead += apart;
      const due = waiting;
      waiting = [];
      const begun = time();
      for (const callback of due) callback(performance.now());
      times.push(time() - begun);
    }
    return times;
  };
}
