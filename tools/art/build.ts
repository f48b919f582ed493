/** Draws every picture and plays every sound into .cache/art: `npm run art`. */
import { readFileSync } from 'node:fs';
import { join } from 'node:path';
import type { AtlasFile, PictureFile } from 'virtual:art';
import { canDraw, draw, named } from '../../assets/art';
import { FIRST } from '../../assets/art/first';
import { type Picture, stickerRim } from '../../assets/art/picture';
import { finish, hash, hashOf, inputsHash, type Manifest, once, ROOT, readManifest } from './files';
import { inSources } from './inSources';
import { inTables } from './inTables';
import { pack, webp } from './pack';
import { plate } from './plate';
import { raster } from './raster';
import { recordAll } from './sounds';

/** Screens load these folders picture by picture. Every other folder is an atlas. */
const SINGLE = /^(stage|myGui\/(single(?!CheckHead)\w+|build1?|head|story|news|rich|loadingscene|WechatShare))$/;

/** Pixels for a design pixel. Phones show about 1.5; the pieces of the kit are also stretched. */
const resolutionOf = (folder: string) => (/^ui\d?$/.test(folder) ? 2 : 1.5);

/** Other tools and another icon set would give other pixels. */
const TOOLS = hash(
  ...['tools/art/raster.ts', 'tools/art/pack.ts', 'node_modules/@iconify-json/fluent-emoji/package.json'].map(file =>
    readFileSync(join(ROOT, file)),
  ),
);

/**
 * A change to the rasteriser, the packer or the icon set changes each key, so files get new names
 * and are made again. The content must survive JSON.stringify: a Map would become {} whatever it
 * holds.
 */
const keyOf = (content: unknown) => hash(TOOLS, JSON.stringify(content));

const folderOf = (path: string) => path.slice(0, path.lastIndexOf('/'));
const nameOf = (path: string) => path.slice(path.lastIndexOf('/') + 1);

async function single(path: string, picture: Picture): Promise<PictureFile> {
  const [url] = await once(path, keyOf(picture), ['webp'], async () => [
    await webp(await raster(picture, picture.resolution ?? resolutionOf(folderOf(path))), path),
  ]);
  const rim = 2 * stickerRim(picture.sticker ?? 0);
  // `small: false` ends the recursion after one step. As it is part of the key, the second file
  // gets a name of its own under the same path.
  const small = picture.small && { small: await single(path, { ...picture, small: false, resolution: 1 }) };
  return { url: url!, ...small, width: picture.width + rim, height: picture.height + rim };
}

/** Each comes a second time for small windows, which would only have to shrink it. */
async function atlas(path: string, pictures: ReadonlyMap<string, Picture>): Promise<AtlasFile> {
  // A resolution below 1 stays, others are dropped so that the atlas's own 1 holds: a picture of 2
  // is drawn at 1, one of 0.5 stays at 0.5.
  const small = new Map(
    [...pictures].map(([name, { resolution = 1, ...picture }]) => [
      name,
      { ...picture, ...(resolution < 1 && { resolution }) },
    ]),
  );
  return { ...(await packed(path, pictures, resolutionOf(path))), small: await packed(path, small, 1) };
}

async function packed(path: string, pictures: ReadonlyMap<string, Picture>, resolution: number): Promise<AtlasFile> {
  // The map is spread into its entries, so names, pictures and their order count in the key. The
  // resolution keeps the large and the small atlas of one path apart.
  const [url, list] = await once(path, keyOf([resolution, ...pictures]), ['webp', 'json'], async () => {
    const packed = await pack(pictures, resolution);
    return [packed.image, Buffer.from(JSON.stringify(packed.list))];
  });
  return { url: url!, list: list! };
}

/** Runs as many at a time as the machine has hands for. */
async function each<In, Out>(items: readonly In[], work: (item: In) => Promise<Out>, hands = 16): Promise<Out[]> {
  const results: Out[] = [];
  const queue = [...items.entries()];
  const hand = async () => {
    // No await comes between looking and taking, so two hands can't get the same item. Results are
    // stored by index and keep the order of the items, whichever ends first.
    for (let next = queue.shift(); next; next = queue.shift()) results[next[0]] = await work(next[1]);
  };
  await Promise.all(Array.from({ length: hands }, hand));
  return results;
}

async function drawAll(paths: readonly string[]): Promise<Pick<Manifest, 'atlases' | 'pictures' | 'missing'>> {
  const missing: string[] = [];
  const alone: [path: string, picture: Picture][] = [];
  const first = new Map<string, Picture>();
  const atlases = new Map<string, Map<string, Picture>>([['first', first]]);
  for (const path of paths) {
    const picture = draw(path);
    if (!picture) missing.push(path);
    const folder = folderOf(path);
    if (picture && FIRST.has(path)) {
      // Names are whole paths here, as several folders meet in this atlas. Each picture brings its
      // folder's resolution, since the atlas would give 1.5 even to one of `ui`; a resolution of
      // its own wins.
      first.set(path, { resolution: resolutionOf(folder), ...picture });
      continue;
    }
    if (picture?.alone || SINGLE.test(folder)) {
      // Without a drawing only `missing` tells of it here, while an atlas gets a plate.
      if (picture) alone.push([path, picture]);
      continue;
    }
    // `icon/star` becomes `star` in the atlas `icon1`, or in `icon2` if it is marked as later.
    const name = folder + (picture?.later ? 2 : 1);
    atlases.set(name, (atlases.get(name) ?? new Map()).set(nameOf(path), picture ?? plate(path)));
  }
  const packed = await each([...atlases], async ([name, pictures]) => [name, await atlas(name, pictures)] as const, 4);
  const drawn = await each(alone, async ([path, picture]) => [path, await single(path, picture)] as const);
  return { atlases: Object.fromEntries(packed), pictures: Object.fromEntries(drawn), missing };
}

const sources = inSources();
const inputs = inputsHash(sources);
if (readManifest()?.inputs !== inputs) {
  const start = performance.now();
  // Guesses count only if they can be drawn, or plain words of a layout would be reported as
  // missing.
  const paths = [...named(), ...inTables(), ...sources.named, ...sources.guessed.filter(canDraw)];
  // Sorted, because the order of the pictures counts in an atlas's key.
  const drawn = await drawAll([...new Set(paths)].sort());
  const sounds = await recordAll(hashOf('assets/sounds'));
  // Must come last: the saved `inputs` let the next run skip everything. After an earlier failure
  // the next run starts again, but once() finds the files already finished.
  finish({ inputs, ...drawn, sounds });
  const seconds = ((performance.now() - start) / 1000).toFixed(1);
  const count = `${Object.keys(drawn.atlases).length} atlases and ${Object.keys(drawn.pictures).length} pictures`;
  console.log(`${count} in ${seconds} s`);
  if (drawn.missing.length) console.warn(`Nobody has drawn:\n  ${drawn.missing.join('\n  ')}`);
}
