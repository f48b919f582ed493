import type { Node } from '../../engine';
import { DialogLay } from '../DialogLay';

export default (node: Node): void =>
  node.get(DialogLay)?.setData({
    title: '温馨提示',
    content: '网络不稳定，是否重新连接？',
    leftFun: () => {},
    rightFun: () => {},
  });
