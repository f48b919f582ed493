import { itemIdType } from '../core/enums/goods';
import { reg } from '../core/registry';
import type { smUnionFightTalentInfo } from '../net/records';
import { someMembers } from './sampleUnion';

/** Whom a union sends; the player has read the book that lets him send two. */
export function someTeam(nums = 12): smUnionFightTalentInfo {
  const talents = someMembers().flatMap(({ userId, nickName, position }, index) => {
    const isOwn = userId === reg.userMgr.playerId;
    const bookType = isOwn ? itemIdType.UNION_FIGHT_LURK_CARD : 0;
    return [0, 1].slice(0, isOwn ? 2 : 1).map(number => {
      const talentId = 500001 + index + number;
      return {
        playerId: userId!,
        nickName: nickName ?? '',
        talentId,
        attr: 90_000 - 800 * index,
        position: position ?? 4,
        bookType,
      };
    });
  });
  return { nums, talents, rewardState: null, timeStage: null };
}
