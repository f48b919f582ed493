/** Opens each screen of the running game, for every-screen: the tabs as a tap does, all others with their samples' data. */
import '../../server/requests';
import { prefabs } from 'virtual:prefabs';
import type { WebGLRenderer } from 'pixi.js';
import { systemGoToId } from '../../src/core/enums/home';
import { reg } from '../../src/core/registry';
import { engine, host, type Node } from '../../src/engine';
import { frame } from '../../src/engine/frame';
import { samplesOf } from '../../tools/gallery/samples';
import { WAYS } from '../ways';

declare global {
  /** Fetches the code of all screens and answers with their names. */
  function fetchScreens(): Promise<string[]>;
  /** The next screen's sample may change what the player has, until that screen has closed. */
  function keepPlayer(): void;
  function openScreen(name: string): void;
  function closeScreen(): void;
  /** What is there: textures on the graphics card, listeners and whatever runs in each frame. */
  function takeStock(): { textures: number; listeners: number };
}

type Screen = () => Node | null;

const screens = new Map<string, Screen>(WAYS.map(way => [way, () => goTo(way)]));
let open: Node | null = null;
/** Puts back what a sample has changed, so that the next screen finds the rich player again. */
let restore = () => {};

function goTo(way: keyof typeof systemGoToId): null {
  reg.fun.goToLayById(systemGoToId[way]);
  return null;
}

globalThis.fetchScreens = async () => {
  // Some samples bring the server's formulas, which have tables of their own.
  const services = { ...reg };
  for (const path of Object.keys(prefabs)) {
    if (path.startsWith('scenes/')) continue;
    const { name } = engine.instantiate((await prefabs[path]!()).default);
    const { default: tell } = await samplesOf(path, name);
    await new Promise<void>((fetched, failed) => reg.resMgr.loadPre(path, () => fetched(), failed));
    screens.set(path, () => {
      let screen: Node | null = null;
      reg.commonUi.createLay(path, null, null, {}, node => {
        screen = node;
        tell?.(node);
      });
      return screen;
    });
  }
  Object.assign(reg, services);
  // One is still to be won.
  const { talentList } = reg.userMgr;
  delete talentList[Number(Object.keys(talentList).at(-1))];
  return [...screens.keys()];
};

globalThis.keepPlayer = () => {
  restore = remember();
};

globalThis.openScreen = name => {
  open = screens.get(name)!();
};

globalThis.closeScreen = () => {
  // Some samples keep their screen open, for its picture.
  if (open) Reflect.deleteProperty(open, 'destroy');
  open?.destroy();
  open = null;
  // Nobody follows the guide that one of them begins, and it stays until somebody does.
  reg.commonUi.getGameRootNode()?.child('noviceGuideLay')?.destroy();
  restore();
  restore = () => {};
  reg.fun.goToLayById(systemGoToId.BUILD);
};

globalThis.takeStock = () => {
  const { renderer } = host.renderer as unknown as { renderer: WebGLRenderer };
  const running = frame.updating.size + frame.animated.size + frame.aligned.size;
  return {
    // A sheet of texts that is free for the next one is a picture of one pixel.
    textures: renderer.texture.managedTextures.filter(source => source?.pixelWidth > 1).length,
    listeners: listenersUnder(engine.scene) + running,
  };
};

function listenersUnder(node: Node): number {
  const { entries } = node.events as unknown as { entries: unknown[] };
  return node.children.reduce((sum, child) => sum + listenersUnder(child), entries.length);
}

/** Services stay as they are underneath; what the player holds is kept as lists of the same things. */
function remember(): () => void {
  const { userMgr, db, net, http, data } = reg;
  const services = { ...reg };
  const kept = [db, data, userMgr].map(thing => [thing, { ...thing }] as const);
  const lists = Object.values(userMgr).filter(value => value?.constructor === Object || Array.isArray(value));
  const entries = lists.map(list => [list, { ...list }] as const);
  Object.assign(reg, { net: Object.create(net), http: Object.create(http) });
  return () => {
    Object.assign(reg, services);
    for (const [thing, before] of kept) Object.assign(thing, before);
    for (const [list, before] of entries) {
      for (const key of Object.keys(list)) if (!(key in before)) Reflect.deleteProperty(list, key);
      Object.assign(list, before, Array.isArray(list) && { length: Object.keys(before).length });
    }
  };
}
