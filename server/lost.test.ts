/*
 * Checks how a server starts again from a store in which one record is gone or older than the
 * rest. A test builds a world on a first server, then removes a record, puts an earlier copy back,
 * or sets a value in the shared state back. It restarts and looks at what the next server has made
 * of the contradiction. Copies have to be taken before the change that they should not know, and
 * put back after it but before the restart. Players are settled in a fixed order, which the
 * positions in `players.all` rely on.
 */
import { expect, test, vi } from 'vitest';
import { DAY, HOUR } from '../src/core/CommonTime';
import { unionPositionType } from '../src/core/enums/rivals';
import { fameType, rankType } from '../src/core/enums/social';
import { reg } from '../src/core/registry';
import { settle, withKeptWorld } from '../tests/keptWorld';
import { register } from './accounts';
import { closeBoard, unionStandings } from './boards';
import { runsAt } from './calendar';
import { befriend } from './friends';
import { crown } from './halls';
import { admit, apply, handOver, setUnionName } from './membership';
import type { Player } from './player';
import { seatsOf } from './seats';
import { deliverTalk, lineTo, talkOf } from './talks';
import { newUnion, type Union, unionOf } from './unions';

/**
 * The first call within a test gives a world without players; a later one starts another server on
 * what the one before has kept.
 */
const { restart } = withKeptWorld();

test('whoever was lost with a damaged world leaves his friends no line to be read, and whoever begins anew in his place neither seat nor fame', async () => {
  const first = await restart();
  settle(first, 'left');
  settle(first, 'lost');
  // In the order in which they were settled. The cast merely tells the compiler that there are
  // two.
  const [left, lost] = first.players.all as [Player, Player];
  const [neighbour] = first.population.some(1);
  befriend(left, neighbour!);
  befriend(left, lost);
  // Left unread, so that `left` has both a friend and a waiting line that point to somebody who is
  // gone after the restart.
  deliverTalk(first, left, lineTo(lost, left.playerId, '梯子还在吗', 0));
  deliverTalk(first, neighbour!, lineTo(left, neighbour!.playerId, '借把伞', 0));
  first.commons.seats[1] = { userId: lost.playerId, talentIds: [], since: 0, strength: 1 };
  // The latest champion stands first in a hall, so `lost` is crowned second and stands before
  // `left`. If his entry outlived him, index 0 below would be his.
  for (const person of [left, lost]) crown(first, fameType.FAME_TYPE_2, [{ person, value: '1' }]);
  first.store.forget([`player/${lost.playerId}`]);
  const second = await restart();
  // Nobody could bow to him.
  expect(second.commons.halls[fameType.FAME_TYPE_2]![0]!.playerId).toBe(left.playerId);
  expect(second.players.all).toMatchObject([{ friends: [neighbour!.playerId], unread: [] }]);
  settle(second, 'anew');
  // The newcomer gets the number of the one who was lost. Whatever was still kept under that
  // number would therefore fall to him, which is why seats and talks are asked for by it.
  expect(second.players.all[1]!.playerId).toBe(lost.playerId);
  expect(seatsOf(second, lost.playerId)).toEqual([]);
  // Nor does he read what was said before he came.
  expect(talkOf(second, left.playerId, lost.playerId)).toEqual([]);
  // The counterpart: a line between two who are both still there has to survive the clearing.
  expect(talkOf(second, left.playerId, neighbour!.playerId)).toHaveLength(1);
});

test('whose friends among the people of the town were lost with a damaged world is still one of theirs', async () => {
  const first = await restart();
  const { playerId, friends } = register(first, { userName: 'demo', serverId: 2 });
  // The player's own record stays and still names these friends; what goes is their side of the
  // friendship.
  first.store.forget(friends.map(id => `person/${id}`));
  const second = await restart();
  expect(second.find(playerId)!.friends).toEqual(friends);
  // Friendship has to hold in both directions. The filter collects those who don't name the player
  // in return, so a failure shows their numbers.
  expect(friends.filter(id => !second.find(id)!.friends.includes(playerId))).toEqual([]);
});

