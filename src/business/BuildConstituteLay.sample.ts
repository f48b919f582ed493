import type { Node } from '../engine';
import { BuildConstituteLay } from './BuildConstituteLay';

export default (node: Node): void => node.get(BuildConstituteLay)?.setData(201000);
