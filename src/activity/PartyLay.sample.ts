import { reg } from '../core/registry';
import { Node } from '../engine';
import { bindUnder } from '../ui/bind';
import { banquets, ownBanquet } from './banquet.sample';
import { holdFestival } from './festival.sample';

/** The player's own banquet is on. */
export default (): void => {
  holdFestival();
  Object.assign(reg.userMgr, { otherPartyList: banquets(), myPartyInfo: ownBanquet(4) });
};

/** He may hold one, and chooses for whom. */
export const choosing = (node: Node): void => {
  holdFestival();
  reg.userMgr.otherPartyList = banquets();
  bindUnder(node, 'openLay', Node).active = true;
};

/** Nobody has a table, and he has too few points for one. */
export const early = (): void => holdFestival(20);
