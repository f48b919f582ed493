import { Label, type Node, Sprite } from '../../engine';
import { bindUnder } from '../bind';
import { ResMgr } from '../ResMgr';

export default (node: Node): void => {
  ResMgr.loadSpf('myGui/item/100001', node.get(Sprite));
  bindUnder(node, 'countLab', Label).text = '+36.5万';
};
