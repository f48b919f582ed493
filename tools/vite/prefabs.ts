import { readdirSync, readFileSync } from 'node:fs';
import { basename } from 'node:path';
import type { Plugin } from 'vite';
import { featureOf } from './chunks.ts';
import { remake } from './remake.ts';

const ID = 'virtual:prefabs';

const nameOf = (file: string) => basename(file, '.prefab.tsx');

/** All prefabs of a feature. */
export const ofFeature = (feature: string) => `\0${ID}/${feature}`;

/** Under which name a page knows the scripts of a module that brings prefabs. Others have none. */
export function nameIn(module: string): string | null {
  if (module.startsWith(ofFeature(''))) return module.slice(ofFeature('').length);
  return module.endsWith('.prefab.tsx') ? nameOf(module) : null;
}

/**
 * Offers `virtual:prefabs`: the path that each *.prefab.tsx names, mapped to the import of its file. Those of the gallery
 * exist in development and in the build of the gallery.
 */
export function prefabs(): Plugin {
  let folders = ['src', 'tools/gallery'];
  let isBuild = false;
  const files = () =>
    folders.flatMap(folder =>
      (readdirSync(folder, { recursive: true }) as string[])
        .filter(file => file.endsWith('.prefab.tsx'))
        .map(file => `${folder}/${file}`)
        .sort(),
    );
  const path = (file: string) => {
    const named = /prefab\(\s*'([^']+)'/.exec(readFileSync(file, 'utf8'));
    if (!named) throw new Error(`${file} names no prefab path`);
    return named[1];
  };
  // The build would give each prefab a file that only names its feature's, and every screen one more trip to the server.
  const load = (file: string) => {
    if (!isBuild) return `import('/${file}')`;
    const feature = featureOf(file);
    if (!feature) return `fetchFurther('${nameOf(file)}').then(() => import('/${file}'))`;
    const found = `({ ${nameOf(file)} }) => ({ default: ${nameOf(file)} })`;
    return `fetchFurther('${feature}').then(() => import('${ID}/${feature}')).then(${found})`;
  };
  return {
    name: 'prefabs',
    configResolved({ command, mode }) {
      isBuild = command === 'build';
      if (isBuild && mode !== 'gallery') folders = ['src'];
    },
    resolveId: id => (id.startsWith(ID) ? `\0${id}` : undefined),
    load(id) {
      if (id === `\0${ID}`) {
        const entries = files().map(file => `  ${JSON.stringify(path(file))}: () => ${load(file)},`);
        const ahead = isBuild ? "import { fetchFurther } from '/src/engine/pixi/early.ts';\n" : '';
        return `${ahead}export const prefabs = {\n${entries.join('\n')}\n};\n`;
      }
      if (!id.startsWith(ofFeature(''))) return;
      const own = files().filter(file => ofFeature(featureOf(file) ?? '') === id);
      return own.map(file => `export { default as ${nameOf(file)} } from '/${file}';`).join('\n');
    },
    configureServer(server) {
      const refresh = (file: string) => {
        if (file.endsWith('.prefab.tsx')) remake(server, `\0${ID}`);
      };
      server.watcher.on('add', refresh).on('unlink', refresh);
    },
  };
}
