import { sysRule } from '../core/enums/home';
import { reg } from '../core/registry';
import { Button, Component, Label, Node, RichText, Sprite } from '../engine';
import { phaseOf } from '../player/activities';
import { bind, bindUnder } from '../ui/bind';
import { onTap } from '../ui/common/taps';
import { ResMgr } from '../ui/ResMgr';
import { sayOver } from '../ui/sayOver';

declare module '../core/registry' {
  interface Screens {
    activityCommonLay: ActivityCommonLay;
  }
}

/** The square of a festival, from which everything else is reached. */
export class ActivityCommonLay extends Component {
  static readonly key = 'activityCommonLay';
  private festival: ReturnType<typeof reg.userMgr.getActivityDBDataByActivityType> = null;
  private readonly ui = bind(this, {
    guanbiBut: Button,
    wenhaoBut: Button,
    actBg: Sprite,
    actTitle: Sprite,
    time: Label,
    enterBtn: Button,
    actShopBtn: Button,
    partyBtn: Button,
    scoreShopBtn: Button,
    rankBtn: Button,
    des: RichText,
  });

  override onLoad(): void {
    const { ui } = this;
    const { db, enum: names, fun, userMgr } = reg;
    this.festival = userMgr.getActivityDBDataByActivityType(userMgr.festivalTypeId);
    const art = db.FestivalDB[userMgr.festivalTypeId];
    if (art) {
      ResMgr.loadSpf(`myGui/singleActivity/${art.bgPic}`, ui.actBg);
      ResMgr.loadSpf(`myGui/singleActivity/${art.titlePic}`, ui.actTitle);
    }
    onTap(ui.guanbiBut.node, () => this.node.destroy());
    onTap(ui.wenhaoBut.node, () => reg.commonUi.createRuleLay(sysRule.FESTIVAL_RULE));
    onTap(ui.enterBtn.node, () => this.whileOn(() => reg.commonUi.createActivityFestivalMainLay()));
    onTap(ui.partyBtn.node, () => this.whileOn(() => reg.commonUi.createPartyLay()));
    onTap(ui.actShopBtn.node, () => reg.commonUi.createActivityFestivalShopLay());
    onTap(ui.scoreShopBtn.node, () => void fun.goToLayById(names.systemGoToId.FESTIVAL_SHOP));
    onTap(ui.rankBtn.node, () => reg.commonUi.createActivityFestivalRankLay());
    this.showUiInfo();
    this.loopUpdate();
  }

  showUiInfo(): void {
    const { festival, ui } = this;
    if (!festival) return;
    const { beginTime, endTime } = festival;
    ui.des.text = `${reg.lang.get('HD_CommonTips')}<color=#F6E15C>活动时间：${beginTime}~${endTime}</color>`;
  }

  /** Once a second. All that was reached from here closes with it. */
  loopUpdate(): void {
    const { ui, festival } = this;
    bindUnder(ui.actShopBtn.node, 'redSpr', Node).active = reg.userMgr.festivalRed;
    bindUnder(ui.rankBtn.node, 'redSpr', Node).active = reg.userMgr.isFestivalBoardPaying();
    if (!festival) return;
    if (phaseOf(festival.dateUint) === 'gone') {
      reg.commonUi.closeAbove('activityCommonLay');
      sayOver(this);
      return;
    }
    const { beginTime, endTime, endShowTime } = festival.dateUint;
    const now = reg.time.getServerTime();
    const left = (end: number) => reg.time.getTimeStrByEndTimeDHMS(end - now);
    if (now < beginTime) ui.time.text = `开始时间：${reg.time.TimeToDateHang(beginTime, 1)}`;
    else ui.time.text = now < endTime ? `活动时间：${left(endTime)}` : `领奖倒计时：${left(endShowTime)}`;
  }

  private whileOn(enter: () => void): void {
    if (!this.festival) return;
    if (this.festival.dateUint.endTime <= reg.time.getServerTime()) reg.commonUi.createShowTipInfo('活动已经结束');
    else enter();
  }
}
