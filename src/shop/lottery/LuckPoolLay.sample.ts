import { holdOffers } from '../../../tools/gallery/offers';
import { reg } from '../../core/registry';
import type { Node } from '../../engine';
import { bindUnder } from '../../ui/bind';
import { LuckBoard } from './LuckBoard';

const luck = (luckValue: number) => {
  holdOffers();
  Object.assign(reg.userMgr, { diamond: 420, luckValue });
};

export default (): void => luck(64);
export const full = (): void => luck(100);
/** In the middle of ten. */
export const drawing = (page: Node): void => {
  luck(64);
  const board = bindUnder(page, 'board', LuckBoard);
  board.scheduleOnce(() => board.begin(reg.db.TURN_TABLE_WEIGHT.split(';').slice(0, 10).join(';')));
};
