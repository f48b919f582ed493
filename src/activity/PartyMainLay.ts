import { sysRule } from '../core/enums/home';
import { battleType } from '../core/enums/rivals';
import { banquetType, invitationType } from '../core/enums/social';
import { reg } from '../core/registry';
import { Component, Label, Node, Sprite } from '../engine';
import type { PartyTemp, SeatTemp } from '../net/records';
import { SEATS } from '../player/banquet';
import { bind, bindUnder } from '../ui/bind';
import type { Told } from '../ui/common/setups';
import { onTap } from '../ui/common/taps';
import { updateIndetityInfoByData } from '../ui/features/identity';
import { showTalentWholeIcon } from '../ui/features/portraits';
import { request } from '../ui/request';
import { showHead } from '../ui/widgets/heads';
import { write } from '../ui/write';

declare module '../core/registry' {
  interface Screens {
    partyMainLay: PartyMainLay;
  }
}

/** By how much the host's panel is lower without the ways to invite. */
const INVITATIONS = 124;

/** One banquet: its six seats, who sits there, and what the table has earned. */
export class PartyMainLay extends Component implements Told<'PartyMainLay'> {
  static readonly key = 'partyMainLay';
  private party: PartyTemp | null = null;
  private isHost = false;
  private readonly ui = bind(this, {
    guanbiBut: Node,
    wenhaoBut: Node,
    bottom: Node,
    panel: Node,
    headSpr: Sprite,
    identityBut: Node,
    invitations: Node,
    friendBtn: Node,
    serverBtn: Node,
    time: Label,
    friendTime: Label,
    serverTime: Label,
    sitBtn: Node,
  });

  setData(party: PartyTemp | null): void {
    this.party = party;
    this.isHost = party?.mainParty.masterId === reg.userMgr.playerId;
  }

  override onLoad(): void {
    const { ui, isHost } = this;
    const { commonUi } = reg;
    onTap(ui.guanbiBut, () => {
      this.node.destroy();
      commonUi.createPartyLay();
    });
    onTap(ui.wenhaoBut, () => commonUi.createRuleLay(sysRule.PARTY_RULE));
    onTap(ui.friendBtn, () => {
      if (isRested(reg.userMgr.nextInviteFriendTs)) commonUi.createPartyInviteLay();
    });
    onTap(ui.serverBtn, inviteEverybody);
    onTap(ui.sitBtn, () => {
      const partyId = this.party?.mainParty.tableId ?? 0;
      commonUi.createBattleArrayLay({ type: battleType.PARTY, partyId });
    });
    ui.invitations.active = isHost;
    ui.serverBtn.active = this.party?.mainParty.tableType === banquetType.PUBLIC;
    if (!ui.serverBtn.active) ui.friendBtn.x = ui.friendTime.node.x = 0;
    if (!isHost) ui.panel.y -= INVITATIONS;
    this.draw();
  }

  /** Somebody has sat down where the player is a guest, which may be another table than this one. */
  updateData(party: PartyTemp): void {
    if (this.party?.mainParty.tableId !== party.mainParty.tableId) return;
    this.party = party;
    if (this.loaded) this.draw();
  }

  /** Somebody came to the player's own table. */
  refreshData(party: PartyTemp): void {
    if (this.party?.mainParty.masterId === party.mainParty.masterId) this.updateData(party);
  }

  /** Once a second. */
  loopUpdate(): void {
    const { ui, party } = this;
    const { commonUi, time, userMgr } = reg;
    const now = time.getServerTime();
    const until = (end: number) => (end >= now ? time.getTimeStrByTimeLong(end - now) : '');
    if (this.isHost) {
      ui.serverTime.text = ui.serverBtn.active ? until(userMgr.nextInviteTs) : '';
      ui.friendTime.text = until(userMgr.nextInviteFriendTs);
    }
    const end = party?.mainParty.endTs ?? 0;
    ui.time.text = until(end);
    if (end > now) return;
    commonUi.createShowTipInfo('宴会结束');
    // Nobody is invited or chosen for it any more.
    commonUi.closeAbove('partyMainLay');
    this.node.destroy();
  }

  private draw(): void {
    const { ui, party } = this;
    if (!party) return;
    const { mainParty, list } = party;
    const say = (name: string, text: string) => (bindUnder(ui.bottom, name, Label).text = text);
    for (let seat = 0; seat < SEATS; seat++) this.showSeat(seat + 1, list[seat]);
    const isGuest = list.some(({ userId }) => userId === reg.userMgr.playerId);
    ui.sitBtn.active = !this.isHost && !isGuest && list.length < SEATS;
    if (ui.sitBtn.active) {
      const { x, y } = bindUnder(this.node, `no${list.length + 1}`, Node);
      Object.assign(ui.sitBtn, { x, y });
    }
    const total = list.reduce((sum, { score }) => sum + score, Number(reg.db.OPEN_PARTY_FIXED_SCORE));
    say('score', `获得积分:${total}`);
    say('playerName', mainParty.name);
    say('partyId', `宴会ID:${mainParty.tableId}`);
    say('num', `${mainParty.member}/${SEATS}`);
    showHead(ui.headSpr, mainParty.flag);
    updateIndetityInfoByData(ui.identityBut, mainParty.titleId, mainParty.titleName);
    this.loopUpdate();
  }

  private showSeat(number: number, guest?: SeatTemp): void {
    const seat = bindUnder(this.node, `person${number}`, Node);
    seat.active = guest !== undefined;
    bindUnder(this.node, `no${number}`, Node).active = !guest;
    if (!guest) return;
    const { name, talentId, score, attr } = guest;
    showTalentWholeIcon(bindUnder(seat, 'icon', Node), Number(reg.db.TalentDB[talentId]?.icon ?? talentId));
    write(seat, { playerName: name, score: `积分:${score}`, attr: `能力:${reg.arith.getCostStrUnitNumber(attr)}` });
  }
}

function isRested(next: number): boolean {
  const isOver = reg.time.getServerTime() >= next;
  if (!isOver) reg.commonUi.createShowTipInfo('请等待冷却时间');
  return isOver;
}

function inviteEverybody(): void {
  const { commonUi, pb, userMgr } = reg;
  if (!isRested(userMgr.nextInviteTs)) return;
  request(pb.M_ID_PARTY_INVITE, { type: invitationType.EVERYBODY }, ({ nextInviteTs }) => {
    commonUi.createShowTipInfo('邀请成功');
    userMgr.nextInviteTs = nextInviteTs ?? 0;
  });
}
