import { unionPositionType } from '../core/enums/rivals';
import { reg } from '../core/registry';
import { Component, EditBox, Node } from '../engine';
import { bind } from '../ui/bind';
import { onTap } from '../ui/common/taps';
import { write } from '../ui/write';
import { endWithoutPost } from './endWithoutPost';

/** What the player's union says about itself. */
export class UnionModifyLay extends Component {
  static readonly key = 'unionModifyLay';
  private readonly ui = bind(this, {
    xiugaiBut: Node,
    baocunBut: Node,
    weixinEdit: EditBox,
    qqEdit: EditBox,
    jiaxunEdit: EditBox,
  });

  override onLoad(): void {
    const { baocunBut, jiaxunEdit, qqEdit, weixinEdit, xiugaiBut } = this.ui;
    const { weiXin = '', qqMessage = '', outNotice = '' } = reg.userMgr.union ?? {};
    weixinEdit.text = weiXin;
    qqEdit.text = qqMessage;
    jiaxunEdit.text = outNotice;
    onTap(xiugaiBut, () => reg.commonUi.createChangeNameByState(reg.enum.changeNameType.UNION_CHANGE_NAME));
    onTap(baocunBut, () => this.save());
    this.updateUiInfo();
  }

  /** Also after the union got another name, or another master. */
  updateUiInfo(): void {
    const { union, unionStaticData, memberList } = reg.userMgr;
    if (!union) return;
    write(this.node, {
      levelLab: union.lv,
      nameLab: union.unionName,
      masterLab: union.ownerNickName,
      countLab: `${memberList?.length ?? 0}/${unionStaticData?.MaxPeopleNum ?? 0}`,
      speedLab: reg.arith.getCostStrUnitNumber(union.totalEarnGold),
    });
    endWithoutPost(this, unionPositionType.MASTER);
  }

  private save(): void {
    const { jiaxunEdit, qqEdit, weixinEdit } = this.ui;
    reg.userMgr.sendUnionModifyMsg({ weixin: weixinEdit.text, qq: qqEdit.text, outNotice: jiaxunEdit.text }, isDone => {
      if (!isDone) return;
      reg.commonUi.createShowTipInfo('恭喜您,修改成功!');
      if (this.valid) this.node.destroy();
    });
  }
}
