/*
 * Makes `TalkPanel` a talk with the friend that `setData` picks. Draft, history and receiver all
 * follow from `_curFriend`, so they change together. Until one is picked, nothing can be sent.
 */
import { html2Escape } from '../../core/markup';
import { reg } from '../../core/registry';
import { Button, RichText } from '../../engine';
import type { Friend } from '../../player/friends';
import { bind } from '../../ui/bind';
import { onTap } from '../../ui/common/taps';
import { color } from '../../ui/kit/look';
import { askToPart } from '../friendship';
import { TalkPanel } from './TalkPanel';
import type { Line } from './TalkRow';

const NAME_WIDTH = 6;

/** Talk with one friend. */
export class friendTalkLayer extends TalkPanel {
  static readonly key = 'friendTalkLayer';
  /** With whom. */
  _curFriend: Friend | null = null;
  protected override readonly emptyTip = '不能发送空消息！';
  private readonly ui = bind(this, { nameRit: RichText, deleteBut: Button });

  override onLoad(): void {
    super.onLoad();
    onTap(this.ui.deleteBut.node, () => {
      if (this._curFriend) askToPart(this._curFriend.playerId, () => reg.ui.friendListLay?.showMain());
    });
  }

  /**
   * The order matters: the draft is filed under the old friend before `_curFriend` changes, and
   * `open` then fetches the new one's.
   */
  setData(playerId: number): void {
    this.keepDraft();
    this._curFriend = reg.userMgr.getFriendById(playerId);
    this.open();
  }

  /** He may have taken another name while they talk. */
  override updateUiInfo(): void {
    // Looked up by id again, since `_curFriend` may still hold the former name.
    this.ui.nameRit.text = titleOf(reg.userMgr.getFriendById(this.audience)?.playerName ?? '');
    super.updateUiInfo();
  }

  protected override isHeldBack(): boolean {
    return !this._curFriend;
  }

  protected get audience(): number {
    // Without a friend, -1 leads to an empty history unless something is filed under that id.
    return this._curFriend?.playerId ?? -1;
  }

  protected get lines(): readonly Line[] {
    return reg.userMgr.allFriTalkList[this.audience] ?? [];
  }
}

function titleOf(name: string): string {
  // Cut first, then escaped; the other way round, a cut could split an entity such as `&lt;`.
  const shown = html2Escape(reg.tool.subStringForLen(name, NAME_WIDTH, true));
  const { onDark, onDarkGold, outlineMoor } = color.text;
  return `<outline color=${outlineMoor} width=2><color=${onDark}>与<color=${onDarkGold}>${shown}</color>聊天中</color></outline>`;
}
