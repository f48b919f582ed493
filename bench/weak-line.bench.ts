import { setTimeout as sleep } from 'node:timers/promises';
import type { Browser } from 'playwright-core';
import type { GameServer } from '../server/GameServer';
import { SMALL } from '../tests/browser/game';
import { Hand } from '../tests/browser/hand';
import { lendHelper, withBuilt } from './page';
import { atMost } from './results';
import { WeakLine } from './WeakLine';

const VISITS = 10;
/** In milliseconds, like all times here. */
const CUT = 8000;
const LONGEST = 480_000;
/** The game waits for an answer so long, and then says that it has failed, when the line may be back already. */
const ECHO = 6000;
/** Between two looks at the screen. */
const GLANCE = 500;
/** For a tap. What he meant to touch may have made way for a question. */
const PATIENCE = 5000;
/** The game reports each step of a newcomer, on the way in and while he is led. */
const STEP = /&type=[12]&value=\d+&/;
const FAILURE = /失败|断开|出错|网络/;

/**
 * Newcomers on a line that is cut after each step from the page to their first shop. They do only what they are shown, so
 * nobody gets there without his guide.
 */
export default function weakLine() {
  return withBuilt('index.html', async (browser, url, game) => {
    const visits = Array.from({ length: VISITS }, (_, index) => new Visit(game, `newcomer${index}`, index % 2 === 1));
    await Promise.all(visits.map(visit => visit.play(browser, url)));
    const lost = visits.filter(({ hasShop }) => !hasShop).length;
    const strangers = visits.filter(({ wasStranger }) => wasStranger).length;
    const untrue = visits.reduce((sum, visit) => sum + visit.untrue.size, 0);
    return [
      atMost(0, 'weak-line', lost, 'lost on the way'),
      atMost(0, 'weak-line-state', strangers, 'towns without their state'),
      atMost(0, 'weak-line-failures', untrue, 'untrue'),
    ];
  });
}

class Visit {
  hasShop = false;
  /** He has stood in a town that did not know him. */
  wasStranger = false;
  /** Failures of which he was told although nothing was in the way. */
  readonly untrue = new Set<string>();

  /** Half of the lines end their connections when they are cut, the others are only silent. */
  constructor(
    private readonly game: GameServer,
    private readonly account: string,
    private readonly breaks: boolean,
  ) {}

  async play(browser: Browser, url: string): Promise<void> {
    const address = new URL(url);
    const line = new WeakLine(Number(address.port), this.breaks);
    address.port = `${await line.open()}`;
    const context = await browser.newContext({ viewport: SMALL });
    const page = await context.newPage();
    page.setDefaultTimeout(PATIENCE);
    await lendHelper(page);
    const steps = new Set<string>();
    page.on('request', request => {
      const step = request.postData()?.match(STEP)?.[0];
      if (!step || steps.has(step)) return;
      steps.add(step);
      line.cut(CUT);
    });
    const answer = await page.goto(address.href, { waitUntil: 'commit' });
    await answer!.finished();
    line.cut(CUT);

    const hand = new Hand(page);
    const end = performance.now() + LONGEST;
    while (!this.hasShop && performance.now() < end) {
      await sleep(GLANCE);
      // A page that is loaded anew, or a screen that goes while he reaches for it.
      await this.goOn(hand, line).catch(() => {});
    }
    if (!this.hasShop) console.error(`${this.account} is left with\n${await hand.read().catch(String)}`);
    await context.close();
    line.close();
  }

  private async goOn(hand: Hand, line: WeakLine): Promise<void> {
    const { page } = hand;
    const wasInTown = await page.evaluate(isInTown);
    const text = await hand.read();
    const failure = text.split('\n').find(line => FAILURE.test(line));
    if (failure && !line.wasCut(ECHO)) this.untrue.add(failure);
    const player = this.game.players.all.find(({ account }) => account.endsWith(this.account));
    if (wasInTown && (await page.evaluate(isInTown))) {
      if (!text.includes(player!.playerName)) this.wasStranger = true;
      this.hasShop = player!.buildings.length > 0 && (await page.evaluate(countShops)) === player!.buildings.length;
    }

    if (await hand.sees('dialogLay')) await hand.tap('rightBut');
    else if (await hand.sees('createNameBut')) await hand.nameHimself(this.account);
    else if (await hand.sees('loginBut')) await hand.logIn(this.account);
    else if (await hand.sees('StroyLay')) await hand.tap('enterBut');
    else if (await page.evaluate(isStranded)) await page.reload({ waitUntil: 'commit' });
    else await hand.follow();
  }
}

// They run on the page.

/** His town says whose it is, unless something covers it. */
function isInTown(): boolean {
  const town = globalThis.reg?.ui?.main;
  return town?.hasStarted === true && town.topics.selfPlayerInfoLay.node.activeInTree;
}

const countShops = () => Object.keys(reg!.userMgr.buildList).length;

/** The browser shows a page of its own, or the first script has never come. */
function isStranded(): boolean {
  const reload = document.querySelector('#reload');
  if (!reload) return true;
  return getComputedStyle(reload).visibility === 'visible' && !document.querySelector('#text')!.textContent;
}
