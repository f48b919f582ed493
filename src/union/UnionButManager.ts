import { unionButType, unionPositionType } from '../core/enums/rivals';
import { reg } from '../core/registry';
import { Button, Component, Label, Node } from '../engine';
import type { UnionMemberTemp } from '../net/records';
import { neededFor } from '../player/union';
import { num } from '../player/values';
import { bind, bindUnder } from '../ui/bind';
import { showRedPoint } from '../ui/common/redPoints';
import type { Told } from '../ui/common/setups';
import { onTap } from '../ui/common/taps';
import { request } from '../ui/request';
import { enableButton } from '../ui/widgets/states';
import { confirm } from './confirm';
import { askToDisband } from './disband';

const { MASTER, DEPUTY_MASTER, CREAM, CUSTOM } = unionPositionType;

/** What a leader can make of a member. */
export class UnionButManager extends Component implements Told<'UnionButManager'> {
  static readonly key = 'unionButManager';
  private state = unionButType.POS_CHANGE;
  private member!: UnionMemberTemp;
  private readonly ui = bind(this, {
    zhiweiLay: Node,
    memberLab: Label,
    masterBut: Button,
    deputyBut: Button,
    creamBut: Button,
    customBut: Button,
    quitBut: Button,
    guanliLay: Node,
    xinxiBut: Node,
    shenqingBut: Node,
    jiesanBut: Node,
  });

  setData({ state, member }: { state: number; member: UnionMemberTemp }): void {
    this.state = state;
    this.member = member;
    if (this.loaded) this.updateUiInfo();
  }

  override onLoad(): void {
    const { ui } = this;
    onTap(ui.masterBut.node, () => this.handOver());
    onTap(ui.deputyBut.node, () => this.promote(DEPUTY_MASTER));
    onTap(ui.creamBut.node, () => this.promote(CREAM));
    onTap(ui.customBut.node, () => this.appoint(CUSTOM));
    onTap(ui.quitBut.node, () => this.expel());
    onTap(ui.xinxiBut, () => this.goOn(reg.commonUi.createUnionModifyLay));
    onTap(ui.shenqingBut, () => this.goOn(reg.commonUi.createUnionJoinLay));
    onTap(ui.jiesanBut, () => askToDisband(() => this.close()));
    this.updateUiInfo();
  }

  updateUiInfo(): void {
    const { memberList, selfUnionMemberData, unionStaticData } = reg.userMgr;
    // He may work for a post while the leader stands here, or leave.
    const member = memberList?.find(({ userId }) => userId === this.member.userId);
    if (!member) {
      this.close();
      return;
    }
    this.member = member;
    const { ui, state } = this;
    const isMaster = selfUnionMemberData?.position === MASTER;
    const isPosts = state === unionButType.POS_CHANGE;
    ui.zhiweiLay.active = isPosts;
    ui.guanliLay.active = !isPosts;
    ui.memberLab.text = member.nickName ?? '';
    ui.masterBut.node.active = ui.deputyBut.node.active = ui.jiesanBut.active = isMaster;
    showRedPoint(ui.shenqingBut, reg.userMgr.isHaveNewUnionJionList());
    const holders = (post: number) => memberList?.filter(({ position }) => position === post).length ?? 0;
    const caption = (button: Button, text: string) => {
      bindUnder(button.node, 'lab', Label).text = text;
    };
    caption(ui.deputyBut, `副会长(${holders(DEPUTY_MASTER)}/${unionStaticData?.FuMengZhuCount ?? 0})`);
    caption(ui.creamBut, `精英(${holders(CREAM)}/${unionStaticData?.JingYingCount ?? 0})`);
    const posts = [
      [ui.deputyBut, DEPUTY_MASTER],
      [ui.creamBut, CREAM],
      [ui.customBut, CUSTOM],
    ] as const;
    for (const [button, post] of posts) enableButton(button, member.position !== post, '该成员已经担任此职位');
  }

  /** What the post asks of whoever is to have it, if it is more than he has given. */
  private lacks(post: number, consequence: string): boolean {
    const { nickName, totalContribution } = this.member;
    const needed = neededFor(post);
    const isLacking = num(totalContribution) < needed;
    if (isLacking) reg.commonUi.createShowTipInfo(`${nickName}  历史贡献不足${needed},${consequence}`);
    return isLacking;
  }

  private promote(post: number): void {
    if (!this.lacks(post, '无法提升职位')) this.appoint(post);
  }

  private handOver(): void {
    if (!this.lacks(MASTER, '无法转让')) {
      confirm('转让后，该玩家将成为会长，你的职位变为成员', () => this.appoint(MASTER));
    }
  }

  private appoint(post: number): void {
    reg.userMgr.sendUnionMemberPosition(num(this.member.userId), post, isDone => isDone && this.close());
  }

  private expel(): void {
    const userId = num(this.member.userId);
    confirm('是否将其逐出商会', () => request(reg.pb.M_ID_UNION_KICK_PLAYER, { userId }, () => this.close()));
  }

  private goOn(open: (shown: () => void) => void): void {
    open(() => this.close());
  }

  private close(): void {
    if (this.valid) this.node.destroy();
  }
}
