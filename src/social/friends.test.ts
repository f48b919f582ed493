/*
 * Plays friendship through the real screens against a game server, with a second player on a line
 * of his own. Tests tap and type as the player would, then check both ends: the texts on the
 * screen and the player objects on the server. Since messages travel between the two, most steps
 * wait with `appear`, `read`, `soon` or `eventually` before the next tap. openWithOther sets the
 * stage for all of them, and closeScreen clears it after each test.
 */
import { afterEach, expect, test, vi } from 'vitest';
import { befriend, tellBoth } from '../../server/friends';
import type { Player } from '../../server/player';
import { deliverTalk, lineTo } from '../../server/talks';
import { newTicket } from '../../server/web/gate';
import { eventually } from '../../tests/eventually';
import { openLine, secondPlayer } from '../../tests/secondPlayer';
import { textOf } from '../../tests/sight';
import { systemGoToId } from '../core/enums/home';
import { reg } from '../core/registry';
import { engine } from '../engine';
import type { talkTemp } from '../net/records';
import { MOST_FRIENDS } from '../player/friends';
import { appear, closeScreen, openScreen, pass, read, see, soon, tap, texts, typeIn } from '../ui/testing';

// The next test opens a screen of its own and must not meet the old one.
afterEach(closeScreen);

/** That page, with somebody else in town, and nobody of the town who now and then asks the two as well. */
async function openWithOther(page: number = systemGoToId.FRIEND, own: Partial<Player> = {}) {
  const played = await openScreen(() => void reg.fun.goToLayById(page), { player: own });
  // Replaced by a function that does nothing, so no townsman adds a request or a friend that a
  // test would count.
  vi.spyOn(played.game.population, 'live').mockReturnValue();
  return { ...played, other: await secondPlayer(played, '对面老板') };
}

test('a stranger is found, asked, talked to and left', async () => {
  const { other, player, tips } = await openWithOther();
  expect(texts()).toContain('好友数量：0/200');
  tap('inputBut');
  await appear('addAllBut');
  // The space at the end is on purpose: searchButCab has to trim it. Part of the name is enough to
  // find him.
  typeIn('inputEdb', '对面 ');
  tap('searchBut');
  await read(/对面老板/);
  tap('ssBut');
  // Looks at the other player's record on the server; the tip alone would not prove that the
  // request reached him.
  await eventually(() => expect(other.player.applies).toEqual([player.playerId]));
  await eventually(() => expect(tips).toContain('申请成功，请等待好友处理！'));
  await other.ask('M_ID_APPLY_DEAL', { playerId: player.playerId, isAgree: true });
  // Search covers the main panel here, so this goes back and does not close the popup.
  tap('closeBut');
  await read('好友数量：1/200');

  await appear('liaotianBut');
  tap('liaotianBut');
  await appear('deleteBut');
  typeIn('edb', '<b>早</b>');
  tap('laBut');
  // The text travels as it was typed. Escaping happens on display, as the next check shows.
  await eventually(() => expect(other.heard('M_ID_SYN_TALK').at(-1)?.talk.content).toBe('<b>早</b>'));
  await read(/&lt;b&gt;早&lt;\/b&gt;/);
  const { talk } = other.heard('M_ID_SYN_TALK').at(-1)!;
  // Takes over the fields of the line he heard and changes the text and the receiver.
  const answer = { ...talk, content: '早啊', receiveId: player.playerId } as talkTemp;
  await other.ask('M_ID_SEND_TALK', { talk: answer });
  await read(/早啊/);

  tap('deleteBut');
  await appear('rightBut');
  // Parting asks for confirmation first. This is the dialog's button that sends the deletion.
  tap('rightBut');
  await eventually(() => expect(player.friends).toEqual([]));
  await read('好友数量：0/200');
});

