/*
 * Plays the boards and the hall of fame against a server started afresh before each test, with
 * players connected through a local port. A helper sets up rich players who each lead a union, and
 * the tests then ask for boards or change the game's state directly. Replies can be checked at
 * once, while pushed halls arrive in their own time and are awaited with `eventually`. The town's
 * news about leaders depends on the minute of the game clock, so that test moves the clock before
 * and after the change it wants announced.
 */
import { afterEach, beforeEach, expect, test } from 'vitest';
import { MINUTE } from '../../src/core/CommonTime';
import { fameType, rankType } from '../../src/core/enums/social';
import { eventually } from '../../tests/eventually';
import { openLine } from '../../tests/secondPlayer';
import { register } from '../accounts';
import { closeBoard } from '../boards';
import { runsAt } from '../calendar';
import { championsFor, crown } from '../halls';
import { setUnionName } from '../membership';
import { townNews } from '../news';
import { countProgress } from '../participation';
import { establish } from '../people/established';
import { type Served, serve } from '../serve';
import { newUnion } from '../unions';
import { newTicket } from '../web/gate';

let served: Served;
beforeEach(async () => {
  served = await serve();
});
afterEach(() => served.close());

/** One of the richest of his server, who leads a union of his own. */
async function magnate(serverId: number) {
  const { game, port } = served;
  const player = establish(register(game, { userName: 'magnate', serverId }), `首富${serverId}`, 29, game.now());
  const unionId = 1000 + serverId;
  // The name is written on the player and in the union's entry alike, because the union boards
  // find a player's place by comparing names. Entries are numbered 1001 for server 1 and 1002 for
  // server 2, so a second call for the same server replaces the entry.
  player.unionName = `${serverId}号`;
  game.commons.unions[unionId] = { ...newUnion(unionId, player.unionName), ownerId: player.playerId };
  const line = await openLine(`localhost:${port}/${newTicket(player)}`, player.playerId);
  return { player, ...line };
}

test('each server has boards of its own, and those across servers say who is from where', async () => {
  const magnates = [await magnate(1), await magnate(2)];
  const ids = magnates.map(({ player }) => player.playerId);
  const unions = magnates.map(({ player }) => player.unionName);
  for (const { player, ask } of magnates) {
    const { worldRanks, myRank } = await ask('M_ID_PLAYER_RANK', { type: rankType.GOLD_SPEED });
    const shown = worldRanks!.rankList!.map(({ playerId }) => playerId);
    // Places count from 1 and the list from 0, hence the subtraction.
    expect(shown[myRank - 1]).toBe(player.playerId);
    expect(shown.filter(id => ids.includes(id!))).toEqual([player.playerId]);
    expect(shown.length).toBeGreaterThan(1);

    const { unionList } = await ask('M_ID_UNION_RANK_LIST');
    const known = unionList!.worldRanks!.map(({ unionName }) => unionName);
    expect(known.filter(name => unions.includes(name!))).toEqual([player.unionName]);

    const everybody = (await ask('M_ID_CROSS_PLAYER_RANK', { type: rankType.GOLD_SPEED })).worldRanks!.rankList!;
    // Looking both up by id checks their servers without relying on which of them is richer.
    expect(ids.map(id => everybody.find(({ playerId }) => playerId === id)?.serverId)).toEqual([1, 2]);
    const all = (await ask('M_ID_CROSS_UNION_RANK_LIST')).worldRanks!.rankList!;
    expect(unions.map(name => all.find(({ unionName }) => unionName === name)?.serverId)).toEqual([1, 2]);
  }
});

test('what somebody has paid stands on no board, though recharge days count it', async () => {
  const { player, ask } = await magnate(1);
  player.rechargeValue = 648;
  const { game } = served;
  // Finds the runs by what they count: one that yields exactly 648 for this player is reading his
  // payments. The length check below keeps the loop from passing because it had nothing to go
  // through.
  const paid = runsAt(game.now()).filter(({ activity }) => activity.counts?.(player) === 648);
  expect(paid.length).toBeGreaterThan(0);
  for (const run of paid) {
    // The progress is entered first, so that an empty board means it was withheld and not that
    // nothing had been counted yet.
    countProgress(player, [run], game.now());
    const { worldRanks } = await ask('M_ID_PLAYER_RANK', { type: run.activityId });
    expect(worldRanks!.rankList ?? [], run.activity.activityName).toEqual([]);
  }
});

test('whoever is the first of his server finds himself in its hall of fame, however rich others are elsewhere', async () => {
  const magnates = [await magnate(1), await magnate(2)];
  // Both have the same value and the one of server 1 stands ahead, so the one of server 2 comes
  // first in his own hall only if the halls are divided by server.
  const board = magnates.map(({ player }) => ({ person: player, value: '1' }));
  crown(served.game, fameType.FAME_TYPE_1, board);
  for (const { player, heard } of magnates) {
    await eventually(() => {
      const halls = heard('M_ID_SYNC_HALL_OF_FAME').at(-1)?.hallOfFameList;
      const champions = halls?.find(hall => hall.fameType === fameType.FAME_TYPE_1)?.fameList;
      expect(champions?.[0]?.playerId).toBe(player.playerId);
      // The hall has four places although the board handed in names just two people.
      expect(champions).toHaveLength(4);
    });
  }
});

