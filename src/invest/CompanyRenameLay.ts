import { reg } from '../core/registry';
import { Button, Component, EditBox, Label, Node, Sprite } from '../engine';
import { COMPANY_NAME_WIDTH } from '../player/companies';
import { num } from '../player/values';
import { bind } from '../ui/bind';
import { addCommonGoodInfo } from '../ui/common/cells';
import { entriesOf } from '../ui/common/prizes';
import type { Told } from '../ui/common/setups';
import { onTap } from '../ui/common/taps';
import { ResMgr } from '../ui/ResMgr';
import { request } from '../ui/request';

declare module '../core/registry' {
  interface Screens {
    companyRename: CompanyRenameLay;
  }
}

const COINS = 10;

/** A finished company gets its name, and pays. */
export class CompanyRenameLay extends Component implements Told<'CompanyRenameLay'> {
  static readonly key = 'companyRename';
  private selectIndex = 0;
  private readonly ui = bind(this, {
    titleLab: Label,
    companySpr: Sprite,
    nameInput: EditBox,
    shortLab: Label,
    randomBut: Button,
    rewardCell: Node,
    getBut: Button,
  });

  setData(index: number): void {
    if (!index) return;
    this.selectIndex = index;
    if (this.loaded) this.updateUiInfo();
  }

  override onLoad(): void {
    const { ui } = this;
    this.randomCompanyName();
    onTap(ui.randomBut.node, () => this.randomCompanyName());
    onTap(ui.getBut.node, () => this.harvest());
    this.updateUiInfo();
  }

  updateUiInfo(): void {
    const { companyData: industry, ui } = this;
    if (!industry) return;
    const { db, goods, userMgr } = reg;
    ui.titleLab.text = industry.name;
    ui.shortLab.text = industry.shortName;
    ResMgr.loadSpf(`${ResMgr.investFrontPath}${industry.pic}-1`, ui.companySpr);
    const gold = userMgr.getInvestAddGoldSpeed(db.INVESTMENT_GETMONEY_TIME);
    const [reward] = entriesOf(`${goods.PRIZE_GOLD_ID}=${gold}`);
    addCommonGoodInfo({ node: ui.rewardCell, reward, isHaveFrame: true, isShowInfo: true });
  }

  private get companyData() {
    return reg.db.InvestCompanyDB[reg.userMgr.investList[this.selectIndex]?.investmentId ?? 0];
  }

  private randomCompanyName(): void {
    const names = Object.keys(reg.db.InvestNameDB);
    this.ui.nameInput.write(names[reg.tool.getRandom(names.length)] ?? '');
  }

  private harvest(): void {
    const { db, pb, userMgr } = reg;
    const { companyData: industry, ui } = this;
    const name = ui.nameInput.text;
    const fault = userMgr.cooperations.length > num(db.INVEST_COMPANY_NUMBER) ? CROWDED : faultOf(name);
    if (fault) reg.commonUi.createShowTipInfo(fault);
    if (fault || !industry) return;
    const body = { index: this.selectIndex, name: `${name} ${industry.shortName}` };
    request(pb.M_ID_GET_INVENT_AWARD, body, reply => {
      userMgr.updateInvestByMsg(reply);
      if (!this.valid) return;
      reg.commonUi.createConsortiumGetRewardEffect(ui.getBut.node.worldPosition, null, COINS);
      this.node.destroy();
    });
  }
}

const CROWDED = '您未合作的企业过多,请合作完后再来收获.';

function faultOf(name: string): string {
  const width = reg.tool.getStrLen(name);
  if (!width) return '你未输入企业的名字';
  return width < COMPANY_NAME_WIDTH.min || width > COMPANY_NAME_WIDTH.max ? '您输入的格式不对,请输入4~8个字符' : '';
}
