/*
 * Gives hall 2 some champions with the worship still open, or empties the halls with it spent.
 */
import { reg } from '../core/registry';
import { champions } from './sampleBoards';

export default (): void => {
  reg.userMgr.fame = { hasWorship: false, hallOfFameList: { 2: champions() } };
};

/** Nobody has won a board yet. */
export const empty = (): void => {
  reg.userMgr.fame = { hasWorship: true, hallOfFameList: {} };
};
