import type { Node } from '../engine';
import { ExpandSingleSelectCompose } from './ExpandSingleSelectCompose';
import { dealCards } from './strategyCards.sample';

export default (node: Node): void => node.get(ExpandSingleSelectCompose)?.setData(dealCards().category, {});
