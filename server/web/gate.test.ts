/*
 * Checks who may reach a game server and what its operator is told when somebody may not. Some
 * tests go through a running server, by WebSocket, fetch or a bare TCP line; others hand made-up
 * headers straight to isWelcome and needsSecureLine. Each test gets a new server, but the gate
 * module imported here stays the same for the whole file, with what it remembers of earlier
 * warnings. Tests that count or compare warnings for a reused host therefore load a fresh copy of
 * it.
 */
import { once } from 'node:events';
import { get, type IncomingMessage } from 'node:http';
import { connect, type Socket } from 'node:net';
import { PassThrough } from 'node:stream';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { WebSocket } from 'ws';
import type { smLogin } from '../../src/net/records';
import { frameBody, Stream } from '../../src/net/Stream';
import { register } from '../accounts';
import { blank, messageOf } from '../protocol';
import { refusals } from '../refusals';
import { type Served, serve } from '../serve';
import { isWelcome, needsSecureLine, newTicket } from './gate';

let served: Served;

beforeEach(async () => {
  served = await serve();
});
afterEach(() => served.close());

/**
 * Sets the name directly on the registered player, past the checks of reName. An empty second
 * argument gives a player who has not chosen a name yet.
 */
const enrol = (userName: string, playerName = userName) =>
  Object.assign(register(served.game, { userName, serverId: 1 }), { playerName });

/** Opens a socket, names a player, and gives the answer: a result code, or the status at the door. */
function knock(path: string, playerId: number, origin?: string): Promise<number> {
  const { id, request, reply } = messageOf('M_ID_LOGIN');
  const socket = new WebSocket(`ws://localhost:${served.port}/${path}`, { origin });
  const frame = new Stream().init(id, playerId);
  frame.writePbBuff(request!.encode({ ...blank(request!.type), playerId }));
  return new Promise((answer, fail) => {
    // With a listener for this event, ws leaves a refused handshake to it and raises no error, so
    // a 403 arrives as an answer and doesn't reject the promise.
    socket.on('unexpected-response', (_, { statusCode = 0 }) => answer(statusCode));
    socket.on('error', fail);
    socket.on('open', () => socket.send(frame.parseSendData()));
    socket.once('message', data => {
      answer((reply!.decode(frameBody(new Uint8Array(data as Buffer))) as smLogin).ret);
      socket.terminate();
    });
  });
}

test('nobody but the player himself gets in', async () => {
  const [me, other] = [enrol('me'), enrol('other')];
  // The order matters: a second ticket for the same player puts the first out of use, which is
  // what the "old" case relies on.
  const old = newTicket(me);
  const ticket = newTicket(me);
  const others = newTicket(other);
  // The screen that asks for a name opens no socket before it has one.
  const nameless = enrol('new', '');
  const { playerId } = me;
  // The knocks run one after another. "again" uses the same ticket as "own", so a ticket has to
  // survive its first use. The two 403s are HTTP statuses from before the socket opens; the other
  // numbers are the ret of a login reply.
  const host = `localhost:${served.port}`;
  const results = {
    own: await knock(ticket, playerId),
    again: await knock(ticket, playerId, `http://${host}`),
    throughSecureHost: await knock(`${ticket}/ws`, playerId, 'http://localhost:8080'),
    none: await knock('', playerId),
    old: await knock(old, playerId),
    others: await knock(others, playerId),
    nobody: await knock(ticket, 1),
    nameless: await knock(newTicket(nameless), nameless.playerId),
    otherSite: await knock(ticket, playerId, 'https://elsewhere.example'),
    frameWithoutName: await knock(ticket, playerId, 'null'),
  };
  const { unknownPlayer, loggedInElsewhere } = refusals;
  expect(results).toEqual({
    own: 0,
    again: 0,
    throughSecureHost: 0,
    none: unknownPlayer,
    old: loggedInElsewhere,
    others: loggedInElsewhere,
    nobody: unknownPlayer,
    nameless: unknownPlayer,
    otherSite: 403,
    frameWithoutName: 403,
  });
});

