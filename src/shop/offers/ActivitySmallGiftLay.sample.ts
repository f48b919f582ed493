import { holdOffers } from '../../../tools/gallery/offers';
import { reg } from '../../core/registry';
import type { Node } from '../../engine';
import { ActivitySmallGiftLay } from './ActivitySmallGiftLay';

const FOR_EVER = 2 ** 31 - 1;

const show =
  (tab: number, loginFundEndTime = 0) =>
  (page: Node) => {
    holdOffers({ 每日礼包: { taken: [0] }, 身份基金: { value: '7' }, 登录基金: { value: '4', taken: [0, 1] } });
    Object.assign(reg.userMgr, { loginFundEndTime });
    const screen = page.get(ActivitySmallGiftLay);
    screen?.scheduleOnce(() => screen.changeBut(tab));
  };

export default show(1);
export const identity = show(3);
export const login = show(4, FOR_EVER);
