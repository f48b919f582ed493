import { words } from '../../assets/art/lettering';
import { type Picture, picture } from '../../assets/art/picture';
import { rect } from '../../assets/art/svg';

const SIDE = 144;

/** Stands where a picture is missing, with its name in as many lines as it takes. */
export function plate(path: string): Picture {
  const lines = path.replace(/^myGui\//, '').match(/.{1,12}/g) ?? [];
  const top = SIDE / 2 - (lines.length - 1) * 11;
  return picture(
    rect(0, 0, SIDE, SIDE, 12, '#FF2BD0') +
      rect(4, 4, SIDE - 8, SIDE - 8, 9, '#2B0A26') +
      lines.map((line, i) => words(line, SIDE / 2, top + i * 22, 18)).join(''),
    [0, 0, SIDE, SIDE],
  );
}
