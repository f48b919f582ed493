/*
 * Checks what of a world is still there after restarts, crashes, full disks, damage and a second
 * process. Tests change a GameServer or a bare Store, bring that to disk by save, patrol or close,
 * and then read it through a fresh Store or a restarted game. Damage is written into data.mdb
 * while no store has it open. Where a complaint is expected, console.error is muted and its
 * recorded calls are compared. Tests that depend on time replace performance.now, so hours pass
 * without waiting.
 */
import { spawn } from 'node:child_process';
import { once } from 'node:events';
import {
  copyFileSync,
  cpSync,
  existsSync,
  mkdirSync,
  readdirSync,
  readFileSync,
  renameSync,
  truncateSync,
  writeFileSync,
} from 'node:fs';
import { join } from 'node:path';
import { expect, test, vi } from 'vitest';
import { HOUR } from '../../src/core/CommonTime';
import { reg } from '../../src/core/registry';
import { settle, withKeptWorld } from '../../tests/keptWorld';
import { register } from '../accounts';
import { blowsAgainst, bossesOf, noteBlow } from '../dungeon';
import { features } from '../feature';
import { GameServer } from '../GameServer';
import { sendLetter } from '../letters';
import { newTalent } from '../roster';
import { deliverTalk, linesAmong, lineTo, talkOf } from '../talks';
import { newUnion } from '../unions';
import { Store } from './Store';
import { isTorn } from './salvage';

// With spy set, the functions of node:fs go on working but can be replaced for a single call. The
// test without room for a copy needs that to let copyFileSync fail once.
vi.mock('node:fs', { spy: true });

const disk = withKeptWorld();
const { restart } = disk;

/** What a crash at this moment would leave. */
async function kept(key: string): Promise<unknown> {
  // A second store on the same folder knows nothing of what the first holds only in memory, so it
  // finds just what has been written. It must be closed again, or it would stay open beside the
  // one under test.
  const other = new Store(disk.folder);
  const record = other.get(key);
  await other.close();
  return record;
}

/**
 * It has no userId: blowOf adds that, so two blows in a test differ in nothing else.
 */
const noBlow = {
  nickName: '',
  titleId: 0,
  titlename: '',
  headIcon: '',
  position: 4,
  damage: 1,
  kill: 0,
  time: 0,
  talentList: [],
};

const BEDS = 'beds';
// This runs when the module loads, before any world is made, so each GameServer here begins with
// one rose in its commons. A count of 2 after a restart can therefore only come from disk: a world
// that had lost it would begin at 1 again.
features.push({ found: () => ({ [BEDS]: { roses: 1 } }) as object });
const bedsOf = (world: GameServer) => (world.commons as unknown as Record<string, { roses: number }>)[BEDS]!;

test('a restart loses neither players nor what belongs to all of them', async () => {
  const first = await restart();
  // The demo account comes with a name, and that matters: Players.keep passes over accounts
  // without one, so a nameless player would never reach the disk.
  const { playerId } = register(first, { userName: 'demo', serverId: 2 });
  first.find(playerId)!.headUrl = '7';
  bedsOf(first).roses++;
  first.store.save();
  expect(await kept(`player/${playerId}`)).toMatchObject({ headUrl: '7' });
  const second = await restart();
  expect(second.players.all).toHaveLength(1);
  expect(second.find(playerId)).toMatchObject({ headUrl: '7', playerName: '黄铜先生' });
  expect(bedsOf(second)).toEqual({ roses: 2 });
});

test('a letter is kept with the next save, as what it pays for is', async () => {
  const first = await restart();
  const { playerId } = register(first, { userName: 'demo', serverId: 2 });
  sendLetter(first, first.players.all[0]!, { title: '商战周榜奖励', content: '您是第3名！' });
  first.store.save();
  expect(await kept(`player/${playerId}`)).toMatchObject({ letters: [{ title: '商战周榜奖励' }] });
});

