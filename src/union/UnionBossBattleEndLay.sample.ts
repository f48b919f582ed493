/*
 * Stores the result of a finished battle with monster 3 for the screen to read: felled by default,
 * still standing in the other variant.
 */
import { reg } from '../core/registry';

const end = (isKill: number) => () => {
  const talentList = [500001, 500002, 500003];
  reg.userMgr.syncUnionBossBattle({ ret: 0, isKill, realDamage: 12_345, boosId: 3, talentList });
};

export default end(1);

export const standing = end(0);
