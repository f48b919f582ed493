/*
 * Fills the client's state with a festival under way, without a server. `hold` puts in the three
 * activities, and the player's festival fields and two ranking lists follow. The lists are keyed
 * by the ids that `hold` gives out.
 */
import { reg } from '../core/registry';
import { hold, type SampleActivity, tiersOf } from './sampleActivities';

const LANTERNS = 20;
const BOARD = '苏半夏 江百川 周慕言 顾知行 程野 温以宁 裴景 沈清禾'.split(' ');

/** The lantern night. The player has so many points, and stands somewhere on the boards. */
export function holdFestival(score = 220, ends = 2.4): void {
  const { userMgr } = reg;
  const prize = '100002=300;310002=20;370038=3;300006=1';
  const part = (childType: number, tiers: SampleActivity['tiers']): SampleActivity => ({
    row: { activityType: LANTERNS, childType, unit: '分' },
    ends,
    value: String(score),
    tiers,
  });
  // The order matters: `hold` counts ids from 1001, so these become 1001, 1002 and 1003. The first
  // two are the keys of the ranking lists below, and the first is also `personActivityId`.
  hold([
    part(
      1,
      [1, 2, 3, 10, 50, -1].map(last => ['', last, prize]),
    ),
    part(
      2,
      [1, 5, 20].map(last => ['', last, prize]),
    ),
    part(3, tiersOf('节日积分达到{0}', [100, 300, 600])),
  ]);
  Object.assign(userMgr, { festivalTypeId: LANTERNS, personActivityId: 1001, festivalRed: true, partyOpenCnt: 0 });
  // Assets fall by 280 a place, from 3260 down to 1300 for the eighth.
  const row = (name: string, index: number) => ({
    playerId: index + 2,
    playerName: name,
    headUrl: String(index + 3),
    titleId: 12 - index,
    titleName: '杭州',
    totalAsset: String(3260 - 280 * index),
  });
  const coolTime = reg.time.getServerTime();
  Object.assign(userMgr.rankList, {
    1001: { list: BOARD.map(row), rank: 12, value: '', coolTime },
    1002: {
      list: BOARD.map((name, index) => ({
        ...row(name, index),
        unionId: index + 1,
        unionName: '晨曦',
        masterName: name,
      })),
      rank: 4,
      value: '2420',
      coolTime,
    },
  });
}
