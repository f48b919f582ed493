/*
 * Opens the damage popup with invented blows, one for each sample member. The default gives the
 * ranking only; the other variant adds the records and turns to their tab.
 */
import { Node } from '../engine';
import { bindUnder } from '../ui/bind';
import { belong, someMembers } from './sampleUnion';
import { UnionBossHarm } from './UnionBossHarm';

/**
 * Damage falls by 150,000 a member: 1,480,000, then 1,330,000, then 1,180,000, and this third one
 * is the kill.
 */
const blows = () =>
  someMembers().map(({ userId, nickName, headUrl, position, titleId, titleName }, index) => ({
    userId: userId!,
    nickName,
    titleId,
    titlename: titleName,
    headIcon: headUrl,
    position,
    damage: 1_480_000 - 150_000 * index,
    kill: Number(index === 2),
    time: 0,
    talentList: [500001 + index, 500003 + index],
  }));

export default (node: Node): void => {
  belong();
  node.get(UnionBossHarm)?.setData({ bossId: 3, rankList: { damageList: blows() } });
};

export const records = (node: Node): void => {
  const harm = node.get(UnionBossHarm);
  harm?.setData({ bossId: 3, rankList: { damageList: blows() }, damageRecord: { damageList: blows() } });
  // The touch waits until the current call is over; as the blows are already set, the tab turns
  // without a request.
  setTimeout(() => bindUnder(node, 'tabs', Node).children[1]!.emit('touchend'));
};
