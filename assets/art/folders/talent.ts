import { label, stretched } from '../compose';
import { iconIn } from '../icons';
import { title } from '../lettering';
import { type Picture, picture } from '../picture';
import { circle, gradient, group, line } from '../svg';
import { TITLES } from '../titles';
import { emptyHead, GOLD, WHITE } from './common';
import { type Folder, folder, piece, series } from './folder';

/** Athlete, star, entrepreneur, noble, scientist: their pictures are numbered in an order of their own. */
const PROFESSIONS = { 19: 'basketball', 21: 'microphone', 22: 'briefcase', 18: 'crown', 20: 'test-tube' };

const onRound = (name: string): Picture =>
  picture(
    circle(32, 32, 31, '#A9560F') +
      circle(32, 32, 28, gradient(['#FFFDF7', '#FFE9BF'])) +
      iconIn(name, [12, 12, 40, 40]),
    [0, 0, 64, 64],
  );

const professions = Object.fromEntries(
  Object.entries(PROFESSIONS).map(([number, name]) => [`icon_talent_${number}`, () => onRound(name)]),
);

const qualityTitle = (quality: number) => TITLES.quality[quality - 1]!;

const unknownSeat = (): Picture =>
  picture(stretched(piece('well'), [0, 0, 108, 108]) + iconIn('red-question-mark', [32, 32, 44, 44]), [0, 0, 108, 108]);

const ARROW = 'M40 66V18M18 40l22-24 22 24';

const arrow = (tone: string, turn: number) =>
  picture(group(`rotate(${turn} 40 40)`, line(ARROW, '#fff', 20) + line(ARROW, tone, 11)), [0, 0, 80, 80]);

export const talent: Record<string, Folder> = {
  talent: folder({
    ...professions,
    ...series('talent_other_0', 1, 5, quality =>
      label(qualityTitle(quality), piece(`plate-${quality}`), 128, 40, 23, WHITE),
    ),
    ...series('talent_title_0', 1, 5, quality => title(qualityTitle(quality), 60, GOLD)),
    talent_icon_02: emptyHead,
    talent_icon_04: unknownSeat,
    common_other_19: () => arrow('#4DB83A', 0),
    common_other_20: () => arrow('#E8363F', 180),
  }),
};
