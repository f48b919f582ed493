import { systemOpenId } from '../core/enums/home';
import { reg } from '../core/registry';
import type { PrizeEntry } from '../data/DbGoods';
import { Button, Component, Label, Node } from '../engine';
import type { buildingTemp } from '../net/records';
import { levelRow } from '../player/tables';
import { bind } from '../ui/bind';
import { entriesOf } from '../ui/common/prizes';
import { onTap } from '../ui/common/taps';
import { request } from '../ui/request';
import { canPay, showCost } from '../ui/widgets/prices';
import { showCondition } from '../ui/widgets/states';
import type { StaffOrders } from './StaffOrders';

const SPARKS = { path: 'rencai/UItubiaotexiao9', actionName: 'UItubiaotexiao9', timeScale: 0.5 };

/** The next level: what it brings, the staff it takes and its price. */
export class UpgradeCard extends Component {
  private buildingId = 0;
  private price: PrizeEntry | undefined;
  private isStaffed = false;
  private orders!: StaffOrders;
  private readonly ui = bind(this, {
    nowLab: Label,
    nextLab: Label,
    staffCondition: Node,
    levelCost: Node,
    managerHintLab: Label,
    shengjiBut: Button,
  });

  override onLoad(): void {
    onTap(this.ui.shengjiBut.node, () => this.upgrade());
  }

  /** Staff counts as soon as it is hired, as it does below. */
  show({ buildingId, level }: buildingTemp, orders: StaffOrders): void {
    const { ui } = this;
    const { config, lang, userMgr } = reg;
    const row = levelRow(buildingId, level);
    const next = levelRow(buildingId, level + 1);
    if (!row || !next) return;
    this.buildingId = buildingId;
    this.orders = orders;
    this.price = entriesOf(row.consume)[0];
    ui.nowLab.text = lang.get('JZ_gold_double', row.productionAddition);
    ui.nextLab.text = lang.get('JZ_gold_double', next.productionAddition);
    this.isStaffed = orders.staffNum >= row.needStaffCount;
    showCondition(ui.staffCondition, this.isStaffed, lang.get('JZ_need_employee_count', row.needStaffCount));
    if (this.price) showCost(ui.levelCost, this.price);
    ui.managerHintLab.node.active = !config.isBanShu && !userMgr.getSystemIsOpenById(systemOpenId.SYSTEM_MANAGER);
  }

  /**
   * Whether there is enough staff is for the server to say, once it knows of everybody; whoever lacks it is sold no
   * bricks before.
   */
  private upgrade(): void {
    if (this.isStaffed && this.price && !canPay(this.price)) return;
    this.orders.sendStaffMsg(true);
    request(reg.pb.M_ID_UPDATE_BUILD, { buildingId: this.buildingId }, ({ building }) => {
      if (!building) return;
      reg.userMgr.updateBuildByMsg({ building });
      reg.commonUi.createBuildUpdateLay(building);
      reg.fun.addNodeAndCreateSpineAction({ node: this.ui.nextLab.node, ...SPARKS });
    });
  }
}
