/** People of Brassmoor, as a bust of 400 x 440. */
import { iconIn } from '../icons';
import { type Picture, picture } from '../picture';
import { type Area, circle, clipped, ellipse, gradient, group, line, path, radial, rect } from '../svg';
import { clothes, headwear } from './clothes';
import { face } from './face';
import { BACK, FRONT } from './hair';
import type { Person } from './options';
import { lit, shaded } from './tones';

const HEAD =
  'M106 152C104 88 146 58 200 58s96 30 94 94c0 34-6 58-24 78-18 20-44 32-70 32s-52-12-70-32c-18-20-24-44-24-78z';

/** The head is a little larger than the body. */
const enlarged = (body: string) => group('matrix(1.1 0 0 1.1 -20 2)', body);

const ball = (light: string, colour: string, shade: string, place: string) =>
  radial([light, [colour, 0.55], [shade, 1]], place);

function hairBehind({ hair: [back], hairColour }: Person, shine: string): string {
  const behind = path(BACK[back], gradient([shaded(hairColour, 0.08), shaded(hairColour, 0.34)]));
  return behind + (back === 'bun' ? circle(200, 28, 34, shine) : '');
}

function hairInFront({ hair: [, front], hairColour }: Person, shine: string): string {
  const highlight = front === 'slick' || front === 'crown' ? 'M128 86c18-22 44-32 72-32' : 'M122 108c10-28 36-48 74-52';
  return (
    path(FRONT[front].shape, shine) +
    line(highlight, '#fff', 9, 'opacity=".36"') +
    line(FRONT[front].strands, shaded(hairColour, 0.6), 4, 'opacity=".3"')
  );
}

/** Cheeks, and the shadow that the hair throws. They end at the edge of the face. */
const complexion = ({ hair: [, front], skin }: Person) =>
  clipped(
    path(HEAD, '#fff'),
    path(FRONT[front].shape, shaded(skin, 0.5), 'transform="translate(0 9)" opacity=".28"') +
      ellipse(132, 222, 20, 11, '#FF7F7A', 'opacity=".42"') +
      ellipse(268, 222, 20, 11, '#FF7F7A', 'opacity=".42"'),
  );

function bust(person: Person): string {
  const { skin, hairColour, sex } = person;
  const skinTone = ball(lit(skin, 0.35), skin, shaded(skin, 0.2), 'cx=".38" cy=".32" r=".8"');
  const hairTone = ball(lit(hairColour, 0.34), hairColour, shaded(hairColour, 0.3), 'cx=".32" cy=".18" r=".95"');
  const neck = path(
    'M174 250c2 24 0 38-6 50 10 26 54 26 64 0-6-12-8-26-6-50z',
    gradient([shaded(skin, 0.26), shaded(skin, 0.08)]),
  );
  const ears = ellipse(104, 186, 17, 21, skinTone) + ellipse(296, 186, 17, 21, shaded(skin, 0.1));
  const earrings = sex === 'f' ? circle(102, 214, 7, '#FFD25E') + circle(298, 214, 7, '#F2A627') : '';
  return (
    enlarged(hairBehind(person, hairTone)) +
    neck +
    clothes(person) +
    enlarged(
      ears +
        path(HEAD, skinTone) +
        complexion(person) +
        face(person) +
        hairInFront(person, hairTone) +
        earrings +
        headwear(person),
    )
  );
}

const BUST: Area = [0, -14, 400, 454];
const HEAD_ONLY: Area = [30, -6, 342, 342];

export const portrait = (person: Person, width = 300): Picture => ({
  ...picture(bust(person), BUST, { width, height: Math.round((width * BUST[3]) / BUST[2]) }),
  cut: true,
});

/** For the round corners of the kit's frame, before the sky. */
const inSky = (body: string): Picture => {
  const [x, y, side] = CLOSE;
  const sky = rect(x, y, side, side, 0, gradient(['#BDEAFC', '#84CDF0']));
  const frame = rect(x, y, side, side, side * 0.26, '#fff');
  return picture(clipped(frame, sky + body), CLOSE, { width: 100, height: 100 });
};

/** Somebody's picture from close by. */
export const headshot = (person: Person): Picture => inSky(bust(person));
export const animalHeadshot = (name: string) => inSky(iconIn(name, [75, 42, 250, 250]));
const CLOSE: Area = [41, 8, 318, 318];

/** As large as a portrait. */
export const animal = (name: string): Picture => ({
  ...picture(iconIn(name, [25, 90, 250, 250]), [0, 0, 300, 340]),
  cut: true,
});

/** Cut to the head, with all of its hair. */
export const head = (person: Person, size = 108): Picture =>
  picture(bust(person), HEAD_ONLY, { width: size, height: size });

/** A person inside another drawing, standing on the given area's lower edge. */
export const bustIn = (person: Person, x: number, y: number, width: number) =>
  group(`translate(${x} ${y}) scale(${width / BUST[2]}) translate(0 14)`, bust(person));
