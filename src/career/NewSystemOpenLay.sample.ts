/*
 * Two samples of one screen: the default announces SYSTEM_COLLEGE, the named one SYSTEM_TALENT.
 */
import { systemOpenId } from '../core/enums/home';
import type { Node } from '../engine';
import { NewSystemOpenLay } from './NewSystemOpenLay';

export default (node: Node): void => node.get(NewSystemOpenLay)?.setData(systemOpenId.SYSTEM_COLLEGE);

export const talents = (node: Node): void => node.get(NewSystemOpenLay)?.setData(systemOpenId.SYSTEM_TALENT);
