import { reg } from '../core/registry';
import { Component, Label, Node } from '../engine';
import type { TalentLearnSiteTemp } from '../net/records';
import { bind } from '../ui/bind';
import { entriesOf } from '../ui/common/prizes';
import type { Told } from '../ui/common/setups';
import { onTap } from '../ui/common/taps';
import { request } from '../ui/request';
import { canPay } from '../ui/widgets/prices';

declare module '../core/registry' {
  interface Screens {
    addHoleLay: AddHoleLay;
  }
}

/** One more armchair for a company's site. */
export class AddHoleLay extends Component implements Told<'AddHoleLay'> {
  static readonly key = 'addHoleLay';
  private site!: TalentLearnSiteTemp;
  private cos = 0;
  private readonly ui = bind(this, {
    companyLab: Label,
    levelLab: Label,
    seatLab: Label,
    costLab: Label,
    quedingBut: Node,
  });

  setData(site: TalentLearnSiteTemp, cos: number): void {
    Object.assign(this, { site, cos });
  }

  override onLoad(): void {
    const { cos, ui } = this;
    const { investmentId, lv, totalHole } = this.site;
    ui.companyLab.text = reg.db.InvestCompanyDB[investmentId]?.name ?? '';
    ui.levelLab.text = `LV${lv}`;
    ui.seatLab.text = `${totalHole}→${totalHole + 1}`;
    ui.costLab.text = cos;
    onTap(ui.quedingBut, () => this.buy());
  }

  private buy(): void {
    const { goods, pb, ui, userMgr } = reg;
    const { investmentId, totalHole } = this.site;
    if (!canPay(...entriesOf(`${goods.PRIZE_DIAMOND_ID}=${this.cos}`))) return;
    request(pb.M_ID_TALENT_OPEN_HOLE, { investmentId, holeNumber: totalHole }, ({ site }) => {
      if (ui.talentStudyLay) ui.talentStudyLay.addInvestmentId = investmentId;
      userMgr.updateSingleTalentLearm(site);
      if (this.valid) this.node.destroy();
    });
  }
}
