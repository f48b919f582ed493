import type { HtmlTagDescriptor, IndexHtmlTransformContext, Plugin } from 'vite';
import { begin, SMALL, tell } from '../../src/engine/pixi/early.ts';
import { readManifest } from '../art/files.ts';
import { nameIn, ofFeature } from './prefabs.ts';

/** The letters, and the names that the login proposes. */
const FILES: [name: RegExp, as: string][] = [
  [/\.woff2$/, 'font'],
  [/\/NameDataDB-.*\.txt$/, 'fetch'],
];
/** What runs before somebody can log in. */
const LOGIN = ['/src/boot/start.ts', ofFeature('first'), 'virtual:prefabs'];
/** What leads into the town: the features, the schema of the messages, and the screens that a newcomer meets there. */
const TOWN = [
  '/src/boot/feature.ts',
  '/assets/protobuf/SorrelMsg.proto?raw',
  ...['login', 'home', 'business', 'career', 'ui'].map(ofFeature),
];
const BACKGROUND = 'myGui/loadingscene/town';

/** Marks what is fetched ahead, for pages that can't know yet whether they want it. */
export const AHEAD = 'data-ahead';

const link = (rel: string, file: string, attrs: Record<string, string> = {}): HtmlTagDescriptor => ({
  tag: 'link',
  attrs: { [AHEAD]: '', rel, ...attrs, crossorigin: '', href: `./${file}` },
  injectTo: 'head',
});

/** Names in the page what the first scripts would ask for one after the other, and to them what follows. */
export const preloads = (): Plugin => ({
  name: 'preloads',
  transformIndexHtml: {
    order: 'post',
    handler(html, { bundle }) {
      if (!bundle) return;
      const scripts = scriptsOf(bundle, LOGIN);
      const files = Object.keys(bundle).flatMap(file =>
        FILES.filter(([name]) => name.test(file)).map(([, as]) => link('preload', file, { as })),
      );
      return [
        { tag: 'script', attrs: { [AHEAD]: '' }, children: begin(pictures()), injectTo: 'body' },
        ...[...scripts].filter(file => !html.includes(file)).map(file => link('modulepreload', file)),
        ...files,
      ];
    },
  },
  generateBundle(_, bundle) {
    const first = scriptsOf(bundle, ['/index.html', ...LOGIN]);
    const after = (modules: string[]) => [...scriptsOf(bundle, modules)].filter(file => !first.has(file));
    const further: Record<string, string[]> = { town: after(TOWN) };
    for (const part of Object.values(bundle)) {
      const module = part.type === 'chunk' && part.facadeModuleId;
      const name = module && nameIn(module);
      if (name) further[name] = after([module]);
    }
    // A page may run the main script of another host, which knows its own files.
    for (const part of Object.values(bundle)) {
      if (part.type === 'chunk' && part.facadeModuleId?.endsWith('/index.html')) part.code = tell(further) + part.code;
    }
  },
});

type Bundle = NonNullable<IndexHtmlTransformContext['bundle']>;

/** The files of these modules, with all that they import. */
function scriptsOf(bundle: Bundle, modules: readonly string[]): Set<string> {
  const parts = Object.values(bundle).filter(
    part => part.type === 'chunk' && modules.some(name => part.facadeModuleId?.endsWith(name)),
  );
  const scripts = new Set(parts.map(({ fileName }) => fileName));
  // It grows while it is walked.
  for (const file of scripts) {
    const part = bundle[file];
    if (part?.type === 'chunk') for (const other of part.imports) scripts.add(other);
  }
  return scripts;
}

/** A script's list of their addresses, for the page's own window. */
function pictures(): string {
  const { atlases, pictures } = readManifest()!;
  const files = [pictures[BACKGROUND]!, atlases['first']!];
  const urls = (of: (typeof files)[number][]) => JSON.stringify(of.map(({ url }) => `art/${url}`));
  return `(matchMedia('${SMALL}').matches ? ${urls(files.map(file => file.small ?? file))} : ${urls(files)})`;
}
