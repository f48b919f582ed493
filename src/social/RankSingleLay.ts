import { reg } from '../core/registry';
import { Component, Label, Node, Sprite } from '../engine';
import type { RankRow } from '../player/ranks';
import { bind, bindUnder } from '../ui/bind';
import type { Told } from '../ui/common/setups';
import { showMyRank } from '../ui/common/titles';
import type { Race } from '../ui/openers/ranks';
import { ScrollViewEx } from '../ui/ScrollViewEx';
import { fillList } from '../ui/widgets/fillList';
import { showHead } from '../ui/widgets/PlayerCard';
import { showStanding } from '../ui/widgets/showStanding';
import { fetchBoard, ownValueText, UNIONS, valueText } from './race';
import { identityOf, meet, unionLevel } from './rankedRow';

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
    const { activityName, conditionalText1 = '', conditionalText2 = '', childType } = race.static;
    const { list = [], rank = -1, value } = reg.userMgr.rankList[race.activityId] ?? {};
    ui.biaotiLab.text = activityName;
    ui.suduLab.text = conditionalText2;
    ui.valueLabTitle.text = conditionalText1;
    ui.rankLabTitle.text = isUnions ? '商会排名' : '我的排名';
    ui.nichengTitleLab.text = isUnions ? '商会名称' : '昵称';
    ui.rankLab.text = showMyRank(rank, childType);
    ui.valueLab.text = isUnions ? ownValueText(race, value ?? '') : ownValueText(race);
    fillList(ui.list, {
      records: () => list,
      fill: (cell, row, index) => this.fill(cell, row, index + 1, index + 1 === rank),
      tap: (row, _, cell) => this.look(row, cell),
    });
  }

  private updateState(): void {
    fetchBoard(this.race);
    this.updateUiInfo();
  }

  private get isUnions(): boolean {
    return this.race.static.childType === UNIONS;
  }

  private fill(cell: Node, row: RankRow, place: number, isOwn: boolean): void {
    const { isUnions } = this;
    const write = (name: string, text: string | number) => {
      bindUnder(cell, name, Label).text = text;
    };
    const head = bindUnder(cell, 'headSpr', Sprite);
    showStanding(cell, place, isOwn);
    head.node.parent!.active = !isUnions;
    bindUnder(cell, 'dengjiSpr', Node).active = isUnions;
    bindUnder(cell, 'texiao', Node).active = isOwn;
    write('lunLab', valueText(this.race, row.totalAsset));
    write('nichengLab', (isUnions ? row.masterName : row.playerName) ?? '');
    write('chenghaoLab', isUnions ? `[${row.unionName}商会]` : `[${identityOf(row)}]`);
    if (isUnions) write('levelLab', unionLevel(row.experience));
    else showHead(head, row.headUrl ?? null);
  }

  /** What each member gave, or who somebody is. */
  private look(row: RankRow, cell: Node): void {
    const { unionId = 0, unionName } = row;
    if (this.isUnions)
      reg.commonUi.createRankUnionSingleLay({ activity: this.race, unionId, unionName: unionName ?? '' });
    else meet(row, cell);
  }
}
