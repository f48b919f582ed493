/*
 * Drives chat lines, notices, private lines and friend messages through a `UserMgr` built by
 * `player()`, then checks where they end up. `line` and `talk` build the records. Results are read
 * from the player's own histories and lists, from `reg.data` for notices, and from `done`, which
 * records the calls to screens. Where a test changes `reg` or `playerId`, it does so after
 * `player()` and before the message under test.
 */
import { expect, test } from 'vitest';
import { reg } from '../core/registry';
import type { smSyncWorldTalk, talkTemp } from '../net/records';
import { done, player } from './testing';

const sentence = (content: string) => ({ content });

/**
 * A sentence is cut at each bar and the values go between the pieces: 恭喜|投资|获得|金币 with
 * 张三|酒店|123456 gives 恭喜张三投资酒店获得12.3万金币.
 */
const world = {
  tables: {
    SystemNoticeDB: {
      1: sentence("<u>邀请</u>|请你赴宴<img src=''/>"),
      11: sentence('恭喜|投资|获得|金币'),
      120: sentence('欢迎|加入|商会'),
    },
  },
} satisfies Parameters<typeof player>[0];

/**
 * Lines share sender 7 unless `fields` says otherwise, which matters where a history counts lines
 * by writer.
 */
const line = (type: number, content: string, fields: Partial<smSyncWorldTalk> = {}): smSyncWorldTalk => ({
  type,
  sendId: 7,
  sendName: '张三',
  headUrl: null,
  content,
  sendTime: 100,
  ranks: null,
  titleId: null,
  titleName: '平民',
  unionName: null,
  city: '杭州',
  vipLevel: 0,
  ...fields,
});

// The second row holds two values, `<b>$&` and a quote. `$&` is a replacement pattern to
// `String.replace`, so it must come out literally, with only its ampersand escaped.
test.each([
  ['with its values', 120, '张三|百福', '【商会】<color=#925a40>欢迎张三加入百福商会</c>'],
  ['with a name that looks like a tag', 120, '<b>$&|"', '【商会】<color=#925a40>欢迎&lt;b&gt;$&amp;加入&quot;商会</c>'],
  ['with an amount', 11, '张三|酒店|123456', '【系统】<color=#925a40>恭喜张三投资酒店获得12.3万金币</c>'],
])('a notice is put together %s', (_, type, content, text) => {
  const me = player(world);
  me.updateWorldTalkAndNotice(line(type, content), true);
  const [notice] = (type > 100 ? reg.data.unionNoticeInfos : reg.data.noticeInfos) ?? [];
  expect(notice).toMatchObject({ type, times: 1, content: `<color=#ff0000>${text}` });
});

test('a notice without a sentence keeps its values, escaped', () => {
  // The table has no row 130, so there is nothing to fill in and the bar stays.
  player(world).updateWorldTalkAndNotice(line(130, '<a>|b'), true);
  expect(reg.data.unionNoticeInfos?.[0]?.content).toBe('&lt;a&gt;|b');
});

test('tickers cut names and mask banned words; histories keep what was said', () => {
  const me = player({ open: ['worldTalkLay'] });
  reg.dirty = { shieldStr: ['坏话'] };
  // The ticker masks first and escapes afterwards, so the brackets around the banned word survive
  // as entities. The empty city and the null title take their defaults.
  me.updateWorldTalkAndNotice(line(0, '<坏话>', { sendName: '一二三四五六七', city: '', titleName: null }), true);
  expect(done.calls).toEqual([
    ['commonUi.createPlayerWorldTalk', '一二三四五六...：&lt;***&gt;'],
    ['worldTalkLay.updateUiInfo'],
  ]);
  expect(me.worldTalkHistorys).toMatchObject([{ content: '&lt;坏话&gt;', city: '西瓜市', titleName: '' }]);
});

test('a history drops its oldest line; old lines make no mark', () => {
  const me = player();
  for (let i = 0; i <= 50; i++) me.updateWorldTalkAndNotice(line(14, String(i)), false, true);
  expect([me.unionTalkHistorys.length, me.unionTalkHistorys[0]?.content]).toEqual([50, '1']);
  expect(me.isNewUnionTalk).toBe(false);
  me.updateWorldTalkAndNotice(line(14, '好'), true);
  expect(me.isNewUnionTalk).toBe(true);
});

test('neither news nor whoever goes on and on fill a history: their own oldest line makes room', () => {
  const me = player(world);
  for (const type of [0, 14]) me.updateWorldTalkAndNotice(line(type, '有人合作吗', { sendId: 8 }));
  // Each notice has a sender of its own, yet all count as one writer, news. Sender 8 stays below
  // the limit for one writer, so his line survives at the front, followed in the union history by
  // the last 49 lines of sender 7, 51 to 99.
  for (let i = 0; i < 100; i++) {
    me.updateWorldTalkAndNotice(line(14, String(i)));
    me.updateWorldTalkAndNotice(line(11, `张三|酒店|${i}`, { sendId: 100 + i }));
  }
  expect(me.unionTalkHistorys.slice(0, 2)).toMatchObject([{ content: '有人合作吗' }, { content: '51' }]);
  expect([me.worldTalkHistorys.length, me.worldTalkHistorys[0]?.content]).toEqual([50, '有人合作吗']);
});

