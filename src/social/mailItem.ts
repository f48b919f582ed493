import { mailReadType } from '../core/enums/social';
import { reg } from '../core/registry';
import { Component, Node } from '../engine';
import type { mailTemp } from '../net/records';
import { bind } from '../ui/bind';
import type { Told } from '../ui/common/setups';
import { onTap } from '../ui/common/taps';
import { readLetter } from './letters';

declare module '../core/registry' {
  interface Screens {
    mailItem: mailItem;
  }
}

/** A letter on its own. A tap shows it on the open panel. Nothing in the game opens it: `mailLay` has rows of its own. */
export class mailItem extends Component implements Told<'mailItem'> {
  static readonly key = 'mailItem';
  private mail: mailTemp | null = null;
  private readonly ui = bind(this, { row: Node, state1: Node, state2: Node });

  setData(mail: mailTemp): void {
    this.mail = mail;
    if (this.loaded) this.showMarks();
  }

  override onLoad(): void {
    onTap(this.ui.row, () => this.open());
    this.showMarks();
  }

  private showMarks(): void {
    const isRead = this.mail?.readState === mailReadType.READED;
    this.ui.state1.active = !isRead;
    this.ui.state2.active = isRead;
  }

  private open(): void {
    const { mail } = this;
    if (!mail) return;
    readLetter(mail, () => {
      if (this.valid) this.showMarks();
      reg.ui.mailConLay?.setData(mail);
    });
  }
}
