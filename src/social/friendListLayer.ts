/*
 * Runs the popup for chat and friends: it keeps the open tab, the sorted friend list and the red
 * dots, and decides which panel is seen. Either `bgSpr` with its tabs is active or a panel that
 * covers it, and much of the code asks `bgSpr.active` to learn which. Tab changes go through
 * setState to updateState, which redraws from `reg.userMgr`. showPanel covers the main panel and
 * showMain brings it back, redrawing what was skipped in the meantime.
 */
import { FRIEND_ITEM_TYPE, FRIEND_MENU_TYPE } from '../core/enums/social';
import { reg } from '../core/registry';
import { Button, Component, Label, Node } from '../engine';
import { type Friend, MOST_FRIENDS } from '../player/friends';
import { num } from '../player/values';
import { bind, bindUnder } from '../ui/bind';
import type { Told } from '../ui/common/setups';
import { onTap, spareFingerOnTop } from '../ui/common/taps';
import { sendGetPlayerOnlineInfo } from '../ui/features/online';
import { ScrollViewEx } from '../ui/ScrollViewEx';
import { fillList } from '../ui/widgets/fillList';
import { Tabs } from '../ui/widgets/Tabs';
import { friendListItem } from './friendListItem';
import { hereFirst } from './friendship';
import { friendTalkLayer } from './talk/friendTalkLayer';

declare module '../core/registry' {
  interface Screens {
    friendListLay: friendListLayer;
  }
}

const { WORLD_TALK, FRIEND_LIST, UNION } = FRIEND_MENU_TYPE;
/**
 * Keyed by tab. Tabs count from 1 and the segments from 0, so the code adds or takes away 1
 * wherever it passes from one to the other.
 */
const TITLES = {
  [WORLD_TALK]: 'LT_friendnoLay_worldBut_spr0_shijiepindaoLab',
  [FRIEND_LIST]: 'LT_friendnoLay_friendBut_spr0_haoyouliebiaoLab',
  [UNION]: 'LT_friendnoLay_jiazuBut_spr0_jiazuLab',
} as const;

/** Where the player talks and keeps his friends. Requests, search and private talk take the place of the main panel. */
export class friendListLayer extends Component implements Told<'friendListLayer'> {
  static readonly key = 'friendListLay';
  /** The open tab. */
  _curType = WORLD_TALK;
  /**
   * A sorted copy of the player's friends, replaced as a whole by reloadFriendList.
   */
  private friends: Friend[] = [];
  private readonly ui = bind(this, {
    titleLab: Label,
    closeBut: Button,
    bgSpr: Node,
    tabs: Tabs,
    worLaySpr: Node,
    friLaySpr: Node,
    unionLaySpr: Node,
    peopleLab: Label,
    shenBut: Button,
    inputBut: Button,
    friScv: ScrollViewEx,
    applyListLay: Node,
    searchLay: Node,
    friTalkLay: friendTalkLayer,
    returnBut: Button,
  });

  /**
   * Before loading, the tab is just stored, because the nodes are not ready; onLoad then calls
   * updateState itself.
   */
  setState(tab: number): void {
    this._curType = Number(tab);
    if (this.loaded) this.updateState();
  }

  override onLoad(): void {
    const { ui } = this;
    ui.tabs.onChange = index => this.setState(index + 1);
    // One button, two meanings: on the main panel it closes the popup, on a panel that covers it,
    // it goes back.
    onTap(ui.closeBut.node, () => (ui.bgSpr.active ? this.node.destroy() : this.showMain()));
    onTap(ui.returnBut.node, () => this.showMain());
    onTap(ui.shenBut.node, () => this.showApplyLay());
    onTap(ui.inputBut.node, () => this.showSearchLay());
    fillList(ui.friScv, {
      row: friendListItem,
      // A function and not the array itself, since `friends` is replaced at each reload and the
      // list would hold on to the old one.
      records: () => this.friends,
      fill: (row, friend, place) => row.refreshUi(friend, FRIEND_ITEM_TYPE.NORMAL, place),
    });
    // After fillList, as updateState may reload the list at once.
    this.updateState();
    this.updateAppButDot();
    this.updateFriButDot();
  }

