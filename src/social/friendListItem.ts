import { FRIEND_ITEM_TYPE, invitationType } from '../core/enums/social';
import { reg } from '../core/registry';
import { isDone, refused } from '../core/reply';
import { Button, Component, Label, Node, RichText, Sprite } from '../engine';
import type { playerSimpleTemp } from '../net/records';
import type { Friend } from '../player/friends';
import { num } from '../player/values';
import { bind, bindUnder } from '../ui/bind';
import { onRowTap, onTap, rowsMoved, spareFingerOnTop } from '../ui/common/taps';
import { request } from '../ui/request';
import { showHead } from '../ui/widgets/heads';
import { enableButton, toneButton } from '../ui/widgets/states';
import { askForFriendship, FRIENDS_ALREADY } from './friendship';
import { toFriend } from './talk/saying';

/** A friend, or somebody who may become one. */
export type Person = Partial<Omit<Friend, 'playerId' | 'isOnline'>> &
  Pick<Friend, 'playerId'> &
  Partial<Pick<playerSimpleTemp, 'isApplyed'>> & { isOnline?: boolean | null };

const { NORMAL, APPLY, SEARCH, INVITE } = FRIEND_ITEM_TYPE;
const INVITATION = 1;
const ASKED = '已经申请过了，请等待对方同意';
const INVITED = '已经邀请过了，请等待对方赴宴';
/** Where the button stands that visits a friend, or asks somebody to be one. */
const [BESIDE_TALK, AT_END] = [170, 243];
/** The request is dealt with, or was before. */
const HANDLED: number[] = [refused.alreadyFriends, refused.notAsked];

/** A player in the lists of friends, of requests, of strangers and of guests. */
export class friendListItem extends Component {
  private person!: Person;
  private kind = NORMAL;
  private place?: number | undefined;
  private readonly ui = bind(this, {
    nameRit: RichText,
    txSpr: Node,
    headSpr: Sprite,
    identityBut: Node,
    cityInfo: Node,
    shijianLab: Label,
    ztSpr: Node,
    zt1Spr: Node,
    zanLay: Node,
    zanSpr: Node,
    zan1Spr: Node,
    ssBut: Button,
    agreeBut: Button,
    refuseBut: Button,
    liaotianBut: Button,
    inviteBut: Button,
    reddotSpr: Node,
  });

  /** Rows are used again for others. With a place it is known when one has pushed another away, as friends come and go. */
  refreshUi(person: Person | null, kind: number, place?: number): void {
    if (!person) return;
    if (place !== undefined && place === this.place && person.playerId !== this.person.playerId) rowsMoved(this);
    this.place = place;
    this.person = person;
    this.kind = kind;
    this.node._playerId = person.playerId;
    this.showPerson();
    this.showButtons();
  }

  /** He has been asked for his friendship. */
  setApplyed(isAsked: boolean): void {
    this.person.isApplyed = isAsked;
    enableButton(this.ui.ssBut, !isAsked, ASKED);
  }

  private showPerson(): void {
    const { ui, person, kind } = this;
    const { commonUi, time, userMgr } = reg;
    userMgr.updatePlayerNameUnionNameShow(ui.nameRit, person.playerName, person.unionName);
    showHead(ui.headSpr, person.headUrl ?? null);
    commonUi.updateIndetityInfoByData(ui.identityBut, person.titleId, person.titleName);
    commonUi.updateCityInfoByCityName(ui.cityInfo, person.city);
    const isOnline = Boolean(person.isOnline);
    ui.ztSpr.active = isOnline;
    ui.zt1Spr.active = !isOnline;
    ui.shijianLab.node.active = !isOnline && (kind === NORMAL || kind === INVITE);
    ui.shijianLab.text = `上次登录:${time.timeToSubTimeString(num(person.lastLoginTime))}`;
    const unread = num(person.noReadNum);
    ui.reddotSpr.active = unread > 0;
    bindUnder(ui.reddotSpr, 'countLab', Label).text = unread;
    const isLiked = userMgr.getFriendIsZhan(person as Friend);
    ui.zanSpr.active = !isLiked;
    ui.zan1Spr.active = isLiked;
    for (const node of [this.node, ui.txSpr]) onRowTap(this, node, () => this.showActions());
  }

