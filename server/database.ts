import { spawnSync } from 'node:child_process';
import { existsSync, mkdirSync, readFileSync, renameSync } from 'node:fs';
import { join } from 'node:path';
import { open, type RootDatabase } from 'lmdb';
import { playerKey } from './Players';

type Database = RootDatabase<Buffer, string>;

/** The whole world was one file once. */
const FORMER = 'players.json';

/** Opens the database of a folder. What is damaged stays beside it under another name, and the world begins anew. */
export function openDatabase(folder: string): Database {
  mkdirSync(folder, { recursive: true });
  const path = join(folder, 'world');
  const database = orAside(path, () => openSound(path)) ?? openSound(path);
  const former = join(folder, FORMER);
  if (existsSync(former)) orAside(former, () => carryOver(former, database));
  return database;
}

/** Gives what `work` gives, or sets the file aside that it fails on. */
function orAside<T>(path: string, work: () => T): T | null {
  try {
    return work();
  } catch (error) {
    const aside = `${path}.damaged-${Date.now()}`;
    console.error(`game server: ${path} is damaged (${error}). It was set aside as ${aside}.`);
    renameSync(path, aside);
    return null;
  }
}

const READ_ALL = `
  import { open } from '${import.meta.resolve('lmdb')}';
  for (const { value } of open({ path: process.argv[1], encoding: 'binary', readOnly: true }).getRange()) {
    JSON.parse(String(value));
  }
`;

/** Some damage ends whatever process comes across it, so another one reads everything first. */
function openSound(path: string): Database {
  if (existsSync(join(path, 'data.mdb'))) {
    const { status, stderr } = spawnSync(process.execPath, ['--input-type=module', '-e', READ_ALL, path]);
    if (status !== 0) throw new Error(/^.*(Error|Assertion).*$/m.exec(String(stderr))?.[0] ?? 'it can not be read');
  }
  return open({ path, encoding: 'binary', overlappingSync: false });
}

function carryOver(file: string, database: Database): void {
  const players = Object.entries(JSON.parse(readFileSync(file, 'utf8')));
  database.transactionSync(() => {
    for (const [id, player] of players) {
      const key = playerKey(Number(id));
      if (!database.doesExist(key)) database.put(key, Buffer.from(JSON.stringify(player)));
    }
  });
  renameSync(file, `${file}.carried-over`);
}
