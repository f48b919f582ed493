import { setImmediate as turn } from 'node:timers/promises';
import { register } from '../../server/accounts';
import type { Player } from '../../server/player';
import { type Served, serve } from '../../server/serve';
import { CommonTime } from '../../src/core/CommonTime';
import { reg } from '../../src/core/registry';
import { Button, engine, type Node, TouchEvt, type Vec2 } from '../../src/engine';
import type { MessageId } from '../../src/net/messages';
import { QVPlatform } from '../../src/platform/QVPlatform';
import { missing } from '../../src/ui/bind';
import { CommonUi } from '../../src/ui/CommonUi';
import { isAtEase } from '../../src/ui/common/announcements';
import { logIn, logOut } from '../../tests/client';
import { bindGame, type Noted } from '../../tests/game';
import { COVERS, find, findAll, shown, textOf } from '../../tests/sight';
import { differences } from './differences';

/** Milliseconds of the real clock after which nothing more is expected. */
const PATIENCE = 2000;
/** Seconds that a fight may take. */
const LONGEST = 600;
/** Seconds between two frames: as long as the engine allows. */
const FRAME = 0.2;

/** What went wrong, each with its day and the habit in which it did. */
class Findings {
  readonly refused: string[] = [];
  readonly unanswered: string[] = [];
  readonly errors: string[] = [];
  readonly differences: string[] = [];
  /** Deeds that tasks ask for and that never counted. */
  uncounted: string[] = [];
}

/** The client's own code and the server in one process, with a clock that only goes when somebody plays. */
export class Game {
  readonly found = new Findings();
  /** What the player is doing, for the findings. */
  doing = '';
  player!: Player;
  /** How often each request was made. */
  readonly asked: Record<string, number> = {};
  private served!: Served;
  private noted!: Noted;
  private readonly waiting = new Map<object, string>();
  private known = new Set<string>();
  private clock = 0;
  private loading = 0;

  async start(begin: string): Promise<void> {
    this.clock = new Date(begin).getTime();
    // Server times are whole seconds: between them both sides would be a second's income apart.
    Date.now = () => 1000 * Math.floor(this.clock / 1000);
    // The client would go by the page's clock, which knows of no leap.
    CommonTime.getServerNanoTime = Date.now;
    this.served = await serve();
    // The town lives in the leaps. Else it would hang on the speed of this machine what others do while he is busy.
    clearInterval(this.served.game['pulse']);
    this.player = register(this.served.game, { userName: 'eager', serverId: 1 });
    this.player.playerName = '勤快掌柜';
    const saved = new Map<string, string>();
    const localStorage = {
      getItem: (key: string) => saved.get(key) ?? null,
      setItem: (key: string, value: string) => saved.set(key, value),
    };
    // What is sold is paid for by command, as on the page for tests; a text is answered, and reports go nowhere.
    const channel = new QVPlatform();
    const answering: Record<string | symbol, unknown> = {
      payStart: channel.payStart.bind(channel),
      msgSecCheck: channel.msgSecCheck.bind(channel),
    };
    const sdk = new Proxy({}, { get: (_, name) => answering[name] ?? (() => {}) });
    Object.assign(globalThis, { localStorage, sdk });
    this.noted = bindGame(this.served.port);
    globalThis.reportError = error => this.noted.errors.push(error);
    this.countLoads();
    Object.assign(reg.config, { isEscapeNoviceGuide: true, isLog: false });
    reg.commonUi.runNewScene = () => {};
    // There is no page to copy in.
    reg.tool.copyClipboard = () => {};
    reg.game.clearCacheData = () => {
      reg.userMgr.setDataNull();
      reg.data.setDataNull();
      reg.ngm.clearData();
    };
    this.watch();
  }

  async close(): Promise<void> {
    logOut();
    await this.served.close();
  }

  /** In seconds. */
  get now(): number {
    return Math.floor(this.clock / 1000);
  }

  /** The home screen stands when this returns. */
  async logIn(): Promise<void> {
    await logIn(this.served.port, this.player.playerId);
    await this.enterTown();
  }

