/*
 * Puts the welfare screen into set states for the gallery: open prepares the player's data, and
 * the tab variants then switch the built screen over.
 */
import { holdOffers } from '../../../tools/gallery/offers';
import { DAY } from '../../core/CommonTime';
import { reg } from '../../core/registry';
import type { Node } from '../../engine';
import { bindUnder } from '../../ui/bind';
import { Tabs } from '../../ui/widgets/Tabs';
import { ActivityWelfareLay } from './ActivityWelfareLay';

const open = (days = 0) => {
  holdOffers();
  // Zero days short-circuits to an end time of 0; 22.4 days gives the server's time plus 22.4
  // times DAY.
  const monthCardEndTime = days && reg.time.getServerTime() + days * DAY;
  Object.assign(reg.userMgr, { monthCardEndTime, lastGetMonthCardTime: 0, vipLevel: 2, diamond: 12680 });
};

export default (): void => open();
/** Bought, and today's diamonds wait. */
export const claimable = (): void => open(22.4);

const packs = (tab: number) => (page: Node) => {
  open();
  const screen = page.get(ActivityWelfareLay);
  // The optional call leaves a page without this screen alone.
  screen?.scheduleOnce(() => {
    bindUnder(page, 'tabs', Tabs).chosen = tab;
    screen.setType(2);
  });
};
export const discounts = packs(0);
export const vip = packs(1);
