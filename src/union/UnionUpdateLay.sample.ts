import type { Node } from '../engine';
import { UnionUpdateLay } from './UnionUpdateLay';

export default (node: Node): void => node.get(UnionUpdateLay)?.setData({ lastLv: 6, curLv: 7 });

/** Nothing new but room for two more. */
export const quiet = (node: Node): void => node.get(UnionUpdateLay)?.setData({ lastLv: 10, curLv: 11 });
