/*
 * Runs a whole game server in the same process and talks to it over real WebSockets, mostly as
 * clients that misbehave: they don't read, don't answer pings, ask too much or leave at a bad
 * moment. A connection opens with a ticket, logs in and then sends raw frames, while the
 * expectations look straight into the server's game and player objects. Requests take effect some
 * turns of the event loop later, so results are awaited with `eventually`. Intervals stand still
 * until a case advances them.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { WebSocket } from 'ws';
import { prize } from '../assets/tables/ids';
import { HOUR } from '../src/core/CommonTime';
import { systemOpenId } from '../src/core/enums/home';
import { reg } from '../src/core/registry';
import { frameId, Stream } from '../src/net/Stream';
import { ATTRIBUTES } from '../src/player/profile';
import { eventually } from '../tests/eventually';
import { openLine, secondPlayer } from '../tests/secondPlayer';
import { register } from './accounts';
import { townNews } from './news';
import { establish } from './people/established';
import { blank, type MessageName, messageOf } from './protocol';
import { refusals } from './refusals';
import { type Served, serve } from './serve';
import { newTicket } from './web/gate';

/**
 * Milliseconds. A session looks after its client every 30 seconds, so two looks fit in.
 */
const MINUTE = 60_000;

// Just the intervals are faked: a session's look comes when a case advances the clock, while
// `setTimeout` and `setImmediate` stay real, and the server needs the latter to take its turns.
vi.useFakeTimers({ toFake: ['setInterval', 'clearInterval'] });

let served: Served;

beforeEach(async () => {
  served = await serve();
});
afterEach(() => served.close());

const enrol = () =>
  establish(register(served.game, { userName: 'rude', serverId: 1 }), '粗鲁的人', 14, served.game.now());

/**
 * Fields left out of `body` go as blanks, so a case names just those it is about. A message
 * without a request is sent as a bare header.
 */
function send(socket: WebSocket, name: MessageName, body = {}): void {
  const { id, request } = messageOf(name);
  const frame = new Stream().init(id, 0);
  if (request) frame.writePbBuff(request.encode({ ...blank(request.type), ...body }));
  socket.send(frame.parseSendData());
}

/** As it stands in a frame of the server. */
const idOf = (name: MessageName) => messageOf(name).id % 10_000;

/** Somebody who has logged in, and doesn't do what a client does. */
async function rudePlayer(player = enrol()): Promise<{
  playerId: number;
  socket: WebSocket;
  ask(name: MessageName, body?: object): void;
}> {
  const { game, port } = served;
  const { playerId } = player;
  // The player may still be online from an earlier connection. Waiting for just any session would
  // then end at once, with the old one, so the wait below rules out both nobody and the former.
  const former = game.online(playerId);
  // Without automatic pongs nothing the server wants confirmed counts as heard, and its pings
  // don't keep the line awake. A case that needs a pong sends it by hand.
  const socket = new WebSocket(`ws://localhost:${port}/${newTicket(player)}`, { autoPong: false });
  const ask = (name: MessageName, body?: object) => send(socket, name, body);
  await new Promise(open => socket.once('open', open));
  ask('M_ID_LOGIN', { playerId });
  await eventually(() => expect([undefined, former].includes(game.online(playerId))).toBe(false));
  return { playerId, socket, ask };
}

test('who asks and never reads is cut off before his answers fill the memory', async () => {
  const { playerId, socket, ask } = await rudePlayer();
  socket.pause();
  for (let times = 0; times < 15_000 && served.game.online(playerId); times++) {
    ask('M_ID_OTHER_PLAYER_INFO', { playerId, type: 2 });
    // Server and client share one thread. Without this pause nothing would be handled until the
    // loop is over, and its check of `online` could never change.
    if (times % 100 === 0) await new Promise(setImmediate);
  }
  await eventually(() => expect(Boolean(served.game.online(playerId))).toBe(false));
  socket.terminate();
});

