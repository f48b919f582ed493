import { dirname, resolve } from 'node:path';
import { build } from 'vite';
import { prefabs } from '../tools/vite/prefabs';

/** A module that plays the game in this process, put together as for a page: only so the game's screens are found. */
export async function inNode<Module>(path: `${string}/play`): Promise<Module> {
  const name = dirname(path);
  await build({
    configFile: false,
    logLevel: 'error',
    plugins: [prefabs()],
    build: {
      ssr: `bench/${path}.ts`,
      // Beside the folder of the assets, as the server's sources are.
      outDir: '.cache',
      emptyOutDir: false,
      target: 'es2023',
      rolldownOptions: { output: { keepNames: true, codeSplitting: false, entryFileNames: `${name}.js` } },
    },
  });
  return import(resolve(`.cache/${name}.js`));
}

/** What the client tells of its way would hide the findings. */
export async function quietly<Found>(play: () => Promise<Found>): Promise<Found> {
  const { log } = console;
  console.log = () => {};
  const found = await play();
  console.log = log;
  return found;
}
