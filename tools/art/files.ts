/** Finished files in .cache/art. Their names carry a hash of what they were made from, so nothing is made twice. */
import { createHash } from 'node:crypto';
import { existsSync, mkdirSync, readdirSync, readFileSync, renameSync, rmSync, statSync, writeFileSync } from 'node:fs';
import { dirname, join } from 'node:path';
import type { AtlasFile, PictureFile, SoundFile } from 'virtual:art';

export const ROOT = join(import.meta.dirname, '../..');
export const OUT = join(ROOT, '.cache/art');
const MANIFEST = join(OUT, 'manifest.json');

/** The urls in it are file names in .cache/art. */
export interface Manifest {
  /** Hash of everything that the files were made from. */
  inputs: string;
  atlases: Record<string, AtlasFile>;
  pictures: Record<string, PictureFile>;
  sounds: Record<string, SoundFile>;
  /** Wanted, but drawn by nobody: development shows plates in their places. */
  missing: string[];
}

export function hash(...parts: (string | Buffer)[]): string {
  const sum = createHash('sha1');
  for (const part of parts) sum.update(part);
  return sum.digest('hex').slice(0, 8);
}

export const readManifest = (): Manifest | null =>
  existsSync(MANIFEST) ? (JSON.parse(readFileSync(MANIFEST, 'utf8')) as Manifest) : null;

const files = (folder: string) =>
  readdirSync(folder, { recursive: true, withFileTypes: true })
    .filter(entry => entry.isFile())
    .map(entry => join(entry.parentPath, entry.name));

/** Whole or not at all: what a full disk has cut off would count as made for ever. */
function write(file: string, content: string | Buffer): void {
  const draft = join(OUT, `${process.pid}.draft`);
  writeFileSync(draft, content);
  renameSync(draft, file);
}

/** Milliseconds. What is younger may be for somebody else who still draws: a build beside a running game, for example. */
const YOUNG = 3_600_000;

/** Keeps the manifest and throws away what it no longer names. */
export function finish(manifest: Manifest): void {
  const used = new Set([MANIFEST, ...filesOf(manifest).map(file => join(OUT, file))]);
  mkdirSync(OUT, { recursive: true });
  write(MANIFEST, JSON.stringify(manifest));
  for (const file of files(OUT)) {
    // He may have finished his draft meanwhile.
    const made = statSync(file, { throwIfNoEntry: false })?.mtimeMs ?? 0;
    if (!used.has(file) && made + YOUNG < Date.now()) rmSync(file, { force: true });
  }
}

export const filesOf = ({ atlases, pictures, sounds }: Manifest): string[] => [
  ...new Set([
    ...Object.values(atlases).flatMap(({ url, list, small }) => [url, list, ...(small ? [small.url, small.list] : [])]),
    ...Object.values(pictures).flatMap(({ url, small }) => (small ? [url, small.url] : url)),
    ...Object.values(sounds).map(({ url }) => url),
  ]),
];

/** Gives the names of the files with these endings, and makes them unless the same ones are there. */
export async function once(
  path: string,
  key: string,
  endings: string[],
  make: () => Promise<Buffer[]>,
): Promise<string[]> {
  const names = endings.map(ending => `${path}.${key}.${ending}`);
  if (names.every(name => existsSync(join(OUT, name)))) return names;
  mkdirSync(dirname(join(OUT, path)), { recursive: true });
  for (const [i, content] of (await make()).entries()) write(join(OUT, names[i]!), content);
  return names;
}

const read = (source: string) =>
  (source.endsWith('.json') ? [join(ROOT, source)] : files(join(ROOT, source)).sort()).flatMap(path => [
    path.slice(ROOT.length),
    readFileSync(path),
  ]);

/** Changes when a file in one of these folders does. */
export const hashOf = (...sources: string[]) => hash(...sources.flatMap(read));

/** Changes when a drawing, a sound, a table, a tool or a name that screens ask for does. */
export const inputsHash = (namesInSources: object) =>
  hash(
    hashOf('assets/art', 'assets/sounds', 'assets/tables', 'tools/art', 'src/ui/tokens.json', 'package-lock.json'),
    JSON.stringify(namesInSources),
  );
