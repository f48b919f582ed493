/*
 * Feeds the client's session 100,000 broken frames, by turns pure noise and a slightly damaged
 * ping, and compares the heap before and after. A sound ping at the end shows that the session
 * still listens.
 */
import { setFlagsFromString } from 'node:v8';
import { runInNewContext } from 'node:vm';
import { messageOf, replyFrame } from '../server/protocol';
import { reg } from '../src/core/registry';
import { bindClient } from '../tests/client';
import { connectWire } from '../tests/wire';
import { atMost } from './results';

const FRAMES = 100_000;
const LIMIT = 2;

/** Nonsense from the network must cost neither the session nor memory. */
export default async function randomFrames() {
  bindClient();
  const answered: number[] = [];
  reg.net.resvMsg = { smPing: ({ time }) => answered.push(time) };
  const receiveFrame = connectWire();
  const good = replyFrame(messageOf('M_ID_PING'), { time: 1 }, 10_000_001);

  const before = heap();
  for (let count = 0; count < FRAMES; count++) receiveFrame(count % 2 ? damaged(good) : noise());
  const grown = Math.max(0, heap() - before);

  // A damaged ping can still be readable and be answered, so the count starts anew before the
  // sound one.
  answered.length = 0;
  receiveFrame(good.buffer);
  if (!reg.net.connected || answered.length !== 1) throw new Error('a sound frame is not received any more');
  return atMost(LIMIT, 'random-frames', grown, 'MB kept');
}

const random = (below: number) => Math.floor(Math.random() * below);

const noise = () => Uint8Array.from({ length: random(64) }, () => random(256)).buffer;

function damaged(frame: Uint8Array): ArrayBuffer {
  // Works on a copy, as the sound frame is needed again. Up to two bytes go from the end and one
  // is overwritten, perhaps with the value it had.
  const copy = Uint8Array.from(frame.subarray(0, frame.length - random(3)));
  copy[random(copy.length)] = random(256);
  return copy.buffer;
}

/** In megabytes, after the garbage is gone. */
function heap(): number {
  setFlagsFromString('--expose-gc');
  // The flag is set while the process runs, so `gc` is fetched from a context made afterwards.
  runInNewContext('gc')();
  return process.memoryUsage().heapUsed / 2 ** 20;
}
