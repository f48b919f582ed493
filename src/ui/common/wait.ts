import { engine, type Node } from '../../engine';
import { ResMgr } from '../ResMgr';
import { WaitLoading } from '../WaitLoading';
import { addLayer } from './layers';

/**
 * Covers the screen until the reply with this id arrives. Its prefab is loaded with the main scene; should it still be
 * on its way, there is no cover, since the reply may overtake it.
 */
export function createWaitLoading(replyId?: number | null): Node | null {
  let isSending = true;
  let node: Node | null = null;
  ResMgr.loadPre('prefabs/waitLoading', prefab => {
    if (!isSending) return;
    node = engine.instantiate(prefab);
    node.name = 'waitLoading';
    addLayer(node);
    if (replyId) node.get(WaitLoading)?.setWaitMsgID(replyId);
  });
  isSending = false;
  return node;
}
