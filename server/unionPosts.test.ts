/*
 * Moves a running game's clock past midnight and checks who then leads a union, who holds its
 * lesser posts and who has to leave. A test sets membership, posts, contributions and last visits
 * directly on the players, advances by a day so that the nightly renewal runs, and reads the
 * outcome from the union, the players and their letters. Where a master returns, a real connection
 * is opened for him, because his post is restored only while he is online. The tests share one
 * served game and two players, so what one leaves behind in unions or posts can reach the next.
 */
import { beforeAll, expect, test } from 'vitest';
import { DAY } from '../src/core/CommonTime';
import { unionPositionType } from '../src/core/enums/rivals';
import { eventually } from '../tests/eventually';
import { applicant, gather, neighbour, one, other, RICH, served, withTwoPlayers } from '../tests/gatherUnion';
import { openLine, secondPlayer } from '../tests/secondPlayer';
import { register } from './accounts';
import { admit } from './membership';
import { refusals } from './refusals';
import { union as feature } from './requests/union';
import { membersOf, newUnion, unionOf } from './unions';
import { newTicket } from './web/gate';

const { MASTER, DEPUTY_MASTER, CREAM, CUSTOM } = unionPositionType;

withTwoPlayers();
/** The first of them is away in all that follows. */
beforeAll(() => {
  one.leave();
  return eventually(() => expect(served.game.online(one.player.playerId)).toBeUndefined());
});

test('a master who stays away for a week loses his post to whoever gave most', () => {
  const { game } = served;
  const union = gather(MASTER);
  other.player.member.totalContribution = 2 * RICH;
  // Eight days are enough at any hour: with eight midnights in a row in `openDays`, the oldest
  // lies seven days before today's, and now minus eight days is still earlier than that.
  one.player.lastSeen = game.now() - 8 * DAY;
  game.advance(DAY);
  expect(union.ownerId).not.toBe(one.player.playerId);
  expect(membersOf(game, union).find(person => person.playerId === union.ownerId)?.member.position).toBe(MASTER);
  expect(one.player.letters.map(({ title }) => title)).toContain('会长换人');
});

test('nobody takes the union of an absent master who has come into it since', () => {
  const { game } = served;
  const union = gather(CUSTOM);
  const gone = register(game, { userName: '戊', serverId: 1 });
  Object.assign(gone, { playerName: '戊掌柜', unionName: union.unionName, lastSeen: game.now() - 8 * DAY });
  union.ownerId = gone.playerId;
  // Zero is before any last visit, so he passes `joinTime <= master.lastSeen`. The other one is
  // admitted only now, after the master was last seen, and his 3 * RICH must not beat the 2 * RICH
  // of an older member.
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
  // The town's own supply the heir and crowd the union at its lowest level. Should it be full,
  // `makeRoom` spares the absent master only because `awaited` was set earlier in the same night.
  for (const { playerId } of game.population.some(30, 8)) game.find(playerId)!.unionName = union.unionName;
  const { player, leave } = await secondPlayer(served, '丁掌柜');
  leave();
  await eventually(() => expect(game.online(player.playerId)).toBeUndefined());
  player.unionName = union.unionName;
  player.member.position = MASTER;
  union.ownerId = player.playerId;
  // With a present player among the members, he could inherit instead, and no place would be kept:
  // `awaited` is set only when the heir is one of the town's own.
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

// Each row gives the title, whether he joined after the master left, his post before, and his post
// once the master is back. The lists of deputies and elites are taken after the succession but
// before the promotion of the same night. So a CUSTOM member who rose is in neither and falls back
// to CUSTOM, a CREAM one is found among the elites, and a DEPUTY_MASTER was on the list already
// and stays.
test.each([
  ['whoever comes while the master is away can rise to deputy, but is none', true, CUSTOM, CUSTOM],
  ['so can a plain member of his, who is none', false, CUSTOM, CUSTOM],
  ['so can one of his elites, who is that again', false, CREAM, CREAM],
  ['whom he had chosen himself is still his deputy', false, DEPUTY_MASTER, DEPUTY_MASTER],
])('%s when he comes back', async (_, isNew, before, after) => {
  const { game } = served;
  const union = gather(CUSTOM);
  // The post and the flag go into the account name because the rows share one game, and each
  // registers a master of its own.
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
  // All four rows look alike at this point; only the master's return tells them apart.
  expect(posts()).toEqual([CUSTOM, DEPUTY_MASTER]);
  const line = await openLine(`localhost:${served.port}/${newTicket(gone)}`, gone.playerId);
  await eventually(() => expect(posts()).toEqual([MASTER, after]));
  line.leave();
});

test('a union whose master was lost with a damaged world is led by a member again', async () => {
  const { game } = served;
  // No member has this number, so the owner's union name can't match, whether or not somebody is
  // found under it. `choosePosts` then has to find a new master.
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
  // Ends the new union before he leaves, so that it doesn't stay in the shared game.
  await ask('M_ID_UNION_DELETE');
  leave();
  expect(other.player.letters).toContainEqual(expect.objectContaining({ title: '申请未通过' }));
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
  // The six get 8 to 13 days and the first player 14. Five are expelled, longest away first: those
  // with 14, 13, 12, 11 and 10 days. The two with 8 and 9 days stay, though they are absent as
  // well, which is why the first two of `gone` are expected below.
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
  // A contribution of 1 puts him behind the player in merit. One of the town's own gives way only
  // to somebody who ranks above him, and he then takes over that player's former post.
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
  // He has given more than the other, 3 * RICH against 2 * RICH, yet merit protects only holders
  // who still come.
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
  // `isAbsent` never holds for the town's own, whatever their last visit, so even eight days at
  // once replace none of them.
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

  // The deserted union is the only one open to anybody, so the refusal below shows that it was
  // passed over for its absent leader.
  for (const old of Object.values(game.commons.unions)) old.isAllowRandomJoin = old === deserted;
  other.player.unionName = '';
  expect(await other.ask('M_ID_UNION_JOIN')).toMatchObject({ ret: refusals.noOpenUnion });

  // He has been away as long as the leader, so his 2 * RICH doesn't help him: absent members are
  // dropped before an heir is sought.
  Object.assign(one.player, { unionName: deserted.unionName, lastSeen });
  one.player.member.totalContribution = 2 * RICH;
  Object.assign(other.player, { unionName: deserted.unionName });
  game.advance(DAY);
  expect(deserted.ownerId).toBe(other.player.playerId);
});
