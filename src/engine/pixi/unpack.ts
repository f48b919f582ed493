import type { ImageSource } from 'pixi.js';
import type { Decoded } from './early';
import { canRead } from './pixels';
import Unpacker from './unpacker?worker&inline';

let unpacker: Worker | null = null;
let last = Promise.resolve();

/**
 * The graphics card drops pictures that have not been shown for a while, and gets them back within the frame that shows
 * them. Browsers convert them on their way, which takes far longer than the copying of bytes. So what was dropped once
 * is kept as bytes, made beside the page.
 */
export function unpackWhenDropped(source: ImageSource): void {
  source.once('unload', () => {
    if (!canRead()) return;
    last = last.then(async () => {
      const image = source.resource as Decoded;
      source.resource = (await bytesOf(image)) as never;
      source.alphaMode = 'premultiplied-alpha';
      // PixiJS keeps what a source began with, and phones have no room for both.
      image.close();
    });
  });
}

/** From the picture's file: the page would stand still while it copies the picture itself. */
function bytesOf({ file }: Decoded): Promise<ImageData> {
  unpacker ??= new Unpacker();
  unpacker.postMessage(file);
  return new Promise(done => {
    unpacker!.addEventListener('message', ({ data: { data, width } }) => done(new ImageData(data, width)), {
      once: true,
    });
  });
}
