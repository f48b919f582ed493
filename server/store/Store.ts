import { closeSync } from 'node:fs';
import { type RootDatabase, type Transaction, TransactionFlags } from 'lmdb';
import { guard } from '../../src/core/guard';
import { isElsewhere, openDatabase, openFile } from './database';
import { sealed } from './seal';

/** In milliseconds: so often some of all records are looked at, and after so many looks each of a small town had its turn. */
export const LOOK_EVERY = 100;
const ROUND = 100;
/** Records in one look: those of thousands who don't play any more must cost the others nothing. */
const MOST_AT_ONCE = 10;
/** In milliseconds. */
const [FLUSH_EVERY, REST] = [1000, 1000];

interface Changed {
  key: string;
  bytes: Buffer;
}

/**
 * What outlives the process: plain objects by key, which whoever gets one changes as he likes. Those that somebody got
 * are written by the next `save`, all that differ from what was kept in one transaction; the rest within ten seconds, or
 * in a town of thousands within minutes.
 */
export class Store {
  private database: RootDatabase<Buffer, string> | null;
  private readonly folder: string | null;
  private file: number | null;
  private isGone = false;
  private readonly records = new Map<string, unknown>();
  /** Keys of what somebody got since the last write. */
  private readonly lent = new Set<string>();
  private round = this.records.keys();
  /** Keys of what found no room on a full disk, the latest tries at the end. */
  private readonly unsaved = new Set<string>();
  /** After a write that failed: each try complains in the log. */
  private restsUntil = 0;
  private flushedAt = 0;
  /** What has reached the disk last. As long as somebody reads it, nothing is written over it. */
  private flushed: Transaction | null = null;
  /** What goes on when the next save is through. */
  private waiting: (() => void)[] = [];

  /** Without a folder everything ends with the process. */
  constructor(folder: string | null) {
    this.folder = folder;
    this.database = folder ? openDatabase(folder) : null;
    this.file = folder ? openFile(folder) : null;
    for (const { key, value } of this.database?.getRange() ?? []) this.records.set(key, JSON.parse(String(value)));
  }

  /** False while what players do would be lost with the process: the disk is full, or the world gone. */
  get isKeeping(): boolean {
    return !this.unsaved.size && !this.isGone;
  }

  keys(kind: string): string[] {
    return [...this.records.keys()].filter(key => key.startsWith(kind));
  }

  get(key: string): unknown {
    this.lent.add(key);
    return this.records.get(key);
  }

  /** To look at only: nothing is written for it. */
  look(key: string): unknown {
    return this.records.get(key);
  }

  set(key: string, record: unknown): void {
    this.lent.add(key);
    this.records.set(key, record);
  }

  /** Brings up to date what was kept by a former version. It is written when it has its turn: after a crash it happens again. */
  renew<T>(kind: string, renewed: (record: T) => T): T[] {
    return this.keys(kind).map(key => {
      const record = renewed(this.records.get(key) as T);
      this.records.set(key, record);
      return record;
    });
  }

  /** For good, and all at once. */
  forget(keys: string[]): void {
    for (const key of keys) this.records.delete(key);
    const { database } = this;
    if (keys.length && database) guard(() => database.transactionSync(() => keys.map(key => database.remove(key))));
  }

  /** Does something once all that was changed before is kept. Whoever asks in the same moment shares one transaction. */
  whenKept(work: () => void): void {
    if (!this.waiting.length) setImmediate(() => this.save());
    this.waiting.push(work);
  }

  save(): void {
    const { database } = this;
    if (!database) this.lent.clear();
    else if (performance.now() >= this.restsUntil) guard(() => this.write(database));
    for (const work of this.waiting.splice(0)) guard(work);
  }

