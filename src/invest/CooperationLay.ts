/*
 * Lists the player's companies from reg.userMgr.cooperations and, for the chosen one, shows either
 * its running offer or the buttons that look for a partner or publish. onLoad gives CompanyChoice
 * a function that describes a row and a callback for the choice; onEnable and updateUiInfo then
 * pass it the list. The choice itself is kept in CompanyChoice, so the buttons ask for it at the
 * moment of the tap.
 */
import { sysRule } from '../core/enums/home';
import { reg } from '../core/registry';
import { Component, Label, Node, Sprite } from '../engine';
import type { CooperationTemp } from '../net/records';
import { getCompanyScale, PUBLISHED } from '../player/companies';
import { num } from '../player/values';
import { bind } from '../ui/bind';
import { showRedPoint } from '../ui/common/redPoints';
import { onTap } from '../ui/common/taps';
import { size } from '../ui/kit/look';
import { showPicture } from '../ui/showPicture';
import { CompanyChoice, friendMark, industryOf, showCompany } from './CompanyChoice';

declare module '../core/registry' {
  interface Screens {
    cooperation: CooperationLay;
  }
}

const NOBODY = '你没有可合作的企业';
/** A company in the list. */
const ROW = 104;
const [TO_FRIEND, TO_ALL] = ['myGui/invest/qiye_haoyoufaqi', 'myGui/invest/qiye_quanfu'];

/** Finished companies; each can cooperate once. The other face of the investments. */
export class CooperationLay extends Component {
  static readonly key = 'cooperation';
  private readonly ui = bind(this, {
    companies: Node,
    companyLay: Node,
    moreLay: Node,
    helpBut: Node,
    offerLay: Node,
    endLab: Label,
    friendSpr: Sprite,
    addresseeLab: Label,
    answerLay: Node,
    partnerBut: Node,
    publishBut: Node,
    requestBut: Node,
  });

  override onLoad(): void {
    const { choice, ui } = this;
    const { commonUi } = reg;
    onTap(ui.helpBut, () => commonUi.createRuleLay(sysRule.COOPERATION_RULE));
    onTap(ui.requestBut, () => commonUi.createCooperationRequestList());
    onTap(ui.partnerBut, () => this.withChosen(commonUi.createCooperationRoleLay));
    onTap(ui.publishBut, () => this.withChosen(commonUi.createCooperationPublishLay));
    // The mark follows the status: a published company gets TO_FRIEND if it carries the nickname
    // of an addressee and TO_ALL if not; in another status it has no mark.
    choice.open(
      company => ({
        detail: `规模:${getCompanyScale(company.speed)}`,
        reward: `行业：${industryOf(company)}`,
        mark: company.status === PUBLISHED ? (company.cooperationNickName ? TO_FRIEND : TO_ALL) : undefined,
      }),
      company => this.showChosen(company),
    );
  }

  override onEnable(): void {
    this.updateUiInfo();
  }

  /** Below a short list it says how to get more, as far as the window has room. */
  override update(): void {
    const { companies, moreLay } = this.ui;
    const count = reg.userMgr.cooperations.length;
    // With a list 420 high, two companies leave 420 - 2 * 104 = 212, enough for a hint of 200;
    // three leave 108, and the hint goes.
    const room = companies.height - count * ROW;
    moreLay.active = count > 0 && room >= moreLay.height;
    // The parent stands one gap below the list, so half its height plus the gap reaches the list's
    // lower edge, and half the room more puts the hint in the middle of the free space.
    moreLay.y = moreLay.parent!.height / 2 + size.popup.gap + room / 2;
  }

  updateUiInfo(): void {
    // Nothing is lost by leaving here: onEnable calls this again when the face is shown.
    if (!this.node.activeInTree) return;
    this.choice.show(reg.userMgr.cooperations);
    this.updateRedPoint();
  }

  updateRedPoint(): void {
    showRedPoint(this.ui.requestBut, reg.userMgr.isHasNewCooperationRequest);
  }

  private get choice(): CompanyChoice {
    return this.node.get(CompanyChoice)!;
  }

  private withChosen(open: (company: CooperationTemp) => void): void {
    const { chosen } = this.choice;
    if (chosen) open(chosen);
    else reg.commonUi.createShowTipInfo(NOBODY);
  }

  /** One that is offered waits; with any other the player can do something. */
  private showChosen(company: CooperationTemp | undefined): void {
    const { ui } = this;
    const shortName = reg.db.InvestCompanyDB[company?.typeId ?? 0]?.shortName ?? '';
    showCompany(ui.companyLay, company, shortName, getCompanyScale(company?.speed));
    ui.offerLay.active = company?.status === PUBLISHED;
    // Offer and buttons exclude each other, and without a company both are hidden.
    ui.answerLay.active = company !== undefined && !ui.offerLay.active;
    if (!company || !ui.offerLay.active) return;
    // The offer ends a fixed span after cooperationTime: 1000 with a span of 600 gives 1600.
    const end = company.cooperationTime + num(reg.db.INVESTMENT_PUBLISHTIME);
    ui.endLab.text = `到期时间: ${reg.time.TimeToDateHang(end)}`;
    showPicture(ui.friendSpr, friendMark({ userid: company.cooperationId }));
    // An empty nickname means that the offer went to everybody, the same test as for the mark in
    // the list.
    ui.addresseeLab.text = company.cooperationNickName || '全服';
  }
}
