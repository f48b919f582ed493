import { hold } from '../../src/activity/sampleActivities';
import { activityKind } from '../../src/player/activities';

const GIFTS = ['100002=50', '310002=20', '500003=1', '370004=10', '300006=1', '370038=10', '400005=1'];

/** The third day: two gifts are taken. */
export default (): void =>
  hold([
    {
      row: { activityType: activityKind.LOGIN_GIFT },
      value: '3',
      tiers: GIFTS.map((gift, index) => [`第${index + 1}天`, index + 1, gift, index < 2]),
    },
  ]);
