import type { RawData, WebSocket } from 'ws';
import { complain } from '../src/core/complain';
import { guard } from '../src/core/guard';
import type { Fault } from './faults';
import type { GameServer } from './GameServer';
import { Hearing } from './Hearing';
import type { Player } from './player';
import { followUp } from './progress';
import {
  blank,
  frameFor,
  type Message,
  type MessageName,
  messageOf,
  type Reply,
  readRequest,
  replyBody,
  replyFrame,
} from './protocol';
import { Refusal, refusals } from './refusals';
import { handlers } from './requests';

/** Milliseconds: who was silent between two looks is gone, and so is who hasn't logged in by the first. */
const LOOK_EVERY = 30_000;
/** Bytes. Who asks and never reads must not fill the memory. */
const MOST_UNREAD = 4 * 2 ** 20;
/** Frames of one connection that wait for their turn, whatever they are. No client has so many. */
const MOST_WAITING = 200;

/** What has come; null is nothing to be answered. */
type Asked = ReturnType<typeof readRequest> | null;

/** One connection, and the player behind it once he has logged in. */
export class Session {
  private loggedIn: Player | null = null;
  /** What must reach the player behind the answer that is being made. */
  private later: (() => void)[] = [];
  /** Answers that wait until they are kept, and the news since then, which an older answer would undo. */
  private readonly outbox: { isDue: boolean; send(): void }[] = [];
  /** An answer that waits for the next one to overtake it. */
  private held: Uint8Array | null = null;
  /** Something came since the last look. */
  private isAwake = true;
  /** Not read yet: a long frame takes its time, and everybody else's. */
  private readonly waiting: (() => Asked)[] = [];
  private readonly hearing = new Hearing();

  constructor(
    readonly game: GameServer,
    private readonly socket: WebSocket,
    /** What he showed at the door. */
    readonly ticket: string,
  ) {
    socket.on('message', data => {
      this.hearing.speak();
      this.receive(() => this.read(data));
    });
    for (const sign of ['ping', 'pong']) socket.on(sign, () => this.receive(() => null));
    socket.on('pong', data => this.hearing.pong(Number(data)));
    const watch = setInterval(() => this.look(), LOOK_EVERY).unref();
    socket.on('close', () => {
      clearInterval(watch);
      this.hearing.end();
      if (!this.waiting.length) game.leave(this);
    });
    socket.on('error', noteNonsense);
  }

  get player(): Player {
    if (!this.loggedIn) throw new Error('nobody has logged in');
    return this.loggedIn;
  }

  get isLoggedIn(): boolean {
    return this.loggedIn !== null;
  }

  /** His client has heard that he is in, and gets the state. What came before would only confuse it. */
  private get isInTown(): boolean {
    return this.loggedIn !== null && this.game.online(this.loggedIn.playerId) === this;
  }

  enter(player: Player): void {
    this.loggedIn = player;
    // His client hears nothing of the town before its answer.
    this.afterwards(() => {
      // He may have left meanwhile.
      if (this.socket.readyState !== this.socket.CLOSED) this.game.enter(this);
    });
  }

  push<M extends MessageName>(name: M, record: Reply<M>): void {
    if (this.isInTown) this.pass(messageOf(name), replyBody(messageOf(name), record as object));
  }

  /** A push that is written down already, as for many at once. */
  pass(message: Message, body?: Uint8Array): void {
    const frame = frameFor(this.player.playerId, message, body);
    this.sendInTurn(() => this.send(frame));
  }

  afterwards(work: () => void): void {
    this.later.push(work);
  }

  /** For news that must not be lost with the line. Call it after the push that brings them. */
  whenHeard(done: () => void): void {
    const ping = this.hearing.await(done);
    this.sendInTurn(() => this.socket.ping(String(ping)));
    if (this.hearing.isGivenUp) this.socket.terminate();
  }

  /** With one of the `closeCode`s the player learns why. */
  close(code?: number): void {
    this.waiting.length = 0;
    this.socket.close(code);
  }

  private look(): void {
    if (!this.isAwake || !this.isLoggedIn) this.socket.terminate();
    this.isAwake = false;
    this.socket.ping();
  }

  private receive(read: () => Asked): void {
    // Whoever was sent away is not heard any more: his successor would learn nothing of what he does.
    if (this.socket.readyState !== this.socket.OPEN) return;
    this.isAwake = true;
    this.waiting.push(read);
    if (this.waiting.length === 1) setImmediate(() => this.takeTurn());
    if (this.waiting.length <= MOST_WAITING) return;
    this.waiting.length = 0;
    this.socket.terminate();
  }

