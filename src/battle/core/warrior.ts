import { FRIEND_ITEM_TYPE } from '../../core/enums/social';
import { reg } from '../../core/registry';
import { Label, Node, RichText } from '../../engine';
import { bindUnder } from '../../ui/bind';

/** Somebody who came to fight, or has won. */
export interface Warrior {
  playerId: number;
  playerName: string;
  unionName: string | null;
  titleId: number;
  titleName: string | null;
  city: string | null;
  headUrl: string | null;
  time: number;
}

/** Fills a `PlayerRow`: who it was, where from and since when, and what he did. */
export function showWarrior(row: Node, who: Warrior, deed: string): void {
  const { commonUi, fun, time, userMgr } = reg;
  userMgr.updatePlayerNameUnionNameShow(bindUnder(row, 'idRit', RichText), who.playerName, who.unionName);
  fun.updatePlayerHeadImgByData(who.headUrl, bindUnder(row, 'headSpr', Node));
  commonUi.updateIndetityInfoByData(bindUnder(row, 'identityBut', Node), who.titleId, who.titleName);
  commonUi.updateCityInfoByCityName(bindUnder(row, 'cityInfo', Node), who.city);
  bindUnder(row, 'shijianLab', Label).text = time.timeToSubTimeString(who.time);
  bindUnder(row, 'jibaiRit', RichText).text = deed;
}

/** What can be done with him, apart from fighting. */
export function showActionsFor({ playerId, playerName }: Warrior): void {
  if (playerId === reg.userMgr.playerId) {
    reg.commonUi.createShowTipInfo('自己不能操作哦!');
    return;
  }
  const record = { friend: { playerId, playerName }, state: FRIEND_ITEM_TYPE.RANK };
  reg.commonUi.createFirendButManager(record);
}
