/** The icon set by name ("wrapped-gift"). It is large: it is read when the first icon is asked for. */
import { readFileSync } from 'node:fs';
import { createRequire } from 'node:module';
import { type Picture, picture } from './picture';
import { type Area, circle, drawing, ellipse, gradient, group, line, path, placed, rect, short } from './svg';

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

/** A ticket for a lesson: the colour says for which. */
const lesson = (top: string, bottom: string) =>
  group(
    'rotate(-14 16 16)',
    path(
      'M4 7h24a2 2 0 0 1 2 2v4a3 3 0 0 0 0 6v4a2 2 0 0 1-2 2H4a2 2 0 0 1-2-2v-4a3 3 0 0 0 0-6V9a2 2 0 0 1 2-2z',
      gradient([top, bottom]),
    ) +
      line('M24 9.5v13', '#fff', 1.1, 'stroke-dasharray="1.2 2.4" opacity=".8"') +
      path('M13.5 10l8 3.6-8 3.6-8-3.6z M9 16.2l4.5 2 4.5-2v3.6c-2 2-7 2-9 0z', '#fff') +
      line('M20.3 14.2v4.6', '#fff', 1.1),
  );

const LEAF =
  'M16 15.4c-1.6-1.4-4.4-3-4.4-5.4 0-1.5 1.1-2.5 2.3-2.5 1 0 1.7.6 2.1 1.3.4-.7 1.1-1.3 2.1-1.3 1.2 0 2.3 1 2.3 2.5 0 2.4-2.8 4-4.4 5.4z';

/** It brings luck, where a gold coin buys things. */
const wishCoin =
  circle(16, 16, 14, gradient(['#D8F3E3', '#4E9C78'])) +
  circle(16, 16, 11.6, gradient(['#B9D9CB', '#F6FFFA'])) +
  line('M16 16c0 3 .6 5.4 1.8 7.4', '#1F8A45', 1.6) +
  [45, 135, 225, 315]
    .map(turn => group(`rotate(${turn} 16 15.6)`, path(LEAF, gradient(['#5FD37A', '#1F9A4C']))))
    .join('');

const guestCard = group(
  'rotate(-12 16 16)',
  rect(2, 6.5, 28, 19, 3, gradient(['#8A5BE0', '#44249A'])) +
    rect(2, 20, 28, 2.2, 0, '#FFC63F') +
    path('M9 17.6l-1.6-7 4.6 3L16 8.4l4 5.2 4.6-3-1.6 7z', gradient(['#FFF0B0', '#FFB52E'])),
);

/** What the set lacks, on the same 32 units. */
export const OWN_ICONS = {
  people: man(21, 13, 0.475, '#FFD98A', '#F08A24') + man(12, 16, 0.54, '#9BE3FF', '#2C8FE0'),
  person: man(16, 14.5, 0.65, '#9BE3FF', '#2C8FE0'),
  'lesson-low': lesson('#7FDB72', '#2F9A3F'),
  'lesson-middle': lesson('#6CC4FF', '#1F74CC'),
  'lesson-high': lesson('#FFBE55', '#E8710F'),
  'wish-coin': wishCoin,
  'guest-card': guestCard,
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
