import { unionPartyType } from '../core/enums/rivals';

/** The tables of a banquet, seven seats each. Behind the last guest one seat is free; empty tables wait for more. */
export function seatGuests<T>(guests: readonly T[]): (T | null)[][] {
  const { TABLE, SHOW } = unionPartyType;
  const seats = [...guests, null];
  const count = Math.max(SHOW, Math.ceil(seats.length / TABLE));
  return Array.from({ length: count }, (_, table) => seats.slice(table * TABLE, (table + 1) * TABLE));
}
