import { ExtensionType, extensions, type GLTextureUploader, type TextureSource } from 'pixi.js';
import { engine } from '../engine';
import type { Decoded } from './early';
import { canReadBeside } from './pixels';
import Unpacker from './unpacker?worker&inline';

type Pixels = ImageBitmap | ImageData;

/** Bytes of single pictures that are kept. A day in the town shows many times as many, and phones close such pages. */
const ROOM = 100e6;
/** How much smaller the sketch is that stays of all others. */
const SKETCH = 8;
const AWAY = 'away';

let unpacker: Worker | null = null;
let last = Promise.resolve();
/** Those pictures with their files. Whatever has just come, or has just left the card, stands last. */
const kept = new Map<TextureSource, Blob>();
/** What brings back all that had no room. */
const away = new WeakMap<TextureSource, () => Promise<Pixels>>();

/**
 * The graphics card drops pictures that have not been shown for a while, and gets them back within the frame that shows
 * them. Browsers convert them on their way, which takes far longer than the copying of bytes. So what was dropped is kept
 * as bytes, made beside the page. Single pictures that have no room any more are blurred for a moment when they come back.
 */
export function unpackWhenDropped(source: TextureSource, isSingle: boolean): void {
  const { file } = source.resource as Decoded;
  if (isSingle) keep(source, file);
  source.on('unload', () => {
    last = last.then(async () => {
      const pixels: Pixels = source.resource;
      if (canReadBeside() && !(pixels instanceof ImageData)) {
        give(source, await bytesOf(file));
        // PixiJS keeps what a source began with, and phones have no room for both.
        pixels.close();
      }
      if (isSingle) keep(source, file);
    });
  });
}

/** Fills a picture with what is made of another one's pixels. */
export function derive(source: TextureSource, from: TextureSource, make: (pixels: Pixels) => ImageData): void {
  const fetch = away.get(from);
  if (fetch) {
    sendAway(source, new ImageData(1, 1), async () => make(await fetch()));
    return;
  }
  give(source, make(from.resource));
  source.update();
}

function keep(source: TextureSource, file: Blob): void {
  kept.delete(source);
  kept.set(source, file);
  let room = ROOM;
  for (const [source, file] of [...kept].reverse()) {
    room -= 4 * source.pixelWidth * source.pixelHeight;
    if (room < 0) leave(source, file);
  }
}

async function leave(source: TextureSource, file: Blob): Promise<void> {
  kept.delete(source);
  const resizeWidth = Math.ceil(source.pixelWidth / SKETCH);
  // Left to itself the browser picks single points, and all edges are jagged.
  const sketch = await unpack(file, { resizeWidth, resizeQuality: 'medium' });
  const pixels: Pixels = source.resource;
  // The card may have dropped it again since.
  if (kept.has(source)) return;
  sendAway(source, sketch, () => {
    keep(source, file);
    return unpack(file);
  });
  if (!(pixels instanceof ImageData)) pixels.close();
}

function sendAway(source: TextureSource, sketch: Pixels, fetch: () => Promise<Pixels>): void {
  give(source, sketch);
  source.uploadMethodId = AWAY;
  away.set(source, fetch);
}

function give(source: TextureSource, pixels: Pixels): void {
  source.resource = pixels;
  source.alphaMode = pixels instanceof ImageData ? 'premultiplied-alpha' : 'premultiply-alpha-on-upload';
  source.uploadMethodId = 'image';
  away.delete(source);
}

/** The card stretches the sketch until the picture is back. */
extensions.add({
  extension: { type: ExtensionType.TextureUploaderWebGL, name: AWAY },
  id: AWAY,
  async upload(source, { target, internalFormat, format, type }, gl) {
    gl.texImage2D(target, 0, internalFormat, format, type, source.resource);
    give(source, await away.get(source)!());
    source.update();
    engine.scene.redraw();
  },
} satisfies GLTextureUploader & { extension: object });

const unpack = (file: Blob, size?: ImageBitmapOptions): Promise<Pixels> =>
  canReadBeside() ? bytesOf(file, size) : createImageBitmap(file, size);

/** From the picture's file: the page would stand still while it copies the picture itself. */
function bytesOf(file: Blob, size?: ImageBitmapOptions): Promise<ImageData> {
  unpacker ??= new Unpacker();
  const { port1, port2 } = new MessageChannel();
  unpacker.postMessage({ file, size }, [port2]);
  return new Promise(done => {
    port1.onmessage = ({ data: { data, width } }) => {
      done(new ImageData(data, width));
      port1.close();
    };
  });
}
