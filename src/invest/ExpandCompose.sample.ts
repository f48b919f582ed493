import type { Node } from '../engine';
import { ExpandCompose } from './ExpandCompose';
import { dealCards } from './strategyCards.sample';

export default (node: Node): void => node.get(ExpandCompose)?.setData(dealCards().card, {});
