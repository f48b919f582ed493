/** Opens and scrolls screens of the framework; the measurements open-screen and long-list call it. */
import { CommonFront } from '../../src/core/CommonFront';
import { reg } from '../../src/core/registry';
import { type AssetKind, type AssetTypes, engine, host, Label, type Loaded, Node, ScrollView } from '../../src/engine';
import { pictures } from '../../src/engine/pictures';
import { WebAssets } from '../../src/engine/pixi';
import { measure, useFonts } from '../../src/engine/pixi/lettering';
import { Stage } from '../../src/engine/pixi/Stage';
import { bindUnder } from '../../src/ui/bind';
import { CommonUi } from '../../src/ui/CommonUi';
import { ResMgr } from '../../src/ui/ResMgr';
import { ScrollViewEx } from '../../src/ui/ScrollViewEx';
import tokens from '../../src/ui/tokens.json';
import { board, popup } from './specs';

declare global {
  /** Script time of each opening in milliseconds, with the first frame of the screen. */
  function openScreens(times: number): number[];
  /** Script time of each frame from the first row to the last, and the cells that were built. */
  function scrollList(rows: number): { frames: number[]; cells: number };
}

/** A quick thumb: half a screen of rows a frame. */
const STRIDE = 300;

const timed = (work: () => void) => {
  const begun = performance.now();
  work();
  return performance.now() - begun;
};

const step = () => engine.step(1 / 30);

/** The two screens stand here; everything else comes from the build. */
class Assets extends WebAssets {
  override load<K extends AssetKind>(path: string, kind: K, done: Loaded<AssetTypes[K]>): void {
    const own = [popup, board].find(prefab => prefab.path === path);
    if (own) queueMicrotask(() => done(null, own as AssetTypes[K]));
    else super.load(path, kind, done);
  }
}

const loaded = <K extends AssetKind>(path: string, kind: K) =>
  new Promise<AssetTypes[K]>((resolve, reject) =>
    engine.assets.load(path, kind, (error, asset) => (asset ? resolve(asset) : reject(error))),
  );

engine.resize(375, 667);
useFonts(tokens.type.family);
host.measure = measure;
host.renderer = await Stage.open(document.querySelector('canvas')!);
engine.assets = new Assets({ texts: {}, packages: {} });
for (const frame of await loaded('ui1', 'atlas')) pictures.set(`ui/${frame.name}`, frame);
Object.assign(reg, { front: CommonFront, config: {}, audioMgr: { playSFX() {} } });
engine.scene.add(new Node('Canvas'));
engine.fit();
for (const prefab of [popup, board]) await new Promise<void>(resolve => ResMgr.loadPre(prefab.path, () => resolve()));

function open(path: string): Node {
  CommonUi.createLay(path, 'screen', null, null);
  return engine.scene.children[0]?.child('screen') as Node;
}

globalThis.openScreens = times =>
  Array.from({ length: times }, () => {
    let screen: Node | null = null;
    const time = timed(() => {
      screen = open(popup.path);
      step();
    });
    (screen as Node | null)?.destroy();
    step();
    return time;
  });

globalThis.scrollList = rows => {
  const screen = open(board.path);
  const list = bindUnder(screen, 'list', ScrollViewEx);
  const model = bindUnder(screen, 'modelNode', Node);
  let cells = 0;
  list.registerHandler(() => rows, 'cellNum');
  list.registerHandler(() => ({ width: model.width, height: model.height + 8 }), 'cellSize');
  list.registerHandler((_, index) => {
    let cell = list.dequeueCell();
    if (!cell) {
      cell = engine.instantiate(model);
      list.addCell(cell);
      cells++;
    }
    bindUnder(cell, 'nameLab', Label).text = `第${index + 1}号店主`;
    bindUnder(cell, 'valueLab', Label).text = `${rows - index}亿`;
    return cell;
  }, 'cellAtIndex');
  list.reloadData();
  step();
  const scroll = bindUnder(screen, 'scroll', ScrollView);
  const end = scroll.getMaxScrollOffset().height;
  const frames: number[] = [];
  for (let y = 0; y <= end; y += STRIDE) {
    frames.push(
      timed(() => {
        scroll.scrollToOffset({ x: 0, y });
        step();
      }),
    );
  }
  return { frames, cells };
};
