import type { Node } from '../engine';
import { ExpandSelectCompose } from './ExpandSelectCompose';

export default (node: Node): void => node.get(ExpandSelectCompose)?.setData(1, () => {}, {});
