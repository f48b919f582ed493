import { achievementType, taskStateType } from '../core/enums/home';
import { refresh } from '../core/refresh';
import { reg } from '../core/registry';
import { Label, Node, ProgressBar, Sprite } from '../engine';
import type { TaskEntry } from '../player/tasks';
import { num } from '../player/values';
import { bind, bindUnder } from '../ui/bind';
import { ShownPanel } from '../ui/common/keys';
import { onTap } from '../ui/common/taps';
import { getDailyState, taskSort } from '../ui/features/taskStates';
import { ResMgr } from '../ui/ResMgr';
import { ScrollViewEx } from '../ui/ScrollViewEx';
import { fillList } from '../ui/widgets/fillList';
import { setButSelect } from '../ui/widgets/Tabs';
import { write } from '../ui/write';
import { prizeLine } from './prizeLine';
import { progressOf, showWay } from './taskRows';

declare module '../core/registry' {
  interface Screens {
    achievementLay: AchievementLay;
  }
}

const { BUILD, TALENT, RICH, ALL } = achievementType;
const KINDS = [BUILD, TALENT, RICH, ALL];
/** Where a tap on a row tells of the whole chain: beside its button. */
const TELLS = { width: 356, height: 132 };

/** Deeds that stay: of each chain the one that counts now, one kind at a time. */
export class AchievementLay extends ShownPanel {
  static readonly key = 'achievementLay';
  private kind = BUILD;
  private deeds: TaskEntry[] = [];
  private readonly ui = bind(this, { kinds: Node, list: ScrollViewEx });

  override onLoad(): void {
    for (const kind of KINDS) onTap(this.button(kind), () => this.choose(kind));
  }

  override onEnable(): void {
    super.onEnable();
    this.updateUiInfo();
  }

  override start(): void {
    const { list } = this.ui;
    list.setTouchSize(TELLS);
    fillList(list, {
      records: () => this.deeds,
      fill: (row, deed) => this.fill(row, deed),
      tap: deed => reg.commonUi.createAchievementInfoLay(deed),
    });
  }

  /** The player state calls it when a chain has moved on. */
  updateUiInfo(): void {
    const all = Object.values(reg.userMgr.sortAchievements ?? {});
    const ready = all.filter(deed => getDailyState(deed) === taskStateType.CLAIMABLE);
    for (const kind of KINDS) this.showKind(kind, ready.some(isOf(kind)));
    refresh('renwuLay', 'setAchievementRedDot', ready.length > 0);
    this.deeds = taskSort(all.filter(isOf(this.kind)), getDailyState);
    if (this.hasStarted) this.ui.list.reloadData();
  }

  private choose(kind: number): void {
    this.kind = kind;
    this.updateUiInfo();
    this.ui.list.scrollToTop();
  }

  private button(kind: number): Node {
    return bindUnder(this.ui.kinds, `yeqianBut${kind}`, Node);
  }

  private showKind(kind: number, isRed: boolean): void {
    const button = this.button(kind);
    setButSelect(button.get(Sprite), kind === this.kind, bindUnder(button, `typeLab${kind}`, Node));
    bindUnder(button, 'redSpr', Node).active = isRed;
  }

  private fill(row: Node, deed: TaskEntry): void {
    const { arith, fun } = reg;
    const isReady = getDailyState(deed) === taskStateType.CLAIMABLE;
    const done = progressOf(deed);
    write(row, { mingziLab: deed.name ?? '', chengjiuLab: deed.describe ?? '', jiangliLab: prizeLine(deed.reward) });
    bindUnder(row, 'jinduPrB', ProgressBar).progress = num(done) / num(deed.condition4);
    bindUnder(row, 'jinduLab', Label).text =
      `${arith.getCostStrUnitNumber(done)}/${arith.getCostStrUnitNumber(deed.condition4)}`;
    ResMgr.changeSpf(`myGui/item/${deed.static?.iconId}`, bindUnder(bindUnder(row, 'cell', Node), 'spr', Sprite));
    ResMgr.loadSpf(isReady ? 'ui/row-own' : 'ui/row', bindUnder(row, 'ground', Sprite));
    showWay(row, deed, () => {
      refresh('renwuLay', 'close');
      fun.goToLayById(deed.goToScene ?? 0, deed.condition1);
    });
  }
}

const isOf = (kind: number) => (deed: TaskEntry) => deed.static?.littleType === kind;
