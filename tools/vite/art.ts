import { spawn } from 'node:child_process';
import { createReadStream, existsSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import type { Plugin } from 'vite';
import { filesOf, OUT, readManifest } from '../art/files.ts';

const ID = 'virtual:art';
const FOLDER = 'art/';
const MISSING = `${FOLDER}missing/`;

/** Draws what has changed, in a process of its own. */
function draw(): Promise<void> {
  return new Promise((resolve, reject) => {
    const run = spawn('npx', ['tsx', 'tools/art/build.ts'], { stdio: 'inherit' });
    run.on('exit', code => (code === 0 ? resolve() : reject(new Error('The pictures could not be drawn'))));
  });
}

/** Pages of the build may stand in any folder of a host. */
const withFolder = (list: Record<string, object>, folder: string) =>
  Object.fromEntries(
    Object.entries(list).map(([path, file]) => [
      path,
      Object.fromEntries(
        Object.entries(file).map(([key, value]) => [key, typeof value === 'string' ? folder + value : value]),
      ),
    ]),
  );

/** Offers `virtual:art`, serves its files in development and ships them with the build. */
export function art(): Plugin {
  let isBuild = false;
  let drawn: Promise<void> | null = null;
  const ready = () => (drawn ??= process.env.VITEST ? Promise.resolve() : draw());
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
      if (isBuild && manifest) {
        for (const file of filesOf(manifest)) {
          this.emitFile({ type: 'asset', fileName: FOLDER + file, source: readFileSync(join(OUT, file)) });
        }
      }
      return [
        ...(['atlases', 'pictures', 'sounds'] as const).map(
          name =>
            `export const ${name} = ${JSON.stringify(withFolder(manifest?.[name] ?? {}, isBuild ? FOLDER : `/${FOLDER}`))};`,
        ),
        `export const missing = ${isBuild ? null : JSON.stringify(`/${MISSING}`)};`,
      ].join('\n');
    },
    configureServer(server) {
      server.middlewares.use(async (request, response, next) => {
        const path = decodeURIComponent(request.url?.split('?')[0] ?? '').slice(1);
        if (path.startsWith(MISSING)) {
          const [{ plate }, { raster }, { webp }] = await Promise.all([
            server.ssrLoadModule('/tools/art/plate.ts'),
            server.ssrLoadModule('/tools/art/raster.ts'),
            server.ssrLoadModule('/tools/art/pack.ts'),
          ]);
          response.setHeader('content-type', 'image/webp');
          response.end(await webp(await raster(plate(path.slice(MISSING.length)), 1)));
          return;
        }
        const file = join(OUT, path.slice(FOLDER.length));
        if (!path.startsWith(FOLDER) || !file.startsWith(OUT) || !existsSync(file)) return next();
        response.setHeader('cache-control', 'max-age=31536000, immutable');
        createReadStream(file).pipe(response);
      });
    },
  };
}
