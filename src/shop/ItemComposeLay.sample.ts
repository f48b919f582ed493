/*
 * Opens the compose popup for goods 370002 through setData.
 */
import type { Node } from '../engine';
import { ItemComposeLay } from './ItemComposeLay';

export default (node: Node) => node.get(ItemComposeLay)?.setData(370002);
