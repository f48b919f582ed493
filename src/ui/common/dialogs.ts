import { reg } from '../../core/registry';
import { DialogLay, type DialogOptions } from '../DialogLay';
import { RewardLay } from '../RewardLay';
import { RuleLay } from '../RuleLay';
import { announce } from './announcements';
import { getGameRootNode } from './layers';
import { createLay } from './opener';

/** A question with one or two buttons, or with rewards. Dialogs stack, but none is asked twice at the same time. */
export function createDialogInfo(options: DialogOptions): void {
  takeBackDialog(options);
  if (options.reward) {
    createLay(
      'prefabs/CommonReward',
      'rewardLay',
      'rewardLay',
      null,
      node => node.get(RewardLay)?.setData(options),
      true,
    );
  } else {
    createLay('prefabs/Dialog', 'dialogLay', 'dialogLay', null, node => node.get(DialogLay)?.setData(options), true);
  }
}

/** The same once the player has nothing else before him, if it still holds then. Of one title only the latest waits. */
export const announceDialog = (options: DialogOptions, isOpen = () => true): void =>
  announce(`dialogLay ${options.title}`, () => isOpen() && createDialogInfo(options));

/** What it asks has settled itself. */
export function takeBackDialog(options: DialogOptions): void {
  for (const node of getGameRootNode()?.children ?? []) if (node.get(DialogLay)?.asks(options)) node.destroy();
}

/** Explains a feature, by a row of the rule table or a text. */
export function createRuleLay(rule: number | string): void {
  const content = typeof rule === 'number' ? reg.db.SystemRuleDB[rule]?.desc : rule;
  if (!content) return;
  const options = { title: reg.lang.get('JZ_rule'), content };
  createLay('prefabs/Rule', 'ruleLay', 'ruleLay', null, node => node.get(RuleLay)?.setData(options), true);
}

/** Says that something is lacking and offers the way to where it can be had. */
export function createLackLay(goodsId: number): void {
  const row = reg.db.GetGoodDB[goodsId];
  if (!row) {
    console.log('没有缺少提示！');
    return;
  }
  createDialogInfo({
    title: '提示',
    content: `<color=#e23a00>${row.goodName}<color=#072e4d>数量不足，是否要</color>${row.describe1}<color=#e23a00>${row.goodName}</color>？`,
    rightData: { name: '前往', fun: () => void reg.fun.goToLayById(row.getWay1) },
    leftData: { name: '取消' },
  });
}
