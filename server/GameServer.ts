import type { IncomingMessage } from 'node:http';
import type { Duplex } from 'node:stream';
import { WebSocketServer } from 'ws';
import { DAY, HOUR, MINUTE } from '../src/core/CommonTime';
import { noticeType, serverStateType } from '../src/core/enums/home';
import { guard } from '../src/core/guard';
import { closeCode } from '../src/net/closeCode';
import { sum } from '../src/player/values';
import { Clock } from './Clock';
import { type Commons, openCommons } from './commons';
import { midnightsBetween, passTime } from './day';
import { Faults } from './faults';
import { features } from './feature';
import { partFromLost } from './lost';
import { type Notice, stopNotice, welcome } from './notice';
import { Population } from './people/Population';
import type { Player } from './player';
import { type MessageName, messageOf, type Reply, replyBody } from './protocol';
import { Session } from './Session';
import { markSeen } from './state';
import { Players } from './store/Players';
import { LOOK_EVERY, Store } from './store/Store';
import { keepLatest, keepOthers, type Line, partTalks } from './talks';
import { sendLostRest } from './unclaimed';
import { isWelcome, ticketOf } from './web/gate';
import { turnAway } from './web/unkept';
import { reckonBy } from './world';

export interface GameServerOptions {
  /** Where the players and their world are kept; without it they end with the process. */
  folder?: string;
  /** What every client must send with its login. */
  socketPassword?: string;
}

/** Of the talk, and of the news: more than an hour, so that nobody repeats what was just said. */
const MOST_LINES = 200;
/** Ample for any request of the game. */
const MAX_FRAME = 16 * 1024;
/** Of one request. Browsers send it whole or in two; in thousands each takes as much time and memory as a request. */
const MOST_PIECES = 16;
/** Bytes that wait for all who don't read them: accounts cost nothing, and a thousand of them would fill the memory. */
const MOST_UNREAD = 128 * 2 ** 20;
/** Seconds without the server from which on the town has to catch up. */
const ABSENCE = 300;
/** So many midnights it recalls at most: the first end what players had begun, the last what is still in town. */
const [FIRST, LAST] = [15, 30];
/** The first and the last seconds of them, which it lives in such steps. */
const [GUESTS_COME, RECALLED, STRIDE] = [15 * MINUTE, HOUR, 20];
/** Seconds. */
const KEPT_EVERY = 10;
const strides = (since: number, until: number) =>
  Array.from({ length: Math.ceil((until - since) / STRIDE) }, (_, index) => since + index * STRIDE);

/** Seconds by which its clocks are behind the world's. */
const zoneAt = (time: number) => new Date(time * 1000).getTimezoneOffset() * MINUTE;

/** A small game world to play, build and test against. */
export class GameServer {
  readonly faults = new Faults();
  readonly players: Players;
  readonly store: Store;
  readonly socketPassword: string;
  /** The newest first. */
  readonly servers = [
    { serverId: 2, name: '铜沼新镇', state: serverStateType.OPEN },
    { serverId: 1, name: '老码头', state: serverStateType.OPEN },
  ];
  /** Shown in the login scene. */
  notice: Notice | null = welcome;
  /** Places before the next player who logs in; each look at the queue takes one away. `LOGIN_QUEUE=20 npm start` */
  loginQueue = Number(process.env['LOGIN_QUEUE'] ?? 0);

  /** The latest lines of the world's chat, with the news of the town. */
  readonly lines: Line[] = [];

  /** What belongs to nobody alone. */
  readonly commons: Commons;
  readonly population: Population;
  /** When players could come last, while the town catches up with the time since then. */
  offSince = Number.POSITIVE_INFINITY;
  private readonly pulse: NodeJS.Timeout;
  private readonly patrol: NodeJS.Timeout;
  private readonly sockets = new WebSocketServer({ noServer: true, maxPayload: MAX_FRAME, maxFragments: MOST_PIECES });
  private readonly sessions = new Map<number, Session>();
  private readonly clock: Clock;

