/*
 * Builds made-up rankings, a finished race and past champions from a fixed list of eight people,
 * so screens can be filled without a server's answer. `players` and `unions` return plain rows
 * that `hold` can file under `reg.userMgr`, and `champions` reshapes the rows of `players`, one
 * week apart. `race` returns its record and also writes its conditions to `reg.db`, where they
 * stay after the call. Times are counted from `reg.time`, which must therefore be ready before
 * `hold`, `race` or `champions` is called.
 */
import { DAY, HOUR } from '../core/CommonTime';
import { reg } from '../core/registry';
import type { FameTemp } from '../net/records';
import type { Race } from '../ui/openers/ranks';
import type { Ranked } from './rankedRow';

/** Boards for the pictures of the screens that show them. */

const PEOPLE: [name: string, head: number, union: string, city: string][] = [
  ['早起的阿福', 10, '早市', '黄铜镇'],
  ['豆浆不加糖', 7, '', '石磨市'],
  ['数钱数到困', 24, '算盘', '暖炉市'],
  ['下午茶公爵', 6, '三点钟', '荷灯市'],
  ['铜铃铛', 18, '早市', '铜铃山市'],
  ['码头小霸王', 40, '算盘', '旧码头市'],
  ['迷路的邮差', 19, '夜航船', '芦苇湾市'],
  ['听雨的裁缝', 14, '', '温泉市'],
];

/**
 * Totals fall with the place: a `best` of 300 gives 300, 225, 180 and 150 to the first four. Ids
 * start at 2.
 */
export const players = (best: number): Ranked[] =>
  PEOPLE.map(([playerName, head, unionName, city], index) => ({
    playerId: index + 2,
    playerName,
    headUrl: String(head),
    titleId: 12 - index,
    titleName: city,
    unionName,
    city,
    serverId: 1 + (index % 2),
    totalAsset: String(Math.floor(best / (1 + index / 3))),
  }));

/**
 * Each union takes its master from `PEOPLE` by index, so a ninth name here would throw. `exp`
 * halves from row to row, from 900,000 down to 28,125.
 */
export const unions = (): Ranked[] =>
  ['早市', '算盘', '三点钟', '夜航船', '长廊', '暖炉'].map((unionName, index) => ({
    unionId: index + 1,
    unionName,
    masterName: PEOPLE[index]![0],
    exp: 900_000 >> index,
    experience: 900_000 >> index,
    currentPeopleCount: 30 - index,
    totalEarnMoney: String(4e10 >> index),
    totalAsset: String(Math.floor(2.5e9 / (1 + index))),
    serverId: 1,
  }));

/** Puts a board into the player's hands, fresh from the server. */
export function hold(boards: 'rankList' | 'crossRankList', type: number, list: Ranked[], rank = 56, value = ''): void {
  // Replaces whatever was held for this type.
  reg.userMgr[boards][type] = { list, rank, value, coolTime: reg.time.getServerTime() + DAY };
}

/** A race that ended an hour ago, and whose prizes wait. */
export function race(
  activityId: number,
  childType: number,
  tiers: [type: number, first: number, last: number][],
): Race {
  const now = reg.time.getServerTime();
  const prizes = ['100002=2000;370001=10;310002=5;310001=5', '100002=1200;370001=6;310002=3', '100002=800;370001=4'];
  // The whole table is replaced, so the conditions of a race made earlier are gone.
  reg.db.ActivityConditionDB = Object.fromEntries(
    tiers.map(([type, param2, param3], index) => {
      // Activity 7 gets 70, 71, 72; an eleventh tier would run into the ids of activity 8.
      const conditionId = 10 * activityId + index;
      // Tiers beyond the third share the last prize.
      const reward = prizes[Math.min(index, prizes.length - 1)]!;
      return [conditionId, { conditionId, activityId, type, titie: '', reward, param1: '', param2, param3 }];
    }),
  );
  // The single entry points at the first tier by the same formula, so `tiers` must not be empty.
  return {
    activityId,
    list: [{ conditionId: 10 * activityId, value: '152000000', isGetReward: false, startTime: null }],
    static: {
      activityId,
      activityType: 4,
      childType,
      activityName: childType === 2 ? '商会赚钱大赛' : '赚钱大赛',
      description: '',
      rewardDesc: '',
      conditionalText: '',
      conditionalText1: '赚钱速度',
      conditionalText2: '赚钱速度',
      beginShowTime: now - DAY,
      beginTime: now - DAY,
      endTime: now - HOUR,
      endShowTime: now + DAY,
      icon: '',
      pic: '',
      unit: '金/秒',
      getWay: 0,
    },
  };
}

/** Of one hall, the latest first. */
export const champions = (): FameTemp[] =>
  players(3.5e8).map((player, week) => ({
    playerId: player.playerId ?? 0,
    playerName: player.playerName ?? '',
    headUrl: player.headUrl ?? null,
    totalAsset: null,
    titleId: player.titleId ?? null,
    titleName: player.titleName ?? null,
    unionName: player.unionName ?? null,
    city: player.city ?? null,
    enterTime: reg.time.getServerTime() - 7 * DAY * week,
    likeValue: Math.floor(2864 / (1 + week / 3)),
    talentId: 500_002,
    vehicleTypeId: 400_033,
    vehicleLevel: 40,
  }));