  /** The server drops him, and he asks for a new connection. */
  async loseLine(): Promise<void> {
    this.doing = 'lost connection';
    this.served.game.online(this.player.playerId)?.close();
    // Until it hears of it, his page may still ask for something.
    while (reg.net.connected) await turn();
    this.waiting.clear();
    await this.until('dialogLay');
    const isBack = new Promise<void>(done => {
      reg.net.resvMsg = { ...reg.net.resvMsg, smInitDataEnd: () => done() };
    });
    this.touch('rightBut');
    await isBack;
    await this.enterTown();
    await this.compare();
  }

  private async enterTown(): Promise<void> {
    await new Promise<void>(launched => engine.loadScene('MainScene', launched));
    await this.pass(2);
  }

  /** Before the clock leaps the server must know: else he would have earned with the page open. */
  async logOut(): Promise<void> {
    logOut();
    this.waiting.clear();
    while (this.served.game.online(this.player.playerId)) await turn();
  }

  /** Plays on for so many seconds, frame by frame. */
  async pass(seconds: number): Promise<void> {
    for (let left = seconds; left > 0.01; left -= FRAME) {
      this.clock += FRAME * 1000;
      this.frame();
    }
    await this.settle();
  }

  /** The clock leaps; the page stays open if it was. */
  async leap(seconds: number): Promise<void> {
    this.clock += seconds * 1000;
    this.served.game.advance(0);
    await this.settle();
    await this.pass(2);
  }

  /** Until all is answered and loaded. */
  async settle(frame = FRAME): Promise<void> {
    const end = performance.now() + PATIENCE;
    for (let quiet = 0; quiet < 2; quiet++) {
      await turn();
      this.frame(frame);
      if (!this.waiting.size && !this.loading && !isCovered()) continue;
      quiet = 0;
      if (performance.now() < end) continue;
      for (const request of this.waiting.values()) this.note('unanswered', request);
      this.waiting.clear();
      if (isCovered()) this.note('errors', `${CommonUi.getLastLayer()?.name} does not go away`);
      return;
    }
    for (const error of this.noted.errors.splice(0)) this.note('errors', trace(error));
    for (const name of missing) this.note('errors', `no node ${name}`);
    missing.clear();
  }

  /** Opens a screen and waits until it stands. */
  async open(show: () => void): Promise<void> {
    show();
    await this.settle();
  }

  /** Taps what has that name or text. False when it isn't in sight or can't be pressed. */
  async press(name: string): Promise<boolean> {
    const isPressed = this.touch(name);
    await this.settle();
    return isPressed;
  }

  /** The same without waiting for what comes of it. */
  touch(name: string): boolean {
    const node = this.pressable(name);
    if (!node) return false;
    const button = buttonOf(node);
    if (button) this.tap(button);
    else this.finger(node.worldPosition);
    return true;
  }

  async poke(button: Node): Promise<void> {
    this.tap(button);
    await this.settle();
  }

  protected pressable = (name: string): Node | undefined => findAll(name).find(isPressable);

  tap(button: Node): void {
    button.emit(button.get(Button) ? 'click' : 'touchend', new TouchEvt('click', button, ORIGIN, ORIGIN));
  }

  /** Lists take touches for their rows. */
  private finger(point: Vec2): void {
    for (const gesture of ['touchstart', 'touchend'] as const) {
      engine.touch(gesture, point);
      this.frame();
    }
  }

  /** As often as it can be pressed, up to so many times. */
  async pressAll(name: string, most = 20): Promise<number> {
    let times = 0;
    while (times < most && (await this.press(name))) times++;
    return times;
  }

  sees = (name: string): boolean => find(name) !== undefined;

  /** Plays on until something is in sight; what takes longer than a fight never comes. */
  async until(name: string): Promise<void> {
    for (let seconds = 0; seconds < LONGEST && !this.sees(name); seconds++) await this.pass(1);
    if (!this.sees(name)) this.note('errors', `no ${name}, but ${this.sight}`);
  }

