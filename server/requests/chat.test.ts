/*
 * Checks what the chat accepts, refuses, keeps and answers, over a served game and one talkative
 * player. Both are made once and shared, so lines, friendships and the clock carry over from test
 * to test, and the order of the tests matters. Time moves mainly by game.advance, which lets the
 * paces recover and lets the people of the town speak and answer. An answer of 0 means that a line
 * was taken.
 */
import { afterAll, beforeAll, expect, test } from 'vitest';
import { HOUR, MINUTE } from '../../src/core/CommonTime';
import { noticeType } from '../../src/core/enums/home';
import { eventually } from '../../tests/eventually';
import { type SecondPlayer, secondPlayer } from '../../tests/secondPlayer';
import { befriend, isAwake } from '../friends';
import type { Player } from '../player';
import { refusals } from '../refusals';
import { type Served, serve } from '../serve';
import { linesAmong, lineTo, talkOf } from '../talks';

let served: Served;
let one: SecondPlayer;

beforeAll(async () => {
  served = await serve();
  one = await secondPlayer(served, '话多的');
});
afterAll(async () => {
  one.leave();
  await served.close();
});

const say = async (content: string) => (await one.ask('M_ID_SEND_WORLD_TALK', { content, type: 0 })).ret;

// Length is checked before wording, and by code points: 61 plain letters get notNow, while 60 wide
// signs pass the length and fail as unreadable.
test.each([
  ['早啊 老板！', 0],
  ['❤️👨‍👩‍👧 1️⃣', 0],
  ['说'.repeat(60), 0],
  ['说'.repeat(61), refusals.notNow],
  ['一\n二', refusals.unreadable],
  ['一\u2028二', refusals.unreadable],
  ['\u202e倒着说', refusals.unreadable],
  ['e\u0301\u0302\u0303\u0304', refusals.unreadable],
  ['e\u0301\u0302\u0488\ufeff\u0301', refusals.unreadable],
  ['\ufdfd 早', 0],
  ['\ufdfd'.repeat(60), refusals.unreadable],
  ['\u{1242b}一'.repeat(20), refusals.unreadable],
  [' \u3000\u200b\u3164\u2800\ufffc\u{1d159}', refusals.unreadable],
])('the line %j gets the answer %i', async (line, ret) => {
  // The rest keeps the pace out of the answers; without it a good line could be refused for the
  // rows before it.
  served.game.advance(MINUTE);
  expect(await say(line)).toBe(ret);
});

test('nobody fills the chat by himself', async () => {
  served.game.advance(MINUTE);
  const answers: number[] = [];
  for (let line = 0; line < 20; line++) answers.push(await say(`第${line}句`));
  expect(answers.filter(ret => !ret).length).toBeLessThan(6);
  expect(answers.at(-1)).toBe(refusals.tooFast);
  served.game.advance(MINUTE);
  expect(await say('歇好了')).toBe(0);
});

test('nor by going on for half an hour', async () => {
  const neighbour = await secondPlayer(served, '话少的');
  await neighbour.ask('M_ID_SEND_WORLD_TALK', { content: '有人要合作吗', type: 0 });
  neighbour.leave();
  let said = 0;
  // 180 lines at 10 seconds each make the half hour. Such gaps are meant to get past the short
  // pace, so that the long one has to hold him back.
  for (let line = 0; line < 180; line++) {
    served.game.advance(10);
    if (!(await say(`第${line}句`))) said++;
  }
  expect(said).toBeGreaterThan(60);
  expect(said).toBeLessThan(110);
  const newcomer = await secondPlayer(served, '刚来的');
  // Over 60 of his lines were taken and a newcomer is shown at most 50 of the town's, so the
  // neighbour's line is found only if one writer cannot push out the others.
  await eventually(() => {
    const [told] = newcomer.heard('M_ID_INIT_WORLD_TALK_LIST');
    expect(told?.list?.map(({ content }) => content)).toContain('有人要合作吗');
  });
  newcomer.leave();
});

