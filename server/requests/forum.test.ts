/*
 * Plays the forum through a running server: players come in on lines of their own, open forums,
 * take seats from each other and collect what they earned. Identity, income and items are written
 * straight into the player, while time moves only as far as a test advances the game's clock
 * beyond its own pace. The last two tests call the feature's act for people of the town, and steer
 * their choices through the mocked Math.random.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { ids } from '../../assets/tables/ids';
import { HOUR, MINUTE } from '../../src/core/CommonTime';
import { reg } from '../../src/core/registry';
import { eventually } from '../../tests/eventually';
import { secondPlayer } from '../../tests/secondPlayer';
import type { Player } from '../player';
import { refusals } from '../refusals';
import { type Served, serve } from '../serve';
import { forum } from './forum';

/** What opens with the first request would bring a talent, and his income. */
const ALL = 2 ** 20 - 2;

let served: Served;

beforeEach(async () => {
  // The town's people do nothing of their own accord.
  vi.spyOn(Math, 'random').mockReturnValue(0.99);
  // Starts after the mock, so the dice are fixed from the server's first moment on.
  served = await serve();
});

afterEach(async () => {
  vi.restoreAllMocks();
  await served.close();
});

/**
 * Both helpers write identity, items and opened systems anew before they ask, so nothing that
 * happened in between decides the outcome. Only join writes the income.
 */
async function visitor(name: string, identityId: number, goldSpeed = '100') {
  const line = await secondPlayer(served, name);
  const [invitation, protectCard] = [ids.invitation, ids.protectCard].map((itemType, index) => ({
    itemId: index + 1,
    itemType,
    num: 1,
    isExist: true,
  }));
  const join = async (id: number, pos = 0) => {
    Object.assign(line.player, { identityId, goldSpeed, items: [protectCard], systemOpenId: ALL });
    return (await line.ask('M_ID_TOPFORUM_JOIN_FORUM', { id, pos })) as object;
  };
  const open = () => {
    // Opening is paid with the invitation, so each call hands out a fresh copy; a test can open
    // several forums with one visitor.
    Object.assign(line.player, { identityId, items: [{ ...invitation }], systemOpenId: ALL });
    return line.ask('M_ID_TOPFORUM_CREATE_FORUM');
  };
  return { ...line, open, join, rewards: () => line.heard('M_ID_TOPFORUM_SYNC_REWARD').map(({ forum }) => forum) };
}

test('the higher identity takes a seat, then the higher income; a card keeps it', async () => {
  const host = await visitor('东家', 12);
  const weak = await visitor('小伙计', 3);
  const rich = await visitor('大掌柜', 3, '500');
  const noble = await visitor('贵客', 9);
  await host.open();
  const id = host.player.playerId;
  expect(await host.join(id)).toMatchObject({ ret: refusals.busy });
  expect(await host.open()).toMatchObject({ ret: refusals.busy });
  expect(await rich.join(id)).toMatchObject({ ret: 0, isJoined: 1, name: null });
  // He wanted the same free seat, and was a moment too late.
  expect(await weak.join(id)).toMatchObject({ ret: refusals.seatLost });
  // Five seconds are more than the glance of two in which a seat just taken can't be challenged.
  // Now the fight is decided: both have identity 3, and an income of 100 loses to 500. The lost
  // argument blocks the next attempt for three seconds.
  served.game.advance(5);
  expect(await weak.join(id)).toMatchObject({ ret: 0, isJoined: 0, name: '大掌柜', goldSpeed: '500' });
  expect(await weak.join(id)).toMatchObject({ ret: refusals.tooFast });
  // The seat has now been held for 5 + 90 = 95 seconds. Only whole minutes count, so its holder is
  // paid for one, which is why his gain below equals the rate.
  served.game.advance(90);
  expect(await noble.join(id)).toMatchObject({ ret: 0, isJoined: 1, name: '大掌柜' });
  const rate = reg.db.StatusDB[12]!.forumExp;
  // He hears of it on a line of his own.
  const lost = { type: 102, time: 1, param2: '贵客', addForumExp: rate };
  await eventually(() => expect(rich.rewards()).toMatchObject([lost]));
  expect(rich.player.forumExp).toBe(rate);
  // He was driven out while the forum goes on, so the refusal is seatLost and not forumOver.
  expect(await rich.ask('M_ID_TOPFORUM_USE_VIPCARD')).toMatchObject({ ret: refusals.seatLost });
  expect(await noble.ask('M_ID_TOPFORUM_USE_VIPCARD')).toMatchObject({ ret: 0 });
  expect(await noble.ask('M_ID_TOPFORUM_USE_VIPCARD')).toMatchObject({ ret: refusals.notNow });
  const king = await visitor('大人物', 20);
  // The card protects for an hour. One minute before its end even identity 20 is turned away; at
  // the very second it ends the seat is open to him.
  served.game.advance(HOUR - MINUTE);
  expect(await king.join(id)).toMatchObject({ ret: refusals.seatProtected });
  served.game.advance(MINUTE);
  expect(await king.join(id)).toMatchObject({ ret: 0, isJoined: 1 });
});

