/*
 * Makes up a union with its members and puts the player into it, without a server. `belong`
 * combines the records of `someUnion` and `someMembers` and hands them to `initUnionAll`, which
 * gives the client its union. `reg.time` and `reg.userMgr` must be ready beforehand, since the
 * members take the clock and the player's own id and head from them.
 */
import { HOUR } from '../core/CommonTime';
import { reg } from '../core/registry';
import type { UnionMemberTemp, UnionTemp } from '../net/records';

const NAMES = '沈大掌柜 苏半夏 江百川 顾知行 林家小宝 温以宁 程野 裴景'.split(' ');
/** Who looks at the screens stands in the middle. */
const OWN = 4;
/**
 * Goes by index with `NAMES`: one master, then the others by falling rank.
 */
const POSTS = [1, 2, 2, 3, 4, 4, 4, 4];

/**
 * `fields` is spread last, so whatever a caller passes wins over the sample.
 */
export const someUnion = (fields: Partial<UnionTemp> = {}): UnionTemp => ({
  unionId: 100086,
  unionName: '一起发财',
  outNotice: '今日事今日毕，今日钱今日赚。',
  innerNotice: '今晚八点打副本，谁也别迟到！',
  lv: 9,
  experience: 95_000,
  ownerId: 100,
  ownerNickName: NAMES[0]!,
  weiXin: 'shendazhanggui',
  qqMessage: '618033988',
  currentPeopleCount: NAMES.length,
  isAllowRandomJoin: true,
  totalEarnGold: '8640000000',
  wealth: 86_400,
  exist: true,
  ...fields,
});

export function someMembers(ownPost = 4): UnionMemberTemp[] {
  const now = reg.time.getServerTime();
  /** Steps down for whoever looks at the screens. */
  const former = POSTS.indexOf(ownPost);
  // Posts are swapped, not added. With `ownPost` 1 the player at index 4 becomes master and index
  // 0 takes his 4, so there is still one master. With 4 nobody changes. The first five built 0, 1,
  // 4, 9 and 16 hours ago, the rest not at all.
  return NAMES.map((nickName, index) => ({
    unionId: 100086,
    userId: index === OWN ? reg.userMgr.playerId : 100 + index,
    nickName,
    headUrl: index === OWN ? reg.userMgr.headUrl : String(1 + index * 5),
    goldSpeed: String(10 ** (8 - index)),
    position: index === OWN ? ownPost : POSTS[index === former ? OWN : index]!,
    constructID: 1 + (index % 5),
    lastBuildingTime: index > 4 ? 0 : now - index * index * HOUR,
    contribution: 8640 - 900 * index,
    totalContribution: 52_300 - 6400 * index,
    totalBuildingMoney: '0',
    buildingTimes: 1,
    titleId: 12 - index,
    titleName: '杭州',
    quitTime: 0,
  }));
}

/** Makes whoever looks at the screens a member: a plain one, or the holder of a post. */
export function belong(ownPost = 4, fields: Partial<UnionTemp> = {}): void {
  const buildingList = [
    { buildingId: 1, exp: 1700, lv: 2 },
    { buildingId: 2, exp: 3200, lv: 2 },
    { buildingId: 3, exp: 300, lv: 1 },
    { buildingId: 4, exp: 50_000, lv: 10 },
  ];
  // The union names its owner separately from the member list, so both must change when the player
  // is master.
  const master = ownPost === 1 ? { ownerId: reg.userMgr.playerId, ownerNickName: NAMES[OWN]! } : {};
  const all = {
    union: someUnion({ ...master, ...fields }),
    buildingList,
    memberList: someMembers(ownPost),
    unionQuitTime: null,
  };
  const [curServer, other] = ['老码头', '铜沼新镇'].map((name, index) => ({ serverId: index + 1, name, state: 0 }));
  Object.assign(reg.userMgr, { unionQuitTime: 1, curServer, serverList: { 1: curServer, 2: other } });
  reg.userMgr.initUnionAll({ ...all, type: 0 });
}
