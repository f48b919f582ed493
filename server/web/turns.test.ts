import { createServer } from 'node:http';
import { type AddressInfo, connect } from 'node:net';
import { afterEach, beforeEach, describe, expect, test } from 'vitest';
import { type Served, serve } from '../serve';
import { Asked, inTurn } from './turns';

/** In which turn of the process each request was answered. */
let answered: number[];
let turn: number;
let clock: NodeJS.Immediate;

const answer = inTurn((_, response) => {
  answered.push(turn);
  response.end();
});
/** Requests that were read, also without an answer. */
let read: number;
const server = createServer({ IncomingMessage: Asked }, (request, response) => {
  read++;
  answer(request, response);
});

beforeEach(async () => {
  [answered, turn, read] = [[], 0, 0];
  const next = () => {
    turn++;
    clock = setImmediate(next);
  };
  next();
  await new Promise<void>(done => server.listen(0, done));
});
afterEach(async () => {
  clearImmediate(clock);
  await new Promise(done => server.close(done));
});

/** In one piece; the last one asks for the end of the connection. Gives the answers. */
function ask(times: number, header = '', port = (server.address() as AddressInfo).port): Promise<string[]> {
  const request = (end = '') => `GET / HTTP/1.1\r\nHost: localhost\r\n${header}${end}\r\n`;
  return send(request().repeat(times - 1) + request('Connection: close\r\n'), port);
}

async function send(text: string, port: number): Promise<string[]> {
  const line = connect(port).on('error', () => {});
  line.write(text);
  let answers = '';
  line.on('data', text => {
    answers += text;
  });
  await new Promise(closed => line.once('close', closed));
  return answers.match(/^HTTP.*/gm) ?? [];
}

test('whoever sends many requests in one piece lets others go first', async () => {
  await ask(40);
  expect(answered).toHaveLength(40);
  expect(new Set(answered).size).toBe(40);
});

test('whoever sends thousands is sent away, and not read to the end', async () => {
  await ask(5000);
  expect(answered.length).toBeLessThan(5000);
  expect(read).toBeLessThan(100);
});

describe('the game server', () => {
  let served: Served;
  beforeEach(async () => {
    served = await serve();
  });
  afterEach(() => served.close());

  test('sends away also whoever expects what nobody knows in each of thousands', async () => {
    expect((await ask(5000, 'Expect: tea\r\n', served.port)).length).toBeLessThan(5000);
  });

  test('sends away whoever sends one request in hundreds of pieces', async () => {
    const head = 'POST / HTTP/1.1\r\nHost: localhost\r\nConnection: close\r\nTransfer-Encoding: chunked\r\n\r\n';
    const sendIn = (pieces: number) => send(`${head}${'1\r\na\r\n'.repeat(pieces)}0\r\n\r\n`, served.port);
    expect([await sendIn(20), await sendIn(900)]).toEqual([['HTTP/1.1 404 Not Found'], []]);
  });
});
