import { readdirSync } from 'node:fs';
import { defineConfig } from 'vitest/config';
import { prefabs } from './tools/vite/prefabs.ts';
import { gameServer } from './tools/vite/server.ts';
import { packedTables } from './tools/vite/tables.ts';

/** One chunk a folder of src/, so that a feature arrives in one download. */
const folder = (file: string) => /\/src\/([^/]+)\//.exec(file)?.[1] ?? null;

export default defineConfig({
  plugins: [prefabs(), gameServer(), packedTables()],
  build: {
    target: 'es2023',
    rolldownOptions: {
      input: readdirSync('pages').map(page => `pages/${page}`),
      // Screens find components by the names of their classes.
      output: { keepNames: true, codeSplitting: { groups: [{ name: folder, debugName: 'folders' }] } },
    },
  },
  server: { port: 8080 },
  test: {
    env: { TZ: 'Asia/Shanghai' },
    projects: [
      { extends: true, test: { name: 'logic', include: ['{src,server,tools,assets}/**/*.test.{ts,tsx}'] } },
      { extends: true, test: { name: 'browser', include: ['tests/browser/*.test.ts'], testTimeout: 30_000 } },
    ],
  },
});
