/*
 * Plays the union's requests, and the turns of the town's own people, against a served game. As a
 * rule a test lets gather put one at a given post, sends requests as one or other, and compares
 * the ret, the state or the pushed messages. The tests share that game, so what one leaves behind
 * can reach the next. The clock is moved by game.advance, in seconds, and eventually waits for
 * pushes that may come later than the answer. A call of feature.act is a single turn of a made-up
 * person.
 */
import { expect, test, vi } from 'vitest';
import { ids, prize } from '../../assets/tables/ids';
import { HOUR } from '../../src/core/CommonTime';
import { unionPositionType } from '../../src/core/enums/rivals';
import { reg } from '../../src/core/registry';
import { unionLevel } from '../../src/player/union';
import { eventually } from '../../tests/eventually';
import {
  applicant,
  fallen,
  gather,
  neighbour,
  one,
  other,
  RICH,
  served,
  withTwoPlayers,
} from '../../tests/gatherUnion';
import { befriend } from '../friends';
import { sendLetter } from '../letters';
import { admit } from '../membership';
import type { MessageName, Request } from '../protocol';
import { refusals } from '../refusals';
import { membersOf, news, newUnion, outsider, report } from '../unions';
import { union as feature } from './union';

const { MASTER, DEPUTY_MASTER, CREAM, CUSTOM } = unionPositionType;

withTwoPlayers();

/**
 * M_ID_UNION_MODIFY sends all fields at once, and a change to any of the master's needs his post.
 * A case therefore alters one field of these, or it would test another right as well.
 */
const texts = { name: '有章程', weixin: '', qq: '', outNotice: '', innerNotice: '', isAllowRandomJoin: true };

/**
 * The lowest post that may do it stands in until. The body is a function because ids and fallen
 * bosses have to come from the union gathered just before the request.
 */
const ACTIONS: [what: string, until: number, name: MessageName, body: () => object][] = [
  ['writes the motto', MASTER, 'M_ID_UNION_MODIFY', () => ({ ...texts, outNotice: '和气生财' })],
  ['writes how to reach the master', MASTER, 'M_ID_UNION_MODIFY', () => ({ ...texts, weixin: 'jia' })],
  ['writes the notice', DEPUTY_MASTER, 'M_ID_UNION_MODIFY', () => ({ ...texts, innerNotice: '八点开会' })],
  ['closes the door', DEPUTY_MASTER, 'M_ID_UNION_MODIFY', () => ({ ...texts, isAllowRandomJoin: false })],
  ['lets somebody in', DEPUTY_MASTER, 'M_ID_UNION_HANDEL_REQUEST', () => ({ userId: applicant(), isAgree: true })],
  ['hands the union over', MASTER, 'M_ID_UNION_POSITION_SET', () => ({ userId: neighbour(), position: MASTER })],
  ['appoints a deputy', MASTER, 'M_ID_UNION_POSITION_SET', () => ({ userId: neighbour(), position: DEPUTY_MASTER })],
  ['appoints an elite', DEPUTY_MASTER, 'M_ID_UNION_POSITION_SET', () => ({ userId: neighbour(), position: CREAM })],
  ['throws somebody out', DEPUTY_MASTER, 'M_ID_UNION_KICK_PLAYER', () => ({ userId: neighbour() })],
  ['raises a house', DEPUTY_MASTER, 'M_ID_UNION_BUILDING_UPDATE', () => ({ buildingId: 1 })],
  ['wakes a boss for the union’s wealth', DEPUTY_MASTER, 'M_ID_UNION_BOSS_OPEN', () => ({ bossId: 1, type: 1 })],
  ['wakes a boss for diamonds', CUSTOM, 'M_ID_UNION_BOSS_OPEN', () => ({ bossId: 1, type: 2 })],
  ['revives one for the union’s wealth', DEPUTY_MASTER, 'M_ID_UNION_BOSS_RESET', () => fallen({ type: 1 })],
  ['revives one for diamonds', CUSTOM, 'M_ID_UNION_BOSS_RESET', () => fallen({ type: 2 })],
  ['invites to a banquet', DEPUTY_MASTER, 'M_ID_UNION_PARTY_OPEN', () => ({})],
  ['ends the union', MASTER, 'M_ID_UNION_DELETE', () => ({})],
];

