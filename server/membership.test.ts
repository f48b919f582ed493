/*
 * Runs a town with connected players and checks how somebody asks to join a union, is let in,
 * turned away or thrown out, and what he and the others are told. The first test starts a town of
 * its own; the others share `served`, `one` and `other`, so they empty names or letters before
 * they rely on them. Requests go through `ask`, and what the town sends unasked is read back with
 * `heard`. Since such news may come after the answer, many checks wait in `eventually`.
 */
import { expect, test, vi } from 'vitest';
import { DAY } from '../src/core/CommonTime';
import { noticeType } from '../src/core/enums/home';
import { unionPositionType } from '../src/core/enums/rivals';
import { unionLevel } from '../src/player/union';
import { eventually } from '../tests/eventually';
import { applicant, gather, one, other, RICH, served, withTwoPlayers } from '../tests/gatherUnion';
import { openLine, secondPlayer } from '../tests/secondPlayer';
import { register } from './accounts';
import { admit } from './membership';
import { refusals } from './refusals';
import { serve } from './serve';
import { linesAmong } from './talks';
import { newUnion, unionOf } from './unions';
import { newTicket } from './web/gate';

const { MASTER, DEPUTY_MASTER, CUSTOM } = unionPositionType;

withTwoPlayers();

test('of many who are let in at once members hear once, and whoever finds no room waits on', async () => {
  const town = await serve();
  const { game } = town;
  // The timer is stopped so that its work can't send the master another M_ID_UNION_ALL and spoil
  // the count below.
  clearInterval(game['pulse']);
  const master = await secondPlayer(town, '丙掌柜');
  const union = { ...newUnion(99, '新桌子'), ownerId: master.player.playerId };
  game.commons.unions[99] = union;
  admit(game, master.player, union, MASTER);
  const { MaxPeopleNum: most } = unionLevel(0);
  // The master already holds one place. If there were room for 30, 31 would ask, 29 would get in,
  // and 2 would be left when `answer` finds the union full.
  union.requests = game.population.some(most + 1).map(({ playerId }) => ({ playerId, time: game.now() }));
  const accept = () => master.ask('M_ID_UNION_HANDEL_REQUEST', { isOneKey: 1, isAgree: true });
  expect([await accept(), union.requests.length]).toEqual([{ ret: refusals.unionFull }, 2]);
  // Messages on one line keep their order, so once the ping is answered all that was sent before
  // has arrived.
  await master.ask('M_ID_PING');
  const told = master.heard('M_ID_UNION_ALL').map(({ memberList }) => memberList?.length ?? 0);
  // The 0 stands for a message without members; the whole union then comes once, not once for each
  // newcomer.
  expect(told).toEqual([0, most]);
  await town.close();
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
  // Whoever isn't a leader gets an empty list from `tellRequests`, not silence, so his page drops
  // the names it still shows.
  await other.ask('M_ID_UNION_QUIT');
  await eventually(() => expect(waiting()).toEqual([]));
});

test('whoever comes to his union reads what those who want in earn by now', async () => {
  gather(MASTER);
  const asking = served.game.find(applicant())!;
  // This changes after he has asked. A request keeps only his number and the time, so the list
  // must take the speed from the player himself when it is sent.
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
  // With his letters emptied, the refusal has to be the only one at the end.
  Object.assign(other.player, { unionName: '', letters: [] });
  await other.ask('M_ID_UNION_JOIN', { unionId: union.unionId });
  await refuse();
  expect(other.player.letters.map(({ title }) => title)).toEqual(['申请未通过']);
});

test('nor does whoever has asked a union to which nobody comes any more', async () => {
  const { game } = served;
  const gone = register(game, { userName: '辛', serverId: 1 });
  // After the day that passes below, the only one who bears the union's name has been away for 9
  // days.
  Object.assign(gone, { playerName: '辛掌柜', unionName: '人走茶凉', lastSeen: game.now() - 8 * DAY });
  const union = { ...newUnion(97, '人走茶凉'), ownerId: gone.playerId };
  game.commons.unions[97] = union;
  Object.assign(other.player, { unionName: '', letters: [] });
  expect(await other.ask('M_ID_UNION_JOIN', { unionId: 97 })).toEqual({ ret: 0 });
  game.advance(DAY);
  // `turnAllAway` empties the list on the same object, so this holds even once the union is gone
  // from `commons.unions`.
  expect(union.requests).toEqual([]);
  expect(other.player.letters.map(({ content }) => content)).toContainEqual(expect.stringContaining('人走茶凉'));
});

