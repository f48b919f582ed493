import { systemGoToId } from '../core/enums/home';
import { refresh } from '../core/refresh';
import { reg } from '../core/registry';
import type { PrizeEntry } from '../data/DbGoods';
import { Button, Component, Label, Node } from '../engine';
import type { buildingTemp } from '../net/records';
import { num } from '../player/values';
import { bind } from '../ui/bind';
import { entriesOf } from '../ui/common/prizes';
import { onTap } from '../ui/common/taps';
import { request } from '../ui/request';
import { canPay } from '../ui/widgets/prices';
import { enableButton, showCondition } from '../ui/widgets/states';

/** An empty plot: what it asks for before something can be built on it. */
export class LockedFace extends Component {
  private buildingId = 0;
  private price: PrizeEntry | undefined;
  private readonly ui = bind(this, {
    speedCondition: Node,
    missionCondition: Node,
    missionBut: Button,
    priceCondition: Node,
    priceLab: Label,
    jianzaoBut: Button,
  });

  override onLoad(): void {
    onTap(this.ui.missionBut.node, () => this.goToMissions());
    onTap(this.ui.jianzaoBut.node, () => this.build());
  }

  show({ buildingId }: buildingTemp): void {
    const { ui } = this;
    const { arith, db, userMgr } = reg;
    const { goldSpeed, companyCount, consume } = db.BuildBaseDB[buildingId]!;
    this.buildingId = buildingId;
    this.price = entriesOf(consume)[0];

    const isFast = arith.isBigSame(userMgr.goldSpeed, goldSpeed);
    const speed = arith.getCostStrUnitNumber(goldSpeed);
    showCondition(ui.speedCondition, isFast, speed);

    const isCleared = num(userMgr.missionPassId) >= companyCount;
    ui.missionCondition.active = companyCount > 0;
    ui.missionBut.node.active = !isCleared;
    const mission = userMgr.getStateMissionDataByID(companyCount - 1)?.name;
    showCondition(ui.missionCondition, isCleared, mission);

    ui.priceCondition.active = this.price !== undefined;
    if (this.price) this.showPrice(this.price);
    enableButton(ui.jianzaoBut, isFast && isCleared, isFast ? `请先通关${mission}` : `多招员工，产金速度达到${speed}`);
  }

  /** It never disables the button: whoever lacks it is shown where to get it. */
  private showPrice({ typeId, count }: PrizeEntry): void {
    const { arith, goods, lang, userMgr } = reg;
    const isEnough = arith.isBigSame(userMgr.getItemNumByType(typeId), count);
    const isGold = typeId === goods.PRIZE_GOLD_ID;
    this.ui.priceLab.text = lang.get(
      isGold ? 'JZ_jianzhuLay_lockStrLay_xiaohaojinbiLab' : 'JZ_jianzhuLay_lockStrLay_xiaohaozuanshiLab',
    );
    showCondition(this.ui.priceCondition, isEnough, arith.getCostStrUnitNumber(count));
  }

  private build(): void {
    if (this.price && !canPay(this.price)) return;
    request(reg.pb.M_ID_UNLOCK_BUILD, { buildingId: this.buildingId }, reply => {
      reg.userMgr.updateBuildByMsg(reply);
      if (this.buildingId === num(reg.db.UNLOCK_SPACE_BUILD_ID)) refresh('main', 'openSecMap');
      reg.ui.buildingLay?.node.destroy();
    });
  }

  private goToMissions(): void {
    reg.ui.buildingLay?.node.destroy();
    reg.fun.goToLayById(systemGoToId.MISSION);
  }
}