test.each(ACTIONS)('%s: nobody below post %i', async (_, until, name, body) => {
  const results = [];
  // Gathered anew for every post, since an action that succeeds, such as ending the union, would
  // spoil the next attempt.
  for (const post of [MASTER, DEPUTY_MASTER, CREAM, CUSTOM]) {
    gather(post);
    results.push((await one.ask(name, body() as Request<typeof name> & object)) as { ret: number });
  }
  // Higher posts have lower numbers: with until at DEPUTY_MASTER the master and the deputy get 0,
  // the other two notYourPost.
  const expected = [MASTER, DEPUTY_MASTER, CREAM, CUSTOM].map(post => (post <= until ? 0 : refusals.notYourPost));
  expect(results.map(({ ret }) => ret)).toEqual(expected);
});

test('only the master must stay, and whoever leaves loses half of what he could spend', async () => {
  gather(MASTER);
  expect(await one.ask('M_ID_UNION_QUIT')).toEqual({ ret: refusals.masterStays });
  gather(CUSTOM);
  // An odd sum shows the rounding: half of 101 is 50.5, and 50 stay.
  one.player.contribution = 101;
  expect(await one.ask('M_ID_UNION_QUIT')).toEqual({ ret: 0 });
  expect(one.player).toMatchObject({ unionName: '', contribution: 50 });
  await eventually(() => expect(one.heard('M_ID_UNION_ALL').at(-1)).toMatchObject({ type: 1, union: null }));
  // Id 0 asks for any union that is open. None takes him until three seconds after he quit, and
  // the wait below ends exactly on that limit, which already counts.
  expect(await one.ask('M_ID_UNION_JOIN', { unionId: 0 })).toEqual({ ret: refusals.tooFast });
  served.game.advance(3);
  expect(await one.ask('M_ID_UNION_JOIN', { unionId: 0 })).toEqual({ ret: 0 });
  expect(one.heard('M_ID_UNION_BOSS_DATA').at(-1)?.unionBossList).not.toEqual([]);
});

// Titles are compared without the word for a union, so both spellings meet the same rival. The
// third name holds a zero-width space, and is refused as unreadable before names are compared.
test('no union can pass for another', async () => {
  gather(MASTER);
  const rename = async (name: string) => (await one.ask('M_ID_UNION_MODIFY', { ...texts, name })).ret;
  expect(await rename('算盘')).toBe(refusals.unionNameTaken);
  expect(await rename('算盘商会')).toBe(refusals.unionNameTaken);
  expect(await rename('算盘\u200b')).toBe(refusals.unreadable);
});

test('a notice may have several lines, but none that is turned round', async () => {
  gather(MASTER);
  const write = async (innerNotice: string) => (await one.ask('M_ID_UNION_MODIFY', { ...texts, innerNotice })).ret;
  expect(await write('八点开会\n带上椅子')).toBe(0);
  // U+202E makes the text after it run from right to left, so a screen would show something else
  // than what was written.
  expect(await write('\u202e会开点八')).toBe(refusals.unreadable);
});

test('a union is found with and without the word that screens write behind its name', async () => {
  const union = gather(MASTER);
  // Stored and sought name each come with and without the word, which makes four pairs; an exact
  // comparison would find only two of them.
  for (const name of ['风和', '风和商会']) {
    union.unionName = name;
    for (const unionName of ['风和', '风和商会']) {
      expect(await one.ask('M_ID_UNION_SEARCH', { unionName })).toMatchObject({ ret: 0, union: { unionName: name } });
    }
  }
});

test('a union is found however its capitals are written', async () => {
  gather(MASTER).unionName = 'Tiger';
  expect(await one.ask('M_ID_UNION_SEARCH', { unionName: 'tiger' })).toMatchObject({ union: { unionName: 'Tiger' } });
});

test('only members read what their union says inside', async () => {
  const union = gather(MASTER);
  union.innerNotice = '八点见';
  const read = async () => (await other.ask('M_ID_UNION_SEARCH', { unionName: union.unionName })).union?.innerNotice;
  expect(await read()).toBe('八点见');
  // Membership is judged by the name on the player, so clearing it makes him a stranger, who gets
  // the same record with the notice blanked.
  other.player.unionName = '';
  expect(await read()).toBe('');
});

