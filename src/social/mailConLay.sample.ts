/*
 * Sample letters for the panel: a gift still to be taken, one already taken, and a letter without
 * any. Each export is a function that hands its letter to the `mailConLay` of a node.
 */
import { mailGetType, mailReadType } from '../core/enums/social';
import type { Node } from '../engine';
import type { mailTemp } from '../net/records';
import { mailConLay } from './mailConLay';

const LETTER = {
  content: '亲爱的老板：<br/>昨晚全镇停了一阵电，霓虹灯歇了，您的收银机也歇了。<br/>电工已经修好，请收下这点补偿。',
  readState: mailReadType.READED,
} as mailTemp;

/**
 * Fields of `letter` win over those of `LETTER`, as they are spread last.
 */
const show = (letter: Partial<mailTemp>) => (node: Node) => node.get(mailConLay)?.setData({ ...LETTER, ...letter });

const prizeStr = '100002=50;300005=2';

export default show({ prizeStr, getState: mailGetType.NO_GET });

export const taken = show({ prizeStr, getState: mailGetType.GETED });

export const plain = show({ getState: mailGetType.GETED });
