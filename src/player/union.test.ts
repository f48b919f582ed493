/*
 * Follows a player through the life of a union: its level, members, requests to join, creation,
 * bosses, banquet and war. Most tests start with `joined`, which puts player 1 into union 5 beside
 * member 2, then feed in messages as the server would push them. What the player does in return is
 * read from his own fields, or from `done`, which records the calls to the screens and the
 * messages sent. Open screens are imitated by entries in `reg.ui`, so a test has to add and delete
 * these by hand.
 */
import { expect, test } from 'vitest';
import { reg } from '../core/registry';
import type { smUnionAll, UnionMemberTemp, UnionTemp } from '../net/records';
import type { TalkLine } from './chat';
import { answer, done, player, talentRecord } from './testing';
import { getUnionFightStage } from './unionWar';

const world = {
  tables: {
    Union: { 1: { Lv: 1, Experience: 100 }, 2: { Lv: 2, Experience: 300 }, 3: { Lv: 3, Experience: 600 } },
    UnionBoss: { 1: { id: 1 } },
    BanquetOpenDB: { 301: { peopleUppe: 50, banquetTime: 600, coolCd: 3600 } },
  },
  params: { UNION_BOSS_CHALLENGE_TIMES: '2' },
} satisfies Parameters<typeof player>[0];

const ME = 1;
const OTHER = 2;

/**
 * Position 4 is a plain member, 1 the master. A `unionId` of 0 in an update means that the member
 * has left.
 */
const member = (userId: number, fields: Partial<UnionMemberTemp> = {}): UnionMemberTemp => ({
  unionId: 5,
  userId,
  nickName: '',
  headUrl: '',
  goldSpeed: '0',
  position: 4,
  constructID: 0,
  lastBuildingTime: 0,
  contribution: 0,
  totalContribution: 0,
  totalBuildingMoney: '0',
  buildingTimes: 1,
  titleId: 0,
  titleName: '',
  quitTime: 0,
  ...fields,
});

/**
 * `lv` stays 9 whatever the experience, so the level 3 that is saved for 650 can only be worked
 * out from the experience. The brackets in the name show whether a text that contains it is
 * escaped.
 */
const union = (experience: number): UnionTemp => ({
  unionId: 5,
  unionName: '<百福>',
  outNotice: '',
  innerNotice: '',
  lv: 9,
  experience,
  ownerId: OTHER,
  ownerNickName: '',
  weiXin: '',
  qqMessage: '',
  currentPeopleCount: 2,
  isAllowRandomJoin: true,
  totalEarnGold: '0',
  wealth: 0,
  exist: true,
});

const all = (fields: Partial<smUnionAll> = {}): smUnionAll => ({
  union: union(0),
  buildingList: [],
  memberList: [member(ME), member(OTHER)],
  type: 0,
  unionQuitTime: null,
  ...fields,
});

function joined(position = 4, open: NonNullable<Parameters<typeof player>[0]>['open'] = []) {
  const me = player({ ...world, open });
  me.playerId = ME;
  me.initUnionAll(all({ memberList: [member(ME, { position }), member(OTHER)] }));
  // Forgets what joining itself set off, so that each test sees just the calls of its own steps.
  done.calls.length = 0;
  return me;
}

// A row's experience is where its level ends: 99 is still level 1, 100 is level 2. 650 lies past
// the last row and stays at 3, and null counts like 0.
test.each([
  [0, 1],
  [99, 1],
  [100, 2],
  [650, 3],
  [null, 1],
])('an experience of %s is level %i', (experience, level) => {
  expect(player(world).getUnionLvByExp(experience)).toBe(level);
});

test('a level gained while away is celebrated once, when the home of the union is open and nobody fights', () => {
  const me = joined();
  const opened = () => done.names().filter(name => name === 'commonUi.createUnionUpdateLay').length;
  me.updateUnion({ union: union(650) });
  me.updateUnionLvUiShow();
  expect(opened()).toBe(0);
  // The home of the union is open now, but the fight with the boss still holds the celebration
  // back.
  Object.assign(reg.ui, { unionLay: {}, unionBossBattleLay: {} });
  me.updateUnionLvUiShow();
  expect(opened()).toBe(0);
  delete reg.ui.unionBossBattleLay;
  me.updateUnionLvUiShow();
  // The second call finds level 3 already saved and opens nothing more.
  me.updateUnionLvUiShow();
  expect(opened()).toBe(1);
  expect(me.getSaveUserData().union).toEqual({ unionId: 5, lv: 3 });

  // A celebration still on the screen delays the next without losing it. The level goes from 3
  // back to 1 here, so a change downwards opens the screen too.
  Object.assign(reg.ui, { unionUpdateLay: {} });
  me.updateUnion({ union: union(0) });
  me.updateUnionLvUiShow();
  expect(opened()).toBe(1);
  delete reg.ui.unionUpdateLay;
  me.updateUnionLvUiShow();
  expect(opened()).toBe(2);
});

