import { noticeType, systemGoToId } from '../../core/enums/home';
import { FRIEND_MENU_TYPE } from '../../core/enums/social';
import { escape2Html } from '../../core/markup';
import { reg } from '../../core/registry';
import { Component, Label } from '../../engine';
import { bind } from '../bind';
import type { Told } from '../common/setups';
import { onTap } from '../common/taps';

declare module '../../core/registry' {
  interface Screens {
    playerWorldTalkLayJs: playerWorldTalkLay;
    unionSingletalkLay: unionSingleTalkLay;
  }
}

/** Places that a line may take; a Chinese character takes two. */
const WIDTH = 42;

/** The latest line of a chat, on the way to that chat. */
abstract class TalkTicker extends Component {
  private readonly ui = bind(this, { lab: Label });

  /** Lines come escaped. */
  showTalk(line: string): void {
    if (line) this.ui.lab.text = reg.tool.subStringForLen(escape2Html(line), WIDTH, true);
  }
}

/** Of the world, over the player's own town. */
export class playerWorldTalkLay extends TalkTicker implements Told<'playerWorldTalkLay'> {
  static readonly key = 'playerWorldTalkLayJs';

  override onLoad(): void {
    onTap(this.node, () => reg.fun.goToLayById(systemGoToId.CHAT));
  }

  /** News run through the same place. */
  override update(): void {
    this.node.opacity = this.node.parent?.child('noticeLay')?.active ? 0 : 255;
  }

  override start(): void {
    const last = reg.userMgr.worldTalkHistorys.findLast(({ type }) => type === noticeType.WORLD_TALK);
    if (last) this.showTalk(`${reg.tool.subNameLen(last.sendName)}：${last.content}`);
  }
}

/** Of the player's union, on its screens. */
export class unionSingleTalkLay extends TalkTicker implements Told<'unionSingleTalkLay'> {
  static readonly key = 'unionSingletalkLay';

  override onLoad(): void {
    onTap(this.node, () => reg.commonUi.createFriendListLayer(FRIEND_MENU_TYPE.UNION));
    this.showTalk('');
  }

  override showTalk(line: string): void {
    super.showTalk(line || reg.userMgr.unionSingleTalkStr);
  }
}