test('posts are few, and have to be earned', async () => {
  const union = gather(MASTER);
  const appoint = (position: number) => one.ask('M_ID_UNION_POSITION_SET', { userId: neighbour(), position });
  // What a member has given is checked before the number of posts, so he must be rich again before
  // the second refusal can be about full posts.
  served.game.find(neighbour())!.member.totalContribution = 10;
  expect(await appoint(CREAM)).toMatchObject({ ret: refusals.tooLittleGiven });
  served.game.find(neighbour())!.member.totalContribution = RICH;
  union.experience = 0;
  other.player.member.position = DEPUTY_MASTER;
  expect(await appoint(DEPUTY_MASTER)).toMatchObject({ ret: refusals.postsFull });
});

test('a change reaches every member, and a request can be answered once', async () => {
  gather(DEPUTY_MASTER);
  await one.ask('M_ID_UNION_MODIFY', { ...texts, innerNotice: '今晚吃面' });
  await eventually(() => expect(other.heard('M_ID_UNION_ALL').at(-1)?.union?.innerNotice).toBe('今晚吃面'));
  // With isOneKey the answer goes to whoever waits. The first one empties the list, so the second
  // finds nobody to refuse.
  const refuse = () => one.ask('M_ID_UNION_HANDEL_REQUEST', { isOneKey: 1, isAgree: false });
  expect([await refuse(), await refuse()]).toEqual([{ ret: 0 }, { ret: refusals.alreadyHandled }]);
});

test('members read each other’s new names', async () => {
  gather(MASTER);
  served.game.advance(1);
  one.player.playerName = '丙掌柜';
  const member = expect.objectContaining({ nickName: '丙掌柜' });
  await eventually(() => expect(other.heard('M_ID_UNION_ALL').at(-1)?.memberList).toContainEqual(member));
});

test('members read what a letter of thanks adds to somebody’s work', async () => {
  gather(MASTER);
  sendLetter(served.game, one.player, { title: '商会副本奖励', content: '', prize: prize({ contribution: 50 }) });
  await one.ask('M_ID_SET_MAIL_ALL_GETED');
  const member = expect.objectContaining({ userId: one.player.playerId, totalContribution: RICH + 50 });
  await eventually(() => expect(other.heard('M_ID_UNION_ALL').at(-1)?.memberList).toContainEqual(member));
});

test('a deputy doesn’t empty his union while its master sleeps', async () => {
  const { game } = served;
  const members = game.population.some(12, 9).map(({ playerId }) => game.find(playerId)!);
  // The count stays on the player until dawn, so leftovers from another test would lower the five.
  one.player.expelled = 0;
  const expelAll = async (post: number) => {
    const union = gather(post);
    // Both rounds start with the same twelve. The deputy is stopped after five, and the master
    // succeeds with all although the count still stands at 5, since it isn't looked at for him.
    for (const member of members) Object.assign(member, { unionName: union.unionName, member: outsider() });
    for (const { playerId } of members) await one.ask('M_ID_UNION_KICK_PLAYER', { userId: playerId });
    return members.filter(({ unionName }) => !unionName).length;
  };
  expect(await expelAll(DEPUTY_MASTER)).toBe(5);
  expect(await expelAll(MASTER)).toBe(12);
});

test('whoever was thrown out comes back only if he is let in', async () => {
  const { game } = served;
  const { unions } = game.commons;
  const union = gather(MASTER);
  game.commons.unions = { 99: union };
  const { playerId: userId } = other.player;
  await one.ask('M_ID_UNION_KICK_PLAYER', { userId });
  const join = async (unionId: number) => {
    game.advance(3);
    return (await other.ask('M_ID_UNION_JOIN', { unionId })).ret;
  };
  // Thrown out, he is passed over in the search for an open union, but may still apply to it by
  // id. Once let in and gone again he gets in without asking, so the consent has lifted the ban.
  expect([await join(0), await join(99)]).toEqual([refusals.noOpenUnion, 0]);
  await one.ask('M_ID_UNION_HANDEL_REQUEST', { userId, isAgree: true });
  await other.ask('M_ID_UNION_QUIT');
  expect(await join(0)).toBe(0);
  game.commons.unions = unions;
});

test('whoever comes and goes without end leaves room for other news', async () => {
  const { game } = served;
  const union = gather(MASTER);
  report(game, union, news.LEVEL, 2);
  for (let visit = 0; visit < 60; visit++) {
    admit(game, other.player, union);
    await other.ask('M_ID_UNION_QUIT');
  }
  const { list } = await one.ask('M_ID_GET_UNION_NOTICE');
  // Sixty visits leave one entry for joining and one for leaving, and the older news of the level
  // isn't pushed out.
  expect(list?.map(({ type }) => type)).toEqual([news.LEVEL, news.JOINED, news.LEFT]);
  const told = one.heard('M_ID_SYNC_WORLD_TALK').filter(({ type }) => type === news.LEFT);
  expect(told.length).toBeLessThan(5);
});

