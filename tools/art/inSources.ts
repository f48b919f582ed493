/*
 * Finds the pictures that code under src and tools/gallery asks for, by matching text instead of
 * parsing it. Each TypeScript file that isn't a test yields sure names, and a .prefab.tsx file
 * also yields guesses from its quoted words. Both lists are merged without duplicates and sorted,
 * so the order in which folders are read can't change a hash made from them.
 */
import { readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import { ROOT } from './files.ts';

const PATH = /['"`]((?:ui|icon|sticker|town|stage|myGui\/\w+)\/[\w.-]*[a-zA-Z0-9])['"`]/g;
const ICON = /\bicon="([\w.-]+)"/g;
const PIECE = /\blook="([\w-]+)"/g;
const WITH_STICKERS = /\b(IconButton|Sticker|Counter)\b/;
const WORD = /['"]([a-zA-Z][\w.-]+)['"]/g;

export interface Names {
  /** Pictures that the code names in full. The paths that it puts together come from the tables. */
  named: string[];
  /** Words in layouts that may be icons: layouts have lists of them. */
  guessed: string[];
}

const all = (text: string, pattern: RegExp) => [...text.matchAll(pattern)].map(([, found]) => found!);

function namesIn(text: string, isLayout: boolean): Names {
  // One mention of a sticker component makes the whole file's icons count twice: `star` gives
  // `icon/star` and `sticker/star`.
  const folders = WITH_STICKERS.test(text) ? ['icon', 'sticker'] : ['icon'];
  const icons = (names: string[]) => names.flatMap(name => folders.map(folder => `${folder}/${name}`));
  return {
    named: [...all(text, PATH), ...icons(all(text, ICON)), ...all(text, PIECE).map(name => `ui/${name}`)],
    guessed: isLayout ? icons(all(text, WORD)) : [],
  };
}

export function inSources(): Names {
  const files = ['src', 'tools/gallery'].flatMap(folder =>
    (readdirSync(join(ROOT, folder), { recursive: true }) as string[]).map(file => join(ROOT, folder, file)),
  );
  const names = files
    .filter(file => /(?<!\.test)\.tsx?$/.test(file))
    .map(file => namesIn(readFileSync(file, 'utf8'), file.endsWith('.prefab.tsx')));
  const merged = (kind: keyof Names) => [...new Set(names.flatMap(found => found[kind]))].sort();
  return { named: merged('named'), guessed: merged('guessed') };
}
