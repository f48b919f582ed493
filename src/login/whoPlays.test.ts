import { afterEach, expect, test, vi } from 'vitest';
import { chance, pick, seed } from '../../server/draws';
import { eventually } from '../../tests/eventually';
import { reg } from '../core/registry';
import { engine, Node } from '../engine';
import { SdkManager } from '../platform/SdkManager';
import type { DialogOptions } from '../ui/DialogLay';
import { settle } from '../ui/testing';
import { host, type Kind, kinds, personOf, removeHosts, type Told } from './testHosts';
import { known, type Login, openLogin, server, unnamed } from './testing';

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

afterEach(() => {
  removeHosts();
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

/** Things go wrong so often, while they do. */
type Fails = (part: number) => boolean;

/** What the backend says, by the last part of the address. */
const answersOf = (
  towns: typeof homes,
  fails: Fails,
): Record<string, (param: Post['param'], person: string) => object> => ({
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
});

/** Those that wait for an answer. */
function collectPosts(): Post[] {
  const posts: Post[] = [];
  reg.http.sendPost = (body, done, url) => {
    const text = String(body);
    const isForm = text.startsWith('param=');
    const param = isForm ? JSON.parse(text.slice('param='.length)) : Object.fromEntries(new URLSearchParams(text));
    const path = url.split('/').at(-1)!;
    if (isForm || path === 'weixinlogin') posts.push({ path, param, done, scene: reg.ui.loading });
  };
  return posts;
}

/** Those that are open, and what closes one. */
function collectDialogs() {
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
  return { dialogs, close };
}

/** A device with the game. Host, backend and player do at random what they can. */
class Device {
  private isCalm = false;
  private readonly fails: Fails = part => !this.isCalm && chance() < part;
  private readonly towns = structuredClone(homes);
  private readonly answers = answersOf(this.towns, this.fails);
  private readonly posts = collectPosts();
  private readonly open = collectDialogs();
  /** The last login that was answered, and the one that has led into a town. */
  private latest: Post | undefined;
  private joined: Post | undefined;
  /** Who plays, as he or the host has said. */
  private player = host.player;
  /** The server that he has chosen, and the one that the device remembers. */
  private picked: number | undefined;
  private ofDevice: number | undefined;
  /** Takes a login that the host tells twice. */
  private again: Told | null = null;

  constructor(
    private readonly kind: Kind,
    private readonly login: Login,
    private readonly log: string[],
  ) {
    Object.assign(reg.gameNetMgr, {
      connectGameServer: () => {
        this.joined = this.latest;
      },
      createWaitLoading: () => ({ destroy() {} }),
    });
    for (const [name, value] of Object.entries({ innerWidth: 375, innerHeight: 667, navigator: {}, location: {} }))
      vi.stubGlobal(name, value);
  }

  async openPage(): Promise<void> {
    const { kind, open, posts } = this;
    kind.install();
    reg.pageVars.importPageVars({ pf: kind.pf, appkey: '1' });
    await (kind.unused ? new SdkManager().use(kind.pf) : new SdkManager().init());
    host.asked = this.again = null;
    posts.length = open.dialogs.length = 0;
    this.player = host.player;
    await this.enter();
  }

  /** In the middle of a game its page is loaded anew, and whoever holds the device by then goes on. */
  reload(): Promise<void> {
    const account = { userName: globalThis.sdk!.getUid(), serverId: reg.front.curServer!.serverId };
    sessionStorage.setItem('renewal', JSON.stringify({ build: 'former', account }));
    host.player = this.kind.isTyped || chance() < 0.7 ? this.player : pick(people);
    this.log.push(`the page is loaded anew, before ${host.player}`);
    return this.openPage();
  }

  leave(): Promise<void> {
    this.log.push('he leaves');
    return this.enter();
  }

  /** Until he is led into a town, which must be his own. */
  async visit(): Promise<void> {
    for (let turn = 0; turn < PATIENCE && !this.joined; turn++) {
      this.isCalm = turn > TROUBLE;
      await pick(this.moves())();
      await settle();
    }
    const { player, towns } = this;
    const own = this.kind.isTyped ? (this.ofDevice ?? servers[0]!.serverId) : towns[player]!.at(-1);
    const { userName, serverId } = this.joined?.param ?? {};
    expect({ player: personOf(userName), serverId }).toEqual({ player, serverId: this.picked ?? own });
    towns[player] = [...towns[player]!.filter(id => id !== serverId), Number(serverId)];
  }

  private async enter(): Promise<void> {
    this.picked = this.joined = undefined;
    this.ofDevice = reg.front.getStaticUserData().lastServerId;
    reg.commonUi.runNewScene('register');
    await eventually(() => reg.ui.loading ?? Promise.reject());
    engine.step(0.03);
  }

  /** What can happen now. */
  private moves(): (() => unknown)[] {
    const { again, fails, login, posts } = this;
    const { asked } = host;
    const dialog = this.open.dialogs.at(-1);
    const isFree = !dialog && !reg.ui.serverWaitLay;
    const moves: (() => unknown)[] = [() => engine.step(0.4)];
    if (asked) moves.push(() => this.answerGame(asked));
    // Some hosts tell it twice.
    else if (again && fails(0.3)) moves.push(() => again(this.player));
    // Mostly it is the backend's turn.
    if (posts.length) moves.push(...Array(2).fill(() => this.answerPost()));
    if (dialog) moves.push(() => this.agree(dialog));
    const buttons = isFree ? ['loginBut', 'createNameBut'].filter(login.shows) : [];
    for (const name of buttons) moves.push(() => this.tap(name));
    if (buttons.includes('loginBut') && fails(0.15)) moves.push(() => this.chooseServer());
    // His host sends him out.
    if (fails(0.02)) moves.push(() => this.leave());
    return moves;
  }

  private answerGame(told: Told): void {
    const { kind } = this;
    const isOk = !this.fails(0.2);
    if (isOk && !kind.isFixed && chance() < 0.5) host.player = pick(people);
    if (isOk) this.player = host.player;
    this.log.push(`the host names ${isOk ? this.player : 'nobody'}`);
    host.asked = null;
    this.again = isOk && !kind.tellsOnce ? told : null;
    told(isOk ? this.player : null);
  }

  private async answerPost(): Promise<void> {
    const { posts } = this;
    const [post] = posts.splice(this.isCalm ? 0 : Math.floor(chance() * posts.length), 1);
    const { path, param, done, scene } = post!;
    const answer = this.fails(0.25) ? -1 : this.answers[path]!(param, personOf(param['userName']));
    this.log.push(`${path} ${JSON.stringify(param)}: ${JSON.stringify(answer)}`);
    if (path === 'login' || path === 'reName') this.latest = post;
    done(answer === -1 ? -1 : JSON.stringify(answer));
    // The queue opens before he can tap again.
    if ('data' in Object(answer) && scene === reg.ui.loading)
      await eventually(() => reg.ui.serverWaitLay ?? Promise.reject());
  }

  private tap(name: string): Promise<void> {
    this.log.push(`he taps ${name}`);
    if (this.kind.isTyped && name === 'loginBut') {
      this.player = pick(people);
      this.login.type('loginName', this.player);
    }
    return this.login.tap(name);
  }

  private chooseServer(): void {
    this.picked = pick(servers).serverId;
    this.log.push(`he picks ${this.picked}`);
    reg.ui.loading!.selectServerById(this.picked);
  }

  private agree(dialog: DialogOptions): void {
    this.log.push(`he agrees: ${dialog.content}`);
    dialog.rightData?.fun?.(new Node());
    this.open.close(dialog);
  }
}

/** He comes to a new device, and then he or another one comes back to it. */
async function play(kind: Kind, log: string[]): Promise<void> {
  host.asked = null;
  host.player = pick(people);
  const login = await openLogin({}, chance() < 0.5 ? { lastServerId: pick(servers).serverId } : {});
  log.push('a new page');
  const device = new Device(kind, login, log);
  await device.openPage();
  await device.visit();
  for (let more = 1; more < VISITS; more++) {
    await pick([() => device.leave(), () => device.reload()])();
    await device.visit();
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
