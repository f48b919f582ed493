/*
 * Fetches the offers of other players, lists them by speed and lets the player refuse one or take
 * it up with a company of his own. Refusing sends the answer directly, while agreeing first opens
 * the selection of an own company and answers from its callback. Both ways meet in answer, which
 * asks the server for a fresh list whether the answer succeeded or not. The list and the chosen
 * offer are held by CompanyChoice.
 */
import { reg } from '../core/registry';
import { Component, Node } from '../engine';
import type { CooperationTemp } from '../net/records';
import { ANSWER, getCompanyScaleGrade, IDLE, oldestOffer } from '../player/companies';
import { bind } from '../ui/bind';
import { onRowTap, onTap, spareFingerOnTop } from '../ui/common/taps';
import { request } from '../ui/request';
import { CompanyChoice, friendMark, industryOf, showCompany } from './CompanyChoice';

declare module '../core/registry' {
  interface Screens {
    cooperationRequest: CooperationRequestList;
  }
}

/** Companies that others have offered. */
export class CooperationRequestList extends Component {
  static readonly key = 'cooperationRequest';
  private readonly ui = bind(this, {
    companyLay: Node,
    answerLay: Node,
    refuseBut: Node,
    agreeBut: Node,
    friendBut: Node,
  });

  override onLoad(): void {
    const { choice, ui } = this;
    onRowTap(choice, ui.refuseBut, () => this.refuse());
    onRowTap(choice, ui.agreeBut, () => this.agree());
    onTap(ui.friendBut, () => reg.commonUi.createExpandSelectFriendLay());
    choice.open(
      offer => ({
        detail: `拥有者：${offer.nickName}`,
        reward: `行业：${industryOf(offer)}`,
        mark: friendMark(offer),
      }),
      offer => {
        showCompany(ui.companyLay, offer, offer ? industryOf(offer) : '', offer?.nickName ?? '');
        ui.answerLay.active = offer !== undefined;
      },
    );
    // The list starts out empty, as the offers arrive with a later reply.
    choice.show([]);
    this.sendRequestMsg();
  }

  /** Once a second. Whoever offers something doesn't wait for ever. */
  loopUpdate(): void {
    const { companies } = this.choice;
    const oldest = oldestOffer();
    // An offer exactly as old as the limit still stays: with a limit of 500, the times 480, 500
    // and 900 leave the last two.
    const open = companies.filter(({ cooperationTime }) => cooperationTime >= oldest);
    // The list is handed over again just when something has dropped out, not at each call.
    if (open.length < companies.length) this.choice.show(open);
  }

  private get choice(): CompanyChoice {
    return this.node.get(CompanyChoice)!;
  }

  /** While he looks on, nobody has to wait for it. */
  updateNews(): void {
    // Passing false sends null in place of the message id, which marks the request as one the
    // player isn't waiting for.
    this.sendRequestMsg(false);
  }

  /** Whoever looks has seen what was new. */
  private sendRequestMsg(isAwaited = true): void {
    const { net, pb, userMgr } = reg;
    const id = pb.M_ID_COOPERATION_REQUEST_LIST;
    const show = ({ cooperations }: { cooperations: CooperationTemp[] }) => {
      // The reply can come after the screen is closed. toSorted makes a new array, so the one in
      // the reply keeps its order; speeds 5, 9 and 7 are shown as 9, 7 and 5, and equal ones stay
      // as they came.
      if (this.valid) this.choice.show(cooperations.toSorted(bySpeed));
    };
    net.sendPbMsg(id, null, show, isAwaited ? id : null);
    // The flag is cleared on sending, without waiting for the reply.
    userMgr.setIsHasNewCooperationRequest(false);
  }

  private refuse(): void {
    const { chosen } = this.choice;
    if (!chosen) return;
    // Null for the own company is what makes this a refusal: agreement turns it into isAgree false
    // and myCooperationId 0.
    this.answer(chosen, null, () => reg.commonUi.createShowTipInfo('拒绝企业成功!'));
  }

  private agree(): void {
    const { commonUi, userMgr } = reg;
    const { chosen } = this.choice;
    if (!chosen) return;
    // Checked before the selection opens, because that one lists idle companies and would have
    // nothing to offer.
    if (!userMgr.cooperations.some(({ status }) => status === IDLE)) {
      commonUi.createShowTipInfo('你没有可以合作的企业,赶紧去投资企业吧!');
      return;
    }
    // The offer was read before the selection opened, so the answer goes to this one even if the
    // choice in the list changes meanwhile.
    commonUi.createCooperationSelectLay(chosen, own => {
      this.answer(chosen, own, () => {
        userMgr.cooperationSuccessShow(own, chosen);
        // The selection doesn't close itself on a tap; it goes here after success, or in gone
        // after a failure.
        reg.ui.cooperationSelect?.node.destroy();
      });
    });
  }

  private answer(offer: CooperationTemp, own: CooperationTemp | null, done: () => void): void {
    const look = () => {
      if (this.valid) this.sendRequestMsg();
    };
    // done runs even when this screen has been closed, since the result still has to be told; just
    // the reload depends on the screen.
    const agreed = () => {
      done();
      look();
      // The next one stands there soon.
      spareFingerOnTop();
    };
    // Somebody else was quicker, or its time is over.
    const gone = () => {
      reg.ui.cooperationSelect?.node.destroy();
      look();
    };
    // ANSWER tells the server that this replies to an offer received; CooperationRoleLay sends the
    // same message with CHOICE.
    request(reg.pb.M_ID_COOPERATION_AGREE, agreement(own, offer, ANSWER), agreed, gone);
  }
}

/** The fastest first. */
export const bySpeed = (a: CooperationTemp, b: CooperationTemp) =>
  reg.arith.isBig(b.speed, a.speed) ? 1 : reg.arith.isBig(a.speed, b.speed) ? -1 : 0;

/** What the server is told of a cooperation; without an own company it is refused. */
export const agreement = (own: CooperationTemp | null, other: CooperationTemp, type: number) => ({
  myCooperationId: own?.id ?? 0,
  oppositeCooperationId: other.id,
  oppositeUserId: other.userid,
  isAgree: own !== null,
  type,
  oppositeGrade: getCompanyScaleGrade(other.speed),
});
