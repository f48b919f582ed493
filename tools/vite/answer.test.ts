import { createServer } from 'node:http';
import type { AddressInfo } from 'node:net';
import { connect } from 'node:net';
import type { ViteDevServer } from 'vite';
import { expect, test } from 'vitest';
import { answer } from './answer';

/** As it comes over the line: what clients send may be tidier. */
const statusOf = (port: number, address: string) =>
  new Promise<number>(done => {
    const line = connect(port, 'localhost', () => line.end(`GET ${address} HTTP/1.0\r\n\r\n`));
    line.once('data', reply => done(Number(String(reply).split(' ')[1])));
  });

test('no address ends the development server', async () => {
  const server = createServer();
  const use = (handle: (...parameters: object[]) => void) =>
    server.on('request', (request, response) =>
      handle(request, response, (error?: Error) => response.writeHead(error ? 500 : 404).end()),
    );
  answer({ middlewares: { use } } as unknown as ViteDevServer, async (path, response) => {
    if (path === 'broken') throw new Error('broken');
    if (path === 'known') response.end();
    return path === 'known';
  });
  await new Promise<void>(listening => server.listen(0, listening));
  const { port } = server.address() as AddressInfo;
  const statuses: Record<string, number> = {};
  for (const address of ['/known', '/known?%', '/unknown', '/broken', '/%', '/art/%E0%A4', '/\\', '//']) {
    statuses[address] = await statusOf(port, address);
  }
  expect(statuses).toEqual({
    '/known': 200,
    '/known?%': 200,
    '/unknown': 404,
    '/broken': 500,
    '/%': 400,
    '/art/%E0%A4': 400,
    '/\\': 400,
    '//': 400,
  });
  server.close();
});
