/*
 * Tests the player's contests: trials, trade war, forums with their skills, and the college. Each
 * test builds a player with chosen parameters, tables or clock, feeds in records, and reads back
 * red dots, lists or rewards. Later steps in a test rely on the state left by earlier ones, so
 * their order matters.
 */
import { expect, test } from 'vitest';
import { reg } from '../core/registry';
import type { ForumTemp } from '../net/records';
import { done, player, talentRecord } from './testing';

const OPEN = 2 ** 12 + 2 ** 18;

test.each([
  ['a reward waits', { bussinessBossUnlockId: 3, bussinessBossPassRewardId: 1 }, true],
  ['nothing is left', { bussinessBossUnlockId: 1 }, false],
  ['challenges are left', { bussinessBossRemainChallengeTimes: 1 }, true],
  ['one has come back', { bussinessBossLastRecoverTime: 1000 - 600 }, true],
  ['one is yet to come back', { bussinessBossLastRecoverTime: 1000 - 599 }, false],
  ['the day is used up', { bussinessBossRemainChallengeTimes: 1, bussinessBossTodayChallengeTimes: 5 }, false],
])('trials: %s', (_, fields, red) => {
  // A recovery rate of 10 means ten minutes: a challenge is back after 600 seconds, not after 599.
  // The day limit of 5 outweighs a challenge that is still left.
  const params = { BUSSINESS_BOSS_DAY_CHALLENGE_TIME: '5', BUSSINESS_BOSS_RECOVERY_RATE: '10' };
  const me = player({ now: 1000, params });
  Object.assign(me, { bussinessBossLastRecoverTime: 1000, ...fields });
  expect(me.consortiumBossRedDot()).toBe(false);
  me.systemOpenId = OPEN;
  expect(me.consortiumBossRedDot()).toBe(red);
});

// Sections of an hour, from 12:00 and from 18:00.
test.each([
  ['11:59:59', 0, 0],
  ['12:00:00', 1, 3600],
  ['12:59:59', 1, 1],
  ['13:00:00', 0, 0],
  ['18:30:00', 2, 1800],
])('trade war at %s: section %i, %i seconds left', (clock, section, left) => {
  // First the length of a section, then the starts, in seconds of the day: 43200 is 12:00. The end
  // is excluded, so 13:00:00 lies in no section.
  const me = player({ now: `2019-03-05 ${clock}`, params: { WORLD_BOSS_OPEN_TIME: '3600;43200;64800' } });
  expect([me.getTradeWarTimeSectionByServerTime(), me.getTradeWarTimeSectionEndCdTime()]).toEqual([section, left]);
  me.systemOpenId = OPEN;
  const rested = talentRecord({ nextChallengeWorldBossTs: reg.time.getServerTime() });
  me.initSyncTalentList({ list: [rested] });
  expect(me.tradeWarRedDot()).toBe(false);
  // The same talent with 0 lights the dot within a section; a time equal to the current second did
  // not.
  me.initSyncTalentList({ list: [{ ...rested, nextChallengeWorldBossTs: 0 }] });
  expect(me.tradeWarRedDot()).toBe(section > 0);
  const won = { bossId: 0, curBlood: 0 };
  me.updateTradeWarGroupInfo({ ret: 0, group: 2, businessCoin: 0, timeSection: section, lastChallegeBossInfo: won });
  expect(me.tradeWarRedDot()).toBe(false);
});

test('a section of the trade war is over with its last boss', () => {
  const me = player();
  const group = { ret: 0, group: 2, businessCoin: 70, timeSection: 1 };
  me.updateTradeWarGroupInfo({ ...group, lastChallegeBossInfo: null });
  const ranks = [{ uid: 1, name: '甲', gate: 9 }];
  me.updateTradeWarRankInfo(2, 1, ranks, 4, 5);
  expect(me.tradeWarModel?.isBattleComplete).toBe(false);
  // Boss 0 without blood completes the battle, while the ranks stored before for group 2, section
  // 1 must survive this update.
  me.updateTradeWarGroupInfo({ ...group, lastChallegeBossInfo: { bossId: 0, curBlood: 0 } });
  expect(me.tradeWarModel?.isBattleComplete).toBe(true);
  expect(me.getTradeWarRankInfo(2, 1)).toEqual({ myRank: 4, myGate: 5, ranks });
});

