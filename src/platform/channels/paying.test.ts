import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { chance, seed } from '../../../server/draws';
import { fakeHost } from '../../../tests/fakeHosts';
import { faults } from '../../core/guard';
import { reg } from '../../core/registry';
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

/** Buys by chance while the line breaks and the host is slow. Returns what went wrong. */
async function play(name: string): Promise<string[]> {
  const wrong = new Set<string>();
  const isHall = name === 'the game hall';
  vi.useFakeTimers();
  vi.spyOn(faults, 'handler').mockReturnValue();

  let tell: Tell | null = null;
  /** He has tapped in this town, or has paid for what he hasn't got. */
  let hasAsked = false;
  let isHostWell = false;
  const { install, texts } = tills[name]!;
  channels[name]!.install();
  install(answer => {
    if (!hasAsked) wrong.add('a window that nobody asked for');
    if (!isHostWell && !below(10)) throw new Error('not supported');
    tell = answer;
  });
  /** Stands for the page that is open. */
  let page = {};
  vi.stubGlobal('getOpenKey', (done: (answer: object) => void) => {
    const key = isHostWell || below(10) ? { code: '0', data: { openkey: 'key' } } : { code: 1 };
    const asking = page;
    setTimeout(() => asking === page && done(key), below(4) ? 50 : below(20_000));
  });
  const stored: Record<string, string> = {};
  const setItem = (key: string, text: string) => (stored[key] = text);
  vi.stubGlobal('localStorage', { getItem: (key: string) => stored[key] ?? null, setItem });

  // The hall's points, and the game server that sells for them.
  let [paid, sold] = [0, 0];
  let line = { isDead: false, waiting: new Set<object>() };
  const net = {
    connected: true,
    watchAnswers() {
      const { waiting } = line;
      const asked = [...waiting];
      return () => line.waiting === waiting && asked.some(request => waiting.has(request));
    },
    sendPbMsg(id: number, request: object, done: (reply: object) => void) {
      if (!net.connected) return false;
      const { isDead, waiting } = line;
      waiting.add(request);
      const answer = () => {
        const isSold = id !== reg.pb.M_QZONE_PAY || sold < paid;
        if (id === reg.pb.M_QZONE_PAY && isSold) sold++;
        if (line.waiting !== waiting || line.isDead || !net.connected) return;
        waiting.delete(request);
        done({ ret: isSold ? 0 : -1 });
      };
      if (!isDead) setTimeout(answer, 40);
      return true;
    },
  };
  Object.assign(reg, { net });

  const load = () => open({ ...channels[name]!, bridge: () => globalThis.GameSDKInterface! });
  let sdk = await load();
  const pass = (milliseconds: number) => vi.advanceTimersByTimeAsync(milliseconds);
  const enter = async (playerId: number) => {
    net.connected = false;
    Object.assign(reg.ui, { main: undefined });
    await pass(3000);
    line = { isDead: false, waiting: new Set() };
    net.connected = true;
    Object.assign(reg.ui, { main: {} });
    reg.userMgr.playerId = playerId;
    hasAsked = isHall && sold < paid;
    sdk.reportLogin();
  };
  const buy = () => {
    hasAsked = true;
    sdk.payStart({ ...goods, id: 1001, buyUpLimit: 9999 });
  };
  const answer = (outcome: Outcome) => {
    const told = tell!;
    const before = tips.length;
    tell = null;
    if (outcome === 'done') paid++;
    hasAsked = true;
    told(outcome);
    // Some hosts tell it once more, or that their window was closed.
    if (outcome === 'done' && below(2)) told(OUTCOMES[below(3)]!);
    const read = tips.slice(before).join();
    if (read !== texts[code(outcome)]) wrong.add(`${outcome}, and he reads "${read}"`);
  };

  await enter(PLAYERS[0]);
  for (let step = 0; step < STEPS; step++) {
    const deed = below(9);
    if (deed < 5 && tell) answer(OUTCOMES[below(4) % 3]!);
    else if (deed < 5) buy();
    else if (deed === 5) await enter(reg.userMgr.playerId);
    else if (deed === 6) {
      // The game notices it a little later.
      line.isDead = true;
      await pass(below(30_000));
      if (tell) answer('done');
      await enter(reg.userMgr.playerId);
    } else if (deed === 7) {
      page = {};
      tell = null;
      sdk = await load();
      await enter(reg.userMgr.playerId);
    } else {
      sdk.logout(() => {});
      // On another device he has bought it meanwhile.
      if (below(2)) sold = paid;
      await enter(PLAYERS[below(2)]!);
    }
    await pass(PAUSES[below(PAUSES.length)]!);
  }

  isHostWell = true;
  for (const player of PLAYERS) {
    await enter(player);
    await pass(70_000);
    if (tell) answer('cancelled');
  }
  if (isHall && sold !== paid) wrong.add(`${paid} paid, ${sold} delivered`);
  if (covers) wrong.add('covered for good');
  buy();
  await pass(21_000);
  if (!tell) wrong.add('he can buy nothing more');
  return [...wrong];
}
