/** Bytes as graphics cards want them, with the colours multiplied by their opacity. */

let readable: boolean | null = null;

/** Browsers that hide who plays let nobody read a picture: they give noise, or plain white. */
export function canRead(): boolean {
  readable ??= isBlack(penFor(1, 1));
  return readable;
}

/** Older iPhones have a canvas only on the page. */
export const canReadBeside = (): boolean => 'OffscreenCanvas' in globalThis && canRead();

function penFor(width: number, height: number): OffscreenCanvasRenderingContext2D {
  const canvas =
    'OffscreenCanvas' in globalThis
      ? new OffscreenCanvas(width, height)
      : (Object.assign(document.createElement('canvas'), { width, height }) as unknown as OffscreenCanvas);
  return canvas.getContext('2d', { willReadFrequently: true })!;
}

function isBlack(pen: OffscreenCanvasRenderingContext2D): boolean {
  pen.fillRect(0, 0, 1, 1);
  const [red, green, blue, alpha] = pen.getImageData(0, 0, 1, 1).data;
  // Others change each colour a little, which nobody sees.
  return Math.max(red!, green!, blue!, 255 - alpha!) < 8;
}

/** A part of a picture that may have been unpacked already. */
export function cutOut(image: ImageBitmap | ImageData, x: number, y: number, width: number, height: number): ImageData {
  if (image instanceof ImageData) {
    const part = new ImageData(width, height);
    for (let row = 0; row < height; row++) {
      const from = 4 * ((y + row) * image.width + x);
      part.data.set(image.data.subarray(from, from + 4 * width), 4 * row * width);
    }
    return part;
  }
  const pen = penFor(width, height);
  pen.drawImage(image, x, y, width, height, 0, 0, width, height);
  const part = pen.getImageData(0, 0, width, height);
  multiply(new Uint32Array(part.data.buffer));
  return part;
}

/** Red and blue at once, since each has sixteen bits to grow into. */
function multiply(pixels: Uint32Array): void {
  for (let i = 0; i < pixels.length; i++) {
    const pixel = pixels[i]!;
    const alpha = pixel >>> 24;
    if (alpha === 255) continue;
    const redBlue = (pixel & 0xff00ff) * alpha + 0x800080;
    const green = ((pixel >>> 8) & 0xff) * alpha + 0x80;
    pixels[i] =
      (alpha << 24) |
      (((redBlue + ((redBlue >>> 8) & 0xff00ff)) >>> 8) & 0xff00ff) |
      ((green + (green >>> 8)) & 0xff00);
  }
}

/** Takes the colours out. */
export function bleach(pixels: ImageData): ImageData {
  const { data } = pixels;
  for (let i = 0; i < data.length; i += 4) {
    data[i] = data[i + 1] = data[i + 2] = 0.3 * data[i]! + 0.59 * data[i + 1]! + 0.11 * data[i + 2]!;
  }
  return pixels;
}