test('whoever is turned away and never leaves loses his line, and keeps nobody from stopping the server', async () => {
  // The spy still calls the real method. It is there to get hold of the server's end of each line,
  // the second argument.
  const upgrade = vi.spyOn(served.game, 'upgrade');
  const stay = async () => {
    // allowHalfOpen keeps the client from closing its side when the server ends, which makes it
    // the visitor who never leaves. Without resume() nothing would be read, and "end" would never
    // come.
    const line = connect({ port: served.port, allowHalfOpen: true });
    const headers = ['Host: localhost', 'Origin: null', 'Connection: Upgrade', 'Upgrade: websocket'];
    line.resume().write(['GET / HTTP/1.1', ...headers, '', ''].join('\r\n'));
    await once(line, 'end');
    return { line, socket: upgrade.mock.lastCall![1] as Socket };
  };
  // One after the other, since stay() takes the socket from the spy's last call. Run side by side,
  // both could get the same one.
  const [one, other] = [await stay(), await stay()];
  // As if nothing had moved for two minutes.
  one.socket.setTimeout(1);
  // setTimeout on a socket only emits "timeout" and closes nothing, so this waits for the server's
  // own handler to drop the line.
  await once(one.socket, 'close');
  await served.close();
  // close() has come back while this line is still open, so it did not wait for it. afterEach
  // calls close() once more, which it has to bear.
  expect(other.socket.destroyed).toBe(false);
  for (const { line } of [one, other]) line.destroy();
});

test('whoever runs the server reads why a page with another password stays outside', async () => {
  const me = enrol('me');
  const warnings = vi.spyOn(console, 'warn').mockReturnValue();
  Object.assign(served.game, { socketPassword: 'changed' });
  // Both knocks get the same refusal. Only the one that brings a ticket may cause a warning, so
  // the silence is checked before the second knock.
  expect(await knock('', me.playerId)).toBe(refusals.unknownPlayer);
  expect(warnings).not.toHaveBeenCalled();
  expect(await knock(newTicket(me), me.playerId)).toBe(refusals.unknownPlayer);
  expect(warnings.mock.lastCall?.[0]).toContain('VITE_SOCKET_PASSWORD');
  warnings.mockRestore();
});

test('another site gets no answer from the backend either, and no proxy keeps its refusal for players', async () => {
  const ask = async (Origin: string) => {
    const { status, headers } = await fetch(`http://localhost:${served.port}/cgi/check`, { headers: { Origin } });
    return [status, headers.get('Access-Control-Allow-Origin'), headers.get('Cache-Control')];
  };
  // cgi() sets the allowed origin only after isWelcome has agreed, hence the null. It never sets
  // Cache-Control itself, so no-store has to come from the code around it, for refusals as well.
  expect(await ask('https://elsewhere.example')).toEqual([403, null, 'no-store']);
  expect(await ask('http://localhost:8080')).toEqual([200, 'http://localhost:8080', 'no-store']);
});

test.each([
  ['localhost:8080', 'http://localhost:8080', true],
  ['192.168.1.5:8080', 'http://192.168.1.5:8080', true],
  ['[fe80::1]:8080', 'http://[fe80::1]:8080', true],
  ['town.example', 'https://town.example', true],
  // The name of another site, bound to this machine.
  ['elsewhere.example:8080', 'http://elsewhere.example:8080', false],
  ['elsewhere.example:8080', undefined, false],
  ['localhost:8080', 'http://10.0.0.7:8080', false],
  ['localhost:8080', 'null', false],
  // No host for pages of that kind: whoever asked so ended the server.
  ['localhost\\x', 'app://localhost', true],
])('at %s a page of %s is welcome: %s', (host, origin, isLetIn) => {
  // The list is untidy on purpose: quotes, mixed separators, a lone "%", and a full address with a
  // capital, a port and a slash. The row of town.example passes only if its host name is still
  // found in there. As gate is already loaded, the variable must be read at the call.
  vi.stubEnv('PAGE_HOSTS', '"other.example; %, http://Town.example:8080/"');
  expect(isWelcome({ headers: { host, origin } } as IncomingMessage)).toBe(isLetIn);
  vi.unstubAllEnvs();
});

test('whoever runs the server reads why his players stay outside, also behind strangers and a proxy that names itself', () => {
  const warnings = vi.spyOn(console, 'warn').mockReturnValue();
  // Five visits give three warnings: a missing host is passed over, village.example is named once
  // for two visits, and the last is named by its origin because its host is local. These names
  // occur in no other test, since the shared gate remembers whom it has named.
  const visits = [
    { host: undefined },
    { host: 'scanner.example' },
    { host: 'village.example' },
    { host: 'village.example' },
    { host: 'localhost:8080', origin: 'https://proxied.example' },
  ];
  for (const headers of visits) isWelcome({ headers } as IncomingMessage);
  // Takes what stands between the first and the last quotation mark of the line. A warning without
  // any would end the test with a TypeError.
  const named = warnings.mock.calls.map(([line]) => /"(.*)"/.exec(line)![1]);
  expect(named).toEqual(['scanner.example', 'village.example', 'proxied.example']);
  expect(warnings.mock.lastCall![0]).toContain('pass on the Host');
  warnings.mockRestore();
});

