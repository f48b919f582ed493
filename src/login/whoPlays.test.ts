import { afterEach, expect, test, vi } from 'vitest';
import { chance, pick, seed } from '../../server/draws';
import { eventually } from '../../tests/eventually';
import { fakeHost, removeHost } from '../../tests/fakeHosts';
import { reg } from '../core/registry';
import { engine, Node } from '../engine';
import { AndroidNative } from '../platform/bridge/AndroidNative';
import type { Answer } from '../platform/bridge/GameSDKInterface';
import { SdkManager } from '../platform/SdkManager';
import type { DialogOptions } from '../ui/DialogLay';
import { settle } from '../ui/testing';
import { known, openLogin, server, unnamed } from './testing';

/** Where they have towns, the latest at the end; nobody has one on the newest server. */
const homes: Record<string, number[]> = { ada: [1, 3], bo: [3, 2], cy: [1] };
const people = Object.keys(homes);
const servers = [4, 3, 2, 1].map(id => server(id));
/** Games for each channel. `RUNS=500 SEED=1000 npx vitest run src/login/whoPlays.test.ts` plays others. */
const RUNS = Number(process.env['RUNS'] ?? 5);
const SEED = Number(process.env['SEED'] ?? 30);
/** So long things go wrong. Then he must get in. */
const [TROUBLE, PATIENCE] = [60, 400];
/** So often somebody comes to the same device. */
const VISITS = 3;

/** Some hosts name a session, which serves once. */
const personOf = (name: unknown) => String(name).split('#')[0]!;

type Told = (person: string | null) => void;

/** Who sits before it, and the game that waits to hear it. */
const host = { player: 'ada', sessions: 0, asked: null as Told | null };
const ask = (told: Told) => {
  host.asked = told;
};
const session = (person: string) => `${person}#${++host.sessions}`;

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

interface Kind {
  pf: string;
  unused?: boolean;
  /** The page itself says who plays, so that nobody else can come without another page. */
  isFixed?: boolean;
  /** Other hosts may tell a login twice. */
  tellsOnce?: boolean;
  /** The player names himself, and the device knows his server. */
  isTyped?: boolean;
  install(): void;
}

const kinds: Record<string, Kind> = {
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
          getSignedPlayerInfoAsync: () =>
            new Promise((done, fail) => ask(person => (person ? done({ getSignature: () => 'signed' }) : fail()))),
        },
        getLocale: () => 'zh_CN',
      }),
  },
  'the pages of the third channel': {
    pf: 'tessel',
    isFixed: true,
    install: () => reg.pageVars.importPageVars({ openid: host.player }),
  },
  'the mini-game of the third channel': {
    pf: 'TesselMiniGamePlatform',
    unused: true,
    install: () => {
      const login = (_: object, done: (reply: object) => void) =>
        ask(person => done({ status: person ? 1 : 0, msg: { openid: person } }));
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
            code = person ?? '';
            done(Boolean(person));
          }),
        getSessionId: () => code,
      });
    },
  },
};

afterEach(() => {
  for (const name of ['androidApp', 'GameSDKInterface', 'MiniGameSDK', 'FBInstant', 'PageShellSDK', 'qvSDK'])
    removeHost(name);
  vi.restoreAllMocks();
  vi.unstubAllGlobals();
  engine.loadScene('Test');
});

interface Post {
  path: string;
  param: Record<string, string | number | undefined>;
  done(answer: string | -1): void;
  /** Which has asked. */
  scene: object | undefined;
}

