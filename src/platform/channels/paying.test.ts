import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { chance, seed } from '../../../server/draws';
import { fakeHost } from '../../../tests/fakeHosts';
import { faults } from '../../core/guard';
import { reg } from '../../core/registry';
import type { BasePlatform } from '../BasePlatform';
import { channels, closePage, code, covers, goods, type Outcome, open, openPage, ret, tips } from './testing';

const PLAYS = 250;
const STEPS = 10;
const OUTCOMES = ['done', 'refused', 'cancelled'] as const;
/** Milliseconds between two steps: a moment, a while, and longer than anybody waits for a host. */
const PAUSES = [100, 1000, 10_000, 70_000];
const PLAYERS = [7, 8] as const;

const below = (limit: number): number => Math.floor(chance() * limit);

type Tell = (outcome: Outcome) => void;

interface Till {
  /** What the player reads when his payment is done, refused, cancelled. */
  texts: string[];
  /** Lets the host open its payment window by `show`. */
  install(show: (tell: Tell) => void): void;
}

const tills: Record<string, Till> = {
  'an Android app': {
    texts: ['', '支付失败', '取消支付'],
    install: show =>
      fakeHost('GameSDKInterface', {
        sdkPay: (_: object, done: (answer: object) => void) => show(outcome => done({ code: code(outcome) })),
      }),
  },
  'the mini-game': {
    texts: ['', '', ''],
    install: show =>
      fakeHost('MiniGameSDK', {
        pay: (_: object, done: (answer: object) => void) => show(outcome => done({ isSuccess: outcome === 'done' })),
      }),
  },
  'the mini-game of the third channel': {
    texts: ['', '支付失败', '支付失败'],
    install: show =>
      fakeHost('superSDK', {
        pay: (_: object, done: (answer: object) => void) => show(outcome => done({ status: ret(outcome) })),
      }),
  },
  'the game hall': {
    texts: ['支付成功', '支付失败', '支付取消'],
    install: show => {
      const tell: Tell = outcome => {
        const { __paySuccess: done, __payError: refused, __payClose: cancelled } = globalThis;
        ({ done, refused, cancelled })[outcome]?.();
      };
      vi.stubGlobal('popPayTips', () => show(tell));
    },
  },
};

beforeEach(openPage);
afterEach(() => {
  vi.useRealTimers();
  closePage();
});

test.each(Object.keys(tills))('%s: whatever happens while he pays, he gets it once and may buy again', async name => {
  for (let number = 1; number <= PLAYS; number++) {
    seed(number);
    expect(await play(name), `play ${number}`).toEqual([]);
    vi.useRealTimers();
    closePage();
    openPage();
  }
});

/** The game server behind a line that may die. It sells for the points that the hall was paid. */
class FakeNet {
  connected = true;
  paid = 0;
  sold = 0;
  private line = { isDead: false, waiting: new Set<object>() };

  /** The game notices it a little later. */
  die(): void {
    this.line.isDead = true;
  }

  reopen(): void {
    this.line = { isDead: false, waiting: new Set() };
    this.connected = true;
  }

  watchAnswers(): () => boolean {
    const { waiting } = this.line;
    const asked = [...waiting];
    return () => this.line.waiting === waiting && asked.some(request => waiting.has(request));
  }

  sendPbMsg(id: number, request: object, done: (reply: object) => void): boolean {
    if (!this.connected) return false;
    const { isDead, waiting } = this.line;
    waiting.add(request);
    const answer = () => {
      const isSold = id !== reg.pb.M_QZONE_PAY || this.sold < this.paid;
      if (id === reg.pb.M_QZONE_PAY && isSold) this.sold++;
      if (this.line.waiting !== waiting || this.line.isDead || !this.connected) return;
      waiting.delete(request);
      done({ ret: isSold ? 0 : -1 });
    };
    if (!isDead) setTimeout(answer, 40);
    return true;
  }
}

const pass = (milliseconds: number) => vi.advanceTimersByTimeAsync(milliseconds);

/** Somebody who buys by chance, while the line breaks and the host is slow. */
class Buyer {
  readonly wrong = new Set<string>();
  private readonly net = new FakeNet();
  private readonly isHall: boolean;
  private sdk!: BasePlatform;
  /** Ends the payment in the window that is open. */
  private tell: Tell | null = null;
  /** He has tapped in this town, or has paid for what he hasn't got. */
  private hasAsked = false;
  private isHostWell = false;
  /** Stands for the page that is open. */
  private page = {};

