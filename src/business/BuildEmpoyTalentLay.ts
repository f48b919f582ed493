/*
 * Lets the player choose talents for one building from a filtered and sorted list, then sends that
 * choice to the server. The building has to be set before loading, because the first list is
 * worked out for it. Taps on cards and on slots end in the same method, which edits a local choice
 * and redraws; this class writes nothing to the shared player state itself. Confirm and recall
 * meet in one sending method that closes the screen if nothing has changed. The building's own
 * screen is hidden meanwhile and shown again on destroy.
 */
import { buildEmpoyType } from '../core/enums/town';
import { reg } from '../core/registry';
import type { Talent } from '../data/rows';
import { Button, Component, Label, Node, RichText } from '../engine';
import { bind, bindUnder } from '../ui/bind';
import type { Told } from '../ui/common/setups';
import { onTap, spareFingerOnTop } from '../ui/common/taps';
import { ScrollViewEx } from '../ui/ScrollViewEx';
import { fillList } from '../ui/widgets/fillList';
import { Tabs } from '../ui/widgets/Tabs';
import { showCandidate } from '../ui/widgets/talentCard';
import { neededQuality } from './DispatchPage';
import { dispatchTalents } from './dispatchTalents';
import { TalentSlots, talentAddition } from './TalentSlots';

declare module '../core/registry' {
  interface Screens {
    buildEmpoyTalentLay: BuildEmpoyTalentLay;
  }
}

const { ALL, ONE, TWO, THREE, FOUR } = buildEmpoyType;
/** What the tabs show, from left to right. */
const FILTERS = [ALL, ONE, TWO, THREE, FOUR];

/** Chooses who works in a building. The building's own screen waits behind it. */
export class BuildEmpoyTalentLay extends Component implements Told<'BuildEmpoyTalentLay'> {
  static readonly key = 'buildEmpoyTalentLay';
  private buildingId = 0;
  /** In the order in which they were chosen. */
  private baList: number[] = [];
  private list: Talent[] = [];
  private readonly ui = bind(this, {
    tabs: Tabs,
    qualityRit: RichText,
    skillLab: Label,
    slots: TalentSlots,
    bonusRit: RichText,
    talents: ScrollViewEx,
    recallBut: Button,
    confirmBut: Button,
  });

  setData(buildingId: number): void {
    this.buildingId = buildingId;
    // Copied, because choose pushes into this array: without the copy a mere tap would change the
    // talentIds in the player state before anything is confirmed.
    this.baList = [...this.hired];
  }

  override onLoad(): void {
    showBuilding(false);
    const { ui } = this;
    this.showFilters();
    ui.tabs.onChange = () => {
      this.updateData();
      ui.talents.scrollToTop();
    };
    ui.slots.onChoose = talentId => {
      this.choose(talentId);
      // The next one has moved up.
      spareFingerOnTop();
    };
    // Recall sends the empty list directly, past the check in confirm that turns an empty choice
    // away.
    onTap(ui.recallBut.node, () => this.sendBuildEmpoyTalentMsg([]));
    onTap(ui.confirmBut.node, () => this.confirm());
    fillList(ui.talents, {
      columns: 3,
      // A function and not the array itself, since updateData replaces the list with a new array
      // at each change of tab.
      records: () => this.list,
      fill: (cell, talent) => this.fill(cell, talent),
      tap: ({ Id }) => this.choose(Id),
    });
    this.updateData();
  }

  override onDestroy(): void {
    showBuilding(true);
  }

  /** Whoever is free comes first, then the ablest; those who are still to be won stand last. */
  updateData(): void {
    const { talentList } = reg.userMgr;
    const filter = FILTERS[this.ui.tabs.chosen];
    const { talent } = reg.userMgr.getBuildTalenAddSkillById(this.buildingId, true, filter);
    // 0 for free and 1 for working anywhere, this building included, so that the subtraction puts
    // the free ones first. A missing or zero buildingId counts as free.
    const isBusy = ({ Id }: Talent) => Number(Boolean(talentList[Id]?.buildingId));
    // Rounded down, so two talents that differ only by a fraction tie and keep the order in which
    // the lookup gave them.
    const value = ({ Id }: Talent) => Math.floor(talentAddition(Id));
    const owned = talent.filter(({ Id }) => talentList[Id]);
    const missing = talent.filter(({ Id }) => !talentList[Id]);
    // Both arrays come fresh from filter, so sorting in place leaves the lookup's own array alone.
    // A free talent worth 120 stands before a busy one worth 300; between two free ones the first
    // comparison gives 0 and the 300 wins.
    this.list = [
      ...owned.sort((a, b) => isBusy(a) - isBusy(b) || value(b) - value(a)),
      ...missing.sort((a, b) => b.quality - a.quality),
    ];
    this.updateUiInfo();
  }