test('many who ask and never read are cut off before they fill the memory together, and nobody else', async () => {
  const slow = await secondPlayer(served, '慢慢读的');
  const greedy = await Promise.all(Array.from({ length: 40 }, (_, index) => secondPlayer(served, `只问不读${index}`)));
  const sessionOf = ({ player }: typeof slow) => served.game.online(player.playerId);
  // Pretends that so many bytes wait on the server's side of the line, which spares the case from
  // really filling it.
  const leaveUnread = (one: typeof slow, bytes: number) =>
    vi.spyOn(sessionOf(one)!['socket'], 'bufferedAmount', 'get').mockReturnValue(bytes);
  leaveUnread(slow, 100_000);
  // Each stays below the 4,194,304 bytes a single session may leave unread, so it is the sum that
  // counts: 40 × 4,000,000 + 100,000 = 160,100,000.
  for (const one of greedy) leaveUnread(one, 4_000_000);
  vi.advanceTimersByTime(1000);
  // Seven have to go: 33 leave 132,100,000 bytes unread, 34 would leave 136,100,000. The slow
  // reader, with far less than the others, must stay.
  await eventually(() => expect(greedy.filter(sessionOf)).toHaveLength(33));
  expect(sessionOf(slow)).toBeDefined();
});

test('whoever logs in again on the same line is not told everything once more', async () => {
  const { ask, player } = await secondPlayer(served, '急性子');
  expect(await ask('M_ID_LOGIN', { playerId: player.playerId })).toMatchObject({ ret: refusals.notNow });
});

test('whoever opens one line after the other is told everything now and then only', async () => {
  const { game, port } = served;
  const player = enrol();
  const address = `localhost:${port}/${newTicket(player)}`;
  const comeIn = async () => {
    await openLine(address, player.playerId);
    return game.online(player.playerId);
  };
  const sessions = new Set();
  // The set holds each session once, so a login that leaves the former session in place adds
  // nothing. Fewer than 20 of 30 may therefore get a new one.
  for (let times = 0; times < 30; times++) sessions.add(await comeIn());
  expect(sessions.size).toBeLessThan(20);
  game.advance(60);
  expect(sessions.has(await comeIn())).toBe(false);
});

test('what happens behind an answer is told behind it, also while that waits to be kept', async () => {
  const { game } = served;
  const { socket, ask } = await rudePlayer();
  const heard: number[] = [];
  socket.on('message', data => heard.push(frameId(data as Buffer)));
  // The real `whenKept` takes the answer first, and then the talk is sent while that answer is
  // still in the outbox. The inner call reaches the original because the replacement serves one
  // call.
  vi.spyOn(game.store, 'whenKept').mockImplementationOnce(work => {
    game.store.whenKept(work);
    game.talk({ type: townNews.TRADE_WAR, content: '1', sendTime: game.now() });
  });
  ask('M_ID_UNION_RANK_LIST');
  await eventually(() => expect(heard).toContain(idOf('M_ID_UNION_RANK_LIST')));
  // Had the news not queued behind the waiting answer, it would have come first and the rank list
  // would be last.
  await eventually(() => expect(heard.at(-1)).toBe(idOf('M_ID_SYNC_WORLD_TALK')));
});

test('whoever pays without end and never hears what for fills neither the memory nor his mailbox', async () => {
  const player = enrol();
  const { playerId, ask } = await rudePlayer(player);
  // How many payments have gone through: the sum paid, divided by the price of the one article
  // bought here.
  const money = () => player.rechargeValue / reg.db.MallDB[1010]!.priceRMB;
  for (let paid = 100; paid < 1000 && served.game.online(playerId); paid += 100) {
    // A hundred at a time stays below the 200 frames that may wait, so it isn't the number of
    // requests that ends the session.
    for (let times = 0; times < 100; times++) ask('M_ID_SEND_WORLD_TALK', { content: '@pay 1010' });
    // Once the line is cut, the rest of the batch is lost and the count may never reach `paid`;
    // being offline ends the wait as well.
    await eventually(() => expect(money() === paid || !served.game.online(playerId)).toBe(true));
  }
  expect(served.game.online(playerId)).toBeUndefined();
  expect(money()).toBeGreaterThan(100);
  expect(player.receipts).toHaveLength(50);
  expect(player.letters.filter(({ title }) => title === '支付补偿')).toHaveLength(1);
});

