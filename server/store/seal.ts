import { crc32 } from 'node:zlib';

/*
 * A power cut may leave the beginning of a new record before the end of an older one, and together they may read like a
 * sound one. So each ends with the checksum of its text, bit by bit in blanks and tabs: JSON passes over them.
 */

const BITS = 32;

const sealOf = (text: Buffer): string =>
  crc32(text).toString(2).padStart(BITS, '0').replaceAll('0', ' ').replaceAll('1', '\t');

export function sealed(record: unknown): Buffer {
  const text = Buffer.from(JSON.stringify(record));
  return Buffer.concat([text, Buffer.from(sealOf(text))]);
}

/** Former versions wrote none. */
export function isWhole(bytes: Buffer): boolean {
  const seal = bytes.toString('latin1', Math.max(0, bytes.length - BITS));
  return !/^[ \t]+$/.test(seal) || seal === sealOf(bytes.subarray(0, -BITS));
}
