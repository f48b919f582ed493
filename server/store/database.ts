import { spawnSync } from 'node:child_process';
import {
  copyFileSync,
  existsSync,
  fstatSync,
  mkdirSync,
  openSync,
  readFileSync,
  renameSync,
  rmSync,
  statSync,
} from 'node:fs';
import { join } from 'node:path';
import { open, type RootDatabase } from 'lmdb';
import { playerKey } from './Players';
import { hasBothHeads, isTorn, salvage } from './salvage';

type Database = RootDatabase<Buffer, string>;

const DATA = 'data.mdb';
/** The whole world was one file once. */
const FORMER = 'players.json';

/** Opens the database of a folder. A damaged one stays beside it under another name, and what it still holds goes on. */
export function openDatabase(folder: string): Database {
  mkdirSync(folder, { recursive: true });
  const path = join(folder, 'world');
  const damage = damageOf(path);
  if (damage) mend(path, damage);
  const database = openAt(path);
  claim(path, database);
  const former = join(folder, FORMER);
  if (existsSync(former)) carryOver(former, database);
  return database;
}

export const openFile = (folder: string): number => openSync(join(folder, 'world', DATA), 'r');

/** Who has a file open goes on with it after it was deleted or moved, and its name may lead to another one by then. */
export function isElsewhere(file: number, folder: string): boolean {
  try {
    return fstatSync(file).ino !== statSync(join(folder, 'world', DATA)).ino;
  } catch {
    return true;
  }
}

const openAt = (path: string): Database => open({ path, encoding: 'binary', overlappingSync: false });

/** Where a server writes down its process. Like all records it outlives a damage. */
const HOST = 'server/process';

/** Two servers that start at the same moment are both alone when they look. The first who writes stays. */
function claim(path: string, database: Database): void {
  try {
    // Only whoever has read stands in the list of readers.
    database.getKeysCount();
  } catch {
    // In another container a process can have the same number, and holds its place in that list.
    throw new Error(`${path} was left as it is: another container plays in this world. Stop it first`);
  }
  const isHere = (host: string) => new RegExp(`^ *${host} `, 'm').test(database.readerList());
  const own = String(process.pid);
  let host = own;
  try {
    database.transactionSync(() => {
      const former = String(database.getBinary(HOST) ?? own);
      if (former !== own && isHere(former)) host = former;
      else database.put(HOST, Buffer.from(own));
    });
  } catch {
    // A full disk keeps nobody from playing.
  }
  if (host === own) return;
  void database.close();
  throw new Error(`${path} was left as it is: process ${host} plays in this world. Stop it first`);
}

/** Exit code for what the database itself calls damaged, and for values that are no records. */
const DAMAGED = 3;
/** Reads every record, and looks for room as long as there is some: a damaged list of it would let nothing be kept. */
const LOOK_THROUGH = `
  import { ABORT, open } from ${JSON.stringify(import.meta.resolve('lmdb'))};
  try {
    const database = open({ path: process.argv[1], encoding: 'binary', overlappingSync: false });
    const readers = database.readerList().match(/^ *\\d+/gm)?.map(Number) ?? [];
    const other = readers.find(reader => reader !== process.pid && reader !== process.ppid);
    if (other) throw new Error('process ' + other + ' plays in this world. Stop it first');
    let count = 0;
    for (const { value } of database.getRange()) {
      JSON.parse(String(value));
      count++;
    }
    if (count !== database.getStats().entryCount) throw new SyntaxError('records are missing');
    database.transactionSync(() => {
      database.put('room', Buffer.alloc(2 ** 20));
      // Only now it says whether there was any.
      database.doesExist('room');
      return ABORT;
    });
  } catch (error) {
    console.error(String(error));
    process.exit(error instanceof SyntaxError || [-30797, -30796, -30793, -30782, -30779].includes(error.code) ? ${DAMAGED} : 1);
  }
`;
/** Some damage ends whatever process comes across it, so another one reads everything first. */
const CRASHES = ['SIGSEGV', 'SIGBUS', 'SIGABRT'];

/** Whoever interrupts the look, or may not take it, has proven nothing. Two servers would overwrite each other's players. */
function damageOf(path: string): string | null {
  const data = join(path, DATA);
  if (!existsSync(data) || !statSync(data).size) return null;
  const { status, signal, stderr, error } = spawnSync(process.execPath, [
    '--input-type=module',
    '-e',
    LOOK_THROUGH,
    path,
  ]);
  if (status === 0) return isTorn(data) ? 'it was copied, or the power cut, while its server played' : null;
  const reason = error ?? (/^.*(Error|Assertion).*$/m.exec(String(stderr))?.[0] || `ended by ${signal ?? status}`);
  if (status === DAMAGED || CRASHES.includes(signal ?? '')) return String(reason);
  // The database itself takes that for a lack of memory.
  if (statSync(data).isFile() && !hasBothHeads(data)) return 'one of its heads is lost';
  throw new Error(`${path} was left as it is: ${reason}`);
}

function mend(path: string, damage: string): void {
  const data = join(path, DATA);
  const { records, count } = salvage(data);
  const aside = asideOf(path);
  const mended = `${path}-mended`;
  try {
    mkdirSync(aside);
    // Before the other one: on a full disk a copy fails, where a new database ends the process without a word.
    copyFileSync(data, join(aside, DATA));
    create(mended, records);
  } catch (error) {
    for (const copy of [aside, mended]) rmSync(copy, { recursive: true, force: true });
    throw new Error(
      `${path} is damaged (${damage}). It was left as it is: to mend it takes room for two copies. ${error}`,
    );
  }
  // In one step: whenever this process ends, the world is there.
  renameSync(join(mended, DATA), data);
  rmSync(mended, { recursive: true });
  const saved = `${records.size} of ${count} records could be read and go on`;
  console.error(`game server: ${path} was damaged (${damage}). ${saved}; it was set aside as ${aside}.`);
}

function create(path: string, records: Map<string, Buffer>): void {
  rmSync(path, { recursive: true, force: true });
  const database = openAt(path);
  try {
    database.transactionSync(() => {
      for (const [key, value] of records) database.put(key, value);
    });
  } finally {
    void database.close();
  }
}

const asideOf = (path: string) => `${path}.damaged-${Date.now()}`;

function carryOver(file: string, database: Database): void {
  const text = readFileSync(file, 'utf8');
  const players = playersIn(text);
  if (!players) {
    const aside = asideOf(file);
    renameSync(file, aside);
    console.error(`game server: ${file} is damaged. It was set aside as ${aside}.`);
    return;
  }
  database.transactionSync(() => {
    for (const [id, player] of Object.entries(players)) {
      const key = playerKey(Number(id));
      if (!database.doesExist(key)) database.put(key, Buffer.from(JSON.stringify(player)));
    }
  });
  renameSync(file, `${file}.carried-over`);
}

function playersIn(text: string): object | null {
  try {
    return JSON.parse(text);
  } catch {
    return null;
  }
}
