import { reg } from '../../core/registry';
import { Component, Label, Node, Sprite } from '../../engine';
import type { RichAreaFightRecordTemp } from '../../net/records';
import { bind, bindUnder } from '../../ui/bind';
import { onRowTap, rowsMoved } from '../../ui/common/taps';
import { color } from '../../ui/kit/look';
import { ResMgr } from '../../ui/ResMgr';
import { ScrollViewEx } from '../../ui/ScrollViewEx';
import { fillList } from '../../ui/widgets/fillList';
import { markReportsRead } from '../core/ConsortiumSingleBattleInfo';
import { showActionsFor, showWarrior, type Warrior } from '../core/warrior';

declare module '../../core/registry' {
  interface Screens {
    commonBattleInfo2: CommonBattleInfo;
  }
}

const DATE_AND_DAY = 3;

const attackerOf = (report: RichAreaFightRecordTemp): Warrior => ({
  playerId: report.enmyUserId,
  playerName: report.enmyNickName,
  unionName: report.unionName,
  titleId: report.titleId ?? 0,
  titleName: report.titleName,
  city: report.city,
  headUrl: report.headUrl,
  time: report.lastupdatetime,
});

/** Who has attacked the player's seats, each with the way to his own. */
export class CommonBattleInfo extends Component {
  static readonly key = 'commonBattleInfo2';
  private readonly ui = bind(this, { dateLab: Label, list: ScrollViewEx });

  override onLoad(): void {
    fillList(this.ui.list, {
      records: () => reg.userMgr.battleNotices2,
      fill: (row, report) => this.fill(row, report),
      tap: report => showActionsFor(attackerOf(report)),
    });
    this.updateUiInfo();
  }

  updateUiInfo(): void {
    const { time } = reg;
    this.ui.dateLab.text = time.TimeToDateHang(time.getServerTime(), DATE_AND_DAY) ?? '';
    this.ui.list.reloadData();
  }

  updateNews(): void {
    rowsMoved(this);
    markReportsRead();
  }

  private fill(row: Node, report: RichAreaFightRecordTemp): void {
    const isLost = report.isWin !== false;
    const seat = `<color=${color.good.onLight}>${reg.userMgr.getRichStationNameById(report.richareaId)}</color>`;
    const deed = isLost ? `<color=${color.bad.onLight}>抢夺了</color>你的` : '骚扰了你的';
    showWarrior(row, attackerOf(report), deed + seat);
    ResMgr.loadSpf(isLost ? 'ui/row-3' : 'ui/row', bindUnder(row, 'ground', Sprite));
    onRowTap(this, bindUnder(row, 'fuchouBut', Node), () => reg.commonUi.createRichOtherStationLay(report.enmyUserId));
  }
}
