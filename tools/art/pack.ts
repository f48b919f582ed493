import type { AtlasFrame, AtlasList } from 'virtual:art';
import potpack from 'potpack';
import sharp from 'sharp';
import { type Picture, stickerRim } from '../../assets/art/picture';
import { type Pixels, raster } from './raster';

/** No graphics card promises more, and browsers that hide whose it is give no more. Larger pictures would be black. */
const LARGEST = 2048;

interface Part extends Pixels {
  left: number;
  top: number;
}

/** Without the transparent rim. Pictures that stretch keep theirs, or their borders would move. */
function trimmed(pixels: Pixels): Part {
  const { data, width, height } = pixels;
  let [left, top, right, bottom] = [width, height, -1, -1];
  for (let y = 0; y < height; y++)
    for (let x = 0; x < width; x++)
      if (data[(y * width + x) * 4 + 3]! > 2) {
        left = Math.min(left, x);
        right = Math.max(right, x);
        top = Math.min(top, y);
        bottom = y;
      }
  if (right < 0) return { ...pixels, left: 0, top: 0 };
  const cut = { width: right - left + 1, height: bottom - top + 1 };
  const kept = Buffer.alloc(cut.width * cut.height * 4);
  for (let y = 0; y < cut.height; y++) {
    const from = ((top + y) * width + left) * 4;
    data.copy(kept, y * cut.width * 4, from, from + cut.width * 4);
  }
  return { ...cut, data: kept, left, top };
}

/** Copies a picture in and repeats its edge once around it, so that nothing of a neighbour shows when it is scaled. */
function paste(target: Pixels, { data, width, height }: Pixels, left: number, top: number): void {
  for (let y = -1; y <= height; y++) {
    const row = Math.max(0, Math.min(height - 1, y)) * width * 4;
    const to = ((top + y) * target.width + left) * 4;
    data.copy(target.data, to, row, row + width * 4);
    data.copy(target.data, to - 4, row, row + 4);
    data.copy(target.data, to + width * 4, row + (width - 1) * 4, row + width * 4);
  }
}

function frameOf(
  name: string,
  picture: Picture,
  { left, top, width, height }: Part,
  x: number,
  y: number,
  usual: number,
): AtlasFrame {
  const resolution = picture.resolution ?? usual;
  const rim = 2 * stickerRim(picture.sticker ?? 0);
  return {
    name,
    rect: [x, y, width, height],
    whole: [left / resolution, top / resolution, picture.width + rim, picture.height + rim],
    ...(picture.slices && { slices: picture.slices }),
    ...(picture.resolution && { resolution }),
  };
}

export function webp({ data, width, height }: Pixels, name: string): Promise<Buffer> {
  if (Math.max(width, height) > LARGEST) throw new Error(`A picture of ${width} x ${height}: ${name}`);
  return sharp(data, { raw: { width, height, channels: 4 } })
    .webp({ quality: 82, alphaQuality: 84, effort: 4 })
    .toBuffer();
}

interface Entry {
  names: string[];
  picture: Picture;
}

/** Many names share a picture. */
function unique(pictures: ReadonlyMap<string, Picture>): Entry[] {
  const entries = new Map<string, Entry>();
  for (const [name, picture] of pictures) {
    const key = JSON.stringify(picture);
    const entry = entries.get(key) ?? { names: [], picture };
    entry.names.push(name);
    entries.set(key, entry);
  }
  return [...entries.values()];
}

async function partOf(picture: Picture, resolution: number): Promise<Part> {
  const pixels = await raster(picture, picture.resolution ?? resolution);
  return picture.slices ? { ...pixels, left: 0, top: 0 } : trimmed(pixels);
}

/** Transparent pixels on each side of a picture. */
const GAP = 2;

export async function pack(
  pictures: ReadonlyMap<string, Picture>,
  resolution: number,
): Promise<{ image: Buffer; list: AtlasList }> {
  const boxes = await Promise.all(
    unique(pictures).map(async entry => {
      const part = await partOf(entry.picture, resolution);
      return { ...entry, part, w: part.width + 2 * GAP, h: part.height + 2 * GAP, x: 0, y: 0 };
    }),
  );
  let { w, h } = potpack(boxes);
  // What is as wide as may be makes the atlas wider, and so less high.
  if (h > LARGEST) ({ w, h } = potpack([...boxes, { w: LARGEST, h: 0 }]));
  const atlas = { data: Buffer.alloc(w * h * 4), width: w, height: h };
  const frames = boxes.flatMap(({ names, picture, part, x, y }) => {
    paste(atlas, part, x + GAP, y + GAP);
    return names.map(name => frameOf(name, picture, part, x + GAP, y + GAP, resolution));
  });
  return { image: await webp(atlas, [...pictures.keys()].join(' ')), list: { resolution, frames } };
}
