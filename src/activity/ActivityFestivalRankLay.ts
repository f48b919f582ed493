import { reg } from '../core/registry';
import { Button, Component, Label, Node, Sprite } from '../engine';
import { type ActivityEntry, PERSONAL_BOARD, phaseOf, shownActivities, UNION_BOARD } from '../player/activities';
import { bind, bindUnder } from '../ui/bind';
import { onTap, spareFingerOnTop } from '../ui/common/taps';
import { showMyRank } from '../ui/features/boards';
import { ResMgr } from '../ui/ResMgr';
import { ScrollViewEx } from '../ui/ScrollViewEx';
import { fillList } from '../ui/widgets/fillList';
import { PrizeSlots } from '../ui/widgets/PrizeSlots';
import { meet, RaceRow } from '../ui/widgets/RaceRow';
import { awaitDecision, claimPlace, fetchBoard, tiersOfRace, tierTitle, whyNoPrize } from '../ui/widgets/racePrize';
import { enableButton } from '../ui/widgets/states';
import { Tabs } from '../ui/widgets/Tabs';

declare module '../core/registry' {
  interface Screens {
    activityFestivalRankLay: ActivityFestivalRankLay;
  }
}

const MEDALS = [1, 2, 3];

/** The boards of a festival. The same place shows what each rank wins, and afterwards it is claimed here. */
export class ActivityFestivalRankLay extends Component {
  static readonly key = 'activityFestivalRankLay';
  private race: ActivityEntry | null = null;
  /** In place of the board. */
  showsPrizes = false;
  private readonly ui = bind(this, {
    guanbiBut: Node,
    tabs: Tabs,
    rankLay: ScrollViewEx,
    rewardLay: ScrollViewEx,
    typeBtn: Node,
    rewardBtn: Button,
    paimingLab: Label,
    rankLab: Label,
    timeLab: Label,
    time: Label,
  });

  override onLoad(): void {
    const { ui } = this;
    onTap(ui.guanbiBut, () => this.node.destroy());
    ui.tabs.onChange = () => this.choose();
    onTap(ui.typeBtn, () => {
      this.showsPrizes = !this.showsPrizes;
      this.showView();
      spareFingerOnTop();
    });
    onTap(ui.rewardBtn.node, () => this.claim());
    fillList(ui.rankLay, {
      row: RaceRow,
      records: () => this.board?.list ?? [],
      fill: (cell, row, index) => {
        const points = reg.arith.getCostStrUnitNumber(row.totalAsset) + (this.race?.static.unit ?? '');
        cell.show(row, index + 1, points, index + 1 === this.board?.rank);
      },
      tap: (row, _, cell) => this.isUnions || meet(row, cell),
    });
    fillList(ui.rewardLay, {
      records: () => (this.race ? tiersOfRace(this.race) : []),
      fill: (cell, tier) => {
        const look = MEDALS.includes(tier.first) ? `row-${tier.first}` : 'row';
        ResMgr.loadSpf(`ui/${look}`, bindUnder(cell, 'ground', Sprite));
        bindUnder(cell, 'tierLab', Label).text = tierTitle(tier);
        bindUnder(cell, 'goodLay', PrizeSlots).show(tier.reward);
      },
    });
    this.choose();
  }

  /** A board has come. */
  updateUiInfo(): void {
    if (!this.loaded) return;
    const { ui, kind } = this;
    ui.rankLab.text = showMyRank(this.board?.rank ?? -1, kind);
    ui.rankLay.reloadData();
    ui.rewardLay.reloadData();
    this.showPhase();
  }

  /** Once a second. The screen beneath says that the festival is over. */
  loopUpdate(): void {
    const { race } = this;
    if (!race) return;
    awaitDecision(race);
    if (phaseOf(race.static) === 'gone') this.node.destroy();
    else this.showPhase();
  }

  /** The prizes wait from the end on, as soon as the last board has come. */
  private showPhase(): void {
    const { race, ui } = this;
    if (!race) return;
    for (const other of shownActivities(reg.userMgr.festivalTypeId)) {
      ui.tabs.showRed(other.static.childType - PERSONAL_BOARD, reg.userMgr.isRacePaying(other));
    }
    const { beginTime, endTime, endShowTime } = race.static;
    const now = reg.time.getServerTime();
    const phase = phaseOf(race.static);
    const left = (end: number) => reg.time.getTimeStrByEndTimeDHMS(end - now);
    ui.timeLab.text = { announced: '开始时间', running: '剩余时间', ended: '领奖倒计时:', gone: '领奖倒计时:' }[phase];
    if (phase === 'announced') ui.time.text = reg.time.TimeToDateHang(beginTime, 1) ?? '';
    else ui.time.text = left(phase === 'running' ? endTime : endShowTime);
    const [progress] = race.list ?? [];
    if (!progress) return;
    const why = whyNoPrize(race);
    bindUnder(ui.rewardBtn.node, 'Label', Label).text = progress.isGetReward ? '已领取' : '领  取';
    bindUnder(ui.rewardBtn.node, 'redSpr', Node).active = !why;
    enableButton(ui.rewardBtn, !why, why);
  }

  private get kind(): number {
    return this.ui.tabs.chosen + PERSONAL_BOARD;
  }

  private get isUnions(): boolean {
    return this.kind === UNION_BOARD;
  }

  private get board() {
    return reg.userMgr.rankList[this.race?.activityId ?? 0];
  }

  private choose(): void {
    const races = shownActivities(reg.userMgr.festivalTypeId);
    this.race = races.find(race => race.static.childType === this.kind) ?? null;
    if (this.race) fetchBoard(this.race);
    this.ui.rankLay.scrollToTop();
    this.ui.rewardLay.scrollToTop();
    this.showView();
    this.updateUiInfo();
  }

  private showView(): void {
    const { ui, isUnions, showsPrizes } = this;
    ui.rankLay.node.active = !showsPrizes;
    ui.rewardLay.node.active = showsPrizes;
    const whose = isUnions ? '商会' : '个人';
    bindUnder(ui.typeBtn, 'Label', Label).text = whose + (showsPrizes ? '榜单' : '奖励');
    ui.paimingLab.text = isUnions ? '我的商会排名：' : '我的排名：';
  }

  private claim(): void {
    if (this.race) claimPlace(this.race, this.ui.rewardBtn.node, () => this.valid && this.showPhase());
  }
}
