import { closeSync, fstatSync, openSync, readFileSync, readSync } from 'node:fs';
import { isWhole } from './seal';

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
const HEAD = { magic: 24, pageSize: 48, free: 88, count: 128, records: 136, transaction: 152, end: 160 };
const ENTRY = { size: 0, isElsewhere: 4, keySize: 6, key: 8 };
/** Kinds of pages: what leads to others, entries, and values that are too long to stand among them. */
const [BRANCH, LEAF, VALUE] = [1, 2, 4];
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
    for (const entry of entriesOf(bytes, leaf, pageSize)) {
      const record = recordAt(bytes, entry, pageSize);
      if (record && !records.has(record.key)) records.set(record.key, record.value);
    }
  }
  return { records, count: Math.max(count, records.size) };
}

/**
 * Whether it was copied while its server went on writing, or the power was cut then. Some of its pages are newer than its
 * head, or older than what leads to them: each may read well, but the next writes fall upon what is still needed. Or a
 * record begins as a new one and ends as an older one.
 */
export function isTorn(path: string): boolean {
  const { pageSize, transaction, roots } = headOf(beginOf(path));
  const pages = new Map<number, Reference>(roots.map(root => [root, {}]));
  // One after the other: a world may be larger than the memory.
  const page = Buffer.alloc(pageSize);
  const file = openSync(path, 'r');
  try {
    const { size } = fstatSync(file);
    for (const [index, { written, length = 0 }] of pages) {
      // An empty tree has no root.
      if ((index + 1) * pageSize > size) continue;
      readSync(file, page, 0, pageSize, index * pageSize);
      const age = number(page, PAGE.transaction);
      const further = nextTo(page);
      // Where the list of free pages is lost, what stands in its place may lead to those of players.
      const isForeign = age !== (written ?? age) || further.some(([next]) => pages.has(next));
      const isMixed = () => {
        const value = Buffer.alloc(length);
        readSync(file, value, 0, length, index * pageSize + PAGE.body);
        return !isWhole(value);
      };
      // A server in another container may be writing right now.
      if (age > transaction || isForeign || isMixed()) return headOf(beginOf(path)).transaction === transaction;
      for (const [next, its] of further) pages.set(next, its);
    }
    return false;
  } finally {
    closeSync(file);
  }
}

/** What is known of a value's place: the transaction that must have written it, and how long it is. */
interface Reference {
  written?: number;
  length?: number;
}

function nextTo(page: Buffer): [index: number, reference: Reference][] {
  const kind = page.readUInt16LE(PAGE.kind);
  if (kind === BRANCH) return entriesOf(page, 0, page.length).map(entry => [page.readUInt32LE(entry), {}]);
  if (kind !== LEAF) return [];
  return entriesOf(page, 0, page.length)
    .filter(entry => page.readUInt16LE(entry + ENTRY.isElsewhere))
    .map(entry => {
      const reference = entry + ENTRY.key + page.readUInt16LE(entry + ENTRY.keySize);
      const length = page.readUInt32LE(entry + ENTRY.size);
      return [number(page, reference), { written: number(page, reference + 8), length }];
    });
}

function entriesOf(bytes: Buffer, page: number, pageSize: number): number[] {
  const count = Math.min(bytes.readUInt16LE(page + PAGE.places), pageSize - PAGE.body) / 2;
  return Array.from(
    { length: count },
    (_, entry) => page + PAGE.body + bytes.readUInt16LE(page + PAGE.body + 2 * entry),
  );
}

const number = (bytes: Buffer, at: number) => Number(bytes.readBigUInt64LE(at));

/** Both heads lie in it, however large the pages are. */
function beginOf(path: string): Buffer {
  const bytes = Buffer.alloc(PAGE_SIZES.at(-1)! + HEAD.end);
  const file = openSync(path, 'r');
  try {
    return bytes.subarray(0, readSync(file, bytes, 0, bytes.length, 0));
  } finally {
    closeSync(file);
  }
}

/** A sound database has two. */
const headsIn = (bytes: Buffer): number[] =>
  [0, ...PAGE_SIZES]
    .filter(at => at + HEAD.end <= bytes.length && bytes.readUInt32LE(at + HEAD.magic) === MAGIC)
    .filter(at => PAGE_SIZES.includes(bytes.readUInt32LE(at + HEAD.pageSize)));

export const hasBothHeads = (path: string): boolean => headsIn(beginOf(path)).length > 1;

/** The later one counts. */
function headOf(bytes: Buffer): { pageSize: number; count: number; transaction: number; roots: number[] } {
  const age = (at: number) => number(bytes, at + HEAD.transaction);
  const [head] = headsIn(bytes).sort((a, b) => age(b) - age(a));
  if (head === undefined) return { pageSize: PAGE_SIZES[0]!, count: 0, transaction: 0, roots: [] };
  return {
    pageSize: bytes.readUInt32LE(head + HEAD.pageSize),
    count: number(bytes, head + HEAD.count),
    transaction: age(head),
    roots: [number(bytes, head + HEAD.free), number(bytes, head + HEAD.records)],
  };
}

/** Null where it is damaged itself, which may lead anywhere. */
function recordAt(bytes: Buffer, at: number, pageSize: number): { key: string; value: Buffer } | null {
  try {
    const end = at + ENTRY.key + bytes.readUInt16LE(at + ENTRY.keySize);
    const key = bytes.toString('utf8', at + ENTRY.key, end);
    const begin = bytes.readUInt16LE(at + ENTRY.isElsewhere) ? elsewhere(bytes, end, pageSize) : end;
    const value = bytes.subarray(begin, begin + bytes.readUInt32LE(at + ENTRY.size));
    JSON.parse(String(value));
    return KEY.test(key) && isWhole(value) ? { key, value } : null;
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
