/*
 * Collects the details of a new union, checks them and sends them off through userMgr. Faults stop
 * the sending and leave the screen open with everything typed still in place, and so does a
 * refusal by the server; only success closes it.
 */
import { nameFault } from '../core/names';
import { reg } from '../core/registry';
import { Component, EditBox, Label, Node, Toggle } from '../engine';
import { bind } from '../ui/bind';
import { onTap } from '../ui/common/taps';
import { isTooLong } from './contacts';

/** Founds a union. */
export class UnionRealCreateLay extends Component {
  static readonly key = 'unionRealCreateLay';
  private readonly ui = bind(this, {
    mingchengEdit: EditBox,
    weixinEdit: EditBox,
    qqEdit: EditBox,
    jiaxunEdit: EditBox,
    suijiTog: Toggle,
    costLab: Label,
    chuangjianBut: Node,
  });

  override onLoad(): void {
    this.ui.costLab.text = reg.db.UNION_CREATE_COST ?? '';
    onTap(this.ui.chuangjianBut, () => this.found());
  }

  private found(): void {
    const { mingchengEdit, weixinEdit, qqEdit, jiaxunEdit, suijiTog } = this.ui;
    // The name is checked first, and its fault is shown as text. The length check after it just
    // ends the attempt, without a message from this method.
    const fault = nameFault(mingchengEdit.text, '商会名称');
    if (fault) {
      reg.commonUi.createShowTipInfo(fault);
      return;
    }
    if (isTooLong(weixinEdit.text)) return;
    const union = {
      name: mingchengEdit.text,
      weixin: weixinEdit.text,
      qq: qqEdit.text,
      outNotice: jiaxunEdit.text,
      isAllowRandomJoin: suijiTog.checked,
    };
    reg.userMgr.sendCreateUnionMsg(union, isFounded => {
      // The player may have closed the screen before the answer came, so it is destroyed only if
      // still valid.
      if (isFounded && this.valid) this.node.destroy();
    });
  }
}
