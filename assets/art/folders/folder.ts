import { icon, isIcon } from '../icons';
import { kit } from '../kit';
import type { Picture } from '../picture';

/** The pictures of one folder that screens load from. */
export interface Folder {
  /** Those that code asks for by name. What the tables name comes on top, drawn by rule. */
  names: readonly string[];
  draw(name: string): Picture | null;
}

type Recipe = Picture | (() => Picture);

/** Named pictures, and a rule for all other names. */
export function folder(pictures: Record<string, Recipe>, rule: (name: string) => Picture | null = () => null): Folder {
  return {
    names: Object.keys(pictures),
    draw(name) {
      const recipe = Object.hasOwn(pictures, name) ? pictures[name] : undefined;
      if (!recipe) return rule(name);
      return typeof recipe === 'function' ? recipe() : recipe;
    },
  };
}

/** Pictures under running names: `series('vip_', 0, 10, tier => ...)`. */
export const series = (prefix: string, first: number, last: number, draw: (number: number) => Picture) =>
  Object.fromEntries(
    Array.from({ length: last - first + 1 }, (_, i) => [`${prefix}${first + i}`, () => draw(first + i)]),
  );

/** A piece of the kit under another name. */
export function piece(name: string): Picture {
  const found = kit[name];
  if (!found) throw new Error(`The kit has no "${name}"`);
  return found;
}

/** An icon for the map and other busy grounds: 76 wide, 100 with its outline. */
export const sticker = (name: string, size = 76): Picture => ({ ...icon(name, size), sticker: 4 });

/** Draws the names that the icon set knows. */
export const ifIcon = (draw: (name: string) => Picture) => (name: string) => (isIcon(name) ? draw(name) : null);

/** Draws any name: tables and the server may make them up. */
export const anyName = (draw: (name: string) => Picture) => (name: string) =>
  /^[\w-]+$/.test(name) ? draw(name) : null;

/** "drums.90" is the icon "drums" with its colours turned by 90 degrees. */
export const ifPaintedIcon = (draw: (name: string) => Picture) => (name: string) => {
  const [, plain = name, hue] = /^(.+)\.(\d+)$/.exec(name) ?? [];
  if (!isIcon(plain)) return null;
  return hue ? { ...draw(plain), hue: Number(hue) } : draw(plain);
};
