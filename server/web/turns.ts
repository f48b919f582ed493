import { IncomingMessage, type RequestListener } from 'node:http';
import type { Socket } from 'node:net';
import { guard } from '../../src/core/guard';

/** Requests of one connection that wait for their turn. Browsers send the next one when they have the answer to the last. */
const MOST_WAITING = 50;

/**
 * So many pieces of one request may have fewer bytes than that. Browsers send it in one, and each takes as long as a
 * request. With more, the few requests that fit into what is read at once would already hold everybody up.
 */
const [MOST_TINY, TINY] = [50, 100];

/**
 * One request of each connection a turn, as with players' sockets: whoever sends thousands of them in one piece would
 * have them answered in one go, while the town stands still.
 */
export function inTurn(answer: RequestListener): RequestListener {
  const queues = new WeakMap<Socket, (() => void)[]>();
  const takeTurn = (queue: (() => void)[]) => {
    const next = queue[0];
    if (next) guard(next);
    queue.shift();
    if (queue.length) setImmediate(takeTurn, queue);
  };
  return (request, response) => {
    const { socket } = request;
    // What had come with the rest is still read.
    if (socket.destroyed) return;
    const queue = queues.get(socket) ?? [];
    queues.set(socket, queue);
    queue.push(() => answer(request, response));
    if (queue.length === 1) setImmediate(takeTurn, queue);
    if (queue.length <= MOST_WAITING) return;
    queue.length = 0;
    socket.destroy();
  };
}

/**
 * Node reads to its end what has come in one piece, and keeps every request in it, also when their sender was sent away at
 * the first of them: some megabytes would fill the memory. A call for a socket is the last that it reads.
 */
export class Asked extends IncomingMessage {
  private isCall = false;
  private tiny = 0;

  override push(piece: Buffer | null): boolean {
    if (piece && this.socket.destroyed) return false;
    if (!piece || piece.length >= TINY || ++this.tiny <= MOST_TINY) return super.push(piece);
    this.socket.destroy();
    return false;
  }

  get upgrade(): boolean {
    return this.isCall;
  }

  set upgrade(isCall: boolean) {
    this.isCall = isCall || this.socket.destroyed;
  }
}
