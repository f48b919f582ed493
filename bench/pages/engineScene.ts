/*
 * Builds the scene of the shared plan from the engine's own nodes and components, as the
 * counterpart of `bareScene`. The engine is first given its size, fonts, text measuring and
 * renderer, and then the tree is filled. Each frame moves the same pictures by the same `drift`,
 * then hands over to `engine.step`.
 */
import { Texture } from 'pixi.js';
import { engine, host, Label, Mask, Node, Sprite } from '../../src/engine';
import { Picture } from '../../src/engine/pixi/Picture';
import { Stage } from '../../src/engine/pixi/Stage';
import { measure, useFonts } from '../../src/engine/pixi/typeface';
import type { Scene } from './engine-frame';
import { drawPicture, drift, MOVING, PANELS, PICTURES, ROWS, rowPlace, STYLE, TEXTS, textOf } from './plan';

/**
 * The size is set on the node and the `Mask` gets none of its own, whereas the bare scene draws a
 * rectangle.
 */
function masked(parent: Node, width: number, height: number): Node {
  const box = new Node('box');
  box.resize(width, height);
  box.addComponent(Mask);
  parent.add(box);
  return box;
}

export async function engineScene(canvas: HTMLCanvasElement): Promise<Scene> {
  engine.resize(innerWidth, innerHeight);
  useFonts([STYLE.family]);
  host.measure = measure;
  host.renderer = await Stage.open(canvas);
  const stage = new Node('Canvas');
  engine.scene.add(stage);
  engine.fit();
  const inner = Array.from({ length: PANELS }, () => masked(masked(stage, 740, 1300), 700, 1200));
  const rows = Array.from({ length: ROWS }, (_, row) => {
    const box = new Node('row');
    Object.assign(box, rowPlace(row));
    inner[row % PANELS]!.add(box);
    return box;
  });
  // One frame is shared by all the sprites, just as the bare scene shares one texture.
  const frame = new Picture('coin', Texture.from(drawPicture()));
  const pictures = Array.from({ length: PICTURES }, (_, index) => {
    const picture = new Node('picture');
    picture.addComponent(Sprite).frame = frame;
    rows[index % ROWS]!.add(picture);
    return picture;
  });
  for (let index = 0; index < TEXTS; index++) {
    const text = new Node('text');
    // The colour belongs to the node, while the other parts of the style go to the label.
    text.color = STYLE.color;
    Object.assign(text.addComponent(Label), { text: textOf(index), fontSize: STYLE.fontSize, weight: STYLE.weight });
    rows[index % ROWS]!.add(text);
  }
  return {
    frame(time) {
      for (let index = 0; index < MOVING; index++) {
        const { x, y } = drift(index, time);
        pictures[index]!.x = x;
        pictures[index]!.y = y;
      }
      // The step is a fixed thirtieth of a second, however fast the frames are called, so the time
      // that the engine sees does not depend on the speed of the machine.
      engine.step(1 / 30);
    },
  };
}
