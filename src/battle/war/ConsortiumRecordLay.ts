import { battleType, warAttackType, warVisitType } from '../../core/enums/rivals';
import { refresh } from '../../core/refresh';
import { reg } from '../../core/registry';
import { Component, Label, Node, Sprite } from '../../engine';
import type { ConsortiumEnemyTemp, ConsortiumRecordTemp } from '../../net/records';
import { bind, bindUnder } from '../../ui/bind';
import { onRowTap, rowsMoved } from '../../ui/common/taps';
import { color } from '../../ui/kit/look';
import { ResMgr } from '../../ui/ResMgr';
import { ScrollViewEx } from '../../ui/ScrollViewEx';
import { fillList } from '../../ui/widgets/fillList';
import { Tabs } from '../../ui/widgets/Tabs';
import { showActionsFor, showWarrior, type Warrior } from '../core/warrior';

declare module '../../core/registry' {
  interface Screens {
    consortiumRecordLay: ConsortiumRecordLay;
  }
}

const VISITS = 0;

type Foe = ConsortiumRecordTemp | ConsortiumEnemyTemp;

const warriorOf = (foe: Foe): Warrior => ({
  playerId: foe.enmyUserId,
  playerName: foe.enmyNickname,
  unionName: foe.unionName,
  titleId: foe.enemyTitleId,
  titleName: foe.enemyTitleName,
  city: foe.city,
  headUrl: foe.headUrl,
  time: foe.lastupdatetime,
});

function fight({ enmyUserId: fightUserId, lastupdatetime: recordTime }: Foe, atackType: number): void {
  reg.commonUi.createBattleArrayLay({ type: battleType.CONSORTIUM, fightUserId, atackType, recordTime });
}

const red = (text: string | number) => `<color=${color.bad.onLight}>${text}</color>`;

/** Who came to fight, and who has to be paid back. */
export class ConsortiumRecordLay extends Component {
  static readonly key = 'consortiumRecordLay';
  private visits: ConsortiumRecordTemp[] = [];
  private enemies: ConsortiumEnemyTemp[] = [];
  private readonly ui = bind(this, { tabs: Tabs, list: ScrollViewEx, noteLab: Label });

  override onLoad(): void {
    const { list, tabs } = this.ui;
    tabs.onChange = () => {
      this.updateUiInfo();
      list.scrollToTop();
    };
    fillList<Foe>(this.ui.list, {
      records: () => this.list,
      fill: (cell, foe) => this.fill(cell, foe),
      tap: foe => showActionsFor(warriorOf(foe)),
    });
    this.updateUiInfo();
    this.ask();
  }

  /** While he looks on, nobody has to wait for it. */
  updateNews(): void {
    this.ask(false);
  }

  private ask(isAwaited = true): void {
    const { net, pb, userMgr } = reg;
    userMgr.newViewRecord = 0;
    refresh('consortium', 'updateRedPoint');
    net.sendPbMsg(
      pb.M_ID_CONSORTIUM_RECORD,
      null,
      ({ recordlist, enemylist }) => {
        this.visits = recordlist.sort(reg.sort.battleNoticeSort);
        this.enemies = enemylist.sort(reg.sort.battleNoticeSort);
        if (!this.valid) return;
        this.updateUiInfo();
        if (!isAwaited) rowsMoved(this);
      },
      isAwaited ? pb.M_ID_CONSORTIUM_RECORD : null,
    );
  }

  private get list(): Foe[] {
    return this.ui.tabs.chosen === VISITS ? this.visits : this.enemies;
  }

  private updateUiInfo(): void {
    const { list, noteLab, tabs } = this.ui;
    noteLab.text = reg.lang.get(tabs.chosen === VISITS ? 'SZ_laifangjiluLay_Lab1' : 'SZ_laifangjiluLay_Lab2');
    list.reloadData();
  }

  private fill(cell: Node, foe: Foe): void {
    const challengeBut = bindUnder(cell, 'tiaozhanBut', Node);
    const revengeBut = bindUnder(cell, 'fuchouBut', Node);
    const kind = bindUnder(cell, 'typeSpr', Sprite);
    const isVisit = 'isFight' in foe;
    showWarrior(cell, warriorOf(foe), isVisit ? harmBy(foe) : `积分： ${red(foe.enmyScore)}`);
    kind.node.active = isVisit && foe.attackType !== warVisitType.MATCH;
    if (isVisit)
      ResMgr.loadSpf(`myGui/common/common_other_${foe.attackType === warVisitType.CHALLENGE ? 44 : 43}`, kind);
    challengeBut.active = isVisit && !foe.isFight;
    revengeBut.active = !isVisit;
    onRowTap(this, challengeBut, () => fight(foe, warAttackType.FROM_VISIT));
    onRowTap(this, revengeBut, () => fight(foe, warAttackType.REVENGE));
  }
}

const harmBy = ({ killTalentCount }: ConsortiumRecordTemp) =>
  `击败我方${red(killTalentCount)} 人,我方${killTalentCount ? `积分${red(`-${killTalentCount}`)}` : '毫发无损'}`;
