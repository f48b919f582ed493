/** Builds single pages as for production and serves them. For tests and measurements of pages that don't ship. */
import { build, preview } from 'vite';
import config from '../vite.config';

export interface Served {
  url: string;
  close(): Promise<void>;
}

export async function serveBuilt(page: string): Promise<Served> {
  const outDir = `.cache/pages/${page.replaceAll(/\W/g, '-')}`;
  const { rolldownOptions } = config.build ?? {};
  const own = { ...config, configFile: false as const, logLevel: 'warn' as const };
  await build({ ...own, build: { ...config.build, outDir, rolldownOptions: { ...rolldownOptions, input: page } } });
  const server = await preview({ ...own, build: { outDir }, preview: { port: 0 } });
  return { url: `${server.resolvedUrls?.local[0]}${page}`, close: () => server.close() };
}
