import { eventType } from '../core/enums/town';
import { reg } from '../core/registry';
import type { Node } from '../engine';
import { RandomEventLay } from './RandomEventLay';

const show = (node: Node, isShop: boolean): void => {
  const events = Object.entries(reg.db.RandomEvent);
  const [eventId] = events.find(([, { type }]) => (type === eventType.SHOP) === isShop)!;
  node.get(RandomEventLay)?.setData({ eventId: Number(eventId), randomNumber: 500012 });
};

export default (node: Node): void => show(node, true);

export const visitor = (node: Node): void => show(node, false);
