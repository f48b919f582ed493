import { ImageSource, Rectangle, Texture } from 'pixi.js';
import type { Frame, Slices } from '../assets';

/** A frame with its texture. Its grey twin is made when somebody first needs it. */
export class Picture implements Frame {
  private twin: Texture | null = null;

  constructor(
    readonly name: string,
    readonly texture: Texture,
    readonly slices: Slices | null = null,
  ) {}

  get width(): number {
    return this.texture.orig.width;
  }

  get height(): number {
    return this.texture.orig.height;
  }

  get grey(): Texture {
    this.twin ??= greyed(this.texture);
    return this.twin;
  }
}

/** The same part of the picture without its colours. */
function greyed({ source, frame, orig, trim }: Texture): Texture {
  const { resolution } = source;
  const [width, height] = [Math.round(frame.width * resolution), Math.round(frame.height * resolution)];
  const canvas = document.createElement('canvas');
  canvas.width = width;
  canvas.height = height;
  const pen = canvas.getContext('2d')!;
  const draw = () =>
    pen.drawImage(source.resource, frame.x * resolution, frame.y * resolution, width, height, 0, 0, width, height);
  draw();
  pen.globalCompositeOperation = 'saturation';
  pen.fillStyle = '#808080';
  pen.fillRect(0, 0, width, height);
  // The grey has also filled what was transparent.
  pen.globalCompositeOperation = 'destination-in';
  draw();
  return new Texture({
    source: new ImageSource({ resource: canvas, resolution }),
    frame: new Rectangle(0, 0, frame.width, frame.height),
    orig,
    trim: trim ?? undefined,
  });
}