test('a talk ends with the friendship', async () => {
  const { game, other, player, tips } = await openWithOther();
  // Makes them friends directly on the server, without request and answer, and then tells the
  // clients.
  befriend(other.player, player);
  tellBoth(game, player, other.player, true);
  await appear('liaotianBut');
  tap('liaotianBut');
  await appear('deleteBut');
  // The other one ends it while the player still has the talk open.
  await other.ask('M_ID_DEL_FRIEND', { playerId: player.playerId });
  await read('好友数量：0/200');
  // The whole list is compared, so a second tip would fail the test too.
  expect(tips).toEqual(['你们已经不是好友了']);
});

test('a talk goes on under the new name of a friend', async () => {
  const { game, other, player } = await openWithOther();
  befriend(other.player, player);
  tellBoth(game, player, other.player);
  await appear('liaotianBut');
  tap('liaotianBut');
  await read(/与.*对面/);
  // Changed on the server only; the next step waits until the client has learned of it.
  other.player.playerName = '隔壁老板';
  await soon(() => expect(reg.userMgr.myFriends[0]?.playerName).toBe('隔壁老板'));
  // The heading is expected to follow once a line arrives under the new name.
  deliverTalk(game, player, lineTo(other.player, player.playerId, '是我', game.now()));
  await read(/与.*隔壁/);
});

test('a request waits until there is room for another friend', async () => {
  // Ids 0 to 199 fill all 200 places.
  const strangers = Array.from({ length: MOST_FRIENDS }, (_, id) => id);
  const { other, player, tips } = await openWithOther(systemGoToId.FRIEND, { friends: strangers });
  await other.ask('M_ID_ADD_FRIEND', { playerId: player.playerId });
  tap('shenBut');
  await appear('agreeBut');
  tap('agreeBut');
  // Being refused for lack of room must not use up the request, as it is answered again below.
  await eventually(() => expect(tips).toEqual(['好友已满，先和几位告别吧']));
  // 199 friends are left, so there is room for exactly one.
  player.friends.pop();
  await appear('agreeBut');
  tap('agreeBut');
  await eventually(() => expect(other.player.friends).toEqual([player.playerId]));
});

// Either answer clears the request, but agreeing alone adds a friend. Each row also fills `%s` and
// `%i` in the title.
test.each([
  ['agreeBut', 1],
  ['refuseBut', 0],
])('%s leaves the player with %i friends', async (answer, friends) => {
  const { other, player } = await openWithOther();
  await other.ask('M_ID_ADD_FRIEND', { playerId: player.playerId });
  tap('shenBut');
  await appear(answer);
  tap(answer);
  await eventually(() => expect([player.applies, player.friends.length]).toEqual([[], friends]));
});

test('a double tap answers one request, and not the next', async () => {
  const played = await openWithOther();
  const { other, player } = played;
  // Two requests wait, so another one moves up once the first is answered.
  for (const stranger of [other, await secondPlayer(played, '隔壁老板')]) {
    await stranger.ask('M_ID_ADD_FRIEND', { playerId: player.playerId });
  }
  tap('shenBut');
  await appear('modelNode1 > agreeBut');
  tap('modelNode1 > agreeBut');
  // Once the answer has come, and uncovered the next one.
  await soon(() => expect(reg.userMgr.myApplys).toHaveLength(1));
  // The second tap goes to the spot where the finger last was, without looking for a button. It
  // would hit whatever has moved there, 0.05 seconds after the answer.
  for (const type of ['touchstart', 'touchend'] as const) {
    pass(0.05);
    engine.touch(type, engine.finger);
  }
  await appear('agreeBut');
  // Two friends here would mean that the second tap had agreed to the next request.
  expect(player.friends).toHaveLength(1);
});

