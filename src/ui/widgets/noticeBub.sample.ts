/*
 * Sets the text before it calls `shipei`, which measures the node that bears it.
 */
import { type Node, RichText } from '../../engine';
import { bindUnder } from '../bind';
import { noticeBub } from './noticeBub';

export default (node: Node): void => {
  bindUnder(node, 'rit', RichText).text = '今天的豆浆，<color=#b5481d>第二杯半价</color>';
  node.get(noticeBub)?.shipei();
};
