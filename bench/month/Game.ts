import { setImmediate as turn } from 'node:timers/promises';
import { register } from '../../server/accounts';
import { bookGold } from '../../server/earnings';
import type { Player } from '../../server/player';
import { type Served, serve } from '../../server/serve';
import { reg } from '../../src/core/registry';
import { Button, engine, type Node, TouchEvt } from '../../src/engine';
import { ownMansion } from '../../src/home/town/GoldTaps';
import type { MessageId } from '../../src/net/messages';
import { missing } from '../../src/ui/bind';
import { CommonUi } from '../../src/ui/CommonUi';
import { logIn, logOut } from '../../tests/client';
import { bindGame, type Noted } from '../../tests/game';
import { find, shown } from '../../tests/sight';

/** Milliseconds of the real clock after which nothing more is expected. */
const PATIENCE = 2000;
/** Seconds between two frames: as long as the engine allows. */
const FRAME = 0.2;

/** What went wrong, each with its day and the habit in which it did. */
export class Findings {
  readonly refused: string[] = [];
  readonly unanswered: string[] = [];
  readonly errors: string[] = [];
  readonly differences: string[] = [];
}

/** The client's own code and the server in one process, with a clock that only goes when somebody plays. */
export class Game {
  readonly found = new Findings();
  /** What the player is doing, for the findings. */
  doing = '';
  player!: Player;
  private served!: Served;
  private noted!: Noted;
  /** How often each request was made. */
  readonly asked: Record<string, number> = {};
  private readonly waiting = new Map<object, string>();
  private clock = 0;

  async start(begin: string): Promise<void> {
    this.clock = new Date(begin).getTime();
    // Server times are whole seconds: between them both sides would be a second's income apart.
    Date.now = () => 1000 * Math.floor(this.clock / 1000);
    this.served = await serve();
    this.player = register(this.served.game, { userName: 'eager', serverId: 1 });
    this.player.playerName = '勤快掌柜';
    const saved = new Map<string, string>();
    const localStorage = {
      getItem: (key: string) => saved.get(key) ?? null,
      setItem: (key: string, value: string) => saved.set(key, value),
    };
    Object.assign(globalThis, { localStorage });
    this.noted = bindGame(this.served.port);
    Object.assign(reg.config, { isEscapeNoviceGuide: true, isLog: false });
    reg.commonUi.runNewScene = () => {};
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
    await new Promise<void>(launched => engine.loadScene('MainScene', launched));
    await this.pass(2);
  }

