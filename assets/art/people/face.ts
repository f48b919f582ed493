import { circle, ellipse, gradient, group, line, path } from '../svg';
import { glasses } from './clothes';
import type { Person } from './options';
import { lit, shaded } from './tones';

const LASHES = '#2A1720';
const EYE_LINE = 184;

/** `side` is -1 for the left eye and 1 for the right one. */
function eye({ sex, eyes }: Person, side: -1 | 1): string {
  const x = 200 + side * 44;
  const y = EYE_LINE;
  const woman = sex === 'f';
  const wing = `M${x + side * 25} ${y - 8}l${side * 9}-8`;
  return (
    group(
      `translate(${x} ${y}) scale(${side} 1)`,
      ellipse(0, 0, 23, woman ? 27 : 25, '#fff') +
        ellipse(1, 2, 18.5, woman ? 24 : 22, gradient([LASHES, eyes])) +
        ellipse(1, 1, 9, 12, '#170C16'),
    ) +
    ellipse(x - 6, y - 9, 7.5, 8.5, '#fff') +
    circle(x + 8, y + 12, 4.2, '#fff', 'opacity=".85"') +
    line(`M${x - 25} ${y - 8}c4-24 46-26 50-2`, LASHES, woman ? 8 : 7) +
    (woman ? line(wing, LASHES, 6) : '')
  );
}

function brows({ sex, hair, hairColour }: Person): string {
  const woman = sex === 'f';
  const right = woman ? 'M266 143c-12-9-28-9-38-3' : 'M268 146c-10-11-30-12-42-5';
  const left = woman ? 'M134 143c12-9 28-9 38-3' : 'M132 146c10-11 30-12 42-5';
  return line((hair[1] === 'sweep' ? '' : left) + right, shaded(hairColour, 0.1), woman ? 6.5 : 10);
}

const mouth = () =>
  path('M176 229c14 7 34 7 48 0 1 16-10 25-24 25s-25-9-24-25z', '#9C2340') +
  path('M181 232c12 4 26 4 38 0-1 4-3 6-5 7-9 3-19 3-28 0-2-1-4-3-5-7z', '#fff') +
  path('M188 250c6-6 18-6 24 0-6 5-18 5-24 0z', '#FF7F8A');

const nose = (skin: string) => path('M194 210c4-5 9-5 12 0-2 5-10 5-12 0z', shaded(skin, 0.22), 'opacity=".6"');

const beard = (colour: string) =>
  path(
    'M109 196c0 64 32 106 91 106s91-42 91-106c-10 18-22 25-36 25-20-12-39-14-55-3-16-11-35-9-55 3-14 0-26-7-36-25z',
    gradient([lit(colour, 0.22), shaded(colour, 0.22)]),
  ) + line('M152 262c4 9 9 15 16 20M248 262c-4 9-9 15-16 20M200 268v20', shaded(colour, 0.6), 4, 'opacity=".3"');

export const face = (person: Person) =>
  (person.beard ? beard(person.hairColour) : '') +
  eye(person, -1) +
  eye(person, 1) +
  brows(person) +
  nose(person.skin) +
  mouth() +
  (person.glasses ? glasses() : '');
