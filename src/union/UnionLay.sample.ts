/*
 * Prepares two sample states of the grounds: one with a chat line set, one with other union
 * figures handed to belong.
 */
import { reg } from '../core/registry';
import type { Node } from '../engine';
import { belong } from './sampleUnion';

export default (_: Node): void => {
  belong();
  reg.userMgr.unionSingleTalkStr = '沈大掌柜：今晚八点打副本，谁也别迟到！';
};

export const small = (_: Node): void => belong(1, { experience: 500, innerNotice: '', wealth: 40 });
