/*
 * Checks which picture ends up on a sprite when answers come late, in another order or not at all.
 * SlowAssets holds each request until a test answers it by its path, which makes the order of
 * events exact. ResMgr keeps its cache in static fields that outlive a test, so the tests use
 * paths of their own, such as one/a and two/early; a path used before could be answered from the
 * cache without a request.
 */
import { beforeEach, expect, it, vi } from 'vitest';
import type { ServerRecord } from '../core/CommonFront';
import { reg } from '../core/registry';
import { type AssetKind, type AssetTypes, engine, type Frame, type Loaded, Node, Sprite } from '../engine';
import { MemoryAssets } from '../engine/memory';
import { ResMgr } from './ResMgr';
import { stage } from './testing';
import { showHead } from './widgets/heads';

/** Answers when the test says so. */
class SlowAssets extends MemoryAssets {
  readonly asked: string[] = [];
  /**
   * Holds one callback for each path: a later request for the same path replaces the earlier one,
   * so an answer goes to the latest.
   */
  private readonly answers = new Map<string, Loaded<never>>();

  override load<K extends AssetKind>(path: string, _kind: K, done: Loaded<AssetTypes[K]>): void {
    this.asked.push(path);
    this.answers.set(path, done);
  }

  override loadUrl(url: string, done: Loaded<Frame>): void {
    this.answers.set(url, done);
  }

  answer(path: string, asset: unknown): void {
    this.answers.get(path)?.(asset ? null : new Error(`no ${path}`), asset as never);
  }
}

const frame = (name: string): Frame => ({ name, width: 10, height: 10, slices: null });

let assets: SlowAssets;
let sprite: Sprite;

beforeEach(async () => {
  await stage();
  assets = new SlowAssets();
  engine.assets = assets;
  sprite = new Node().addComponent(Sprite);
});

it('loads an asset once and answers in the order of the requests', () => {
  const order: number[] = [];
  for (const i of [1, 2, 3]) ResMgr.loadSpf('one/a', null, () => order.push(i));
  assets.answer('one/a', frame('a'));
  // The picture is in the cache by now, so 4 is pushed within the call, without a second request.
  ResMgr.loadSpf('one/a', null, () => order.push(4));
  expect(order).toEqual([1, 2, 3, 4]);
  expect(assets.asked).toEqual(['one/a']);
});

it('leaves a reused cell with the picture that it asked for last', () => {
  ResMgr.loadSpf('two/early', sprite);
  ResMgr.loadSpf('two/late', sprite);
  assets.answer('two/late', frame('late'));
  assets.answer('two/early', frame('early'));
  expect(sprite.frame?.name).toBe('late');
});

it('leaves a cell empty whose picture was taken away while it was on its way', () => {
  ResMgr.loadSpf('six/face', sprite);
  ResMgr.clearSpf(sprite);
  assets.answer('six/face', frame('face'));
  expect(sprite.frame).toBeNull();
});

it('shows nobody in the place of another one, but somebody as he was before until his new look comes', () => {
  const show = (name: string, isHere = true) => {
    ResMgr.changeSpf(`eight/${name}`, sprite);
    if (isHere) assets.answer(`eight/${name}`, frame(name));
    return sprite.frame?.name;
  };
  expect(show('1')).toBe('1');
  expect(show('1_1', false)).toBe('1');
  // The sprite last asked for eight/1_1, and eight/12 doesn't begin with eight/1_1_, so it counts
  // as somebody else and the sprite is emptied at once.
  expect(show('12', false)).toBeUndefined();
  expect(show('1')).toBe('1');
});

it('shows nobody until the own picture of a player has come', () => {
  showHead(sprite, '3');
  assets.answer('myGui/head/3', frame('before him'));
  showHead(sprite, 'https://friends.example/face');
  expect(sprite.frame).toBeNull();
  assets.answer('https://friends.example/face', frame('his own'));
  expect(sprite.frame?.name).toBe('his own');
});

it('shows a player whose own picture is gone as one who has chosen none, and does not ask for it with each redraw', () => {
  const gone = 'https://friends.example/gone';
  showHead(sprite, gone);
  // This failure is what makes ResMgr ask for the first head, so that one can be answered only
  // afterwards.
  assets.answer(gone, null);
  assets.answer('myGui/head/1', frame('the first'));
  expect(sprite.frame?.name).toBe('the first');
  const next = new Node().addComponent(Sprite);
  // The first head is kept under the address for a while, which answers this sprite within the
  // call.
  showHead(next, gone);
  expect(next.frame?.name).toBe('the first');
});

it('asks again after a failure', () => {
  ResMgr.loadSpf('three/a', sprite);
  assets.answer('three/a', null);
  ResMgr.loadSpf('three/a', sprite);
  assets.answer('three/a', frame('a'));
  expect(sprite.frame?.name).toBe('a');
});

it('fills the gap that a weak line has left, unless the sprite wants another picture by then', () => {
  // Must come before the failed answer, which sets the timer for the next attempt.
  vi.useFakeTimers();
  const other = new Node().addComponent(Sprite);
  for (const one of [sprite, other]) ResMgr.loadSpf('seven/shop', one);
  assets.answer('seven/shop', null);
  ResMgr.clearSpf(other);
  vi.runAllTimers();
  assets.answer('seven/shop', frame('shop'));
  expect(sprite.frame?.name).toBe('shop');
  expect(other.frame).toBeNull();
  vi.useRealTimers();
});

it('looks for a picture in one atlas of its folder after the other', () => {
  // Both names lose their last character and so belong to the folder four/home; the second is
  // asked for only when the first has come without the tree.
  ResMgr.setSceneSpa(['four/home1', 'four/home2'], true);
  ResMgr.loadSpf('four/home/tree', sprite);
  assets.answer('four/home1', [frame('bush')]);
  expect(sprite.frame).toBeNull();
  assets.answer('four/home2', [frame('tree')]);
  expect(sprite.frame?.name).toBe('tree');
  expect(assets.asked).toEqual(['four/home1', 'four/home2']);
});

it('gives a server with a package of its own that one, and forgets what belonged to the other', async () => {
  const [usual, own] = [{ serverId: 1 }, { serverId: 2 }] as ServerRecord[];
  Object.assign(reg.config, {
    splitSubScriptNameDefault: 'usual',
    isUseSplitPackage: true,
    splitPackageServerIDList: { 2: 1 },
    splitSubScriptNameNew: 'own',
    splitPackagePath: 'ownRes',
    currentSplitPackagePath: 'res',
  });
  reg.game = { loadAfterJs: () => {} } as typeof reg.game;
  const load = vi.spyOn(assets, 'loadPackage');
  const late = vi.fn();
  // Still on its way when the root changes: clearing the cache drops it, so its late answer
  // reaches nobody.
  ResMgr.loadSpf('five/a', null, late);
  const forced = [];
  for (const server of [usual, own, own, usual]) {
    reg.front.curServer = server!;
    await new Promise<void>(done => ResMgr.loadSubpackage(done));
    forced.push(ResMgr.forceUpdateDB);
  }
  expect(load.mock.calls.map(([name]) => name)).toEqual(['usual', 'own', 'own', 'usual']);
  // Each root is compared with the one in use: res to res, res to ownRes, ownRes to ownRes, ownRes
  // to res. Only a change forces the tables to be read again.
  expect(forced).toEqual([false, true, false, true]);
  assets.answer('five/a', frame('a'));
  expect(late).not.toHaveBeenCalled();
  ResMgr.loadSpf('five/a');
  expect(assets.asked).toEqual(['five/a', 'five/a']);
});
