import { createServer, type RequestListener } from 'node:http';
import type { AddressInfo } from 'node:net';
import { complain } from '../src/core/complain';
import { guard } from '../src/core/guard';
import { GameServer, type GameServerOptions } from './GameServer';
import { cgi } from './web/cgi';
import { buildFiles } from './web/files';
import { PAGE_SETTINGS, pageSettings } from './web/pageSettings';
import { Asked, inTurn } from './web/turns';
import { hearOut, turnAwayFor, Unkept } from './web/unkept';

interface ServeOptions extends GameServerOptions {
  /** 0 takes a free one. */
  port?: number;
  /** Folder of a production build that is served beside the game. */
  dist?: string;
}

export interface Served {
  game: GameServer;
  port: number;
  close(): Promise<void>;
}

/**
 * Milliseconds after which a line is closed on which nothing moves. Whoever was turned away, or asks and never reads,
 * could keep his for good, until there is room for nobody.
 */
const STILL = 120_000;

/**
 * Milliseconds for which a browser may ask on the same line again. Node's own five are over between two screens: on a
 * slow network each new line takes its time, and what is asked on one that is just being closed is lost.
 */
const PAUSE = 75_000;

/** By port, for who plays in the same process. */
export const running = new Map<number, GameServer>();

/** Starts the game server in this process, with the built page if there is one. */
export async function serve({ port = 0, dist, ...options }: ServeOptions = {}): Promise<Served> {
  const game = new GameServer(options);
  const files = dist ? buildFiles(dist) : null;
  const page: RequestListener = (request, response) => {
    if (request.url?.split('?')[0] === `/${PAGE_SETTINGS}`) {
      response.setHeader('Content-Type', 'text/javascript').end(pageSettings('main.js'));
    } else if (files) files(request, response);
    else response.writeHead(404).end();
  };
  const answer = inTurn((request, response) => {
    // Proxies leave that in place when they make a plain request of a call for a socket.
    if (request.headers['sec-websocket-key']) {
      complain("game server: nobody can log in through a proxy that doesn't pass on WebSockets");
    }
    if (request.url?.startsWith('/cgi/')) cgi(game, request, response);
    else hearOut(request, () => page(request, response));
  });
  // Whoever names no host is told so by Node before he is heard out.
  const server = createServer({ IncomingMessage: Asked, ServerResponse: Unkept, requireHostHeader: false }, answer);
  // Whoever expects what nobody knows is refused by Node at once, without waiting for his turn.
  server.on('checkExpectation', answer);
  server.timeout = STILL;
  server.keepAliveTimeout = PAUSE;
  server.on('clientError', turnAwayFor);
  server.on('upgrade', (request, socket, head) => {
    // Node itself no longer closes these. Whoever is let in has no such time.
    socket.on('timeout', () => socket.destroy());
    guard(() => game.upgrade(request, socket, head));
  });
  await new Promise<void>((listening, fail) => server.once('error', fail).listen(port, listening));
  // Who can't be let in now may knock again.
  server.on('error', error => console.warn(`game server: ${error.message}`));
  const { port: taken } = server.address() as AddressInfo;
  running.set(taken, game);
  return {
    game,
    port: taken,
    close: async () => {
      running.delete(taken);
      // Not to be waited for: it ends with the last line, and whoever never closes his would keep the town from stopping.
      server.close();
      server.closeAllConnections();
      await game.close();
    },
  };
}
