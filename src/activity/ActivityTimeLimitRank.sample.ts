import { DAY } from '../core/CommonTime';
import { reg } from '../core/registry';
import { activityKind, PERSONAL_BOARD, UNION_BOARD } from '../player/activities';
import { hold, type SampleActivity } from './sampleActivities';

const race = (
  activityName: string,
  description: string,
  picture: number,
  childType: number,
  [begins, ends]: [number, number],
): SampleActivity => ({
  row: { activityType: activityKind.RANK_RACE, activityName, description, childType, pic: `race_${picture}` },
  begins,
  ends,
  tiers: [['', 1, '100002=100']],
});

export default (): void => {
  hold([
    race('赚速大赛', '比一比谁的赚钱速度涨得快，翻倍卡等临时加成不算', 1, PERSONAL_BOARD, [-1, 2.4]),
    race('商会争霸', '商会成员一起提升赚钱速度', 2, UNION_BOARD, [0.3, 4]),
    race('名师大赛', '比一比谁给人才升级升得勤', 3, PERSONAL_BOARD, [-4, -0.2]),
  ]);
  const coolTime = reg.time.getServerTime() + DAY;
  Object.assign(reg.userMgr.rankList, {
    1001: { list: [], rank: 12, value: '', coolTime },
    1003: { list: [], rank: 250, value: '', coolTime },
  });
};