test('so does a leader who changes the notice, or somebody’s post, without end', async () => {
  const { game } = served;
  const union = gather(DEPUTY_MASTER);
  report(game, union, news.LEVEL, 2);
  for (let change = 0; change < 60; change++) {
    await one.ask('M_ID_UNION_MODIFY', { ...texts, innerNotice: `第${change}版` });
    // Posts alternate because setting the one he has would be refused: even turns make him CREAM,
    // odd ones CUSTOM.
    await one.ask('M_ID_UNION_POSITION_SET', { userId: neighbour(), position: change % 2 ? CUSTOM : CREAM });
    // Leaders keep a pace, and the next tests want decisions of him, too.
    game.advance(3);
  }
  const { list } = await one.ask('M_ID_GET_UNION_NOTICE');
  expect(list?.filter(({ type }) => type === news.LEVEL)).toHaveLength(1);
});

test('nobody empties a union that one of the town leads', async () => {
  gather(DEPUTY_MASTER).ownerId = neighbour();
  // A master can't be thrown out either, and that refusal reads the same. As CUSTOM he passes that
  // check, so what refuses is the made-up owner.
  other.player.member.position = CUSTOM;
  const userId = other.player.playerId;
  expect(await one.ask('M_ID_UNION_KICK_PLAYER', { userId })).toEqual({ ret: refusals.notYourPost });
});

test('no deputy takes the posts of others in a union that one of the town leads', async () => {
  gather(DEPUTY_MASTER).ownerId = neighbour();
  const { member, playerId: userId } = other.player;
  member.position = DEPUTY_MASTER;
  const ask = async (position: number) => (await one.ask('M_ID_UNION_POSITION_SET', { userId, position })).ret;
  // Both would lower a deputy, which a union led by one of the town forbids; raising him from
  // CUSTOM to CREAM is allowed below.
  expect([await ask(CREAM), await ask(CUSTOM)]).toEqual(Array(2).fill(refusals.notYourPost));
  member.position = CUSTOM;
  expect(await ask(CREAM)).toBe(0);
});

test('friends read of it when the union of somebody who is away gets another name, or he loses it', async () => {
  const union = gather(MASTER);
  const member = served.game.find(neighbour())!;
  befriend(one.player, member);
  const isRead = (unionName: string) =>
    eventually(() =>
      expect(one.heard('M_ID_SYNC_FRIEND').at(-1)?.friend).toMatchObject({ playerId: member.playerId, unionName }),
    );
  one.player.items.push({ itemId: 1, itemType: ids.unionRenameCard, num: 1, isExist: true });
  await one.ask('M_ID_UNION_MODIFY', { ...texts, name: '新招牌' });
  await isRead('新招牌');
  expect(union.unionName).toBe('新招牌');
  await one.ask('M_ID_UNION_KICK_PLAYER', { userId: member.playerId });
  await isRead('');
});

test('whoever has lost his union is told so in its shop', async () => {
  one.player.unionName = '';
  const { id } = Object.values(reg.db.MallDB).find(({ unionLv }) => unionLv === 1)!;
  expect(await one.ask('M_ID_BUY_GOODS', { goodId: id, num: 1 })).toMatchObject({ ret: refusals.noUnion });
});

test('whoever is given the lead reads of it, wherever he is', async () => {
  gather(CUSTOM);
  one.player.letters = [];
  await other.ask('M_ID_UNION_POSITION_SET', { userId: one.player.playerId, position: MASTER });
  expect(one.player.letters.map(({ title }) => title)).toEqual(['会长换人']);
});

test('nobody moves into a player’s union without being let in, however crowded the others are', () => {
  const { game } = served;
  const union = gather(MASTER);
  // Three waiting made-up people are as many as may ask a leader at one time, so the loner can't
  // apply here.
  union.requests = game.population.some(3, 8).map(({ playerId }) => ({ playerId, time: game.now() }));
  const loner = game.find(applicant())!;
  const { unions } = game.commons;
  vi.spyOn(Math, 'random').mockReturnValue(0);
  // With 0 as the draw he is restless and ready to move in at once. The player's union alone
  // offers him nothing; among all unions he finds one that the town leads.
  const joined = [{ 99: union }, unions].map(open => {
    game.commons.unions = open;
    feature.act!(game, loner);
    return loner.unionName;
  });
  vi.restoreAllMocks();
  expect(joined).toEqual(['', '早市']);
});