  logOut(): void {
    logOut();
    this.waiting.clear();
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
  async settle(): Promise<void> {
    const end = performance.now() + PATIENCE;
    for (let quiet = 0; quiet < 3; quiet++) {
      await turn();
      this.frame();
      if (!this.waiting.size && !isCovered()) continue;
      quiet = 0;
      if (performance.now() < end) continue;
      for (const request of this.waiting.values()) this.note('unanswered', request);
      this.waiting.clear();
      if (isCovered()) this.note('errors', `${CommonUi.getLastLayer()?.name} does not go away`);
      return;
    }
    for (const error of this.noted.errors.splice(0)) {
      this.note(
        'errors',
        error instanceof Error ? String(error.stack).split('\n').slice(0, 4).join(' ') : String(error),
      );
    }
    for (const name of missing) this.note('errors', `no node ${name}`);
    missing.clear();
  }

  /** Opens a screen and waits until it stands. */
  async open(show: () => void): Promise<void> {
    show();
    await this.settle();
    await this.pass(0.4);
  }

  /** Taps a button by its name or text. False when it isn't in sight or can't be pressed. */
  async press(name: string): Promise<boolean> {
    const isPressed = this.touch(name);
    await this.settle();
    return isPressed;
  }

  /** The same without waiting for what comes of it. */
  touch(name: string): boolean {
    const node = find(name);
    const button = node && tappable(node);
    if (!button) return false;
    button.emit(button.get(Button) ? 'click' : 'touchend', new TouchEvt('click', button, ORIGIN, ORIGIN));
    return true;
  }

  /** As often as it can be pressed, up to so many times. */
  async pressAll(name: string, most = 20): Promise<number> {
    let times = 0;
    while (times < most && (await this.press(name))) times++;
    return times;
  }

  /** What is readable on the screen, for those who write habits. */
  get sight(): string {
    return [...shown(CommonUi.getLastLayer())]
      .map(({ name }) => name)
      .reverse()
      .join(' ');
  }

  /** Back to the town. */
  async home(): Promise<void> {
    CommonUi.setAllLayDestroy();
    reg.ui.main?.updateLayByState(reg.enum.mainButType.BUILD);
    await this.settle();
  }

  /** What both sides hold must be the same. */
  async compare(): Promise<void> {
    await this.settle();
    const { userMgr, arith } = reg;
    const { player } = this;
    const now = this.served.game.now();
    bookGold(player, now);
    const { autoClickTimes = 0, addGoldSpeed = 0 } = ownMansion() ?? {};
    const speed = arith.add(userMgr.goldSpeed, arith.mul(autoClickTimes, addGoldSpeed));
    const gold = arith.add(userMgr.gold, arith.mul(speed, now - userMgr.goldSyncTime));
    this.same('gold', gold, player.gold);
    this.same('gold speed', userMgr.goldSpeed, player.goldSpeed);
    for (const field of BALANCES) this.same(field, String(userMgr[field]), String(player[field]));
    const goods = Object.values(userMgr.backPackDatas);
    this.same(
      'goods',
      goods.map(({ itemType, num }) => [itemType, num]),
      player.items.map(({ itemType, num }) => [itemType, num]),
    );
    this.same('talents', Object.values(userMgr.talentList ?? {}), player.talents);
    this.same('cars', Object.values(userMgr.vehicleList ?? {}), player.vehicles);
  }

  private same(what: string, client: unknown, server: unknown): void {
    const fields = Object.keys((Array.isArray(server) && server[0]) || {});
    const told = (entry: object) => JSON.stringify(fields.map(field => [field, Reflect.get(entry, field) ?? null]));
    const [mine, theirs] = [client, server].map(value => (Array.isArray(value) ? value.map(told) : [String(value)]));
    const mineOnly = mine!.filter(one => !theirs!.includes(one));
    const theirsOnly = theirs!.filter(one => !mine!.includes(one));
    if (mineOnly.length || theirsOnly.length) {
      this.note('differences', `${what}: client ${mineOnly.slice(0, 2)} server ${theirsOnly.slice(0, 2)}`);
    }
  }

  private note(kind: keyof Findings, what: string): void {
    this.found[kind].push(`${this.doing}: ${what}`);
  }

  private frame(): void {
    CommonUi.update();
    engine.step(FRAME);
  }

  /** Every request is counted, and what becomes of it. */
  private watch(): void {
    const { net, pb } = reg;
    const names = new Map<unknown, string>(Object.entries(pb).map(([name, id]) => [id, name]));
    const send = net.sendPbMsg.bind(net) as (...args: unknown[]) => boolean;
    net.sendPbMsg = ((id: MessageId, body: object, done?: (reply: object) => void, cover?: number) => {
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

const BALANCES = [
  'diamond',
  'finance',
  'talentExp',
  'consortiumCurrency',
  'businessCoin',
  'curScore',
  'boxIntegral',
] as const;

const ORIGIN = { x: 0, y: 0 };
const COVERS = ['uiloading', 'waitLoading'];
const isCovered = () => COVERS.includes(CommonUi.getLastLayer()?.name ?? '');

/** The button itself, or what it lies on. */
function tappable(node: Node): Node | null {
  for (let at: Node | null = node; at; at = at.parent) {
    const button = at.get(Button);
    if (button) return button.interactable ? at : null;
    if (at.events.has('touchend')) return at;
  }
  return null;
}
