import { activityKind } from '../player/activities';
import { hold, tiersOf } from './sampleActivities';

export default (): void =>
  hold([
    {
      row: {
        activityType: activityKind.UNION_DRIVE,
        activityName: '商会福利',
        description: '商会里充值的人越多，人人的奖励越好',
        conditionalText1: '充值人数',
        unit: '人',
      },
      value: '12',
      tiers: tiersOf('充值人数达到{0}人', [5, 10, 20, 30], 1),
    },
  ]);
