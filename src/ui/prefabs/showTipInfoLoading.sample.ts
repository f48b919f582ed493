import { Label, type Node } from '../../engine';
import { bindUnder } from '../bind';

export default (node: Node): void => {
  node.y = 200;
  bindUnder(node, 'tip_label', Label).text = '升级成功！';
};
