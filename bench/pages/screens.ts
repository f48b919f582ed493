/** Opens and scrolls screens of the framework, for open-screen, long-list and popup-heap. */
import { Texture } from 'pixi.js';
import { CommonFront } from '../../src/core/CommonFront';
import { reg } from '../../src/core/registry';
import { engine, host, Label, Node, ScrollView } from '../../src/engine';
import { MemoryAssets } from '../../src/engine/memory';
import { pictures } from '../../src/engine/pictures';
import { Picture } from '../../src/engine/pixi/Picture';
import { Stage } from '../../src/engine/pixi/Stage';
import { measure, useFonts } from '../../src/engine/pixi/typeface';
import { picturesIn } from '../../src/engine/prefabs';
import { bindUnder } from '../../src/ui/bind';
import { CommonUi } from '../../src/ui/CommonUi';
import { ResMgr } from '../../src/ui/ResMgr';
import { ScrollViewEx } from '../../src/ui/ScrollViewEx';
import tokens from '../../src/ui/tokens.json';
import { fillList } from '../../src/ui/widgets/fillList';
import { drawPicture } from './plan';
import { board, popup, smallPopup } from './specs';

declare global {
  /** Script time of each opening in milliseconds, with the first frame of the screen. */
  function openScreens(times: number): number[];
  /** Opens a popup of 120 nodes and closes it again. */
  function openPopups(times: number): void;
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

engine.resize(375, 667);
useFonts(tokens.fonts);
host.measure = measure;
host.renderer = await Stage.open(document.querySelector('canvas')!);
const assets = new MemoryAssets();
engine.assets = assets;
Object.assign(reg, { front: CommonFront, config: {}, audioMgr: { playSFX() {} } });
engine.scene.add(new Node('Canvas'));
engine.fit();
// What the pictures show costs no script, and drawing all of the game's would take longer than the measurements.
const texture = Texture.from(drawPicture());
for (const prefab of [popup, smallPopup, board]) {
  assets.put(prefab.path, 'prefab', prefab);
  for (const path of picturesIn(prefab.spec)) pictures.set(path, new Picture(path, texture, [16, 16, 16, 16]));
  await new Promise<void>(resolve => ResMgr.loadPre(prefab.path, () => resolve()));
}

function open(path: string): Node {
  CommonUi.createLay(path, 'screen', null, null);
  return engine.scene.children[0]?.child('screen') as Node;
}

/** Gives the script time up to the first frame. */
function openAndClose(path: string): number {
  const time = timed(() => {
    open(path);
    step();
  });
  engine.scene.children[0]?.child('screen')?.destroy();
  step();
  return time;
}

globalThis.openScreens = times => Array.from({ length: times }, () => openAndClose(popup.path));

globalThis.openPopups = times => {
  for (let i = 0; i < times; i++) openAndClose(smallPopup.path);
};

globalThis.scrollList = rows => {
  const screen = open(board.path);
  const records = Array.from({ length: rows }, (_, index) => index);
  fillList(bindUnder(screen, 'list', ScrollViewEx), {
    records: () => records,
    fill(cell, index) {
      bindUnder(cell, 'nameLab', Label).text = `第${index + 1}号店主`;
      bindUnder(cell, 'valueLab', Label).text = `${rows - index}亿`;
    },
  });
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
  return { frames, cells: scroll.content!.children.length };
};
