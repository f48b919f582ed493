import { forumEnd } from '../../core/enums/rivals';
import type { Node } from '../../engine';
import { TopForumResultLay } from './TopForumResultLay';

const MORNING = new Date(2026, 11, 23, 8, 5).getTime() / 1000;
const ended = { time: 72, type: forumEnd.ENDED, param1: null, param2: null, isChairman: 0, addForumExp: 5760 };

export default (node: Node): void => node.get(TopForumResultLay)?.setRewardInfo(ended);

export const chairman = (node: Node): void => node.get(TopForumResultLay)?.setRewardInfo({ ...ended, isChairman: 1 });

export const driven = (node: Node): void =>
  node.get(TopForumResultLay)?.setRewardInfo({
    ...ended,
    type: forumEnd.DRIVEN_OUT,
    time: 23,
    param1: MORNING,
    param2: '江百川',
    addForumExp: 1840,
  });