  constructor({ folder, socketPassword = '' }: GameServerOptions = {}) {
    this.store = new Store(folder ?? null);
    this.players = new Players(this.store);
    this.socketPassword = socketPassword;
    this.population = new Population(this.store, () => this.now());
    const known = [...this.players.all, ...this.population.known];
    const latest = known.reduce((time, { lastSeen }) => Math.max(time, lastSeen), 0);
    this.clock = new Clock(latest, () => !this.sessions.size);
    reckonBy(() => this.now());
    partTalks(this.store);
    // What a damaged world has lost of them begins where it ended: else it would know of no midnight since then.
    this.commons = openCommons(this.store, latest || this.now());
    partFromLost(this, latest);
    this.store.save();
    // A world that nobody keeps is for tests, which begin in a quiet town.
    const isNew = folder && !latest;
    const { awake } = this.commons;
    // Who came or went behind the last tick has seen a midnight whose work isn't done yet.
    // A damaged world may know it as of days ago: to relive their midnights would end what has begun since.
    const isEarlier = awake.time + MINUTE < latest;
    awake.time = isNew ? 0 : Math.min(this.now(), isEarlier ? latest : awake.time);
    sendLostRest(this);
    this.catchUp();
    this.sockets.on('wsClientError', (_, socket) => turnAway(socket));
    this.pulse = setInterval(() => guard(() => this.wake()), 1000).unref();
    this.patrol = setInterval(() => this.store.patrol(), LOOK_EVERY).unref();
  }

  /** Server time in seconds. */
  now(): number {
    return this.clock.now();
  }

  /** Lets time pass for everything that the server counts, and for who is online. */
  advance(seconds: number): void {
    this.clock.shift += seconds;
    this.broadcast('M_ID_PING', { time: this.now() });
    this.tick();
  }

  /** Everybody in town, the made-up people too. */
  get people(): Player[] {
    return [...this.players.all.filter(player => player.playerName), ...this.population.all];
  }

  find(playerId: number): Player | undefined {
    const person = this.players.get(playerId) ?? this.population.get(playerId);
    return person?.playerName ? person : undefined;
  }

  /** The same to look at only, as for lists: whom `find` gives is written with the next answer, and they name a hundred. */
  look(playerId: number): Player | undefined {
    const person = this.players.look(playerId) ?? this.population.look(playerId);
    return person?.playerName ? person : undefined;
  }

  talk(line: Line): void {
    const isTalk = ({ type }: Line) => type === noticeType.WORLD_TALK;
    this.lines.push(line);
    keepOthers(this.lines, line);
    keepLatest(this.lines, MOST_LINES, other => isTalk(other) === isTalk(line));
    this.broadcast('M_ID_SYNC_WORLD_TALK', line);
  }

  upgrade(request: IncomingMessage, socket: Duplex, head: Buffer): void {
    if (!isWelcome(request)) {
      turnAway(socket, '403 Forbidden');
      return;
    }
    this.sockets.handleUpgrade(request, socket, head, connection => new Session(this, connection, ticketOf(request)));
  }

  /** Whoever logs in a second time ends his first session. */
  enter(session: Session): void {
    const { playerId } = session.player;
    const former = this.sessions.get(playerId);
    this.sessions.set(playerId, session);
    if (!former) return;
    markSeen(session.player, this.now());
    former.close(closeCode.ELSEWHERE);
  }

  leave(session: Session): void {
    if (!session.isLoggedIn || this.sessions.get(session.player.playerId) !== session) return;
    this.sessions.delete(session.player.playerId);
    markSeen(session.player, this.now());
    this.store.save();
  }

  /** Of all who are here. */
  get present(): Session[] {
    return [...this.sessions.values()];
  }

  online(playerId: number): Session | undefined {
    return this.sessions.get(playerId);
  }

