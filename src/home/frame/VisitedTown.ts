import { HOUR } from '../../core/CommonTime';
import { itemIdType } from '../../core/enums/goods';
import { mainButType } from '../../core/enums/home';
import { wishType } from '../../core/enums/social';
import { html2Escape } from '../../core/markup';
import { reg } from '../../core/registry';
import { Button, Component, Label, Node, RichText, Sprite } from '../../engine';
import type { FriendTemp, smOtherPlayerInfo } from '../../net/records';
import { num } from '../../player/values';
import { bind, bindUnder, componentOf } from '../../ui/bind';
import { removeFinger } from '../../ui/common/fingers';
import { onTap, spareFingerOnTop } from '../../ui/common/taps';
import { speedText } from '../../ui/features/speed';
import { showVip } from '../../ui/widgets/heads';
import { enableButton } from '../../ui/widgets/states';
import { shownTown } from '../shownTown';
import { deedTime, like, spreadRumour } from './deeds';
import { showHearts } from './hearts';
import { clearOtherTalentVehicleData, showOtherTalent, showOtherVechicle } from './rosters';

/** What is shown of the player whose town is visited, and what a visitor can do there. */
export class VisitedTown extends Component {
  private readonly ui = bind(this, {
    headSpr: Node,
    vipSpr: Sprite,
    playerHomeRit: RichText,
    unionLab: Label,
    goldLab: Label,
    speedLab: Label,
    xinSpr: Node,
    shieldSpr: Node,
    likeBut: Node,
    rumorBut: Node,
    worldCircleBut: Node,
    vehicleBut: Node,
    talentBut: Node,
  });

  override onLoad(): void {
    const { ui } = this;
    onTap(ui.likeBut, like);
    onTap(ui.rumorBut, spreadRumour);
    onTap(ui.worldCircleBut, () => this.goHome());
    onTap(ui.vehicleBut, showOtherVechicle);
    onTap(ui.talentBut, showOtherTalent);
  }

  /** Turns to the town in the reply, or back to the player's own. */
  showPlayerInfo(isSelf: boolean, reply?: smOtherPlayerInfo | null, isCross = false): void {
    const home = reg.ui.main!;
    const isTurning = isSelf !== shownTown.isShowSelf;
    // What was open when the visit began comes back after it. Pages give the town free first, and cover it last.
    if (!isSelf) reg.commonUi.setTopLayShowSwitch(false);
    // A finger would now point at the host's shops.
    if (!isSelf) removeFinger();
    Object.assign(shownTown, { isShowSelf: isSelf, isCross });
    if (reply) {
      shownTown.playerData = reply.playerData;
      shownTown.otherPlayerBuildList = Object.fromEntries(reply.buildList.map(one => [one.buildingId, one]));
      reg.userMgr.syncOtherPlayerWishRumor(reply.romorList);
      clearOtherTalentVehicleData();
    }
    if (isTurning) home.openSecMap();
    // One visit may follow another.
    if (isTurning || !isSelf) spareFingerOnTop();
    home.updateLayByState(mainButType.BUILD);
    home.topics.mansionLay.updateMansionUiInfo();
    home.topics.guanliBut.updateHaitaoState();
    home.updateBuildUi();
    const { myselfUILay, selfPlayerInfoLay, leftCenterLay } = home.topics;
    for (const lay of [myselfUILay, selfPlayerInfoLay, leftCenterLay]) lay.node.active = isSelf;
    this.node.active = !isSelf;
    if (isSelf) reg.commonUi.setTopLayShowSwitch(true);
    else this.showOtherUIInfo();
  }

  showOtherUIInfo(): void {
    const { ui } = this;
    const { playerData } = shownTown;
    if (!playerData) return;
    const { arith, commonUi, userMgr } = reg;
    const { city, gold, goldSpeed, headUrl, heartNum, playerName, titleId1, titleName, unionName, vipLevel } =
      playerData;
    reg.fun.updatePlayerHeadImgByData(headUrl, ui.headSpr);
    const host = `<color=#FD9528>${html2Escape(playerName ?? '')}</color>的家`;
    ui.playerHomeRit.text = commonUi.getPlaceShortNameChange(city) + host;
    showVip(ui.vipSpr, vipLevel);
    ui.goldLab.text = arith.getCostStrUnitNumber(gold);
    ui.speedLab.text = speedText(goldSpeed);
    userMgr.updateUnionNameShow(ui.unionLab, unionName);
    if (!unionName) {
      ui.unionLab.text = '[暂未加入商会]';
      ui.unionLab.node.active = true;
    }
    showHearts(ui.xinSpr, heartNum);
    commonUi.updateIndetityInfoByData(ui.shieldSpr, titleId1, titleName, '\n');
    showCount(ui.likeBut, '今日剩余', num(userMgr.likeTimes), '</color>次</outline>');
    showCount(ui.rumorBut, '谣言卡', num(userMgr.getItemNumByType(itemIdType.RUMOR_CARD)), '/1</outline></color>');
    this.showLikeButState();
  }

  /** What a friend is called now, and where he belongs. */
  updateHost({ playerId, playerName, headUrl, titleId, titleName, unionName, city }: FriendTemp): void {
    const { isShowSelf, playerData } = shownTown;
    if (isShowSelf || playerData?.playerId !== playerId) return;
    Object.assign(playerData, { playerName, headUrl, titleId1: titleId, titleName, unionName, city });
    this.showOtherUIInfo();
  }

  /**
   * Only friends can be liked, and nobody on another server. Each can be done again after an hour; the home screen calls
   * it once a second.
   */
  showLikeButState(): void {
    const { likeBut, rumorBut } = this.ui;
    const { isCross, playerData } = shownTown;
    likeBut.active = !isCross && reg.userMgr.isFriendByUserId(num(playerData?.playerId));
    rumorBut.active = !isCross;
    showRest(likeBut, deedTime(wishType.LIKE));
    showRest(rumorBut, deedTime(wishType.RUMOUR));
  }

  private goHome(): void {
    this.showPlayerInfo(true);
    reg.userMgr.otherPlayerWishRumorList = [];
    clearOtherTalentVehicleData();
    reg.ui.main?.topics.buildEventList.produceBuildRandomThing();
  }
}

function showCount(button: Node, text: string, count: number, end: string): void {
  const colour = count > 0 ? '#50FF04' : '#FF6A5E';
  bindUnder(button, 'infoRit', RichText).text = `<outline color=#372605 width=2>${text}<color=${colour}>${count}${end}`;
}

/** Greys a button until an hour after the deed, with the time that is left. */
function showRest(button: Node, since: number): void {
  const left = Math.min(HOUR - 1, since + HOUR - reg.time.getServerTime());
  const isResting = left >= 0;
  const time = reg.time.getTimeStrByLike(left);
  enableButton(componentOf(button, Button), !isResting, `${time}后才能再来一次`);
  bindUnder(button, 'spr', Sprite).grey = isResting;
  const countdown = bindUnder(button, 'daojishi', Node);
  countdown.active = isResting;
  if (isResting) bindUnder(countdown, 'lab', Label).text = time;
}