test('the edition for review shows no notices, but lets players talk', () => {
  const me = player({ ...world, open: ['unionLay'] });
  reg.config.isBanShu = true;
  // Type 0 is routed as talk before `isBanShu` is looked at, so it alone reaches a history here.
  for (const type of [0, 21, 120, 160, 180, 210]) me.updateWorldTalkAndNotice(line(type, '好'), true);
  expect([me.worldTalkHistorys.length, me.luckyWheelHistorys.length, reg.data.noticeInfos]).toEqual([1, 0, []]);
  expect(reg.data.baseUnionNoticeInfos).toBeNull();
});

const talk = (sendTime: number, content = '好', type = 0): talkTemp => ({
  sendId: 7,
  sendName: '张三',
  content,
  sendTime,
  headUrl: null,
  receiveId: 1,
  ranks: null,
  vipLevel: 0,
  type,
  tableId: null,
});

test('private lines: ten a friend, in order, with their time after a pause', () => {
  const me = player(world);
  const noon = reg.time.getServerTime();
  // The second line comes 60 seconds after the first, within the pause of 180, and gets no label;
  // the third comes 540 seconds after the second and gets one.
  const labels = [noon, noon + 60, noon + 600].map(time => me.updataAllFriendTalkList(7, talk(time)));
  expect(labels).toEqual(['2019-03-05 12:00:00', null, '12:10:00']);
  // These arrive late, each older than the one before. The list is cut to its size before it is
  // sorted, so the newcomer stays and the oldest line already there goes: 8 pushes out 7.
  for (let i = 0; i < 9; i++) me.updataAllFriendTalkList(7, talk(noon - i, String(i)));
  const kept = me.allFriTalkList[7]!;
  expect([kept.length, kept[0]?.content]).toEqual([10, '8']);
  me.updataAllFriendTalkList(7, talk(noon, '张三<', 1), true);
  expect(me.allFriTalkList[7]).toMatchObject([
    { content: '<color=#ff0000>【系统】<color=#925a40><u>邀请</u>张三&lt;请你赴宴</c>' },
  ]);
  me.playerId = 1;
  // The sender is now the player himself, so the fixed text for his own invitation replaces the
  // sentence and its values.
  me.updataAllFriendTalkList(7, { ...talk(noon, '李四', 1), sendId: 1, receiveId: 7 }, true);
  expect(me.allFriTalkList[7]![0]!.content).toContain('您已邀请对方赴宴');
});

test('unread marks outlive the page; strangers get none', () => {
  const me = player({ open: ['friendListLay'] });
  me.playerId = 1;
  const friend = { playerId: 7, isExist: true } as Parameters<typeof me.updateFriendByMsg>[0];
  me.updateFriendByMsg(friend);
  me.updateNoReadForTalk(7, 1);
  // Player 8 is no friend, so neither the list nor the storage below may gain an entry for him.
  me.updateNoReadForTalk(8, 1);
  expect(me.myFriends).toMatchObject([{ playerId: 7, isOnline: true, noReadNum: 1 }]);
  expect(JSON.parse(localStorage.getItem('UserData')!)).toEqual({ 1: { friendNoReadNum: { 1: { 7: 1 } } } });
  me.updateFriendByMsg({ ...friend, city: '杭州' });
  expect(me.myFriends).toMatchObject([{ city: '杭州', noReadNum: 1 }]);
  me.updateNoReadForTalk(7, undefined, 0);
  expect(me.myFriends[0]?.noReadNum).toBe(0);
  me.updateFriendByMsg({ ...friend, isExist: false });
  expect(me.myFriends).toEqual([]);
});

test('the request of somebody who is a friend by now is settled', () => {
  const me = player({ open: ['friendListLay'] });
  const [asker, other] = [7, 8].map(
    playerId => ({ playerId, isExist: true }) as Parameters<typeof me.updateApplyByMsg>[0],
  );
  me.updateApplyByMsg(asker!);
  me.updateApplyByMsg(other!);
  // Becoming a friend must also drop the pending request, leaving only the other one.
  me.updateFriendByMsg(asker!);
  expect(me.myApplys).toEqual([{ ...other, isOnline: true }]);
  expect(done.names()).toContain('friendListLay.updateAppButDot');
});

test.each([
  [600, true],
  [3600, true],
  [7200, false],
  [null, false],
])('a friend liked %s seconds ago counts as liked: %s', (ago, liked) => {
  // A null `ago` passes through `&&` and stands for a friend who was never liked.
  const me = player();
  expect(me.getFriendIsZhan({ zangTime: ago && reg.time.getServerTime() - ago })).toBe(liked);
});
