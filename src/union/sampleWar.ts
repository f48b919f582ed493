/*
 * Builds a union's team and a finished war for screens that show them. `someTeam` turns the sample
 * members into the talents they send; `someWar` reshapes that team into one side, derives the
 * rivals from it and has `reg.fun` parse both as if they had come from the server.
 */
import { itemIdType } from '../core/enums/goods';
import { reg } from '../core/registry';
import type { smUnionFightTalentInfo } from '../net/records';
import type { UnionFight } from '../ui/openers/battles';
import { someMembers } from './sampleUnion';

/** Whom a union sends; the player has read the book that lets him send two. */
export function someTeam(nums = 12): smUnionFightTalentInfo {
  // The player sends two talents and everybody else one, so eight members make nine entries.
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

/** They meet others who are as many, and win. */
export function someWar(): UnionFight {
  const own = someTeam().talents.map(({ attr, bookType, nickName, position, talentId }, index) => ({
    playerName: nickName,
    position,
    talentId,
    talentStar: 3,
    vehicleTypeId: index % 2 ? 400020 + index : 0,
    vehicleLv: 0,
    itemType: bookType,
    maxHp: attr,
  }));
  // Rivals copy the player's side and lose 0, 9000, 18,000 or 27,000 hit points in turn, so none
  // is stronger than his opposite number.
  const rivals = own.map((talent, index) => ({
    ...talent,
    playerName: `${'北岸 山口 雾港'.split(' ')[index % 3]}船工`,
    talentId: 500020 + index,
    itemType: index === 2 ? itemIdType.UNION_FIGHT_RAGE_CARD : 0,
    maxHp: talent.maxHp - 9000 * (index % 4),
  }));
  return reg.fun.parseUnionFightData({
    ret: 0,
    talentData: { selfTalentList: own, enemyTalentList: rivals },
    enemyServerId: 2,
    unionName: '远航',
    selfAddGold: '1036800000',
    enemyAddGold: '0',
    addScore: 80,
  });
}
