import { html2Escape } from '../core/markup';
import { reg } from '../core/registry';
import { type Component, Node, Sprite } from '../engine';
import type { smSyncLooseMoney } from '../net/records';
import { bindUnder } from '../ui/bind';
import type { DialogOptions } from '../ui/DialogLay';
import { updateIndetityInfoByData } from '../ui/features/identity';
import { request } from '../ui/request';
import { showHead } from '../ui/widgets/heads';

/** Whose vehicles drive by. */
export function showOwner(root: Node, { headUrl, titleId, titleName }: smSyncLooseMoney): void {
  showHead(bindUnder(root, 'headSpr', Sprite), headUrl);
  updateIndetityInfoByData(bindUnder(root, 'titleSpr', Node), titleId, titleName);
}

export const isOwn = ({ playerId }: smSyncLooseMoney): boolean => playerId === reg.userMgr.playerId;

/** Whether he wants to leave early; settles itself when the last vehicle has gone by. */
let question: DialogOptions = {};

/** The last vehicle has gone by: who has watched to the end may catch a red packet. Then the screen closes. */
export function endParade(screen: Component, parade: smSyncLooseMoney): void {
  const close = () => screen.valid && screen.node.destroy();
  reg.commonUi.takeBackDialog(question);
  if (isOwn(parade)) {
    close();
    return;
  }
  const { vehicleListId, playerName } = parade;
  const caught = ({ reward }: { reward: string | null }) => {
    if (reward) showRedPacket(reward, playerName);
    close();
  };
  request(reg.pb.M_ID_GET_LOOSE_MONEY_REWARD, { vehicleListId }, caught, close);
}

function showRedPacket(reward: string, playerName: string): void {
  reg.commonUi.createDialogInfo({
    title: reg.lang.get('GK_Tip'),
    reward,
    content:
      '<color=#925a40>恭喜你，幸运的你竟然抢到 ' +
      `<color=#ec662b>${html2Escape(playerName)}<color=#925a40> 的豪华车队撒出的红包。`,
    rightData: { name: '确定' },
  });
}

/** Who leaves early catches nothing. */
export function askToSkip(screen: Component): void {
  question = {
    title: reg.lang.get('GK_Tip'),
    content: '观看完豪车游行有概率获得钻石，确定跳过么？',
    leftData: { name: '取消' },
    rightData: { name: '确定', fun: () => void (screen.valid && screen.node.destroy()) },
  };
  reg.commonUi.createDialogInfo(question);
}
