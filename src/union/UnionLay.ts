/*
 * Drives the union's home screen, reading everything it shows from reg.userMgr and keeping no copy
 * of its own. Loading wires the buttons, fills the labels and shows the first notice; start then
 * checks that there is still a union and centres the map. From there updateUiInfo redraws the
 * figures and ends with the red points, while loopUpdate touches nothing but the recharge button.
 * Each scroll of the map goes through moveLand, which shifts the two background layers.
 */
import { unionInfoType, unionRankType, unionShopType } from '../core/enums/rivals';
import { html2Escape } from '../core/markup';
import { unionTitle } from '../core/names';
import { reg } from '../core/registry';
import { Component, Label, Node, ProgressBar, ScrollView, Sprite } from '../engine';
import { activityKind } from '../player/activities';
import { findRow } from '../player/tables';
import { levelProgress } from '../player/union';
import { num } from '../player/values';
import { bind, bindUnder } from '../ui/bind';
import { showRedPoint } from '../ui/common/redPoints';
import { onTap } from '../ui/common/taps';
import { ResMgr } from '../ui/ResMgr';
import { NoticeTicker } from '../ui/widgets/NoticeTicker';
import { withoutBreaks } from './contacts';
import { openNews, unionNotice } from './news';

/**
 * Merges a property into the registry's Screens interface; this is purely a type and leaves
 * nothing behind at run time. The property has the same name as the class's static key, and
 * leave() passes that name to closeAbove.
 */
declare module '../core/registry' {
  interface Screens {
    unionLay: UnionLay;
  }
}

/** The union's grounds: its houses on a map that scrolls sideways, and how it stands. */
export class UnionLay extends Component {
  static readonly key = 'unionLay';
  private readonly ui = bind(this, {
    mapScv: ScrollView,
    shanSpr: Node,
    centerSpr: Node,
    returnBut: Node,
    dengjiSpr: Node,
    lookMemberBut: Node,
    managerBut: Node,
    exchangeBut: Node,
    rankBut: Node,
    gonggaoBut: Node,
    unionBuildBut: Node,
    unionTreasureHouseBut: Node,
    unionBossBut: Node,
    unionyanhuiBut: Node,
    unionFightBut: Node,
    activityBtn: Node,
    noticeLay: NoticeTicker,
    levelLab: Label,
    nameLab: Label,
    countLab: Label,
    wealthLab: Label,
    contributionLab: Label,
    expLab: Label,
    expBar: ProgressBar,
    fubenSpr: Node,
    yanhuiSpr: Node,
    zhencangSpr: Node,
  });

  override onLoad(): void {
    const { ui } = this;
    const { commonUi, pb, net, userMgr } = reg;
    // Reads the notice inside the callback, so a notice changed while the screen is open is picked
    // up without setting this again. A missing and an empty notice both give the default text.
    // Must be set before showUnionNextNotice below asks the ticker for its first line.
    ui.noticeLay.next = () =>
      unionNotice(() => html2Escape(withoutBreaks(userMgr.union?.innerNotice || '商会还未设置商会内公告')));
    this.showUnionNextNotice();
    userMgr.updateUnionLvUiShow();
    userMgr.isNewcomer = false;
    const showOwn = () => commonUi.createUnionInfoLay({ type: unionInfoType.SELF });
    onTap(ui.returnBut, () => this.node.destroy());
    onTap(ui.managerBut, showOwn);
    onTap(ui.dengjiSpr, showOwn);
    onTap(ui.lookMemberBut, () => commonUi.createUnionMemberLay());
    onTap(ui.exchangeBut, () => commonUi.createUnionShopLay(unionShopType.ITEM));
    onTap(ui.rankBut, () => commonUi.createUnionRankLay(unionRankType.INFO));
    onTap(ui.gonggaoBut, showInnerNotice);
    onTap(ui.noticeLay.node, openNews);
    onTap(ui.unionBuildBut, () => commonUi.createUnionBuildingLay());
    onTap(ui.unionTreasureHouseBut, () => commonUi.createUnionTreasureHouseLay());
    onTap(ui.unionBossBut, () => {
      // Raised before the request goes out, so that it is already set when the answer arrives.
      userMgr.isOpenUnionBossLay = true;
      net.sendPbMsg(pb.M_ID_UNION_BOSS_DATA, null, null, pb.M_ID_UNION_BOSS_DATA);
    });
    onTap(ui.unionyanhuiBut, () => {
      net.sendPbMsg(pb.M_ID_UNION_PARTY_INFO, {}, null);
      commonUi.createUnionPartyLay();
    });
    onTap(ui.unionFightBut, () => commonUi.createShowTipInfo('下个版本，敬请期待'));
    onTap(ui.activityBtn, () => commonUi.createActivityUnionLimitRecharge());
    ui.mapScv.node.on('scrolling', () => this.moveLand());
    // Its own castle comes with the union's level.
    ResMgr.clearSpf(this.castle);
    // Has to come after clearSpf, because it loads the castle's picture for the current level. If
    // union data is missing it returns early and the castle stays cleared.
    this.updateUiInfo();
    this.loopUpdate();
  }

