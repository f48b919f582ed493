/*
 * Posts sample talents to two house seats and to the player's own square, so that the list shows
 * both kinds.
 */
import { reg } from '../../core/registry';
import { openArea } from './sample';

export default (): void => {
  const { now, seatOf } = openArea();
  const { userMgr } = reg;
  const talents = Object.values(userMgr.talentList);
  const seats = [seatOf(5), seatOf(333)];
  userMgr.richMyStationRanks = seats.map(seat => userMgr.chargeStationDataById(seat));
  // The first seat gets talents 0 to 5, the second 6 to 10, which leaves one of its places empty.
  for (const [i, { id }] of seats.entries())
    for (const talent of talents.slice(6 * i, 6 * i + 6 - i)) talent.richareaId = id;
  const talentId = talents.slice(12, 15).map(talent => talent.talentId);
  userMgr.selfRichList = { 2: { seatId: 2, talentId, getRewardTime: now - 90_000 } };
};

export const empty = (): void => {
  openArea();
};
