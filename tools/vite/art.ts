import { spawn } from 'node:child_process';
import { readFileSync, statSync } from 'node:fs';
import type { ServerResponse } from 'node:http';
import { join } from 'node:path';
import type { AtlasFile } from 'virtual:art';
import sharp from 'sharp';
import type { Plugin, Rolldown, ViteDevServer } from 'vite';
import { filesOf, inputsHash, type Manifest, OUT, readManifest } from '../art/files.ts';
import { inSources } from '../art/inSources.ts';
import { answer } from './answer.ts';
import { remake } from './remake.ts';

const ID = 'virtual:art';
const FOLDER = 'art/';
const MISSING = `${FOLDER}missing/`;
/** The script that names the folder there. */
const IN_DEVELOPMENT = JSON.stringify(`/${FOLDER}`);

/** Hosts show these outside the game, where not everybody reads WebP. Channels hand them out by these names. */
const OUTSIDE: Record<string, string> = {
  'shareImg/share_0.jpg': 'myGui/WechatShare/share_0',
  'shareImgs/01.jpg': 'myGui/WechatShare/share_1',
  'shareImgs/02.jpg': 'myGui/WechatShare/share_2',
  'shareImgs/03.jpg': 'myGui/WechatShare/share_3',
  'myGui/loadingscene/wx_start_game.png': 'myGui/loadingscene/wx_start_game',
};

const pictureOutside = async (name: string, manifest: Manifest | null) => {
  const file = manifest?.pictures[OUTSIDE[name] ?? '']?.url;
  const format = name.endsWith('.png') ? 'png' : 'jpeg';
  return file ? sharp(join(OUT, file)).toFormat(format).toBuffer() : '';
};

/** Whatever somebody asks for: some names can't even be looked for. */
function isFile(path: string): boolean {
  try {
    return statSync(path).isFile();
  } catch {
    return false;
  }
}

const isFresh = () => readManifest()?.inputs === inputsHash(inSources());

let last: Promise<void> = Promise.resolve();

/** Draws what has changed. One after the other: who is done throws away what only the next one needs. */
function draw(): Promise<void> {
  last = last.catch(() => {}).then(drawNow);
  return last;
}

/** In a process of its own with a thread for each core. */
function drawNow(): Promise<void> {
  if (isFresh()) return Promise.resolve();
  console.log(
    readManifest() ? 'Drawing the pictures ...' : 'Drawing all pictures: the game opens in a minute or two ...',
  );
  return new Promise((resolve, reject) => {
    const env = { UV_THREADPOOL_SIZE: '12', ...process.env };
    // A service may be given the path of its Node alone, and finds no other command beside it.
    const run = spawn(process.execPath, ['--import', 'tsx', 'tools/art/build.ts'], { stdio: 'inherit', env });
    run.on('exit', (code, signal) => {
      // The system ends what takes too much memory.
      const advice = signal === 'SIGKILL' ? ': that was killed. Is there enough memory?' : '';
      if (code === 0) resolve();
      else reject(new Error(`The pictures could not be drawn${advice}`));
    });
  });
}

/** What the page can't tell from the name of a picture; see `PICTURES`. */
const brief = (pictures: Manifest['pictures'] = {}) =>
  Object.fromEntries(
    Object.entries(pictures).map(([path, { url, width, height, small }]) => {
      const keys = [url, ...(small ? [small.url] : [])].map(file => file.slice(path.length + 1, -'.webp'.length));
      return [path, [width, height, ...keys]];
    }),
  );

const PICTURES = `const pictureFiles = list => {
  for (const [path, [width, height, ...keys]] of Object.entries(list)) {
    const [file, small] = keys.map(key => ({ url: folder + path + '.' + key + '.webp', width, height }));
    list[path] = small ? { ...file, small } : file;
  }
  return list;
};`;

/** Puts the folder before each file name; done on the page, since a build may stand anywhere. */
const PLACE = `const place = list => {
  for (const file of Object.values(list)) {
    file.url = folder + file.url;
    if (file.list) file.list = folder + file.list;
    if (file.small) place([file.small]);
  }
  return list;
};`;

/** Browsers read long lists faster so. */
const parsed = (list: object) => `JSON.parse(${JSON.stringify(JSON.stringify(list))})`;

/** With its list, which saves the first page a download. */
function firstAtlas(file: AtlasFile | undefined): string {
  if (!file) return '{ url: "", resolution: 1, frames: [] }';
  const small = file.small ? `, small: ${firstAtlas(file.small)}` : '';
  return `{ url: folder + ${JSON.stringify(file.url)}, ...${readFileSync(join(OUT, file.list))}${small} }`;
}

