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

/** A town in two pages, where the first one ends. */
export const firstPage = (node: Node): void => {
  const home = node.get(MainUiControl)!;
  reg.db.UNLOCK_SPACE_BUILD_ID = '201200';
  reg.config.isUnlockMultimap = true;
  home.scheduleOnce(() => home.scrollToOffset(201200), 1.5);
};

/** And where it goes on. */
export const secondPage = (node: Node): void => {
  firstPage(node);
  const home = node.get(MainUiControl)!;
  // The pages come after much else of the town, which takes a while at a few frames a second.
  const turn = () => {
    if ('setBuildPageAction' in home.map) home.map.setBuildPageAction(2);
    else home.scheduleOnce(turn, 0.2);
  };
  home.scheduleOnce(turn, 2.5);
};
