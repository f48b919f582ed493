import { reg } from '../core/registry';
import { Component, Label, type Node } from '../engine';
import { UNION_BOARD } from '../player/activities';
import type { RankRow } from '../player/ranks';
import { bind } from '../ui/bind';
import type { Told } from '../ui/common/setups';
import { showMyRank } from '../ui/features/boards';
import type { Race } from '../ui/openers/ranks';
import { ScrollViewEx } from '../ui/ScrollViewEx';
import { fillList } from '../ui/widgets/fillList';
import { meet, RaceRow } from '../ui/widgets/RaceRow';
import { fetchBoard } from '../ui/widgets/racePrize';
import { catchUp, ownValueText, valueText } from './race';

declare module '../core/registry' {
  interface Screens {
    rankSingleLay: RankSingleLay;
  }
}

/** The order in a race, of players or of unions. */
export class RankSingleLay extends Component implements Told<'RankSingleLay'> {
  static readonly key = 'rankSingleLay';
  private race!: Race;
  private readonly ui = bind(this, {
    biaotiLab: Label,
    rankLabTitle: Label,
    rankLab: Label,
    valueLabTitle: Label,
    valueLab: Label,
    nichengTitleLab: Label,
    suduLab: Label,
    list: ScrollViewEx,
  });

  setData(race: Race): void {
    this.race = race;
    if (this.loaded) this.updateState();
  }

  override onLoad(): void {
    this.updateState();
  }

  updateUiInfo(): void {
    const { ui, race, isUnions } = this;
    catchUp(race);
    const { activityName, conditionalText1 = '', conditionalText2 = '', childType } = race.static;
    const { list = [], rank = -1 } = reg.userMgr.rankList[race.activityId] ?? {};
    ui.biaotiLab.text = activityName;
    ui.suduLab.text = conditionalText2;
    ui.valueLabTitle.text = conditionalText1;
    ui.rankLabTitle.text = isUnions ? '商会排名' : '我的排名';
    ui.nichengTitleLab.text = isUnions ? '商会名称' : '昵称';
    ui.rankLab.text = showMyRank(rank, childType);
    ui.valueLab.text = ownValueText(race);
    fillList(ui.list, {
      row: RaceRow,
      records: () => list,
      fill: (cell, row, index) => cell.show(row, index + 1, valueText(race, row.totalAsset), index + 1 === rank),
      tap: (row, _, cell) => this.look(row, cell),
    });
  }

  private updateState(): void {
    fetchBoard(this.race);
    this.updateUiInfo();
  }

  private get isUnions(): boolean {
    return this.race.static.childType === UNION_BOARD;
  }

  /** What each member gave, or who somebody is. */
  private look(row: RankRow, cell: Node): void {
    const { unionId = 0, unionName } = row;
    if (this.isUnions)
      reg.commonUi.createRankUnionSingleLay({ activity: this.race, unionId, unionName: unionName ?? '' });
    else meet(row, cell);
  }
}
