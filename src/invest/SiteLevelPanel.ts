import { reg } from '../core/registry';
import { Button, Component, Label, Node, Sprite } from '../engine';
import { findRow } from '../player/tables';
import { bind, bindUnder } from '../ui/bind';
import { entriesOf } from '../ui/common/prizes';
import { onTap, spareFingerOnTop } from '../ui/common/taps';
import { ResMgr } from '../ui/ResMgr';
import { request } from '../ui/request';
import { canPay, showCost } from '../ui/widgets/prices';
import { enableButton } from '../ui/widgets/states';
import { outputOf } from './TrainingSite';

/** What a site's next level costs and brings. The top level shows what there is, and asks for nothing. */
export class SiteLevelPanel extends Component {
  private investmentId = 0;
  private readonly ui = bind(this, {
    shadeSpr: Node,
    companySpr: Sprite,
    aniNode: Node,
    levelLay: Node,
    expLay: Node,
    levelLab: Label,
    nextLevelLab: Label,
    outputLab: Label,
    nextOutputLab: Label,
    costLay: Node,
    shengjiBut: Button,
    levelCloseBut: Node,
  });

  override onLoad(): void {
    for (const node of [this.ui.shadeSpr, this.ui.levelCloseBut]) onTap(node, () => this.close());
  }

  open(investmentId: number): void {
    this.investmentId = investmentId;
    this.node.active = true;
    this.updateLvUpUi();
    spareFingerOnTop();
  }

  close(): void {
    this.node.active = false;
    spareFingerOnTop();
  }

  /** Also after each step up: the panel stays open. */
  updateLvUpUi(): void {
    const { db, userMgr } = reg;
    const { investmentId, ui } = this;
    const site = userMgr.talentLearns[investmentId];
    if (!this.node.active || !site) return;
    const { cardsArr, pic } = db.InvestCompanyDB[investmentId]!;
    const next = findRow(db.InvestLevelDB, { level: site.lv + 1 });
    const { upgrade = 0 } = findRow(db.InvestLevelDB, { level: site.lv }) ?? {};
    const price = entriesOf(`${cardsArr}=${upgrade}`)[0];
    ResMgr.changeSpf(`${ResMgr.investFrontPath}${pic}-1`, ui.companySpr);
    ui.levelLab.text = next ? site.lv : '满级';
    ui.nextLevelLab.text = next?.level ?? '';
    ui.outputLab.text = outputOf(site);
    ui.nextOutputLab.text = next?.addExperience ?? '';
    for (const step of [ui.levelLay, ui.expLay]) bindUnder(step, 'arrowSpr', Node).active = next !== undefined;
    ui.costLay.active = next !== undefined;
    if (price) showCost(ui.costLay, price);
    enableButton(ui.shengjiBut, next !== undefined, '已达到最高等级');
    onTap(ui.shengjiBut.node, () => price && canPay(price) && this.grow());
  }

  private grow(): void {
    const { investmentId, ui } = this;
    const { audioMgr, commonUi, fun, pb, userMgr } = reg;
    request(pb.M_ID_TALENT_LEARN_SITE, { investmentId }, ({ site }) => {
      userMgr.updateSingleTalentLearm(site);
      if (this.valid) fun.addNodeAndCreateSpineAction({ node: ui.aniNode, path: 'rencai/qiyeshengji', scale: 1.6 });
      audioMgr.playSFX(audioMgr.SOUND_PATH_INVEST_UP);
      commonUi.createShowTipInfo('升级成功');
    });
  }
}
