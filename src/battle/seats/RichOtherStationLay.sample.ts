/*
 * Shows four sample seats as those of one player. setData comes first, since setUpdateData drops
 * seats of anybody but the player set there.
 */
import { reg } from '../../core/registry';
import type { Node } from '../../engine';
import { RichOtherStationLay } from './RichOtherStationLay';
import { openArea } from './sample';

const SOMEBODY = 10_400_001;

export default (node: Node): void => {
  const { seatOf } = openArea();
  const seats = [3, 41, 180, 333].map(id => reg.userMgr.chargeStationDataById(seatOf(id)));
  node.get(RichOtherStationLay)?.setData(SOMEBODY);
  node.get(RichOtherStationLay)?.setUpdateData(seats, SOMEBODY);
};

export const empty = (): void => {
  openArea();
};
