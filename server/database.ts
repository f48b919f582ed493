import { existsSync, mkdirSync, readFileSync, renameSync, statSync } from 'node:fs';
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

function openSound(path: string): Database {
  const database: Database = open({ path, encoding: 'binary', overlappingSync: false });
  try {
    // To read beyond the end of a file that was cut off would end the process.
    const { pageSize, lastPageNumber } = database.getStats() as { pageSize: number; lastPageNumber: number };
    if (statSync(join(path, 'data.mdb')).size < pageSize * lastPageNumber) throw new Error('its end is missing');
    for (const { value } of database.getRange()) JSON.parse(String(value));
    return database;
  } catch (error) {
    database.close();
    throw error;
  }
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