test('a champion is seen in the hall of fame under his union of today', async () => {
  const { player, heard } = await magnate(1);
  crown(served.game, fameType.FAME_TYPE_1, [{ person: player, value: '1' }]);
  setUnionName(served.game, player, '新东家');
  await eventually(() => {
    const halls = heard('M_ID_SYNC_HALL_OF_FAME').at(-1)?.hallOfFameList ?? [];
    const own = halls.flatMap(({ fameList }) => fameList ?? []).filter(({ playerId }) => playerId === player.playerId);
    // Gathers the different union names he bears in whatever halls show him. One hall still
    // showing the old name would make two entries, and no hall at all would make none, so both
    // fail until the new name has arrived.
    expect([...new Set(own.map(({ unionName }) => unionName))]).toEqual(['新东家']);
  });
});

test('a champion who changes his union without end is no news each time, and is seen under the last one', async () => {
  const { game } = served;
  const { player, heard } = await magnate(1);
  crown(game, fameType.FAME_TYPE_1, [{ person: player, value: '1' }]);
  const news = () => heard('M_ID_SYNC_HALL_OF_FAME').map(({ hallOfFameList }) => JSON.stringify(hallOfFameList));
  // The news of the crowning has to arrive before it is counted, or it would be taken for one
  // caused by the renaming.
  await eventually(() => expect(news().at(-1)).toContain(player.playerName));
  const before = news().length;
  for (let times = 1; times <= 30; times++) setUnionName(game, player, `东家${times}号`);
  game.advance(MINUTE);
  await eventually(() => expect(news().at(-1)).toContain('东家30号'));
  // Thirty changes may bring three pushes at most, and the last of them has to carry the thirtieth
  // name.
  expect(news().length - before).toBeLessThan(4);
});

test('a champion stands in the hall of fame with the talent who is his strongest, and not the longest trained', async () => {
  const { game } = served;
  const { player } = await magnate(1);
  const [trained, gifted] = player.talents;
  // Level 60 with an apt of 10 stands against level 50 with an apt of 1000: a choice by level
  // alone would take the first, while the second is expected.
  player.talents = [
    { ...trained!, level: 60, apt: 10 },
    { ...gifted!, level: 50, apt: 1000 },
  ];
  crown(game, fameType.FAME_TYPE_1, [{ person: player, value: '1' }]);
  expect(championsFor(game.online(player.playerId)!, fameType.FAME_TYPE_1)[0]).toMatchObject({
    playerId: player.playerId,
    talentId: gifted!.talentId,
  });
});

test('the town hears who leads the boards of which server', async () => {
  const { game } = served;
  // The first minute only notes who leads, since `pulse` announces nothing where no leader was
  // known. The magnates then overtake them, and the second minute has a change to tell.
  game.advance(MINUTE);
  // Scores of 1,000,000 and 2,000,000 put server 2 ahead on the joint board, so the notice for
  // server 1 appears only if each server's leader is looked for separately.
  for (const serverId of [1, 2]) (await magnate(serverId)).player.war.score = 1e6 * serverId;
  game.advance(MINUTE);
  const news = game.lines.filter(({ type }) => type === townNews.LEADER).map(({ content }) => content);
  expect(news).toEqual(expect.arrayContaining(['首富1|老码头商战榜', '首富2|铜沼新镇商战榜']));
});

test('all members of a union read the same place, also those from another server', async () => {
  const home = await magnate(1);
  await magnate(2);
  const guest = await magnate(2);
  guest.player.unionName = home.player.unionName;
  const look = async ({ ask }: typeof home) => {
    const { myRank, unionList } = await ask('M_ID_UNION_RANK_LIST');
    return [myRank, unionList!.worldRanks!.map(({ unionName }) => unionName)];
  };
  expect(await look(guest)).toEqual(await look(home));
  // One that somebody of the town leads is at home on both servers.
  const [old] = Object.values(served.game.commons.unions);
  // Integer keys are listed in ascending order, so `old` is the union with the lowest number. Both
  // players join it by name, from their two different servers.
  for (const { player } of [guest, home]) player.unionName = old!.unionName;
  expect(await look(guest)).toEqual(await look(home));
});

test('a union bears its new name on the board of a race, and can be looked into there by whoever still reads the old one', async () => {
  const { game } = served;
  const { player, ask } = await magnate(1);
  // These are copies, so `unionName` keeps the old name after the renaming and can be sent as a
  // client with an outdated board would send it. The answer finds the union by its number.
  const { unionId, unionName } = game.commons.unions[1001]!;
  const race = rankType.GOLD_SPEED;
  // Union and member change together: with only one of them renamed, he would no longer be found
  // among its members.
  const rename = (name: string) => {
    game.commons.unions[unionId]!.unionName = player.unionName = name;
  };
  const shown = async () => (await ask('M_ID_UNION_ACTIVITY_RANK', { type: race })).worldRanks.rankList;
  rename('新招牌');
  const { list } = await ask('M_ID_GET_PLAYER_UNION_ATTRI', { unionId, unionName, actId: race });
  expect(list).toEqual([expect.objectContaining({ name: player.playerName })]);
  // The second renaming comes after the board is closed, so the new name must reach a board whose
  // race is already over.
  closeBoard(game, race);
  rename('更新的招牌');
  expect(await shown()).toContainEqual(expect.objectContaining({ unionName: '更新的招牌' }));
});
