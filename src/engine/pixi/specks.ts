import { ImageSource, Rectangle, Texture } from 'pixi.js';
import type { Shape } from '../effects';

const SIDE = 128;

type Pen = CanvasRenderingContext2D;

function soft(pen: Pen, stops: [place: number, alpha: number][]): void {
  const gradient = pen.createRadialGradient(0, 0, 0, 0, 0, SIDE / 2);
  for (const [place, alpha] of stops) gradient.addColorStop(place, `rgb(255 255 255 / ${alpha})`);
  pen.fillStyle = gradient;
}

const full = (pen: Pen) => pen.fillRect(-SIDE / 2, -SIDE / 2, SIDE, SIDE);

/** Each of them in a square around the pen's origin. */
const SHAPES: Record<Shape, (pen: Pen) => void> = {
  glow(pen) {
    soft(pen, [
      [0, 1],
      [0.25, 0.7],
      [0.6, 0.2],
      [1, 0],
    ]);
    full(pen);
  },
  ring(pen) {
    soft(pen, [
      [0.76, 0],
      [0.87, 1],
      [0.9, 1],
      [0.98, 0],
    ]);
    full(pen);
  },
  ray(pen) {
    const gradient = pen.createLinearGradient(0, 60, 0, -60);
    gradient.addColorStop(0, 'rgb(255 255 255 / 0)');
    gradient.addColorStop(0.4, 'rgb(255 255 255 / 0.8)');
    gradient.addColorStop(1, 'rgb(255 255 255 / 0)');
    pen.fillStyle = gradient;
    pen.fill(new Path2D('M-8 60L-44 -60L44 -60L8 60Z'));
  },
  spark(pen) {
    pen.fill(new Path2D('M0 -60Q7 -7 60 0Q7 7 0 60Q-7 7 -60 0Q-7 -7 0 -60Z'));
    soft(pen, [
      [0, 0.9],
      [0.5, 0],
    ]);
    full(pen);
  },
  strip: pen => pen.fillRect(-60, -60, 120, 120),
  shard: pen => pen.fill(new Path2D('M0 -60L34 -8L0 60L-34 -8Z')),
  heart: pen =>
    pen.fill(new Path2D('M0 54C-34 26 -58 4 -58 -22C-58 -60 -14 -62 0 -30C14 -62 58 -60 58 -22C58 4 34 26 0 54Z')),
};

let textures: Record<Shape, Texture> | null = null;

/** All shapes lie side by side in one picture, so that they are drawn at once. */
function paint(): Record<Shape, Texture> {
  const shapes = Object.entries(SHAPES);
  const canvas = document.createElement('canvas');
  canvas.width = SIDE * shapes.length;
  canvas.height = SIDE;
  const pen = canvas.getContext('2d')!;
  const source = new ImageSource({ resource: canvas, autoGenerateMipmaps: true, mipmapFilter: 'linear' });
  const cut = shapes.map(([name, draw], i) => {
    pen.setTransform(1, 0, 0, 1, SIDE * (i + 0.5), SIDE / 2);
    pen.fillStyle = '#ffffff';
    draw(pen);
    return [name, new Texture({ source, frame: new Rectangle(SIDE * i, 0, SIDE, SIDE) })];
  });
  return Object.fromEntries(cut);
}

export function speck(shape: Shape): Texture {
  textures ??= paint();
  return textures[shape];
}
