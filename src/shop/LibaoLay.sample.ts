/*
 * Opens the popup with one of two pack ids.
 */
import type { Node } from '../engine';
import { LibaoLay } from './LibaoLay';

const show = (pack: number) => (node: Node) => node.get(LibaoLay)?.setData(pack);

export default show(360001);
export const small = show(360004);
