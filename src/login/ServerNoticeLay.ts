/*
 * Fills the notice popup from `reg.data.notice` when it loads, and again when `ServerList`
 * refreshes it after a notice with content has arrived.
 */
import { reg } from '../core/registry';
import { Component, Label, RichText } from '../engine';
import { bind } from '../ui/bind';

declare module '../core/registry' {
  interface Screens {
    serverNoticeLay: ServerNoticeLay;
  }
}

/** "2026年12月23号   星期三" */
const WITH_WEEKDAY = 3;

/** What the operator has to say before the game. */
export class ServerNoticeLay extends Component {
  static readonly key = 'serverNoticeLay';
  private readonly ui = bind(this, { titleLab: Label, shijianLab: Label, contentRit: RichText });

  override onLoad(): void {
    this.updateUiInfo();
  }

  updateUiInfo(): void {
    const { title, content } = reg.data.notice ?? {};
    this.ui.titleLab.text = title || '游戏公告';
    // Without content the text already there stays. The date below is the server's current time,
    // not one from the notice.
    if (content) this.ui.contentRit.text = content;
    this.ui.shijianLab.text = reg.time.TimeToDateHang(reg.time.getServerTime(), WITH_WEEKDAY) ?? '';
  }
}
