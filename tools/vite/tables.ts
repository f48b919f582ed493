/*
 * A build emits each packed table as a text asset, and the virtual module maps the table's path to
 * a function that fetches it when called. In development nothing is emitted: the functions ask for
 * the path itself, and configureServer answers with the packed text.
 */
import { type Plugin, runnerImport } from 'vite';
import type { tables } from '../../assets/tables/index.ts';
import { pack } from '../tables/pack.ts';
import { answer } from './answer.ts';

const ID = 'virtual:tables';
const SOURCE = 'assets/tables/index.ts';

/** Offers `virtual:tables`: the packed tables by path ("json/CommonDataDB"), made anew for each request in development. */
export function packedTables(): Plugin {
  let developing = false;
  const packed = async () => pack((await runnerImport<{ tables: typeof tables }>(`./${SOURCE}`)).module.tables);
  return {
    name: 'tables',
    configResolved({ command }) {
      developing = command === 'serve';
    },
    resolveId: id => (id === ID ? `\0${ID}` : undefined),
    async load(id) {
      if (id !== `\0${ID}`) return;
      const urls = Object.entries(await packed()).map(([path, source]) => {
        if (developing) return [path, JSON.stringify(`/${path}`)];
        // "json/CommonDataDB" becomes an asset named from "CommonDataDB.txt".
        const file = this.emitFile({ type: 'asset', name: `${path.split('/')[1]}.txt`, source });
        // This stays outside quotes, since the bundler replaces the expression with the final
        // address, known only later.
        return [path, `import.meta.ROLLUP_FILE_URL_${file}`];
      });
      const entries = urls.map(([path, url]) => `  ${JSON.stringify(path)}: () => text(${url}),`);
      return `import { hear } from '/src/engine/pixi/early.ts';
const text = url => hear(url, answer => answer.text());
export const tables = {
${entries.join('\n')}
};
`;
    },
    configureServer(server) {
      answer(server, async (path, response) => {
        const text = path.startsWith('json/') && (await packed())[path];
        // Paths outside json/ and unknown tables both end here, reported as not answered.
        if (typeof text !== 'string') return false;
        response.setHeader('Content-Type', 'text/plain; charset=utf-8').end(text);
        return true;
      });
    },
  };
}
