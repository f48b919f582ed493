import { unionRankType } from '../core/enums/rivals';
import { reg } from '../core/registry';
import { Component, Node, RichText } from '../engine';
import { bind } from '../ui/bind';
import { onTap } from '../ui/common/taps';

/** For whoever has no union: the ways into one. */
export class UnionCreateLay extends Component {
  static readonly key = 'unionCreateLay';
  private readonly ui = bind(this, {
    fanhuiBut: Node,
    chuangjianBut: Node,
    jiaruBut: Node,
    chaxunBut: Node,
    bangdanBut: Node,
    jiangliLay: Node,
    jiangliRit: RichText,
  });

  override onLoad(): void {
    const { ui } = this;
    onTap(ui.fanhuiBut, () => this.node.destroy());
    onTap(ui.chuangjianBut, () => this.goOn(reg.commonUi.createUnionRealCreateLay));
    onTap(ui.jiaruBut, () => {
      const message = reg.pb.M_ID_UNION_JOIN;
      if (reg.userMgr.isCanCreateUnion()) reg.net.sendPbMsg(message, { unionId: 0 }, () => {}, message);
    });
    onTap(ui.chaxunBut, () => {
      if (reg.userMgr.isCanCreateUnion()) this.goOn(reg.commonUi.createUnionSearchLay);
    });
    onTap(ui.bangdanBut, () => reg.commonUi.createUnionRankLay(unionRankType.JOIN));
    this.updateUiInfo();
  }

  loopUpdate(): void {
    this.updateUiInfo();
  }

  /** The first union of his life thanks the player for coming. */
  updateUiInfo(): void {
    const { jiangliLay, jiangliRit } = this.ui;
    jiangliLay.active = !reg.userMgr.unionQuitTime;
    jiangliRit.text =
      '<color=#FFFFFF><outline color=#372605 width=2>第一次加入可获得<color=#FFC62D> ' +
      `${reg.db.UNION_FIRST_JOIN_REWARD}钻石 <color=#FFFFFF>奖励</outline>`;
  }

  /** Whoever loses the next screen to a weak line can try again here. */
  private goOn(open: (shown: () => void) => void): void {
    open(() => this.node.destroy());
  }
}
