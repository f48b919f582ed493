import sharp, { type Sharp } from 'sharp';
import { type Picture, stickerRim } from '../../assets/art/picture';

/** RGBA, four bytes a pixel. */
export interface Pixels {
  data: Buffer;
  width: number;
  height: number;
}

const CLEAR = { r: 0, g: 0, b: 0, alpha: 0 };

/** Above this the pictures are backdrops without fine filters, and drawing them large is only slow. */
const LARGE = 600_000;

/** Draws large and shrinks: the filters of the icon set are jagged at 1:1. */
async function drawn({ svg, width, height, grey, hue, silhouette }: Picture, scale: number): Promise<Pixels> {
  const [w, h] = [Math.round(width * scale), Math.round(height * scale)];
  const over = w * h > LARGE ? 1 : 3;
  const density = 72 * scale * over;
  let image = sharp(Buffer.from(svg), { density, unlimited: true }).resize(w * over, h * over, { fit: 'fill' });
  if (over > 1) image = sharp(await image.png({ compressionLevel: 0 }).toBuffer()).resize(w, h, { fit: 'fill' });
  if (grey) image = image.modulate({ saturation: 0.06, brightness: 0.96 });
  if (hue) image = image.modulate({ hue });
  const pixels = { data: await image.ensureAlpha().raw().toBuffer(), width: w, height: h };
  if (silhouette) fill(pixels, silhouette);
  return pixels;
}

/** Leaves the shape and takes one colour for all of it. */
function fill({ data }: Pixels, colour: string): void {
  const rgb = Buffer.from(colour.slice(1), 'hex');
  for (let i = 0; i < data.length; i += 4) rgb.copy(data, i);
}

/** Puts a cream outline and a soft shadow behind what is drawn. */
async function outlined(pixels: Pixels, sticker: number, scale: number): Promise<Pixels> {
  const rim = Math.round(stickerRim(sticker) * scale);
  const [width, height] = [pixels.width + 2 * rim, pixels.height + 2 * rim];
  const raw = { width: pixels.width, height: pixels.height, channels: 4 as const };
  const wide = await sharp(pixels.data, { raw })
    .extend({ top: rim, bottom: rim, left: rim, right: rim, background: CLEAR })
    .png({ compressionLevel: 0 })
    .toBuffer();
  const alpha = await sharp(wide).extractChannel('alpha').toBuffer();
  const plain = (image: Sharp) => image.toColourspace('b-w').toBuffer();
  const fat = await plain(
    sharp(alpha)
      .blur(sticker * scale * 0.62)
      .linear(9, -60),
  );
  const soft = await plain(
    sharp(fat)
      .blur(scale * 2.5)
      .linear(0.4, 0),
  );
  const flat = (background: string, mask: Buffer) =>
    sharp({ create: { width, height, channels: 3, background } })
      .joinChannel(mask)
      .png({ compressionLevel: 0 })
      .toBuffer();
  const [shadow, outline] = await Promise.all([flat('#12312C', soft), flat('#FFFDF4', fat)]);
  const data = await sharp({ create: { width, height, channels: 4, background: CLEAR } })
    .composite([{ input: shadow, left: 0, top: Math.round(scale * 2) }, { input: outline }, { input: wide }])
    .raw()
    .toBuffer();
  return { data, width, height };
}

export async function raster(picture: Picture, scale = 2): Promise<Pixels> {
  const pixels = await drawn(picture, scale);
  return picture.sticker ? outlined(pixels, picture.sticker, scale) : pixels;
}