test('a newcomer reads what the members have said', async () => {
  const union = gather(MASTER);
  other.player.unionName = '';
  // Said before he is let in, the line can reach him only through the list that `admit` sends.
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
  // The argument is worked out while the spy still passes calls through, so the clock stops at the
  // present time. Both unions then begin at the same moment, and no comparison of times could keep
  // the old line from the new one.
  vi.spyOn(game, 'now').mockReturnValue(game.now());
  await former.ask('M_ID_UNION_CREATE', { name: '昙花' });
  await former.ask('M_ID_SEND_WORLD_TALK', { content: '别说出去', type: noticeType.UNION_TALK });
  await former.ask('M_ID_UNION_DELETE');
  await founder.ask('M_ID_UNION_CREATE', { name: '新芽' });
  vi.restoreAllMocks();
  expect(linesAmong(game, unionOf(game, founder.player)!.unionId)).toEqual([]);
  for (const { leave } of [former, founder]) leave();
});

// The number is the `type` that the player's page gets with M_ID_UNION_ALL, as the reason why he
// has lost his union.
test.each([
  ['is thrown out', 2, () => one.ask('M_ID_UNION_KICK_PLAYER', { userId: other.player.playerId })],
  ['belongs to a union that ends', 3, () => one.ask('M_ID_UNION_DELETE')],
])('whoever %s is told so, and reads it in a letter if he was doing something else', async (_, type, part) => {
  gather(MASTER);
  for (const { player } of [one, other]) player.letters = [];
  await part();
  await eventually(() => expect(other.heard('M_ID_UNION_ALL').at(-1)).toMatchObject({ type, union: null }));
  expect(other.player.unionName).toBe('');
  // Both are online, yet only one gets a letter: `sayGoodbye` passes over the owner, whose own
  // deed it was.
  expect([one, other].map(({ player }) => player.letters.map(({ title }) => title))).toEqual([[], ['离开商会']]);
});

test('whoever loses his line as he is thrown out finds a letter about it, and no second one', async () => {
  const { game } = served;
  gather(MASTER);
  // His page has not shown him his town yet.
  const { player, leave } = await secondPlayer(served, '丙掌柜');
  // Only the name makes him a member here. He never went through `admit`, so no welcome is kept
  // that could add a letter.
  player.unionName = one.player.unionName;
  await one.ask('M_ID_UNION_KICK_PLAYER', { userId: player.playerId });
  leave();
  // The town notices a closed line a little later; coming back sooner, he might still count as
  // online.
  await eventually(() => expect(game.online(player.playerId)).toBeUndefined());
  // The second visit would show a letter that is written anew at each return.
  for (let visit = 0; visit < 2; visit++) {
    const line = await openLine(`localhost:${served.port}/${newTicket(player)}`, player.playerId);
    await eventually(() => expect(line.heard('M_ID_GET_MES_AND_MAIL')).not.toEqual([]));
    line.leave();
  }
  expect(player.letters.filter(({ title }) => title === '离开商会')).toHaveLength(1);
});

test('whoever loses his line as he is let in finds a letter about it', async () => {
  const { game } = served;
  const union = gather(MASTER);
  // His page has not shown him his town yet.
  const { leave, player } = await secondPlayer(served, '丙掌柜');
  union.requests.push({ playerId: player.playerId, time: game.now() });
  // He is online at this moment, so `admit` writes no letter. `answer` keeps the welcome in
  // `player.welcome` instead, and as he leaves before he has heard it, `repeatUnheard` turns it
  // into a letter on his next visit.
  await one.ask('M_ID_UNION_HANDEL_REQUEST', { userId: player.playerId, isAgree: true });
  leave();
  await eventually(() => expect(game.online(player.playerId)).toBeUndefined());
  const line = await openLine(`localhost:${served.port}/${newTicket(player)}`, player.playerId);
  await eventually(() => expect(line.heard('M_ID_GET_MES_AND_MAIL')).not.toEqual([]));
  line.leave();
  expect(player.letters.map(({ title }) => title)).toContain('加入商会');
});

test('a master who was thrown out while another kept his place is a member like others once he is let in again', async () => {
  const { game } = served;
  const union = gather(MASTER);
  // This marks him as the master whose place is kept. `expel` has to clear it, or he would get the
  // lead back once he is in again; the time that passes at the end gives that a chance to happen.
  union.awaited = other.player.playerId;
  await one.ask('M_ID_UNION_KICK_PLAYER', { userId: other.player.playerId });
  await other.ask('M_ID_UNION_JOIN', { unionId: union.unionId });
  await one.ask('M_ID_UNION_HANDEL_REQUEST', { userId: other.player.playerId, isAgree: true });
  game.advance(2);
  expect(other.player).toMatchObject({ unionName: union.unionName, member: { position: CUSTOM } });
});
