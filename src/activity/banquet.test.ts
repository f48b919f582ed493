/*
 * Plays banquets through the real screens against a simulated game. Each test reaches the hall
 * through `openHall`, then taps, moves the game's clock and compares what the screen shows with
 * what the game holds for the player. The client learns of changes with a delay, so a check on it
 * usually waits, while one on the game's own state can often follow at once.
 */
import { afterEach, expect, test, vi } from 'vitest';
import { festivalAt, runsAt } from '../../server/calendar';
import { befriend, tellBoth } from '../../server/friends';
import { eventually } from '../../tests/eventually';
import { leapWhile } from '../../tests/leapWhile';
import { HOUR } from '../core/CommonTime';
import { reg } from '../core/registry';
import { Button } from '../engine';
import { isFestival } from '../player/activities';
import { createPartyInviteLay, createPartyLay, enterPartyMainLay } from '../ui/openers/activities';
import { ResMgr } from '../ui/ResMgr';
import { appear, closeScreen, holdBack, openScreen, pass, read, see, soon, stands, tap, typeIn } from '../ui/testing';

afterEach(closeScreen);

/** The hall on the first day of a festival, for somebody with so many points. */
async function openHall(points: number) {
  // Any screen will do to start with, since the hall itself can only be opened when the festival
  // has begun.
  const played = await openScreen(() => reg.commonUi.createRuleLay(25), { player: { identityId: 0 } });
  const { game, player } = played;
  // Two leaps are needed. The first leaves a festival that is already running, the second stops
  // where the next one begins, so that a test has its whole length ahead.
  leapWhile(game, now => festivalAt(now) > 0);
  leapWhile(game, now => !festivalAt(now));
  await eventually(() => expect(reg.userMgr.festivalTypeId).toBe(festivalAt(game.now())));
  // Points are added on the game's side. The hall is opened only when the client counts them too,
  // because its buttons depend on that number.
  player.celebrated += points;
  await eventually(() => expect(reg.userMgr.getFestivalTotalScore()).toBe(points));
  createPartyLay();
  await appear('宴会厅');
  return played;
}

test('a player opens his table, invites, has guests, and needs more points for the next one', async () => {
  const { game, player, tips } = await openHall(150);
  const friend = game.population.near(player, 1)[0]!;
  befriend(player, friend);
  const { curScore } = player;
  tap('openBtn');
  pass(0.5);
  // Who reads with his finger hasn't changed his mind.
  tap('可以邀请全服玩家');
  // Holds the table's screen back until `arrive` is called, so that the moment between opening a
  // table and seeing it can be checked.
  const arrive = holdBack('YH_partyMainLay');
  tap('publicBtn');
  await appear('tips');
  // He waits in the hall, and not on the square before it.
  expect(reg.ui.partyLay?.valid).toBe(true);
  arrive();
  await soon(() => expect(reg.ui.partyLay).toBeUndefined());
  tap('tips');
  await read('获得积分:20');
  const own = game.commons.banquets.find(({ masterId }) => masterId === player.playerId)!;
  expect(player.curScore).toBe(curScore + 20);
  expect(reg.userMgr.partyOpenCnt).toBe(1);

  tap('全服邀请');
  await soon(() => expect(tips).toContain('邀请成功'));
  expect(game.lines.at(-1)).toMatchObject({ type: 201, sendId: own.tableId });
  tap('全服邀请');
  await eventually(() => expect(tips).toContain('请等待冷却时间'));

  // The time passes in twenty steps of 10 and not in one leap, which gives guests many occasions
  // to come.
  for (let turn = 0; turn < 20; turn++) game.advance(10);
  expect(own.seats.length).toBeGreaterThan(0);
  // The sum starts at the 20 points for opening. Guests who bring 25 and 10 would make it 55, and
  // the host's score must have grown by just that.
  const earned = own.seats.reduce((sum, { score }) => sum + score, 20);
  await read(`获得积分:${earned}`);
  expect(player.curScore).toBe(curScore + earned);

  createPartyInviteLay();
  await stands('partyInviteLay');
  game.advance(2 * HOUR);
  await soon(() => expect(tips).toContain('宴会结束'), 1);
  expect(reg.ui.partyInviteLay).toBeUndefined();
  createPartyLay();
  await appear('宴会厅');
  // Compared with the actual total, so the check holds on either side of the 300 points that a
  // second table asks for.
  expect(see('openBtn').get(Button)?.interactable).toBe(reg.userMgr.getFestivalTotalScore() >= 300);
});

