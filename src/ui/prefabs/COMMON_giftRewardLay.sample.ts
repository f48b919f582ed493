import { Label, type Node, Sprite } from '../../engine';
import { bindUnder } from '../bind';
import { ResMgr } from '../ResMgr';

export default (node: Node): void => {
  ResMgr.loadSpf('myGui/item/00003', node.get(Sprite));
  ResMgr.loadSpf('myGui/item/100002', bindUnder(node, 'spr', Sprite));
  bindUnder(node, 'countLab', Label).text = 'X200';
};