  private showButtons(): void {
    const { ui, person, kind } = this;
    const isKnown = kind === NORMAL;
    ui.zanLay.active = ui.liaotianBut.node.active = isKnown;
    ui.agreeBut.node.active = ui.refuseBut.node.active = kind === APPLY;
    ui.inviteBut.node.active = kind === INVITE;
    ui.ssBut.node.active = isKnown || kind === SEARCH;
    bindUnder(ui.ssBut.node, 'lab', Label).text = reg.lang.get(
      isKnown ? 'zhufujiachengLay_tiaozhanLab' : 'LT_friendnoLay_downBut_lab1',
    );
    ui.ssBut.node.x = isKnown ? BESIDE_TALK : AT_END;
    toneButton(ui.ssBut, isKnown ? 'blue' : 'gold');
    const isFriend = reg.userMgr.isFriendByUserId(person.playerId);
    enableButton(ui.ssBut, isKnown || !person.isApplyed, isFriend ? FRIENDS_ALREADY : ASKED);
    enableButton(ui.inviteBut, !person.isInvite, INVITED);
    onRowTap(this, ui.ssBut.node, () => (isKnown ? reg.fun.lookOtherPlayerInfo(person.playerId) : this.befriend()));
    onRowTap(this, ui.liaotianBut.node, () => reg.ui.friendListLay?.showTalkLay(person.playerId));
    onTap(ui.agreeBut.node, () => this.answer(true));
    onTap(ui.refuseBut.node, () => this.answer(false));
    onTap(ui.inviteBut.node, () => this.invite());
  }

  private showActions(): void {
    const { x, y } = this.node.worldPosition;
    const friend = { ...this.person, playerName: this.person.playerName ?? '' };
    reg.commonUi.createFirendButManager({ friend, state: this.kind, posX: x - 100, posY: y, lastTarget: this });
  }

  private befriend(): void {
    const { person } = this;
    askForFriendship(person.playerId, () => {
      person.isApplyed = true;
      if (this.valid && this.person === person) this.setApplyed(true);
    });
  }

  private answer(isAgree: boolean): void {
    const { commonUi, net, pb, userMgr } = reg;
    const { playerId } = this.person;
    const answered = ({ ret }: { ret: number }) => {
      if (!isDone({ ret }) && !HANDLED.includes(ret)) return;
      if (isDone({ ret })) commonUi.createShowTipInfo('处理成功！');
      userMgr.settleApply(playerId);
      // The next one stands there now.
      spareFingerOnTop();
    };
    net.sendPbMsg(pb.M_ID_APPLY_DEAL, { playerId, isAgree }, answered, pb.M_ID_APPLY_DEAL);
  }

  /** To the banquet that the player gives. He reads it among his private lines. */
  private invite(): void {
    const { commonUi, net, pb, userMgr } = reg;
    const { person } = this;
    request(pb.M_ID_PARTY_INVITE, { type: invitationType.FRIENDS }, ({ nextInviteFriendTs }) => {
      commonUi.createShowTipInfo('邀请成功');
      userMgr.nextInviteFriendTs = nextInviteFriendTs ?? 0;
    });
    const talk = toFriend(person.playerId, '', INVITATION, userMgr.myPartyInfo?.mainParty.tableId ?? null);
    net.sendPbMsg(pb.M_ID_SEND_TALK, { talk }, () => {}, pb.M_ID_SEND_TALK);
    enableButton(this.ui.inviteBut, false, INVITED);
    reg.ui.partyInviteLay?.setInvite(person.playerId);
  }
}
