import { systemGoToId } from '../core/enums/home';
import { reg } from '../core/registry';
import { Button, Label, Node, RichText } from '../engine';
import type { activityConditionTemp } from '../net/records';
import { activityKind, GIFT_CHOICE, isRunning, shownActivities } from '../player/activities';
import { num } from '../player/values';
import { bind, bindUnder } from '../ui/bind';
import { addCommonGoodInfo } from '../ui/common/cells';
import { ShownPanel } from '../ui/common/keys';
import { entriesOf } from '../ui/common/prizes';
import { onTap, spareFingerOnTop } from '../ui/common/taps';
import { enableButton } from '../ui/widgets/states';

declare module '../core/registry' {
  interface Screens {
    chooseGiftLay: ChooseGiftLay;
  }
}

const NOTHING = -1;

/** Where the player stands among groups of four gifts, of each of which he takes one. */
export function choiceOf(gifts: activityConditionTemp[]) {
  const groups = Math.ceil(gifts.length / GIFT_CHOICE);
  const open = gifts.findIndex(({ isGetReward }) => !isGetReward);
  const first = open < 0 ? GIFT_CHOICE * (groups - 1) : open;
  const claimed = open < 0 ? groups : Math.ceil(first / GIFT_CHOICE);
  const recharged = Math.trunc(num(gifts[0]?.value));
  const priceOf = ({ conditionId }: activityConditionTemp) => num(reg.db.ActivityConditionDB[conditionId]?.param3);
  const short = gifts.findIndex((gift, index) => index >= first && priceOf(gift) > recharged);
  const left = Math.ceil((short < 0 ? gifts.length : short) / GIFT_CHOICE) - claimed;
  return { shown: gifts.slice(first, first + GIFT_CHOICE), recharged, left, claimed, groups };
}

/** The panel of the activity window where one of four gifts is chosen. */
export class ChooseGiftLay extends ShownPanel {
  static readonly key = 'chooseGiftLay';
  private selected = NOTHING;
  private shown: activityConditionTemp[] = [];
  private readonly ui = bind(this, {
    cell1: Node,
    cell2: Node,
    cell3: Node,
    cell4: Node,
    claimBut: Node,
    gotoChargeBut: Button,
    tipsText: RichText,
  });

  override onLoad(): void {
    const { ui } = this;
    for (const [index, cell] of this.cells.entries()) onTap(cell, () => this.select(index));
    onTap(ui.claimBut, () => this.claim());
    onTap(ui.gotoChargeBut.node, () => reg.fun.goToLayById(systemGoToId.SHOP_DIAMOND));
    this.select(NOTHING);
  }

  override onEnable(): void {
    super.onEnable();
    this.updateUiInfo();
  }

  updateUiInfo(): void {
    const { ui } = this;
    const { activitys, chooseGiftActivityId } = reg.userMgr;
    const gifts = activitys?.[chooseGiftActivityId] ?? [];
    if (!gifts.length) return;
    const { shown, recharged, left, claimed, groups } = choiceOf(gifts);
    this.shown = shown;
    for (const [index, cell] of this.cells.entries()) fillGift(cell, shown[index]);
    const green = (text: string | number) => `<color=#75AB3E>${text}</color>`;
    ui.tipsText.text = `<color=#C45A34>已充值${green(recharged)}元，还可以领取${green(left)}次，已领取${green(`${claimed}/${groups}`)}</color>`;
    ui.claimBut.active = left > 0;
    ui.gotoChargeBut.node.active = left <= 0 && claimed < groups;
    const choice = shownActivities(activityKind.RECHARGE).find(entry => entry.activityId === chooseGiftActivityId);
    // After its end gifts are only handed out.
    enableButton(ui.gotoChargeBut, choice !== undefined && isRunning(choice), '活动时间已结束');
  }

  private get cells(): Node[] {
    const { cell1, cell2, cell3, cell4 } = this.ui;
    return [cell1, cell2, cell3, cell4];
  }

  private select(chosen: number): void {
    this.selected = chosen;
    for (const [index, cell] of this.cells.entries()) bindUnder(cell, 'selected', Node).active = index === chosen;
  }

  private claim(): void {
    const gift = this.shown[this.selected];
    const tier = reg.db.ActivityConditionDB[gift?.conditionId ?? 0];
    if (!tier) {
      reg.commonUi.createShowTipInfo('请先选择礼包');
      return;
    }
    const { userMgr } = reg;
    const { worldPosition } = this.ui.claimBut;
    const { chooseGiftActivityId: choice } = userMgr;
    // The next four stand there at once, one of them chosen by the place of the last.
    userMgr.sendActivityGetRewardMsg(choice, tier.conditionId, tier.reward, worldPosition, spareFingerOnTop);
  }
}

function fillGift(cell: Node, gift: activityConditionTemp | undefined): void {
  const tier = reg.db.ActivityConditionDB[gift?.conditionId ?? 0];
  cell.active = tier !== undefined;
  if (!tier) return;
  bindUnder(cell, 'title', Label).text = tier.titie;
  const prizes = entriesOf(tier.reward);
  const slots = ['items1', 'items2'].flatMap(name => bindUnder(cell, name, Node).children);
  for (const [index, node] of slots.entries()) {
    const reward = prizes[index];
    node.active = reward !== undefined;
    // A tap on the goods chooses the gift, too.
    if (reward) addCommonGoodInfo({ node, reward, isHaveFrame: true });
  }
}
