import { afterAll, beforeAll, expect, test, vi } from 'vitest';
import { ids, prize } from '../../assets/tables/ids';
import { talentId } from '../../assets/tables/joining';
import { DAY, HOUR } from '../../src/core/CommonTime';
import { noticeType } from '../../src/core/enums/home';
import { unionPositionType } from '../../src/core/enums/rivals';
import { reg } from '../../src/core/registry';
import { unionLevel } from '../../src/player/union';
import { eventually } from '../../tests/eventually';
import { openLine, type SecondPlayer, secondPlayer } from '../../tests/secondPlayer';
import { register } from '../accounts';
import { blowsAgainst, forgetBlows } from '../dungeon';
import { befriend } from '../friends';
import { sendLetter } from '../letters';
import { admit } from '../membership';
import type { MessageName, Request } from '../protocol';
import { refusals } from '../refusals';
import { newTalent } from '../roster';
import { type Served, serve } from '../serve';
import { linesAmong } from '../talks';
import { membersOf, news, newUnion, outsider, report, type Union, unionOf } from '../unions';
import { newTicket } from '../web/gate';
import { union as feature } from './union';
import { unionBosses } from './unionBosses';

const { MASTER, DEPUTY_MASTER, CREAM, CUSTOM } = unionPositionType;
const RICH = 1_000_000;

let served: Served;
let one: SecondPlayer;
let other: SecondPlayer;

beforeAll(async () => {
  served = await serve();
  one = await secondPlayer(served, '甲掌柜');
  other = await secondPlayer(served, '乙掌柜');
});
afterAll(() => served.close());

/** A rich union in which the first player holds a post, the second leads if the first doesn't, and a neighbour wants in. */
function gather(post: number): Union {
  const { game } = served;
  const [applicant, member] = game.population.some(2, 5);
  const union = { ...newUnion(99, '有章程'), experience: RICH, wealth: RICH };
  union.ownerId = (post === MASTER ? one : other).player.playerId;
  union.requests = [{ playerId: applicant!.playerId, time: game.now() }];
  union.buildings[0]!.exp = RICH;
  game.commons.unions[99] = union;
  applicant!.unionName = '';
  for (const person of [one.player, other.player, member!]) {
    person.unionName = union.unionName;
    Object.assign(person.member, { position: CUSTOM, totalContribution: RICH });
  }
  other.player.member.position = post === MASTER ? CREAM : MASTER;
  one.player.member.position = post;
  one.player.diamond = RICH;
  return union;
}

const texts = { name: '有章程', weixin: '', qq: '', outNotice: '', innerNotice: '', isAllowRandomJoin: true };
const neighbour = () => served.game.population.some(2, 5)[1]!.playerId;
const applicant = () => served.game.population.some(2, 5)[0]!.playerId;

/** Of the first boss, which somebody has beaten before. */
function fallen(fields: object): object {
  const { game } = served;
  const boss = { bossId: 1, isOpen: 1, remainBlood: 0, resetTimes: 0, before: 0 };
  forgetBlows(game, 99);
  game.commons.unions[99]!.dungeon = { day: reg.time.getCurZeroTime(game.now()), bosses: { 1: boss } };
  return { bossId: 1, ...fields };
}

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
  for (const post of [MASTER, DEPUTY_MASTER, CREAM, CUSTOM]) {
    gather(post);
    results.push((await one.ask(name, body() as Request<typeof name> & object)) as { ret: number });
  }
  const expected = [MASTER, DEPUTY_MASTER, CREAM, CUSTOM].map(post => (post <= until ? 0 : refusals.notYourPost));
  expect(results.map(({ ret }) => ret)).toEqual(expected);
});

test('whoever wakes a monster that nobody can fell doesn’t keep the others asleep', async () => {
  const { game } = served;
  const union = gather(CUSTOM);
  union.ownerId = neighbour();
  expect(await one.ask('M_ID_UNION_BOSS_OPEN', { bossId: 6, type: 2 })).toEqual({ ret: 0 });
  unionBosses.act!(game, game.find(union.ownerId)!);
  const { unionBossList } = await one.ask('M_ID_UNION_BOSS_DATA');
  expect(unionBossList?.filter(({ isOpen }) => isOpen).map(({ bossId }) => bossId)).toEqual([1, 6]);
});

