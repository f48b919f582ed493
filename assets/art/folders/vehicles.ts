import { GARAGE } from '../../tables/vehicles';
import { icon, iconIn } from '../icons';
import { type Picture, picture } from '../picture';
import { ellipse, radial } from '../svg';
import { type Folder, folder, ifPaintedIcon } from './folder';

const SIZE = 240;

const plain = ifPaintedIcon(name => ({ ...icon(name, SIZE), sticker: 5 }));

/** The second look of a much loved car: polished, with sparkles, on a golden light. */
const polished = ifPaintedIcon(name => {
  const light = radial([
    ['#FFE27A', 0, 0.9],
    ['#FFB93A', 0.55, 0.5],
    ['#FFB93A', 1, 0],
  ]);
  return picture(
    ellipse(140, 150, 140, 130, light) +
      iconIn(name, [20, 24, SIZE, SIZE]) +
      iconIn('sparkles', [0, 0, 84, 84]) +
      iconIn('sparkles', [214, 190, 60, 60]),
    [0, 0, 280, 280],
  );
});

const looks = new Map(GARAGE.map(({ id, look }) => [`${id}`, look]));

/** By its number; "_1" is the second look. */
function vehicle(name: string): Picture | null {
  const [, id = '', second] = /^(\d+)(_1)?$/.exec(name) ?? [];
  const look = looks.get(id) ?? '';
  return second ? polished(look) : plain(look);
}

export const vehicleFolders: Record<string, Folder> = { singleVehicle: folder({}, vehicle) };