test('members come and go', () => {
  const me = joined();
  me.updateUnionSingerMember(member(OTHER, { position: 2 }));
  // An unknown id is appended, while a known one, as above, is replaced in its place.
  me.updateUnionSingerMember(member(3));
  expect(me.memberList?.map(({ userId, position }) => [userId, position])).toEqual([
    [ME, 4],
    [OTHER, 2],
    [3, 4],
  ]);
  me.updateUnionSingerMember(member(OTHER, { unionId: 0 }));
  expect([me.memberList?.length, me.union?.unionId]).toEqual([2, 5]);
  // The message about the player himself may lack the `userId`, so he cannot be looked up by it.
  // Leaving clears the union but keeps the quit time.
  me.syncSelfMemberNoUnion({ ...member(ME, { unionId: 0, quitTime: 77 }), userId: null });
  expect([me.union, me.unionQuitTime]).toEqual([null, 77]);
});

test('who is expelled is told so and leaves the home of the union; a new member is asked in', () => {
  const me = joined();
  const closed: string[] = [];
  const screen = (name: string) => ({ node: { destroy: () => closed.push(name) } });
  Object.assign(reg.ui, { unionLay: screen('unionLay'), unionCreateLay: screen('unionCreateLay') });
  me.unionTalkHistorys = [{ type: 14, content: '自己人' } as TalkLine];
  // Type 2 tells of an expulsion, type 5 below of a successful entry.
  me.initUnionAll(all({ union: null, memberList: [], type: 2 }));
  expect(me.unionTalkHistorys).toEqual([]);
  me.initUnionAll(all({ type: 5 }));
  expect(closed).toEqual(['unionLay', 'unionCreateLay']);
  // The number of calls has to match as well, so an extra message or screen would fail here. Of
  // the dialog just the content is compared.
  expect(done.calls).toMatchObject([
    ['commonUi.createShowTipInfo', '你已被踢出商会'],
    ['commonUi.closeAbove', 'unionLay'],
    ['commonUi.closeAbove', 'unionCreateLay'],
    ['commonUi.createDialogInfo', { content: '你已成功加入&lt;百福&gt;商会，是否要进入商会领地!' }],
  ]);
});

test('requests to join concern the leaders', () => {
  const request = (userId: number, exist: boolean) => ({ ...member(userId), exist });
  const red = (position: number) => {
    const me = joined(position);
    // A request with `exist` false is gone, so 9 does not enter the list. The list is the same for
    // each position; the mark alone depends on it.
    me.syncUnionJoin({ list: [request(8, true), request(9, false)] });
    expect(Object.keys(me.unionJoinList)).toEqual(['8']);
    return me.isHaveNewUnionJionList();
  };
  expect([1, 2, 3, 4].map(red)).toEqual([true, true, false, false]);
});

test('texts are cut to what the server takes, and refused with a banned word', () => {
  const me = player(world);
  reg.dirty = { shieldStr: ['坏'] };
  const create = (fields: object) => {
    // Both records are emptied, so that `sent[0]` belongs to this attempt, and is undefined if the
    // text was refused before sending.
    done.calls.length = done.sent.length = 0;
    const body = { name: '百福', weixin: '', qq: '', outNotice: '', isAllowRandomJoin: true, ...fields };
    me.sendCreateUnionMsg(body, created => done.calls.push(['created', created]));
    return done.sent[0]?.body;
  };
  // Eleven characters go in and ten are sent.
  expect(create({ name: '一二三四五六七八九十a' })).toMatchObject({ name: '一二三四五六七八九十' });
  // The callback waits for the server's answer; a `ret` of 0 reports success.
  answer(reg.pb.M_ID_UNION_CREATE, { ret: 0 });
  expect(done.calls).toEqual([['created', true]]);
  expect(create({ outNotice: '坏人' })).toBeUndefined();
  expect(done.calls).toEqual([['commonUi.createShowTipInfo', '您输入的家训含有非法字符!请重新输入!']]);
});

