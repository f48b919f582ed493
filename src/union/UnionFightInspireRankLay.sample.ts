import type { Node } from '../engine';
import { someMembers } from './sampleUnion';
import { UnionFightInspireRankLay } from './UnionFightInspireRankLay';

export default (node: Node): void => {
  const donors = someMembers().map(({ userId, nickName, headUrl, position, titleId }, index) => ({
    userId: userId!,
    nickName,
    titleId,
    titleName: '杭州',
    headIcon: headUrl,
    position,
    city: '杭州',
    damage: 8_640_000 - 900_000 * index,
  }));
  node.get(UnionFightInspireRankLay)?.setData(donors);
};
