/**
 * Every picture of the game under the path that screens load, drawn when it is asked for.
 *
 * Tables and screens may name what they like as long as `canDraw` knows it. Most names are names of the icon set
 * ("wrapped-gift"): goods, skills, buttons of the home screen, banners. ".120" behind one turns its colours. Talents,
 * buildings, vehicles and companies go by their number in the tables.
 */
import { battle } from './folders/battle';
import { buildingFolders, town } from './folders/buildings';
import { common } from './folders/common';
import { events } from './folders/events';
import { type Folder, folder, ifPaintedIcon, sticker } from './folders/folder';
import { goodsFolders } from './folders/goods';
import { home } from './folders/home';
import { offers } from './folders/offers';
import { people } from './folders/people';
import { scenes } from './folders/scenes';
import { stages } from './folders/stages';
import { start } from './folders/start';
import { talent } from './folders/talent';
import { vehicleFolders } from './folders/vehicles';
import { icon } from './icons';
import { kit } from './kit';
import { MEANINGS, type Meaning } from './meanings';
import type { Picture } from './picture';

const meaningOf = (name: string) => MEANINGS[name as Meaning] ?? name;

const byMeaning = (draw: (name: string) => Picture): Folder => ({
  names: Object.keys(MEANINGS),
  draw: name => ifPaintedIcon(draw)(meaningOf(name)),
});

const screenFolders = {
  ...home,
  ...common,
  ...talent,
  ...people,
  ...goodsFolders,
  ...vehicleFolders,
  ...buildingFolders,
  ...battle,
  ...scenes,
  ...offers,
  ...events,
  ...start,
};

/** "ui" is the kit. An "icon" stands in rows and buttons, a "sticker" free on the map and on dark grounds. */
const FOLDERS: Record<string, Folder> = {
  ui: folder(kit),
  // Stands for goods that only a newer version of the game knows.
  'ui/item': folder({ 100001: () => ({ ...icon('package', 108, 0.96), alone: true }) }),
  icon: byMeaning(name => icon(name)),
  sticker: byMeaning(name => sticker(name)),
  town,
  stage: stages,
  ...Object.fromEntries(Object.entries(screenFolders).map(([name, content]) => [`myGui/${name}`, content])),
};

export function draw(path: string): Picture | null {
  const end = path.lastIndexOf('/');
  return FOLDERS[path.slice(0, end)]?.draw(path.slice(end + 1)) ?? null;
}

export const canDraw = (path: string): boolean => draw(path) !== null;

/** The pictures that are drawn whether a table names them or not. */
export const named = (): string[] =>
  Object.entries(FOLDERS).flatMap(([path, { names }]) => names.map(name => `${path}/${name}`));
