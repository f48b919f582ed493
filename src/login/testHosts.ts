/*
 * Plays the hosts around the game, so that a test decides when a login is answered and for whom.
 * The install of a kind puts its host in place. When the game then asks for a login, the callback
 * is kept in host.asked, and the test calls it later with a person or null. Each callback turns
 * that into the reply its own host would give.
 */
import { vi } from 'vitest';
import { fakeHost, removeHost } from '../../tests/fakeHosts';
import { reg } from '../core/registry';
import { AndroidNative } from '../platform/bridge/AndroidNative';
import type { Answer } from '../platform/bridge/GameSDKInterface';

/** Some hosts name a session, which serves once. */
export const personOf = (name: unknown) => String(name).split('#')[0]!;

/**
 * With null the login fails, and each host says so in its own way: a code, a status, false or a
 * rejected promise.
 */
export type Told = (person: string | null) => void;

/** Who sits before it, and the game that waits to hear it. */
export const host = { player: 'ada', sessions: 0, asked: null as Told | null };
/**
 * Holds one request. A second one before the answer takes the place of the first.
 */
const ask = (told: Told) => {
  host.asked = told;
};
/**
 * The counter is shared by the hosts, so no two sessions are alike: ada#1 may be followed by bo#2,
 * and personOf cuts both back to the name.
 */
const session = (person: string) => `${person}#${++host.sessions}`;

/**
 * The bridge is looked up when the answer comes, so app must have put it in place by then.
 */
const native = (name: string, answer: Answer) =>
  (globalThis.GameSDKInterface as AndroidNative).__sdkCallback(name, answer);
const app = (answerOf: (person: string) => object) => {
  globalThis.GameSDKInterface = new AndroidNative(true);
  fakeHost('androidApp', {
    SdkLogin: () =>
      ask(person => native('login', person ? { code: 0, appkey: '1', ...answerOf(person) } : { code: 1 })),
    SdkLoginVerify: () => native('verify', { code: 0 }),
  });
};

export interface Kind {
  pf: string;
  /**
   * whoPlays.test.ts loads such a platform by its name, with use(pf) instead of init().
   */
  unused?: boolean;
  /** The page itself says who plays, so that nobody else can come without another page. */
  isFixed?: boolean;
  /** Other hosts may tell a login twice. */
  tellsOnce?: boolean;
  /** The player names himself, and the device knows his server. */
  isTyped?: boolean;
  install(): void;
}

/** The channels, each with its host. */
export const kinds: Record<string, Kind> = {
  'the plain page': { pf: 'local', isFixed: true, isTyped: true, install: () => {} },
  'the first channel': { pf: 'corvel', install: () => app(person => ({ sessionId: session(person) })) },
  'the second channel': { pf: 'morrow', install: () => app(person => ({ mem_id: person, user_token: 'signed' })) },
  'the mini-game': {
    pf: 'wechat',
    install: () =>
      fakeHost('MiniGameSDK', {
        login: (done: (result: object) => void) =>
          ask(person => done(person ? { ret: 1, content: { code: session(person) } } : { ret: 0 })),
      }),
  },
  'instant games': {
    pf: 'local',
    isFixed: true,
    install: () =>
      fakeHost('FBInstant', {
        player: {
          getID: () => host.player,
          getName: () => '',
          getPhoto: () => '',
          // The id is known at once; only the signature waits for the test.
          getSignedPlayerInfoAsync: () =>
            new Promise((done, fail) => ask(person => (person ? done({ getSignature: () => 'signed' }) : fail()))),
        },
        getLocale: () => 'zh_CN',
      }),
  },
  'the pages of the third channel': {
    pf: 'tessel',
    isFixed: true,
    // host.player is read now, so another player needs another install.
    install: () => reg.pageVars.importPageVars({ openid: host.player }),
  },
  'the mini-game of the third channel': {
    pf: 'TesselMiniGamePlatform',
    unused: true,
    install: () => {
      const login = (_: object, done: (reply: object) => void) =>
        ask(person => done({ status: person ? 1 : 0, msg: { openid: person } }));
      // A plain function inside the mock can be called with new, which an arrow function can't;
      // the object it returns is then the result.
      vi.stubGlobal(
        'MiniSuperSDK',
        vi.fn(function made() {
          return { login };
        }),
      );
    },
  },
  'the game hall': {
    pf: 'QQKJPlatform',
    unused: true,
    isFixed: true,
    install: () => {
      vi.stubGlobal('OPEN_DATA', { openid: host.player });
      vi.stubGlobal('getOpenKey', (done: (answer: object) => void) =>
        ask(person => done(person ? { code: 0, data: { openkey: 'key' } } : { code: 1 })),
      );
    },
  },
  'a page inside a messenger': {
    pf: 'QVWXPlatform',
    unused: true,
    isFixed: true,
    install: () => {
      vi.stubGlobal('userData', { userId: host.player });
      fakeHost('PageShellSDK');
    },
  },
  "the maker's app": {
    pf: 'QVAppPlatform',
    unused: true,
    tellsOnce: true,
    install: () => {
      let code = '';
      fakeHost('qvSDK', {
        login: (done: (isOk: boolean) => void) =>
          ask(person => {
            // Stored before done runs, because the game may ask for the session from within it.
            code = person ?? '';
            done(Boolean(person));
          }),
        getSessionId: () => code,
      });
    },
  },
};

/**
 * Globals set by vi.stubGlobal are not in this list; they go with vi.unstubAllGlobals.
 */
export function removeHosts(): void {
  for (const name of ['androidApp', 'GameSDKInterface', 'MiniGameSDK', 'FBInstant', 'PageShellSDK', 'qvSDK'])
    removeHost(name);
}
