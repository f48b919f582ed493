import { reg } from '../../core/registry';
import { isDone } from '../../core/reply';
import { createDialogInfo } from '../common/dialogs';
import { open, opened, openPlain } from '../common/setups';
import { createShowTipInfo } from '../common/tips';

/** The lineup editor is opened for one battle. */
export interface BattleRequest {
  type: number;
  fightUserId?: number;
  atackType?: number;
  recordTime?: number;
}

declare module '../common/setups' {
  interface SetUps {
    CommonBattleResultLay: { setData(result: object): void };
    ConsortiumEditBALay: { setData(battle: BattleRequest): void };
    TopForumDetailLay: { updateForumInfo(createUid: number): void };
    TradeWarHomeLay: { updateUiInfo(): void };
  }
}

export const createBattleResultLay = (result: object) =>
  open('COMMON_battleResultLay', 'commonBattleResultLay', 'CommonBattleResultLay', screen => screen.setData(result));

/** The lineup editor. A business war that still runs comes first. */
export function createBattleArrayLay(battle: BattleRequest | null): void {
  if (!battle) return;
  const { userMgr } = reg;
  if (battle.fightUserId === userMgr.playerId) {
    createShowTipInfo('你不能挑战自己');
    return;
  }
  if (battle.type === reg.enum.battleType.CONSORTIUM) {
    userMgr.consortiumFightUserId = battle.fightUserId ?? 0;
    userMgr.consortiumAttackType = battle.atackType ?? 0;
    userMgr.consortiumRecordTime = battle.recordTime ?? 0;
    if (userMgr.consortium?.enemyUserId) {
      createDialogInfo({
        title: reg.lang.get('GK_Tip'),
        content: '您正处于商战中,是否进入!',
        rightFun: () => void reg.fun.goToLayById(reg.enum.systemGoToId.CONSORTIUM),
        leftFun: () => {},
      });
      return;
    }
  }
  open('SZ_zhenrongbianjiLay', 'consortiumEditBALay', 'ConsortiumEditBALay', screen => screen.setData(battle));
}

export function createTradeWarHomeLay(): void {
  reg.net.sendPbMsg(reg.pb.M_ID_GET_WORLD_BOSS_GROUP_INFO, {}, reply => {
    if (!isDone(reply)) return;
    const { userMgr } = reg;
    userMgr.updateTradeWarGroupInfo(reply);
    const home = opened('tradeWarHomeLay', 'TradeWarHomeLay');
    if (userMgr.tradeWarModel?.isBattleComplete) createShowTipInfo('当前时段的贸易战争已全部通关');
    else if (home) home.updateUiInfo();
    else openPlain('MR_tradeWarHomeLay', 'tradeWarHomeLay');
  });
}