test('a request that comes while the list is open leaves the others where the finger reaches for them', async () => {
  const played = await openWithOther();
  const { other, player } = played;
  await other.ask('M_ID_ADD_FRIEND', { playerId: player.playerId });
  tap('shenBut');
  await appear('modelNode1 > agreeBut');
  // Arrives when the list is already open, between the moment the player sees a row and the moment
  // he taps it.
  const latest = await secondPlayer(played, '隔壁老板');
  await latest.ask('M_ID_ADD_FRIEND', { playerId: player.playerId });
  await read(/对面老板/, /隔壁老板/);
  tap('modelNode1 > agreeBut');
  // The first row must still belong to the one who asked first, and the latecomer's request must
  // still be open.
  await eventually(() => expect(player.friends).toEqual([other.player.playerId]));
  expect(player.applies).toEqual([latest.player.playerId]);
});

test('who comes and who goes is seen on the open list', async () => {
  const { game, other, player, port } = await openWithOther();
  befriend(other.player, player);
  await read(/对面老板/);
  // A row is taken as away when it shows a last login.
  const lastSeen = () => texts().some(text => text.startsWith('上次登录'));
  expect(lastSeen()).toBe(false);
  other.leave();
  // The server notices the closed line a little later. Asking before that would still find him
  // online.
  await eventually(() => expect(game.online(other.player.playerId)).toBeUndefined());
  // The list may be asked for while he is away for a moment only.
  reg.fun.sendGetPlayerOnlineInfo(false);
  await read(/^上次登录/);
  // He comes back on a new line with a fresh ticket, and the open list has to notice by itself.
  await openLine(`localhost:${port}/${newTicket(other.player)}`, other.player.playerId);
  await soon(() => expect(lastSeen()).toBe(false));
});

test('whoever reaches for a friend does not get the one who has just come in his place', async () => {
  const played = await openWithOther();
  const { game, other, player, port } = played;
  const late = await secondPlayer(played, '隔壁老板');
  for (const friend of [late, other]) {
    befriend(friend.player, player);
    tellBoth(game, player, friend.player);
  }
  // Friends who are online come first, so his leaving puts the other one in the first row.
  late.leave();
  await eventually(() => expect(game.online(late.player.playerId)).toBeUndefined());
  reg.fun.sendGetPlayerOnlineInfo(false);
  const first = (name: string) => soon(() => expect(textOf(see('modelNode1 > nameRit'))).toContain(name));
  await first('对面老板');
  // His return brings him back to the top, and the first row changes hands.
  await openLine(`localhost:${port}/${newTicket(late.player)}`, late.player.playerId);
  await first('隔壁老板');
  const talksTo = () => reg.ui.friendTalkLayer?._curFriend?.playerId;
  tap('modelNode1 > liaotianBut');
  // Right after the change a tap on that row must open no talk, neither with the old friend nor
  // with the new one.
  expect(talksTo()).toBeUndefined();
  // Half a second later the same tap counts again and reaches the one now shown.
  pass(0.5);
  tap('modelNode1 > liaotianBut');
  await soon(() => expect(talksTo()).toBe(late.player.playerId));
});

test('a blessing that comes while its list is open is no news afterwards', async () => {
  const { other, player } = await openWithOther(systemGoToId.WISH_RUMOR);
  // The page of well-wishers is already open when the blessing comes.
  befriend(other.player, player);
  await other.ask('M_ID_DIANZAN', { playerId: player.playerId });
  await read(/赞赞赞/);
  // Seen as it arrived, so nothing may be flagged as new.
  expect(reg.userMgr.isHaveNewWishRumor).toBe(false);
});

test('the richest of the world is no mere first man of his town, neither among friends nor among well-wishers', async () => {
  const { game, other, player } = await openWithOther();
  // Set before the clients are told, so that the friend list gets it with the news of the
  // friendship.
  other.player.identityId = 25;
  befriend(other.player, player);
  tellBoth(game, player, other.player);
  await read('世界首富');
  await other.ask('M_ID_DIANZAN', { playerId: player.playerId });
  // The same title is then checked on the second page, which lists well-wishers instead of
  // friends.
  reg.fun.goToLayById(systemGoToId.WISH_RUMOR);
  await read(/赞赞赞/, '世界首富');
});