  /** Every `LOOK_EVERY`: a part of all records, for changes behind the back of `get`. All at once would hold up answers. */
  patrol(): void {
    // First what couldn't be written: its player may have left since.
    for (const key of [...this.unsaved].slice(0, MOST_AT_ONCE)) this.lent.add(key);
    for (let left = Math.min(MOST_AT_ONCE, Math.ceil(this.records.size / ROUND)); left > 0; left--) {
      const { done, value } = this.round.next();
      if (done) this.round = this.records.keys();
      else this.lent.add(value);
    }
    this.save();
    this.noticeExchange();
  }

  async close(): Promise<void> {
    for (const key of this.records.keys()) this.lent.add(key);
    this.restsUntil = 0;
    this.save();
    if (!this.isKeeping)
      console.error("\ngame server: what players did since they couldn't be saved is missing at the next start");
    const { database } = this;
    this.database = null;
    this.hold(null);
    if (this.file !== null) closeSync(this.file);
    this.file = null;
    await database?.close();
  }

  /** Somebody may copy a world back while this one is played: the database goes on writing to what nobody finds. */
  private noticeExchange(): void {
    const { file, folder, isGone: wasGone } = this;
    this.isGone = file !== null && folder !== null && isElsewhere(file, folder);
    if (!this.isGone || wasGone) return;
    const advice =
      'The game goes on, but what players do now is missing when it is started again: it plays what lies there then';
    console.error(`\ngame server: its world was deleted, moved or replaced. ${advice}`);
  }

  /** The end of this process costs nothing that was written; against a power cut the disk is waited for once a second. */
  private pace(): TransactionFlags {
    const { ABORTABLE, NO_SYNC_FLUSH, SYNCHRONOUS_COMMIT } = TransactionFlags;
    if (performance.now() < this.flushedAt + FLUSH_EVERY) return ABORTABLE | SYNCHRONOUS_COMMIT | NO_SYNC_FLUSH;
    this.flushedAt = performance.now();
    return ABORTABLE | SYNCHRONOUS_COMMIT;
  }

  private hold(flushed: Transaction | null): void {
    this.flushed?.done();
    this.flushed = flushed;
  }

  /** A full disk ends nobody's game: what finds no room is tried again, and keeps back nothing else. */
  private write(database: RootDatabase<Buffer, string>): void {
    const { isKeeping: wasKeeping, unsaved } = this;
    const keys = [...this.lent];
    this.lent.clear();
    // One after the other: with thousands of them, all their texts at once would fill the memory.
    const changed = keys.flatMap(key => {
      if (!this.records.has(key)) return [];
      const bytes = sealed(this.records.get(key));
      return database.getBinary(key)?.equals(bytes) ? [] : { key, bytes };
    });
    for (const key of keys) unsaved.delete(key);
    const error = this.put(database, changed);
    if (error) for (const { key } of this.squeeze(database, changed)) unsaved.add(key);
    // A disk that fills up in the midst of a write reads like one that is broken.
    const advice = 'Is the disk full? The game goes on, but what they do now is lost if it stops before this is mended';
    // The database has complained by then, many times, without a new line.
    if (wasKeeping && !this.isKeeping) console.error(`\ngame server: players can't be saved. ${advice}: ${error}`);
    if (!wasKeeping && this.isKeeping) console.warn('\ngame server: players are saved again');
  }

  /** In one transaction. Gives what went wrong. */
  private put(database: RootDatabase<Buffer, string>, changed: Changed[]): unknown {
    try {
      if (changed.length) {
        const flags = this.pace();
        database.transactionSync(() => changed.map(({ key, bytes }) => database.put(key, bytes)), flags);
        if (!(flags & TransactionFlags.NO_SYNC_FLUSH)) this.hold(database.useReadTransaction());
      }
      return null;
    } catch (error) {
      // A full disk has no room for both.
      this.hold(null);
      this.restsUntil = performance.now() + REST;
      return error;
    }
  }

  /** One after the other, the smallest first. Gives those for which there is no more room. */
  private squeeze(database: RootDatabase<Buffer, string>, changed: Changed[]): Changed[] {
    const left = changed.toSorted((a, b) => a.bytes.length - b.bytes.length);
    while (left[0] && !this.put(database, [left[0]])) left.shift();
    return left;
  }
}
