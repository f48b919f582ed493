import { once } from 'node:events';
import { type AddressInfo, connect, createServer, type Server, type Socket } from 'node:net';
import { setTimeout as sleep } from 'node:timers/promises';

/** Bytes in a second. */
const SPEED = 60_000;
/** Milliseconds from a question to its answer. */
const DELAY = 300;
/** All that is on its way takes turns with so many bytes. */
const PIECE = 2000;

/** A phone's way to a server: narrow, long, and gone from time to time. */
export class WeakLine {
  private deadUntil = 0;
  private readonly sockets = new Set<Socket>();
  /** What comes to the phone shares one lane. What it sends is next to nothing. */
  private readonly down = new Lane();
  private readonly server: Server = createServer({ allowHalfOpen: true }, phone => this.join(phone));

  /** When it is gone, a line that `breaks` ends all connections; any other one is silent, and then goes on. */
  constructor(
    private readonly serverPort: number,
    private readonly breaks: boolean,
  ) {}

  /** The port under which the phone has the server. */
  async open(): Promise<number> {
    await once(this.server.listen(0), 'listening');
    return (this.server.address() as AddressInfo).port;
  }

  close(): void {
    this.server.close();
    this.hangUp();
  }

  /** Nothing gets through from now on, for so many milliseconds. */
  cut(time: number): void {
    this.deadUntil = performance.now() + time;
    if (this.breaks) this.hangUp();
  }

  /** Whether anything was in the way within these last milliseconds. */
  wasCut(time: number): boolean {
    return performance.now() - time < this.deadUntil;
  }

  private hangUp(): void {
    for (const socket of this.sockets) socket.destroy();
  }

  private join(phone: Socket): void {
    if (this.breaks && this.wasCut(0)) {
      phone.destroy();
      return;
    }
    const server = connect({ port: this.serverPort, allowHalfOpen: true });
    for (const socket of [phone, server]) {
      this.sockets.add(socket);
      socket.on('error', () => {});
      socket.on('close', () => this.sockets.delete(socket));
    }
    phone.on('close', () => server.destroy());
    this.carry(phone, server, new Lane());
    this.carry(server, phone, this.down);
  }

  private async carry(from: Socket, to: Socket, lane: Lane): Promise<void> {
    let last: Promise<unknown> = Promise.resolve();
    const arrive = async (before: Promise<unknown>, deed: () => void) => {
      await Promise.all([before, sleep(DELAY / 2)]);
      while (this.wasCut(0)) await sleep(this.deadUntil - performance.now());
      deed();
    };
    try {
      for await (const chunk of from as AsyncIterable<Buffer>) {
        for (let at = 0; at < chunk.length; at += PIECE) {
          const piece = chunk.subarray(at, at + PIECE);
          await lane.pass(piece.length);
          last = arrive(last, () => to.write(piece));
        }
      }
    } catch {
      // It ended in the middle.
    }
    // What is still on its way arrives before.
    arrive(last, () => to.end());
  }
}

/** Lets so many bytes through in a second, whoever they belong to. */
class Lane {
  private free = 0;

  async pass(bytes: number): Promise<void> {
    const now = performance.now();
    this.free = Math.max(this.free, now) + (bytes / SPEED) * 1000;
    await sleep(this.free - now);
  }
}
