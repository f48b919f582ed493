import { sysRule } from '../core/enums/home';
import { html2Escape } from '../core/markup';
import { unionTitle } from '../core/names';
import { reg } from '../core/registry';
import { Component, Label, Node, RichText, Sprite } from '../engine';
import type { Friend } from '../player/friends';
import { num } from '../player/values';
import { bind, bindUnder } from '../ui/bind';
import { onTap } from '../ui/common/taps';
import { getCohesionTimes, getCohesionTimesRes, updateCohesionLab } from '../ui/features/companies';
import { color } from '../ui/kit/look';
import { ScrollViewEx } from '../ui/ScrollViewEx';
import { showPicture } from '../ui/showPicture';
import { fillList } from '../ui/widgets/fillList';

declare module '../core/registry' {
  interface Screens {
    expandSelectFriendLay: ExpandSelectFriendLay;
  }
}

/** Friends by how close they are: to offer them a company, or to look at them. */
export class ExpandSelectFriendLay extends Component {
  static readonly key = 'expandSelectFriendLay';
  private readonly ui = bind(this, { friends: ScrollViewEx, helpBut: Node });

  override onLoad(): void {
    onTap(this.ui.helpBut, () => reg.commonUi.createRuleLay(sysRule.FRIEND_COOPERATION_RULE));
    fillList(this.ui.friends, { records: () => reg.userMgr.myFriends, fill: (row, friend) => this.fill(row, friend) });
    reg.fun.sendGetPlayerOnlineInfo();
    this.updateUiInfo();
  }

  updateUiInfo(): void {
    reg.userMgr.myFriends.sort(reg.sort.onlineAndCohesionSort);
    this.ui.friends.reloadData();
  }

  private fill(row: Node, friend: Friend): void {
    const { fun, lang, ui } = reg;
    const { city, headUrl, isOnline, playerId, titleId, titleName } = friend;
    const cohesion = num(friend.cohesion);
    fun.updatePlayerHeadImgByData(headUrl, bindUnder(row, 'headSpr', Node));
    reg.commonUi.updateIndetityInfoByData(bindUnder(row, 'titleSpr', Node), titleId, titleName);
    reg.commonUi.updateCityInfoByCityName(bindUnder(row, 'cityInfo', Node), city);
    bindUnder(row, 'nameRit', RichText).text = nameOf(friend);
    const online = bindUnder(row, 'onlineLab', Label);
    online.text = lang.get(isOnline ? 'friendListItem_ztSpr' : 'friendListItem_zt1Spr');
    online.node.color = isOnline ? color.good.onLight : color.text.onLightHint;
    const close = bindUnder(row, 'cohesionLab', Label);
    close.text = `亲密度 ${cohesion}`;
    updateCohesionLab(close, cohesion);
    showPicture(bindUnder(row, 'timesSpr', Sprite), getCohesionTimesRes(getCohesionTimes(cohesion)));
    const [chooseBut, lookBut] = [bindUnder(row, 'chooseBut', Node), bindUnder(row, 'lookBut', Node)];
    chooseBut.active = Boolean(ui.cooperationPublish);
    lookBut.active = !chooseBut.active;
    onTap(chooseBut, () => {
      ui.cooperationPublish?.setInputPlayerName(friend.playerName ?? '');
      this.node.destroy();
    });
    onTap(lookBut, () => fun.lookOtherPlayerInfo(playerId));
  }
}

function nameOf({ playerName, unionName }: Friend): string {
  const union = unionName ? `<br/><size=22>@${html2Escape(unionTitle(unionName))}</size>` : '';
  return `<color=#ec662b><size=24>${html2Escape(playerName ?? '')}</size>${union}</color>`;
}
