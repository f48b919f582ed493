/*
 * Shows one letter and lets the player take its gift. `setData` may come before or after loading:
 * before, it only keeps the letter and `onLoad` draws it; after, it draws at once. A claim goes
 * through `takeGift`, which changes the kept record before the panel is drawn again.
 */
import { reg } from '../core/registry';
import { Button, Component, Label, Node, RichText } from '../engine';
import type { mailTemp } from '../net/records';
import { bind } from '../ui/bind';
import type { Told } from '../ui/common/setups';
import { onTap } from '../ui/common/taps';
import { PrizeSlots } from '../ui/widgets/PrizeSlots';
import { enableButton } from '../ui/widgets/states';
import { hasGift, takeGift } from './letters';

declare module '../core/registry' {
  interface Screens {
    mailConLay: mailConLay;
  }
}

/**
 * A letter with what is enclosed. Closed, it only hides until the next one is read. Nothing in the game opens it: players
 * read their letters in `mailLay`.
 */
export class mailConLay extends Component implements Told<'mailConLay'> {
  static readonly key = 'mailConLay';
  private mail: mailTemp | null = null;
  private readonly ui = bind(this, {
    contentRit: RichText,
    prizes: PrizeSlots,
    lingquBut: Button,
    lingquLab: Label,
    guanbiBut: Node,
  });

  setData(mail: mailTemp): void {
    this.mail = mail;
    this.node.active = true;
    if (this.loaded) this.updateUiInfo();
  }

  override onLoad(): void {
    const { guanbiBut, lingquBut } = this.ui;
    onTap(guanbiBut, () => {
      this.node.active = false;
    });
    onTap(lingquBut.node, () => this.claim());
    this.updateUiInfo();
  }

  updateUiInfo(): void {
    const { mail, ui } = this;
    if (!mail) return;
    ui.contentRit.text = mail.content;
    ui.prizes.show(mail.prizeStr);
    // Without a prize the slots and the button are both hidden, so the '已领取' written below for
    // such a letter is not seen.
    ui.prizes.node.active = ui.lingquBut.node.active = Boolean(mail.prizeStr);
    ui.lingquLab.text = hasGift(mail) ? '领取' : '已领取';
    enableButton(ui.lingquBut, hasGift(mail), '已领取');
  }

  private claim(): void {
    const { mail } = this;
    if (!mail) return;
    // The callback keeps the letter that was claimed: should `setData` bring another one
    // meanwhile, the reward shown is still the right one, while the redraw shows the newer letter.
    takeGift(mail, () => {
      reg.commonUi.createRewardDialogInfo(mail.prizeStr!);
      if (this.valid) this.updateUiInfo();
    });
  }
}
