import { unionInfoType, unionRankType } from '../core/enums/rivals';
import { html2Escape } from '../core/markup';
import { unionTitle } from '../core/names';
import { reg } from '../core/registry';
import { Button, Component, Label, type Node, RichText } from '../engine';
import type { smUnionSearch, UnionRankTemp } from '../net/records';
import { unionLevel } from '../player/union';
import { num } from '../player/values';
import { bind, bindUnder } from '../ui/bind';
import type { Told } from '../ui/common/setups';
import { onTap } from '../ui/common/taps';
import { request } from '../ui/request';
import { ScrollViewEx } from '../ui/ScrollViewEx';
import { fillList } from '../ui/widgets/fillList';
import { showStanding } from '../ui/widgets/showStanding';
import { enableButton } from '../ui/widgets/states';
import { write } from '../ui/write';
import { askToJoin } from './askToJoin';

/** All unions, the richest first: to join one, or to look at them. */
export class UnionJoinRank extends Component implements Told<'UnionJoinRank'> {
  private state = unionRankType.JOIN;
  private unions: readonly UnionRankTemp[] = [];
  private readonly ui = bind(this, { list: ScrollViewEx, unionLab: Label, ownRankLab: Label });

  /** From the opener: one of the `unionRankType`s. */
  setState(state: number): void {
    this.state = state;
    this.ask();
  }

  override onLoad(): void {
    const { ui } = this;
    ui.unionLab.text = reg.userMgr.union?.unionName ?? '暂无';
    ui.ownRankLab.text = '';
    fillList(ui.list, {
      records: () => this.unions,
      fill: (cell, union, index) => this.fill(cell, union, index + 1),
    });
  }

  show(unions: readonly UnionRankTemp[], myRank: number): void {
    this.unions = unions;
    this.ui.ownRankLab.text = myRank > 0 ? myRank : '未上榜';
    this.ui.list.reloadData();
  }

  private ask(): void {
    reg.net.sendPbMsg(reg.pb.M_ID_UNION_RANK_LIST, null, ({ unionList, myRank }) => {
      if (this.valid) this.show(unionList.worldRanks, myRank);
    });
  }

  private fill(cell: Node, union: UnionRankTemp, place: number): void {
    const { Lv, MaxPeopleNum } = unionLevel(num(union.exp));
    const count = num(union.currentPeopleCount);
    const name = bindUnder(cell, 'nameRit', RichText);
    const join = bindUnder(cell, 'shenqingBut', Button);
    showStanding(cell, place);
    name.text = `<color=#A12CC1><u>${html2Escape(unionTitle(union.unionName))}  (LV${Lv})</c></u>`;
    write(cell, {
      countLab: `${count}/${MaxPeopleNum}`,
      masterLab: union.masterName ?? '',
      speedLab: reg.arith.getCostStrUnitNumber(union.totalEarnMoney),
    });
    join.node.active = this.state === unionRankType.JOIN;
    const hasApplied = Boolean(reg.userMgr.applyUnions[union.unionId]);
    const why = hasApplied ? '已经申请过了，同意或拒绝都会通知您' : '该商会人数已满';
    enableButton(join, count < MaxPeopleNum && !hasApplied, why);
    onTap(name.node, () => this.look(union));
    onTap(join.node, () => this.join(union));
  }

  /** Not asked here again until the next login. After a refusal the search still leads to it. */
  private join({ unionId }: UnionRankTemp): void {
    const asked = () => {
      reg.userMgr.applyUnions[unionId] = true;
      if (this.valid) this.ui.list.reloadData();
    };
    askToJoin(unionId, asked, this.refused);
  }

  private look({ unionName }: UnionRankTemp): void {
    const show = ({ union, memberList }: smUnionSearch) => {
      if (union) reg.commonUi.createUnionInfoLay({ type: unionInfoType.OTHER, union, memberList });
    };
    request(reg.pb.M_ID_UNION_SEARCH, { unionName }, show, this.refused);
  }

  /** It has filled up meanwhile, has another name, or is no more. */
  private readonly refused = () => {
    if (this.valid) this.ask();
  };
}
