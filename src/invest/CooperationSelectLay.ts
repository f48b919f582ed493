/*
 * Lets the player pick which idle company takes up a given offer and hands it to the caller's
 * callback. Nothing is sent from here: CooperationRequestList does that in the callback and closes
 * this screen as reg.ui.cooperationSelect once the answer is known. setData must come before
 * onLoad, which reads the offer for the rows.
 */
import { reg } from '../core/registry';
import { Component, Node } from '../engine';
import type { CooperationTemp } from '../net/records';
import { getCompanyScale, IDLE } from '../player/companies';
import { bind } from '../ui/bind';
import type { Told } from '../ui/common/setups';
import { onTap } from '../ui/common/taps';
import { CompanyChoice, friendMark, rewardLine } from './CompanyChoice';

declare module '../core/registry' {
  interface Screens {
    cooperationSelect: CooperationSelectLay;
  }
}

/** Which of the player's companies takes up an offer. */
export class CooperationSelectLay extends Component implements Told<'CooperationSelectLay'> {
  static readonly key = 'cooperationSelect';
  private offer!: CooperationTemp;
  private choose!: (own: CooperationTemp) => void;
  private readonly ui = bind(this, { joinBut: Node });

  setData(offer: CooperationTemp, choose: (own: CooperationTemp) => void): void {
    Object.assign(this, { offer, choose });
  }

  override onLoad(): void {
    const { choice, offer, ui } = this;
    // Without a choice the tap does nothing.
    onTap(ui.joinBut, () => choice.chosen && this.choose(choice.chosen));
    // The offer is the same for all rows, and so is the mark; reward and recommendation change
    // with the own company. An empty scale is shown as 微型.
    choice.open(own => ({
      detail: `规模：${getCompanyScale(own.speed) || '微型'}`,
      reward: rewardLine(own, offer),
      mark: friendMark(offer),
      isRecommended: own.typeId === offer.typeId,
    }));
    this.updateUiInfo();
  }

  updateUiInfo(): void {
    this.choice.show(reg.userMgr.cooperations.filter(({ status }) => status === IDLE));
  }

  private get choice(): CompanyChoice {
    return this.node.get(CompanyChoice)!;
  }
}