  updateState(): void {
    // The player may have no union, or may have lost it while its tab was open. Its tab is then
    // hidden below, so he is sent to world talk.
    if (this._curType === UNION && !reg.userMgr.union) this._curType = WORLD_TALK;
    const { ui, _curType } = this;
    ui.tabs.chosen = _curType - 1;
    ui.tabs.node.children[UNION - 1]!.active = Boolean(reg.userMgr.union);
    ui.worLaySpr.active = _curType === WORLD_TALK;
    ui.friLaySpr.active = _curType === FRIEND_LIST;
    ui.unionLaySpr.active = _curType === UNION;
    // While another panel covers the main one, the title belongs to that panel.
    if (ui.bgSpr.active) ui.titleLab.text = reg.lang.get(TITLES[_curType]!);
    this.updateUnionButRed();
    // The friend list alone needs fresh rows and word of who is online.
    if (_curType !== FRIEND_LIST) return;
    this.reloadFriendList();
    sendGetPlayerOnlineInfo();
  }

  /** Those who are here first, and among them those who have written. */
  reloadFriendList(): void {
    const { ui } = this;
    // A covered list is not sorted. showMain calls updateState, which catches up if the friend tab
    // is open.
    if (!ui.bgSpr.active) return;
    const { myFriends } = reg.userMgr;
    // Being online outweighs the given order. With A away, B and C online, sorted A, B, C, the
    // list reads B, C, A.
    this.friends = hereFirst(myFriends, reg.sort.newFriendRedSort);
    ui.peopleLab.text = `好友数量：${myFriends.length}/${MOST_FRIENDS}`;
    ui.friScv.reloadData();
  }

  /**
   * One dot stands for two things: an open request or a friend with unread lines.
   */
  updateFriButDot(): void {
    const { myApplys, myFriends } = reg.userMgr;
    const isAwaited = myApplys.length > 0 || myFriends.some(({ noReadNum }) => num(noReadNum) > 0);
    this.ui.tabs.showRed(FRIEND_LIST - 1, isAwaited);
  }

  /** A request has come, or was answered. */
  updateAppButDot(): void {
    // The request panel registers itself under this name and may not be there, hence the `?.`.
    reg.ui.friendApplyLay?.updateUiInfo();
    bindUnder(this.ui.shenBut.node, 'redSpr', Node).active = reg.userMgr.myApplys.length > 0;
  }

  updateUnionButRed(): void {
    // Having the union tab open counts as having read it, so the flag falls before the dot is
    // drawn.
    if (this._curType === UNION) reg.userMgr.isNewUnionTalk = false;
    this.ui.tabs.showRed(UNION - 1, reg.userMgr.isNewUnionTalk);
  }

  showTalkLay(playerId: number): void {
    const { net, pb, userMgr } = reg;
    const { friTalkLay } = this.ui;
    net.sendPbMsg(pb.M_ID_SEND_FRIEND_TALK, { playerId }, undefined, pb.M_ID_SEND_FRIEND_TALK);
    // The panel is made active before it gets its friend, so setData meets a panel that is already
    // on show.
    this.showPanel(friTalkLay.node, TITLES[FRIEND_LIST]!);
    friTalkLay.setData(playerId);
    userMgr.updateNoReadForTalk(playerId, undefined, 0);
  }

  /** Somebody is no friend any more: he hears nothing of what would be written to him. */
  leaveTalk(playerId: number): void {
    const { friTalkLay } = this.ui;
    // Does nothing unless the talk on show is with this very person.
    if (!friTalkLay.node.active || friTalkLay._curFriend?.playerId !== playerId) return;
    reg.commonUi.createShowTipInfo('你们已经不是好友了');
    this.showMain();
  }

  showApplyLay(): void {
    this.showPanel(this.ui.applyListLay, 'LT_friendnoLay_applyList_label');
  }

  showSearchLay(): void {
    this.showPanel(this.ui.searchLay, 'LT_friendnoLay_bgSpr_titleLab');
  }

  showMain(): void {
    const { ui } = this;
    for (const panel of [ui.applyListLay, ui.searchLay, ui.friTalkLay.node]) panel.active = false;
    // Must come before updateState, which skips the title and the friend list while `bgSpr` is
    // inactive.
    ui.bgSpr.active = true;
    this.updateState();
    spareFingerOnTop();
  }

  /**
   * Hides the main panel but no other covering panel; showMain is what closes those.
   */
  private showPanel(panel: Node, title: Parameters<typeof reg.lang.get>[0]): void {
    this.ui.bgSpr.active = false;
    panel.active = true;
    spareFingerOnTop();
    this.ui.titleLab.text = reg.lang.get(title);
  }
}
