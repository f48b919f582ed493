import { battleType } from '../../../core/enums/rivals';
import { reg } from '../../../core/registry';
import { OWN_SQUARE } from '../../../player/seats';
import type { TalentEntry } from '../../../player/talents';
import { num } from '../../../player/values';
import type { BattleRequest } from '../../../ui/openers/battles';
import { request } from '../../../ui/request';
import { type Lineup, payForTired, refuse, timesOrPrice } from './Lineup';

const SEATS = 6;

/** He sits somewhere already. */
export const isPosted = ({ richareaId, talentId }: TalentEntry) =>
  num(richareaId) > 0 || reg.userMgr.isInSelfRich(talentId);

/** A seat in the rich area: a free one, somebody else's, or one on the player's own square, which costs nothing. */
export function seats({ stationId = OWN_SQUARE, pos = 0, richData = null }: BattleRequest): Lineup {
  const { userMgr } = reg;
  const isOwn = stationId === OWN_SQUARE;
  const least = isOwn ? 0 : num(reg.db.RichBattleDB[stationId]?.attriLimit);
  const price = (chosen: number[]) => (isOwn ? 0 : userMgr.getBAToBattleCost(chosen, battleType.RICH));
  return {
    maxSelect: SEATS,
    least,
    chosen: [],
    ordered: talents => [
      ...talents.filter(talent => !isPosted(talent)).sort(reg.sort.talentRichSort),
      ...talents.filter(isPosted),
    ],
    fitness: talent =>
      timesOrPrice(talent.richareaFightTimes, isOwn ? 0 : userMgr.getTalentGoBattleCost(talent, battleType.RICH)),
    isPosted,
    allows: talent => !isPosted(talent) || refuse('派驻中的人才不能操作'),
    price,
    send(talentIds, close) {
      if (userMgr.getDATalentAllAttriValue(talentIds) < least) {
        refuse(`你出战的人才的总能力小于${least}不能出战`);
      } else if (isOwn) sit(pos, talentIds, close);
      else {
        const richareaId = userMgr.RichRichareaIds[`${stationId}_${pos}`] ?? 0;
        payForTired(price(talentIds), () => reg.fun.sendRobRichArea({ richareaId, talentIds, richData }, close));
      }
    },
  };
}

function sit(seatId: number, talentId: number[], close: () => void): void {
  request(reg.pb.M_ID_SELF_RICH_AREA_SITTING, { seatId, talentId }, seat => {
    reg.userMgr.syncSelfRichAreaData(seat);
    close();
    reg.commonUi.createShowTipInfo('派驻成功！');
  });
}
