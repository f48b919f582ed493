import { reg } from '../../core/registry';
import type { Activity, ActivityCondition } from '../../data/rows';
import { Button, Component, Label, Node, RichText, ScrollView, Sprite } from '../../engine';
import type { activityConditionTemp } from '../../net/records';
import { activities, activityKind, isShown } from '../../player/activities';
import { num } from '../../player/values';
import { bind, bindUnder } from '../../ui/bind';
import { entriesOf } from '../../ui/common/prizes';
import type { Told } from '../../ui/common/setups';
import { onTap } from '../../ui/common/taps';
import { ResMgr } from '../../ui/ResMgr';
import { PrizeSlots } from '../../ui/widgets/PrizeSlots';
import { enableButton, toneButton } from '../../ui/widgets/states';
import { setButSelect } from '../../ui/widgets/Tabs';

declare module '../../core/registry' {
  interface Screens {
    activityRechargeRewardLay: ActivityRechargeRewardLay;
  }
}

const LAST = 10;
const PICTURES = 'myGui/chongzhi/';
/** Tabs beside one another in the strip. */
const IN_VIEW = 4;

/** What paying brings, from one VIP level to the next. */
export class ActivityRechargeRewardLay extends Component implements Told<'ActivityRechargeRewardLay'> {
  static readonly key = 'activityRechargeRewardLay';
  private tier: number | null = null;
  private readonly ui = bind(this, {
    tiers: ScrollView,
    leftBtn: Node,
    rightBtn: Node,
    renSpr: Sprite,
    cheSpr: Sprite,
    vipSpr: Sprite,
    progressSpr: Node,
    leijiRit: RichText,
    itemBg: Sprite,
    items: PrizeSlots,
    lingquBut: Button,
  });

  /** From the opener, also while it is open. The tab may be out of sight by then. */
  setData(tier: number | null): void {
    this.tier = tier ?? this.tier;
    if (!this.loaded) return;
    this.updateUiInfo();
    this.scrollToTier();
  }

  override onLoad(): void {
    const { leftBtn, rightBtn, tiers } = this.ui;
    onTap(leftBtn, () => tiers.scrollToLeft(0.2));
    onTap(rightBtn, () => tiers.scrollToRight(0.2));
    for (let tier = 0; tier <= LAST; tier++) onTap(this.tabOf(tier), () => this.choose(tier));
    this.updateUiInfo();
    this.scheduleOnce(() => this.scrollToTier());
  }

  private choose(tier: number): void {
    this.tier = tier;
    this.updateUiInfo();
  }

  /** After each change of an activity. */
  updateUiInfo(): void {
    const records = this.records;
    const next = records.findIndex(record => !record.isGetReward);
    this.tier ??= next < 0 ? Math.max(0, records.length - 1) : next;
    for (let tier = 0; tier <= LAST; tier++) this.showTab(tier, records[tier]);
    const record = records[this.tier];
    const condition = reg.db.ActivityConditionDB?.[record?.conditionId ?? 0];
    if (record && condition) this.showTier(this.tier, record, condition);
  }

  /** The chosen one has a neighbour at its left, as far as the strip goes. */
  private scrollToTier(): void {
    const share = (num(this.tier) - 1) / (LAST + 1 - IN_VIEW);
    this.ui.tiers.scrollToPercentHorizontal(Math.min(1, Math.max(0, share)), 0.1);
  }

  private get activity(): Activity | undefined {
    return activities(activityKind.VIP_TIERS).find(isShown);
  }

  private get records(): activityConditionTemp[] {
    const list = reg.userMgr.activitys?.[this.activity?.activityId ?? 0] ?? [];
    return [...list].sort(reg.sort.activitySort);
  }

  private tabOf(tier: number): Node {
    return bindUnder(this.node, `tier${tier}`, Node);
  }

