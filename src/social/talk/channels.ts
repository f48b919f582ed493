/*
 * Makes two channels out of `TalkPanel`, the world and the union. Each names its audience and its
 * history, while drafts, sending and scrolling stay with the base class. The world adds a filter
 * and two checks before a line goes out.
 */
import { noticeType } from '../../core/enums/home';
import { reg } from '../../core/registry';
import { Toggle } from '../../engine';
import { bind } from '../../ui/bind';
import { masterCommands } from './masterCommands';
import { TalkPanel } from './TalkPanel';
import type { Line } from './TalkRow';

const { WORLD_TALK, UNION_TALK } = noticeType;
/** Seconds between two lines to everybody. */
const PAUSE = 3;

/** What everybody in the game reads, with the news of the server if one wants them. */
export class worldTalkLay extends TalkPanel {
  static readonly key = 'worldTalkLay';
  private lastSendTime = 0;
  private readonly ui = bind(this, { check: Toggle });

  override onLoad(): void {
    super.onLoad();
    // The toggle changes what `lines` returns, so the list has to be rebuilt.
    this.ui.check.node.on('toggle', () => this.updateUiInfo());
  }

  protected get audience(): number {
    return WORLD_TALK;
  }

  /**
   * Filtering makes a new array but keeps the line objects, by whose identity `TalkPanel` holds
   * the reader's place.
   */
  protected get lines(): readonly Line[] {
    const { worldTalkHistorys } = reg.userMgr;
    return this.ui.check.checked ? worldTalkHistorys : worldTalkHistorys.filter(({ type }) => type === WORLD_TALK);
  }

  protected override isHeldBack(text: string): boolean {
    if (masterCommands(text)) return true;
    const now = reg.time.getServerTime();
    // A refused line does not prolong the pause: after one sent at 100, a try at 102 fails and 103
    // is free.
    const isTooSoon = now - this.lastSendTime < PAUSE;
    if (isTooSoon) reg.commonUi.createShowTipInfo('您发言过于频繁,请稍候再发!');
    else this.lastSendTime = now;
    return isTooSoon;
  }
}

export class UnionTalkLay extends TalkPanel {
  static readonly key = 'unionTalkLay';

  protected get audience(): number {
    return UNION_TALK;
  }

  protected get lines(): readonly Line[] {
    return reg.userMgr.unionTalkHistorys;
  }
}
