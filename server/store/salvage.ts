import { readFileSync } from 'node:fs';

/*
 * What a damaged database still holds. Its file is a row of pages that point to each other, so that one lost page hides
 * all that lies behind it from the database itself. Here each page is read for its own sake. Earlier versions of a record
 * stay in the file until their pages are needed: where the last one is lost, the one before it takes its place.
 */

interface Salvage {
  records: Map<string, Buffer>;
  /** So many there were. */
  count: number;
}

/** Where things stand in a page, in the two pages that head the file, and in an entry of a page. */
const PAGE = { transaction: 8, kind: 18, places: 20, body: 24 };
const HEAD = { magic: 24, pageSize: 48, count: 128, transaction: 152, end: 160 };
const ENTRY = { size: 0, isElsewhere: 4, keySize: 6, key: 8 };
/** Kinds of pages: entries, and values that are too long to stand among them. */
const [LEAF, VALUE] = [2, 4];
const MAGIC = 0xbeefc0de;
const PAGE_SIZES = [4096, 8192, 16384, 32768, 65536];
/** "player/10000001" */
const KEY = /^\w+\/\w+$/;

export function salvage(file: string): Salvage {
  const bytes = readFileSync(file);
  const { pageSize, count } = headOf(bytes);
  const leaves: number[] = [];
  for (let page = 0; page + pageSize <= bytes.length; page += pageSize) {
    if (bytes.readUInt16LE(page + PAGE.kind) === LEAF) leaves.push(page);
  }
  const age = (page: number) => number(bytes, page + PAGE.transaction);
  const records = new Map<string, Buffer>();
  for (const leaf of leaves.sort((a, b) => age(b) - age(a))) {
    const entries = Math.min(bytes.readUInt16LE(leaf + PAGE.places), pageSize - PAGE.body) / 2;
    for (let entry = 0; entry < entries; entry++) {
      const place = bytes.readUInt16LE(leaf + PAGE.body + 2 * entry);
      const record = recordAt(bytes, leaf + PAGE.body + place, pageSize);
      if (record && !records.has(record.key)) records.set(record.key, record.value);
    }
  }
  return { records, count: Math.max(count, records.size) };
}

const number = (bytes: Buffer, at: number) => Number(bytes.readBigUInt64LE(at));

/** A sound database has two. */
const headsIn = (bytes: Buffer): number[] =>
  [0, ...PAGE_SIZES]
    .filter(at => at + HEAD.end <= bytes.length && bytes.readUInt32LE(at + HEAD.magic) === MAGIC)
    .filter(at => PAGE_SIZES.includes(bytes.readUInt32LE(at + HEAD.pageSize)));

export const hasBothHeads = (file: string): boolean => headsIn(readFileSync(file)).length > 1;

/** The later one counts. */
function headOf(bytes: Buffer): { pageSize: number; count: number } {
  const age = (at: number) => number(bytes, at + HEAD.transaction);
  const [head] = headsIn(bytes).sort((a, b) => age(b) - age(a));
  if (head === undefined) return { pageSize: PAGE_SIZES[0]!, count: 0 };
  return { pageSize: bytes.readUInt32LE(head + HEAD.pageSize), count: number(bytes, head + HEAD.count) };
}

/** Null where it is damaged itself, which may lead anywhere. */
function recordAt(bytes: Buffer, at: number, pageSize: number): { key: string; value: Buffer } | null {
  try {
    const end = at + ENTRY.key + bytes.readUInt16LE(at + ENTRY.keySize);
    const key = bytes.toString('utf8', at + ENTRY.key, end);
    const begin = bytes.readUInt16LE(at + ENTRY.isElsewhere) ? elsewhere(bytes, end, pageSize) : end;
    const value = bytes.subarray(begin, begin + bytes.readUInt32LE(at + ENTRY.size));
    JSON.parse(String(value));
    return KEY.test(key) ? { key, value } : null;
  } catch {
    return null;
  }
}

function elsewhere(bytes: Buffer, reference: number, pageSize: number): number {
  const page = number(bytes, reference) * pageSize;
  const isItsOwn =
    bytes.readUInt16LE(page + PAGE.kind) === VALUE &&
    number(bytes, page + PAGE.transaction) === number(bytes, reference + 8);
  if (!isItsOwn) throw new Error('its place was given to another value');
  return page + PAGE.body;
}
