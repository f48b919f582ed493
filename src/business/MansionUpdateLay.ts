import { reg } from '../core/registry';
import type { PrizeEntry } from '../data/DbGoods';
import type { MansionUpdate } from '../data/rows';
import { Button, Component, Label, Node, Sprite } from '../engine';
import type { Changed } from '../player/screens';
import { num } from '../player/values';
import { bind } from '../ui/bind';
import { entriesOf } from '../ui/common/prizes';
import { onTap } from '../ui/common/taps';
import { request } from '../ui/request';
import { showMansion } from '../ui/widgets/mansion';
import { canPay, showCost } from '../ui/widgets/prices';
import { enableButton } from '../ui/widgets/states';

declare module '../core/registry' {
  interface Screens {
    mansionUpdateLay: MansionUpdateLay;
  }
}

const FIREWORKS = { path: 'ui039/ui039', scale: 2, pos: { x: 0, y: 100 } };

/** The player's own house: what a tap on it earns, and its next level. */
export class MansionUpdateLay extends Component {
  static readonly key = 'mansionUpdateLay';
  private prices: PrizeEntry[] = [];
  private readonly ui = bind(this, {
    mansionSpr: Node,
    1: Sprite,
    2: Sprite,
    3: Sprite,
    levelLab: Label,
    arrowSpr: Node,
    nextLevelLab: Label,
    tapLab: Label,
    autoLine: Node,
    autoLab: Label,
    tipLab: Label,
    bonusLab: Label,
    updateLay: Node,
    goldCost: Node,
    itemCost: Node,
    completeLay: Node,
    shengjiBut: Button,
  });

  override onLoad(): void {
    const { audioMgr } = reg;
    audioMgr.playSFX(audioMgr.SOUND_PATH_HOUSE);
    onTap(this.ui.shengjiBut.node, () => this.upgrade());
    this.updateUiInfo();
  }

  updateAttriUiInfo({ mansionLevel }: Changed): void {
    if (mansionLevel) this.updateUiInfo();
  }

  /** The gold grows. */
  loopUpdate(): void {
    this.updateUiInfo();
  }

  updateUiInfo(): void {
    const { db, userMgr } = reg;
    const row = db.MansionUpdateDB[userMgr.mansionLevel];
    const next = db.MansionUpdateDB[userMgr.mansionLevel + 1];
    if (!row) return;
    this.showLevel(row, next);
    this.showEarnings(row, next);
    this.showPrices(row);
  }

  private showLevel({ level }: MansionUpdate, next?: MansionUpdate): void {
    const { ui } = this;
    showMansion([ui[1], ui[2], ui[3]], level);
    ui.levelLab.text = `LV.${level}`;
    ui.nextLevelLab.text = `LV.${level + 1}`;
    for (const node of [ui.arrowSpr, ui.nextLevelLab.node, ui.updateLay]) node.active = next !== undefined;
    ui.completeLay.active = !next;
    enableButton(ui.shengjiBut, next !== undefined, '已达到最高等级');
  }

  private showEarnings(row: MansionUpdate, next?: MansionUpdate): void {
    const { ui } = this;
    const { db, lang } = reg;
    const gold = ({ addGoldSpeed }: MansionUpdate) => reg.arith.getCostStrUnitNumber(addGoldSpeed);
    const bonus = ({ addGoldAddition }: MansionUpdate) => `${addGoldAddition / 10}%`;
    ui.tapLab.text = next ? lang.get('Common_gold1', gold(row), gold(next)) : lang.get('Common_gold', gold(row));
    ui.bonusLab.text = next ? lang.get('HZ_mansionLay_jiachengLab_Lab', bonus(row), bonus(next)) : bonus(row);
    ui.autoLab.text = next
      ? lang.get('HZ_mansionLay_dianjiLab_Lab1', row.autoClickTimes, next.autoClickTimes)
      : lang.get('HZ_mansionLay_dianjiLab_Lab', row.autoClickTimes);
    const hasHelp = row.level >= num(db.HOUSE_AUTOCLICK_GRADE);
    ui.autoLine.active = hasHelp;
    ui.tipLab.node.active = !hasHelp;
    ui.tipLab.text = lang.get('HZ_mansionLay_tips', db.HOUSE_AUTOCLICK_GRADE);
  }

  private showPrices({ consume }: MansionUpdate): void {
    const { goods } = reg;
    this.prices = entriesOf(consume);
    const gold = this.prices.find(({ typeId }) => typeId === goods.PRIZE_GOLD_ID);
    const item = this.prices.find(price => price !== gold);
    for (const [cost, price] of [[this.ui.goldCost, gold] as const, [this.ui.itemCost, item] as const]) {
      cost.active = price !== undefined;
      if (price) showCost(cost, price);
    }
  }

  private upgrade(): void {
    if (!canPay(...this.prices)) return;
    request(reg.pb.M_ID_HOUSE_LEVEL_UP, null, ({ mansionLevel }) => {
      reg.userMgr.initSyncPlayerOtherData({ mansionLevel });
      reg.ui.main?.setMainsionEffect();
      reg.fun.addNodeAndCreateSpineAction({ node: this.ui.mansionSpr, ...FIREWORKS });
    });
  }
}
