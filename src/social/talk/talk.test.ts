/*
 * Plays the chat from the client through to a test server: who hears a line, what becomes of one
 * that is refused or lost, how much memory a long talk takes and where the list stands when lines
 * come in. Most tests open the screen, speak through `say` or feed the history directly through
 * `hear`, then let frames pass before they look. The clock and `host.input` are shared by the
 * tests, so whoever replaces them puts them back.
 */
import { setFlagsFromString } from 'node:v8';
import { runInNewContext } from 'node:vm';
import { afterEach, expect, test, vi } from 'vitest';
import { befriend } from '../../../server/friends';
import { linesAmong } from '../../../server/talks';
import { unionOf } from '../../../server/unions';
import { logIn, logOut } from '../../../tests/client';
import { eventually } from '../../../tests/eventually';
import { secondPlayer } from '../../../tests/secondPlayer';
import { DAY, HOUR } from '../../core/CommonTime';
import { noticeType, systemGoToId } from '../../core/enums/home';
import { reg } from '../../core/registry';
import { EditBox, host, ScrollView } from '../../engine';
import type { smSyncWorldTalk } from '../../net/records';
import { appear, closeScreen, openScreen, pass, read, see, settle, soon, tap, texts } from '../../ui/testing';
import { say as sayTo } from './saying';

afterEach(closeScreen);

setFlagsFromString('--expose_gc');
/**
 * The flag must be set first; only a context created afterwards has `gc` among its globals.
 */
const collect = runInNewContext('gc') as () => void;
/**
 * For callbacks that must not run: being called is itself the failure.
 */
const fail = () => expect.unreachable();

const chat = () => void reg.fun.goToLayById(systemGoToId.CHAT);
const field = () => see('edb').get(EditBox)!;
const say = (text: string) => {
  field().text = text;
  tap('laBut');
};

test('the world and the union hear what is for them', async () => {
  const played = await openScreen(chat, { player: { unionName: '算盘' } });
  const { game, tips } = played;
  await appear('laBut');
  const stranger = await secondPlayer(played, '路过的');
  const member = await secondPlayer(played, '同桌');
  member.player.unionName = '算盘';
  const heard = (who: typeof member) => who.heard('M_ID_SYNC_WORLD_TALK').map(({ content }) => content);

  say('   ');
  expect(tips).toEqual(['请输入内容！']);
  say('大家早<u>');
  // The row holds the escaped text, while the other player receives the raw one.
  await read(/大家早&lt;u&gt;/);
  await eventually(() => expect(heard(stranger)).toContain('大家早<u>'));
  expect(field().text).toBe('');
  // Within the three seconds' pause, so the line is held back and stays in the field.
  say('又是我');
  expect([tips.at(-1), field().text]).toEqual(['您发言过于频繁,请稍候再发!', '又是我']);

  expect(unionOf(game, member.player)).toBeTruthy();
  // Each channel has its own draft: the union's is empty, and the held back line is found again on
  // the way back to the world.
  tap('商会');
  expect(field().text).toBe('');
  // With keys at hand the field is expected to keep the focus after a line is entered.
  host.input = { hasKeys: true, open: () => {}, close: () => {} };
  field().text = '自己人早';
  field().enter();
  expect(field()).toMatchObject({ text: '', focused: true });
  host.input = null;
  await read(/自己人早/);
  await soon(() => expect(heard(member)).toContain('自己人早'));
  expect(heard(stranger)).not.toContain('自己人早');
  tap('世界');
  expect(field().text).toBe('又是我');
});

test('on a page left open the latest line tells how old it is', async () => {
  await openScreen(chat);
  await appear('laBut');
  say('有人吗');
  await read('刚刚');
  // `TalkPanel` refreshes ages only when the time is a multiple of a minute, which a whole hour
  // is: 10,000 seconds become 10,800, and then a day is added.
  const later = Math.ceil(reg.time.getServerTime() / HOUR) * HOUR + DAY;
  vi.spyOn(reg.time, 'getServerTime').mockReturnValue(later);
  pass(1);
  await read('1天前');
  vi.restoreAllMocks();
});