test('nor that of a union where nobody can throw him out', async () => {
  const { game } = served;
  const [union] = Object.values(game.commons.unions);
  const neighbour = await secondPlayer(served, '也话少的');
  // Membership is set by name alone, without joining; if no union were found, the lines below
  // would get noUnion.
  for (const { player } of [one, neighbour]) player.unionName = union!.unionName;
  const sayThere = async ({ ask }: SecondPlayer, content: string) =>
    (await ask('M_ID_SEND_WORLD_TALK', { content, type: noticeType.UNION_TALK })).ret;
  expect(await sayThere(neighbour, '今晚一起打怪')).toBe(0);
  let said = 0;
  for (let line = 0; line < 600; line++) {
    game.advance(1);
    if (!(await sayThere(one, `第${line}句`))) said++;
  }
  neighbour.leave();
  expect(said).toBeGreaterThan(60);
  expect(said).toBeLessThan(100);
  expect(linesAmong(game, union!.unionId).map(({ content }) => content)).toContain('今晚一起打怪');
});

test('friends chat in short lines, one right after the other, and get one answer to them from whoever is up', async () => {
  const { game } = served;
  // The next number is an hour ahead of him: he neither wakes nor falls asleep meanwhile.
  const [friend, sleeper] = [true, false].map(
    isUp => game.population.all.find(({ playerId: id }) => [id, id + 1].every(one => isAwake(game, one) === isUp))!,
  );
  const write = async (person: Player, line: string) => {
    // The time of 0 does not matter, as the server builds the line anew with its own clock.
    const talk = lineTo(one.player, person.playerId, line, 0);
    return (await one.ask('M_ID_SEND_TALK', { talk })).ret;
  };
  for (const person of [friend!, sleeper!]) befriend(one.player, person);
  const answers = [await write(sleeper!, '睡了吗')];
  // Each line replaces the friend's pending thought by a later one, so six lines leave one thought
  // and bring one answer.
  for (const line of ['在吗', '？', '帮我点个赞', '谢谢', '哈哈', '晚上见']) answers.push(await write(friend!, line));
  expect(answers).toEqual(Array(7).fill(0));
  const answered = () => one.heard('M_ID_SYN_TALK').map(({ talk }) => talk.sendId);
  game.advance(MINUTE);
  await eventually(() => expect(answered()).toEqual([friend!.playerId]));
  // A thought about somebody asleep is kept until he is up, while the friend's was dropped once
  // answered and brings nothing more.
  game.advance(8 * HOUR);
  await eventually(() => expect(answered()).toEqual([friend!.playerId, sleeper!.playerId]));
});

test('whoever chats on with a friend of the town reads no answer twice', async () => {
  const { game } = served;
  // Friends of the tests above have answered before.
  const strangers = game.population.all.filter(({ playerId: id }) => !one.player.friends.includes(id));
  const { playerId } = strangers.find(({ playerId: id }) => [id, id + 1].every(other => isAwake(game, other)))!;
  befriend(one.player, game.find(playerId)!);
  for (let turn = 0; turn < 12; turn++) {
    await one.ask('M_ID_SEND_TALK', { talk: lineTo(one.player, playerId, `第${turn}句`, 0) });
    game.advance(10);
    const answers = talkOf(game, one.player.playerId, playerId).filter(({ sendId }) => sendId === playerId);
    // His answers in the talk grow by one a turn and stop at five: 1 after the first turn, 5 from
    // the fifth on.
    expect(answers).toHaveLength(Math.min(5, turn + 1));
    expect(new Set(answers.map(({ content }) => content)).size).toBe(answers.length);
  }
  // Invited to a banquet, he would put off to another day what he comes to a moment later.
  await one.ask('M_ID_SEND_TALK', { talk: { ...lineTo(one.player, playerId, '', 0), type: 1 } });
  game.advance(10);
  expect(talkOf(game, one.player.playerId, playerId).at(-1)?.sendId).toBe(one.player.playerId);
});

test('nobody reads the same sentence twice in the chat of a union', () => {
  const { game } = served;
  // A last line stands for at most 399 seconds, 200 and a remainder below 200, so after 420 the
  // union is quiet again. Some turns may still pass in silence, because the member picked can be
  // asleep; hence 40 and not 60.
  for (let turn = 0; turn < 60; turn++) game.advance(7 * MINUTE);
  const [union] = Object.values(game.commons.unions);
  const said = linesAmong(game, union!.unionId).map(({ content }) => content);
  expect(said.length).toBeGreaterThan(40);
  expect(new Set(said).size).toBe(said.length);
});
