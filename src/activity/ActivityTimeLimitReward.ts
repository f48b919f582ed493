import { activityType } from '../core/enums/home';
import { reg } from '../core/registry';
import { Component, Label, Node, ScrollView, Sprite } from '../engine';
import { type ActivityEntry, activityKind, shownActivities } from '../player/activities';
import { bind, bindUnder } from '../ui/bind';
import { delRedPoint, showRedPoint } from '../ui/common/redPoints';
import type { Told } from '../ui/common/setups';
import { onTap } from '../ui/common/taps';
import { ResMgr } from '../ui/ResMgr';
import { ScrollViewEx } from '../ui/ScrollViewEx';
import { sayOver } from '../ui/sayOver';
import { fillList } from '../ui/widgets/fillList';
import { setButSelect } from '../ui/widgets/Tabs';
import { ActivityInfo } from './ActivityInfo';
import { ChooseGiftLay } from './ChooseGiftLay';
import { isSame, recordsOf, showTiers } from './tiers';

declare module '../core/registry' {
  interface Screens {
    activityTimeLimitReward: ActivityTimeLimitReward;
  }
}

/** So many tabs are in view. */
const TABS = 3;
/** Without arrows the tabs begin so much further to the left, where the paper does. */
const ARROW = 46;

/** What is to be done, or to be paid, while it lasts: a tab for each activity. */
export class ActivityTimeLimitReward extends Component implements Told<'ActivityTimeLimitReward'> {
  static readonly key = 'activityTimeLimitReward';
  private state = activityType.TIME_LIMIT_REWARD;
  private typeIndex = 0;
  private activityList: ActivityEntry[] = [];
  private redList: boolean[] = [];
  private readonly ui = bind(this, {
    top: Sprite,
    guanbiBut: Node,
    typeScV: ScrollViewEx,
    leftBtn: Node,
    rightBtn: Node,
    list: ScrollViewEx,
    chooseGiftLay: ChooseGiftLay,
  });

  setData(state: number, typeIndex = 0): void {
    this.state = state;
    this.typeIndex = typeIndex;
    this.activityList = [];
    if (this.loaded) this.updateState();
  }

  override onLoad(): void {
    const { ui, isRecharge } = this;
    const row = bindUnder(ui.typeScV.node, 'scroll', ScrollView);
    onTap(ui.guanbiBut, () => this.node.destroy());
    onTap(ui.leftBtn, () => {
      row.scrollToLeft();
      delRedPoint(ui.leftBtn);
    });
    onTap(ui.rightBtn, () => {
      row.scrollToRight();
      delRedPoint(ui.rightBtn);
    });
    ResMgr.loadSpf(`myGui/activity/${isRecharge ? 'chongzhi' : 'renwu'}Top`, ui.top);
    this.updateState();
  }

  /** Also after every list that the server sends. */
  updateState(): void {
    const chosen = this.activityList[this.typeIndex];
    this.activityList = this.current;
    // Whoever looks at one stays with it when another comes, goes or ends.
    const place = this.activityList.findIndex(({ activityId }) => activityId === chosen?.activityId);
    if (chosen || !this.activityList[this.typeIndex]) this.typeIndex = Math.max(0, place);
    if (this.activityList.length) this.updateType();
    else sayOver(this);
  }

  /** Once a second. */
  loopUpdate(): void {
    if (isSame(this.activityList, this.current)) this.node.get(ActivityInfo)?.tick();
    else this.updateState();
  }

  private get isRecharge(): boolean {
    return this.state === activityType.TIME_LIMIT_RECHARGE;
  }

  private get current(): ActivityEntry[] {
    const kind = this.isRecharge ? activityKind.RECHARGE : activityKind.TASKS;
    return shownActivities(kind).sort(reg.sort.sortActivity);
  }

  private setType(index: number): void {
    this.typeIndex = index;
    this.ui.list.scrollToTop();
    this.updateType();
  }

  private updateType(): void {
    const { ui, activityList, typeIndex } = this;
    const chosen = activityList[typeIndex]!;
    const records = recordsOf(chosen);
    const isChoice = chosen.activityId === reg.userMgr.chooseGiftActivityId;
    this.redList = activityList.map(entry => reg.userMgr.isActivityCanGetReward(recordsOf(entry)));
    fillList(ui.typeScV, {
      columns: activityList.length,
      records: () => activityList,
      fill: (tab, entry, index) => this.showTab(tab, entry, index),
      tap: (_, index) => this.setType(index),
    });
    this.node.get(ActivityInfo)?.show(chosen, records[0]?.value);
    ui.chooseGiftLay.node.active = isChoice;
    ui.list.node.active = !isChoice;
    if (!isChoice) showTiers(ui.list, records);
    this.showArrows();
  }

  private showTab(tab: Node, { static: { activityName } }: ActivityEntry, index: number): void {
    const label = bindUnder(tab, 'Lab', Label);
    label.text = activityName;
    setButSelect(bindUnder(tab, 'base', Sprite), index === this.typeIndex, label.node);
    bindUnder(tab, 'redSpr', Node).active = this.redList[index] ?? false;
  }

  /** They lead to tabs beyond the edges. A red point says that something waits beyond the one that is further away. */
  private showArrows(): void {
    const { ui, redList } = this;
    const isLong = redList.length > TABS;
    ui.leftBtn.active = ui.rightBtn.active = isLong;
    ui.typeScV.node.x = isLong ? 0 : -ARROW;
    const isFar = this.typeIndex > TABS;
    const hidden = isFar ? redList.slice(0, TABS) : redList.slice(TABS);
    const arrow = isFar ? ui.leftBtn : ui.rightBtn;
    showRedPoint(arrow, hidden.includes(true));
  }
}