test('a private line is kept without writing those of others anew, also in a world that had them all together', async () => {
  const first = await restart();
  const { playerId } = register(first, { userName: 'demo', serverId: 2 });
  const player = first.players.get(playerId)!;
  const [one, other] = first.population.some(2);
  const lines = [lineTo(player, one!.playerId, '梯子还在吗', 0)];
  // This is the older form, with all talks in one record and the lines of all unions in another.
  // The restart has to take them apart: the lines are found again below, and in the end the old
  // record is gone.
  first.store.set('commons/talks', { [`${one!.playerId}:${playerId}`]: lines });
  first.store.set('commons/unionLines', { 7: lines });
  const second = await restart();
  expect(talkOf(second, one!.playerId, playerId)).toEqual(lines);
  expect(linesAmong(second, 7)).toEqual(lines);
  second.store.save();
  // The spy is set only after the save above, so the taking apart of the old record isn't counted.
  // It still passes calls on to the database, and what it recorded shows whether the older line
  // was written again with the new one.
  const write = vi.spyOn(second.store['database']!, 'put');
  deliverTalk(second, second.find(other!.playerId)!, lineTo(player, other!.playerId, '借把伞', 0));
  second.store.save();
  const written = String(write.mock.calls.map(([, bytes]) => bytes));
  expect(['借把伞', '梯子还在吗'].map(line => written.includes(line))).toEqual([true, false]);
  expect(await kept('commons/talks')).toBeUndefined();
});

test('blows against a monster are kept without writing them anew with all unions, also where they stood there', async () => {
  const game = await restart();
  const { commons, store } = game;
  const blowOf = (userId: number) => ({ ...noBlow, userId });
  const union = newUnion(99, '铜锅');
  commons.unions[99] = union;
  const monster = bossesOf(game, union)[1]!;
  // The first blow is put straight into the union, where older worlds have it, while the second
  // goes through noteBlow. Reading has to join both, in this order.
  monster.blows = [blowOf(7)];
  noteBlow(game, union, monster, blowOf(8));
  store.save();
  expect(blowsAgainst(game, union, monster)).toEqual([blowOf(7), blowOf(8)]);
  expect(await kept('blows/99')).toEqual({ 1: [blowOf(7), blowOf(8)] });
  // toMatchObject wants arrays of equal length, so this also fails if the blow of 8 was written
  // into the record of the unions.
  expect(await kept('commons/unions')).toMatchObject({ 99: { dungeon: { bosses: { 1: { blows: [blowOf(7)] } } } } });
});

test('what nobody asked for by name is written within ten seconds', async () => {
  const first = await restart();
  const { playerId } = register(first, { userName: 'demo', serverId: 2 });
  first.players.all[0]!.headUrl = '8';
  // Nobody calls save or keep after the change of headUrl, so the patrol has to find it by itself.
  // The loop takes hardly any time: it is the number of looks that must suffice, not the clock.
  for (let look = 0; look < 110; look++) first.store.patrol();
  expect(await kept(`player/${playerId}`)).toMatchObject({ headUrl: '8' });
});

test('on a full disk what is too large keeps back nothing else, and players are saved again once all of them are', async () => {
  const { store } = await restart();
  const [errors, warnings] = [
    vi.spyOn(console, 'error').mockReturnValue(),
    vi.spyOn(console, 'warn').mockReturnValue(),
  ];
  const clock = vi.spyOn(performance, 'now');
  const start = performance.now();
  const lookAt = (second: number) => {
    clock.mockReturnValue(start + 1000 * second);
    store.patrol();
  };
  const database = store['database']!;
  // The real put is taken before the spy replaces it. Called through the database again, the spy
  // would call itself without end.
  const { put } = database;
  const full = vi.spyOn(database, 'put').mockImplementation((key, ...rest) => {
    if (key === 'beds/large') throw new Error('No space left on device');
    return put.call(database, key, ...rest);
  });
  // The looks come at seconds 2, 4 and 6, and in each round the small record must arrive although
  // the large one fails. isKeeping stays false all the while, and there is no word yet of being
  // saved again.
  for (const roses of [1, 2, 3]) {
    store.set('beds/large', { roses, thorns: ' many'.repeat(1e5) });
    store.set('beds/small', { roses });
    lookAt(2 * roses);
    expect([await kept('beds/small'), store.isKeeping, warnings.mock.calls]).toEqual([{ roses }, false, []]);
  }
  full.mockRestore();
  lookAt(8);
  expect([store.isKeeping, String(warnings.mock.calls)]).toEqual([true, expect.stringContaining('saved again')]);
  // Nothing was set after the disk had room again, so the store itself must have remembered the
  // failed record, in its latest state. Three failures brought one complaint, not three.
  expect(await kept('beds/large')).toMatchObject({ roses: 3 });
  expect(errors).toHaveBeenCalledTimes(1);
  vi.restoreAllMocks();
});