test.each([
  ['told again when the page stood still until it ended', MINUTE, 1],
  ['not told again to whoever leaves at once', 0, 0],
])('what a payment has brought is %s', async (_, pause, untold) => {
  const player = Object.assign(enrol(), { hasFirstGift: true });
  const { playerId, socket, ask } = await rudePlayer(player);
  ask('M_ID_SEND_WORLD_TALK', { content: '@pay 1001' });
  // Answers the first ping with its own data and goes on when the pong has been written. Both
  // cases thus confirm the payment's line alike and differ just in the time until the close.
  await new Promise<void>(heard => socket.once('ping', ping => socket.pong(ping, undefined, () => heard())));
  const end = performance.now() + pause;
  // Stops the clock at the moment of leaving, a minute or nothing after the pong. The server reads
  // the same clock, as it runs in this process.
  vi.spyOn(performance, 'now').mockReturnValue(end);
  socket.close();
  await eventually(() => expect(served.game.online(playerId)).toBeUndefined());
  // Otherwise the stopped clock would stay for the cases that follow.
  vi.restoreAllMocks();
  expect(player.receipts).toHaveLength(untold);
});

test('what a payment has brought is told again to whoever gives up while his town loads', async () => {
  const player = Object.assign(enrol(), { receipts: [{ brought: prize({ diamonds: 60 }) }] });
  const { playerId, socket, ask } = await rudePlayer(player);
  socket.pong('1');
  const answered = new Promise<void>(done => {
    socket.on('message', data => frameId(data as Buffer) === idOf('M_ID_PING') && done());
  });
  // Frames keep their order on a line, so the answer to this shows that the pong before it has
  // arrived too. It must not count as having heard the receipt.
  ask('M_ID_PING');
  await answered;
  socket.close();
  await eventually(() => expect(served.game.online(playerId)).toBeUndefined());
  expect(player.receipts).toHaveLength(1);
});

test('what opened as the line broke opens once more, and brings its talent once', async () => {
  const player = Object.assign(register(served.game, { userName: 'rude', serverId: 1 }), { playerName: '粗鲁的人' });
  player.buildings = [{ buildingId: 200100, staffCount: 12, level: 1, talentIds: [] }];
  const { playerId, socket, ask } = await rudePlayer(player);
  const isGone = () => eventually(() => expect(served.game.online(playerId)).toBeUndefined());
  ask('M_ID_BOX_GETINFO');
  // Each system is one bit of the number, so this says that the talent system is open and no
  // other.
  await eventually(() => expect(player.systemOpenId).toBe(2 ** systemOpenId.SYSTEM_TALENT));
  socket.close();
  await isGone();
  // He may earn less by then.
  player.buildings = [];
  const opens = async () => {
    const line = await openLine(`localhost:${served.port}/${newTicket(player)}`, playerId);
    for (let times = 0; times < 2; times++) await line.ask('M_ID_BOX_GETINFO');
    line.leave();
    await isGone();
    const attributes = line.heard('M_ID_ATTRIUTE_ARR').flatMap(({ attrs }) => attrs ?? []);
    return attributes.some(({ key }) => ATTRIBUTES[key] === 'systemOpenId');
  };
  // The calls run one after the other. The first line is told again, since the broken one never
  // confirmed it; the second is told nothing, since the first did.
  expect([await opens(), await opens()]).toEqual([true, false]);
  expect([player.talents.length, player.items]).toEqual([1, []]);
});

