import { battleType } from '../../core/enums/rivals';
import { reg } from '../../core/registry';
import type { smUnionFightRecord } from '../../net/records';
import { fightUnionWar } from '../../player/unionWar';
import { createUnionBattleLay, type UnionFight } from '../../ui/openers/battles';
import { request } from '../../ui/request';

/** Plays the latest war of a union back. */
export function sendUnionFightRecord(unionId: number): void {
  request(reg.pb.M_ID_CROSS_UNION_FIGHT_RECORD, { unionId }, reply => createUnionBattleLay(parseUnionFightData(reply)));
}

/** The server names who went on both sides; their duels follow from that. */
export function parseUnionFightData({ ret, talentData, ...record }: smUnionFightRecord): UnionFight {
  const { duels } = fightUnionWar(talentData.selfTalentList, talentData.enemyTalentList);
  return { state: battleType.UNION_FINGHT, ...record, fightMsgs: duels };
}
