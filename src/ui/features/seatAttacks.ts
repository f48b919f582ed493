import { battleResultType, battleType } from '../../core/enums/rivals';
import { refresh } from '../../core/refresh';
import { reg } from '../../core/registry';
import type { ChargedSeat } from '../../player/richArea';
import { createBattleLay, createBattleResultLay } from '../openers/battles';
import { request } from '../request';

interface SeatAttack {
  /** The seat, counted through all stations. */
  richareaId: number;
  talentIds: number[];
  /** Who held the seat when the player last saw it. */
  richData?: { userId: number | null } | null;
}

/** Takes a seat of the rich area, by a fight if somebody holds it. `done` runs unless the server refuses. */
export function sendRobRichArea(attack: SeatAttack | null | undefined, done: () => void): void {
  const { pb, userMgr } = reg;
  if (!attack || !userMgr.RichStationDatas?.[attack.richareaId]) return;
  const { richareaId, talentIds } = attack;
  const enemyUserId = attack.richData?.userId ?? 0;
  const state = battleType.RICH;
  request(pb.M_ID_ROB_RICH_AREA, { richareaId, talentIds, enemyUserId }, reply => {
    const { winId, fightMsgs } = reply;
    userMgr.battleResultData = reply;
    if (reply.richAreaRank) {
      refresh('richStationLay', 'updateData');
      reg.commonUi.createShowTipInfo('据点数据已经刷新了，请重新操作！');
    } else if (winId === userMgr.playerId && !fightMsgs.length) {
      createBattleResultLay({ state, resultType: battleResultType.WIN, richareaId, talentIds });
    } else {
      const { enemyTalentList: enemyTalents, vehicleList: enemyVehicleList, playerName } = reply;
      const enemyPlayerName = playerName ?? '';
      createBattleLay({
        state,
        winId,
        fightMsgs,
        enemyTalents,
        enemyVehicleList,
        enemyPlayerName,
        richareaId,
        talentIds,
      });
    }
    done();
  });
}

/** Who holds a seat of the rich area, as far as the player has seen it. */
export const getAreaRankDataByIdPos = (stationId?: number, pos?: number): ChargedSeat | undefined =>
  reg.userMgr.richAreaRankList?.[stationId ?? 0]?.find(seat => seat.pos === pos);
