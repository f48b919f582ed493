/*
 * Sets rung 11 on the screen, if the node holds it.
 */
import type { Node } from '../engine';
import { IdentityUpdateCompleteLay } from './IdentityUpdateCompleteLay';

export default (node: Node): void => node.get(IdentityUpdateCompleteLay)?.setData(11);
