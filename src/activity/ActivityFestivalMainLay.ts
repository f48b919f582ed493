import { reg } from '../core/registry';
import { Component, Label, Node, ProgressBar, Sprite } from '../engine';
import { activities, PERSONAL_BOARD, UNION_BOARD } from '../player/activities';
import { bind, bindUnder } from '../ui/bind';
import { addNodeAndCreateSpineAction } from '../ui/common/effects';
import { onTap } from '../ui/common/taps';
import { showMyRank } from '../ui/features/boards';
import { ResMgr } from '../ui/ResMgr';
import { ScrollViewEx } from '../ui/ScrollViewEx';
import { sayOver } from '../ui/sayOver';
import { fillList } from '../ui/widgets/fillList';
import { showMedal } from '../ui/widgets/showStanding';
import { Tabs } from '../ui/widgets/Tabs';
import { write } from '../ui/write';
import { FestivalGoods } from './FestivalGoods';

declare module '../core/registry' {
  interface Screens {
    activityFestivalMainLay: ActivityFestivalMainLay;
  }
}

const PLACES = 10;
/** Seconds until a board is fetched anew. */
const BOARD_HOLDS = 2;
/** How long the bar of the points is. */
export const BAR = 470;

/** Something is lit, the points rise, and a banquet comes nearer; below are those who are ahead. */
export class ActivityFestivalMainLay extends Component {
  static readonly key = 'activityFestivalMainLay';
  /** How full the bar was when it was last drawn. */
  private ratio = 0;
  private score: number | null = null;
  private readonly ui = bind(this, {
    guanbiBut: Node,
    actBg: Sprite,
    progress: ProgressBar,
    Lab: Label,
    partyBtn: Node,
    openBtn: Node,
    effectMask: Node,
    shanEffect: Node,
    daoju: FestivalGoods,
    tabs: Tabs,
    nichengTitleLab: Label,
    list: ScrollViewEx,
    my: Node,
    rankBtn: Node,
  });

  override onLoad(): void {
    const { ui } = this;
    const art = reg.db.FestivalDB[reg.userMgr.festivalTypeId];
    if (art) ResMgr.loadSpf(`myGui/singleActivity/${art.mainPic}`, ui.actBg);
    onTap(ui.guanbiBut, () => this.node.destroy());
    onTap(ui.openBtn, () => reg.commonUi.createPartyLay(() => this.node.destroy()));
    onTap(ui.rankBtn, () => reg.commonUi.createActivityFestivalRankLay());
    ui.tabs.onChange = () => this.chooseBoard();
    fillList(ui.list, { records: () => this.board?.list.slice(0, PLACES) ?? [], fill: showRank });
    this.chooseBoard();
    this.showUiInfo();
  }

  /** Once a second. What is left is lit at the next festival. */
  loopUpdate(): void {
    if (!reg.userMgr.isFestivalOn()) sayOver(this);
  }

  updateItemUiInfo(): void {
    this.ui.daoju.draw();
  }

  /** The points, and the banquet that they are good for. */
  showUiInfo(): void {
    if (!this.loaded) return;
    const { ui } = this;
    const { db, userMgr } = reg;
    const needs = db.partyNeedScores;
    const need = needs[Math.min(userMgr.partyOpenCnt, needs.length - 1)] ?? 0;
    const score = userMgr.getFestivalTotalScore();
    const ratio = need ? score / need : 0;
    ui.progress.progress = Math.min(1, ratio);
    ui.Lab.text = `${score}/${need}`;
    ui.openBtn.active = ratio >= 1;
    ui.partyBtn.active = ratio < 1;
    const open = needs.filter(wanted => score >= wanted).length - userMgr.partyOpenCnt;
    bindUnder(ui.openBtn, 'red', Node).active = open > 0;
    bindUnder(ui.openBtn, 'countLab', Label).text = open;
    onTap(ui.partyBtn, () => reg.commonUi.createShowTipInfo(`节日积分达到${need}才能举办宴会`));
    bindUnder(ui.my, 'score', Label).text = reg.arith.getCostStrUnitNumber(this.ownScore);
    if (this.ratio > 0 && ratio > this.ratio) this.sparkle(Math.min(1, ratio));
    this.ratio = ratio;
    // New points lead to another place.
    if (this.score !== null && score > this.score) this.scheduleOnce(() => this.askForBoard(), BOARD_HOLDS);
    this.score = score;
  }

  showRankInfo(): void {
    if (!this.loaded) return;
    const { ui, kind, board } = this;
    const isUnions = kind === UNION_BOARD;
    ui.nichengTitleLab.text = isUnions ? '商会' : '玩家';
    write(ui.my, {
      paimingLab: isUnions ? '我的商会排名:' : '我的排名:',
      rank: showMyRank(board?.rank ?? -1, kind),
      score: reg.arith.getCostStrUnitNumber(this.ownScore),
    });
    ui.list.reloadData();
  }

  private get kind(): number {
    return this.ui.tabs.chosen + PERSONAL_BOARD;
  }

  /** The latest one of its kind; 0 for none. */
  private get activityId(): number {
    const race = activities(reg.userMgr.festivalTypeId).findLast(({ childType }) => childType === this.kind);
    return race?.activityId ?? 0;
  }

  private get board() {
    return reg.userMgr.rankList[this.activityId];
  }

  /** The player's, or his union's, whose place stands beside it. */
  private get ownScore(): string {
    if (this.kind === UNION_BOARD) return this.board?.value ?? '0';
    return reg.userMgr.activitys?.[this.activityId]?.[0]?.value ?? '0';
  }

  private chooseBoard(): void {
    this.ui.list.scrollToTop();
    this.showRankInfo();
    this.askForBoard();
  }

  private askForBoard(): void {
    const { userMgr } = reg;
    if (!this.activityId) return;
    if (this.kind === UNION_BOARD) userMgr.sendUnionRankMsg(this.activityId);
    else userMgr.sendRankMsg(this.activityId);
  }

  /** Over what is full, and then at its end. */
  private sparkle(ratio: number): void {
    const { effectMask, shanEffect } = this.ui;
    const play = (node: Node, name: string, x: number) =>
      addNodeAndCreateSpineAction({
        node,
        path: `huodong/${name}`,
        actionName: name,
        pos: { x, y: 0 },
        timeScale: 0.5,
      });
    effectMask.width = BAR * ratio;
    play(effectMask, 'shuijingbaozha02', BAR / 2);
    this.scheduleOnce(() => play(shanEffect, 'shuijingbaozha03', BAR * ratio), 1.5 * ratio);
  }
}

function showRank(
  row: Node,
  { playerName, unionName, unionId, totalAsset }: { [name: string]: unknown } & { totalAsset?: string | null },
  index: number,
): void {
  write(row, {
    rank: showMedal(row, index + 1),
    nichengLab: String((unionId == null ? playerName : unionName) ?? ''),
    lunLab: reg.arith.getCostStrUnitNumber(totalAsset),
  });
}
