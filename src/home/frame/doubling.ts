import { reg } from '../../core/registry';
import { num } from '../../player/values';

/** What the doubling card makes of the gold speed, in per cent; 0 without one. */
export function doublingPercent(): number {
  const { goldSpeedAddEndTime, goldSpeedAddValue } = reg.userMgr;
  return reg.time.getServerTime() < num(goldSpeedAddEndTime) ? num(goldSpeedAddValue) / 10 : 0;
}

const WHITE = '<color=#FFFFFF><outline color=#372605 width=2> ';
const AGAIN = '<br/><color=#FFF600><outline color=#372605 width=2>重复使用翻倍卡将延长到期时间</outline>';

/** Until when the card doubles, or what it would do. */
export function showFanBeiInfo(): void {
  const { commonUi, time, userMgr } = reg;
  const percent = doublingPercent();
  const state = percent
    ? `到期时间：<color=#FFC62D>${time.TimeToDate(num(userMgr.goldSpeedAddEndTime))}`
    : '使用翻倍卡增加额外的赚钱速度';
  commonUi.createDialogInfo({
    title: `翻倍卡加成：x${percent}%`,
    content: `${WHITE}${state}<br/>${AGAIN}`,
    rightFun: () => {},
  });
}