  /**
   * Read anew from the player state at each use, and empty for a building that is not in the list.
   */
  private get hired(): number[] {
    return reg.userMgr.buildList[this.buildingId]?.talentIds ?? [];
  }

  /** Qualities that nobody has who may work here are left out. */
  private showFilters(): void {
    const { smallTalent } = reg.userMgr.getBuildTalenAddSkillById(this.buildingId);
    const lowest = smallTalent?.quality ?? 1;
    for (const [index, tab] of this.ui.tabs.node.children.entries()) {
      // Tabs and filters are matched by position alone, so the tabs in the layout must stand in
      // the order of FILTERS.
      const filter = FILTERS[index]!;
      // The filter values are compared directly with qualities: with a lowest quality of 3, each
      // filter below 3 is hidden, while ALL stays.
      tab.active = filter === ALL || (filter >= lowest && !reg.config.isBanShu);
    }
  }

  /**
   * Redraws what depends on the choice without sorting again, so the cards keep their places while
   * the player taps.
   */
  private updateUiInfo(): void {
    const { ui, baList, buildingId } = this;
    const { userMgr } = reg;
    ui.qualityRit.text = neededQuality(buildingId);
    ui.skillLab.text = times(userMgr.getTalenSkillBuildAdd(buildingId));
    // Takes the number chosen, not the number hired, so the text already speaks of a choice that
    // has not been sent.
    ui.bonusRit.text = userMgr.getTalentEmployAddDesc(buildingId, null, baList.length).str.join('');
    ui.slots.show(baList, times);
    ui.talents.reloadData();
  }

  private fill(cell: Node, talent: Talent): void {
    const { db, userMgr } = reg;
    const { Id } = talent;
    const record = userMgr.talentList[Id];
    // Someone not owned and someone free both look up 0; without a row for it the place stays
    // blank.
    const place = db.BuildBaseDB[record?.buildingId ?? 0];
    const addLab = bindUnder(cell, 'addLab', Label);
    const getBut = bindUnder(cell, 'getBut', Node);
    showCandidate(cell, talent, this.baList.includes(Id));
    addLab.text = times(talentAddition(Id));
    addLab.node.parent!.active = record !== undefined;
    bindUnder(cell, 'placeLab', Label).text = place?.name ?? '';
    getBut.active = !record && !reg.config.isBanShu;
    onTap(getBut, () => reg.commonUi.createShowTalentInfo(Id));
  }

  /**
   * Takes out a talent that is already chosen, otherwise adds it at the end while there is room.
   * Talents the player does not own are ignored, and at the limit only a tip appears.
   */
  private choose(talentId: number): void {
    const { commonUi, db, userMgr } = reg;
    if (!userMgr.talentList[talentId]) return;
    if (this.baList.includes(talentId)) this.baList = this.baList.filter(id => id !== talentId);
    else if (this.baList.length < db.buildMaxEmpoyTalentNum) this.baList.push(talentId);
    else commonUi.createShowTipInfo('派遣人才已满');
    this.updateUiInfo();
  }

  private confirm(): void {
    if (this.baList.length) this.sendBuildEmpoyTalentMsg(this.baList);
    else reg.commonUi.createShowTipInfo('你未设置出战人才');
  }

  /** The choice stands until the server has taken it: a refusal changes nothing. */
  private sendBuildEmpoyTalentMsg(talentIds: number[]): void {
    const { buildingId, hired } = this;
    // Order does not count: hired 1, 2 and chosen 2, 1 are the same, and the screen closes without
    // a message. Equal length and a one-way check are enough because choose never adds an id
    // twice. Recalling from an empty building ends here too.
    const isSame = talentIds.length === hired.length && hired.every(id => talentIds.includes(id));
    if (isSame) {
      this.node.destroy();
      return;
    }
    dispatchTalents(buildingId, talentIds, () => {
      if (talentIds.length) this.node.destroy();
      else {
        this.baList = [];
        this.updateUiInfo();
        // Called back again, they would close the screen.
        spareFingerOnTop();
      }
    });
  }
}

/**
 * 150 becomes "1.50倍".
 */
const times = (hundredths: number) => `${(hundredths / 100).toFixed(2)}倍`;

/**
 * Only switches the node on or off, so the same instance comes back; does nothing when no building
 * screen is open.
 */
function showBuilding(shown: boolean): void {
  const screen = reg.ui.buildingLay?.node;
  if (screen) screen.active = shown;
}
