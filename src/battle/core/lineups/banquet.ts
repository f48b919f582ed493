import { refresh } from '../../../core/refresh';
import { reg } from '../../../core/registry';
import { isDone } from '../../../core/reply';
import type { TalentEntry } from '../../../player/talents';
import { num } from '../../../player/values';
import type { BattleRequest } from '../../../ui/openers/battles';
import type { Lineup } from './Lineup';

const restsFor = ({ nextJoinPartyTs }: TalentEntry) => num(nextJoinPartyTs) - reg.time.getServerTime();

/** One guest for a table of the festival. */
export const banquet = ({ partyId = 0 }: BattleRequest): Lineup => ({
  maxSelect: 1,
  chosen: [],
  ordered: talents => talents.sort(reg.sort.talentPartySort),
  fitness: talent => {
    const rest = restsFor(talent);
    return rest > 0
      ? { text: `冷却时间:${reg.time.getTimeStrByTimeLong(rest)}`, isFit: false }
      : { text: '剩余次数:1', isFit: true };
  },
  allows: talent => restsFor(talent) <= 0,
  send([talentId = 0], close) {
    const message = reg.pb.M_ID_PARTY_JOIN_TALENT;
    const seated = (reply: { ret: number }) => {
      close();
      if (!isDone(reply)) return;
      refresh('activityFestivalMainLay', 'showUiInfo');
      refresh('partyLay', 'showMyInfo');
      reg.commonUi.createShowTipInfo(`恭喜您获得${reg.db.JOIN_PARTY_FIXED_SCORE}积分`);
    };
    reg.net.sendPbMsg(message, { tableId: partyId, talentId }, seated, message);
  },
});
