import { createServer, createServerModuleRunner } from 'vite';
import { prefabs } from '../tools/vite/prefabs';

/** Screens are found as the build finds them, so the game is loaded as the build would. */
export default async function month() {
  const vite = await createServer({
    configFile: false,
    appType: 'custom',
    logLevel: 'warn',
    plugins: [prefabs()],
    optimizeDeps: { noDiscovery: true },
    server: { middlewareMode: true, hmr: false, ws: false, watch: null },
  });
  const runner = createServerModuleRunner(vite.environments.ssr, { hmr: false });
  const { playMonth }: typeof import('./month/play') = await runner.import('/bench/month/play.ts');
  const began = performance.now();
  const { refused, unanswered, errors, differences } = (await playMonth()).found;
  const seconds = Math.round((performance.now() - began) / 100) / 10;
  await vite.close();
  const none = (what: string, found: readonly string[]) => {
    for (const one of new Set(found)) console.error(`${what}: ${one}`);
    return { name: `month-${what}`, value: found.length, unit: what, limit: 0, holds: found.length === 0 };
  };
  return [
    none('refused', refused),
    none('unanswered', unanswered),
    none('errors', errors),
    none('differences', differences),
    { name: 'month', value: seconds, unit: 's', limit: 40, holds: seconds <= 40 },
  ];
}
