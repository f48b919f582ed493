import { type Node, Sprite } from '../engine';
import type { SpineAction } from '../ui/services';
import { showHead } from '../ui/widgets/PlayerCard';
import * as buttons from './common/buttons';
import * as fingers from './common/fingers';
import * as goTo from './common/goTo';
import * as redPoints from './common/redPoints';
import * as session from './common/session';
import * as sharing from './common/sharing';
import * as states from './common/states';
import * as touchLog from './common/touchLog';

declare module '../core/registry' {
  interface Registry {
    fun: typeof CommonFun;
  }
}

/** What the screens of all features share: one service, one module a topic. */
export const CommonFun = {
  ...buttons,
  ...fingers,
  ...goTo,
  ...redPoints,
  ...session,
  ...sharing,
  ...states,
  ...touchLog,

  updatePlayerHeadImgByData: (head: string | null, node: Node): void => showHead(node.get(Sprite)!, head),
  addNodeAndCreateSpineAction: (_action: SpineAction): void => {},
};
