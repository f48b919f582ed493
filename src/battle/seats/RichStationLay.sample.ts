/*
 * Shows either a house with its sample holders or the player's own square. For the house, setData
 * has to name it before setUpdateData, which ignores seats of any other.
 */
import { reg } from '../../core/registry';
import type { Node } from '../../engine';
import { OWN_SQUARE } from '../../player/seats';
import { RichStationLay } from './RichStationLay';
import { openArea } from './sample';

const BEST = 1001;

export default (node: Node): void => {
  const { held } = openArea();
  const screen = node.get(RichStationLay);
  screen?.setData(BEST);
  // The sample seats are spread over several houses, and the screen does not sort out strangers
  // itself.
  const seats = held.map(seat => reg.userMgr.chargeStationDataById(seat));
  screen?.setUpdateData(
    seats.filter(({ stationId }) => stationId === BEST),
    BEST,
  );
};

/** The player's own square, from which nobody can drive him. */
export const square = (node: Node): void => {
  const { now } = openArea();
  reg.userMgr.selfRichList = { 1: { seatId: 1, talentId: [500001], getRewardTime: now } };
  node.get(RichStationLay)?.setData(OWN_SQUARE);
};
