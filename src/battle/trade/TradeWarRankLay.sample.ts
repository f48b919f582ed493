/*
 * Fills the model with sample boards, then points the rank screen at one of them.
 */
import type { Node } from '../../engine';
import { GROUP, openSection } from './boards.sample';
import { TradeWarRankLay } from './TradeWarRankLay';

const show = (node: Node, section: number): void => {
  openSection();
  node.get(TradeWarRankLay)?.setInitData(GROUP, section);
};

export default (node: Node): void => show(node, 1);

/**
 * Section 4 has a board without entries, which brings up the list's empty text.
 */
export const empty = (node: Node): void => show(node, 4);