test('a table laid on the last evening is cleared with the festival', async () => {
  const { game, player } = await openHall(150);
  const { endTime } = runsAt(game.now()).find(({ activity }) => isFestival(activity))!;
  // One hour is left, less than a table otherwise gets, so its end has to be cut to the
  // festival's.
  game.advance(endTime - HOUR - game.now());
  tap('openBtn');
  tap('publicBtn');
  await appear('tips');
  expect(game.commons.banquets.find(({ masterId }) => masterId === player.playerId)?.endTs).toBe(endTime);
  // The same limit holds for the tables of the others in the town.
  expect(game.commons.banquets.filter(({ endTs }) => endTs > endTime)).toEqual([]);
});

test('a guest finds a table by its number, sends one talent, and has it among his records', async () => {
  const { game, player, tips } = await openHall(0);
  game.advance(20);
  const [table] = game.commons.banquets;
  // Clears the seats, so that the player is sure to find a free one.
  table!.seats.length = 0;
  tap('searchBtn');
  await appear('tianBut');
  // Nothing, letters, a negative number and a number without a table: each has to be turned down
  // with a tip, and the search stays open for the next try.
  for (const [text, tip] of [
    ['', '请输入搜索内容！'],
    ['abc', '请输入宴会id！'],
    ['-5', '请输入宴会id！'],
    ['1', '搜索不到该玩家举办的宴会'],
  ] as const) {
    typeIn('inputEdb', text);
    tap('tianBut');
    await eventually(() => expect(tips).toContain(tip));
  }
  // The number is also found with the sign behind it that a player may type along.
  typeIn('inputEdb', `${table!.tableId}号`);
  tap('tianBut');
  await read('举办：公开宴会');
  tap('joinBtn');
  await appear('sitBtn');
  const { curScore } = player;
  tap('sitBtn');
  await appear('chuzhanBut');
  tap('modelNode1');
  tap('chuzhanBut');
  await eventually(() => expect(tips).toContain('恭喜您获得10积分'));
  expect(player.curScore).toBe(curScore + 10);
  const seat = table!.seats.find(({ userId }) => userId === player.playerId)!;
  await read(`积分:${seat.score}`);
  // One guest sends one talent, so the way to sit down is gone once he has a seat.
  expect(() => see('sitBtn')).toThrow();

  tap('guanbiBut');
  await appear('宴会厅');
  tap('recordBtn');
  await appear('参加宴会');
  tap('参加宴会');
  await read(`产生积分:${seat.score}`);
});

test('a guest also sees who has sat down while the table was loading', async () => {
  const { game } = await openHall(0);
  game.advance(20);
  const { tableId } = game.commons.banquets[0]!;
  const seat = { userId: 7, name: '先到的老周', talentId: 500001, attr: 100, score: 25 };
  const { loadPre } = ResMgr;
  const line = vi.spyOn(ResMgr, 'loadPre').mockImplementation((path, ...then) => {
    const { userMgr } = reg;
    // The seat is reported after the visit has begun but before the screen exists, so the screen
    // has to read the list when it opens and can't rely on being told.
    if (path.endsWith('YH_partyMainLay')) userMgr.syncPartySeat({ party: { ...userMgr.visitedParty!, list: [seat] } });
    loadPre(path, ...then);
  });
  enterPartyMainLay(tableId);
  await read(seat.name);
  // `afterEach` only closes the screen, so the spy must go here or it would stay for the next
  // test.
  line.mockRestore();
});

test('several friends are invited in one go, and those of the town come', async () => {
  const { game, player, tips } = await openHall(150);
  const friends = game.population.near(player, 2);
  for (const friend of friends) {
    befriend(player, friend);
    tellBoth(game, player, friend);
  }
  tap('openBtn');
  tap('privateBtn');
  await appear('tips');
  tap('tips');
  await read('获得积分:20');
  expect(() => see('serverBtn')).toThrow();
  tap('friendBtn');
  await appear('邀请好友');
  await read(new RegExp(friends[0]!.playerName));
  tap('modelNode1 > inviteBut');
  await eventually(() => expect(tips).toHaveLength(1));
  const { nextInviteFriendTs } = player.hosting;
  expect(nextInviteFriendTs).toBeGreaterThan(game.now());
  game.advance(10);
  tap('modelNode2 > inviteBut');
  await eventually(() => expect(tips).toEqual(['邀请成功', '邀请成功']));
  // The second invitation falls within the wait that the first one began. It goes through and
  // doesn't make the wait longer.
  expect(player.hosting.nextInviteFriendTs).toBe(nextInviteFriendTs);
  game.advance(10);
  const own = game.commons.banquets.find(({ masterId }) => masterId === player.playerId)!;
  // Friends may arrive in either order, so both lists are sorted before they are compared.
  expect(own.seats.map(({ userId }) => userId).sort()).toEqual(friends.map(({ playerId }) => playerId).sort());
});