  private showTab(tier: number, record?: activityConditionTemp): void {
    const isChosen = tier === this.tier;
    const tab = this.tabOf(tier);
    setButSelect(tab.get(Sprite), isChosen);
    ResMgr.loadSpf(`${PICTURES}sz_VIP${tier}${isChosen ? '_dw' : ''}`, bindUnder(tab, 'spr', Sprite));
    bindUnder(tab, 'redSpr', Node).active = record !== undefined && !record.isGetReward && isReached(record);
  }

  private showTier(tier: number, record: activityConditionTemp, { reward }: ActivityCondition): void {
    const { ui } = this;
    const [talent, vehicle, ...items] = entriesOf(reward);
    ResMgr.changeSpf(`myGui/singleVip/vip_${tier}`, ui.vipSpr);
    ui.renSpr.node.active = talent !== undefined;
    ui.cheSpr.node.active = vehicle?.bigType === reg.goods.ITEM_BIG_TYPE_VEHICLE;
    if (talent) ResMgr.changeSpf(`myGui/singleTalent1/${talent.typeId}`, ui.renSpr);
    onTap(ui.renSpr.node, talent ? () => reg.commonUi.createShowTalentInfo(talent.typeId) : null);
    if (vehicle) {
      const { typeId } = vehicle;
      ResMgr.changeSpf(`${ResMgr.vehicleFrontPath}${reg.db.VehicleDB[typeId]?.pic}`, ui.cheSpr);
      const itemState = reg.enum.itemInputType.ITEM_INFO;
      onTap(ui.cheSpr.node, () => reg.commonUi.createItemUseLay({ goodId: typeId, itemState }));
    }
    ResMgr.loadSpf(`${PICTURES}vip_ewaizi_${tier < 3 ? 1 : tier < LAST ? 2 : 3}`, ui.itemBg);
    ui.items.show(items, Boolean(record.isGetReward));
    const progress = progressText(tier, record);
    ui.progressSpr.active = progress !== '';
    ui.leijiRit.text = progress;
    this.showButton(record, reward);
  }

  private showButton(record: activityConditionTemp, reward: string): void {
    const { lingquBut } = this.ui;
    const isTaken = Boolean(record.isGetReward);
    const isDue = isReached(record);
    lingquBut.node.active = isTaken || isDue || reg.config.canPay;
    bindUnder(lingquBut.node, 'lab', Label).text = isTaken ? '已领取' : isDue ? '领　取' : '去充值';
    bindUnder(lingquBut.node, 'redSpr', Node).active = isDue && !isTaken;
    enableButton(lingquBut, !isTaken, '奖励已领取');
    toneButton(lingquBut, isDue ? 'green' : 'gold');
    onTap(lingquBut.node, () => {
      if (isDue) this.claim(record, reward);
      else reg.fun.goToLayById(reg.enum.systemGoToId.SHOP_DIAMOND);
    });
  }

  private claim({ conditionId }: activityConditionTemp, reward: string): void {
    const { activity, tier } = this;
    if (!activity) return;
    const { worldPosition } = this.ui.lingquBut.node;
    reg.userMgr.sendActivityGetRewardMsg(activity.activityId, conditionId, reward, worldPosition, isClaimed => {
      if (!isClaimed || !this.valid || tier === null || tier === LAST) return;
      this.setData(tier + 1);
    });
  }
}

const targetOf = ({ conditionId }: activityConditionTemp): number =>
  Math.trunc(num(reg.db.ActivityConditionDB[conditionId]?.param3));

const isReached = (record: activityConditionTemp): boolean => Math.trunc(num(record.value)) >= targetOf(record);

function progressText(tier: number, record: activityConditionTemp): string {
  if (!tier) return `<color=#FFFFFF>您当前已累计充值<color=#0FFFFF>${record.value}<color=#FFFFFF>元`;
  if (isReached(record)) return '';
  const missing = targetOf(record) - Math.trunc(num(record.value));
  return [
    '<color=#FFFFFF>距离</color>',
    `<color=#00FF00>VIP${tier}</color>`,
    '<color=#FFFFFF>还需充值</color>',
    `<color=#FF6A5E>${missing}元</color>`,
  ].join('');
}
