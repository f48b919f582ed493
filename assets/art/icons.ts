/** The icon set by name ("wrapped-gift"). It is large: it is read when the first icon is asked for. */
import { readFileSync } from 'node:fs';
import { createRequire } from 'node:module';
import { type Picture, picture } from './picture';
import { type Area, circle, drawing, ellipse, gradient, path, placed, short } from './svg';

interface IconSet {
  icons: Record<string, { body: string }>;
  aliases?: Record<string, { parent: string }>;
}

const man = (x: number, y: number, scale: number, top: string, bottom: string) => {
  const paint = gradient([top, bottom]);
  return placed(
    x,
    y,
    scale,
    path('M-18 30c0-17 7-24 18-24s18 7 18 24c-8 6-28 6-36 0z', paint) +
      circle(0, -8, 12.5, paint) +
      ellipse(-4, -13, 5, 3.4, '#fff', 'opacity=".55"'),
  );
};

/** What the set lacks, on the same 32 units. */
export const OWN_ICONS = {
  people: man(21, 13, 0.475, '#FFD98A', '#F08A24') + man(12, 16, 0.54, '#9BE3FF', '#2C8FE0'),
  person: man(16, 14.5, 0.65, '#9BE3FF', '#2C8FE0'),
};

let set: IconSet | null = null;

function body(name: string): string | null {
  if (name in OWN_ICONS) return OWN_ICONS[name as keyof typeof OWN_ICONS];
  set ??= JSON.parse(
    readFileSync(createRequire(import.meta.url).resolve('@iconify-json/fluent-emoji/icons.json'), 'utf8'),
  ) as IconSet;
  return (set.icons[name] ?? set.icons[set.aliases?.[name]?.parent ?? ''])?.body ?? null;
}

export const isIcon = (name: string) => body(name) !== null;

/** The icon's own file, for the one who draws it. */
export function iconFile(name: string, size: number): string {
  const found = body(name);
  if (!found) throw new Error(`The icon set has no "${name}"`);
  return drawing(found, [0, 0, 32, 32], { width: size, height: size });
}

/**
 * A place for an icon, so many pixels wide. Icons are full of filters, which are slow in large drawings, so the build
 * draws each of them alone and puts it in here.
 */
const slot = (name: string, [x, y, width, height]: Area, pixels: number) =>
  `<image x="${short(x)}" y="${short(y)}" width="${short(width)}" height="${short(height)}" href="icon:${name}:${Math.round(pixels)}"/>`;

export const ICON_SLOT = /icon:([\w-]+):(\d+)/g;

/** An icon as a part of another drawing, sharp enough for one that is shown a little larger. */
export const iconIn = (name: string, area: Area) => slot(name, area, area[2] * 2.4);

/** An icon in the middle of a square, `share` of its side wide. */
export function icon(name: string, size = 76, share = 1, resolution = 2): Picture {
  const side = Math.round(size * share);
  const rim = Math.round((size - side) / 2);
  return picture(slot(name, [rim, rim, side, side], side * resolution), [0, 0, size, size]);
}