test('players who wait at its door, and a master who refuses everybody, keep the town’s own from no union', () => {
  const { game } = served;
  const union = gather(CUSTOM);
  const unions = { 98: { ...newUnion(98, '谁也不收'), ownerId: other.player.playerId }, 99: union };
  // These three are players, who don't count towards the three made-up people allowed to wait.
  union.requests = [1, 2, 3].map(playerId => ({ playerId, time: game.now() }));
  const all = game.commons.unions;
  game.commons.unions = unions;
  // A draw of 0.9 lands on the second of the two unions, 98 and 99, so the first in the list
  // doesn't take all who come.
  vi.spyOn(Math, 'random').mockReturnValue(0.9);
  feature.act!(game, game.find(applicant())!);
  vi.restoreAllMocks();
  game.commons.unions = all;
  expect(union.requests.map(({ playerId }) => playerId)).toEqual([1, 2, 3, applicant()]);
});

test('whoever turns all away at once is left in peace for an hour', async () => {
  const { game } = served;
  const union = gather(CUSTOM);
  await other.ask('M_ID_UNION_HANDEL_REQUEST', { isOneKey: 1, isAgree: false });
  // With 0 seconds gone nobody asks; with HOUR gone the end of the peace is just reached, and that
  // already counts.
  const isAsked = [0, HOUR].map(later => {
    game.advance(later);
    feature.act!(game, game.find(applicant())!);
    return union.requests.length > 0;
  });
  expect(isAsked).toEqual([false, true]);
});

test('the town’s own ask one after the other, also a master who lets in each at once', () => {
  const { game } = served;
  const union = gather(CUSTOM);
  let asked = 0;
  for (let turn = 0; turn < 30; turn++) {
    // Emptied as if the master had answered at once, so the limit of three waiting holds nobody
    // back and only the pace is measured.
    union.requests = [];
    game.advance(20);
    asked += union.requests.length;
  }
  // In ten minutes.
  expect(asked).toBeGreaterThan(3);
  // Thirty turns of 20 seconds make 600, and with 70 seconds between two requests at most nine fit
  // in.
  expect(asked).toBeLessThan(10);
});

test('whoever turns away players alone is asked by the town’s own all the same', async () => {
  const union = gather(CUSTOM);
  // No made-up person is among those refused, so the hour of peace doesn't begin.
  union.requests = [{ playerId: one.player.playerId, time: served.game.now() }];
  await other.ask('M_ID_UNION_HANDEL_REQUEST', { isOneKey: 1, isAgree: false });
  feature.act!(served.game, served.game.find(applicant())!);
  expect(union.requests.map(({ playerId }) => playerId)).toEqual([applicant()]);
});

test('the last place of a union that one of the town leads is left to players', () => {
  const { game } = served;
  const union = gather(CUSTOM);
  union.experience = 0;
  const people = game.population.some(30, 8);
  for (const person of people) {
    person.unionName = union.unionName;
    person.member.position = CUSTOM;
  }
  const crowd = membersOf(game, union).length;
  // This draw keeps them from being restless, so whoever leaves does so because the union is full.
  vi.spyOn(Math, 'random').mockReturnValue(0.9);
  // Under a player nobody leaves. Under one of the town people leave one by one until a place is
  // free, and the rest then stay.
  const members = [other.player.playerId, neighbour()].map(ownerId => {
    union.ownerId = ownerId;
    for (const person of people) feature.act!(game, person);
    return membersOf(game, union).length;
  });
  expect(members).toEqual([crowd, unionLevel(0).MaxPeopleNum - 1]);
  // Nor does any of those who have left come back for it.
  vi.spyOn(Math, 'random').mockReturnValue(0);
  // The one free place isn't enough: to come in, a made-up person needs two, so that one is still
  // left.
  game.commons.unions = { [union.unionId]: union };
  feature.act!(game, people.find(({ unionName }) => !unionName)!);
  vi.restoreAllMocks();
  expect(membersOf(game, union)).toHaveLength(unionLevel(0).MaxPeopleNum - 1);
});