test('bosses that were refused, or lost with the connection, open no screen with the next push', () => {
  const me = joined();
  // The flag says that the player asked for the screen. A refusal has to use it up, or the next
  // list, pushed for another reason, would open the screen unasked.
  me.isOpenUnionBossLay = true;
  me.syncUnionBossList({ ret: 1, unionBossList: [] });
  me.syncUnionBossList({ ret: 0, unionBossList: [] });
  me.isOpenUnionBossLay = true;
  // Losing the data has to clear the flag too, since the answer will not come any more.
  me.setDataNull();
  me.syncUnionBossList({ ret: 0, unionBossList: [] });
  expect(done.names()).not.toContain('commonUi.createUnionBossLay');
});

test('a boss calls as long as it stands and a talent can attack', () => {
  const me = joined();
  const boss = (remainBlood: number) => [{ bossId: 1, isOpen: 1, remainBlood, resetTimes: 0 }];
  const attacked = (attackUnionBoosTime: number) =>
    me.initSyncTalentList({ list: [talentRecord({ attackUnionBoosTime })] });
  expect(me.getUnionBossRedDot()).toBe(false);
  me.syncUnionBossList({ ret: 0, unionBossList: boss(10) });
  // A talent has two attacks by UNION_BOSS_CHALLENGE_TIMES: after one it can still fight, after
  // two it cannot.
  attacked(1);
  expect(me.getUnionBossRedDot()).toBe(true);
  attacked(2);
  expect(me.getUnionBossRedDot()).toBe(false);
  // The talent is fresh again, so the missing mark is due to the boss without blood.
  attacked(0);
  me.syncUnionBossList({ ret: 0, unionBossList: boss(0) });
  expect(me.getUnionBossRedDot()).toBe(false);
});

// A banquet lasts 600 seconds and the pause 3600. After 60 it is open, after 1800 it is over but
// the pause still runs, and after 7200 the master can open another.
test.each([
  ['a member who has not joined the open banquet', 4, 60, [OTHER], true],
  ['a member who has joined', 4, 60, [ME], false],
  ['a member while none is open', 4, 7200, [], false],
  ['the master once he can open one', 1, 7200, [], true],
  ['the master during the pause', 1, 1800, [], false],
])('the banquet and %s', (_, position, openedAgo, guests, red) => {
  const me = joined(position);
  const openTime = reg.time.getServerTime() - openedAgo;
  const unionUserList = guests.map(userId => ({ userId, playerName: '', headUrl: '', pos: 1 }));
  me.syncUnionPartyInfo({ openTime, unionUserList });
  expect(me.getUnionPartyDot()).toBe(red);
});

test('an open banquet makes no mark before its guests are known', () => {
  const me = joined(4);
  me.syncUnionPartyInfo({ openTime: reg.time.getServerTime(), unionUserList: [] });
  expect(me.getUnionPartyDot()).toBe(true);
  // An empty list says that nobody has joined yet, which calls the member; null says that the
  // guests are not known, so nothing can be said about him.
  me.unionPartyUserList = null;
  expect(me.getUnionPartyDot()).toBe(false);
});

test('names in rich texts are escaped', () => {
  const label = { text: '' };
  player().updatePlayerNameUnionNameShow(label, '<b>', '百&福');
  // Each sign is escaped once. If `&` were replaced after `<`, the result would read `&amp;lt;`.
  expect(label.text).toBe('<color=#ec662b><size=22>&lt;b&gt;</size><size=18>  @百&amp;福商会</size></c>');
});

// A boundary belongs to the stage that begins with it: 12:29:59 is still stage 2, 12:30:00 is
// stage 3. The last second of Monday has no stage, the first of Tuesday has stage 1.
test.each([
  ['2019-03-11 23:59:59', undefined],
  ['2019-03-12 00:00:00', 1],
  ['2019-03-12 12:29:59', 2],
  ['2019-03-12 12:30:00', 3],
  ['2019-03-12 13:00:00', 4],
  ['2019-03-16 23:59:00', 5],
])('at %s the war is at stage %s', (time, stage) => {
  // The player himself is not needed; the call prepares `reg`, which the next line reads.
  player();
  expect(getUnionFightStage(reg.time.DateToTime(time)!)?.stage).toBe(stage);
});