test('a master who was lost with a damaged world, and is let in again at once, leaves his union one who leads it', async () => {
  const first = await restart();
  for (const name of ['lost', 'left']) settle(first, name);
  const [lost, left] = first.players.all as [Player, Player];
  const { MASTER, DEPUTY_MASTER } = unionPositionType;
  first.commons.unions[99] = { ...newUnion(99, '铜锅'), ownerId: lost.playerId };
  admit(first, lost, first.commons.unions[99], MASTER);
  admit(first, left, first.commons.unions[99], DEPUTY_MASTER);
  left.goldSpeed = '5';
  closeBoard(first, rankType.GOLD_SPEED);
  first.store.forget([`player/${lost.playerId}`]);
  const second = await restart();
  // Asked before anybody is let in again: the standings must already name the one who is left,
  // though the owner that was stored has no record any more.
  const standings = unionStandings(second, rankType.GOLD_SPEED);
  expect(standings.find(({ unionId }) => unionId === 99)).toMatchObject({ master: { playerName: 'left' } });
  settle(second, 'lost');
  const union = second.commons.unions[99]!;
  // Without a position, unlike above, so his return under the old number must not leave the union
  // with an owner who is a plain member.
  admit(second, second.find(lost.playerId)!, union);
  second.advance(DAY);
  // Looked up through `ownerId`, so either of the two may lead. What counts is that the owner
  // exists, belongs to this union and holds the post of master.
  expect(second.find(union.ownerId)).toMatchObject({ unionName: '铜锅', member: { position: MASTER } });
});

test.each([
  ['his successor', ({ ownerId }: Union) => `player/${ownerId}`],
  ['him', ({ ownerId }: Union) => `player/${ownerId - 1}`],
  ['their union', () => 'commons/unions'],
])('whoever has taken over a union leads it alone, also when a damaged world knows %s as before', async (_, keyOf) => {
  const first = await restart();
  for (const name of ['former', 'heir']) settle(first, name);
  const [former, heir] = first.players.all as [Player, Player];
  const { MASTER, CUSTOM } = unionPositionType;
  const union = { ...newUnion(99, '铜锅'), ownerId: former.playerId };
  first.commons.unions[99] = union;
  admit(first, former, union, MASTER);
  admit(first, heir, union);
  // The functions above reckon from the successor, so they get a copy that names the heir as owner
  // already, before the union is really handed over.
  const key = keyOf({ ...union, ownerId: heir.playerId });
  // A deep copy, since `handOver` changes the very people and union that the store may be holding.
  const earlier = structuredClone(first.store.look(key));
  handOver(first, union, heir);
  first.store.set(key, earlier);
  const second = await restart();
  expect(second.commons.unions[99]!.ownerId).toBe(heir.playerId);
  // One outcome for all three cases: whichever record is behind, the former master ends as an
  // ordinary member and there aren't two masters.
  expect(second.players.all.map(({ member }) => member.position)).toEqual([CUSTOM, MASTER]);
});

test('where a damaged world has lost all unions, those whom a player had founded find each other again in his', async () => {
  const first = await restart();
  for (const name of ['founder', 'friend', 'guest']) settle(first, name);
  const [founder, friend, guest] = first.players.all as [Player, Player, Player];
  const { MASTER } = unionPositionType;
  const union = { ...newUnion(99, '铜锅'), ownerId: founder.playerId };
  first.commons.unions[99] = union;
  admit(first, founder, union, MASTER);
  admit(first, friend, union);
  // He belongs to a union that the town had from the start. His membership must not bring forth a
  // second one of that name.
  admit(first, guest, first.commons.unions[1]!);
  const names = Object.values(first.commons.unions).map(({ unionName }) => unionName);
  first.store.forget(['commons/unions']);
  const unions = Object.values((await restart()).commons.unions);
  // The whole list is compared, so a union that is missing, doubled or out of order fails. The
  // founder's comes last, as 99 was the highest number.
  expect(unions.map(({ unionName }) => unionName)).toEqual(names);
  expect(unions.at(-1)).toMatchObject({ ownerId: founder.playerId });
});

