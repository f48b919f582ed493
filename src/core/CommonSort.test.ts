/*
 * Checks the comparators behind the game's lists. Entries carry letters and are mostly given out
 * of order, so an expected order reads as a short word. Some comparators also depend on the
 * current player, whose clock and talent strengths startWorld fixes before the sort.
 */
import { expect, test } from 'vitest';
import { player } from '../player/testing';
import { CommonSort } from './CommonSort';
import { reg } from './registry';

type Player = typeof reg.userMgr;
type Talent = Player['talentList'][number];
type Vehicle = Player['vehicleList'][number];

const NOW = 1000;

/** Entries are named by a letter; the order comes back as a word. */
const word = <T extends { id: string }>(entries: T[], order: (a: T, b: T) => number) =>
  [...entries]
    .sort(order)
    .map(entry => entry.id)
    .join('');

const ability: Record<string, number> = { a: 30, b: 20, c: 10 };
/**
 * Fields replace the defaults whole: passing a static object drops the default quality.
 */
const talent = (id: string, fields: object) =>
  ({ id, level: 1, lvs: [], static: { quality: 1 }, ...fields }) as unknown as Talent & { id: string };

/**
 * The player is set up first, then his strength lookup is replaced by the table above, so a is the
 * strongest with 30 and c the weakest with 10.
 */
function startWorld(): void {
  player({ now: NOW });
  reg.userMgr.getTalentAllAttriValue = one => ability[(one as Talent & { id: string }).id]!;
}

test('mails: pinned, then unread, then the latest; equal ones stay', () => {
  const mail = (id: string, stickState: number | null, readState: number, time: number) => ({
    id,
    stickState,
    readState,
    time,
  });
  // Mails a and b differ only in being read, c and d only in time. Mails e and f tie, so they must
  // keep the order they have here.
  const mails = [
    mail('e', null, 2, 9),
    mail('d', null, 1, 1),
    mail('c', null, 1, 5),
    mail('b', 1, 2, 1),
    mail('a', 1, 1, 1),
    mail('f', null, 2, 9),
  ];
  expect(word(mails, CommonSort.mailSort)).toBe('abcdef');
});

test('the trade war takes weak talents first, a banquet strong ones, and each has its own idea of free', () => {
  startWorld();
  const free = { nextChallengeWorldBossTs: null, nextJoinPartyTs: null };
  const talents = [
    talent('a', free),
    talent('b', free),
    talent('c', { nextChallengeWorldBossTs: NOW, nextJoinPartyTs: NOW }),
  ];
  // Weakest first puts b (20) before a (30). Yet c with 10 comes last, because a challenge time
  // equal to NOW does not count as free.
  expect(word(talents, CommonSort.talentTradeWarSort)).toBe('bac');
  expect(word(talents, CommonSort.talentPartySort)).toBe('abc');
});

test('a talent is offered his own vehicle, then free ones by star and profession, then those of others', () => {
  startWorld();
  const vehicle = (talentId: number, star: number, vehicleType: number, skills: number[]) =>
    ({ talentId, static: { star, vehicleType }, list: skills.map(skillId => ({ skillId })) }) as unknown as Vehicle;
  // Vehicle 1 has the most stars but belongs to talent 8, so it goes last; 5 has the fewest but is
  // the driver's own. The free ones tie on stars: 2 has another type than the driver, and 4 beats
  // 3 with two skills against one.
  reg.userMgr.vehicleList = {
    1: vehicle(8, 7, 2, []),
    2: vehicle(0, 5, 3, []),
    3: vehicle(0, 5, 2, [2]),
    4: vehicle(0, 5, 2, [2, 2]),
    5: vehicle(7, 1, 1, []),
  };
  const driver = talent('a', { talentId: 7, static: { type: 2 } });
  expect([1, 2, 3, 4, 5].sort((a, b) => CommonSort.vehicleEquipSort(driver, a, b))).toEqual([5, 4, 3, 2, 1]);
});

test('talents to win begin with the one that every player is shown', () => {
  // Row a has the lowest quality and still must lead, so its place cannot come from quality.
  const rows = [
    { id: 'b', Id: 500001, quality: 4 },
    { id: 'c', Id: 500002, quality: 2 },
    { id: 'a', Id: 500020, quality: 1 },
  ];
  expect(word(rows, CommonSort.noHaveSort)).toBe('abc');
});

test('friends with unread lines go first, and everybody gets a count', () => {
  startWorld();
  reg.userMgr.getFriendIsZhan = () => false;
  const friends: { id: string; playerId: number; noReadNum?: number }[] = [
    { id: 'b', playerId: 2 },
    { id: 'a', playerId: 1, noReadNum: 3 },
  ];
  expect(word(friends, CommonSort.newFriendRedSort)).toBe('ab');
  // The sort itself writes the 0 into the entry. It shows here because word copies the list but
  // not the entries.
  expect(friends[0]?.noReadNum).toBe(0);
});

test('gold speeds of any length are compared exactly', () => {
  // As plain numbers the two long speeds would round to the same value, and b would stay ahead of
  // a.
  const offers = [
    { id: 'b', status: 0, speed: '90071992547409920' },
    { id: 'c', status: 1, speed: '5' },
    { id: 'a', status: 0, speed: '90071992547409921' },
  ];
  startWorld();
  expect(word(offers, CommonSort.cooperationSort)).toBe('abc');
});

test('what can be claimed stands before what was claimed', () => {
  // The claimed flag comes as a boolean or as 0 and 1, and both forms must count alike. Within
  // each group the lower conditionId goes first.
  const conditions = [
    { id: 'd', conditionId: 2, isGetReward: true },
    { id: 'b', conditionId: 3, isGetReward: 0 },
    { id: 'c', conditionId: 1, isGetReward: 1 },
    { id: 'a', conditionId: 1, isGetReward: false },
  ];
  expect(CommonSort.activityRewardListSort(conditions).map(one => one.id)).toEqual(['a', 'b', 'c', 'd']);
  // The given list keeps its order; the sorted one is a new array.
  expect(conditions[0]?.id).toBe('d');
});