  constructor(private readonly name: string) {
    this.isHall = name === 'the game hall';
    channels[name]!.install();
    tills[name]!.install(tell => this.show(tell));
    vi.stubGlobal('getOpenKey', (done: (answer: object) => void) => this.giveKey(done));
    const stored: Record<string, string> = {};
    const setItem = (key: string, text: string) => (stored[key] = text);
    vi.stubGlobal('localStorage', { getItem: (key: string) => stored[key] ?? null, setItem });
    Object.assign(reg, { net: this.net });
  }

  async loadPage(): Promise<void> {
    this.page = {};
    this.tell = null;
    this.sdk = await open({ ...channels[this.name]!, bridge: () => globalThis.GameSDKInterface! });
  }

  async enter(playerId = reg.userMgr.playerId): Promise<void> {
    const { isHall, net, sdk } = this;
    net.connected = false;
    Object.assign(reg.ui, { main: undefined });
    await pass(3000);
    net.reopen();
    Object.assign(reg.ui, { main: {} });
    reg.userMgr.playerId = playerId;
    this.hasAsked = isHall && net.sold < net.paid;
    sdk.reportLogin();
  }

  async live(): Promise<void> {
    const deed = below(9);
    if (deed < 5 && this.tell) this.answer(OUTCOMES[below(4) % 3]!);
    else if (deed < 5) this.buy();
    else if (deed === 5) await this.enter();
    else if (deed === 6) await this.loseLine();
    else if (deed === 7) {
      await this.loadPage();
      await this.enter();
    } else await this.change();
  }

  /** When nothing goes wrong any more, he has what he paid for, and may buy again. */
  async settle(): Promise<void> {
    const { isHall, net, wrong } = this;
    this.isHostWell = true;
    for (const player of PLAYERS) {
      await this.enter(player);
      await pass(70_000);
      if (this.tell) this.answer('cancelled');
    }
    if (isHall && net.sold !== net.paid) wrong.add(`${net.paid} paid, ${net.sold} delivered`);
    if (covers) wrong.add('covered for good');
    this.buy();
    await pass(21_000);
    if (!this.tell) wrong.add('he can buy nothing more');
  }

  private show(tell: Tell): void {
    if (!this.hasAsked) this.wrong.add('a window that nobody asked for');
    if (!this.isHostWell && !below(10)) throw new Error('not supported');
    this.tell = tell;
  }

  private giveKey(done: (answer: object) => void): void {
    const key = this.isHostWell || below(10) ? { code: '0', data: { openkey: 'key' } } : { code: 1 };
    const asking = this.page;
    setTimeout(() => asking === this.page && done(key), below(4) ? 50 : below(20_000));
  }

  private buy(): void {
    this.hasAsked = true;
    this.sdk.payStart({ ...goods, id: 1001, buyUpLimit: 9999 });
  }

  private answer(outcome: Outcome): void {
    const told = this.tell!;
    const before = tips.length;
    this.tell = null;
    if (outcome === 'done') this.net.paid++;
    this.hasAsked = true;
    told(outcome);
    // Some hosts tell it once more, or that their window was closed.
    if (outcome === 'done' && below(2)) told(OUTCOMES[below(3)]!);
    const read = tips.slice(before).join();
    if (read !== tills[this.name]!.texts[code(outcome)]) this.wrong.add(`${outcome}, and he reads "${read}"`);
  }

  private async loseLine(): Promise<void> {
    this.net.die();
    await pass(below(30_000));
    if (this.tell) this.answer('done');
    await this.enter();
  }

  /** Somebody may come with another account. */
  private async change(): Promise<void> {
    const { net, sdk } = this;
    sdk.logout(() => {});
    // On another device he has bought it meanwhile.
    if (below(2)) net.sold = net.paid;
    await this.enter(PLAYERS[below(2)]!);
  }
}

/** Returns what went wrong. */
async function play(name: string): Promise<string[]> {
  vi.useFakeTimers();
  vi.spyOn(faults, 'handler').mockReturnValue();
  const buyer = new Buyer(name);
  await buyer.loadPage();
  await buyer.enter(PLAYERS[0]);
  for (let step = 0; step < STEPS; step++) {
    await buyer.live();
    await pass(PAUSES[below(PAUSES.length)]!);
  }
  await buyer.settle();
  return [...buyer.wrong];
}
