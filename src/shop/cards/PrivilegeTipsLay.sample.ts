/*
 * Opens the tip for privilege type 1 or 2.
 */
import type { Node } from '../../engine';
import { PrivilegeTipsLay } from './PrivilegeTipsLay';

const show = (type: number) => (page: Node) => page.get(PrivilegeTipsLay)?.setData({ type });

export default show(1);
export const invest = show(2);
