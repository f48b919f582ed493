import { reg } from '../core/registry';
import type { Node } from '../engine';
import { MainUiControl } from './MainUiControl';

/** Something happens in every shop, and somebody waits at every spot. */
export const events = (node: Node): void => {
  const home = node.get(MainUiControl)!;
  const eventList = Object.keys(reg.db.RandomEvent).map(Number);
  const none = {
    nextAddBuildEventTs: 0,
    curDayRemainAddBuildCnt: 0,
    nextAddPersonEventTs: 0,
    curDayRemainAddPersonCnt: 0,
  };
  home.scheduleOnce(() => home.updateEventBtn({ eventList, ...none }), 1);
};
