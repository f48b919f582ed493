import { identityAddType } from '../core/enums/town';
import { reg } from '../core/registry';
import { Button, Component, Label, scaleTo, sequence, Toggle } from '../engine';
import { bind } from '../ui/bind';
import { onTap } from '../ui/common/taps';
import { color } from '../ui/kit/look';
import type { StaffOrders } from './StaffOrders';

const { ZHAOMU } = identityAddType;
const TEN = 10;

/** Hires staff: one a tap, or ten for players of some standing. */
export class StaffCard extends Component {
  onHired: (() => void) | null = null;
  private orders!: StaffOrders;
  private readonly ui = bind(this, {
    staffLab: Label,
    staffPriceLab: Label,
    zhaomuBut: Button,
    selectLianTog: Toggle,
    tenCoverBut: Button,
  });

  override onLoad(): void {
    const { selectLianTog, tenCoverBut, zhaomuBut } = this.ui;
    selectLianTog.checked = reg.userMgr.buildIsMultiZhao;
    selectLianTog.node.on('toggle', () => this.show(this.orders));
    onTap(tenCoverBut.node, () => this.tellWhoHiresTen());
    onTap(zhaomuBut.node, () => this.hire());
    // A building that stands already has shown the price of one by now: it loads first.
    if (this.orders) this.show(this.orders);
  }

  /** The price is that of the next tap, which may hire ten. */
  show(orders: StaffOrders): void {
    const { staffLab, staffPriceLab, tenCoverBut } = this.ui;
    this.orders = orders;
    staffLab.text = orders.staffNum;
    staffPriceLab.text = reg.arith.getCostStrUnitNumber(orders.next(this.wanted).curCost);
    staffPriceLab.node.color = orders.isPayable ? color.text.onLight : color.bad.onLight;
    tenCoverBut.node.active = !this.isCanUp;
  }

  /** The new staff has arrived. */
  pulse(): void {
    const { node } = this.ui.staffLab;
    node.stopActions();
    node.run(sequence(scaleTo(0.1, 1.3), scaleTo(0.1, 1)));
  }

  private get isCanUp(): boolean {
    const { db, userMgr } = reg;
    return userMgr.isCanAddByIdentityType(db.StatusDB[userMgr.identityId], ZHAOMU);
  }

  private get wanted(): number {
    return this.ui.selectLianTog.checked && this.isCanUp ? TEN : 1;
  }

  private hire(): void {
    const { audioMgr, userMgr } = reg;
    userMgr.buildIsMultiZhao = this.ui.selectLianTog.checked;
    if (!this.orders.add(this.wanted)) return;
    this.show(this.orders);
    audioMgr.playSFX(audioMgr.SOUND_PATH_BUILD_STAFF);
    this.onHired?.();
  }

  private tellWhoHiresTen(): void {
    const { commonUi, lang, userMgr } = reg;
    const identity = userMgr.getPlayerIdentityName(userMgr.getFirstOpenByIdentityType(ZHAOMU));
    commonUi.createShowTipInfo(lang.get('JZ_open_ten_invite', identity));
  }
}
