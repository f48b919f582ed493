/*
 * Lists the player's friends so that he can invite them. Loading clears old invitations, sorts the
 * friends and draws the list, then asks who is online. reloadFriendList rebuilds the order from
 * the user manager, while setInvite marks the friend's record without redrawing.
 */
import { FRIEND_ITEM_TYPE } from '../core/enums/social';
import { reg } from '../core/registry';
import { Component } from '../engine';
import type { Friend } from '../player/friends';
import { num } from '../player/values';
import { bind } from '../ui/bind';
import { sendGetPlayerOnlineInfo } from '../ui/features/online';
import { ScrollViewEx } from '../ui/ScrollViewEx';
import { fillList } from '../ui/widgets/fillList';
import { friendListItem } from './friendListItem';
import { hereFirst } from './friendship';

declare module '../core/registry' {
  interface Screens {
    partyInviteLay: PartyInviteLay;
  }
}

/** Whom the player asks to his banquet. Each can be asked once while the list is open. */
export class PartyInviteLay extends Component {
  static readonly key = 'partyInviteLay';
  private friends: Friend[] = [];
  private readonly ui = bind(this, { friScv: ScrollViewEx });

  override onLoad(): void {
    const { myFriends } = reg.userMgr;
    // The marks sit on the shared friend records and outlive this screen, so they are cleared at
    // each opening.
    for (const friend of myFriends) friend.isInvite = false;
    // Sorts the user manager's own array in place, latest login first: 200 comes before 100.
    myFriends.sort((a, b) => num(b.lastLoginTime) - num(a.lastLoginTime));
    fillList(this.ui.friScv, {
      row: friendListItem,
      records: () => this.friends,
      fill: (row, friend) => row.refreshUi(friend, FRIEND_ITEM_TYPE.INVITE),
    });
    this.reloadFriendList();
    sendGetPlayerOnlineInfo();
  }

  reloadFriendList(): void {
    // A call that comes before loading is dropped, as onLoad draws the list itself.
    if (!this.loaded) return;
    this.friends = hereFirst(reg.userMgr.myFriends, reg.sort.friendRedSort);
    this.ui.friScv.reloadData();
  }

  /** He has been asked. */
  setInvite(playerId: number): void {
    const friend = reg.userMgr.getFriendById(playerId);
    // An id that is not among the friends is ignored.
    if (friend) friend.isInvite = true;
  }
}
