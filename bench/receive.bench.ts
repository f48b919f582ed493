/*
 * Times the same frame twice in each round, once through bare protobuf decoding and once through
 * the whole session, and reports the median of the ratios. A limit of 3 thus allows the session
 * three times the bare decoding, which is part of its own work.
 */
import { readFileSync } from 'node:fs';
import protobuf from 'protobufjs';
import { messageOf, replyFrame } from '../server/protocol';
import { reg } from '../src/core/registry';
import { BYTES_OF_MSG_HEADER } from '../src/net/Stream';
import { bindClient } from '../tests/client';
import { connectWire } from '../tests/wire';
import { median } from './averages';
import { atMost } from './results';

const PUSHES = 20_000;
const ROUNDS = 9;
const LIMIT = 3;

/** What the session adds to the bare decoding of the most frequent push. */
export default async function receive() {
  bindClient();
  let received = 0;
  reg.net.resvMsg = {
    smAttriuteArr: ({ attrs }) => {
      received += attrs.length;
    },
  };
  const attrs = [
    { key: 1, value: '1280' },
    { key: 2, value: '123456789012' },
  ];
  const frame = replyFrame(messageOf('M_ID_ATTRIUTE_ARR'), { attrs }, 10_000_001);

  const receiveFrame = connectWire();
  const schema = readFileSync(new URL('../assets/protobuf/SorrelMsg.proto', import.meta.url), 'utf8');
  const bare = protobuf.parse(schema, { keepCase: true }).root.lookupType('com.qv.msg.SorrelMsg.smAttriuteArr');

  const ratios: number[] = [];
  for (let round = 0; round < ROUNDS; round++) {
    // The bare decoder knows nothing of the header, so it starts behind it.
    const decoding = time(() => bare.toObject(bare.decode(new Uint8Array(frame.buffer, BYTES_OF_MSG_HEADER))));
    // Both times come from the same round, so a machine that is slow for a while weighs on both.
    ratios.push(time(() => receiveFrame(frame.buffer)) / decoding);
  }
  const ratio = median(ratios);
  // Every push carries two attributes, so 9 rounds of 20,000 must give 360,000. Nothing is awaited
  // before this, so pushes have to be handled within the call.
  if (received !== ROUNDS * PUSHES * attrs.length) throw new Error('some pushes did not arrive');
  return atMost(LIMIT, 'receive', ratio, 'x bare decoding');
}

function time(work: () => void): number {
  const begun = performance.now();
  for (let push = 0; push < PUSHES; push++) work();
  return performance.now() - begun;
}