test.each([
  ['a member', ({ playerId }: Player) => `player/${playerId}`],
  ['the unions', () => 'commons/unions'],
])('whoever has a union keeps it when a damaged world knows %s as before its new name', async (_, keyOf) => {
  const first = await restart();
  for (const name of ['master', 'member', 'founder']) settle(first, name);
  const [master, member, founder] = first.players.all as [Player, Player, Player];
  const { MASTER } = unionPositionType;
  const { unions } = first.commons;
  const union = { ...newUnion(99, '铜锅'), ownerId: master.playerId };
  unions[99] = union;
  admit(first, master, union, MASTER);
  admit(first, member, union);
  // He asks to join before the copy is made, so the older record of the unions still holds his
  // request although he founds his own union afterwards.
  apply(first, founder, union);
  const key = keyOf(member);
  const earlier = structuredClone(first.store.look(key));
  // The name is kept with each member as well as with the union, so after the damage one side says
  // 铜锅 and the other 新铜锅.
  for (const one of [master, member]) setUnionName(first, one, '新铜锅');
  union.unionName = '新铜锅';
  unions[100] = { ...newUnion(100, '渡口'), ownerId: founder.playerId };
  admit(first, founder, unions[100], MASTER);
  first.store.set(key, earlier);
  const second = await restart();
  // When the unions are the older record, number 100 isn't in it at all, yet its founder has to
  // find it again under the same number.
  expect(second.players.all.map(player => unionOf(second, player)?.unionId)).toEqual([99, 99, 100]);
  // Let in there he would lose his own.
  expect(second.commons.unions[99]!.requests).toEqual([]);
});

test('whom a damaged world knows only as of last week begins the business war anew like all others', async () => {
  const first = await restart();
  for (const name of ['earlier', 'sound']) settle(first, name);
  const [earlier, sound] = first.players.all as [Player, Player];
  earlier.war.score = 500;
  // Copied with its 500 points before the days pass, as the living player changes along with the
  // clock.
  const record = structuredClone(earlier);
  first.advance(6 * DAY);
  Object.assign(sound, { lastSeen: first.now(), hasWarred: true });
  // Won after the six days, so these points belong to the current war and must stay, while the 500
  // of the older record must go.
  sound.war.score = 7;
  first.store.set(`player/${earlier.playerId}`, record);
  expect((await restart()).players.all.map(({ war }) => war.score)).toEqual([0, 7]);
});

test('a damaged world that knows the business war only as of last week goes on with that of this week', async () => {
  const first = await restart();
  settle(first, 'fighter');
  const [fighter] = first.players.all as [Player];
  const { warWeek } = first.commons;
  first.advance(6 * DAY);
  fighter.lastSeen = first.now();
  fighter.war.score = 7;
  // The shared state now names the earlier week, while the fighter's record already holds points
  // of the new one.
  first.commons.warWeek = warWeek;
  const second = await restart();
  // One second lets the clock of the new server run. Had it taken the war for last week's, the 7
  // points would be gone or another letter would have come.
  second.advance(1);
  expect(second.players.all).toMatchObject([{ war: { score: 7 }, letters: fighter.letters }]);
});

test('whom a damaged world knows only as of the day before gets what an event owes him that has ended since', async () => {
  const first = await restart();
  const { playerId } = register(first, { userName: 'demo', serverId: 2 });
  const { activityId } = runsAt(first.now()).find(({ activity }) => activity.activityName === '赚速大赛')!;
  first.find(playerId)!.timed[activityId] = { from: '0', value: '7', taken: {} };
  // Holds the 7 that he reached but no reward letter, since the event is still running at this
  // moment.
  const record = structuredClone(first.find(playerId));
  first.advance(2 * DAY);
  first.store.set(`player/${playerId}`, record);
  const rewards = ({ letters }: Player) => letters.filter(({ title }) => title === '赚速大赛奖励');
  expect(rewards((await restart()).find(playerId)!)).toHaveLength(1);
  // Another restart and another day must not send the reward a second time.
  const third = await restart();
  third.advance(DAY);
  expect(rewards(third.find(playerId)!)).toHaveLength(1);
});

