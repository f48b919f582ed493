import { readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import { ROOT } from './files';

const PATH = /['"`]((?:ui|icon|sticker|town|myGui\/\w+)\/[\w.-]+)['"`]/g;
const ICON = /\bicon="([\w.-]+)"/g;
const PIECE = /\blook="([\w-]+)"/g;

/** The pictures that the code names in full. The paths that it puts together come from the tables. */
export function inSources(): string[] {
  const src = join(ROOT, 'src');
  const files = (readdirSync(src, { recursive: true }) as string[]).filter(file => /(?<!\.test)\.tsx?$/.test(file));
  const found = files.flatMap(file => {
    const text = readFileSync(join(src, file), 'utf8');
    return [
      ...[...text.matchAll(PATH)].map(([, path]) => path!),
      ...[...text.matchAll(ICON)].flatMap(([, name]) => [`icon/${name}`, `sticker/${name}`]),
      ...[...text.matchAll(PIECE)].map(([, name]) => `ui/${name}`),
    ];
  });
  return [...new Set(found)].sort();
}
