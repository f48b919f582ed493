/*
 * Lets the union's name and contact details be edited beside its current figures. The contact
 * fields are left to editContacts, and renaming to a separate screen opened from here, so this
 * class itself only draws the facts from reg.userMgr and can be refreshed at any time.
 */
import { unionPositionType } from '../core/enums/rivals';
import { reg } from '../core/registry';
import { Component, Node } from '../engine';
import { bind } from '../ui/bind';
import { onTap } from '../ui/common/taps';
import { write } from '../ui/write';
import { editContacts } from './contacts';
import { endWithoutPost } from './endWithoutPost';

/** What the player's union says about itself. */
export class UnionModifyLay extends Component {
  static readonly key = 'unionModifyLay';
  private readonly ui = bind(this, { xiugaiBut: Node });

  override onLoad(): void {
    onTap(this.ui.xiugaiBut, () => reg.commonUi.createChangeNameByState(reg.enum.changeNameType.UNION_CHANGE_NAME));
    editContacts(this);
    this.updateUiInfo();
  }

  /** Also after the union got another name, or another master. */
  updateUiInfo(): void {
    const { union, unionStaticData, memberList } = reg.userMgr;
    // Every value below except the head count is read from the union itself.
    if (!union) return;
    write(this.node, {
      levelLab: union.lv,
      nameLab: union.unionName,
      masterLab: union.ownerNickName,
      countLab: `${memberList?.length ?? 0}/${unionStaticData?.MaxPeopleNum ?? 0}`,
      speedLab: reg.arith.getCostStrUnitNumber(union.totalEarnGold),
    });
    // Called at the end of each refresh that finds a union, so the player's post is looked at
    // again whenever the master may have changed.
    endWithoutPost(this, unionPositionType.MASTER);
  }
}
