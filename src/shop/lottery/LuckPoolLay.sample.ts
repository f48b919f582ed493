import { FROM_LUCK_POOL, talentId } from '../../../assets/tables/joining';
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
/** Its talent has joined. */
export const joined = (): void => {
  luck(100);
  reg.userMgr.talentList[talentId(FROM_LUCK_POOL)] = Object.values(reg.userMgr.talentList)[0]!;
};
/** In the middle of ten. */
export const drawing = (page: Node): void => {
  luck(64);
  const board = bindUnder(page, 'board', LuckBoard);
  board.scheduleOnce(() => board.begin(reg.db.TURN_TABLE_WEIGHT.split(';').slice(0, 10).join(';')));
};
