import { Label, type Node } from '../../engine';
import { bindUnder } from '../bind';

export default (node: Node): void => {
  node.y = 200;
  bindUnder(node, 'tip_label', Label).text = '升级成功！';
};

export const long = (node: Node): void => {
  node.y = 200;
  const label = bindUnder(node, 'tip_label', Label);
  Object.assign(label, {
    overflow: 'height',
    wrap: true,
    text: '今晚八点全镇停电检修，收银机照常营业，霓虹灯要歇一歇，请各位老板提前备好蜡烛。',
  });
  label.node.width = 600;
};
