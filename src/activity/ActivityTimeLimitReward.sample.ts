import { activityType } from '../core/enums/home';
import { reg } from '../core/registry';
import type { Node } from '../engine';
import { activityKind, CHOOSE_GIFT } from '../player/activities';
import { ActivityTimeLimitReward } from './ActivityTimeLimitReward';
import { hold, type SampleActivity, tiersOf } from './sampleActivities';

const { TASKS, RECHARGE } = activityKind;

const season: SampleActivity = {
  row: {
    activityType: TASKS,
    activityName: '招募季',
    description: '招募员工，人手越多奖励越好',
    conditionalText1: '累计招募',
    unit: '人',
  },
  value: '126',
  tiers: tiersOf('累计招募{0}人', [50, 100, 200, 500, 1000], 1),
};

const other = (activityName: string, value = '0'): SampleActivity => ({
  row: { activityType: TASKS, activityName },
  value,
  tiers: tiersOf('升级{0}次', [10, 20]),
});

const open = (page: Node, state: number, tab = 0) => page.get(ActivityTimeLimitReward)?.setData(state, tab);

export default (page: Node): void => {
  hold([season, other('练兵场'), other('扩建潮', '12'), other('座驾强化'), other('关卡冲刺', '30')]);
  open(page, activityType.TIME_LIMIT_REWARD);
};

/** It has not begun, and the server counts nothing yet. */
export const announced = (page: Node): void => {
  hold([{ ...season, begins: 0.5, value: '-' }]);
  open(page, activityType.TIME_LIMIT_REWARD);
};

/** What was earned still waits. */
export const ended = (page: Node): void => {
  hold([{ ...season, begins: -3, ends: -0.2, value: '2345678' }]);
  open(page, activityType.TIME_LIMIT_REWARD);
};

const GIFTS = [
  ['地产大礼', '310002=60;300002=10;300001=2;300005=5;100002=50'],
  ['伯乐大礼', '370004=20;370001=20;370002=5;370016=5;370038=5;100002=50'],
  ['座驾大礼', '370032=60;370057=3;370062=1;100002=50'],
  ['投资大礼', '310001=10;320001=10;370038=5;300006=1;100002=50'],
] as const;

function choose(page: Node, taken: boolean): void {
  const group = (price: number, isTaken: boolean) =>
    GIFTS.map(([title, reward]): SampleActivity['tiers'][number] => [title, price, reward, isTaken]);
  hold([
    {
      row: {
        activityType: RECHARGE,
        childType: CHOOSE_GIFT,
        activityName: '自选豪礼',
        description: '充值达到金额，四份礼包任选一份',
        conditionalText1: '累计充值',
        unit: '元',
      },
      value: '150',
      tiers: [...group(100, taken), ...group(300, false)],
    },
    { row: { activityType: RECHARGE, activityName: '累计充值' }, value: '150', tiers: tiersOf('充值{0}元', [30, 98]) },
  ]);
  reg.userMgr.chooseGiftActivityId = 1001;
  open(page, activityType.TIME_LIMIT_RECHARGE);
}

/** One of four. */
export const gifts = (page: Node): void => choose(page, false);

/** One is taken; the next four ask for more. */
export const nextGifts = (page: Node): void => choose(page, true);
