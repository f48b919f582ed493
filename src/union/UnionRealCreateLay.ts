import { reg } from '../core/registry';
import { Component, EditBox, Label, Node, Toggle } from '../engine';
import { bind } from '../ui/bind';
import { onTap } from '../ui/common/taps';

/** A name takes 4 to 12 places, and a Chinese character takes two of them. */
const WIDTH = { least: 4, most: 12 };

/** Founds a union. */
export class UnionRealCreateLay extends Component {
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
    const fault = faultOf(mingchengEdit.text);
    if (fault) {
      reg.commonUi.createShowTipInfo(fault);
      return;
    }
    const union = {
      name: mingchengEdit.text,
      weixin: weixinEdit.text,
      qq: qqEdit.text,
      outNotice: jiaxunEdit.text,
      isAllowRandomJoin: suijiTog.checked,
    };
    reg.userMgr.sendCreateUnionMsg(union, isFounded => {
      if (isFounded && this.valid) this.node.destroy();
    });
  }
}

function faultOf(name: string): string | null {
  const { tool } = reg;
  if (!name) return '请输入商会名称';
  if (name.includes(' ')) return '你输入的商会名称中包含空格!';
  const width = tool.getStrLen(name);
  return width < WIDTH.least || width > WIDTH.most ? '请输入(4~12个字符)的商会名称' : null;
}
