import { reg } from '../core/registry';
import { Component, Label, Node, ProgressBar, type TouchEvt } from '../engine';
import { bind, bindUnder } from '../ui/bind';
import { onTap } from '../ui/common/taps';
import { request } from '../ui/request';

/** How much of one's gold goes into the union's pool. */
export class UnionFightInspireLay extends Component {
  private share = 0;
  /** What the player had when he came here. */
  private readonly gold = reg.userMgr.gold;
  private readonly ui = bind(this, {
    countLab: Label,
    maxLab: Label,
    jinduSld: Node,
    jinduPrb: ProgressBar,
    juanzengBut: Node,
  });

  override onLoad(): void {
    const { jinduSld, juanzengBut, maxLab } = this.ui;
    maxLab.text = reg.arith.getCostStrUnitNumber(this.gold);
    const slide = ({ location }: TouchEvt) => {
      const { width } = this.ui.jinduPrb.node;
      this.choose(jinduSld.toLocal(location).x / width + 0.5);
    };
    jinduSld.on('touchstart', slide);
    jinduSld.on('touchmove', slide);
    onTap(juanzengBut, () => this.give());
    this.choose(0);
  }

  private get amount(): string {
    return reg.arith.getNumberRemoveDian(reg.arith.mul(this.gold, this.share));
  }

  private choose(share: number): void {
    const { countLab, jinduPrb, jinduSld } = this.ui;
    this.share = Math.min(1, Math.max(0, share));
    jinduPrb.progress = this.share;
    bindUnder(jinduSld, 'Handle', Node).x = (this.share - 0.5) * jinduPrb.node.width;
    countLab.text = reg.arith.getCostStrUnitNumber(this.amount);
  }

  private give(): void {
    if (this.amount === '0') {
      reg.commonUi.createShowTipInfo('请选择捐赠金额');
      return;
    }
    request(reg.pb.M_ID_UNION_FIGHT_INSPIRE, { money: this.amount }, () => {
      reg.commonUi.createShowTipInfo('捐赠成功');
      if (this.valid) this.node.destroy();
    });
  }
}
