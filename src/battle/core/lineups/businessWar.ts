import { MINUTE } from '../../../core/CommonTime';
import { itemIdType } from '../../../core/enums/goods';
import { refresh } from '../../../core/refresh';
import { reg } from '../../../core/registry';
import { takePlace } from '../../../engine';
import type { TalentEntry } from '../../../player/talents';
import { num } from '../../../player/values';
import { isLeftBehind } from '../../../ui/common/layers';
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
  return {
    maxSelect: SEATS,
    chosen: remembered(),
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

/** The last lineup, as far as they still work here. */
function remembered(): number[] {
  const save = reg.userMgr.getSaveUserData();
  save.lastConsortiumBAList = save.lastConsortiumBAList?.filter(id => reg.userMgr.talentList[id]) ?? [];
  return save.lastConsortiumBAList;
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
  const match = { talentIds, fightUserId, attackType: consortiumAttackType, recordTime: consortiumRecordTime };
  request(reg.pb.M_ID_CONSORTIUM_PEPARE, match, reply => {
    const place = takePlace();
    // Whoever is attacked during the search has other points after it.
    userMgr.consortium = reply.consortium ?? userMgr.consortium;
    const begin = () => enter(talentIds, isLeftBehind(place), close);
    if (fightUserId) begin();
    else reg.commonUi.createLookPlayerLay(begin);
  });
}

/** Whoever has gone elsewhere meanwhile finds his rival when he comes back. */
function enter(talentIds: number[], isElsewhere: boolean, close: () => void): void {
  const { userMgr } = reg;
  userMgr.getSaveUserData().lastConsortiumBAList = talentIds;
  userMgr.setSaveUserData();
  refresh('consortium', 'updateData');
  if (!isElsewhere) reg.fun.goToLayById(reg.enum.systemGoToId.CONSORTIUM);
  close();
  userMgr.consortiumFightUserId = 0;
}
