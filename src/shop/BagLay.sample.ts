/*
 * Shows the safe on each of its tabs, switching through `scheduleOnce` rather than within the call
 * itself.
 */
import { bagType } from '../core/enums/goods';
import type { Node } from '../engine';
import { BagLay } from './BagLay';

const show = (tab: number) => (node: Node) => {
  const bag = node.get(BagLay);
  bag?.scheduleOnce(() => bag.setState(tab));
};

export default show(bagType.ALL);
export const cards = show(bagType.EXPAND);
export const compose = show(bagType.COMPOSE);
