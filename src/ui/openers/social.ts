import { reg } from '../../core/registry';
import type { mailTemp } from '../../net/records';
import { open, opened, openPlain } from '../common/setups';

declare module '../common/setups' {
  interface SetUps {
    ButManager: { setData(record: SomebodyTapped): void };
    ChangeNameLay: { setState(kind: number): void };
    friendListLayer: { setState(page: number): void };
    mailConLay: { setData(mail: mailTemp): void };
    mailItem: { setData(mail: mailTemp): void };
    playerWorldTalkLay: { showTalk(line: string): void };
  }
}

/** Another player, where he was tapped in a list. */
export interface SomebodyTapped {
  friend: { playerId: number; playerName?: string | null; isApplyed?: boolean | null };
  /** What kind of list it is, a `FRIEND_ITEM_TYPE`. */
  state?: number;
  /** On the screen. */
  posX?: number;
  posY?: number;
  /** His row, which is told when he was asked for his friendship. */
  lastTarget?: { setApplyed(isAsked: boolean): void };
  /** Where it is not the player's own. */
  serverId?: number;
}

export const createChangeNameByState = (kind: number = reg.enum.changeNameType.PLAYER_CHANGE_NAME) =>
  open('MAIN_gaimingziLay', 'changeNameLay', 'ChangeNameLay', screen => screen.setState(kind));

export function createFirendButManager(record: SomebodyTapped): void {
  if (record.friend.playerId === reg.userMgr.playerId) reg.commonUi.createShowTipInfo('您不能对自己进行操作!');
  else open('BTN_butManager', 'butManager', 'ButManager', screen => screen.setData(record));
}

/** Offers to share one of the pictures of a setting, on the one host that can. */
export function gotoWechatShare(param: string, done?: () => void): void {
  if (globalThis.sdk?.getSdkPlatformName() !== 'wechat') return;
  const entries = String(reg.db.ConfigDB[param]?.value ?? '').split(';');
  const [picture, text = ''] = entries[Math.floor(Math.random() * entries.length)]?.split('=') ?? [];
  if (picture) globalThis.sdk.share(text, `myGui/WechatShare/${picture}`, true, done);
}

export const createPlayerWorldTalk = (line: string): void =>
  opened('playerWorldTalkLayJs', 'playerWorldTalkLay')?.showTalk(line);

export const createChangeLocationLay = () => openPlain('DW_changeLocation', 'changeLocationLay');

export const createHeartAddLay = () => openPlain('zhufujiachengLay', 'heartAddLay');

export const createMailLay = () => openPlain('YJ_youjianLay', 'mailLay');

export const createPlayerInfoLay = () => openPlain('MAIN_gerenxinxiLay', 'playerInfoLay');

export const createSelectHeadLay = () => openPlain('touxiangxuanzeLay', 'selectHeadLay');

export const createWechatRewardRecord = () => openPlain('WX_huojiangjiluLay', 'WechatRewardRecord');

/** The friends' screen, on one of its pages. */
export const createFriendListLayer = (page: number) =>
  open('LT_friendnoLay', 'friendnoLay', 'friendListLayer', screen => screen.setState(page));

export const createMailConLay = (mail: mailTemp) =>
  open('YJ_youjianxinxiLay', 'mailConLay', 'mailConLay', screen => screen.setData(mail));

export const createMailItem = (mail: mailTemp) =>
  open('YJ_youjianItem', 'mailItem', 'mailItem', screen => screen.setData(mail));
