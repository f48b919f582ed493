import { MINUTE } from '../../../core/CommonTime';
import { itemIdType } from '../../../core/enums/goods';
import { reg } from '../../../core/registry';
import type { smConsortiumPrepare } from '../../../net/records';
import type { TalentEntry } from '../../../player/talents';
import { num } from '../../../player/values';
import { request } from '../../../ui/request';
import { type Fitness, type Lineup, payForTired, refuse, times, timesOrPrice } from './Lineup';

const SEATS = 6;
const REST = 60 * MINUTE;

/** A match, or the challenge of somebody whom the player has named. */
export function businessWar(): Lineup {
  const { userMgr } = reg;
  const isChallenge = userMgr.consortiumFightUserId !== 0;
  const left = ({ consortiumChallengeTimes, consortiumFightTimes }: TalentEntry) =>
    num(isChallenge ? consortiumChallengeTimes : consortiumFightTimes);
  const last = remembered(isChallenge);
  const rested = last.filter(id => left(userMgr.talentList[id]!) > 0);
  return {
    seats: SEATS,
    // The tired stay at home, where they would only be refused or cost diamonds; next time they may be fit again.
    chosen: rested.length < last.length ? rested : last,
    ordered: talents => talents.sort(reg.sort.talentConsortiumSort),
    fitness: talent =>
      isChallenge ? timesOrPrice(left(talent), userMgr.getTalentGoBattleCost(talent)) : afterRest(talent),
    ...(isChallenge && { takesCard: true, price: (chosen: number[]) => userMgr.getBAToBattleCost(chosen) }),
    send(chosen, close) {
      const least = reg.db.CONSORTIUM_FIGHT_MINPOWER;
      const able = userMgr.getTalentListByProfession().filter(talent => left(talent) > 0);
      const isWeak = reg.arith.isSmall(userMgr.getDATalentAllAttriValue(chosen), least);
      if (isWeak && chosen.length < Math.min(SEATS, able.length)) {
        refuse(`你出战的战力小于${least}或出战人才不足6人，不能出战`);
      } else if (!isChallenge) {
        if (userMgr.getBAIsCanToBattle(chosen)) prepare(chosen, close);
        else refuse('出阵的人才挑战次数不足');
      } else if (hasCard()) payForTired(userMgr.getBAToBattleCost(chosen), () => prepare(chosen, close));
    },
  };
}

export const hasCard = () =>
  reg.userMgr.isEnoughItemNum({ itemType: itemIdType.CONSORTIUM_CHALLENGE_CARD, num: 1, isGoTo: true });

/**
 * The last lineup, as far as they still work here; the editor changes it at once. A challenge has its own: after many
 * matches only the weak are left for the next one, and a card is wasted on them.
 */
function remembered(isChallenge: boolean): number[] {
  const save = reg.userMgr.getSaveUserData();
  const kept = (ids: number[] = []) => ids.filter(id => reg.userMgr.talentList[id]);
  save.lastConsortiumBAList = kept(save.lastConsortiumBAList);
  if (!isChallenge) return save.lastConsortiumBAList;
  save.lastChallengeBAList = kept(save.lastChallengeBAList ?? save.lastConsortiumBAList);
  return save.lastChallengeBAList;
}

function afterRest(talent: TalentEntry): Fitness {
  const left = num(talent.consortiumFightTimes);
  if (left > 0) return { ...times(left), text: `剩余次数:${left}` };
  const tired = { times: '0次', isFit: false };
  const mostToday = Number.parseInt(reg.db.CONSORTIUM_TALENT_MAXTIMES, 10);
  if (num(talent.consortiumCurTotalFightTimes) >= mostToday) return { ...tired, text: '今日挑战已达上限' };
  talent.coolStartTime ||= reg.time.getServerTime();
  return { ...tired, text: `冷却时间:${reg.time.getTimeStrByEndTimeLong(talent.coolStartTime + REST, 2)}` };
}

/** Asks for the match. Whoever has named nobody waits a moment while a rival is looked for. */
export function prepare(talentIds: number[], close: () => void): void {
  const { userMgr } = reg;
  const { consortiumFightUserId: fightUserId, consortiumAttackType, consortiumRecordTime } = userMgr;
  const match = { talentIds, fightUserId, attackType: consortiumAttackType || 1, recordTime: consortiumRecordTime };
  request(reg.pb.M_ID_CONSORTIUM_PEPARE, match, reply => {
    const begin = () => enter(talentIds, reply, close);
    if (fightUserId) begin();
    else reg.commonUi.createLookPlayerLay(begin);
  });
}

function enter(talentIds: number[], match: smConsortiumPrepare, close: () => void): void {
  const { userMgr } = reg;
  const lineup = userMgr.consortiumFightUserId ? 'lastChallengeBAList' : 'lastConsortiumBAList';
  userMgr.getSaveUserData()[lineup] = talentIds;
  userMgr.setSaveUserData();
  userMgr.initConsortiumByMsg({ consortium: match.consortium ?? undefined });
  reg.fun.goToLayById(reg.enum.systemGoToId.CONSORTIUM);
  close();
  userMgr.consortiumFightUserId = 0;
}
