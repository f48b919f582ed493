import { talentQualityType, talentType } from '../core/enums/town';
import { isAudit } from '../core/isAudit';
import { reg } from '../core/registry';
import type { Talent } from '../data/rows';
import { Component, Label, Toggle } from '../engine';
import type { TalentEntry, TalentMap } from '../player/talents';
import type { VehicleMap } from '../player/vehicles';
import { bind, bindUnder } from '../ui/bind';
import { ScrollViewEx } from '../ui/ScrollViewEx';
import { fillList } from '../ui/widgets/fillList';
import { Tabs } from '../ui/widgets/Tabs';
import { TalentModelLay } from './TalentModelLay';

type Listed = TalentEntry | Talent;

export const isHeld = (talent: Listed): talent is TalentEntry => 'talentId' in talent;

/** Whom somebody has, and whom he lacks, by profession and by class. */
export abstract class Roster extends Component {
  /** Whose talents and vehicles these are; null for the player's own. */
  protected talentList: TalentMap | null = null;
  protected vehicleList: VehicleMap | null = null;
  list: Listed[] = [];
  private state = 0;
  private filter = 0;
  private qualityType = 0;
  protected readonly parts = bind(this, {
    countLab: Label,
    abilityLab: Label,
    speedLab: Label,
    jobs: Tabs,
    qualities: Tabs,
    weihuodeTog: Toggle,
    talents: ScrollViewEx,
  });

  protected choose(_talent: Listed): void {}

  override onLoad(): void {
    const { jobs, qualities, weihuodeTog, talents } = this.parts;
    const { isBanShu } = reg.config;
    weihuodeTog.node.active = !isBanShu && !isAudit();
    for (const tab of qualities.node.children.slice(1)) tab.active = !isBanShu;
    jobs.onChange = index => this.setState(this.state, index + 1, this.qualityType);
    qualities.onChange = index => this.setState(this.state, this.filter, index + 1);
    weihuodeTog.node.on('toggle', () => {
      const state = weihuodeTog.checked ? talentType.TALENT_HAVE : talentType.TALENT_NO_HAVE;
      this.setState(state, this.filter, this.qualityType);
    });
    fillList(talents, {
      columns: 4,
      records: () => this.list,
      fill: (cell, talent) => {
        const { talentList, vehicleList } = this;
        const talentId = isHeld(talent) ? talent.talentId : talent.Id;
        bindUnder(cell, 'card', TalentModelLay).setData({ talentId, talentList, vehicleList });
      },
      tap: talent => this.choose(talent),
    });
  }

  override start(): void {
    this.setState(talentType.TALENT_HAVE, 1, talentQualityType.TALENT_QT_ALL);
  }

  setState(state?: number, filter?: number, qualityType?: number): void {
    if (!state || !filter || !qualityType) return;
    Object.assign(this, { state, filter, qualityType });
    this.updateUiByState();
    this.parts.talents.scrollToTop();
  }

  /** Lists them anew, as the filters stand. */
  updateUiByState(): void {
    const { state, filter, qualityType, talentList, vehicleList, parts } = this;
    if (!state) return;
    const { userMgr } = reg;
    const wanted = [filter - 1, qualityType, talentList, vehicleList] as const;
    this.list =
      state === talentType.TALENT_HAVE && !isAudit()
        ? userMgr.getTalentListByProfessionOnTalentLay(...wanted)
        : userMgr.getTalentListByProfession(...wanted);
    parts.jobs.chosen = filter - 1;
    parts.qualities.chosen = qualityType - 1;
    this.updateUiInfo();
  }

  private updateUiInfo(): void {
    const { talentList, vehicleList, parts } = this;
    const { arith, userMgr } = reg;
    parts.countLab.text = Object.keys(talentList ?? userMgr.talentList).length;
    parts.abilityLab.text = arith.getCostStrUnitNumber(userMgr.getAllTalentAllAttriValue(talentList, vehicleList));
    parts.speedLab.text = `${arith.getCostStrUnitNumber(userMgr.getAllTalentSpeed(talentList, vehicleList))} 金/秒`;
    parts.talents.reloadData();
  }
}
