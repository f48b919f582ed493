import { type IncomingMessage, ServerResponse } from 'node:http';
import type { Duplex } from 'node:stream';
import { guard } from '../../src/core/guard';

/*
 * Many proxies keep whatever doesn't forbid it, refusals too: who asks for the page in a way that gets him one would have
 * everybody else read it.
 */
const UNKEPT = ['Cache-Control', 'no-store'] as const;

/** An answer that nobody keeps, unless it says otherwise. */
export class Unkept extends ServerResponse {
  constructor(...request: ConstructorParameters<typeof ServerResponse>) {
    super(...request);
    this.setHeader(...UNKEPT);
  }
}

/** Milliseconds for which a line that was turned away is still heard. */
const LINGER = 10_000;

/*
 * Whoever is cut off while he speaks may miss his answer: a proxy then makes up one of its own, and keeps that. So all are
 * heard out.
 */

/** Answers once the whole request has come. */
export function hearOut(request: IncomingMessage, answer: () => void): void {
  request.resume().once('end', () => guard(answer));
}

/** Answers on a line that nobody else answers on. */
export function turnAway(line: Duplex, status = '400 Bad Request'): void {
  // He may be gone before he hears it.
  line.on('error', () => {});
  line.end(`HTTP/1.1 ${status}\r\n${UNKEPT.join(': ')}\r\nConnection: close\r\n\r\n`);
  line.resume();
  setTimeout(() => line.destroy(), LINGER).unref();
}

const STATUSES: Record<string, string> = {
  HPE_HEADER_OVERFLOW: '431 Request Header Fields Too Large',
  // Browsers open lines ahead, and only by this one know that a request on it needs another.
  ERR_HTTP_REQUEST_TIMEOUT: '408 Request Timeout',
};

/** For requests that can't be read. What follows on their line can't either. */
export function turnAwayFor({ code = '' }: NodeJS.ErrnoException, line: Duplex): void {
  if (line.writable) turnAway(line, STATUSES[code]);
}
