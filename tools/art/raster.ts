/*
 * Turns a Picture, which is SVG text with a few effects, into raw pixels at a given scale. The SVG
 * first gets its icons as embedded PNGs, is rendered, and then takes grey, hue and silhouette in
 * that order; a sticker is finally laid over its outline and shadow. Sizes in a Picture are design
 * pixels, those in the result are real ones. Rendered icons are shared by all pictures for as long
 * as the process runs.
 */
import sharp from 'sharp';
import { ICON_SLOT, iconFile } from '../../assets/art/icons';
import { type Picture, stickerRim } from '../../assets/art/picture';

// One picture a thread is faster than many threads a picture.
sharp.concurrency(1);
sharp.cache(false);

/** RGBA, four bytes a pixel. */
export interface Pixels {
  /**
   * Holds exactly width * height * 4 bytes, row by row; sharp is told the size and can't find it
   * out from raw data.
   */
  data: Buffer;
  width: number;
  height: number;
}

const from = ({ data, width, height }: Pixels) => sharp(data, { raw: { width, height, channels: 4 } });

/** Icons are jagged unless they are drawn large and shrunk. Large ones show it less, and cost more. */
const overdraw = (size: number) => (size > 220 ? 1.5 : 2);

/**
 * Keeps promises, not finished strings, so pictures drawn at the same time wait for one rendering
 * of an icon. The key is the whole slot, with name and size.
 */
const icons = new Map<string, Promise<string>>();

async function iconAsPng(name: string, size: number): Promise<string> {
  const large = Math.ceil(size * overdraw(size));
  const data = await sharp(Buffer.from(iconFile(name, large)))
    .ensureAlpha()
    .raw()
    .toBuffer();
  const png = await from({ data, width: large, height: large })
    .resize(size, size)
    .png({ compressionLevel: 1 })
    .toBuffer();
  return `data:image/png;base64,${png.toString('base64')}`;
}

async function withIcons(svg: string): Promise<string> {
  const slots = new Set(svg.match(ICON_SLOT));
  let filled = svg;
  for (const slot of slots) {
    const [, name, size] = slot.split(':');
    if (!icons.has(slot)) icons.set(slot, iconAsPng(name!, Number(size)));
    // The quotes are part of the search, or a slot ending in 4 would also match the beginning of
    // one ending in 40.
    filled = filled.replaceAll(`"${slot}"`, `"${await icons.get(slot)}"`);
  }
  return filled;
}

async function drawn(picture: Picture, scale: number): Promise<Pixels> {
  const [width, height] = [Math.round(picture.width * scale), Math.round(picture.height * scale)];
  const svg = Buffer.from(await withIcons(picture.svg));
  // The density renders the vectors at their final size, 108 for a scale of 1.5, instead of
  // enlarging pixels. `fill` forces the rounded size, which the buffer is labelled with below.
  let image = sharp(svg, { density: 72 * scale, unlimited: true }).resize(width, height, { fit: 'fill' });
  if (picture.grey) image = image.modulate({ saturation: 0.06, brightness: 0.96 });
  if (picture.hue) image = image.modulate({ hue: picture.hue });
  const pixels = { data: await image.ensureAlpha().raw().toBuffer(), width, height };
  if (picture.silhouette) fill(pixels, picture.silhouette);
  return pixels;
}

/** Leaves the shape and takes one colour for all of it. */
function fill({ data }: Pixels, colour: string): void {
  // Expects `#rrggbb`: three bytes go over each pixel's colour, and its alpha stays.
  const rgb = Buffer.from(colour.slice(1), 'hex');
  for (let i = 0; i < data.length; i += 4) rgb.copy(data, i);
}

const OUTLINE = [0xff, 0xfd, 0xf4] as const;
const SHADOW = [0x12, 0x31, 0x2c] as const;

/** The picture's alpha, `rim` larger on each side. */
function mask({ data, width, height }: Pixels, rim: number): Buffer {
  const wide = width + 2 * rim;
  const alpha = Buffer.alloc(wide * (height + 2 * rim));
  for (let y = 0; y < height; y++)
    for (let x = 0; x < width; x++) alpha[(y + rim) * wide + x + rim] = data[(y * width + x) * 4 + 3]!;
  return alpha;
}

/** Puts a cream outline and a soft shadow behind what is drawn. */
async function outlined(pixels: Pixels, { sticker = 0, cut }: Picture, scale: number): Promise<Pixels> {
  const rim = Math.round(stickerRim(sticker) * scale);
  const [width, height] = [pixels.width + 2 * rim, pixels.height + 2 * rim];
  const grey = (data: Buffer) => sharp(data, { raw: { width, height, channels: 1 } });
  const plain = (image: ReturnType<typeof grey>) => image.toColourspace('b-w').raw().toBuffer();
  // Blurring spreads the alpha outwards, and the steep line makes a firm edge of it: 6 or less
  // becomes 0, 20 becomes 120, 35 or more becomes 255.
  const fat = await plain(
    grey(mask(pixels, rim))
      .blur(sticker * scale * 0.62)
      .linear(9, -60),
  );
  const soft = await plain(
    grey(fat)
      .blur(scale * 2.5)
      .linear(0.4, 0),
  );
  const data = Buffer.alloc(width * height * 4);
  const drop = Math.round(scale * 2);
  for (let i = 0; i < width * height; i++) {
    const outline = fat[i]! / 255;
    // The shadow is read `drop` rows higher, so it falls downwards; above the first row there is
    // none. It shows only as far as the outline leaves room.
    const shade = ((soft[i - drop * width] ?? 0) / 255) * (1 - outline);
    const alpha = outline + shade;
    // Mixes both colours by their share of the alpha. Where that is 0, dividing would give NaN.
    for (let c = 0; c < 3; c++) data[i * 4 + c] = alpha ? (OUTLINE[c]! * outline + SHADOW[c]! * shade) / alpha : 0;
    data[i * 4 + 3] = alpha * 255;
  }
  // Clears outline and shadow below the picture's lower edge, before the picture itself is laid on
  // top.
  if (cut) data.fill(0, (rim + pixels.height) * width * 4);
  const raw = { width: pixels.width, height: pixels.height, channels: 4 as const };
  const input = { input: pixels.data, raw, left: rim, top: rim };
  return { data: await from({ data, width, height }).composite([input]).raw().toBuffer(), width, height };
}

export async function raster(picture: Picture, scale: number): Promise<Pixels> {
  const pixels = await drawn(picture, scale);
  return picture.sticker ? outlined(pixels, picture, scale) : pixels;
}
