/*
 * Sends the typed name to the server and shows the union that comes back, together with a way to
 * ask it for membership. The search button and the input's `entered` event both lead to `search`,
 * whose answer goes to `show`. `show` keeps the union in a field, and `join` reads it from there,
 * so `join` does nothing until a union has been shown.
 */
import { reg } from '../core/registry';
import { Component, EditBox, Node } from '../engine';
import type { UnionMemberTemp, UnionTemp } from '../net/records';
import { findRow } from '../player/tables';
import { bind } from '../ui/bind';
import { onTap } from '../ui/common/taps';
import { request } from '../ui/request';
import { write } from '../ui/write';
import { askToJoin } from './askToJoin';
import { showContacts } from './contacts';

/** Looks for a union by its name, and asks it to take the player. */
export class UnionSearchLay extends Component {
  static readonly key = 'unionSearchLay';
  private union: UnionTemp | null = null;
  private readonly ui = bind(this, {
    mingchengEdit: EditBox,
    chaxunBut: Node,
    jieguoLay: Node,
    noListBgSpr: Node,
    jiaruBut: Node,
  });

  override onLoad(): void {
    const { ui } = this;
    ui.jieguoLay.active = false;
    ui.noListBgSpr.active = true;
    const search = () => this.search(ui.mingchengEdit.text);
    onTap(ui.chaxunBut, search);
    ui.mingchengEdit.node.on('entered', search);
    onTap(ui.jiaruBut, () => this.join());
  }

  private search(unionName: string): void {
    if (!unionName) reg.commonUi.createShowTipInfo('请输入商会的名称');
    else if (/\s/.test(unionName)) reg.commonUi.createShowTipInfo('商会名称不能包含空格！');
    else {
      request(reg.pb.M_ID_UNION_SEARCH, { unionName }, ({ union, memberList }) => {
        // The answer may arrive after the screen has been closed, hence `valid`. An answer without
        // a union changes nothing: an earlier result stays in view, and `join` still refers to it.
        if (union && this.valid) this.show(union, memberList);
      });
    }
  }

  show(union: UnionTemp, members: UnionMemberTemp[]): void {
    this.union = union;
    this.ui.jieguoLay.active = true;
    this.ui.noListBgSpr.active = false;
    showContacts(this.node, union);
    write(this.node, {
      nameLab: union.unionName,
      idLab: union.unionId,
      countLab: `${members.length}/${findRow(reg.db.Union, { Lv: union.lv })?.MaxPeopleNum ?? 0}`,
      speedLab: reg.arith.getCostStrUnitNumber(union.totalEarnGold),
    });
  }

  private join(): void {
    // The screen closes only once the request has gone through. A player who already has a union
    // gets a tip from `askToJoin` instead, and the screen stays open.
    if (this.union) askToJoin(this.union.unionId, () => this.valid && this.node.destroy());
  }
}