test('only the master must stay, and whoever leaves loses half of what he could spend', async () => {
  gather(MASTER);
  expect(await one.ask('M_ID_UNION_QUIT')).toEqual({ ret: refusals.masterStays });
  gather(CUSTOM);
  one.player.contribution = 101;
  expect(await one.ask('M_ID_UNION_QUIT')).toEqual({ ret: 0 });
  expect(one.player).toMatchObject({ unionName: '', contribution: 50 });
  await eventually(() => expect(one.heard('M_ID_UNION_ALL').at(-1)).toMatchObject({ type: 1, union: null }));
  expect(await one.ask('M_ID_UNION_JOIN', { unionId: 0 })).toEqual({ ret: refusals.tooFast });
  served.game.advance(3);
  expect(await one.ask('M_ID_UNION_JOIN', { unionId: 0 })).toEqual({ ret: 0 });
  expect(one.heard('M_ID_UNION_BOSS_DATA').at(-1)?.unionBossList).not.toEqual([]);
});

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
  expect(await write('\u202e会开点八')).toBe(refusals.unreadable);
});

test('a union is found with and without the word that screens write behind its name', async () => {
  const union = gather(MASTER);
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
  other.player.unionName = '';
  expect(await read()).toBe('');
});

test('posts are few, and have to be earned', async () => {
  const union = gather(MASTER);
  const appoint = (position: number) => one.ask('M_ID_UNION_POSITION_SET', { userId: neighbour(), position });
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
  const refuse = () => one.ask('M_ID_UNION_HANDEL_REQUEST', { isOneKey: 1, isAgree: false });
  expect([await refuse(), await refuse()]).toEqual([{ ret: 0 }, { ret: refusals.alreadyHandled }]);
});