test('whoever asks a lot at once lets others go first, and is sent away when it is too much', async () => {
  const { playerId, socket, ask } = await rudePlayer();
  const neighbour = await secondPlayer(served, '等着的人');
  let answers = 0;
  socket.on('message', () => answers++);
  // 150 are fewer than the 200 that may wait, so he isn't sent away yet. As each session handles
  // one request per turn, the neighbour is answered long before all of these are.
  for (let times = 0; times < 150; times++) ask('M_ID_PLAYER_RANK', { type: 1 });
  await neighbour.ask('M_ID_PING');
  expect(answers).toBeLessThan(20);
  // Now more than 200 wait: the session drops them all and cuts the line.
  for (let times = 0; times < 1000; times++) ask('M_ID_PING');
  await eventually(() => expect(Boolean(served.game.online(playerId))).toBe(false));
  expect(await neighbour.ask('M_ID_PING')).toMatchObject({ time: expect.any(Number) });
  neighbour.leave();
});

test('whoever names somebody by a number that no record holds gets an answer, and leaves no word in the log', async () => {
  const { socket } = await rudePlayer();
  const complaints = vi.spyOn(console, 'error').mockImplementation(() => {});
  const answers: number[] = [];
  socket.on('message', (frame: Buffer) => answers.push(frameId(frame)));
  const { id, request } = messageOf('M_ID_GET_RICH_PLAYER_DATA');
  const frame = new Stream().init(id, 0);
  // 2 ** 55 is beyond 2 ** 53 - 1, the greatest safe integer. Echoed into the answer like other
  // fields it could not be written, so `answerFrame` leaves it blank.
  frame.writePbBuff(request!.type.encode({ playerId: 2 ** 55 }).finish());
  socket.send(frame.parseSendData());
  await eventually(() => expect(answers).toContain(idOf('M_ID_GET_RICH_PLAYER_DATA')));
  expect(complaints).not.toHaveBeenCalled();
  complaints.mockRestore();
});

test('nonsense leaves one line in the log, from however many connections it comes', async () => {
  const log = vi.spyOn(console, 'warn').mockReturnValue();
  for (let times = 0; times < 5; times++) {
    const socket = new WebSocket(`ws://localhost:${served.port}/`);
    await new Promise(open => socket.once('open', open));
    socket.send('hello');
    socket.close();
    await new Promise(closed => socket.once('close', closed));
  }
  expect(log).toHaveBeenCalledOnce();
  log.mockRestore();
});

test('whoever sends a request in thousands of pieces is sent away before they fill the memory', async () => {
  const { playerId, socket } = await rudePlayer();
  // No piece ends the message, so the session gets no `message` event and its own limit on waiting
  // frames never applies.
  for (let pieces = 0; pieces < 100; pieces++) socket.send('x', { fin: false });
  await eventually(() => expect(Boolean(served.game.online(playerId))).toBe(false));
});

test('who is silent for a minute is gone', async () => {
  const { playerId, socket, ask } = await rudePlayer();
  vi.advanceTimersByTime(MINUTE / 2);
  const answered = new Promise<void>(done => {
    socket.on('message', data => frameId(data as Buffer) === idOf('M_ID_PING') && done());
  });
  ask('M_ID_PING');
  await answered;
  // The second look, after 60 seconds. The first had marked him as silent, and the request since
  // then has woken him; that is why its answer is awaited before the clock moves on.
  vi.advanceTimersByTime(MINUTE / 2);
  expect(served.game.online(playerId)).toBeDefined();
  // The third look, after 90 seconds: nothing has come since the second, not even a pong, so he is
  // cut off.
  vi.advanceTimersByTime(MINUTE / 2);
  await eventually(() => expect(Boolean(served.game.online(playerId))).toBe(false));
});

