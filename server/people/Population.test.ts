import { cpSync, mkdtempSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { FROM_OPENING_EVENT, FROM_SIGN_IN, FROM_TIERS, talentId, WITH_IDENTITY } from '../../assets/tables/joining';
import { DAY, HOUR, MINUTE } from '../../src/core/CommonTime';
import { banquetType } from '../../src/core/enums/social';
import { reg } from '../../src/core/registry';
import { eventually } from '../../tests/eventually';
import { secondPlayer } from '../../tests/secondPlayer';
import { register } from '../accounts';
import { runsAt } from '../calendar';
import { GameServer } from '../GameServer';
import { handOver } from '../membership';
import { countProgress, heldBy } from '../participation';
import { type Served, serve } from '../serve';
import { markSeen } from '../state';
import { FIRST_ID } from './Population';

let served: Served;
beforeEach(async () => {
  served = await serve();
});
afterEach(() => served.close());

test('somebody is found by strength, union, friendship or lot', () => {
  const { population } = served.game;
  // Once all are known, nobody's strength is a guess any more.
  for (const { playerId } of population.all) population.get(playerId);
  const [weakest, , stronger] = population.near(register(served.game, { userName: 'new' }), 3);
  expect([weakest!.strength, stronger!.strength]).toEqual([
    population.all.at(-1)!.strength,
    population.all.at(-3)!.strength,
  ]);
  const [someone] = population.some(1, 7);
  expect(population.some(2, 7)[0]).toBe(someone);
  const member = population.all.find(({ unionName }) => unionName)!;
  expect(population.ofUnion(member.unionName)).toContain(member);
  const demo = register(served.game, { userName: 'demo' });
  const friend = population.get(demo.friends[0]!);
  expect(friend?.friends).toContain(demo.playerId);
});

test('whoever still joins the company to try the game with is not there yet', () => {
  const { identityId, talents, rechargeValue, vipLevel } = register(served.game, { userName: 'demo' });
  const promised = Object.entries(WITH_IDENTITY).flatMap(([step, talent]) => (Number(step) > identityId ? talent : []));
  const present = talents.map(talent => talent.talentId);
  const coming = [...promised, ...FROM_TIERS, ...FROM_OPENING_EVENT, ...FROM_SIGN_IN].map(talentId);
  expect(present.filter(id => coming.includes(id))).toEqual([]);
  expect(present.length).toBeGreaterThanOrEqual(15);
  expect([rechargeValue, vipLevel]).toEqual([0, 0]);
});

test('they grow day by day, and keep what happens to them', async () => {
  const folder = mkdtempSync(join(tmpdir(), 'town-'));
  const game = new GameServer({ folder });
  const person = game.population.get(FIRST_ID)!;
  const { playerId, goldSpeed, mansionLevel, buildings } = person;
  const plots = buildings.length;
  person.heartNum = 7;
  // There is no room for one more.
  buildings.at(-1)!.staffCount = 200;
  game.advance(DAY);
  expect(Number(person.goldSpeed)).toBeGreaterThan(Number(goldSpeed));
  expect([person.buildings.length, person.mansionLevel]).toEqual([plots + 1, mansionLevel + 1]);
  await game.close();
  const later = new GameServer({ folder });
  expect(later.find(playerId)?.heartNum).toBe(7);
  await later.close();
});

test('whoever begins in an old town still finds some who are as strong as he', () => {
  const { game } = served;
  for (let turn = 0; turn < 45; turn++) game.advance(10 * DAY);
  const rivals = game.population.near({ playerId: 0, prowess: 5000 }, 4);
  expect(Math.max(...rivals.map(({ prowess }) => prowess))).toBeLessThan(10_000);
});

test('whoever starts the server finds what the town has done in the last hour', async () => {
  const game = new GameServer({ folder: mkdtempSync(join(tmpdir(), 'town-')) });
  const { forums, unions, warNews } = game.commons;
  expect(forums.flatMap(({ member }) => member).length).toBeGreaterThan(0);
  expect(game.people.flatMap(({ cooperations }) => cooperations).length).toBeGreaterThan(0);
  const times = [...warNews.map(news => news.lastupdatetime), ...unions[1]!.news.map(news => news.sendTime)];
  expect(Math.min(...times)).toBeLessThan(game.now() - HOUR / 2);
  expect(Math.max(...times)).toBeLessThanOrEqual(game.now());
  await game.close();
});

test('while the server is off guests come who were invited, and races end on their day and pay', async () => {
  const folder = mkdtempSync(join(tmpdir(), 'town-'));
  const game = new GameServer({ folder });
  const host = register(game, { userName: 'demo' });
  const masterId = host.playerId;
  countProgress(host, runsAt(game.now()), game.now());
  const endTs = game.now() + 2 * HOUR;
  game.commons.banquets.push({ tableId: 1, tableType: banquetType.PUBLIC, masterId, endTs, seats: [] });
  await game.close();
  vi.useFakeTimers({ toFake: ['Date'], now: Date.now() + 5 * DAY * 1000 });
  const later = new GameServer({ folder });
  expect(later.commons.banquets.find(banquet => banquet.masterId === masterId)?.seats).not.toEqual([]);
  // It is Monday: the race for the fastest growth ended with last Wednesday.
  const thursday = reg.time.getCurZeroTime(later.now() - 4 * DAY);
  const champions = Object.values(later.commons.halls).flat();
  expect(champions.filter(({ enterTime }) => enterTime === thursday)).toHaveLength(later.servers.length);
  expect(later.find(masterId)!.letters.map(({ title }) => title)).toContain('赚速大赛奖励');
  await later.close();
  vi.useRealTimers();
});

test('a server that was stopped just after midnight does not live the end of the day before once more', async () => {
  const folder = mkdtempSync(join(tmpdir(), 'town-'));
  const game = new GameServer({ folder });
  game.advance(reg.time.getCurZeroTime(game.now()) + DAY - 20 - game.now());
  game.advance(40);
  const [classid] = Object.keys(reg.db.UniversityClassDB);
  game.commons.college.classes = { [classid!]: [] };
  await game.close();
  vi.useFakeTimers({ toFake: ['Date'], now: Date.now() + (DAY - HOUR) * 1000 });
  const later = new GameServer({ folder });
  expect(later.commons.college.classes).toHaveProperty(classid!);
  await later.close();
  vi.useRealTimers();
});

test('a midnight is made up for when the server ends before it has done its work, though somebody has seen it', async () => {
  const folder = mkdtempSync(join(tmpdir(), 'town-'));
  const game = new GameServer({ folder });
  const player = register(game, { userName: 'demo' });
  countProgress(player, runsAt(game.now()), game.now());
  const friday = reg.time.getCurZeroTime(game.now()) + 2 * DAY;
  vi.useFakeTimers({ toFake: ['Date'], now: (friday - 1) * 1000 });
  game.advance(0);
  vi.setSystemTime(friday * 1000);
  markSeen(player, game.now());
  await game.close();
  const later = new GameServer({ folder });
  later.advance(1);
  expect(later.find(player.playerId)!.letters.map(({ title }) => title)).toContain('赚速大赛奖励');
  await later.close();
  vi.useRealTimers();
});

test('a crash on Monday morning brings no scores of the last week back into the business war', async () => {
  const folder = mkdtempSync(join(tmpdir(), 'town-'));
  const game = new GameServer({ folder });
  const monday = reg.time.getCurWeekFirstDataZeroTime(game.now()) + 7 * DAY;
  vi.useFakeTimers({ toFake: ['Date'], now: (monday - 1) * 1000 });
  game.advance(0);
  game.population.get(FIRST_ID)!.war.score = 1000;
  game.store.save();
  vi.setSystemTime(monday * 1000);
  game.advance(0);
  game.store.save();
  const crashed = mkdtempSync(join(tmpdir(), 'town-'));
  cpSync(folder, crashed, { recursive: true });
  const later = new GameServer({ folder: crashed });
  expect(later.find(FIRST_ID)!.war.score).toBeLessThan(1000);
  await Promise.all([game.close(), later.close()]);
  vi.useRealTimers();
});

test('whoever is online when the machine falls asleep for days has been away', async () => {
  const { game } = served;
  const { player } = await secondPlayer(served, '合上盖子的人');
  const asleep = { lastSeen: player.lastSeen, gold: player.gold };
  vi.useFakeTimers({ toFake: ['Date'], now: Date.now() + 5 * DAY * 1000 });
  await eventually(() => expect(player.letters.map(({ title }) => title)).toContain('赚速大赛奖励'));
  expect(game.online(player.playerId)).toBeUndefined();
  expect(player).toMatchObject(asleep);
  vi.useRealTimers();
});

test('whoever leads a union leads it on when the server was off for longer than he may stay away', async () => {
  const folder = mkdtempSync(join(tmpdir(), 'town-'));
  const game = new GameServer({ folder });
  const union = game.commons.unions[1]!;
  const { unionName } = union;
  const player = Object.assign(register(game, { userName: 'master' }), { playerName: '大掌柜', unionName });
  handOver(game, union, player);
  game.players.keep(player);
  await game.close();
  vi.useFakeTimers({ toFake: ['Date'], now: Date.now() + 9 * DAY * 1000 });
  const later = new GameServer({ folder });
  // Nor does he at the next midnight: he has had one day to come.
  later.advance(DAY);
  expect(later.commons.unions[1]!.ownerId).toBe(player.playerId);
  expect(later.find(player.playerId)?.letters.map(({ title }) => title)).toContain('停电的一点补偿');
  await later.close();
  vi.useRealTimers();
});

test('what players had begun ends on its own day, however long the server was off', async () => {
  const folder = mkdtempSync(join(tmpdir(), 'town-'));
  const game = new GameServer({ folder });
  const { unionName } = game.commons.unions[1]!;
  const player = Object.assign(register(game, { userName: 'racer' }), { playerName: '回头客', unionName });
  for (const run of runsAt(game.now())) heldBy(player, run);
  game.players.keep(player);
  await game.close();
  vi.useFakeTimers({ toFake: ['Date'], now: Date.now() + 60 * DAY * 1000 });
  const later = new GameServer({ folder });
  const letter = later.find(player.playerId)!.letters.find(({ title }) => title === '商会争霸奖励');
  expect(letter?.content).toContain('您的商会名列第');
  await later.close();
  vi.useRealTimers();
});

test('a clock that leaps reaches who is online, and so does their talk', async () => {
  const { game } = served;
  const listener = await secondPlayer(served, '旁听的人');
  game.advance(HOUR);
  await eventually(() => expect(listener.heard('M_ID_PING')[0]?.time).toBeGreaterThanOrEqual(game.now() - 1));
  await eventually(() => expect(listener.heard('M_ID_SYNC_WORLD_TALK')[0]?.content).toBeTruthy());
  listener.leave();
});

test('the town talks with many voices, and says nothing twice within hours', () => {
  const { game } = served;
  for (let turn = 0; turn < 110; turn++) game.advance(3 * MINUTE);
  const said = game.lines.filter(({ type }) => type === 0).slice(-100);
  expect(said).toHaveLength(100);
  expect(new Set(said.map(({ content }) => content)).size).toBe(said.length);
  expect(new Set(said.map(({ sendName }) => sendName)).size).toBeGreaterThan(said.length / 2);
});

test('the first who comes finds a town that has talked, however long the server has run', async () => {
  const { game } = served;
  game.advance(1);
  const first = await secondPlayer(served, '旁听的人');
  await eventually(() => {
    const talk = first
      .heard('M_ID_INIT_WORLD_TALK_LIST')
      .flatMap(({ list = [] }) => list.filter(({ type }) => type === 0));
    expect(talk.length).toBeGreaterThan(5);
    expect(talk).toEqual(talk.toSorted((a, b) => a.sendTime - b.sendTime));
  });
  first.leave();
});