test('whoever copies a world back while it is played reads that this one goes on elsewhere', async () => {
  const errors = vi.spyOn(console, 'error').mockReturnValue();
  const { store } = await restart();
  const world = join(disk.folder, 'world');
  cpSync(world, `${world}-copy`, { recursive: true });
  // Copying the folder away must not disturb the running world. Only when another folder stands at
  // its path does the store stop keeping.
  store.patrol();
  expect([store.isKeeping, errors.mock.calls]).toEqual([true, []]);
  renameSync(world, `${world}-aside`);
  cpSync(`${world}-copy`, world, { recursive: true });
  // Two looks, but the complaint may come only once.
  for (let look = 0; look < 2; look++) store.patrol();
  expect([store.isKeeping, errors.mock.calls]).toEqual([false, [[expect.stringContaining('moved or replaced')]]]);
  await disk.close();
  vi.restoreAllMocks();
});

test('carries over the players of a former file, once', async () => {
  // This server is only asked for the id that the account gets, so that the file below can name
  // the same player.
  const { playerId } = register(new GameServer(), { userName: 'old', serverId: 1 });
  writeFileSync(
    join(disk.folder, 'players.json'),
    JSON.stringify({ [playerId]: { playerId, playerName: '老掌柜', serverId: 1, diamond: 77, finance: '48' } }),
  );
  const first = await restart();
  // The file says nothing of gold, so that comes from newPlayer. It has no hasSmallCoins either,
  // so 48 coins become 48 * 100 = 4800 small ones.
  expect(first.players.get(playerId)).toMatchObject({ diamond: 77, gold: '1000', finance: '4800' });
  first.players.get(playerId)!.diamond = 5;
  // A second reading of the old file would bring back 77 diamonds, and a second conversion would
  // make 480000 of the 4800.
  expect((await restart()).players.get(playerId)).toMatchObject({ diamond: 5, finance: '4800' });
});

// The second and third levels change places, and openSlots then raises an open slot from 0 to 1.
// In the second case 2, 5, 0 becomes 2, 0, 5 and then 2, 1, 5. In the third the cry stands at 1,
// which counts as never raised, so it is dropped and its new slot stays at 0.
test.each([
  ['as far as each had come', 3, [2, 5, 7, 1, 0, 0], [2, 7, 5, 1, 0, 0]],
  ['also where one had waited for a star', 1, [2, 5, 0, 0, 0, 0], [2, 1, 5, 0, 0, 0]],
  ['and nothing that was never raised', 1, [1, 1, 0, 0, 0, 0], [1, 1, 0, 0, 0, 0]],
])('talents keep their skills where these have changed places: %s', async (_, quality, lvs, moved) => {
  const { playerId } = register(new GameServer(), { userName: 'old', serverId: 1 });
  const talentId = Number(Object.keys(reg.db.TalentDB).find(id => reg.db.TalentDB[id]!.quality === quality));
  const talents = [{ ...newTalent(talentId), lvs }];
  writeFileSync(
    join(disk.folder, 'players.json'),
    JSON.stringify({ [playerId]: { playerId, playerName: '老掌柜', serverId: 1, talents } }),
  );
  const skills = async () => (await restart()).players.get(playerId)!.talents[0]!.lvs;
  // Two restarts, because a second exchange would put the levels back where they were. The
  // hasNewSkillOrder saved with the player prevents that.
  expect([await skills(), await skills()]).toEqual([moved, moved]);
});

