import { expect, vi } from 'vitest';
import { register } from '../../server/accounts';
import { goldSpeed } from '../../server/earnings';
import type { GameServer } from '../../server/GameServer';
import { establish } from '../../server/people/established';
import type { Player } from '../../server/player';
import { serve } from '../../server/serve';
import { logIn, logOut } from '../../tests/client';
import { eventually } from '../../tests/eventually';
import { bindGame } from '../../tests/game';
import { COVERS, find, shown, textOf } from '../../tests/sight';
import { Arith } from '../core/Arith';
import { CommonFront } from '../core/CommonFront';
import { CommonTime } from '../core/CommonTime';
import { GlobalEnumConfig } from '../core/GlobalEnumConfig';
import { reg, type Screens } from '../core/registry';
import { Tool } from '../core/Tool';
import { EditBox, engine, Node, type NodeSpec } from '../engine';
import { MemoryAssets } from '../engine/memory';
import { missing } from './bind';
import { CommonUi } from './CommonUi';
import { ResMgr } from './ResMgr';

/** Lets the loads that are under way answer. */
export const settle = () => new Promise<void>(resolve => setTimeout(resolve));

export const spec = (name: string, ...children: NodeSpec[]): NodeSpec => ({ props: { name }, parts: [], children });

/** An empty home scene with the services that screens use; sounds and the session only take note. */
export async function stage(...layers: string[]): Promise<{ root: Node; assets: MemoryAssets; sounds: string[] }> {
  const assets = new MemoryAssets();
  const sounds: string[] = [];
  engine.assets = assets;
  Object.assign(reg, {
    ui: {},
    arith: Arith,
    front: CommonFront,
    time: CommonTime,
    enum: GlobalEnumConfig,
    tool: Tool,
    resMgr: ResMgr,
    commonUi: CommonUi,
    config: { isLog: false, canPay: true },
    data: { RET_SUCCESS: 0 },
    audioMgr: { playSFX: (path: string) => sounds.push(path) },
  });
  const tree = spec('Canvas', spec('RootNode', ...layers.map(name => spec(name))));
  assets.put('scenes/Test', 'prefab', { path: 'scenes/Test', spec: tree });
  engine.loadScene('Test');
  await settle();
  return { root: CommonUi.getGameRootNode() ?? new Node(), assets, sounds };
}

interface Conditions {
  /** How many plots the player has; 0 is somebody who begins. */
  plots?: number;
  /** What else he has when he logs in. */
  player?: Partial<Player>;
}

/** A game that is played in this process: the real client, from the home screen on, against a real server. */
export interface Played {
  game: GameServer;
  port: number;
  /** As the server keeps him. */
  player: Player;
  /** Tips that were shown, and what went wrong. */
  tips: string[];
  errors: unknown[];
  close(): Promise<void>;
}

/**
 * Opens a screen for a player of the local server, as the game does, and waits until it stands:
 *
 *     const { player } = await openScreen(() => reg.commonUi.createShopLay(1), { player: { diamond: 500 } });
 *     tap('buyBut');
 *     await eventually(() => expect(player.diamond).toBe(400));
 *
 * `closeScreen` belongs into `afterEach`; it fails on errors and on nodes that were looked for in vain.
 */
export async function openScreen(open: () => void, { plots = 14, player: own = {} }: Conditions = {}): Promise<Played> {
  const served = await serve();
  const { game, port } = served;
  const player = register(game, { userName: 'dev', serverId: 1 });
  if (plots) establish(player, '黄铜先生', plots, game.now());
  Object.assign(player, own);

  const { tips, errors } = bindGame(port);
  vi.stubGlobal('localStorage', { getItem: () => null, setItem: () => {} });
  // The calendar would come in between, at times before the screen that was asked for.
  reg.data.isFirstOutSignIn = true;
  // It is there before the town, and covers the screen while a request waits.
  await loaded('waitLoading');
  played = { game, port, player, tips, errors, close: served.close };
  await logIn(port, player.playerId);
  await eventually(() => expect(CommonUi.nodeOf('main')).toBeTruthy());
  await uncovered();
  const before = CommonUi.getLastLayer();
  open();
  await soon(() => {
    if (CommonUi.getLastLayer() === before) throw new Error(`no screen has opened; ${tips.join()}`);
  });
  pass(1);
  await uncovered();
  return played;
}

let played: Played | null = null;

