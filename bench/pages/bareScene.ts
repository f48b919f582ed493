/*
 * Builds the scene of the shared plan with PixiJS alone, to be timed against the same scene in the
 * engine. Nested masked panels hold rows, and the rows hold sprites and texts. All of it is
 * created once, so that `frame` only moves some pictures and renders.
 */
import { Container, Graphics, Sprite, Text, Texture, WebGLRenderer } from 'pixi.js';
import type { Scene } from './engine-frame';
import { drawPicture, drift, MOVING, PANELS, PICTURES, ROWS, rowPlace, STYLE, TEXTS, textOf } from './plan';

/**
 * The rectangle is centred on the origin of the box: a width of 740 reaches from -370 to 370.
 */
function masked(parent: Container, width: number, height: number): Container {
  const box = new Container();
  const mask = new Graphics().rect(-width / 2, -height / 2, width, height).fill('#ffffff');
  // As a child of the box, the mask follows its position and scale.
  box.addChild(mask);
  box.mask = mask;
  parent.addChild(box);
  return box;
}

export async function bareScene(canvas: HTMLCanvasElement): Promise<Scene> {
  const renderer = new WebGLRenderer<HTMLCanvasElement>();
  const [width, height] = [innerWidth, innerHeight];
  await renderer.init({ canvas, width, height, resolution: devicePixelRatio, autoDensity: true });
  // The origin is the middle of the window, and 750 units fill its width: at 375 pixels the scale
  // is 0.5.
  const stage = new Container({ x: width / 2, y: height / 2, scale: width / 750 });
  const inner = Array.from({ length: PANELS }, () => masked(masked(stage, 740, 1300), 700, 1200));
  const rows = Array.from({ length: ROWS }, (_, row) => {
    const box = new Container(rowPlace(row));
    // Rows are dealt out to the panels in turn, as pictures and texts are to the rows below.
    inner[row % PANELS]!.addChild(box);
    return box;
  });
  const texture = Texture.from(drawPicture());
  const pictures = Array.from({ length: PICTURES }, (_, index) => {
    const picture = new Sprite({ texture, anchor: 0.5 });
    rows[index % ROWS]!.addChild(picture);
    return picture;
  });
  const { fontSize, color: fill, family: fontFamily, weight } = STYLE;
  for (let index = 0; index < TEXTS; index++) {
    const style = { fontSize, fill, fontFamily, fontWeight: `${weight}` as '700' };
    rows[index % ROWS]!.addChild(new Text({ text: textOf(index), style, anchor: 0.5 }));
  }
  return {
    frame(time) {
      // The first `MOVING` pictures drift, so there must be at least that many.
      for (let index = 0; index < MOVING; index++) {
        const { x, y } = drift(index, time);
        pictures[index]!.x = x;
        pictures[index]!.y = y;
      }
      renderer.render(stage);
    },
  };
}
