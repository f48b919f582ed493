import { reg } from '../core/registry';
import type { Node } from '../engine';
import { AddHoleLay } from './AddHoleLay';

export default (node: Node): void => node.get(AddHoleLay)?.setData(Object.values(reg.userMgr.talentLearns)[0]!, 75);