test('of many who are let in at once members hear once, and whoever finds no room waits on', async () => {
  const town = await serve();
  const { game } = town;
  clearInterval(game['pulse']);
  const master = await secondPlayer(town, '丙掌柜');
  const union = { ...newUnion(99, '新桌子'), ownerId: master.player.playerId };
  game.commons.unions[99] = union;
  admit(game, master.player, union, MASTER);
  const { MaxPeopleNum: most } = unionLevel(0);
  union.requests = game.population.some(most + 1).map(({ playerId }) => ({ playerId, time: game.now() }));
  const accept = () => master.ask('M_ID_UNION_HANDEL_REQUEST', { isOneKey: 1, isAgree: true });
  expect([await accept(), union.requests.length]).toEqual([{ ret: refusals.unionFull }, 2]);
  await master.ask('M_ID_PING');
  const told = master.heard('M_ID_UNION_ALL').map(({ memberList }) => memberList?.length ?? 0);
  expect(told).toEqual([0, most]);
  await town.close();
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

test('who wants in is known to each new leader, and to nobody who has left', async () => {
  const union = gather(MASTER);
  const waiting = () =>
    other
      .heard('M_ID_UNION_JOIN_LIST')
      .at(-1)
      ?.list?.map(({ userId }) => userId);
  await one.ask('M_ID_UNION_POSITION_SET', { userId: other.player.playerId, position: DEPUTY_MASTER });
  await eventually(() => expect(waiting()).toEqual(union.requests.map(({ playerId }) => playerId)));
  expect(waiting()).toContain(applicant());
  await other.ask('M_ID_UNION_QUIT');
  await eventually(() => expect(waiting()).toEqual([]));
});

test('whoever comes to his union reads what those who want in earn by now', async () => {
  gather(MASTER);
  const asking = served.game.find(applicant())!;
  asking.goldSpeed = '123456';
  await one.ask('M_ID_UNION_ALL');
  const list = [{ userId: asking.playerId, goldSpeed: '123456' }];
  expect(one.heard('M_ID_UNION_JOIN_LIST').at(-1)).toMatchObject({ list });
});

test.each([
  ['is turned away', () => one.ask('M_ID_UNION_HANDEL_REQUEST', { isOneKey: 1, isAgree: false })],
  ['has asked a union that ends', () => one.ask('M_ID_UNION_DELETE')],
])('whoever %s need not go on waiting', async (_, refuse) => {
  const union = gather(MASTER);
  Object.assign(other.player, { unionName: '', letters: [] });
  await other.ask('M_ID_UNION_JOIN', { unionId: union.unionId });
  await refuse();
  expect(other.player.letters.map(({ title }) => title)).toEqual(['申请未通过']);
});

test('nor does whoever has asked a union to which nobody comes any more', async () => {
  const { game } = served;
  const gone = register(game, { userName: '辛', serverId: 1 });
  Object.assign(gone, { playerName: '辛掌柜', unionName: '人走茶凉', lastSeen: game.now() - 8 * DAY });
  const union = { ...newUnion(97, '人走茶凉'), ownerId: gone.playerId };
  game.commons.unions[97] = union;
  Object.assign(other.player, { unionName: '', letters: [] });
  expect(await other.ask('M_ID_UNION_JOIN', { unionId: 97 })).toEqual({ ret: 0 });
  game.advance(DAY);
  expect(union.requests).toEqual([]);
  expect(other.player.letters.map(({ content }) => content)).toContainEqual(expect.stringContaining('人走茶凉'));
});

test('a newcomer reads what the members have said', async () => {
  const union = gather(MASTER);
  other.player.unionName = '';
  await one.ask('M_ID_SEND_WORLD_TALK', { content: '今晚打副本', type: noticeType.UNION_TALK });
  await other.ask('M_ID_UNION_JOIN', { unionId: union.unionId });
  await one.ask('M_ID_UNION_HANDEL_REQUEST', { userId: other.player.playerId, isAgree: true });
  const read = () => other.heard('M_ID_INIT_WORLD_TALK_LIST').at(-1)?.list;
  await eventually(() => expect(read()).toContainEqual(expect.objectContaining({ content: '今晚打副本' })));
});

test('whoever founds a union reads nothing that was said in one that has ended', async () => {
  const { game } = served;
  const [former, founder] = [await secondPlayer(served, '散伙的'), await secondPlayer(served, '开张的')];
  for (const { player } of [former, founder]) player.diamond = RICH;
  vi.spyOn(game, 'now').mockReturnValue(game.now());
  await former.ask('M_ID_UNION_CREATE', { name: '昙花' });
  await former.ask('M_ID_SEND_WORLD_TALK', { content: '别说出去', type: noticeType.UNION_TALK });
  await former.ask('M_ID_UNION_DELETE');
  await founder.ask('M_ID_UNION_CREATE', { name: '新芽' });
  vi.restoreAllMocks();
  expect(linesAmong(game, unionOf(game, founder.player)!.unionId)).toEqual([]);
  for (const { leave } of [former, founder]) leave();
});

test('a deputy doesn’t empty his union while its master sleeps', async () => {
  const { game } = served;
  const members = game.population.some(12, 9).map(({ playerId }) => game.find(playerId)!);
  const expelAll = async (post: number) => {
    const union = gather(post);
    for (const member of members) Object.assign(member, { unionName: union.unionName, member: outsider() });
    for (const { playerId } of members) await one.ask('M_ID_UNION_KICK_PLAYER', { userId: playerId });
    return members.filter(({ unionName }) => !unionName).length;
  };
  expect(await expelAll(DEPUTY_MASTER)).toBe(5);
  expect(await expelAll(MASTER)).toBe(12);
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
    await one.ask('M_ID_UNION_POSITION_SET', { userId: neighbour(), position: change % 2 ? CUSTOM : CREAM });
    game.advance(2);
  }
  const { list } = await one.ask('M_ID_GET_UNION_NOTICE');
  expect(list?.filter(({ type }) => type === news.LEVEL)).toHaveLength(1);
});

test('whoever is thrown out is told so', async () => {
  gather(MASTER);
  await one.ask('M_ID_UNION_KICK_PLAYER', { userId: other.player.playerId });
  await eventually(() => expect(other.heard('M_ID_UNION_ALL').at(-1)).toMatchObject({ type: 2, union: null }));
  expect(other.player.unionName).toBe('');
});

test('nobody empties a union that one of the town leads', async () => {
  gather(DEPUTY_MASTER).ownerId = neighbour();
  other.player.member.position = CUSTOM;
  const userId = other.player.playerId;
  expect(await one.ask('M_ID_UNION_KICK_PLAYER', { userId })).toEqual({ ret: refusals.notYourPost });
});

test('no deputy takes the posts of others in a union that one of the town leads', async () => {
  gather(DEPUTY_MASTER).ownerId = neighbour();
  const { member, playerId: userId } = other.player;
  member.position = DEPUTY_MASTER;
  const ask = async (position: number) => (await one.ask('M_ID_UNION_POSITION_SET', { userId, position })).ret;
  expect([await ask(CREAM), await ask(CUSTOM)]).toEqual(Array(2).fill(refusals.notYourPost));
  member.position = CUSTOM;
  expect(await ask(CREAM)).toBe(0);
});

test('whoever loses his line as he is thrown out finds a letter about it, and no second one', async () => {
  const { game } = served;
  gather(MASTER);
  // His page has not shown him his town yet.
  const { player, leave } = await secondPlayer(served, '丙掌柜');
  player.unionName = one.player.unionName;
  await one.ask('M_ID_UNION_KICK_PLAYER', { userId: player.playerId });
  leave();
  await eventually(() => expect(game.online(player.playerId)).toBeUndefined());
  const goodbyes = () => player.letters.filter(({ title }) => title === '离开商会').length;
  const before = goodbyes();
  for (let visit = 0; visit < 2; visit++) {
    const line = await openLine(`localhost:${served.port}/${newTicket(player)}`, player.playerId);
    await eventually(() => expect(line.heard('M_ID_GET_MES_AND_MAIL')).not.toEqual([]));
    line.leave();
  }
  expect([before, goodbyes()]).toEqual([0, 1]);
});

test('whoever loses his line as he is let in finds a letter about it', async () => {
  const { game } = served;
  const union = gather(MASTER);
  // His page has not shown him his town yet.
  const { leave, player } = await secondPlayer(served, '丙掌柜');
  union.requests.push({ playerId: player.playerId, time: game.now() });
  await one.ask('M_ID_UNION_HANDEL_REQUEST', { userId: player.playerId, isAgree: true });
  leave();
  await eventually(() => expect(game.online(player.playerId)).toBeUndefined());
  const line = await openLine(`localhost:${served.port}/${newTicket(player)}`, player.playerId);
  await eventually(() => expect(line.heard('M_ID_GET_MES_AND_MAIL')).not.toEqual([]));
  line.leave();
  expect(player.letters.map(({ title }) => title)).toContain('加入商会');
});

/** The first boss, which has so much left. */
async function strike({ ask, player }: SecondPlayer, remainBlood: number): Promise<void> {
  served.game.commons.unions[99]!.dungeon!.bosses[1]!.remainBlood = remainBlood;
  player.letters = [];
  player.talents = [newTalent(talentId(1), 10)];
  expect(await ask('M_ID_UNION_BOSS_ATTACK', { bossId: 1, talentIdList: [talentId(1)] })).toMatchObject({ ret: 0 });
}

test('whoever has fought a monster is thanked when it falls, though he was thrown out before', async () => {
  gather(MASTER);
  fallen({});
  await strike(other, RICH);
  await one.ask('M_ID_UNION_KICK_PLAYER', { userId: other.player.playerId });
  await strike(one, 1);
  const titles = [one, other].map(({ player }) => player.letters.map(({ title }) => title));
  expect(titles).toEqual([['商会副本奖励'], ['商会副本奖励']]);
});

test('the last monster that a union can pay for waits for a player', async () => {
  const { game } = served;
  const union = gather(CUSTOM);
  union.ownerId = neighbour();
  union.wealth = 0;
  fallen({});
  const boss = Object.assign(union.dungeon!.bosses[1]!, { remainBlood: RICH });
  const fighters = () => blowsAgainst(game, union, boss).map(({ userId }) => userId);
  vi.spyOn(Math, 'random').mockReturnValue(0);
  unionBosses.act!(game, game.find(neighbour())!);
  expect(fighters()).toEqual([]);
  await strike(one, RICH);
  unionBosses.act!(game, game.find(neighbour())!);
  vi.restoreAllMocks();
  expect(fighters()).toEqual([one.player.playerId, neighbour()]);
});

test('a union has one master also in the records of a monster, and none who leads another by now', async () => {
  gather(MASTER);
  fallen({});
  const posts = async () => {
    const { damageRecord } = await other.ask('M_ID_UNION_BOSS_HARM_RECORD', { bossId: 1 });
    return damageRecord?.damageList?.map(({ position }) => position);
  };
  await strike(one, RICH);
  await one.ask('M_ID_UNION_POSITION_SET', { userId: other.player.playerId, position: MASTER });
  await strike(other, RICH);
  expect(await posts()).toEqual([CUSTOM, MASTER]);
  await one.ask('M_ID_UNION_QUIT');
  await one.ask('M_ID_UNION_CREATE', { name: '自立门户' });
  expect(one.player.member.position).toBe(MASTER);
  expect(await posts()).toEqual([CUSTOM, MASTER]);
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

test('a master who was thrown out while another kept his place is a member like others once he is let in again', async () => {
  const { game } = served;
  const union = gather(MASTER);
  union.awaited = other.player.playerId;
  await one.ask('M_ID_UNION_KICK_PLAYER', { userId: other.player.playerId });
  await other.ask('M_ID_UNION_JOIN', { unionId: union.unionId });
  await one.ask('M_ID_UNION_HANDEL_REQUEST', { userId: other.player.playerId, isAgree: true });
  game.advance(2);
  expect(other.player).toMatchObject({ unionName: union.unionName, member: { position: CUSTOM } });
});

test('a master who stays away for a week loses his post to whoever gave most', () => {
  const { game } = served;
  const union = gather(MASTER);
  const { playerId } = one.player;
  one.leave();
  other.player.member.totalContribution = 2 * RICH;
  return eventually(() => {
    expect(game.online(playerId)).toBeUndefined();
    one.player.lastSeen = game.now() - 8 * DAY;
    game.advance(DAY);
    expect(union.ownerId).not.toBe(playerId);
    expect(membersOf(game, union).find(person => person.playerId === union.ownerId)?.member.position).toBe(MASTER);
    expect(one.player.letters.map(({ title }) => title)).toContain('会长换人');
  });
});

test('nobody takes the union of an absent master who has come into it since', () => {
  const { game } = served;
  const union = gather(CUSTOM);
  const gone = register(game, { userName: '戊', serverId: 1 });
  Object.assign(gone, { playerName: '戊掌柜', unionName: union.unionName, lastSeen: game.now() - 8 * DAY });
  union.ownerId = gone.playerId;
  other.player.joinTime = 0;
  other.player.member.totalContribution = 2 * RICH;
  admit(game, one.player, union);
  one.player.member.totalContribution = 3 * RICH;
  game.advance(DAY);
  expect(union.ownerId).toBe(other.player.playerId);
});

test('a master in whose place one of the town’s own leads has his post again when he comes back', async () => {
  const { game } = served;
  const union = gather(MASTER);
  union.experience = 0;
  for (const { playerId } of game.population.some(30, 8)) game.find(playerId)!.unionName = union.unionName;
  const { player, leave } = await secondPlayer(served, '丁掌柜');
  leave();
  await eventually(() => expect(game.online(player.playerId)).toBeUndefined());
  player.unionName = union.unionName;
  player.member.position = MASTER;
  union.ownerId = player.playerId;
  for (const { playerId } of [one.player, other.player]) game.find(playerId)!.unionName = '';
  player.lastSeen = game.now() - 8 * DAY;
  game.advance(DAY);
  expect(game.population.isOne(union.ownerId)).toBe(true);
  const stand = game.find(union.ownerId)!;
  const line = await openLine(`localhost:${served.port}/${newTicket(player)}`, player.playerId);
  await eventually(() => {
    expect(line.heard('M_ID_UNION_ALL').at(-1)).toMatchObject({ union: { ownerId: player.playerId } });
  });
  expect([player, stand].map(({ member }) => member.position)).toEqual([MASTER, CUSTOM]);
  line.leave();
});

test.each([
  ['whoever comes while the master is away can rise to deputy, but is none', true, CUSTOM, CUSTOM],
  ['so can a plain member of his, who is none', false, CUSTOM, CUSTOM],
  ['so can one of his elites, who is that again', false, CREAM, CREAM],
  ['whom he had chosen himself is still his deputy', false, DEPUTY_MASTER, DEPUTY_MASTER],
])('%s when he comes back', async (_, isNew, before, after) => {
  const { game } = served;
  const union = gather(CUSTOM);
  const gone = register(game, { userName: `己${before}${isNew}`, serverId: 1 });
  Object.assign(gone, { playerName: '己掌柜', unionName: union.unionName, lastSeen: game.now() - 8 * DAY });
  gone.member.position = MASTER;
  union.ownerId = gone.playerId;
  one.player.unionName = '';
  admit(game, other.player, union, before);
  if (!isNew) other.player.joinTime = 0;
  // One of the town keeps the master's place.
  game.find(neighbour())!.member.totalContribution = 2 * RICH;
  const posts = () => [gone, other.player].map(({ member }) => member.position);
  game.advance(DAY);
  expect(posts()).toEqual([CUSTOM, DEPUTY_MASTER]);
  const line = await openLine(`localhost:${served.port}/${newTicket(gone)}`, gone.playerId);
  await eventually(() => expect(posts()).toEqual([MASTER, after]));
  line.leave();
});

test('a union whose master was lost with a damaged world is led by a member again', async () => {
  const { game } = served;
  const union = Object.assign(gather(CUSTOM), { ownerId: 1 });
  game.advance(DAY);
  expect(game.find(union.ownerId)).toMatchObject({ unionName: union.unionName, member: { position: MASTER } });
});

test('a union of which a damaged world has left nobody keeps neither its name nor whoever wants in', async () => {
  const { game } = served;
  const requests = [{ playerId: other.player.playerId, time: game.now() }];
  game.commons.unions[98] = { ...newUnion(98, '空椅子'), ownerId: 1, requests };
  game.advance(DAY);
  const { player, ask, leave } = await secondPlayer(served, '独行客');
  player.diamond = RICH;
  expect(await ask('M_ID_UNION_CREATE', { name: '空椅子' })).toMatchObject({ ret: 0 });
  await ask('M_ID_UNION_DELETE');
  leave();
  expect(other.player.letters).toContainEqual(expect.objectContaining({ title: '申请未通过' }));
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
  union.requests = game.population.some(3, 8).map(({ playerId }) => ({ playerId, time: game.now() }));
  const loner = game.find(applicant())!;
  const { unions } = game.commons;
  vi.spyOn(Math, 'random').mockReturnValue(0);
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
  union.requests = [1, 2, 3].map(playerId => ({ playerId, time: game.now() }));
  const all = game.commons.unions;
  game.commons.unions = unions;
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
  const isAsked = [0, HOUR].map(later => {
    game.advance(later);
    feature.act!(game, game.find(applicant())!);
    return union.requests.length > 0;
  });
  expect(isAsked).toEqual([false, true]);
});

test('whoever turns away players alone is asked by the town’s own all the same', async () => {
  const union = gather(CUSTOM);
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
  vi.spyOn(Math, 'random').mockReturnValue(0.9);
  const members = [other.player.playerId, neighbour()].map(ownerId => {
    union.ownerId = ownerId;
    for (const person of people) feature.act!(game, person);
    return membersOf(game, union).length;
  });
  expect(members).toEqual([crowd, unionLevel(0).MaxPeopleNum - 1]);
  // Nor does any of those who have left come back for it.
  vi.spyOn(Math, 'random').mockReturnValue(0);
  game.commons.unions = { [union.unionId]: union };
  feature.act!(game, people.find(({ unionName }) => !unionName)!);
  vi.restoreAllMocks();
  expect(membersOf(game, union)).toHaveLength(unionLevel(0).MaxPeopleNum - 1);
});

test('a full union parts with whoever has not come for a week', () => {
  const { game } = served;
  const union = gather(CUSTOM);
  union.experience = 0;
  union.ownerId = neighbour();
  const crowd = game.population.some(30, 8);
  for (const person of crowd) person.unionName = union.unionName;
  other.player.member.position = CREAM;
  const gone = Array.from('赵钱孙李周吴', userName => register(game, { userName, serverId: 1 }));
  for (const player of gone) Object.assign(player, { playerName: player.account, unionName: union.unionName });
  for (const [index, player] of [...gone, one.player].entries()) player.lastSeen = game.now() - (8 + index) * DAY;
  game.advance(DAY);
  expect([one.player.unionName, other.player.unionName]).toEqual(['', union.unionName]);
  expect(gone.filter(({ unionName }) => unionName)).toEqual(gone.slice(0, 2));
  for (const person of [...gone, ...crowd]) person.unionName = '';
  expect(one.player.letters.map(({ title }) => title)).toContain('离开商会');
});

test('whoever gives more than the town’s own gets a post of theirs', () => {
  const { game } = served;
  const union = gather(CUSTOM);
  union.ownerId = neighbour();
  union.experience = 0;
  const [deputy] = game.population.some(1, 9);
  Object.assign(deputy!, { unionName: union.unionName });
  Object.assign(deputy!.member, { position: DEPUTY_MASTER, totalContribution: 1 });
  other.player.member.position = CUSTOM;
  game.advance(DAY);
  expect([other.player, deputy!].map(({ member }) => member.position)).toEqual([DEPUTY_MASTER, CUSTOM]);
  expect(union.news.some(({ content }) => content.startsWith('乙掌柜|副会长'))).toBe(true);
});

test('whoever has not come for a week keeps nobody from a post in a union that one of the town leads', () => {
  const { game } = served;
  const union = gather(CUSTOM);
  Object.assign(union, { ownerId: neighbour(), experience: 0 });
  const gone = register(game, { userName: '庚', serverId: 1 });
  Object.assign(gone, { playerName: '庚掌柜', unionName: union.unionName, lastSeen: game.now() - 8 * DAY });
  Object.assign(gone.member, { position: DEPUTY_MASTER, totalContribution: 3 * RICH });
  other.player.member.position = CUSTOM;
  other.player.member.totalContribution = 2 * RICH;
  game.advance(DAY);
  expect([other.player, gone].map(({ member }) => member.position)).toEqual([DEPUTY_MASTER, CUSTOM]);
  expect(gone.letters.map(({ title }) => title)).toContain('副会长换人');
});

test('the town’s own lead their unions on, however long the server was off', () => {
  const { game } = served;
  const masters = () => Object.values(game.commons.unions).map(union => unionOf(game, union)?.ownerId);
  const before = masters();
  game.advance(8 * DAY);
  expect(masters()).toEqual(before);
});

test('in an old town nobody waits for a leader who has long gone, joins him, or is led by the next of his kind', async () => {
  const { game } = served;
  const union = gather(MASTER);
  const gone = register(game, { userName: '丙', serverId: 1 });
  const lastSeen = game.now() - 60 * DAY;
  Object.assign(gone, { playerName: '丙掌柜', unionName: '人去楼空', lastSeen });
  const deserted = { ...newUnion(98, '人去楼空'), ownerId: gone.playerId };
  game.commons.unions[98] = deserted;
  Object.assign(union, { requests: [], ownerId: other.player.playerId });
  game.players.keep(gone);
  game.store.save();
  feature.act!(game, game.find(applicant())!);
  expect([deserted, union].map(({ requests }) => requests.length)).toEqual([0, 1]);
  // Hundreds like him would be looked through for changes each second.
  expect([...game.store['lent']]).not.toContain(`player/${gone.playerId}`);

  for (const old of Object.values(game.commons.unions)) old.isAllowRandomJoin = old === deserted;
  other.player.unionName = '';
  expect(await other.ask('M_ID_UNION_JOIN')).toMatchObject({ ret: refusals.noOpenUnion });

  Object.assign(one.player, { unionName: deserted.unionName, lastSeen });
  one.player.member.totalContribution = 2 * RICH;
  Object.assign(other.player, { unionName: deserted.unionName });
  game.advance(DAY);
  expect(deserted.ownerId).toBe(other.player.playerId);
});