test('whoever asks before he has been told how he stands gets no more for his absence than others', async () => {
  const player = enrol();
  const { game } = served;
  const { gold, goldSpeed } = player;
  player.lastSeen = player.goldTime = game.now() - 100 * HOUR;
  let tell = () => {};
  const after = new Promise<void>(told => {
    tell = told;
  });
  // Holds back the login's answer until `tell` is called. `rudePlayer` won't do here, as it waits
  // until he is online, which comes after that answer.
  game.faults.plan('M_ID_LOGIN', { after });
  const socket = new WebSocket(`ws://localhost:${served.port}/${newTicket(player)}`);
  await new Promise(open => socket.once('open', open));
  send(socket, 'M_ID_LOGIN', { playerId: player.playerId });
  send(socket, 'M_ID_RECEV_GOLD', { recevNum: 1 });
  // The tap has been handled while he is logged in but not yet in town, which is the moment in
  // question.
  await eventually(() => expect(player.deeds.taps).toBe(1));
  tell();
  await eventually(() => expect(game.online(player.playerId)).toBeDefined());
  // He was away for 100 hours, and full pay for them would be four times this bound.
  expect(Number(player.gold) - Number(gold)).toBeLessThan(25 * HOUR * Number(goldSpeed));
  socket.terminate();
});

test('nothing goes to a client before the answer to its login, and what opens then is still announced', async () => {
  const player = enrol();
  player.systemOpenId = 0;
  const socket = new WebSocket(`ws://localhost:${served.port}/${newTicket(player)}`);
  const heard: number[] = [];
  socket.on('message', data => heard.push(frameId(data as Buffer)));
  await new Promise(open => socket.once('open', open));
  send(socket, 'M_ID_LOGIN', { playerId: player.playerId });
  send(socket, 'M_ID_PING');
  await eventually(() => expect(heard).toContain(idOf('M_ID_END')));
  expect(heard[0]).toBe(idOf('M_ID_LOGIN'));
  send(socket, 'M_ID_PING');
  // Counts just what came from the end of the login on. The first ping may have been handled
  // before he was in town, when nothing is announced, so the second has to bring it.
  await eventually(() => expect(heard.slice(heard.indexOf(idOf('M_ID_END')))).toContain(idOf('M_ID_ATTRIUTE_ARR')));
  socket.terminate();
});

test('whoever is refused for lack of gold learns how much he has', async () => {
  const player = enrol();
  const { socket, ask } = await rudePlayer(player);
  const heard: number[] = [];
  socket.on('message', data => heard.push(frameId(data as Buffer)));
  // Not even a second's income.
  Object.assign(player, { gold: '0', goldTime: served.game.now() + HOUR });
  ask('M_ID_HOUSE_LEVEL_UP');
  await eventually(() => expect(heard).toContain(idOf('M_ID_HOUSE_LEVEL_UP')));
  // His login has told him as well.
  const since = () => heard.slice(heard.indexOf(idOf('M_ID_HOUSE_LEVEL_UP')));
  // The correction is queued behind the refusal, so it is looked for from that answer on.
  await eventually(() => expect(since()).toContain(idOf('M_ID_SYNC_GOLD_SPEED')));
  socket.terminate();
});

test('whoever has logged in elsewhere does nothing more from here, even if he stays', async () => {
  const player = enrol();
  const { mansionLevel } = player;
  const here = await rudePlayer(player);
  // Unread, the server's farewell gets no reply, so this side stays open and can still send.
  here.socket.pause();
  const elsewhere = await rudePlayer(player);
  here.ask('M_ID_HOUSE_LEVEL_UP');
  // Nothing happening can't be awaited, so the request gets a tenth of a second of real time to do
  // harm.
  await new Promise(done => setTimeout(done, 100));
  expect(player.mansionLevel).toBe(mansionLevel);
  // The same request from the new line succeeds, so it was the old line that made the first one
  // fail, not a lack of gold.
  elsewhere.ask('M_ID_HOUSE_LEVEL_UP');
  await eventually(() => expect(player.mansionLevel).toBe(mansionLevel + 1));
  here.socket.terminate();
});