test.each([
  ['town.example:8080', 'http://town.example:8080', 0],
  ['town.example', 'https://town.example', 0],
  ['town.example:443', 'https://town.example', 0],
  ['localhost:7000', 'http://localhost:8080', 0],
  // Proxies that leave out the port, name their own one, or the server behind them.
  ['town.example', 'https://town.example:8443', 1],
  ['town.example:80', 'https://town.example', 1],
  ['127.0.0.1:8080', 'https://town.example', 1],
  ['10.0.0.7:8080', 'https://town.example', 1],
])(
  'asked at %s by a page of %s, the server says of a proxy that it leads players astray: %s',
  async (host, origin, said) => {
    vi.stubEnv('PAGE_HOSTS', 'town.example');
    // A fresh gate for each row. Several rows share a host or an origin, and a warning given for
    // one could otherwise be missing from the count of the next.
    vi.resetModules();
    const warnings = vi.spyOn(console, 'warn').mockReturnValue();
    const gate = await import('./gate');
    // Two ports of localhost are different origins on the same site, so a differing Host is normal
    // there. With "same-origin" the browser vouches that page and address agree, so a Host that
    // differs was changed on the way.
    const site = host.startsWith('localhost') ? 'same-site' : 'same-origin';
    const headers = { host, origin, 'sec-fetch-site': site };
    // Welcome in every row: here the warning is advice and turns nobody away.
    expect(gate.isWelcome({ headers } as IncomingMessage)).toBe(true);
    expect(warnings).toHaveBeenCalledTimes(said);
    warnings.mockRestore();
    vi.unstubAllEnvs();
  },
);

test("whoever runs the server isn't told to list the word that his proxy has for it", async () => {
  vi.stubEnv('PAGE_HOSTS', 'town.example');
  vi.resetModules();
  const warnings = vi.spyOn(console, 'warn').mockReturnValue();
  const gate = await import('./gate');
  const headers = { host: 'backend', origin: 'https://town.example' };
  // Browsers say only on secure pages where these come from.
  for (const site of ['same-origin', undefined]) {
    expect(gate.isWelcome({ headers: { ...headers, 'sec-fetch-site': site } } as IncomingMessage)).toBe(false);
    expect(warnings.mock.lastCall![0]).toContain('pass on the Host');
    // With "same-origin" the proxy is known to have changed the Host, so listing "backend" is not
    // suggested. Without the header it might be a real name, and PAGE_HOSTS is mentioned too. Both
    // rounds share one gate, so the second must warn again for the same host.
    expect(warnings.mock.lastCall![0].includes('PAGE_HOSTS')).toBe(!site);
  }
  warnings.mockRestore();
  vi.unstubAllEnvs();
});

test.each([
  ['town.example:443', 'https://town.example', true],
  ['town.example', 'https://www.town.example', true],
  ['town.example:8080', 'http://town.example', false],
  ['localhost:7000', 'https://town.example', false],
  ['localhost:8443', 'https://localhost:8443', true],
])('asked at %s by a page of %s, the server must name secure addresses: %s', (host, origin, isSecure) => {
  expect(needsSecureLine(host, origin)).toBe(isSecure);
});

test('whoever runs the server reads of a proxy that passes on no WebSockets', async () => {
  const warnings = vi.spyOn(console, 'warn').mockReturnValue();
  // These headers come without Upgrade and Connection, as when a proxy drops those two. Node then
  // sees an ordinary GET and emits no "upgrade", so the request ends in a 404 and the leftover key
  // is the only trace of a WebSocket.
  const headers = { 'Sec-WebSocket-Key': 'dGhlIHNhbXBsZSBub25jZQ==', 'Sec-WebSocket-Version': '13' };
  const call = get({ port: served.port, path: `/${newTicket(enrol('me'))}`, headers });
  const status = await new Promise(answer => call.on('response', ({ statusCode }) => answer(statusCode)));
  expect([status, warnings.mock.lastCall?.[0]]).toEqual([404, expect.stringContaining('WebSockets')]);
  warnings.mockRestore();
});

test('whoever is turned away and slams the door harms nobody', () => {
  // A plain stream is enough for upgrade() here. An emitter throws an "error" that nobody listens
  // for, so the last line passes only if a refused line has a listener too.
  const line = new PassThrough();
  const request = { headers: { origin: 'https://elsewhere.example' } } as IncomingMessage;
  served.game.upgrade(request, line, Buffer.alloc(0));
  expect(() => line.emit('error', new Error('read ECONNRESET'))).not.toThrow();
});
