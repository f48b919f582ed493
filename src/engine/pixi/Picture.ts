import { ImageSource, Rectangle, Texture } from 'pixi.js';
import type { Frame, Slices } from '../assets';
import { bleach, canRead, cutOut } from './pixels';
import { derive } from './unpack';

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

  /** Coloured where the browser doesn't let us make it. */
  get grey(): Texture {
    this.twin ??= canRead() ? greyed(this.texture) : this.texture;
    return this.twin;
  }
}

/** The same part of the picture without its colours. */
function greyed({ source, frame, orig, trim }: Texture): Texture {
  const { resolution } = source;
  const inPixels = [frame.x, frame.y, frame.width, frame.height].map(length => Math.round(length * resolution));
  // It is drawn as small as the coloured one.
  const smooth = { autoGenerateMipmaps: true, mipmapFilter: 'linear' } as const;
  const grey = new ImageSource({ width: frame.width, height: frame.height, resolution, ...smooth });
  derive(grey, source, pixels => bleach(cutOut(pixels, ...(inPixels as [number, number, number, number]))));
  return new Texture({
    source: grey,
    frame: new Rectangle(0, 0, frame.width, frame.height),
    orig,
    trim: trim ?? undefined,
  });
}
