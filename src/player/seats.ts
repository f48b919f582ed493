import type { RichBattle, Table } from '../data/rows';

/** Stands for the station id of a player's own square. */
export const OWN_SQUARE = -1;

export interface Seat {
  static: RichBattle;
  /** Within its station, from 1. */
  pos: number;
  stationId: number;
}

/** Numbers the seats of all stations from 1, as the server does. */
export function numberSeats(stations: Table<RichBattle>) {
  const seats: Record<number, Seat> = {};
  /** By station id "_" place. */
  const numbers: Record<string, number> = {};
  let number = 0;
  for (const row of Object.values(stations)) {
    for (let pos = 1; pos <= row.capacity; pos++) {
      number += 1;
      seats[number] = { static: row, pos, stationId: row.ID };
      numbers[`${row.ID}_${pos}`] = number;
    }
  }
  return { seats, numbers };
}