test('accounts that never got a name are gone after a restart', async () => {
  const first = await restart();
  const nameless = register(first, { userName: 'nobody', serverId: 1 });
  settle(first, 'somebody');
  // Written past Players, which keeps nobody without a name. The next start must both leave him
  // out of the list and forget his record.
  first.store.set(`player/${nameless.playerId}`, nameless);
  expect((await restart()).players.all.map(({ playerName }) => playerName)).toEqual(['somebody']);
  await disk.close();
  expect(await kept(`player/${nameless.playerId}`)).toBeUndefined();
});

/** Ends the game, harms its file and begins anew. */
async function restartDamaged(harm: (file: string) => void): Promise<{ world: GameServer; said: string }> {
  const complaints = vi.spyOn(console, 'error').mockReturnValue();
  // The game is closed first, so that nothing it still has to write can cover the damage or fail
  // because of it.
  await disk.close();
  harm(join(disk.folder, 'world/data.mdb'));
  const world = await restart();
  return { world, said: String(complaints.mock.calls) };
}

// PAGE is declared further down, which works because these functions run only with the tests, when
// the whole module has been evaluated. The damage ranges from a file with nothing of the store in
// it to one that lacks its second half, so how many players are saved differs from case to case.
test.each<[damage: string, harm: (file: string) => void]>([
  ['nonsense', file => writeFileSync(file, 'nonsense')],
  ['a lost beginning', file => writeFileSync(file, readFileSync(file).fill(0, 0, 2 * PAGE))],
  ['a second head of nonsense', file => writeFileSync(file, readFileSync(file).fill(7, PAGE, 2 * PAGE))],
  ['a lost end', file => truncateSync(file, readFileSync(file).length / 2)],
])('sets a store aside that is damaged by %s, and goes on with another', async (_, harm) => {
  register(await restart(), { userName: 'demo', serverId: 2 });
  const { world, said } = await restartDamaged(harm);
  expect(said).toContain('damaged');
  const aside = readdirSync(disk.folder).find(name => name.startsWith('world.damaged'));
  expect(existsSync(join(disk.folder, aside!, 'data.mdb'))).toBe(true);
  // How many were rescued depends on the damage, so only the growth by one is checked. It shows
  // that the new store can be written and read again.
  const before = world.players.all.length;
  settle(world, 'new');
  expect((await restart()).players.all).toHaveLength(before + 1);
});

const PAGE = 4096;

test('a lost page costs nobody his account but those who stood on it', async () => {
  const first = await restart();
  for (let count = 0; count < 30; count++) settle(first, `player ${count}`);
  await first.close();
  const sound = readFileSync(join(disk.folder, 'world/data.mdb'));
  // Rounds the place of the text down to the start of its page: an offset of 9000 gives page 2,
  // which begins at 8192.
  const pageOf = (text: string) => Math.floor(sound.indexOf(text) / PAGE) * PAGE;
  const { world, said } = await restartDamaged(file => {
    writeFileSync(file, Buffer.from(sound).fill(0, pageOf('"local:player 7"'), pageOf('"local:player 7"') + PAGE));
  });
  expect(world.players.all.length).toBeGreaterThanOrEqual(29);
  expect(said).toMatch(/(\d+) of (\d+) records/);
});

test('a copy that was made while the server went on writing is mended before it is played, and loses nobody', async () => {
  const complaints = vi.spyOn(console, 'error').mockReturnValue();
  const store = new Store(disk.folder);
  // Beginning at 10 gives every key two digits, so the sorted order in which the store lists them
  // is that of this array.
  const keys = Array.from({ length: 60 }, (_, index) => `beds/${index + 10}`);
  const clock = vi.spyOn(performance, 'now').mockReturnValue(HOUR);
  const plant = (flower: string) => {
    for (const key of keys) store.set(key, { roses: flower.repeat(300) });
    clock.mockReturnValue(performance.now() + HOUR);
    store.save();
  };
  plant('a');
  const file = join(disk.folder, 'world/data.mdb');
  const heads = readFileSync(file).subarray(0, 2 * PAGE);
  for (const flower of 'bcd') plant(flower);
  // The first two pages, where LMDB keeps its heads, are from after the first round, and the rest
  // is from after the fourth. LMDB uses freed pages again, so the old heads may lead to pages that
  // hold something else by now.
  const copy = Buffer.concat([heads, readFileSync(file).subarray(2 * PAGE)]);
  clock.mockRestore();
  await store.close();
  // The closed file is looked at first: isTorn has to tell the two apart, not call every file
  // torn.
  expect(isTorn(file)).toBe(false);
  writeFileSync(file, copy);
  expect(isTorn(file)).toBe(true);
  const mended = new Store(disk.folder);
  expect(String(complaints.mock.calls)).toContain('damaged');
  expect(mended.keys('beds/')).toEqual(keys);
  await mended.close();
});