/** Host, backend and player do at random what they can, until he is led into a town; then he or another one comes back. */
async function play(kind: Kind, log: string[]): Promise<void> {
  let isCalm = false;
  const fails = (part: number) => !isCalm && chance() < part;

  const towns = structuredClone(homes);
  host.asked = null;
  host.player = pick(people);
  const login = await openLogin({}, chance() < 0.5 ? { lastServerId: pick(servers).serverId } : {});
  log.push('a new page');

  const posts: Post[] = [];
  reg.http.sendPost = (body, done, url) => {
    const text = String(body);
    const isForm = text.startsWith('param=');
    const param = isForm ? JSON.parse(text.slice('param='.length)) : Object.fromEntries(new URLSearchParams(text));
    const path = url.split('/').at(-1)!;
    if (isForm || path === 'weixinlogin') posts.push({ path, param, done, scene: reg.ui.loading });
  };
  const answers: Record<string, (param: Post['param'], person: string) => object> = {
    select: ({ openId }) => ({
      serverList: JSON.stringify(servers),
      userServerList: JSON.stringify(towns[personOf(openId)] ?? []),
    }),
    login({ serverId }, person) {
      if (fails(0.15)) return { data: { msg: 'ONLINE_FULL', ququecount: 2 } };
      if (fails(0.25)) return { result: 0 };
      const reply = towns[person]!.includes(Number(serverId)) ? known : unnamed;
      return { ...reply, user_id: person, access_token: 'token' };
    },
    reName: () => (fails(0.2) ? { result: 0 } : { msg: 'RENICKNAME_SUCC' }),
    getLoginQueueCount: () => ({ ququecount: 1, isAllowLogin: true }),
    weixinlogin: ({ code }) => ({ ret: 0, token: 'token', playerId: code }),
    qzoneUserinfo: ({ openid }) => ({ ret: 0, userName: openid }),
    check: () => ({ errcode: 0 }),
  };

  const dialogs: DialogOptions[] = [];
  const close = (dialog: DialogOptions) => {
    const at = dialogs.indexOf(dialog);
    if (at >= 0) dialogs.splice(at, 1)[0]!.gone?.();
  };
  vi.spyOn(reg.commonUi, 'createDialogInfo').mockImplementation(dialog => {
    close(dialog);
    dialogs.push(dialog);
  });
  vi.spyOn(reg.commonUi, 'takeBackDialog').mockImplementation(close);

  let latest: Post | undefined;
  let joined: Post | undefined;
  Object.assign(reg.gameNetMgr, {
    connectGameServer: () => {
      joined = latest;
    },
    createWaitLoading: () => ({ destroy() {} }),
  });

  for (const [name, value] of Object.entries({ innerWidth: 375, innerHeight: 667, navigator: {}, location: {} }))
    vi.stubGlobal(name, value);

  let { player } = host;
  let picked: number | undefined;
  let ofDevice: number | undefined;
  let again: Told | null = null;
  const enter = async () => {
    picked = joined = undefined;
    ofDevice = reg.front.getStaticUserData().lastServerId;
    reg.commonUi.runNewScene('register');
    await eventually(() => reg.ui.loading ?? Promise.reject());
    engine.step(0.03);
  };
  const openPage = async () => {
    kind.install();
    reg.pageVars.importPageVars({ pf: kind.pf, appkey: '1' });
    await (kind.unused ? new SdkManager().use(kind.pf) : new SdkManager().init());
    host.asked = again = null;
    posts.length = dialogs.length = 0;
    ({ player } = host);
    await enter();
  };
  await openPage();

  const answerGame = (told: Told) => {
    const isOk = !fails(0.2);
    if (isOk && !kind.isFixed && chance() < 0.5) host.player = pick(people);
    if (isOk) player = host.player;
    log.push(`the host names ${isOk ? player : 'nobody'}`);
    host.asked = null;
    again = isOk && !kind.tellsOnce ? told : null;
    told(isOk ? player : null);
  };
  const answerPost = async () => {
    const [post] = posts.splice(isCalm ? 0 : Math.floor(chance() * posts.length), 1);
    const { path, param, done, scene } = post!;
    const answer = fails(0.25) ? -1 : answers[path]!(param, personOf(param['userName']));
    log.push(`${path} ${JSON.stringify(param)}: ${JSON.stringify(answer)}`);
    if (path === 'login' || path === 'reName') latest = post;
    done(answer === -1 ? -1 : JSON.stringify(answer));
    // The queue opens before he can tap again.
    if ('data' in Object(answer) && scene === reg.ui.loading)
      await eventually(() => reg.ui.serverWaitLay ?? Promise.reject());
  };
  const tap = (name: string) => {
    log.push(`he taps ${name}`);
    if (kind.isTyped && name === 'loginBut') {
      player = pick(people);
      login.type('loginName', player);
    }
    return login.tap(name);
  };
  const chooseServer = () => {
    picked = pick(servers).serverId;
    log.push(`he picks ${picked}`);
    reg.ui.loading!.selectServerById(picked);
  };
  const agree = (dialog: DialogOptions) => {
    log.push(`he agrees: ${dialog.content}`);
    dialog.rightData?.fun?.(new Node());
    close(dialog);
  };

  /** In the middle of a game its page is loaded anew, and whoever holds the device by then goes on. */
  const reload = () => {
    const account = { userName: globalThis.sdk!.getUid(), serverId: reg.front.curServer!.serverId };
    sessionStorage.setItem('renewal', JSON.stringify({ build: 'former', account }));
    host.player = kind.isTyped || chance() < 0.7 ? player : pick(people);
    log.push(`the page is loaded anew, before ${host.player}`);
    return openPage();
  };
  const leave = () => {
    log.push('he leaves');
    return enter();
  };

  const visit = async () => {
    for (let turn = 0; turn < PATIENCE && !joined; turn++) {
      isCalm = turn > TROUBLE;
      const moves: (() => unknown)[] = [() => engine.step(0.4)];
      const { asked } = host;
      const dialog = dialogs.at(-1);
      if (asked) moves.push(() => answerGame(asked));
      // Some hosts tell it twice.
      else if (again && fails(0.3)) moves.push(() => again?.(player));
      if (posts.length) moves.push(answerPost, answerPost);
      if (dialog) moves.push(() => agree(dialog));
      else if (!reg.ui.serverWaitLay)
        for (const name of ['loginBut', 'createNameBut']) if (login.shows(name)) moves.push(() => tap(name));
      if (!dialog && !reg.ui.serverWaitLay && login.shows('loginBut') && fails(0.15)) moves.push(chooseServer);
      // His host sends him out.
      if (fails(0.02)) moves.push(leave);
      await pick(moves)();
      await settle();
    }
    const own = kind.isTyped ? (ofDevice ?? servers[0]!.serverId) : towns[player]!.at(-1);
    const { userName, serverId } = joined?.param ?? {};
    expect({ player: personOf(userName), serverId }).toEqual({ player, serverId: picked ?? own });
    towns[player] = [...towns[player]!.filter(id => id !== serverId), Number(serverId)];
  };

  await visit();
  for (let more = 1; more < VISITS; more++) {
    await pick([leave, reload])();
    await visit();
  }
}

test.each(Object.entries(kinds))('%s: whoever plays comes to his own town, whatever goes wrong', async (_, kind) => {
  for (let run = SEED; run < SEED + RUNS; run++) {
    vi.spyOn(console, 'log').mockReturnValue();
    const log = [`SEED=${run}`];
    seed(run);
    await play(kind, log).catch(error => {
      throw new Error([...log, error].join('\n'));
    });
    vi.restoreAllMocks();
  }
});
