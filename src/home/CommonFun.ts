import { reg } from '../core/registry';
import { type Node, Sprite, type Vec2 } from '../engine';
import type { SpineAction } from '../ui/services';
import { showHead } from '../ui/widgets/PlayerCard';
import * as buttons from './common/buttons';
import * as redPoints from './common/redPoints';
import * as session from './common/session';
import * as sharing from './common/sharing';
import * as states from './common/states';

declare module '../core/registry' {
  interface Registry {
    fun: typeof CommonFun;
  }
}

/** What the screens of all features share: one service, one module a topic. */
export const CommonFun = {
  ...buttons,
  ...redPoints,
  ...session,
  ...sharing,
  ...states,

  // Until the town is there: nothing to go to, nothing to point at.
  goToLayById: (_id: number | string, _first?: unknown, _second?: unknown): unknown =>
    reg.commonUi.createShowTipInfo('暂未开放'),
  loopLookFingerLayer: (): void => {},
  addFingerLay: (_node: Node, _position?: Vec2, _tap?: () => void): void => {},
  removeFingerLay: (_node: Node): void => {},
  firstOutSignIn: (): void => {},
  updatePlayerHeadImgByData: (head: string | null, node: Node): void => showHead(node.get(Sprite)!, head),
  addNodeAndCreateSpineAction: (_action: SpineAction): void => {},
  addTouchInfoByStr1: (_mark: string): void => {},
};
