/** Builds a single page as for production and serves it, compressed. For pages that don't ship. */
import { build, loadEnv } from 'vite';
import { type Served, serve } from '../server/serve';
import config from '../vite.config';

export async function serveBuilt(page: string, script?: string): Promise<Served & { url: string }> {
  const input = script ? [page, script] : page;
  const outDir = `.cache/pages/${`${input}`.replaceAll(/\W/g, '-')}`;
  const { rolldownOptions } = config.build ?? {};
  await build({
    ...config,
    configFile: false,
    logLevel: 'warn',
    build: { ...config.build, outDir, rolldownOptions: { ...rolldownOptions, input } },
  });
  const { VITE_SOCKET_PASSWORD: socketPassword } = loadEnv('production', '.');
  const served = await serve({ dist: outDir, socketPassword });
  return { ...served, url: `http://localhost:${served.port}/${page}` };
}
