import { unionPositionType } from '../core/enums/rivals';
import { reg } from '../core/registry';
import { Component, EditBox, Node } from '../engine';
import { bind } from '../ui/bind';
import { checkText } from '../ui/checkText';
import { onTap } from '../ui/common/taps';
import { endWithoutPost } from './endWithoutPost';

/** What the leaders want every member to read. */
export class UnionInnerNoticeLay extends Component {
  static readonly key = 'unionInnerNoticeLay';
  private readonly ui = bind(this, { gonggaoEdit: EditBox, baocunBut: Node });

  override onLoad(): void {
    const { gonggaoEdit, baocunBut } = this.ui;
    gonggaoEdit.text = reg.userMgr.union?.innerNotice ?? '';
    const saved = (isDone: boolean) => {
      if (isDone && this.valid) this.node.destroy();
    };
    onTap(baocunBut, () => {
      const innerNotice = gonggaoEdit.text;
      checkText(innerNotice, () => reg.userMgr.sendUnionModifyMsg({ innerNotice }, saved));
    });
    this.updateUiInfo();
  }

  updateUiInfo(): void {
    endWithoutPost(this, unionPositionType.DEPUTY_MASTER);
  }
}