  broadcast<M extends MessageName>(name: M, record: Reply<M>, sessions = this.present): void {
    if (!sessions.length) return;
    const message = messageOf(name);
    const body = replyBody(message, record as object);
    for (const session of sessions) session.pass(message, body);
  }

  /** Says whether there was anybody to hear it. */
  announceStop(seconds = 0): boolean {
    this.broadcast('M_ID_SERVER_STOP_NOTICE', { content: stopNotice(seconds, this.store.isKeeping) });
    return this.sessions.size > 0;
  }

  async close(): Promise<void> {
    clearInterval(this.pulse);
    clearInterval(this.patrol);
    for (const session of this.sessions.values()) this.leave(session);
    for (const socket of this.sockets.clients) socket.terminate();
    this.sockets.close();
    await this.store.close();
  }

  /** Those first for whom most waits. */
  private dropUnread(): void {
    const lines = [...this.sockets.clients].sort((a, b) => b.bufferedAmount - a.bufferedAmount);
    let unread = sum(lines.map(({ bufferedAmount }) => bufferedAmount));
    for (const line of lines) {
      if (unread <= MOST_UNREAD) return;
      unread -= line.bufferedAmount;
      line.terminate();
    }
  }

  /** The machine may have slept. Whoever was here then is told of the present only, and after days he comes anew. */
  private wake(): void {
    this.dropUnread();
    const slept = this.now() - this.commons.awake.time;
    if (slept > DAY) {
      const sleepers = this.present;
      this.sessions.clear();
      for (const session of sleepers) session.close();
    }
    if (!this.sessions.size) this.catchUp();
    // Or pages would add the time's gold once more to what they hear of it.
    if (slept > MINUTE) this.broadcast('M_ID_PING', { time: this.now() });
    this.tick();
  }

  /**
   * The town has lived also while the server was off. Guests came to whoever had just invited them, each midnight ended
   * what ends with its day, and whoever comes first finds what the last hour has left.
   */
  private catchUp(): void {
    const [now, { shift }, { time }] = [this.now(), this.clock, this.commons.awake];
    if (now < time + ABSENCE) return;
    const recalled = Math.max(time, now - RECALLED);
    const since = time || recalled;
    this.offSince = since;
    const deserted = Math.min(since + GUESTS_COME, recalled);
    const liveAt = (times: number[]) => {
      for (const time of times) {
        this.clock.shift = shift + time - now;
        this.tick(false);
      }
    };
    liveAt(strides(since, deserted));
    const midnights = midnightsBetween(deserted, recalled);
    liveAt([...midnights.slice(0, FIRST), ...midnights.slice(FIRST).slice(-LAST)]);
    // Nobody remembers what was said on those days.
    this.lines.length = 0;
    liveAt(strides(recalled, now));
    this.clock.shift = shift;
    this.offSince = Number.POSITIVE_INFINITY;
  }

  /** What happens without anybody asking for it. */
  private tick(isGrowing = true): void {
    this.clock.standStill(() => this.live(isGrowing));
  }

  private live(isGrowing: boolean): void {
    const now = this.now();
    const { awake } = this.commons;
    // Begun anew further to the east, the town has leapt over hours, and midnight may have been among them.
    const leapt = Math.max(0, (awake.zone ?? zoneAt(awake.time)) - zoneAt(awake.time));
    const since = awake.time - leapt;
    for (const session of this.sessions.values()) {
      guard(() => passTime(session, since));
      // What time brings to those who are here is kept soon, however many are not.
      if ((now + session.player.playerId) % KEPT_EVERY === 0) this.players.keep(session.player);
    }
    for (const feature of features) guard(() => feature.pulse?.(this, since));
    const act = (person: Player) => {
      for (const feature of features) guard(() => feature.act?.(this, person));
    };
    this.population.live(now - awake.time, act, isGrowing);
    awake.time = now;
    awake.zone = zoneAt(now);
  }
}
