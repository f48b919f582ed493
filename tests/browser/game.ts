import type { Browser } from 'playwright-core';
import { afterEach, beforeEach } from 'vitest';
import { register } from '../../server/accounts';
import type { GameServer } from '../../server/GameServer';
import { establish } from '../../server/people/established';
import type { Player } from '../../server/player';
import { type Served, serve } from '../../server/serve';
import { openChromium } from '../../tools/chromium';
import { Hand } from './hand';

const PHONE = { width: 375, height: 667 };
/** Half as large: without a graphics card most of the time goes into drawing. */
export const SMALL = { width: 188, height: 334 };

/** Serves the built game, and a browser to play it in, for each test, and for each further try. */
export function withGame(): Game {
  const game = new Game();
  beforeEach(() => game.start());
  afterEach(() => game.stop());
  return game;
}

class Game {
  private browser!: Browser;
  private served!: Served;

  async start(): Promise<void> {
    this.browser = await openChromium();
    this.served = await serve({ dist: 'dist', socketPassword: import.meta.env['VITE_SOCKET_PASSWORD'] });
  }

  async stop(): Promise<void> {
    // What a test answers in the place of other hosts may still be on its way.
    const pages = this.browser?.contexts().flatMap(context => context.pages()) ?? [];
    await Promise.all(pages.map(page => page.unrouteAll({ behavior: 'ignoreErrors' })));
    await this.browser?.close();
    await this.served?.close();
  }

  get server(): GameServer {
    return this.served.game;
  }

  get url(): string {
    return `http://localhost:${this.served.port}/`;
  }

  /** Somebody with a name and a town of his own, who only has to log in under this account. */
  settle(account: string, name = '黄铜先生', plots = 14): Player {
    // The page offers the newest one first.
    const [{ serverId } = { serverId: 1 }] = this.server.servers;
    const player = register(this.server, { userName: account, serverId });
    return establish(player, name, plots, this.server.now());
  }

  /** Somebody who has settled here, as soon as he stands in his town. */
  async enter(account: string, window = PHONE): Promise<Hand> {
    const hand = await this.newHand(window);
    await hand.page.goto(this.url);
    await hand.logIn(account);
    await hand.page.waitForFunction(() => reg?.ui.main?.hasStarted);
    return hand;
  }

  /** Somebody who has never been here, before he opens the page. */
  async newHand(window = PHONE): Promise<Hand> {
    const page = await this.browser.newPage({ viewport: window });
    page.setDefaultTimeout(30_000);
    // The oldest browsers that run the game don't have them yet.
    await page.addInitScript(() => {
      Reflect.deleteProperty(URL, 'canParse');
      Reflect.deleteProperty(globalThis, 'DecompressionStream');
      Reflect.deleteProperty(globalThis, 'reportError');
      Reflect.deleteProperty(AbortSignal, 'timeout');
      Reflect.deleteProperty(Object, 'hasOwn');
      Reflect.deleteProperty(String.prototype, 'at');
      const lists = ['at', 'findLast', 'findLastIndex', 'toReversed', 'toSorted', 'toSpliced', 'with'];
      for (const name of lists) Reflect.deleteProperty(Array.prototype, name);
    });
    return new Hand(page);
  }
}