test('a line that was not taken waits until what is typed since has been sent', async () => {
  const { game, tips } = await openScreen(chat, { player: { unionName: '算盘' } });
  await appear('laBut');
  tap('商会');
  const refuse = (text: string) => {
    // Planned before the line is sent, so that its answer is the refusal.
    game.faults.plan('M_ID_SEND_WORLD_TALK', { refuse: 4 });
    say(text);
  };
  refuse('第一句');
  // Typed before the refusal arrives, so the first line has to wait aside instead of overwriting
  // this.
  field().type('第二');
  await eventually(() => expect(tips).toHaveLength(1));
  expect(field().text).toBe('第二');
  say('第二句');
  // Sending empties the field and lets the waiting line in.
  expect(field().text).toBe('第一句');
  await read(/第二句/);
  refuse('第一句');
  // Nothing was typed since, so this time the line returns at once.
  await eventually(() => expect(field().text).toBe('第一句'));
});

test('what is typed while the channel still reads a line stays, and a line that it refuses comes back', async () => {
  const { game, player, tips } = await openScreen(chat, { player: { unionName: '算盘' } });
  await appear('laBut');
  tap('商会');
  // Collects the callbacks of the text check, so that the test decides when each verdict falls.
  const verdicts: ((verdict: { errCode: number; errMsg: string }) => void)[] = [];
  const enter = (text: string) => {
    field().text = text;
    globalThis.sdk = { msgSecCheck: (_, judged) => void verdicts.push(judged) } as typeof globalThis.sdk;
    field().enter();
    globalThis.sdk = undefined;
  };
  enter('第一句');
  field().type('第二');
  // A pass sends the first line, though the field has long held another text.
  verdicts[0]!({ errCode: 0, errMsg: '' });
  await read(/第一句/);
  expect(field().text).toBe('第二');
  enter('第二句');
  // Any line turned down by the check comes back without having reached the server.
  verdicts[1]!({ errCode: 1, errMsg: '' });
  expect([tips, field().text]).toEqual([['内容输入不合法'], '第二句']);
  expect(linesAmong(game, unionOf(game, player)!.unionId).map(({ content }) => content)).not.toContain('第二句');
});

test('a line that nobody has heard comes back after the next login', async () => {
  const { game, player, port } = await openScreen(chat);
  const friend = game.population.some(1)[0]!;
  befriend(player, friend);
  // The server takes the line but does not answer, so the client still counts it as on its way.
  game.faults.plan('M_ID_SEND_WORLD_TALK', 'silence');
  say('听见了吗');
  await eventually(() => expect(game.lines.map(({ content }) => content)).toContain('听见了吗'));
  logOut();
  // These two never reach the server.
  const lost = [noticeType.WORLD_TALK, friend.playerId];
  for (const to of lost) sayTo(to, '丢在路上', fail, fail);
  // `giveBack` leaves a line waiting while the world history is the same array as when it was
  // said.
  reg.userMgr.setDataNull();
  await logIn(port, player.playerId);
  await eventually(() => {
    reg.userMgr.sendUnsent();
    // The world draft also proves that the unanswered line was found in the history: it was queued
    // first, and `||=` would have kept it.
    expect(lost.map(to => reg.userMgr.drafts[to])).toEqual(['丢在路上', '丢在路上']);
  });
});

test('five thousand lines leave no more behind than fifty', async () => {
  await openScreen(chat);
  const line = { type: noticeType.WORLD_TALK, sendId: 7, sendName: '话多的', sendTime: 1, titleName: '' };
  const talk = async (count: number) => {
    for (let i = 0; i < count; i++) {
      reg.userMgr.updateWorldTalkAndNotice(
        { ...line, content: `第${i}句，${'说'.repeat(i % 60)}` } as smSyncWorldTalk,
        true,
      );
      if (i % 10 === 0) pass(0.1);
      if (i % 100 === 0) await settle();
    }
    // Collected first, so that the figure counts what is still referenced and not mere garbage.
    collect();
    return process.memoryUsage().heapUsed;
  };
  const rows = () => see('list').find('scroll/view/content')!.children.length;
  // The first 2000 lines fill history and rows, so the next 3000 show only what piles up. Rows are
  // counted after the talk, as array elements are evaluated in order.
  const [before, shown] = [await talk(2000), rows()];
  const grown = (await talk(3000)) - before;
  expect([reg.userMgr.worldTalkHistorys.length, rows() <= shown + 2]).toEqual([50, true]);
  // One MiB over 3000 lines leaves about 350 bytes for each.
  expect(grown).toBeLessThan(2 ** 20);
}, 60_000);