test('settlements wait for each other, and skills rise in turn', async () => {
  const host = await visitor('东家', 12);
  const guest = await visitor('客人', 3);
  // The second round can open only because the first forum has ended by then: a host who still has
  // one is refused as busy.
  for (let forum = 0; forum < 2; forum++) {
    await host.open();
    await guest.join(host.player.playerId, 1);
    served.game.advance(2 * HOUR);
  }
  const rate = reg.db.StatusDB[12]!.forumExp;
  const all = (2 * HOUR) / MINUTE;
  // For 120 minutes the chairman gets 120 * 6 / 5 = 144 times the rate, rounded down for each
  // forum by itself, and this twice.
  expect(host.player.forumExp).toBe(2 * Math.floor(1.2 * all * rate));
  expect(guest.player.forumRewards).toHaveLength(2);
  // The question was still open when the forum ended, and nobody has taken his seat.
  expect(await guest.ask('M_ID_TOPFORUM_USE_VIPCARD')).toMatchObject({ ret: refusals.forumOver });
  await guest.ask('M_ID_TOPFORUM_GET_REWARD');
  await guest.ask('M_ID_TOPFORUM_GET_REWARD');
  expect((await guest.ask('M_ID_TOPFORUM_GET_ALLINFO')).reward ?? null).toBeNull();

  const learn = (skillId: number) => host.ask('M_ID_TOPFORUM_SKILL_UPGRADE', { skillId });
  const { forumExp } = host.player;
  // The sum of all levels decides whose turn it is: at 0 it is skill 1, at 1 it is skill 2. The
  // price goes by the skill's own level, so skill 2 costs 500 as well, and 499 is one short.
  expect(await learn(2)).toMatchObject({ ret: refusals.notNow });
  expect(await learn(1)).toMatchObject({ ret: 0, forumSkill: { skillid: 1, level: 1 }, curForumExp: forumExp - 500 });
  host.player.forumExp = 499;
  expect(await learn(2)).toMatchObject({ ret: refusals.noCurrency });
});

test('what happens in a forum can be read there, however often somebody argues in vain', async () => {
  const host = await visitor('东家', 12);
  const guest = await visitor('贵客', 9);
  const nuisance = await visitor('捣乱的', 3);
  await host.open();
  const id = host.player.playerId;
  await guest.join(id);
  // Three seconds are just what an argument lasts, so no attempt comes too fast. Sixty entries
  // would push the opening and the guest out of the fifty that are kept, if each attempt stayed in
  // the list.
  for (let time = 0; time < 60; time++) {
    served.game.advance(3);
    expect(await nuisance.join(id)).toMatchObject({ ret: 0, isJoined: 0 });
  }
  // Fetched only now, because the server replaces the array with each event; one taken earlier
  // would be out of date.
  const { dynamic } = served.game.commons.forums.find(({ createUid }) => createUid === id)!;
  expect(dynamic.map(({ param1 }) => param1)).toEqual(['东家', '贵客', '捣乱的']);
  expect(dynamic.at(-1)?.ts).toBe(served.game.now());
});

test('a host who rises is seen with his new identity', async () => {
  const host = await visitor('东家', 3, '50000');
  await host.open();
  // Others in town have forums, too.
  const told = () => host.heard('M_ID_TOPFORUM_SYNC_FORUM').map(({ forum }) => forum);
  const shown = () => told().findLast(forum => forum?.createUid === host.player.playerId)?.titleId;
  await eventually(() => expect(shown()).toBe(3));
  Object.assign(host.player, { goldSpeed: '50000', identityGetRewardTime: served.game.now() });
  expect(await host.ask('M_ID_UPDATE_IDENTITY')).toMatchObject({ identityId: 4 });
  await eventually(() => expect(shown()).toBe(4));
});

test('whoever comes to a full hall finds a seat soon, however weak he is', async () => {
  const { game } = served;
  const newcomer = await visitor('新来的', 1);
  const { all } = game.population;
  const [late, ...hosts] = all.slice(0, 5) as [Player, ...Player[]];
  // The last one's rank doesn't open the forum to anybody.
  for (const host of [all.at(-1)!, ...hosts]) forum.act!(game, host);
  const { forums } = game.commons;
  expect(forums.map(({ createUid }) => createUid)).toEqual(hosts.map(({ playerId }) => playerId));
  const guest = { member: 1, joinTs: 0, vipEndTs: 0, name: '', fig: '', titleId: 20, titleName: '', goldSpeed: '0' };
  // With every seat taken, the next person of the town has to open a fifth forum, whatever the
  // dice say.
  for (const { member } of forums) member.push(...[0, 1, 2].map(pos => ({ ...guest, pos, strongestTalentId: null })));
  forum.act!(game, late);
  const free = forums.find(({ member }) => member.length < 3);
  expect(await newcomer.join(free?.createUid ?? 0)).toMatchObject({ ret: 0, isJoined: 1 });
});

test('whoever opens a forum beside eight of the town has guests, too', async () => {
  const { game } = served;
  const host = await visitor('东家', 12);
  const { all } = game.population;
  const [guest, ...others] = all.slice(0, 9) as [Player, ...Player[]];
  game.commons.forums = [];
  vi.mocked(Math.random).mockReturnValue(0);
  for (const person of others) forum.act!(game, person);
  vi.mocked(Math.random).mockReturnValue(0.99);
  await host.open();
  // Reversed in place, so the host's forum comes first and a roll of 0 picks it. It is the ninth,
  // but only the eight of the town count against the limit, and so the guest may still sit down.
  const [own] = game.commons.forums.reverse();
  vi.mocked(Math.random).mockReturnValue(0);
  // The first one's rank doesn't open the forum to anybody.
  for (const person of [all.at(-1)!, guest]) forum.act!(game, person);
  expect([own?.createUid, own?.member.map(({ member }) => member)]).toEqual([host.player.playerId, [guest.playerId]]);
});
