/*
 * Fills six fixed rows from reg.userMgr.battleResultData, which has to be set before the screen
 * loads, as onLoad reads it once. Without that record every text falls back to 无.
 */
import { reg } from '../../core/registry';
import { Component, Label, Node } from '../../engine';
import type { TalentTemp } from '../../net/records';
import { num } from '../../player/values';
import { bind, bindUnder } from '../../ui/bind';

declare module '../../core/registry' {
  interface Screens {
    commonBattleResultXiangqingLay: CommonBattleResultXiangqingLay;
  }
}

const NONE = '无';
const ROWS = [1, 2, 3, 4, 5, 6];

/** Who it was that held the seat, the ablest first. */
export class CommonBattleResultXiangqingLay extends Component {
  static readonly key = 'commonBattleResultXiangqingLay';
  private readonly ui = bind(this, { duishouLab: Label, jiazuLab: Label });

  override onLoad(): void {
    const { playerName, unionName, enemyTalentList = [] } = reg.userMgr.battleResultData ?? {};
    this.ui.duishouLab.text = playerName || NONE;
    this.ui.jiazuLab.text = unionName || NONE;
    // Sorts a copy, so the stored record keeps its order; a missing ability counts as 0.
    const defenders = enemyTalentList.toSorted((a, b) => num(b.curAttriValue) - num(a.curAttriValue));
    // Rows count from 1 and defenders from 0. With five defenders row 6 gets undefined and is
    // still filled, with 无.
    for (const number of ROWS) showDefender(bindUnder(this.node, `renwu${number}`, Node), defenders[number - 1]);
  }
}

function showDefender(row: Node, talent?: TalentTemp): void {
  const { arith, commonUi, db } = reg;
  commonUi.showTalentHead(bindUnder(row, 'headSpr', Node), talent?.talentId);
  const texts = {
    dengjiLab: talent?.level,
    nengliLab: talent && arith.getCostStrUnitNumber(talent.curAttriValue),
    zizhiLab: talent && num(talent.curApt),
    zuojiaLab: db.VehicleDB[talent?.vehicleTypeId ?? 0]?.name,
  };
  // Only null and undefined become 无, so an aptitude of 0 is shown as 0.
  for (const [name, text] of Object.entries(texts)) bindUnder(row, name, Label).text = text ?? NONE;
}
