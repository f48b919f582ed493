import { Label, Node } from '../../engine';
import { bindUnder } from '../bind';

export default (node: Node): void => {
  bindUnder(node, 'wenLab', Label).text = '企业家：赚速更快';
  bindUnder(node, 'upSpf', Node).active = false;
};
