import { reg } from '../../core/registry';
import type { Mall } from '../../data/rows';
import { Component, Label, Node } from '../../engine';
import { bind } from '../../ui/bind';
import type { Told } from '../../ui/common/setups';
import { onTap } from '../../ui/common/taps';
import { payFor } from './packs';

declare module '../../core/registry' {
  interface Screens {
    activityFundTipsLay: ActivityFundTipsLay;
  }
}

/** Says what a fund would pay at once, and sells it. */
export class ActivityFundTipsLay extends Component implements Told<'ActivityFundTipsLay'> {
  static readonly key = 'activityFundTipsLay';
  private content = '';
  private fund?: Mall;
  private readonly ui = bind(this, { contentLab: Label, goumaiBut: Node });

  setData({ content, mallData }: { content: string; mallData: Mall }): void {
    this.content = content;
    this.fund = mallData;
  }

  override onLoad(): void {
    this.ui.contentLab.text = this.content;
    onTap(this.ui.goumaiBut, () => {
      const offers = reg.ui.activitySmallGiftLay;
      if (offers) offers.isBuying = true;
      payFor(this.fund);
      this.node.destroy();
    });
  }
}