test.each([0.4, 0.7, 0.9])(
  'where the power was cut when %d of a write had reached the disk, nobody is lost',
  async share => {
    vi.spyOn(console, 'error').mockReturnValue();
    const clock = vi.spyOn(performance, 'now').mockReturnValue(HOUR);
    const store = new Store(disk.folder);
    const keys = Array.from({ length: 60 }, (_, index) => `beds/${index + 10}`);
    const plant = (flower: string) => {
      for (const key of keys) store.set(key, { roses: flower.repeat(9000) });
      store.save();
    };
    for (const flower of 'abcd') {
      clock.mockReturnValue(performance.now() + HOUR);
      plant(flower);
    }
    const file = join(disk.folder, 'world/data.mdb');
    // This is the state after four saves an hour apart. Four quick ones follow, and the file is
    // then put together from the beginning of the later state and the end of this one.
    const before = readFileSync(file);
    // All within the second for which the disk isn't waited for.
    for (const flower of 'efgh') plant(flower);
    const after = readFileSync(file);
    clock.mockRestore();
    await store.close();
    // Cuts at a whole page: of 101 pages, 0.4 would be 40.4, so the first 40 are new and the
    // others old.
    const reached = Math.floor((share * after.length) / PAGE) * PAGE;
    writeFileSync(file, Buffer.concat([after.subarray(0, reached), before.subarray(reached)]));
    const next = new Store(disk.folder);
    // Only the keys are compared. Which flower a record has depends on how far the write came, and
    // an earlier one is no loss of the record.
    expect(next.keys('beds/')).toEqual(keys);
    await next.close();
  },
);

test('a record whose end is still that of an older one passes for none, though both together read well', async () => {
  const complaints = vi.spyOn(console, 'error').mockReturnValue();
  const store = new Store(disk.folder);
  // Longer than two pages, so the beginning and the end of the record lie on different ones and
  // can be of different age.
  const roses = '1'.repeat(9000);
  for (const end of ['2', '3']) {
    store.set('beds/1', { roses, end });
    store.save();
  }
  await store.close();
  const file = join(disk.folder, 'world/data.mdb');
  const bytes = readFileSync(file);
  // One digit is exchanged for another, so nothing shifts and the record is still good JSON. That
  // it can be parsed is thus no proof: the store must notice the change and go back to the record
  // with end 2.
  bytes.write('"end":"4"', bytes.indexOf('"end":"3"'));
  writeFileSync(file, bytes);
  expect(await kept('beds/1')).toEqual({ roses, end: '2' });
  expect(String(complaints.mock.calls)).toContain('damaged');
});

// The file is stretched to 3 GiB, while Node reads at most 2 GiB with one readFileSync. A store
// that looked for damage by reading it whole would fail on a world that is in order.
test('a world that is larger than what can be read at once goes on', async () => {
  const store = new Store(disk.folder);
  store.set('beds/1', { roses: 1 });
  await store.close();
  // Without taking that room.
  truncateSync(join(disk.folder, 'world/data.mdb'), 3 * 2 ** 30);
  expect(await kept('beds/1')).toEqual({ roses: 1 });
});

test('a damaged store for whose copy there is no room stays as it is, and whoever starts the game reads why', async () => {
  register(await restart(), { userName: 'demo', serverId: 2 });
  vi.mocked(copyFileSync).mockImplementationOnce(() => {
    throw new Error('no space left on device');
  });
  // Not awaited here, since the start is meant to fail and the next line looks at the reason. Only
  // the first copy fails, the one that would set the damaged file aside.
  const start = restartDamaged(file => writeFileSync(file, 'nonsense'));
  await expect(start).rejects.toThrow(/is damaged .* takes room .* no space left/);
  // No half-made copy may be left beside the world either.
  expect(readdirSync(disk.folder)).toEqual(['world']);
  expect(readFileSync(join(disk.folder, 'world/data.mdb'), 'utf8')).toBe('nonsense');
});