function demandUncovered(): void {
  const top = CommonUi.getLastLayer();
  if (top && COVERS.includes(top.name)) throw new Error(`${top.name} does not go away`);
}

const uncovered = () => soon(() => {});

const { loadPre: arrive } = ResMgr;

export async function closeScreen(): Promise<void> {
  logOut();
  // A test that failed has found nothing of what it lost, and is tried again.
  ResMgr.loadPre = arrive;
  await played?.close();
  const found = { errors: played?.errors ?? [], missing: [...missing] };
  played = null;
  if (found.errors.length || found.missing.length) throw new Error(`the screen failed: ${JSON.stringify(found)}`);
}

/** Lets the engine draw so many seconds. */
export function pass(seconds: number): void {
  for (let left = seconds; left > 0; left -= 0.1) {
    CommonUi.update();
    engine.step(0.1);
  }
}

/**
 * Waits until a check holds on a screen that takes taps: news may come before the answer that uncovers it. Before each
 * look the engine draws so many seconds.
 */
export const soon = <T>(check: () => T, seconds = 0.1): Promise<T> =>
  eventually(() => {
    pass(seconds);
    demandUncovered();
    return check();
  });

/** What is in sight under that name, as `find` of tests/sight.ts looks for it. */
export function see(name: string): Node {
  const node = find(name);
  if (!node) throw new Error(`there is no ${name} in sight`);
  return node;
}

/** Waits until it is there and stands still, with nothing over it that takes taps. */
export async function appear(name: string): Promise<void> {
  await soon(() => see(name));
  pass(0.5);
  await uncovered();
}

/** Touches the middle of a node, or of what has that name or text, as a finger does: what lies on top takes it. */
export function tap(target: string | Node): void {
  const { worldPosition } = typeof target === 'string' ? see(target) : target;
  engine.touch('touchstart', worldPosition);
  pass(0.1);
  engine.touch('touchend', worldPosition);
  pass(0.2);
}

/** What the player types into the field of that name, in place of what stands there. */
export const typeIn = (field: string, text: string) => see(field).get(EditBox)!.type(text);

/** Waits until all of these lines can be read on the topmost screen; of some only a part is known. */
export const read = (...lines: (string | RegExp)[]) =>
  soon(() => {
    const wanted = lines.map(line => (typeof line === 'string' ? line : expect.stringMatching(line)));
    expect(texts()).toEqual(expect.arrayContaining(wanted));
  });

/** Waits until the screen of that key is there and stands still. */
export async function stands(key: keyof Screens): Promise<void> {
  await soon(() => expect(CommonUi.nodeOf(key), `${key} under ${CommonUi.getLastLayer()?.name}`).toBeTruthy(), 0.3);
  pass(0.5);
}

/** Waits until both sides know what the player earns by now: whatever changes that has to count it anew, and to say so. */
export const earnsHisDue = () =>
  eventually(() => {
    const { game, player } = played!;
    const due = goldSpeed(player, game.now());
    expect([player.goldSpeed, reg.userMgr.goldSpeed]).toEqual([due, due]);
  });

/** For a player's `items`. */
export const bag = (...stacks: [itemType: number, num: number][]) =>
  stacks.map(([itemType, num], index) => ({ itemId: index + 1, itemType, num, isExist: true }));

/** All that can be read on the topmost screen. */
export const texts = (): string[] => [...shown(CommonUi.getLastLayer())].map(textOf).filter(Boolean).reverse();

/** Waits for a prefab. By then whatever has asked for it before has it: only now can a screen be missed. */
export const loaded = (path: string) => new Promise(done => ResMgr.loadPre(`prefabs/${path}`, done));

/** The line keeps this prefab back until the result is called. */
export function holdBack(path: string): () => void {
  const { loadPre } = ResMgr;
  const waiting: (() => void)[] = [];
  ResMgr.loadPre = (asked, show, failed) => {
    if (asked === `prefabs/${path}`) waiting.push(() => loadPre(asked, show, failed));
    else loadPre(asked, show, failed);
  };
  return () => {
    ResMgr.loadPre = loadPre;
    for (const arrive of waiting) arrive();
  };
}

/** The line loses this prefab, however often it is asked for, until the result is called. */
export function lose(path: string): () => void {
  const { loadPre } = ResMgr;
  ResMgr.loadPre = (asked, show, failed) => {
    if (asked === `prefabs/${path}`) failed?.(null);
    else loadPre(asked, show, failed);
  };
  return () => {
    ResMgr.loadPre = loadPre;
  };
}
