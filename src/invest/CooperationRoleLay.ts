/*
 * Finds companies of other players for one of the player's own and joins the two. setData must
 * come before onLoad, which writes the own company's name and at once asks the server for
 * partners. Replies go sorted into CompanyChoice, whose chosen partner is what join sends. A
 * successful join leads to the success screen and closes this one; a failed one loads the list
 * anew.
 */
import { reg } from '../core/registry';
import { Component, Node } from '../engine';
import type { CooperationTemp } from '../net/records';
import { CHOICE, getCompanyScaleGrade } from '../player/companies';
import { bind } from '../ui/bind';
import type { Told } from '../ui/common/setups';
import { onTap } from '../ui/common/taps';
import { request } from '../ui/request';
import { write } from '../ui/write';
import { CompanyChoice, friendMark, industryOf, rewardLine, showCompany } from './CompanyChoice';
import { agreement, bySpeed } from './CooperationRequestList';

declare module '../core/registry' {
  interface Screens {
    cooperationRole: CooperationRoleLay;
  }
}

/** Companies of others that suit one's own. */
export class CooperationRoleLay extends Component implements Told<'CooperationRoleLay'> {
  static readonly key = 'cooperationRole';
  private myCooperation!: CooperationTemp;
  private readonly ui = bind(this, {
    ownLay: Node,
    companyLay: Node,
    refreshBut: Node,
    joinBut: Node,
  });

  setData(company: CooperationTemp): void {
    this.myCooperation = company;
  }

  override onLoad(): void {
    const { choice, myCooperation: own, ui } = this;
    // The braces of the label stand around the industry's short name, so they are part of the text
    // and not of the layout.
    write(ui.ownLay, { ownLab: own.name, industryLab: `（${reg.db.InvestCompanyDB[own.typeId]?.shortName}）` });
    onTap(ui.refreshBut, () => this.sendRefreshMsg(() => reg.commonUi.createShowTipInfo('刷新成功!')));
    onTap(ui.joinBut, () => this.join());
    // A row's reward is worked out for the pair, not for the partner alone, and a partner of the
    // same typeId as the own company is recommended.
    choice.open(
      partner => ({
        detail: `拥有者：${partner.nickName}`,
        reward: rewardLine(own, partner),
        mark: friendMark(partner),
        isRecommended: partner.typeId === own.typeId,
      }),
      partner => {
        showCompany(ui.companyLay, partner, partner ? industryOf(partner) : '', partner?.nickName ?? '');
        ui.joinBut.active = partner !== undefined;
      },
    );
    choice.show([]);
    this.sendRefreshMsg();
  }

  updateUiInfo(): void {
    // No new list is handed over here, unlike in sendRefreshMsg, so the server isn't asked either.
    this.choice.draw();
  }

  private get choice(): CompanyChoice {
    return this.node.get(CompanyChoice)!;
  }

  /**
   * The default does nothing, so the first load stays silent and just a tap on refresh reports its
   * success.
   */
  private sendRefreshMsg(done = () => {}): void {
    const { net, pb } = reg;
    const { speed, typeId } = this.myCooperation;
    const id = pb.M_ID_COOPERATION_REFRESH;
    const show = ({ cooperations }: { cooperations: CooperationTemp[] }) => {
      if (!this.valid) return;
      this.choice.show(cooperations.toSorted(bySpeed));
      done();
    };
    // The server searches by the grade and the type of the own company; the grade is derived from
    // its speed.
    net.sendPbMsg(id, { grade: getCompanyScaleGrade(speed), cooperationType: typeId }, show, id);
  }

  private join(): void {
    // Both companies are held from the tap on, so the success screen shows the pair that was sent
    // even if another row is chosen before the reply.
    const { myCooperation: own } = this;
    const { chosen } = this.choice;
    if (!chosen) return;
    const joined = () => {
      // The success is shown even if this screen is already closed.
      reg.userMgr.cooperationSuccessShow(own, chosen);
      if (this.valid) this.node.destroy();
    };
    // A failure keeps the screen open with a new list, so that another partner can be chosen.
    const taken = () => {
      if (this.valid) this.sendRefreshMsg();
    };
    request(reg.pb.M_ID_COOPERATION_AGREE, agreement(own, chosen, CHOICE), joined, taken);
  }
}
