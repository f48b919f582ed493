import { defineConfig } from 'vitest/config';
import { SERVER_SETTINGS, serverSettings } from './tools/settings.ts';
import { art } from './tools/vite/art.ts';
import { bridgeScripts } from './tools/vite/bridges.ts';
import { chunks } from './tools/vite/chunks.ts';
import { licences } from './tools/vite/licences.ts';
import { pages } from './tools/vite/pages.ts';
import { prefabs } from './tools/vite/prefabs.ts';
import { preloads } from './tools/vite/preloads.ts';
import { gameServer } from './tools/vite/server.ts';
import { packedTables } from './tools/vite/tables.ts';

/** The settings that pages carry. Whatever else the machine has set stays there. */
const PUBLISHED = [
  ...['LIVE', 'TEST1', 'TEST2', 'TEST3', 'TEST4', 'FALLBACK'].map(role => `VITE_HOST_${role}`),
  'VITE_MORE_HOSTS',
  'VITE_SOCKET_PASSWORD',
  'VITE_REPORT_SALT',
  'VITE_REPORT_STORE',
  'VITE_FRAME_ORIGIN',
  'VITE_PLACE_LOOKUP',
  'VITE_WORLD_PLACE_LOOKUP',
  'VITE_MINI_GAME',
  'VITE_INSTANT_GAME_VIDEO',
];

// Containers and build services hand on the quotes round a setting, and the spaces behind it.
for (const [name, value = ''] of Object.entries(process.env)) {
  if (!name.startsWith('VITE_') && !SERVER_SETTINGS.includes(name)) continue;
  process.env[name] = value.trim().replace(/^(["'])(.*)\1$/, '$2');
}

// Tests choose their own.
if (!process.env['VITEST']) Object.assign(process.env, serverSettings());

export default defineConfig({
  base: './',
  // What isn't there is missing, instead of being the game's page once more.
  appType: 'mpa',
  envPrefix: PUBLISHED,
  plugins: [art(), licences(), preloads(), pages(), bridgeScripts(), prefabs(), gameServer(), packedTables()],
  // Else it is looked for as far as the home of whoever starts the game, and a service may have none.
  css: { postcss: {} },
  build: {
    // An app on an iPhone has the browser that came with the phone's system.
    target: ['es2023', 'safari16'],
    rolldownOptions: {
      input: { main: 'index.html', channel: 'src/boot/page/channel.ts' },
      // Drawing the pictures always takes longest, and some prefabs are wanted from the beginning.
      checks: { bundlerTimings: false, ineffectiveDynamicImport: false },
      // Screens find components by the names of their classes, and deployments the first scripts by theirs.
      output: {
        keepNames: true,
        entryFileNames: '[name].js',
        codeSplitting: {
          includeDependenciesRecursively: false,
          groups: [{ name: chunks(import.meta.dirname), debugName: 'folders' }],
        },
      },
    },
  },
  server: { port: Number(process.env['PORT'] || 8080) },
  test: {
    env: { TZ: 'Asia/Shanghai' },
    setupFiles: 'tests/clock.ts',
    projects: [
      {
        extends: true,
        // A busy machine takes its time.
        test: {
          name: 'logic',
          testTimeout: 60_000,
          hookTimeout: 60_000,
          include: ['{src,server,tools,assets}/**/*.test.{ts,tsx}'],
        },
      },
      // The long roads through single features: `npm run roads`.
      { extends: true, test: { name: 'roads', include: ['tests/roads/*.test.ts'], testTimeout: 180_000, retry: 2 } },
      { extends: true, test: { name: 'browser', include: ['tests/browser/*.test.ts'], testTimeout: 180_000 } },
    ],
  },
});
