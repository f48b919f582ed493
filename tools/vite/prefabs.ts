import { readdirSync, readFileSync } from 'node:fs';
import type { Plugin } from 'vite';
import { remake } from './remake.ts';

const ID = 'virtual:prefabs';

/**
 * Offers `virtual:prefabs`: the path that each *.prefab.tsx names, mapped to the import of its file. Those of the gallery
 * exist in development and in the build of the gallery.
 */
export function prefabs(): Plugin {
  let folders = ['src', 'tools/gallery'];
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
  return {
    name: 'prefabs',
    configResolved({ command, mode }) {
      if (command === 'build' && mode !== 'gallery') folders = ['src'];
    },
    resolveId: id => (id === ID ? `\0${ID}` : undefined),
    load(id) {
      if (id !== `\0${ID}`) return;
      const entries = files().map(file => `  ${JSON.stringify(path(file))}: () => import('/${file}'),`);
      return `export const prefabs = {\n${entries.join('\n')}\n};\n`;
    },
    configureServer(server) {
      const refresh = (file: string) => {
        if (file.endsWith('.prefab.tsx')) remake(server, `\0${ID}`);
      };
      server.watcher.on('add', refresh).on('unlink', refresh);
    },
  };
}
