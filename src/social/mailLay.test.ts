/*
 * Plays through the mailbox against a game server run by the tests: reading, claiming, deleting,
 * letters dated ahead, and the single row and panel. The tests tap texts or node names, then
 * compare the server's `player` with the client's `reg.userMgr`. Answers take time, so what
 * depends on them is awaited with `soon`, `appear` or `eventually`.
 */
import { afterEach, expect, test, vi } from 'vitest';
import { prize } from '../../assets/tables/ids';
import { sendLetter } from '../../server/letters';
import { eventually } from '../../tests/eventually';
import { HOUR, MINUTE } from '../core/CommonTime';
import { reg } from '../core/registry';
import { createMailConLay, createMailItem, createMailLay } from '../ui/openers/social';
import { appear, closeScreen, openScreen, pass, see, soon, tap, texts } from '../ui/testing';

afterEach(closeScreen);

/** The player's clock may be a second behind the letter that welcomes him. */
const openBox = () =>
  void eventually(() => {
    // The mailbox leaves out letters dated after the client's clock, so it is opened only once the
    // first one counts as arrived.
    expect(reg.userMgr.myMails[0]?.time).toBeLessThanOrEqual(reg.time.getServerTime());
    createMailLay();
  });

test('a letter is read, its gift taken once, and then it can go', async () => {
  const { player, tips } = await openScreen(openBox, { player: { diamond: 10 } });
  expect(texts()).toEqual(expect.arrayContaining(['欢迎来到黄铜镇', '未读邮件']));
  // The welcome letter still holds its gift, so nothing may be deleted and only a tip appears.
  tap('删除已读');
  expect(tips).toEqual(['没有可删除的邮件!']);
  tap('欢迎来到黄铜镇');
  await appear('领取');
  tap('领取');
  await appear('已领取');
  // The 10 from the start and 50 from the letter, the same on both sides.
  expect([player.diamond, Number(reg.userMgr.diamond)]).toEqual([60, 60]);
  tap('guanbiBut');
  pass(0.5);
  tap('删除已读');
  await appear('noMailSpr');
  expect(player.letters).toEqual([]);
});

test('all gifts at once, but none that has yet to arrive; plain letters close by their button', async () => {
  const { game, player, tips } = await openScreen(openBox, { player: { diamond: 10 } });
  const time = game.now() - 60;
  const gift = prize({ diamonds: 5 });
  sendLetter(game, player, { title: '早', content: '', prize: gift, time });
  sendLetter(game, player, { title: '明天', content: '', prize: gift, time: game.now() + 1000 });
  sendLetter(game, player, { title: '晚', content: '晚安', time });
  // The welcome letter and the three sent. The client holds the one dated ahead, too, though it
  // does not list it.
  await soon(() => expect(reg.userMgr.myMails).toHaveLength(4));
  tap('一键领取');
  await eventually(() => expect(tips).toEqual(['一键领取成功！']));
  // 10 + 50 + 5: the gift dated 1000 ahead is not paid.
  expect([player.diamond, Number(reg.userMgr.diamond)]).toEqual([65, 65]);
  await appear('+55');
  await appear('晚');
  expect(texts()).not.toContain('明天');
  tap('晚');
  await appear('确定');
  tap('确定');
  expect(texts()).toContain('一键领取');
  // Nothing is written in this one.
  tap('早');
  // The dialog shows the title in place of the empty content, and its gift went with the others.
  await appear('已领取');
});

test('a letter that comes while the mailbox is open lies in it at once, and a later one when it is time', async () => {
  const { game, player } = await openScreen(openBox);
  sendLetter(game, player, { title: '早', content: '' });
  sendLetter(game, player, { title: '晚', content: '', time: game.now() + HOUR });
  await appear('早');
  expect(texts()).not.toContain('晚');
  game.advance(HOUR);
  await appear('晚');
});

test('whoever empties his box just as a letter comes keeps nothing of it, though his clock is behind', async () => {
  const { game, player, tips } = await openScreen(openBox);
  game.advance(MINUTE);
  // The client is now 2 behind the server: it holds the new letter but does not list it yet, while
  // the server already counts it as arrived.
  const now = vi.spyOn(reg.time, 'getServerTime').mockReturnValue(game.now() - 2);
  sendLetter(game, player, { title: '早', content: '', prize: prize({ diamonds: 5 }) });
  await soon(() => expect(reg.userMgr.myMails).toHaveLength(2));
  tap('一键领取');
  await eventually(() => expect(tips).toHaveLength(1));
  tap('删除已读');
  await eventually(() => expect(tips).toHaveLength(2));
  now.mockRestore();
  expect([player.letters, reg.userMgr.myMails]).toEqual([[], []]);
});

test('no gift is thrown away for news, and both sides keep the same letters', async () => {
  const { game, player } = await openScreen(openBox);
  for (let day = 0; day < 120; day++) sendLetter(game, player, { title: '借梯子', content: `第${day}天` });
  // Sorted, since only the set of letters must agree, not their order.
  const numbers = (letters: { mesId: number }[]) => letters.map(({ mesId }) => mesId).sort((a, b) => a - b);
  await eventually(() => expect(numbers(reg.userMgr.myMails)).toEqual(numbers(player.letters)));
  // The welcome letter is the oldest, but its gift is untaken, so it outlasts newer letters
  // without one.
  expect(player.letters[0]?.title).toBe('欢迎来到黄铜镇');
  expect(player.letters.length).toBeLessThan(50);
});

test('a letter on its own opens on the panel, which gives its gift and hides', async () => {
  const letter = () => reg.userMgr.myMails[0]!;
  const { player } = await openScreen(() => createMailConLay(letter()), { player: { diamond: 10 } });
  tap('guanbiBut');
  expect(texts()).not.toContain('领取');
  createMailItem(letter());
  await appear('未读邮件');
  // The tap marks the letter read and hands it to the hidden panel, whose `setData` shows it
  // again.
  tap('row');
  await appear('已读');
  reg.commonUi.nodeOf('mailItem')?.destroy();
  tap('领取');
  await soon(() => see('已领取'));
  expect(player.diamond).toBe(60);
  await eventually(() => expect(reg.commonUi.layerIsShow('commonRewardLay')).toBe(true));
});
