import { connect } from 'node:net';
import { text } from 'node:stream/consumers';
import { afterAll, beforeAll, expect, test, vi } from 'vitest';
import { type Served, serve } from '../serve';

let served: Served;
beforeAll(async () => {
  served = await serve();
});
afterAll(() => served.close());

const host = 'Host: localhost';
const upgrade = 'Connection: Upgrade\r\nUpgrade: ';

test.each([
  ['for what is missing', 404, `${host}\r\nConnection: close`],
  ['with a character that no header may hold', 400, `${host}\r\nAccept: \u0001`],
  ['with endless headers', 431, `${host}\r\nAccept: ${'a'.repeat(20_000)}`],
  ['for another kind of line', 400, `${host}\r\n${upgrade}h2c`],
  [
    'for a socket in the name of another site',
    403,
    `${host}\r\n${upgrade}websocket\r\nOrigin: https://elsewhere.example`,
  ],
])('no proxy keeps the refusal of a request %s for those who ask for the same page', async (_, status, headers) => {
  vi.spyOn(console, 'warn').mockReturnValue();
  const line = connect(served.port);
  line.write(`GET / HTTP/1.1\r\n${headers}\r\n\r\n`);
  const answer = await text(line);
  expect(answer).toMatch(new RegExp(`^HTTP/1.1 ${status} `));
  expect(answer).toContain('\r\nCache-Control: no-store\r\n');
});

test.each([
  ['a request', `${host}\r\n`, 404],
  ['a request without a host', '', 404],
  ['a call for another kind of line', `${host}\r\n${upgrade}h2c\r\n`, 400],
])('%s that says more than it needs is answered, and not cut off', async (_, headers, status) => {
  const line = connect(served.port);
  const body = 'a'.repeat(3_000_000);
  line.write(`GET / HTTP/1.1\r\n${headers}Content-Length: ${body.length}\r\n\r\n`);
  const answer = new Promise(answered => line.once('data', answered));
  await new Promise((sent, fail) => line.on('error', fail).write(body, sent));
  expect(String(await answer)).toMatch(new RegExp(`^HTTP/1.1 ${status} `));
  line.destroy();
});