const forum = (createUid: number, endTs: number, members: number[] = []): ForumTemp => ({
  createUid,
  name: '',
  fig: '',
  titleId: 0,
  titleName: '',
  endTs,
  member: members.map((member, pos) => ({
    pos,
    member,
    joinTs: 0,
    vipEndTs: 0,
    name: '',
    fig: '',
    titleId: 0,
    titleName: '',
    goldSpeed: '0',
    strongestTalentId: 0,
  })),
  dynamic: [],
  strongestTalentId: 0,
});

test('forums open, change and end', () => {
  const me = player({ now: 1000 });
  me.playerId = 5;
  me.initForum([forum(1, 2000), forum(2, 2000, [5])]);
  me.updateForum(forum(5, 2000));
  // The first match counts: the player sits in forum 2 at place 1, ahead of his own at place 2.
  expect([me.getForumCount(), me.selfForumIndex()]).toEqual([3, 1]);
  // An end equal to the current time is already over, so forum 1 leaves.
  me.updateForum(forum(1, 1000));
  me.updateForumDynamic(forum(2, 3000));
  expect(me.forum.map(({ createUid, endTs }) => [createUid, endTs])).toEqual([
    [2, 3000],
    [5, 2000],
  ]);
  // The dynamic record carried no members. Had it replaced the held ones, the player would be
  // found only in his own forum, at place 1.
  expect(me.selfForumIndex()).toBe(0);
});

test.each([
  ['all at level 2, skill 1 is next', [2, 2, 2, 2, 2], 30, true],
  ['a total of 11, skill 2 is next', [3, 2, 2, 2, 2], 29, false],
  ['at the top', [3, 3, 3, 3, 3], 999, false],
])('forum skills: %s', (_, levels, forumExp, red) => {
  // The level of the skill whose turn it is picks the price. Levels totalling 10 give 10 % 5 + 1,
  // skill 1; its level 2 costs 30, and level 3 has no price.
  const me = player({ params: { FORUM_SKILL_UPGRADE_NEED_EXP: '10;20;30' } });
  expect(me.hasForumSkillCanUpgrade()).toBe(false);
  me.initForumSkill(levels.map((level, i) => ({ skillid: i + 1, level })));
  me.forumExp = forumExp;
  expect(me.hasForumSkillCanUpgrade()).toBe(red);
});

test('a class ranks by the ability of all talents sent, and pays by rank', () => {
  const me = player({
    tables: {
      UniversityClassDB: { 1: { level: 2 } },
      UniversityClassReward: {
        1: { level: 1, reward: 'a' },
        2: { level: 2, reward: 'b' },
        3: { level: 2, reward: 'c', talentreward: 40 },
      },
    },
  });
  const entrant = (uid: number, ...talentAbilityList: number[]) => ({
    uid,
    name: '',
    fig: '',
    titleId: 0,
    titleName: '',
    talentIdList: [],
    talentAbilityList,
  });
  me.updateCollegeInfo({ classList: [{ classid: 1, count: 0, isReward: 0, isSignUped: false }], status: 2, endTs: 0 });
  // A refused reply still fills the seats, 30 + 40 = 70 ahead of 50, but does not mark the player
  // as signed up, so no reward waits.
  me.SyncClassSignUp({ ret: 11508, signupList: [entrant(1, 50), entrant(2, 30, 40)] }, 1);
  expect(me.collegeSeatList.map(({ uid, nenglihe }) => [uid, nenglihe])).toEqual([
    [2, 70],
    [1, 50],
  ]);
  expect(me.isHasCollegeReward()).toBe(false);
  me.SyncClassSignUp({ ret: 0, signupList: [] }, 1);
  expect(me.isHasCollegeReward()).toBe(true);
  me.disposeCollegeReward(1, 2);
  expect(me.isHasCollegeReward()).toBe(false);
  // Ranks count only within rows of level 2, so rank 2 pays c, not b.
  expect(done.calls).toEqual([['commonUi.createRewardGet', { reward: 'c;100012=40' }]]);
});
