/*
 * Makes up banquet data, with no server behind it. One function lists tables, another seats
 * guests, and the player's own table is the first of the list with his details laid over it. End
 * times count from the server's clock at the moment of the call.
 */
import { MINUTE } from '../core/CommonTime';
import { banquetType } from '../core/enums/social';
import { reg } from '../core/registry';
import type { PartyMainTemp, PartyTemp, SeatTemp } from '../net/records';

const HOSTS = '周慕言 苏半夏 温以宁 江百川 顾知行'.split(' ');
const GUESTS = '苏半夏 江百川 顾知行 温以宁 程野 裴景'.split(' ');
const TALENTS = [500003, 500006, 500002, 500009, 500005, 500012];

/**
 * There are six names, so a count above six still gives six seats.
 */
export const seats = (count: number): SeatTemp[] =>
  GUESTS.slice(0, count).map((name, index) => ({
    userId: 200 + index,
    name,
    talentId: TALENTS[index]!,
    attr: 86200 - 9350 * index,
    score: 45 - 5 * index,
  }));

export const banquets = (): PartyMainTemp[] =>
  HOSTS.map((name, index) => ({
    tableId: 1086 + index,
    tableType: index % 2 ? banquetType.PRIVATE : banquetType.PUBLIC,
    masterId: 100 + index,
    flag: String(24 - 4 * index),
    name,
    titleId: 9 - index,
    titleName: '杭州',
    endTs: reg.time.getServerTime() + MINUTE * (42 + 21 * index),
    member: 1 + index,
    union: '晨曦',
    city: '杭州市',
  }));

/** The player's own table. */
export function ownBanquet(guests: number): PartyTemp {
  const { headUrl, identityId, playerId, playerName } = reg.userMgr;
  const own = { masterId: playerId, flag: `${headUrl}`, name: playerName, titleId: identityId, member: guests };
  // `own` comes last, so its fields win over those of the first table.
  return { mainParty: { ...banquets()[0]!, tableId: 1099, ...own }, list: seats(guests) };
}
