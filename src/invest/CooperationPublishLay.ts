/*
 * Sends the offer of a company either to everybody or to one player named in the input. setData
 * must come before onLoad, since onLoad selects SERVER through setState, and that draws the
 * company's card at once. A tap on publish gathers the ids and the name, and the reply updates the
 * stored companies before the screen closes.
 */
import { cooperationPublishType } from '../core/enums/town';
import { reg } from '../core/registry';
import { isDone } from '../core/reply';
import { Component, EditBox, Node, Toggle } from '../engine';
import type { CooperationTemp, smCooperationPublish } from '../net/records';
import { IDLE } from '../player/companies';
import { bind, bindUnder } from '../ui/bind';
import type { Told } from '../ui/common/setups';
import { onTap } from '../ui/common/taps';
import { industryOf, showCompany } from './CompanyChoice';

declare module '../core/registry' {
  interface Screens {
    cooperationPublish: CooperationPublishLay;
  }
}

const { SERVER, APPOINT_PLAYER } = cooperationPublishType;

/** Offers a company to everybody, or to one player. */
export class CooperationPublishLay extends Component implements Told<'CooperationPublishLay'> {
  static readonly key = 'cooperationPublish';
  private cooperationData!: CooperationTemp;
  private state = SERVER;
  private readonly ui = bind(this, {
    companyLay: Node,
    allTog: Toggle,
    serverBut: Node,
    playerBut: Node,
    serverLay: Node,
    playerLay: Node,
    nameInput: EditBox,
    friendRit: Node,
    publishBut: Node,
  });

  setData(company: CooperationTemp): void {
    this.cooperationData = company;
  }

  override onLoad(): void {
    const { ui } = this;
    onTap(ui.serverBut, () => this.setState(SERVER));
    onTap(ui.playerBut, () => this.setState(APPOINT_PLAYER));
    onTap(ui.friendRit, () => reg.commonUi.createExpandSelectFriendLay());
    onTap(ui.publishBut, () => this.publish());
    // Besides the mode this sets both layers and both marks, and draws the card for the first
    // time.
    this.setState(SERVER);
  }

  /** From the list of friends. */
  setInputPlayerName(name: string): void {
    // Changes the text alone; the mode stays as it is, and publish reads the input when it is
    // tapped.
    this.ui.nameInput.text = name;
  }

  updateUiInfo(): void {
    const { cooperationData: company } = this;
    showCompany(this.ui.companyLay, company, industryOf(company), company.nickName);
  }

  private setState(state: number): void {
    const { ui } = this;
    this.state = state;
    ui.serverLay.active = state === SERVER;
    ui.playerLay.active = state === APPOINT_PLAYER;
    // Both buttons have a child of this name, so it is searched under each button and not through
    // bind.
    bindUnder(ui.serverBut, 'chosenSpr', Node).active = state === SERVER;
    bindUnder(ui.playerBut, 'chosenSpr', Node).active = state === APPOINT_PLAYER;
    this.updateUiInfo();
  }

  private publish(): void {
    const { commonUi, net, pb, userMgr } = reg;
    const { cooperationData, state, ui } = this;
    const idle = userMgr.cooperations.filter(({ status }) => status === IDLE);
    // With the switch on, the idle companies go out together, whichever one opened the screen:
    // idle 4, published 7 and idle 9 give the ids 4 and 9. With it off, the list holds the id of
    // the given company.
    const ids = (ui.allTog.checked ? idle : [cooperationData]).map(({ id }) => id);
    // Some keyboards end each word with a space, and no name holds one.
    const oppsitePlayerName = state === APPOINT_PLAYER ? ui.nameInput.text.trim() : '';
    // An offer to everybody is sent with an empty name, so an empty name must not leave here when
    // one player is meant.
    if (state === APPOINT_PLAYER && !oppsitePlayerName) {
      commonUi.createShowTipInfo('你未输入玩家的昵称');
      return;
    }
    const id = pb.M_ID_COOPERATION_PUBLISH;
    net.sendPbMsg(id, { ids, oppsitePlayerName }, reply => this.publishOpertionCallBack(reply), id);
  }

  private publishOpertionCallBack(reply: smCooperationPublish): void {
    // The stored companies take in the reply before its result is checked, so this also happens
    // for a reply that isn't done.
    reg.userMgr.updateCooperationByMsg(reply);
    if (!isDone(reply)) return;
    reg.commonUi.createShowTipInfo('发送合作成功');
    // The player may have closed the screen while the reply was on its way.
    if (this.valid) this.node.destroy();
  }
}
