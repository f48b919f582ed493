import { reg } from '../core/registry';
import type { BuildUpdate, Prize, Table } from '../data/rows';
import type { UserMgr } from './UserMgr';

const indexes = new WeakMap<object, Map<string, Map<string, object>>>();

/**
 * The first row with these values. Formulas and red points ask for the same few columns all the time, so a table is
 * walked once for each set of columns.
 */
export function findRow<Row extends object>(table: Table<Row>, wanted: Partial<Row>): Row | undefined {
  if (!table) return undefined;
  const columns = Object.keys(wanted) as (keyof Row)[];
  const keyOf = (row: Partial<Row>) => columns.map(column => row[column]).join();
  const ofTable = indexes.get(table) ?? new Map<string, Map<string, Row>>();
  indexes.set(table, ofTable);
  let index = ofTable.get(columns.join());
  if (!index) {
    // The last of equal keys wins in a map, the first must.
    index = new Map(
      Object.values(table)
        .map(row => [keyOf(row), row] as const)
        .reverse(),
    );
    ofTable.set(columns.join(), index);
  }
  return index.get(keyOf(wanted)) as Row | undefined;
}

/** What a building is at a level; none beyond the last. */
export const levelRow = (buildingId: number, Level: number): BuildUpdate | undefined =>
  findRow(reg.db.BuildUpdateDB, { buildingId, Level });

export const firstPrize = (prizes?: Prize) => reg.goods.CreatePrize(prizes)[0];

/** Whether the player holds all of a price. */
export function holdsPrice(player: UserMgr, price?: Prize): boolean {
  return reg.goods
    .CreatePrize(price)
    .every(({ typeId, count }) => reg.arith.isBigSame(player.getItemNumByType(typeId), count));
}
