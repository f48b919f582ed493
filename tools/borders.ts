/** Holds the import borders between the folders of src/. Cycles are the linter's business. */
import { readdirSync, readFileSync } from 'node:fs';
import { dirname, join, relative, resolve } from 'node:path';

const src = resolve(import.meta.dirname, '../src');
const files = (readdirSync(src, { recursive: true }) as string[]).filter(file => /\.tsx?$/.test(file));
/** Its first folder, or the first two where a feature has several. */
const folder = (file: string) => /^(?:(?:battle|\.\.)\/)?[^/]+/.exec(relative(src, file))?.[0] ?? '';

const GROUND = ['core', 'data', 'net', 'player', 'engine', 'ui'];
/** All other folders. */
const FEATURES = [...new Set(files.map(file => folder(join(src, file))))].filter(
  name => ![...GROUND, 'boot'].includes(name),
);
const MODES = FEATURES.filter(feature => /^battle\/(?!core)/.test(feature));

/** What a folder may import: values from the first list, types from both. */
const BORDERS: Record<string, [values: string[], types: string[]]> = {
  engine: [[], []],
  core: [[], []],
  data: [['core'], ['net', 'player']],
  net: [['core'], ['data', 'player']],
  player: [['core'], ['data', 'net']],
  ui: [GROUND, []],
  ...Object.fromEntries(FEATURES.map(feature => [feature, [GROUND, []]])),
  // A union fights its monsters as all battles are fought.
  ...Object.fromEntries([...MODES, 'union'].map(mode => [mode, [[...GROUND, 'battle/core'], []]])),
  boot: [[...GROUND, ...FEATURES, '../assets'], []],
};

/** At the top of a file, or when something is needed. */
const IMPORT = /(?:^(?:import|export)\s+(type\s+)?(?:[^'"]*?\sfrom\s+)?|\bimport\()['"](\.[^'"]+)['"]/gm;

function offences(file: string): string[] {
  const own = folder(file);
  const [values, types] = BORDERS[own]!;
  const found: string[] = [];
  for (const [, typeOnly, target] of readFileSync(file, 'utf8').matchAll(IMPORT)) {
    const other = folder(resolve(dirname(file), target!));
    const allowed = other === own || values.includes(other) || (typeOnly && types.includes(other));
    if (!allowed) found.push(`${relative(src, file)} must not import ${typeOnly ? 'types' : 'values'} from ${other}`);
  }
  return found;
}

/** The gallery runs the features of the server in a browser, so only what listens, serves and stores may need Node. */
const NODE = /^(GameServer|serve|protocol|store\/\w+|web\/(files|cgi|signature|turns|unkept))\.ts$/;
const server = resolve(import.meta.dirname, '../server');
const needsNode = (file: string) =>
  /^import (?!type).* from '(node:|lmdb|ws)/m.test(readFileSync(join(server, file), 'utf8'));
const wrong = (readdirSync(server, { recursive: true }) as string[])
  .filter(file => /(?<!\.test)\.ts$/.test(file) && !NODE.test(file) && needsNode(file))
  .map(file => `server/${file} must not import from Node`);

const all = files.filter(file => !/\b(test\w*|sample)\.tsx?$/.test(file)).flatMap(file => offences(join(src, file)));
for (const offence of [...wrong, ...all]) console.error(offence);
process.exitCode = wrong.length + all.length ? 1 : 0;
