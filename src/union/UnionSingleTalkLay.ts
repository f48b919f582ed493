/*
 * Shows a single line of union chat and leads from there to the friends screen, turned to its
 * union page. On loading it takes the line that `userMgr` holds at that moment; later ones have to
 * be handed to `showTalk`.
 */
import { FRIEND_MENU_TYPE } from '../core/enums/social';
import { reg } from '../core/registry';
import { Component, RichText } from '../engine';
import { bind } from '../ui/bind';
import type { Told } from '../ui/common/setups';
import { open } from '../ui/common/setups';
import { onTap } from '../ui/common/taps';

/** The last line that a member said; a tap opens the union's chat. */
export class UnionSingleTalkLay extends Component implements Told<'UnionSingleTalkLay'> {
  static readonly key = 'unionSingletalkLay';
  private readonly ui = bind(this, { talkRit: RichText });

  override onLoad(): void {
    this.showTalk(reg.userMgr.unionSingleTalkStr);
    onTap(this.node, () =>
      open('LT_friendnoLay', 'friendnoLay', 'friendListLayer', screen => screen.setState(FRIEND_MENU_TYPE.UNION)),
    );
  }

  /**
   * Replaces the line before it; nothing is queued or stored here.
   */
  showTalk(line: string): void {
    this.ui.talkRit.text = line;
  }
}
