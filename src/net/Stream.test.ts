import { expect, test } from 'vitest';
import { frameBody, frameId, Stream } from './Stream';

const frame = (id: number, player: number | string, body: Uint8Array) => {
  const stream = new Stream().init(id, player);
  stream.writePbBuff(body);
  return stream.parseSendData();
};

test('a frame without a body is its header', () => {
  const ping = frame(20010, 2 ** 32 + 1, new Uint8Array());
  expect([...ping]).toEqual([0x71, 0xab, 0, 0, 0, 18, 0, 0, 0x4e, 0x2a, 0, 0, 0, 1, 0, 0, 0, 1]);
  expect(frame(20010, '4294967297', new Uint8Array())).toEqual(ping);
});

test('a long body comes back whole', () => {
  const body = Uint8Array.from({ length: 300 }, (_, index) => index);
  const long = frame(402, 1, body);
  expect(long).toHaveLength(318);
  expect(frameId(long)).toBe(402);
  expect(frameBody(long)).toEqual(body);
});

test.each([17, 19, -1, 2 ** 31 - 1])('a length of %i for 18 bytes is a fault', length => {
  const lying = frame(10, 1, new Uint8Array());
  new DataView(lying.buffer).setInt32(2, length);
  expect(() => frameBody(lying)).toThrow(RangeError);
});
