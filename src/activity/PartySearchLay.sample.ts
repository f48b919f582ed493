import type { Node } from '../engine';
import { banquets } from './banquet.sample';
import { PartySearchLay } from './PartySearchLay';

export default (node: Node): void => node.get(PartySearchLay)!.show(banquets()[1]!);

export const over = (node: Node): void => node.get(PartySearchLay)!.show({ ...banquets()[2]!, endTs: 1 });
