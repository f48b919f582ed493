import { holdOffers } from '../../../tools/gallery/offers';
import { reg } from '../../core/registry';
import type { Node } from '../../engine';
import { bindUnder } from '../../ui/bind';
import { luckyWheelLay } from './luckyWheelLay';

const wheel = (value: string) => {
  holdOffers({ 钻石转盘: { value } });
  reg.userMgr.diamond = 12680;
};

export default (): void => wheel('1');
export const usedUp = (): void => wheel('6');
export const won = (page: Node): void => {
  wheel('1');
  const panel = bindUnder(page, 'HD_luckyWheelLay', luckyWheelLay);
  panel.scheduleOnce(() => panel.stop('1.5', '150'));
};
