import { FRIEND_ITEM_TYPE } from '../core/enums/social';
import { reg } from '../core/registry';
import type { FriendTemp } from '../net/records';
import type { Friend } from '../player/friends';
import { bind } from '../ui/bind';
import { ShownPanel } from '../ui/common/keys';
import { ScrollViewEx } from '../ui/ScrollViewEx';
import { fillList } from '../ui/widgets/fillList';
import { friendListItem } from './friendListItem';

declare module '../core/registry' {
  interface Screens {
    friendApplyLay: friendListApply;
  }
}

/** Who wants to be a friend, the latest first. */
export class friendListApply extends ShownPanel {
  static readonly key = 'friendApplyLay';
  private askers: FriendTemp[] = [];
  private readonly ui = bind(this, { scv: ScrollViewEx });

  override onLoad(): void {
    fillList(this.ui.scv, {
      row: friendListItem,
      records: () => this.askers,
      fill: (row, asker) => row.refreshUi(asker, FRIEND_ITEM_TYPE.APPLY),
    });
  }

  override onEnable(): void {
    super.onEnable();
    const { net, pb, userMgr } = reg;
    this.askers = userMgr.myApplys;
    this.ui.scv.reloadData();
    if (!userMgr.myApplys.length) return;
    const message = pb.M_ID_GET_APPLY_ONLINE;
    const answered = ({ playerIds }: { playerIds: number[] }) => {
      for (const asker of userMgr.myApplys as Friend[]) asker.isOnline = playerIds.includes(asker.playerId);
      if (this.running) this.ui.scv.reloadData();
    };
    net.sendPbMsg(message, null, answered, message);
  }

  /** A request was answered or has come. With the last one the panel closes. */
  updateUiInfo(): void {
    const { myApplys } = reg.userMgr;
    // Whoever asks now goes to the end: another one would stand where the finger reaches already.
    const shown = this.askers.filter(asker => myApplys.includes(asker));
    this.askers = [...new Set([...shown, ...myApplys])];
    if (myApplys.length) this.ui.scv.reloadData();
    else reg.ui.friendListLay?.showMain();
  }
}
