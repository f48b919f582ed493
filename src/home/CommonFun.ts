import { reg } from '../core/registry';
import type { SpineAction } from '../ui/services';
import * as buttons from './common/buttons';
import * as session from './common/session';
import * as sharing from './common/sharing';

declare module '../core/registry' {
  interface Registry {
    fun: typeof CommonFun;
  }
}

/** What the screens of all features share: one service, one module a topic. */
export const CommonFun = {
  ...buttons,
  ...session,
  ...sharing,

  // Until the town is there: nothing to go to, nothing to point at.
  goToLayById: (_id: number | string, _first?: unknown, _second?: unknown): unknown =>
    reg.commonUi.createShowTipInfo('暂未开放'),
  loopLookFingerLayer: (): void => {},
  addNodeAndCreateSpineAction: (_action: SpineAction): void => {},
  addTouchInfoByStr1: (_mark: string): void => {},
};
