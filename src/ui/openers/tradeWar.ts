import { refresh } from '../../core/refresh';
import { reg } from '../../core/registry';
import { isDone } from '../../core/reply';
import { takePlace } from '../../engine';
import { isLeftBehind, openAt } from '../common/layers';
import { open, opened, openPlain } from '../common/setups';

declare module '../common/setups' {
  interface SetUps {
    TradeWarHomeLay: { updateUiInfo(): void };
    TradeWarRankLay: { setInitData(group: number, section: number): void };
  }
}

/** The boards and the shop are open in any case. Nobody waits for the answer: who has gone elsewhere by then stays there. */
export function createTradeWarHomeLay(): void {
  const place = takePlace();
  askForTradeWar(() => {
    if (isLeftBehind(place)) return;
    if (reg.userMgr.tradeWarModel?.isBattleComplete) reg.commonUi.createShowTipInfo('当前时段的贸易战争已全部通关');
    if (opened('tradeWarHomeLay', 'TradeWarHomeLay')) return;
    openAt(place, () => openPlain('MR_tradeWarHomeLay', 'tradeWarHomeLay'));
  });
}

/** How things stand in the trade war, for the home screen if it is open and for who asks. */
export function askForTradeWar(done?: () => void): void {
  reg.net.sendPbMsg(reg.pb.M_ID_GET_WORLD_BOSS_GROUP_INFO, {}, reply => {
    if (!isDone(reply)) return;
    reg.userMgr.updateTradeWarGroupInfo(reply);
    refresh('tradeWarHomeLay', 'updateUiInfo');
    done?.();
  });
}

export const createTradeWarRankLay = (group: number, section: number) =>
  open('MY_TradeWarRankLay', 'tradeWarRankLay', 'TradeWarRankLay', screen => screen.setInitData(group, section));

export const createTradeWarBattleLay = () => openPlain('MY_tradeWarBattleLay', 'tradeWarBattleLay');