/** Players see nothing where a picture is missing: the plates are for us. */
function shipped(file: string, { missing }: Manifest): Buffer | string {
  const content = readFileSync(join(OUT, file));
  const folder = /^(.+)\d\.\w+\.json$/.exec(file)?.[1];
  if (!missing.length || !folder) return content;
  const { frames, ...rest } = JSON.parse(content.toString()) as { frames: { name: string }[] };
  return JSON.stringify({ ...rest, frames: frames.filter(({ name }) => !missing.includes(`${folder}/${name}`)) });
}

/** Draws again when a recipe, a table or a name in the code has changed. */
function redraw(server: ViteDevServer): void {
  let running = Promise.resolve();
  const check = async () => {
    if (isFresh()) return;
    await draw();
    remake(server, `\0${ID}`);
  };
  server.watcher.on('all', (_event, file) => {
    if (!/\/(src|assets|tools\/art)\/.*\.(tsx?|json|svg)$/.test(file)) return;
    running = running.then(check).catch(error => server.config.logger.error(String(error)));
  });
}

/** Ships what was drawn and recorded with the build. Gives the script that finds its folder there. */
async function ship(build: Rolldown.PluginContext, manifest: Manifest): Promise<string> {
  let folder = IN_DEVELOPMENT;
  if (manifest.missing.length) build.warn(`Nobody has drawn ${manifest.missing.join(', ')}`);
  for (const file of filesOf(manifest)) {
    const asset = build.emitFile({ type: 'asset', fileName: FOLDER + file, source: shipped(file, manifest) });
    folder = `import.meta.ROLLUP_FILE_URL_${asset}.slice(0, -${file.length})`;
  }
  for (const name of Object.keys(OUTSIDE)) {
    build.emitFile({ type: 'asset', fileName: name, source: await pictureOutside(name, manifest) });
  }
  return folder;
}

/** The plate for a picture that nobody has drawn yet. Its recipe may change while the server runs. */
async function plateOf(server: ViteDevServer, path: string): Promise<Buffer> {
  const [{ plate }, { raster }, { webp }] = await Promise.all([
    server.ssrLoadModule('/tools/art/plate.ts'),
    server.ssrLoadModule('/tools/art/raster.ts'),
    server.ssrLoadModule('/tools/art/pack.ts'),
  ]);
  return webp(await raster(plate(path), 1));
}

async function serve(server: ViteDevServer, path: string, response: ServerResponse): Promise<boolean> {
  const file = join(OUT, path.slice(FOLDER.length));
  if (path.startsWith(MISSING)) {
    const picture = await plateOf(server, path.slice(MISSING.length));
    response.setHeader('content-type', 'image/webp').end(picture);
  } else if (Object.hasOwn(OUTSIDE, path)) {
    const type = path.endsWith('.png') ? 'image/png' : 'image/jpeg';
    response.setHeader('content-type', type).end(await pictureOutside(path, readManifest()));
  } else if (path.startsWith(FOLDER) && file.startsWith(`${OUT}/`) && isFile(file)) {
    response.setHeader('cache-control', 'max-age=31536000, immutable').end(readFileSync(file));
  } else return false;
  return true;
}

/** Offers `virtual:art`, serves its files in development and ships them with the build. */
export function art(): Plugin {
  let isBuild = false;
  const ready = () => (process.env.VITEST ? Promise.resolve() : draw());
  return {
    name: 'art',
    configResolved({ command }) {
      isBuild = command === 'build';
    },
    resolveId: id => (id === ID ? `\0${ID}` : undefined),
    async load(id) {
      if (id !== `\0${ID}`) return;
      await ready();
      const manifest = readManifest();
      const folder = isBuild && manifest ? await ship(this, manifest) : IN_DEVELOPMENT;
      const { first, ...atlases } = manifest?.atlases ?? {};
      return [
        `const folder = ${folder};`,
        PLACE,
        `export const first = ${firstAtlas(first)};`,
        `export const atlases = place(${parsed(atlases)});`,
        `export const sounds = place(${parsed(manifest?.sounds ?? {})});`,
        PICTURES,
        `export const pictures = pictureFiles(${parsed(brief(manifest?.pictures))});`,
        `export const missing = ${isBuild ? null : JSON.stringify(`/${MISSING}`)};`,
      ].join('\n');
    },
    configureServer(server) {
      // Before anybody opens the page: the first time takes a while.
      ready().catch(error => server.config.logger.error(String(error)));
      redraw(server);
      answer(server, (path, response) => serve(server, path, response));
    },
  };
}
