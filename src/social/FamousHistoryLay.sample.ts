/*
 * Fills hall 2 with sample champions and points the history page at that hall.
 */
import { reg } from '../core/registry';
import type { Node } from '../engine';
import { FamousHistoryLay } from './FamousHistoryLay';
import { champions } from './sampleBoards';

export default (node: Node): void => {
  reg.userMgr.fame = { hasWorship: false, hallOfFameList: { 2: champions() } };
  node.get(FamousHistoryLay)?.setViewFameType(2);
};