/**
 * The id serves as writer and as number in the text; `to` is exclusive, so `hear(150, 153)` adds
 * 150, 151 and 152.
 */
const hear = (from: number, to = from + 1) => {
  for (let sendId = from; sendId < to; sendId++) {
    const line = { type: noticeType.WORLD_TALK, sendId, sendName: '', content: `第${sendId}句`, sendTime: 1 };
    reg.userMgr.updateWorldTalkAndNotice(line as smSyncWorldTalk);
  }
};

/** The chat with as many lines as it keeps, and the newest in view. */
async function openFullChat(): Promise<ScrollView> {
  await openScreen(chat);
  await appear('laBut');
  // Fifty lines, 100 to 149, are as many as the history keeps, so one more pushes another out.
  hear(100, 150);
  await settle();
  pass(0.2);
  return see('worLaySpr > scroll').get(ScrollView)!;
}

test('whoever reads earlier lines has them before him when the oldest make room', async () => {
  const scroll = await openFullChat();
  // A row takes at least 144, fifty of them 7200, so 2000 lies well above the end.
  scroll.scrollToOffset({ x: 0, y: 2000 });
  pass(0.2);
  const inView = () =>
    texts()
      .filter(text => text.includes('句'))
      .sort();
  const before = inView();
  // Three old lines go, and the offset must shrink by their heights, 432 at 144 each, for the view
  // to stay.
  hear(150, 153);
  await settle();
  pass(0.2);
  expect(inView()).toEqual(before);
});

test('nor do they move when somebody who goes on and on makes room among them', async () => {
  const scroll = await openFullChat();
  const inView = () => texts().filter(text => text.includes('句'));
  const chatter = 99;
  // Fifty lines in turn, 99, 200, 99, 201 and so on: half of the history belongs to one writer.
  for (let sendId = 200; sendId < 225; sendId++) for (const writer of [chatter, sendId]) hear(writer);
  await settle();
  pass(0.2);
  scroll.scrollToOffset({ x: 0, y: 5000 });
  pass(0.2);
  // Sorted, because only which lines are in view counts, not the order of their nodes.
  const before = inView().sort();
  for (let times = 0; times < 2; times++) hear(chatter);
  await settle();
  pass(0.2);
  expect(inView().sort()).toEqual(before);
});

test('whoever sets out for earlier lines just as the next one comes is not thrown back', async () => {
  const scroll = await openFullChat();
  const end = () => scroll.getMaxScrollOffset().height;
  hear(150);
  pass(0.2);
  expect(scroll.getScrollOffset().y).toBe(end());
  hear(151);
  // The reader was at the end when the line came but moves up before the rebuild is done, so `y >=
  // before` fails and he is not pulled down.
  scroll.scrollToOffset({ x: 0, y: end() - 50 });
  pass(0.2);
  expect(scroll.getScrollOffset().y).toBeLessThan(end());
});

test('whoever looks a little further up is left there until somebody speaks', async () => {
  const scroll = await openFullChat();
  const end = scroll.getMaxScrollOffset().height;
  // Less than a view's height from the end: near enough to follow a new line, too far to be moved
  // by a mere refresh.
  scroll.scrollToOffset({ x: 0, y: end - 300 });
  pass(0.2);
  const { y } = scroll.getScrollOffset();
  // A whole hour makes `loopUpdate` rebuild the list without any new line.
  vi.spyOn(reg.time, 'getServerTime').mockReturnValue(Math.ceil(reg.time.getServerTime() / HOUR) * HOUR);
  pass(1.2);
  vi.restoreAllMocks();
  expect(scroll.getScrollOffset().y).toBe(y);
  // Now the newest line differs, and the same distance counts as following.
  hear(150);
  pass(0.2);
  expect(scroll.getScrollOffset().y).toBe(scroll.getMaxScrollOffset().height);
});
