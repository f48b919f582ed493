import { itemInputType } from '../core/enums/goods';
import { reg } from '../core/registry';
import { Component, Label, Node } from '../engine';
import type { activityConditionTemp } from '../net/records';
import { activityKind, shownActivities } from '../player/activities';
import { num } from '../player/values';
import { bind, bindUnder } from '../ui/bind';
import { addCommonGoodInfo } from '../ui/common/cells';
import { entriesOf } from '../ui/common/prizes';
import { onTap } from '../ui/common/taps';

const DAYS = [1, 2, 3, 4, 5, 6, 7];

/** A gift for each of the first seven logins. The opening event has taken its place; the gallery still shows it. */
export class ActivityOpenServerLay extends Component {
  static readonly key = 'activityOpenServerLay';
  private readonly ui = bind(this, { leijiLab: Label });

  override onLoad(): void {
    this.updateUiInfo();
  }

  updateUiInfo(): void {
    const records = shownActivities(activityKind.LOGIN_GIFT)[0]?.list ?? [];
    for (const day of DAYS) {
      const record = records.find(({ conditionId }) => dayOf(conditionId) === day);
      if (record) this.showDay(day, record);
    }
    this.ui.leijiLab.text = records.filter(record => record.isGetReward || isDue(record)).length;
  }

  private showDay(day: number, record: activityConditionTemp): void {
    const slot = bindUnder(this.node, `Spr${day}`, Node);
    const cell = bindUnder(slot, 'liSpr', Node);
    const tier = reg.db.ActivityConditionDB[record.conditionId]!;
    const [prize] = entriesOf(tier.reward);
    const talent = reg.db.TalentDB[prize?.typeId ?? 0];
    const claim = () =>
      reg.userMgr.sendActivityGetRewardMsg(tier.activityId, tier.conditionId, tier.reward, cell.worldPosition);
    const explain = () => {
      if (prize) reg.commonUi.createItemUseLay({ goodId: prize.typeId, itemState: itemInputType.ITEM_INFO });
    };
    addCommonGoodInfo({ node: cell, reward: prize, isHaveFrame: true });
    bindUnder(slot, 'nameLab', Label).text = talent?.name ?? '';
    bindUnder(slot, 'gouSpr', Node).active = bindUnder(slot, 'graySpr', Node).active = record.isGetReward;
    const frame = bindUnder(slot, 'kuangSpr', Node);
    const isClaimable = !record.isGetReward && isDue(record);
    if (isClaimable && !frame.active) reg.action.frameBigSmall(frame);
    frame.active = isClaimable;
    onTap(slot, isClaimable ? claim : explain);
  }
}

const dayOf = (conditionId: number) => num(reg.db.ActivityConditionDB[conditionId]?.param3);

const isDue = ({ conditionId, value }: activityConditionTemp) => Math.trunc(num(value)) >= dayOf(conditionId);