  /** Closes the topmost screen, but not the town or its tabs. */
  async back(): Promise<void> {
    if (!isAtEase()) CommonUi.getLastLayer()?.destroy();
    await this.settle();
  }

  /** What is readable on the screen, for those who write habits. */
  get sight(): string {
    return [...shown(CommonUi.getLastLayer())]
      .map(node => textOf(node) || node.name)
      .reverse()
      .join(' ');
  }

  /** Back to the town. */
  async home(): Promise<void> {
    CommonUi.setAllLayDestroy();
    reg.ui.main?.updateLayByState(reg.enum.mainButType.BUILD);
    await this.settle();
  }

  /** What he can't do any further is a finding, too. */
  async guarded(work: () => Promise<unknown>): Promise<void> {
    try {
      await work();
    } catch (error) {
      this.note('errors', `${trace(error)}, at ${this.sight}`);
    }
  }

  /** What both sides hold must be the same. */
  async compare(): Promise<void> {
    const look = () => [...differences(this.player, this.served.game.now())];
    const isNews = (line: string) => !this.known.has(line);
    let found = look();
    // The latest news may still be on its way.
    if (found.some(isNews)) {
      await this.settle();
      found = look();
    }
    // One that stays is one finding.
    for (const line of found.filter(isNews)) this.note('differences', line);
    this.known = new Set(found);
  }

  private note(kind: keyof Findings, what: string): void {
    this.found[kind].push(`${this.doing}: ${what}`);
  }

  protected frame(seconds = FRAME): void {
    CommonUi.update();
    engine.step(seconds);
  }

  private countLoads(): void {
    const { assets } = engine;
    const load = assets.load.bind(assets);
    assets.load = (path, kind, done) => {
      this.loading++;
      load(path, kind, (error, asset) => {
        this.loading--;
        done(error, asset);
      });
    };
  }

  /** Every request is counted, and what becomes of it. */
  private watch(): void {
    const { net, pb } = reg;
    const names = new Map<unknown, string>(Object.entries(pb).map(([name, id]) => [id, name]));
    const send = net.sendPbMsg.bind(net) as (...args: unknown[]) => boolean;
    net.sendPbMsg = ((id: MessageId, body: object, done?: (reply: object) => void, cover?: number) => {
      // This clock goes in leaps: an answer that comes behind one would set the client's a second back. Only a new line
      // needs one.
      if (id === pb.M_ID_PING && reg.ui.main && reg.time.isSure) return true;
      const { smMethod, smMsgId } = pb.cmdList[id]!;
      const request = {};
      const name = names.get(id)!;
      const told = `${name} ${JSON.stringify(body ?? {})}`;
      const push = (reply: object) => {
        const handler = net.resvMsg[pb.resvCmdList[smMsgId]!.record] as ((reply: object) => void) | undefined;
        handler?.(reply);
      };
      const answered = (reply: { ret?: number }) => {
        this.waiting.delete(request);
        if (reply.ret)
          this.note('refused', `${told} with ${reply.ret} ${reg.db.ErrorCodeDB[reply.ret]?.errorMessages}`);
        (done ?? push)(reply);
      };
      this.asked[name] = (this.asked[name] ?? 0) + 1;
      const isSent = send(id, body, answered, cover);
      if (isSent && smMethod) this.waiting.set(request, told);
      return isSent;
    }) as typeof net.sendPbMsg;
  }
}

const trace = (error: unknown) =>
  error instanceof Error ? String(error.stack).split('\n').slice(0, 4).join(' ') : String(error);

/** Of a list's many buttons, those of the rows that have nothing to give are off. */
const isPressable = (node: Node) => buttonOf(node)?.get(Button)?.interactable !== false;

const ORIGIN = { x: 0, y: 0 };
const isCovered = () => COVERS.includes(CommonUi.getLastLayer()?.name ?? '');

/** The node itself, or what its text stands on. */
export function buttonOf(node: Node): Node | null {
  for (const at of [node, node.parent, node.parent?.parent]) if (at?.get(Button)) return at;
  return node.events.has('touchend') ? node : null;
}
