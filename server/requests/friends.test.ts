/*
 * Tries out friendships and all that hangs on them: hearts, wishes, talks, applications,
 * recommendations, the search, and names shown elsewhere. Two players are connected to a fresh
 * server before each test. The tests send requests with ask, read what was pushed with heard, and
 * write into the player objects what would take long to play. What the server does in its own time
 * is awaited with eventually. The last two tests watch the store instead, to see whom a request
 * reads or writes.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { ids } from '../../assets/tables/ids';
import { talentId } from '../../assets/tables/joining';
import { DAY, HOUR, MINUTE } from '../../src/core/CommonTime';
import { systemOpenId } from '../../src/core/enums/home';
import { fameType } from '../../src/core/enums/social';
import { reg } from '../../src/core/registry';
import { eventually } from '../../tests/eventually';
import { openLine, type SecondPlayer, secondPlayer } from '../../tests/secondPlayer';
import { foeOf } from '../businessWars';
import { found } from '../companies';
import { bossesOf } from '../dungeon';
import { befriend, friendOf, isAwake } from '../friends';
import { crown } from '../halls';
import { establish } from '../people/established';
import { publish } from '../people/partners';
import type { Player } from '../player';
import { refusals } from '../refusals';
import { newTalent } from '../roster';
import type { Session } from '../Session';
import { type Served, serve } from '../serve';
import { comeBack } from '../state';
import { playerKey } from '../store/Players';
import { lineTo } from '../talks';
import { portraitOf } from '../titles';
import { newTicket } from '../web/gate';
import { passBy, wishesFor } from '../wishes';

const CLASS = 1;

let served: Served;
let one: SecondPlayer;
let other: SecondPlayer;

// Each test gets its own server and two newcomers, so neither friends nor applications carry over
// from one to the next.
beforeEach(async () => {
  served = await serve();
  one = await secondPlayer(served, '卖花的小梅');
  other = await secondPlayer(served, '磨刀的老周');
});

afterEach(async () => {
  one.leave();
  other.leave();
  await served.close();
});

test('friends hear of a new name, and a heart calms down', async () => {
  befriend(one.player, other.player);
  one.player.playerName = '开店的小梅';
  // The name was changed directly in the object, without a request, so the news comes with some
  // later push and has to be awaited.
  await eventually(() =>
    expect(other.heard('M_ID_SYNC_FRIEND').at(-1)?.friend).toMatchObject({ playerName: '开店的小梅', isExist: true }),
  );
  one.player.heartNum = -3;
  // A heart moves one step towards zero in two hours: after four it has gone from -3 to -1.
  served.game.advance(4 * HOUR);
  await eventually(() => expect(one.player.heartNum).toBe(-1));

  one.leave();
  // The server notices a closed line a little later. Time must not advance before that, or it
  // would pass for somebody who is still there.
  await eventually(() => expect(served.game.online(one.player.playerId)).toBeUndefined());
  // Twenty-five hours are twelve steps, far more than the one that is needed: the heart stops at 0
  // and doesn't swing to the other side.
  served.game.advance(DAY + HOUR);
  const { playerId } = one.player;
  const heartNum = async () => (await other.ask('M_ID_OTHER_PLAYER_INFO', { playerId, type: 1 })).playerData?.heartNum;
  expect(await heartNum()).toBe(0);
  await other.ask('M_ID_DIANZAN', { playerId });
  expect(one.player.heartNum).toBe(1);
  // The two hours run from the new heart on. If the odd hour left over from before counted, it
  // would be gone after one hour already.
  served.game.advance(2 * HOUR - MINUTE);
  expect(await heartNum()).toBe(1);
  served.game.advance(MINUTE);
  expect(await heartNum()).toBe(0);
});

test('whatever is wished to somebody who is away changes nothing of what he has earned until then', async () => {
  const { game } = served;
  const player = establish(one.player, '卖花的小梅', 5, game.now());
  befriend(player, other.player);
  player.heartNum = 5;
  one.leave();
  await eventually(() => expect(game.online(player.playerId)).toBeUndefined());
  game.advance(10 * HOUR);
  // The copy is taken before the heart is given, and so shows what he would earn if nobody had
  // thought of him.
  const forgotten = structuredClone(player);
  await other.ask('M_ID_DIANZAN', { playerId: player.playerId });
  // Ten hours take all five hearts away, and then the new one is added: 5 - 5 + 1 = 1.
  expect(player.heartNum).toBe(1);
  // The clock is held still, since a second between the two returns would already make a
  // difference in income.
  vi.spyOn(game, 'now').mockReturnValue(game.now());
  const income = (returned: Player) => comeBack({ game, player: returned } as Session).goldCount;
  expect(income(player)).toBe(income(forgotten));
  // Had his return counted the ten hours once more, the new heart would be lost.
  expect(player.heartNum).toBe(1);
});

test('friends come by one after the other, however many there are', () => {
  const { game } = served;
  const { player } = one;
  const [early, late] = game.population.some(2);
  for (const friend of [early!, late!]) befriend(player, friend);
  // With the player as his only friend, there is nobody else whom the friend could pass by. The
  // result is the number of wishes that wait afterwards.
  const meet = (friend: Player) => {
    friend.friends = [player.playerId];
    passBy(game, friend);
    return player.wishes.length;
  };
  expect([meet(early!), meet(late!)]).toEqual([1, 1]);
  // Ages the first wish instead of advancing the clock, so nothing else in the town moves on. Five
  // minutes later there is room for the second friend, while the first adds nothing to the wish he
  // has left.
  player.wishes[0]!.lastupdatetime -= 5 * MINUTE;
  expect([meet(early!), meet(late!)]).toEqual([1, 2]);
});

// First puts his old name into nine places, each by the shortest way, then changes it once and
// reads all nine as the other player or from the server's own state. A new place that shows names
// belongs in this list.
test('whoever changes his name bears it also where he is already', async () => {
  const { player, ask } = one;
  befriend(player, other.player);
  player.systemOpenId = 1 << systemOpenId.SYSTEM_TOP_FORUM;
  // The rename card is for the change of name further down, the invitation for opening the forum.
  player.items = [ids.renameCard, ids.invitation].map((itemType, index) => ({
    itemId: index + 1,
    itemType,
    num: 1,
    isExist: true,
  }));
  expect(await ask('M_ID_TOPFORUM_CREATE_FORUM')).toMatchObject({ ret: 0 });
  await ask('M_ID_SEND_TALK', { talk: lineTo(player, other.player.playerId, '早', 0) });
  await ask('M_ID_DIANZAN', { playerId: other.player.playerId });
  crown(served.game, fameType.FAME_TYPE_1, [{ person: player, value: '1' }]);
  // A function, so that the class and its last winner get separate objects; with a shared one,
  // renaming either would pass for both.
  const pupil = () => ({ ...portraitOf(player), uid: player.playerId, talentIdList: [], talentAbilityList: [] });
  Object.assign(served.game.commons.college, { classes: { [CLASS]: [pupil()] }, winners: { [CLASS]: pupil() } });
  const [union] = Object.values(served.game.commons.unions);
  // Both belong to the same union, so that the other can ask for the ranks of the boss that is
  // attacked here.
  player.unionName = other.player.unionName = union!.unionName;
  player.talents = [newTalent(talentId(1))];
  bossesOf(served.game, union!)[1]!.isOpen = 1;
  await ask('M_ID_UNION_BOSS_ATTACK', { bossId: 1, talentIdList: [talentId(1)] });
  const offer = found(other.player, '磨刀铺', 1, '1');
  publish(served.game, offer, player);
  const seat = { userId: player.playerId, name: player.playerName, talentId: talentId(1), attr: 1, score: 1 };
  served.game.commons.banquets = [
    { tableId: 1, tableType: 1, masterId: other.player.playerId, endTs: served.game.now(), seats: [seat] },
  ];
  // Set after the line was sent: the old talk must show the level he has now, not the one he had
  // when he wrote it.
  player.vipLevel = 7;
  expect(await ask('M_ID_CHANGE_NAME', { name: '开店的小梅' })).toMatchObject({ ret: 0 });
  const { Forum } = await other.ask('M_ID_TOPFORUM_GET_FORUM_INFO', { id: player.playerId });
  const { talkList } = await other.ask('M_ID_SEND_FRIEND_TALK', { playerId: player.playerId });
  // Halls may have been told before the change as well, so only the latest push counts.
  const halls = other.heard('M_ID_SYNC_HALL_OF_FAME').at(-1)?.hallOfFameList;
  const champion = halls?.find(hall => hall.fameType === fameType.FAME_TYPE_1)?.fameList?.[0];
  const lesson = await other.ask('M_ID_DAXUE_GET_CLASSINFO', { classId: CLASS });
  const classmate = lesson.signupList?.find(({ uid }) => uid === player.playerId);
  const names = [Forum?.name, talkList?.[0]?.sendName, champion?.playerName];
  names.push(classmate?.name, lesson.lastFirstPlayer?.name, wishesFor(served.game, other.player)[0]?.nickname);
  const { rank } = await other.ask('M_ID_UNION_BOSS_HARM_RANK', { bossId: 1 });
  names.push(rank?.damageList?.[0]?.nickName);
  const { records } = await other.ask('M_ID_PARTY_RECORD_OPEN');
  names.push(records?.[0]?.list?.[0]?.name, offer.cooperationNickName);
  expect(names).toEqual(Array(9).fill('开店的小梅'));
  expect(talkList?.[0]?.vipLevel).toBe(7);
});

test('only friends are written to, under one’s own name; those of the town answer', async () => {
  const { game } = served;
  // Somebody awake is needed, as an answer is expected within seconds.
  const person = game.population.some(20).find(({ playerId }) => isAwake(game, playerId))!;
  // The line claims to come from the other player, and under a false name. The list read below
  // must show the real sender's id and name all the same.
  const talk = { ...lineTo(other.player, person.playerId, '借把伞', 0), sendName: '镇长' };
  expect(await one.ask('M_ID_SEND_TALK', { talk })).toMatchObject({ ret: refusals.notFriends });
  befriend(one.player, person);
  expect(await one.ask('M_ID_SEND_TALK', { talk })).toMatchObject({ ret: 0 });
  const { talkList } = await one.ask('M_ID_SEND_FRIEND_TALK', { playerId: person.playerId });
  expect(talkList).toMatchObject([{ sendId: one.player.playerId, sendName: '卖花的小梅', content: '借把伞' }]);
  game.advance(10);
  await eventually(() => expect(one.heard('M_ID_SYN_TALK')).toMatchObject([{ talk: { sendId: person.playerId } }]));
  expect(one.player.unread).toEqual([person.playerId]);
  // Ending the friendship also takes the friend off the unread ones; otherwise a mark would stay
  // for a talk he can no longer open.
  await one.ask('M_ID_DEL_FRIEND', { playerId: person.playerId });
  expect(one.player.unread).toEqual([]);
  befriend(one.player, person);

  // An invitation holds the name alone, and "|" would part it.
  one.player.playerName = '小|梅';
  const invite = async () => (await one.ask('M_ID_SEND_TALK', { talk: { ...talk, type: 1 } })).ret;
  expect([await invite(), await invite()]).toEqual([0, refusals.tooFast]);
  const lines = (await one.ask('M_ID_SEND_FRIEND_TALK', { playerId: person.playerId })).talkList;
  // The bar is replaced by its full-width twin, which looks alike but parts nothing.
  expect(lines?.at(-1)?.content).toBe('小｜梅');
});

test('friends of the town who sleep were seen last when they went to bed', () => {
  const { game } = served;
  const asleep = game.population.some(48).filter(({ playerId }) => !isAwake(game, playerId));
  const hours = asleep.map(person => (game.now() - friendOf(game, person, one.player).lastLoginTime!) / HOUR);
  expect(hours.every(time => time >= 0 && time <= 8)).toBe(true);
  // Shows that the times aren't all just now. It also fails if nobody was asleep: every would
  // accept an empty list, but the maximum of nothing is -Infinity.
  expect(Math.max(...hours)).toBeGreaterThan(1);
});

test('of many strangers the latest wait for an answer', async () => {
  const strangers = Array.from({ length: 3000 }, (_, index) => index + 1);
  one.player.applies = strangers;
  await other.ask('M_ID_ADD_FRIEND', { playerId: one.player.playerId });
  // The newest application stands first and the list is cut to 50, so the oldest ones are dropped.
  expect([one.player.applies.length, one.player.applies[0]]).toEqual([50, other.player.playerId]);
});

test('a stranger who is refused waits no longer, and is no friend', async () => {
  await other.ask('M_ID_ADD_FRIEND', { playerId: one.player.playerId });
  const { playerId } = other.player;
  expect(await one.ask('M_ID_APPLY_DEAL', { playerId, isAgree: false })).toMatchObject({ ret: 0 });
  expect([one.player.applies, one.player.friends]).toEqual([[], []]);
  // The refusal has removed the application, so there is nothing left to agree to afterwards.
  expect(await one.ask('M_ID_APPLY_DEAL', { playerId, isAgree: true })).toMatchObject({ ret: refusals.notAsked });
});

// Two limits are tried out here. After one refusal he is no longer recommended, though he can
// still be asked directly; after the second that is refused too, and no application arrives. A day
// later both are lifted.
test('whoever refuses somebody twice is left in peace by him until tomorrow, and once is enough for those who ask everybody', async () => {
  const { playerId } = one.player;
  const isFound = async () => {
    const { players } = await other.ask('M_ID_GET_RECOMMENT_LIST');
    return players!.some(player => player.playerId === playerId);
  };
  const ask = async () => (await other.ask('M_ID_ADD_FRIEND', { playerId })).ret;
  const refuse = () => one.ask('M_ID_APPLY_DEAL', { playerId: other.player.playerId, isAgree: false });
  expect(await isFound()).toBe(true);
  await other.ask('M_ID_ADD_ALL_RECOMMEND');
  await refuse();
  // The order matters: the look at the list comes before the new request, which would itself
  // change how the two stand to each other.
  expect([await isFound(), await ask()]).toEqual([false, 0]);
  await refuse();
  expect([await ask(), one.player.applies]).toEqual([refusals.alreadyAsked, []]);
  served.game.advance(DAY);
  expect([await isFound(), await ask()]).toEqual([true, 0]);
});

test('all who are recommended can be asked at once, though some have been asked before', async () => {
  const { players } = await one.ask('M_ID_GET_RECOMMENT_LIST');
  const ids = players!.map(({ playerId }) => playerId);
  expect(ids).toContain(other.player.playerId);
  await one.ask('M_ID_ADD_FRIEND', { playerId: other.player.playerId });
  const { ret, playerIds } = await one.ask('M_ID_ADD_ALL_RECOMMEND');
  // The answer carries a refusal although it did its work: the ids are those newly asked, without
  // the one who had been asked before.
  expect([ret, playerIds]).toEqual([refusals.someAreFriends, ids.filter(id => id !== other.player.playerId)]);
  befriend(one.player, other.player);
  const { players: strangers } = await one.ask('M_ID_RECOMMENT_CHANGE');
  expect(strangers!.map(({ playerId }) => playerId)).not.toContain(other.player.playerId);
});

test('in a town that has seen thousands come and go a newcomer still finds friends, as long as he has room', async () => {
  const { player, ask } = one;
  // Gives everybody in the town 500 friends, more than the 200 at which the player himself counts
  // as full. Their number must not keep them from being recommended or asked; only his own does,
  // as the last request shows.
  for (const person of served.game.population.all) person.friends = Array.from({ length: 500 }, (_, id) => id + 1);
  const { players } = await ask('M_ID_GET_RECOMMENT_LIST');
  expect(players).toHaveLength(8);
  const [person] = served.game.population.some(1);
  expect(await ask('M_ID_ADD_FRIEND', { playerId: person!.playerId })).toMatchObject({ ret: 0 });
  player.friends = Array.from({ length: 200 }, (_, id) => id + 1);
  const other = served.game.population.some(2).at(-1)!;
  expect(await ask('M_ID_ADD_FRIEND', { playerId: other.playerId })).toMatchObject({ ret: refusals.friendsFull });
});

test('whoever bears just the name that is searched for stands before those who have it in theirs', async () => {
  one.player.playerName = '老周的伞';
  other.player.playerName = '老周';
  const { players } = await one.ask('M_ID_SEARCH_PLAYER', { searchStr: '老周', row: 10, page: 0 });
  // Only the first two are compared, because others in the town may have the searched name in
  // theirs. The searcher is found as well, and comes second though he joined first.
  expect(players?.slice(0, 2).map(({ playerName }) => playerName)).toEqual(['老周', '老周的伞']);
});

test('a name is found however its capitals are written', async () => {
  one.player.playerName = 'Tommys';
  other.player.playerName = 'Tommy';
  const { players } = await one.ask('M_ID_SEARCH_PLAYER', { searchStr: 'tommy', row: 10, page: 0 });
  // Capitals don't matter for the order either: "tommy" counts as exactly "Tommy", which therefore
  // stands before "Tommys".
  expect(players?.map(({ playerName }) => playerName)).toEqual(['Tommy', 'Tommys']);
});

test('whoever has asked all who are online gets to know the town', async () => {
  const crowd = await Promise.all(Array.from({ length: 8 }, (_, index) => secondPlayer(served, `街坊${index}`)));
  for (const { player } of crowd) await one.ask('M_ID_ADD_FRIEND', { playerId: player.playerId });
  const { players } = await one.ask('M_ID_RECOMMENT_CHANGE');
  // A full list of eight in which nobody has been asked yet: all eight of the crowd have been, so
  // others must have filled it.
  expect(players?.map(({ isApplyed }) => isApplyed)).toEqual(Array(8).fill(false));
  for (const line of crowd) line.leave();
});

test('where many are online each look at the people to know brings others', async () => {
  const crowd = await Promise.all(Array.from({ length: 40 }, (_, index) => secondPlayer(served, `街坊${index}`)));
  const names = new Set<string>();
  for (let look = 0; look < 6; look++) {
    const { players } = await one.ask('M_ID_RECOMMENT_CHANGE');
    for (const { playerName } of players ?? []) names.add(playerName);
  }
  // Six looks at eight people each could bring 48 names at most. More than 16 means that they
  // didn't just alternate between two lists.
  expect(names.size).toBeGreaterThan(16);
  // He needn't wait until any of them answers.
  await one.ask('M_ID_ADD_ALL_RECOMMEND');
  // Players who are online must agree first, so friends won this quickly are people of the town.
  // At least three of them have to be among those recommended, even in a crowd of forty.
  expect(one.player.friends.filter(id => served.game.population.isOne(id)).length).toBeGreaterThan(2);
  for (const line of crowd) line.leave();
});

test('whoever comes in or reads a list has nobody written anew whom it names', async () => {
  const { game, port } = served;
  // Stops the server's regular work, which could go to the store by itself and blur what the
  // requests cause. The brackets reach a member that isn't public.
  clearInterval(game['pulse']);
  const reader = one.player;
  const named = other.player;
  befriend(reader, named);
  reader.war.enemies.push({ ...foeOf(named), lastupdatetime: game.now(), enmyScore: 1 });
  // Watches from before the new line opens, since coming in already sends the list of friends and
  // must not fetch them from the store either.
  const asked = vi.spyOn(game.store, 'get');
  const line = await openLine(`localhost:${port}/${newTicket(reader)}`, reader.playerId);
  expect((await line.ask('M_ID_CONSORTIUM_RECORD')).enemylist).toMatchObject([{ enmyNickname: named.playerName }]);
  expect(line.heard('M_ID_GET_FRIEND_LIST')).toMatchObject([{ friends: [{ playerId: named.playerId }] }]);
  expect(asked).not.toHaveBeenCalledWith(playerKey(named.playerId));
  line.leave();
});

test('whoever looks for a partner, or for whom to know, has only those written whom he is shown', async () => {
  const { game } = served;
  clearInterval(game['pulse']);
  const reader = await secondPlayer(served, '朋友多');
  for (const person of game.population.some(100)) befriend(reader.player, person);
  const asked = vi.spyOn(game.store, 'set');
  // Counts people, not writes: somebody stored twice is one key in the set.
  const written = () => new Set(asked.mock.calls.map(([key]) => key).filter(key => key.startsWith('person/'))).size;
  await reader.ask('M_ID_GET_RECOMMENT_LIST');
  expect(written()).toBe(0);
  const cooperationType = Number(Object.keys(reg.db.InvestCompanyDB)[0]);
  const { cooperations } = await reader.ask('M_ID_COOPERATION_REFRESH', { grade: 1, cooperationType });
  // The spy has counted from the start, but the first request wrote nobody, so the number belongs
  // to this one alone. The hundred friends must not appear in it unless they are shown.
  expect(written()).toBe(cooperations?.length);
  reader.leave();
});
