import { createServer, type Server } from 'node:http';
import type { AddressInfo } from 'node:net';
import { afterAll, beforeAll, expect, test, vi } from 'vitest';
import { eventually } from '../../tests/eventually';
import { HTTP } from './HTTP';

let server: Server;
let base: string;

beforeAll(async () => {
  vi.spyOn(console, 'log').mockReturnValue();
  server = createServer((request, response) => {
    if (request.url === '/missing') response.statusCode = 404;
    if (request.url !== '/silent') response.end(request.url === '/text' ? 'no JSON' : JSON.stringify(request.url));
  });
  await new Promise<void>(listening => server.listen(0, listening));
  base = `http://localhost:${(server.address() as AddressInfo).port}/`;
});

afterAll(() => server.close());

const get = (path: string, params: Record<string, string> | null = null) =>
  new Promise(answer => HTTP.sendRequest(path, params, answer, base));

test('escapes what a query value may hold', async () => {
  expect(await get('select')).toBe('/select');
  expect(await get('select', { openid: 'a b&c=d#e+f', name: '镇' })).toBe(
    '/select?openid=a%20b%26c=d%23e%2Bf&name=%E9%95%87',
  );
});

test('answers -1, once, whatever went wrong', async () => {
  expect(await get('missing')).toBe(-1);
  expect(await get('text')).toBe(-1);
  expect(await new Promise(answer => HTTP.sendPost('a=1', answer, 'http://localhost:1/'))).toBe(-1);
  const callback = vi.fn(() => {
    throw new Error('the caller stumbled');
  });
  const reported = vi.spyOn(console, 'error').mockReturnValue();
  HTTP.sendPost('a=1', callback, `${base}text`);
  await eventually(() => expect(reported).toHaveBeenCalled());
  expect(callback.mock.calls).toEqual([['no JSON']]);
});

test('gives up on an answer that never comes', async () => {
  vi.useFakeTimers({ toFake: ['setTimeout'] });
  const answer = get('silent');
  vi.runAllTimers();
  vi.useRealTimers();
  expect(await answer).toBe(-1);
  server.closeAllConnections();
});