  /** A client that sends nonsense costs nobody anything: the frame is dropped, the session goes on. */
  private read(data: RawData): Asked {
    try {
      return readRequest(new Uint8Array(data as Buffer));
    } catch (error) {
      noteNonsense(error);
      return null;
    }
  }

  /** One request, and then it is the others' turn, however many have come at once. Who leaves is heard to the end. */
  private takeTurn(): void {
    const next = this.waiting[0]?.();
    if (next && (this.isLoggedIn || next.message.name === 'M_ID_LOGIN')) {
      guard(() => this.answer(next.message, next.request));
    }
    this.waiting.shift();
    if (this.waiting.length) setImmediate(() => this.takeTurn());
    else if (this.socket.readyState === this.socket.CLOSED) this.game.leave(this);
  }

  private answer(message: Message, request: object): void {
    this.hearing.ask(message.name);
    const fault = this.game.faults.take(message.name);
    const refused = typeof fault === 'object' && 'refuse' in fault;
    const answer = refused ? { ret: fault.refuse } : this.handle(message, request);
    // News that overtook the state would be old in it, and never be announced.
    if (this.isInTown) guard(() => followUp(this));
    if (this.loggedIn) this.game.players.keep(this.loggedIn);
    const later = this.later.splice(0);
    // As things stand now: by the time they are kept, the next request may have changed them.
    const frame = message.reply && answerFrame(message, request, answer, this.loggedIn?.playerId ?? 0);
    const finish = () => {
      if (frame) this.deliver(frame, fault);
      for (const work of later) work();
    };
    this.sendWhenKept(() => {
      if (typeof fault === 'object' && 'after' in fault) fault.after.then(finish);
      else finish();
    });
  }

  /** Nobody hears of what a crash could still undo. Whatever is sent meanwhile waits behind it. */
  private sendWhenKept(send: () => void): void {
    const turn = { isDue: false, send };
    this.outbox.push(turn);
    this.game.store.whenKept(() => {
      turn.isDue = true;
      while (this.outbox[0]?.isDue) guard(this.outbox.shift()!.send);
    });
  }

  private sendInTurn(send: () => void): void {
    if (this.outbox.length) this.outbox.push({ isDue: true, send });
    else send();
  }

  private handle(message: Message, request: object): object {
    try {
      const handler = handlers[message.name];
      if (!handler) throw new Refusal(refusals.notOpen);
      return handler(this, request) ?? {};
    } catch (error) {
      if (!(error instanceof Refusal)) console.error(error);
      const { ret, news, correct } = error instanceof Refusal ? error : new Refusal(refusals.failed);
      if (correct) this.afterwards(() => correct(this));
      return message.reply?.type.fields['ret'] ? { ...news, ret } : {};
    }
  }

  private deliver(frame: Uint8Array, fault?: Fault): void {
    if (fault === 'silence') return;
    if (fault === 'drop') {
      this.socket.terminate();
      return;
    }
    const overtaken = this.held;
    this.held = fault === 'swap' ? frame : null;
    if (fault !== 'swap') this.send(fault === 'truncate' ? frame.subarray(0, -1) : frame);
    if (fault === 'twice') this.send(frame);
    if (overtaken) this.send(overtaken);
  }

  private send(frame: Uint8Array): void {
    if (this.socket.readyState !== this.socket.OPEN) return;
    if (this.socket.bufferedAmount > MOST_UNREAD) this.socket.terminate();
    else this.socket.send(frame);
  }
}

/** Once is enough: whoever sends it without end would fill the disk with the log. */
const noteNonsense = (error: unknown) => complain('game server: dropped what a client has sent:', String(error));

/** Frames can bring numbers that are too great to be exact, and no record holds those. */
const isSayable = (value: unknown) => value !== null && (typeof value !== 'number' || Number.isSafeInteger(value));

/** What the handler left open is filled in: boards and lists name what was asked for, the rest stays empty. */
function answerFrame(message: Message, request: object, answer: object, playerId: number): Uint8Array {
  const reply = message.reply!.type;
  const asked = message.request?.type.fields;
  const echo = Object.entries(request).filter(
    ([name, value]) =>
      isSayable(value) && reply.fields[name]?.type === asked?.[name]?.type && !reply.fields[name]?.repeated,
  );
  return replyFrame(message, { ...blank(reply), ...Object.fromEntries(echo), ...answer }, playerId);
}