  private get castle(): Sprite {
    return bindUnder(this.ui.unionBuildBut, 'spr', Sprite);
  }

  override start(): void {
    if (!reg.userMgr.union) this.leave();
    // Opens the map at its middle. The layers are then placed by a direct call, so they fit this
    // position without waiting for a scrolling event.
    this.ui.mapScv.scrollToPercentHorizontal(0.5);
    this.moveLand();
  }

  /** The player was expelled while the grounds, or what he has asked for on them, were still loading. */
  private leave(): void {
    reg.commonUi.closeAbove('unionLay');
    this.node.destroy();
  }

  showUnionNextNotice(): void {
    this.ui.noticeLay.showNextNotice();
  }

  updateUiInfo(): void {
    const { union, unionStaticData, memberList, selfUnionMemberData: self } = reg.userMgr;
    // Both records are needed for nearly every label, so without them the old contents stay as
    // they are.
    if (!union || !unionStaticData) return;
    const { ui } = this;
    // The row one level down goes into levelProgress with the current one: a union on level 3
    // looks up Lv 2, one on level 1 looks up Lv 0.
    const before = findRow(reg.db.Union, { Lv: union.lv - 1 });
    const { done, span } = levelProgress(unionStaticData, before, union.experience);
    ui.levelLab.text = union.lv;
    ui.nameLab.text = unionTitle(union.unionName);
    ui.countLab.text = `人数：(${memberList?.length ?? 0}/${unionStaticData.MaxPeopleNum})`;
    ui.wealthLab.text = union.wealth;
    if (self) ui.contributionLab.text = `${num(self.contribution)}/${num(self.totalContribution)}`;
    // A bar that still filled on the top level would promise another one.
    const isTop = !unionStaticData.Experience;
    // A level row without Experience marks the top level. Both lines then skip done and span, so
    // the bar is simply full. Below the top, a done of 30 in a span of 120 gives "30/120" and a
    // bar at 0.25.
    ui.expLab.text = isTop ? '已满级' : `${done}/${span}`;
    ui.expBar.progress = isTop ? 1 : done / span;
    ResMgr.loadSpf(`myGui/singleFamily/${unionStaticData.icon}`, this.castle);
    this.updateRedPoint();
  }

  updateRedPoint(): void {
    const { ui } = this;
    const { userMgr } = reg;
    showRedPoint(ui.managerBut, userMgr.isHaveNewUnionJionList());
    showRedPoint(ui.fubenSpr, userMgr.getUnionBossRedDot());
    showRedPoint(ui.yanhuiSpr, userMgr.getUnionPartyDot());
    showRedPoint(ui.zhencangSpr, userMgr.getUnionTreasureHouseRedDot());
  }

  /** The union's recharge drive comes and goes. */
  loopUpdate(): void {
    const { activityBtn } = this.ui;
    // Asked again on each call, so the button appears and disappears with the activity while the
    // screen stays open.
    activityBtn.active = reg.userMgr.isActivityIsShowByType(activityKind.UNION_DRIVE);
    showRedPoint(activityBtn, reg.userMgr.isActivityIsRedByType(activityKind.UNION_DRIVE));
  }

  /** What is far away moves less: each layer passes by once while the ground does. */
  private moveLand(): void {
    const { mapScv, shanSpr, centerSpr } = this.ui;
    const { width } = mapScv.node;
    const distance = -mapScv.getScrollOffset().x;
    const room = (mapScv.content?.width ?? width) - width;
    // With a view of 750 and content of 2250, room is 1500. A layer 1250 wide has 500 to spare, so
    // at distance 750 its x is 750 - 250 = 500, and at the far end 1500 - 500 = 1000. A layer as
    // wide as the content keeps x at 0. When the content is no wider than the view, room is 0 and
    // the 1 prevents a division by zero.
    for (const layer of [shanSpr, centerSpr]) layer.x = distance - ((layer.width - width) / (room || 1)) * distance;
  }
}

/** Leaders write it, the others read it. */
function showInnerNotice(): void {
  const { commonUi, userMgr } = reg;
  const { union } = userMgr;
  // The leader check comes first, so leaders get the editor even when a notice exists. Others see
  // the notice if there is one, escaped because the dialog's content can carry markup, and
  // otherwise a hint about who may change it.
  if (userMgr.isUnionLeader()) commonUi.createUnionInnerNoticeLay();
  else if (union?.innerNotice) {
    commonUi.createDialogInfo({
      title: '商会公告',
      content: html2Escape(union.innerNotice),
      rightData: {},
    });
  } else commonUi.createShowTipInfo('您没有权限更改公告,请通知会长跟副会长更改公告!');
}
