/*
 * Turns the two kinds of seats in the player state into one list of a common shape and works out
 * what such a seat has earned. The list is built anew at each call, so it is a snapshot of
 * userMgr; time and income are computed from a seat on demand, with incomeOf resting on secondsOf.
 */
import { reg } from '../../core/registry';
import type { RichBattle } from '../../data/rows';
import { OWN_SQUARE } from '../../player/seats';
import { num } from '../../player/values';

/** A seat on which the player's talents earn finance coins. */
export interface OwnSeat {
  /** Its number through all stations; 0 on the own square. */
  id: number;
  stationId: number;
  pos: number;
  station: RichBattle;
  talentIds: number[];
  getRewardTime: number;
}

/** Those in the stations, then those on his own square. */
export function ownSeats(): OwnSeat[] {
  const { userMgr } = reg;
  const talents = Object.values(userMgr.talentList);
  const stations = (userMgr.richMyStationRanks ?? []).flatMap(({ id, getRewardTime, pos, static: station }) => {
    if (!station || !pos) return [];
    // A station seat does not name its talents: they are found by the seat number they carry,
    // whereas a seat on the square lists its own.
    const talentIds = talents.filter(({ richareaId }) => num(richareaId) === id).map(({ talentId }) => talentId);
    return { id, stationId: station.ID, pos, station, talentIds, getRewardTime: num(getRewardTime) };
  });
  const square = userMgr.getSelfRealRichList().map(({ getRewardTime, pos, talentId: talentIds }) => ({
    id: 0,
    stationId: OWN_SQUARE,
    pos,
    station: userMgr.getSelfRichDBSetting(),
    talentIds,
    getRewardTime: num(getRewardTime),
  }));
  return [...stations, ...square];
}

/**
 * A reward time ahead of the server clock gives 0, not a negative span.
 */
export const secondsOf = ({ getRewardTime }: OwnSeat): number => Math.max(0, reg.time.getServerTime() - getRewardTime);

export function incomeOf(seat: OwnSeat): string {
  const { userMgr } = reg;
  const rate = userMgr.getRichStationFinanceAdd(seat.stationId, seat.pos) ?? 0;
  return userMgr.getSeatIncome(seat.talentIds, rate, secondsOf(seat));
}
