import { unionInfoType, unionPositionType } from '../core/enums/rivals';
import { isAudit } from '../core/isAudit';
import { reg } from '../core/registry';
import { Component, Node } from '../engine';
import type { UnionMemberTemp, UnionTemp } from '../net/records';
import { unionLevel } from '../player/union';
import { bind } from '../ui/bind';
import { showRedPoint } from '../ui/common/redPoints';
import type { Told } from '../ui/common/setups';
import { onTap } from '../ui/common/taps';
import type { ShownUnion } from '../ui/openers/union';
import { request } from '../ui/request';
import { ScrollViewEx } from '../ui/ScrollViewEx';
import { write } from '../ui/write';
import { confirm } from './confirm';
import { editContacts, showContacts } from './contacts';
import { askToDisband } from './disband';
import { byPost, listMembers } from './members';

/** A union, how to reach its master, and everybody in it. The master of the player's own can edit it here. */
export class UnionInfoLay extends Component implements Told<'UnionInfoLay'> {
  static readonly key = 'unionInfoLay';
  private shown: ShownUnion = { type: unionInfoType.SELF };
  private members: UnionMemberTemp[] = [];
  private readonly ui = bind(this, {
    gaimingRit: Node,
    shenqingBut: Node,
    kanLay: Node,
    gaiLay: Node,
    nameLab: Node,
    tuichuBut: Node,
    jiesanBut: Node,
    list: ScrollViewEx,
  });

  setData(shown: ShownUnion): void {
    this.shown = shown;
  }

  override onLoad(): void {
    const { ui } = this;
    onTap(ui.nameLab, () => reg.tool.copyClipboard(this.union?.unionName));
    onTap(ui.gaimingRit, () => reg.commonUi.createChangeNameByState(reg.enum.changeNameType.UNION_CHANGE_NAME));
    onTap(ui.tuichuBut, () => this.quit());
    onTap(ui.jiesanBut, () => askToDisband(() => this.valid && this.node.destroy()));
    onTap(ui.shenqingBut, () => reg.commonUi.createUnionJoinLay(() => this.node.destroy()));
    listMembers(
      ui.list,
      () => this.members,
      () => this.isOwn,
    );
    this.updateUiInfo();
  }

  updateUiInfo(): void {
    const { ui, isOwn, union } = this;
    const { userMgr } = reg;
    const isMaster = isOwn && userMgr.selfUnionMemberData?.position === unionPositionType.MASTER;
    this.members = byPost(isOwn ? userMgr.memberList : (this.shown.memberList ?? null));
    // Whoever gets the lead while he looks at it goes on from what the union says by now.
    if (isMaster && !ui.gaiLay.active) editContacts(this);
    ui.kanLay.active = !isMaster;
    ui.gaiLay.active = isMaster;
    ui.gaimingRit.active = isMaster && !isAudit();
    ui.tuichuBut.active = isOwn && !isMaster;
    ui.shenqingBut.active = isOwn && userMgr.isUnionLeader();
    showRedPoint(ui.shenqingBut, userMgr.isHaveNewUnionJionList());
    ui.list.reloadData();
    if (!union) return;
    const { Lv, MaxPeopleNum } = unionLevel(union.experience);
    showContacts(this.node, union);
    write(this.node, {
      levelLab: Lv,
      nameLab: union.unionName,
      masterLab: union.ownerNickName,
      speedLab: reg.arith.getCostStrUnitNumber(union.totalEarnGold),
      countLab: `${this.members.length}/${MaxPeopleNum}`,
    });
  }

  private get isOwn(): boolean {
    return this.shown.type === unionInfoType.SELF;
  }

  private get union(): UnionTemp | null {
    return this.isOwn ? reg.userMgr.union : (this.shown.union ?? null);
  }

  private quit(): void {
    const { commonUi, pb, userMgr } = reg;
    if (userMgr.selfUnionMemberData?.position === unionPositionType.MASTER) {
      commonUi.createShowTipInfo('会长不能退出商会，可以先将会长转让给其他成员');
      return;
    }
    const leave = () =>
      request(pb.M_ID_UNION_QUIT, null, () => {
        userMgr.setUnionNull();
        if (this.valid) this.node.destroy();
      });
    confirm('确定要退出商会吗<br/><color=#FF2836>退出商会将会扣除一半的个人贡献值</c></color>', leave);
  }
}
