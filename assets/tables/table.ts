import type { Amount, Table } from '../../src/data/rows';

/** Rows under one of their own columns. */
export function keyed<Row, Column extends keyof Row>(column: Column, rows: readonly Row[]): Table<Row> {
  const table: Table<Row> = {};
  for (const row of rows) {
    const key = row[column] as number;
    if (table[key]) throw new Error(`Two rows have the ${String(column)} ${key}`);
    table[key] = row;
  }
  return table;
}

/** Rows under running numbers. */
export function numbered<Row>(rows: readonly Row[], first = 1): Table<Row> {
  return Object.fromEntries(rows.map((row, index) => [first + index, row]));
}

/** A price that reads well: a few leading digits, the rest zeros. Text where a plain number would lose digits. */
export function round(value: number, digits = 2): Amount {
  const rounded = Number(value.toPrecision(digits));
  return rounded < 1e15 ? rounded : BigInt(rounded).toString();
}
