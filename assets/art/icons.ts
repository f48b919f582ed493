/** The icon set by name ("wrapped-gift"). It is large: it is read when the first icon is asked for. */
import { readFileSync } from 'node:fs';
import { createRequire } from 'node:module';
import type { Picture } from './picture';
import { type Area, drawing, inset } from './svg';

interface IconSet {
  icons: Record<string, { body: string }>;
  aliases?: Record<string, { parent: string }>;
}

let set: IconSet | null = null;

function body(name: string): string | null {
  set ??= JSON.parse(
    readFileSync(createRequire(import.meta.url).resolve('@iconify-json/fluent-emoji/icons.json'), 'utf8'),
  ) as IconSet;
  return (set.icons[name] ?? set.icons[set.aliases?.[name]?.parent ?? ''])?.body ?? null;
}

export const isIcon = (name: string) => body(name) !== null;

function known(name: string): string {
  const found = body(name);
  if (!found) throw new Error(`The icon set has no "${name}"`);
  return found;
}

/** An icon as a part of another drawing. */
export const iconIn = (name: string, area: Area) => inset(area, '0 0 32 32', known(name));

/** An icon in the middle of a square, `share` of its side wide. */
export function icon(name: string, size = 76, share = 1): Picture {
  const rim = (16 / share) * (1 - share);
  const area: Area = [-rim, -rim, 32 / share, 32 / share];
  return { svg: drawing(known(name), area, { width: size, height: size }), width: size, height: size };
}