test.each([
  ['nothing', () => Buffer.alloc(PAGE)],
  ['a page of players', (bytes: Buffer, page: number) => Buffer.from(bytes.subarray(page, page + PAGE))],
])('a list of free pages in whose place stands %s does not keep the world from being kept', async (_, other) => {
  const first = await restart();
  // Several saves are needed: each leaves pages of the one before unused, and only then is there a
  // list of free pages to spoil.
  for (let day = 1; day < 5; day++) {
    settle(first, `player ${day}`);
    first.store.save();
  }
  const { world, said } = await restartDamaged(file => {
    const bytes = readFileSync(file);
    // Of the two heads, the one with the greater number at 152 is the latest, and only its list is
    // in use. The numbers at 88 and 136 count pages, so they are multiplied: page 5 begins at byte
    // 20480.
    const latest = bytes.readBigUInt64LE(152) > bytes.readBigUInt64LE(PAGE + 152) ? 0 : PAGE;
    const list = Number(bytes.readBigUInt64LE(latest + 88)) * PAGE;
    other(bytes, Number(bytes.readBigUInt64LE(latest + 136)) * PAGE).copy(bytes, list);
    writeFileSync(file, bytes);
  });
  expect(said).toContain('damaged');
  expect(world.players.all).toHaveLength(4);
  // The players can be read without the list, as it is needed only for writing. So the test must
  // also add somebody and find him after another start.
  settle(world, 'player 5');
  expect((await restart()).players.all).toHaveLength(5);
});

test('what can not be read for another reason than damage is left as it is', async () => {
  const data = join(disk.folder, 'world/data.mdb');
  // A folder stands where the file should be, so reading fails although no data is damaged.
  // Setting it aside would be wrong: the store has to refuse to start and move nothing.
  mkdirSync(join(data, 'something'), { recursive: true });
  expect(() => new Store(disk.folder)).toThrow('left as it is');
  expect(readdirSync(disk.folder)).toEqual(['world']);
});

test('a second server leaves the world to the first', async () => {
  await (await restart()).close();
  const path = join(disk.folder, 'world');
  // The other process uses lmdb directly, without Store. It prints only after it has read from the
  // database, so the store below surely meets one that is at work there, and the interval keeps it
  // alive until it is killed.
  const hold = `const database = require('lmdb').open({ path: '${path}' }); database.getKeysCount(); console.log('open')`;
  const other = spawn(process.execPath, ['-e', `${hold}; setInterval(() => {}, 1000)`]);
  await once(other.stdout, 'data');
  expect(() => new Store(disk.folder)).toThrow(`process ${other.pid} plays in this world`);
  other.kill('SIGKILL');
  await once(other, 'exit');
  // A killed process can't tidy up behind itself. That the store opens now shows that nothing it
  // left behind blocks the world.
  await new Store(disk.folder).close();
});

test('of two servers that start at the same moment one has the world', async () => {
  // Whoever gets the world stays alive through the interval, so the other can't slip in after him.
  // The one that is refused throws before it prints, and is heard on stderr instead, which is why
  // both streams are raced below.
  const start = `
    import { Store } from ${JSON.stringify(new URL('Store.ts', import.meta.url))};
    new Store('${disk.folder}');
    setInterval(() => {}, 1000);
    console.log('plays');`;
  const servers = [1, 2].map(() =>
    spawn(process.execPath, ['--import', 'tsx', '--input-type=module', '-e', start], {
      stdio: ['ignore', 'pipe', 'pipe'],
    }),
  );
  const said = await Promise.all(
    servers.map(async ({ stdout, stderr }) => String(await Promise.race([once(stdout, 'data'), once(stderr, 'data')]))),
  );
  for (const server of servers) server.kill('SIGKILL');
  expect(said.filter(text => text.startsWith('plays'))).toHaveLength(1);
});
