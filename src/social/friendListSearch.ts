/*
 * Lets the player find new friends, in one list that shows either recommendations or the results
 * of a search. `searched` tells which: null for recommendations, otherwise the text looked for.
 * Answers arrive late, so each handler that fills the list compares this state with what it was
 * when it asked and drops what no longer fits. Enabling the panel asks for recommendations, and
 * disabling it empties the field and the list.
 */
import { FRIEND_ITEM_TYPE } from '../core/enums/social';
import { reg } from '../core/registry';
import { isDone, refused } from '../core/reply';
import { Button, EditBox, Node } from '../engine';
import type { playerSimpleTemp } from '../net/records';
import { bind, bindUnder } from '../ui/bind';
import { ShownPanel } from '../ui/common/keys';
import { onTap } from '../ui/common/taps';
import { request } from '../ui/request';
import { ScrollViewEx } from '../ui/ScrollViewEx';
import { fillList } from '../ui/widgets/fillList';
import { friendListItem } from './friendListItem';

declare module '../core/registry' {
  interface Screens {
    searchFriendLay: friendListSearch;
  }
}

/**
 * The number of players asked for per page.
 */
const ROWS = 10;
/** Some of the recommended could not be asked. */
const PARTLY: number[] = [refused.notAsked, refused.friendsFull, refused.someAreFriends];

/** New friends: by name, or those whom the server recommends. */
export class friendListSearch extends ShownPanel {
  static readonly key = 'searchFriendLay';
  private players: playerSimpleTemp[] = [];
  /** What the list shows the results of; nothing while it shows recommendations. */
  private searched: string | null = null;
  /**
   * Counts from 0 and moves on only when a page with players has been accepted.
   */
  private nextPage = 0;
  private readonly ui = bind(this, {
    inputEdb: EditBox,
    searchBut: Button,
    changeBut: Button,
    addAllBut: Button,
    shenScv: ScrollViewEx,
  });

  override onLoad(): void {
    const { ui } = this;
    onTap(ui.searchBut.node, () => this.searchButCab());
    ui.inputEdb.node.on('entered', () => this.searchButCab());
    onTap(ui.changeBut.node, () => this.changeButCab());
    onTap(ui.addAllBut.node, () => this.addAllRecButCab());
    fillList(ui.shenScv, {
      row: friendListItem,
      records: () => this.players,
      fill: (row, player) => row.refreshUi(player, FRIEND_ITEM_TYPE.SEARCH),
    });
    // Also fires under recommendations, where searchOn returns at once because `searched` is null.
    bindUnder(ui.shenScv.node, 'scroll', Node).on('reachedEnd', () => this.searchOn());
  }

  override onEnable(): void {
    super.onEnable();
    const message = reg.pb.M_ID_GET_RECOMMENT_LIST;
    // Before the request, as recommend refuses players while a search is on.
    this.searched = null;
    reg.net.sendPbMsg(message, null, ({ players }) => this.recommend(players), message);
  }

  override onDisable(): void {
    super.onDisable();
    this.ui.inputEdb.text = '';
    this.show([]);
  }

  private show(players: playerSimpleTemp[]): void {
    this.players = players;
    this.ui.shenScv.reloadData();
  }

  private recommend(players: playerSimpleTemp[]): void {
    // The answer may come after the panel has closed or a search has begun, and must not overwrite
    // the list then.
    if (this.running && this.searched === null) this.show(onlineFirst(players));
  }

  private searchButCab(): void {
    // Some keyboards end each word with a space, and no name holds one.
    const text = this.ui.inputEdb.text.trim();
    // Old rows go first, since searchOn adds its page to whatever is there. An empty text is
    // stored as '' and not null, so late recommendations stay out and reaching the end asks for
    // nothing.
    this.show([]);
    this.searched = text;
    this.nextPage = 0;
    if (text) this.searchOn();
    else {
      this.ui.inputEdb.text = '';
      reg.commonUi.createShowTipInfo('请输入搜索内容！');
    }
  }

  /** The next page of what was searched for. */
  private searchOn(): void {
    // Kept for comparison when the answer comes. If the end is reached twice before page 1
    // arrives, both requests ask for page 1; the first answer moves `nextPage` to 2 and the second
    // is dropped, so no player is listed twice.
    const { searched: searchStr, nextPage: page } = this;
    if (!searchStr) return;
    const message = reg.pb.M_ID_SEARCH_PLAYER;
    const found = ({ players }: { players: playerSimpleTemp[] }) => {
      if (!players.length || this.searched !== searchStr || this.nextPage !== page) return;
      this.nextPage++;
      this.show([...this.players, ...players]);
    };
    reg.net.sendPbMsg(message, { searchStr, row: ROWS, page }, found, message);
  }

  private changeButCab(): void {
    // Leaves the search, or recommend would turn the new players away. An empty answer leaves the
    // rows as they are.
    this.searched = null;
    request(reg.pb.M_ID_RECOMMENT_CHANGE, {}, ({ players }) => {
      if (players.length) this.recommend(players);
    });
  }

  private addAllRecButCab(): void {
    // The button means the recommended, not the results of a search.
    if (this.searched !== null) return;
    const message = reg.pb.M_ID_ADD_ALL_RECOMMEND;
    const asked = ({ ret, playerIds }: { ret: number; playerIds: number[] }) => {
      if (!isDone({ ret }) && !PARTLY.includes(ret)) return;
      // On full success everyone listed is marked. On a partial one just those in `playerIds` are,
      // and `||=` keeps marks set earlier.
      for (const player of this.players) player.isApplyed ||= isDone({ ret }) || playerIds.includes(player.playerId);
      this.ui.shenScv.reloadData();
    };
    reg.net.sendPbMsg(message, null, asked, message);
  }
}

/**
 * Sorts a copy. Equal players keep the server's order, and a missing `isOnline` counts as away.
 */
const onlineFirst = (players: playerSimpleTemp[]) =>
  players.toSorted((a, b) => Number(b.isOnline ?? false) - Number(a.isOnline ?? false));