test('whom a damaged world knows only as of before midnight gets the prize of the place that he had in a race', async () => {
  const first = await restart();
  const { playerId } = register(first, { userName: 'demo', serverId: 2 });
  const race = runsAt(first.now()).find(({ activity }) => activity.activityName === '赚速大赛')!;
  // Thirty nines put him ahead of everybody else. Such a value is beyond what a number holds
  // exactly, hence the string.
  first.find(playerId)!.timed[race.activityId] = { from: '0', value: '9'.repeat(30), taken: {} };
  first.advance(race.endTime - first.now());
  const record = structuredClone(first.find(playerId));
  first.advance(race.endShowTime - first.now());
  const rewards = ({ letters }: Player) => letters.filter(({ title }) => title === '赚速大赛奖励');
  const [sent] = rewards(first.find(playerId)!);
  expect(sent!.content).toContain('名列第1名');
  first.store.set(`player/${playerId}`, record);
  // Text and prize must equal those of the letter sent the first time, so the first place has to
  // count although his record is older than the letter.
  expect(rewards((await restart()).find(playerId)!)).toMatchObject([
    { content: sent!.content, prizeStr: sent!.prizeStr },
  ]);
});

test('a stop in the second after midnight ends nothing that has just begun', async () => {
  const first = await restart();
  const { playerId } = register(first, { userName: 'demo', serverId: 2 });
  const midnight = reg.time.getZeroTimeIn(1, first.now());
  first.advance(midnight - first.now());
  const begun = runsAt(midnight).filter(({ beginTime }) => beginTime === midnight);
  const player = first.find(playerId)!;
  player.lastSeen = first.now();
  for (const { activityId } of begun) player.timed[activityId] = { from: '0', value: '7', taken: {} };
  // The world was last awake one second before midnight by this note, while the player has been
  // seen at midnight and has already made progress in what began then.
  first.commons.awake.time = midnight - 1;
  const { letters, timed } = (await restart()).find(playerId)!;
  expect(letters).toEqual(player.letters);
  // An entry that had been dropped would give undefined here, and one that had been paid out would
  // have something in `taken`.
  expect(begun.map(({ activityId }) => timed[activityId]?.taken)).toEqual(begun.map(() => ({})));
});

test('a damaged world that has lost when it was awake still sends what its races have won', async () => {
  const first = await restart();
  const { playerId } = register(first, { userName: 'demo', serverId: 2 });
  // Thursday evening, the last hours to take it.
  first.advance(DAY + 11 * HOUR);
  first.store.forget(['commons/awake']);
  // The server's time is in seconds and `Date.now` in milliseconds. The second server thus starts
  // ten hours later, with the end of the race falling into the time when none was running.
  const machine = vi.spyOn(Date, 'now').mockReturnValue((first.now() + 10 * HOUR) * 1000);
  const second = await restart();
  machine.mockRestore();
  expect(second.find(playerId)!.letters.map(({ title }) => title)).toContain('赚速大赛奖励');
});

test('a damaged world that knows only when it was awake days ago leaves everybody what he has reached since', async () => {
  const first = await restart();
  const { playerId } = register(first, { userName: 'demo', serverId: 2 });
  // Copied, because the note on when the world was awake moves on with the days that follow.
  const earlier = structuredClone(first.commons.awake);
  first.advance(2 * DAY);
  const { activityId } = runsAt(first.now()).find(({ activity }) => activity.when?.every === 1)!;
  first.find(playerId)!.timed[activityId] = { from: '0', value: '7', taken: {} };
  // The note is now two days older than the progress, so going by it alone would make the 7 look
  // like that of a run long over.
  first.commons.awake = earlier;
  const machine = vi.spyOn(Date, 'now').mockReturnValue((first.now() + HOUR) * 1000);
  const second = await restart();
  machine.mockRestore();
  expect(second.find(playerId)!.timed[activityId]).toMatchObject({ value: '7' });
});
