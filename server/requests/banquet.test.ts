/*
 * Plays the banquet requests against a real server, which beforeEach starts anew for each test and
 * afterEach closes. Players come in through secondPlayer and speak through ask, while leapWhile
 * and game.advance bring the clock to a festival or past a table's end. What came of it is read
 * from the return codes and from game.commons.banquets, where the newest table stands last. Some
 * tests call the feature's act themselves, to see how the people of the town lay tables and take
 * seats without waiting for their turns.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { HOUR, MINUTE } from '../../src/core/CommonTime';
import { reg } from '../../src/core/registry';
import { leapWhile } from '../../tests/leapWhile';
import { secondPlayer } from '../../tests/secondPlayer';
import { festivalAt, isOn, runsAt } from '../calendar';
import { befriend } from '../friends';
import { progressOf } from '../participation';
import { refusals } from '../refusals';
import { newTalent } from '../roster';
import { type Served, serve } from '../serve';
import { lineTo } from '../talks';
import { banquet } from './banquet';

let served: Served;
beforeEach(async () => {
  served = await serve();
});
afterEach(() => served.close());

test('a banquet keeps its rules, and pays a host who has left', async () => {
  const { game } = served;
  const host = await secondPlayer(served, '主人');
  const guest = await secondPlayer(served, '客人');
  guest.player.talents = [500001, 500002].map(id => newTalent(id));
  host.player.talents = [newTalent(500003)];
  const open = async (tableType = 2) => (await host.ask('M_ID_PARTY_OPEN', { tableType })).ret;
  const invite = async (type: number) => (await host.ask('M_ID_PARTY_INVITE', { type })).ret;

  // Out of any festival first, so that the refusal comes from the calendar and not from his
  // points.
  leapWhile(game, now => festivalAt(now) > 0);
  expect(await open()).toBe(refusals.notOpenNow);
  leapWhile(game, now => !festivalAt(now));
  expect(await open()).toBe(refusals.notDone);
  // Celebrated points are what the first banquet of a festival asks for; without them the same
  // request has just been refused as notDone.
  host.player.celebrated += 400;
  // The type is looked at before anything else, so 3 fails although he could now afford a table.
  expect(await open(3)).toBe(refusals.notNow);
  expect(await open()).toBe(0);
  // One at a time, whatever his points are good for.
  expect(await open()).toBe(refusals.notNow);
  // Type 1 calls everybody, which only a public table may do, and his is of type 2. Friends may be
  // asked twice in a row, since only the first invitation begins the pause.
  expect([await invite(1), await invite(2), await invite(2)]).toEqual([refusals.notNow, 0, 0]);

  const { tableId } = game.commons.banquets.at(-1)!;
  const sit = async ({ ask }: typeof guest, talentId: number) =>
    (await ask('M_ID_PARTY_JOIN_TALENT', { tableId, talentId })).ret;
  // The host is counted among the people at his table, so sitDown turns him away like somebody who
  // sits there already.
  expect(await sit(host, 500003)).toBe(refusals.notNow);
  expect(await sit(guest, 500003)).toBe(refusals.notHired);
  const before = host.player.celebrated;
  // From here on his points go the way for those who are away. Leaving takes a moment, so the next
  // line waits until he is offline.
  host.leave();
  await expect.poll(() => game.online(host.player.playerId)).toBeUndefined();
  expect(await sit(guest, 500001)).toBe(0);
  // His second talent is rested, so this is refused for the guest himself, who has one seat only.
  expect(await sit(guest, 500002)).toBe(refusals.notNow);
  const [seat] = game.commons.banquets.find(banquet => banquet.tableId === tableId)!.seats;
  // The host gets just the score of the seat: 10 for the visit and 5 for each digit of the
  // ability, so an ability of 4321 brings 30.
  expect(host.player.celebrated).toBe(before + seat!.score);

  // Whoever sits there sees who comes after him, and so does whoever only looks on.
  const friend = await secondPlayer(served, '后来的');
  const late = await secondPlayer(served, '来晚的');
  friend.player.talents = [newTalent(500005)];
  late.player.talents = [newTalent(500004)];
  expect(await sit(friend, 500005)).toBe(0);
  // The guest has heard of his own sitting down before, so only the latest message counts, and it
  // is waited for.
  for (const { heard } of [guest, late])
    await expect.poll(() => heard('M_ID_PARTY_SYNC_SEATINFO').at(-1)?.party.list).toHaveLength(2);

  const { seats } = game.commons.banquets.find(banquet => banquet.tableId === tableId)!;
  // Fills the table from two seats to six with copies under the ids 2 to 5, as the length is read
  // before each push.
  while (seats.length < 6) seats.push({ ...seat!, userId: seats.length });
  expect(await sit(late, 500004)).toBe(refusals.seatsTaken);

  // A banquet lasts two hours at most, and one whose end is this very second is already over.
  game.advance(2 * HOUR);
  expect((await guest.ask('M_ID_PARTY_ENTER', { tableId })).ret).toBe(refusals.banquetOver);
  // Whoever was there remembers it, and the hall is written without it.
  expect(game.commons.banquets.map(table => table.tableId)).not.toContain(tableId);
  // The table is gone from the hall, so this record comes from the store, where it was put away
  // when a later table was laid.
  expect((await guest.ask('M_ID_PARTY_RECORD_JOIN')).records).toMatchObject([{ mainParty: { tableId } }]);
});

test('a host who has gone to bed is not in the race that begins at midnight, however late his guests come', async () => {
  const { game } = served;
  const host = await secondPlayer(served, '主人');
  const guest = await secondPlayer(served, '客人');
  guest.player.talents = [newTalent(500001)];
  host.player.missionPassId = 100;
  const raceAt = (now: number) => runsAt(now).find(run => run.activity.activityName === '推广大赛' && isOn(run, now));
  const tomorrow = (now: number) => reg.time.getZeroTimeIn(1, now);
  // Goes on to a day of a festival on which this race isn't on yet but will be at the next
  // midnight.
  leapWhile(game, now => !festivalAt(now) || raceAt(now) !== undefined || !raceAt(tomorrow(now)));
  // Ten minutes before midnight. What advance takes is a span, so the present time is subtracted.
  game.advance(tomorrow(game.now()) - 10 * MINUTE - game.now());
  host.player.celebrated += 400;
  await host.ask('M_ID_PARTY_OPEN', { tableType: 2 });
  host.leave();
  await expect.poll(() => game.online(host.player.playerId)).toBeUndefined();
  // Now it is ten past midnight, and the host has been away since before the race began.
  game.advance(20 * MINUTE);
  const { tableId } = game.commons.banquets.at(-1)!;
  expect((await guest.ask('M_ID_PARTY_JOIN_TALENT', { tableId, talentId: 500001 })).ret).toBe(0);
  // The guest has just brought him points, but they must not count in a race that began after he
  // left.
  expect(progressOf(game, host.player, raceAt(game.now())!)).toBe('0');
});

test('friends of the town come also to a host who has left with his last invitation', async () => {
  const { game } = served;
  const host = await secondPlayer(served, '主人');
  const [friend] = game.population.some(1);
  befriend(host.player, friend!);
  leapWhile(game, now => !festivalAt(now));
  host.player.celebrated += 400;
  await host.ask('M_ID_PARTY_OPEN', { tableType: 2 });
  // The hall's list is replaced whenever a table is laid, but a table keeps its own array of
  // seats, so this one still shows who sits down later.
  const { seats, tableId } = game.commons.banquets.at(-1)!;
  const talk = lineTo(host.player, friend!.playerId, '', game.now());
  // The line carries the table's id, by which pulse knows that this friend was called there.
  await host.ask('M_ID_SEND_TALK', { talk: { ...talk, type: 1, tableId } });
  host.leave();
  await expect.poll(() => game.online(host.player.playerId)).toBeUndefined();
  // An invited friend needs six seconds for his way, so a minute is ample.
  game.advance(MINUTE);
  // The table is private, so nobody of the town drops in by chance, and the friend takes one seat
  // however often pulse runs.
  expect(seats.map(({ userId }) => userId)).toEqual([friend!.playerId]);
});

test('a public banquet is the first that others find, however many the town gives', async () => {
  const { game } = served;
  const host = await secondPlayer(served, '主人');
  const guest = await secondPlayer(served, '客人');
  leapWhile(game, now => !festivalAt(now));
  // Each turn lays one more table of the town until there are ten, as many as the list shows.
  for (const person of game.population.some(20, 0)) banquet.act?.(game, person);
  host.player.celebrated += 400;
  await host.ask('M_ID_PARTY_OPEN', { tableType: 1 });
  const { list = [] } = await guest.ask('M_ID_PARTY_REFRESH_OTHERLIST');
  expect(list).toHaveLength(10);
  expect(list[0]?.name).toBe('主人');
});

test('of more public banquets than the hall shows each is found by somebody', async () => {
  const { game } = served;
  leapWhile(game, now => !festivalAt(now));
  const names = Array.from({ length: 14 }, (_, index) => `主人${index}`);
  const hosts = await Promise.all(names.map(name => secondPlayer(served, name)));
  for (const { ask, player } of hosts) {
    player.celebrated += 400;
    await ask('M_ID_PARTY_OPEN', { tableType: 1 });
  }
  // Each host is shown ten of the thirteen tables that aren't his, in an order of his own; only
  // together must they find all fourteen.
  const found = new Set<string>();
  for (const { ask } of hosts) {
    const { list = [] } = await ask('M_ID_PARTY_REFRESH_OTHERLIST');
    for (const { name } of list) found.add(name);
  }
  expect([...found].sort()).toEqual(names.sort());
});

test('a festival begins with hosts of many names', () => {
  const { game } = served;
  leapWhile(game, now => !festivalAt(now));
  game.advance(MINUTE);
  const hosts = game.commons.banquets.map(({ masterId }) => game.look(masterId)!.playerName);
  expect(hosts).toHaveLength(10);
  // Neighbours by number share the second half of it.
  expect(new Set(hosts.map(name => name.slice(-2))).size).toBeGreaterThan(3);
});

test('the town leaves seats at its tables to those who play', () => {
  const { game } = served;
  leapWhile(game, now => !festivalAt(now));
  const people = game.population.all;
  const begin = game.now();
  // Only the clock is moved by hand, so nothing but the calls of act below changes the hall.
  const clock = vi.spyOn(game, 'now');
  let crowded = 0;
  for (let second = 0; second < 8 * HOUR; second++) {
    clock.mockReturnValue(begin + second);
    // One person has his turn each second, round and round through the whole town.
    banquet.act?.(game, people[second % people.length]!);
    // At first all tables are new.
    const isFree = game.commons.banquets.some(({ endTs, seats }) => endTs > begin + second && seats.length < 6);
    if (second > 2 * HOUR && !isFree) crowded++;
  }
  // Crowded counts seconds, so less than 0.3 hours means under 1080 of the roughly 21600 seconds
  // looked at.
  expect(crowded / HOUR).toBeLessThan(0.3);
});

test('where players fill the hall the town lays more tables', () => {
  const { game } = served;
  leapWhile(game, now => !festivalAt(now));
  const people = game.population.some(40, 0);
  for (const person of people) banquet.act?.(game, person);
  // An id that isn't of the town makes a full table count as filled by players.
  const seat = { userId: 1, name: '', talentId: 1, attr: 1, score: 1 };
  for (const { seats } of game.commons.banquets) seats.push(...Array(6 - seats.length).fill(seat));
  // Full tables with players at them no longer count towards the town's ten, so ten new ones are
  // laid beside them.
  for (const person of people) banquet.act?.(game, person);
  expect(game.commons.banquets.filter(({ seats }) => seats.length < 6)).toHaveLength(10);
});
