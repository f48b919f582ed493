import { engine } from '../../engine';
import { ResMgr } from '../ResMgr';
import { WaitLoading } from '../WaitLoading';
import { addLayer } from './layers';

/**
 * Covers the screen until the reply with this id arrives. Its prefab is loaded with the main scene, so the cover lies
 * there when the request leaves.
 */
export function createWaitLoading(replyId?: number | null): void {
  ResMgr.loadPre('prefabs/waitLoading', prefab => {
    const node = engine.instantiate(prefab);
    node.name = 'waitLoading';
    addLayer(node);
    if (replyId) node.get(WaitLoading)?.setWaitMsgID(replyId);
  });
}
