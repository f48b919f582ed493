import { sysRule } from '../../core/enums/home';
import { battleType, warAttackType } from '../../core/enums/rivals';
import { rankType } from '../../core/enums/social';
import { reg } from '../../core/registry';
import { Component, Label, Node } from '../../engine';
import { bind, bindUnder } from '../../ui/bind';
import { onTap } from '../../ui/common/taps';

const MOST_SHOWN = 99;

/** Before a match: what has happened meanwhile, and the way into battle. */
export class ReadyFace extends Component {
  private readonly ui = bind(this, {
    paihangBut: Node,
    shangbaoBut: Node,
    laifangBut: Node,
    helpBut: Node,
    talentSpr: Node,
    currency: Node,
    duihuanBut: Node,
    kaizhanBut: Node,
  });

  override onLoad(): void {
    const { commonUi, config, enum: names, fun } = reg;
    const { ui } = this;
    for (const button of [ui.paihangBut, ui.shangbaoBut, ui.laifangBut]) button.active = !config.isBanShu;
    onTap(ui.paihangBut, () => commonUi.createRankByState(rankType.CONSORTIUM_TURN_TIMES));
    onTap(ui.shangbaoBut, () => commonUi.createConsortiumBattleInfo());
    onTap(ui.laifangBut, () => commonUi.createConsortiumRecordLay());
    onTap(ui.helpBut, () => commonUi.createRuleLay(sysRule.BUSINESS_WAR_RULE));
    onTap(ui.duihuanBut, () => fun.goToLayById(names.systemGoToId.CONSORTIUM_SHOP));
    for (const way of [ui.kaizhanBut, ui.talentSpr]) {
      onTap(way, () =>
        commonUi.createBattleArrayLay({ type: battleType.CONSORTIUM, fightUserId: 0, atackType: warAttackType.MATCH }),
      );
    }
  }

  updateCurrency(): void {
    const { arith, userMgr } = reg;
    bindUnder(this.ui.currency, 'lab', Label).text = arith.getCostStrUnitNumber(userMgr.consortiumCurrency);
  }

  updateRed(): void {
    const { kaizhanBut, laifangBut, shangbaoBut } = this.ui;
    const { userMgr } = reg;
    bindUnder(kaizhanBut, 'redSpr', Node).active = userMgr.hasConsortiumFightTimes();
    showCount(laifangBut, userMgr.newViewRecord);
    showCount(shangbaoBut, userMgr.newPaper);
  }
}

function showCount(button: Node, count: number): void {
  bindUnder(button, 'redSpr', Node).active = count > 0;
  bindUnder(button, 'countLab', Label).text = count > MOST_SHOWN ? '...' : count;
}
