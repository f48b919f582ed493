import { circle, gradient, line, path, placed, rect } from '../svg';
import type { Dress, Person } from './options';
import { lit, shaded } from './tones';

const BODY = 'M44 440c-4-66 26-112 92-128l28-10h72l28 10c66 16 96 62 92 128z';

const folds = (cloth: string) =>
  line('M92 440c-2-34 2-52 12-70M308 440c2-34-2-52-12-70', shaded(cloth, 0.45), 4, 'opacity=".45"') +
  line('M60 396c8-36 30-58 66-70', '#fff', 5, 'opacity=".35"');

const lapels = (left: string, right: string) =>
  path('M160 300l40 92-14 48h-26l-34-92 16-8-20-12c6-14 20-24 38-28z', left) +
  path('M240 300l-40 92 14 48h26l34-92-16-8 20-12c-6-14-20-24-38-28z', right);

function labCoat({ cloth }: Person): string {
  return (
    path(BODY, gradient(['#FFFFFF', '#D9D6EE'])) +
    path('M160 300h80l-30 140h-20z', cloth) +
    path('M176 298l24 34 24-34z', lit(cloth, 0.7)) +
    lapels('#FFFFFF', '#E6E2F4') +
    path('M262 376h44v34a8 8 0 0 1-8 8h-28a8 8 0 0 1-8-8z', '#E0DCF0') +
    line('M274 380v-18', '#F0524C', 6) +
    line('M286 380v-14', '#2E93E0', 6)
  );
}

function tracksuit({ cloth }: Person): string {
  const medal = circle(200, 398, 21, '#D5760F') + circle(200, 396, 20, '#FFC63F') + circle(200, 396, 13, '#FFE493');
  return (
    path('M150 304c10 30 90 30 100 0l16 8c-8 50-124 50-132 0z', '#fff') +
    line('M200 332v108', '#fff', 7) +
    line('M76 440c-4-40 8-72 30-92M324 440c4-40-8-72-30-92', '#fff', 10) +
    folds(cloth) +
    line('M160 318c4 40 22 56 40 70 18-14 36-30 40-70', '#E8363F', 9) +
    medal
  );
}

const SPARKLES = [
  [84, 392],
  [112, 418],
  [318, 398],
  [290, 420],
  [70, 424],
  [334, 428],
] as const;

function stageDress({ cloth, sex, skin }: Person): string {
  const chest =
    sex === 'f'
      ? path('M156 300h88l-26 140h-36z', skin) + path('M160 362c24 16 56 16 80 0l-16 78h-48z', lit(cloth, 0.55))
      : path('M156 300h88l-26 140h-36z', '#2B2440') + line('M176 318c10 22 38 22 48 0', '#FFD25E', 6);
  return (
    chest +
    path('M158 298l-62 22 34 50 52 70 4-52z', lit(cloth, 0.42)) +
    path('M242 298l62 22-34 50-52 70-4-52z', lit(cloth, 0.2)) +
    folds(cloth) +
    SPARKLES.map(([x, y]) => path(`M${x} ${y - 9}l3 6 6 3-6 3-3 6-3-6-6-3 6-3z`, '#FFF3B8')).join('')
  );
}

function pearlsAndGown({ cloth, skin }: Person): string {
  const pearls = [-44, -30, -15, 0, 15, 30, 44].map(x => {
    const drop = (x * x) / 130;
    return circle(200 + x, 334 - drop, 8.5, '#FFFDF4') + circle(198 + x, 331 - drop, 3, '#fff');
  });
  return (
    path('M128 314c30 44 114 44 144 0l-8-6c-34 30-94 30-128 0z', lit(cloth, 0.5)) +
    path('M150 304c16 34 84 34 100 0z', skin) +
    folds(cloth) +
    pearls.join('')
  );
}

function epaulettesAndSash({ cloth }: Person): string {
  const buttons = [350, 384, 418].map(y => circle(186, y, 6.5, '#FFE08A') + circle(214, y, 6.5, '#FFE08A'));
  return (
    folds(cloth) +
    path('M168 298h64v26h-64z', '#FFC63F') +
    line('M200 326v114', '#FFC63F', 6) +
    buttons.join('') +
    path('M270 316l26 12-150 112h-44z', '#E8363F') +
    path('M46 372c4-28 24-48 62-56l10 16c-26 8-40 22-46 46z', '#FFC63F') +
    path('M354 372c-4-28-24-48-62-56l-10 16c26 8 40 22 46 46z', '#E79A1E') +
    line('M50 376v16M62 374v18M74 370v18M350 376v16M338 374v18M326 370v18', '#FFD873', 7)
  );
}

function suit({ cloth, sex, skin, tie }: Person): string {
  const collar =
    sex === 'f'
      ? path('M176 300l24 46 24-46z', skin) +
        line('M172 304c8 26 48 26 56 0', '#FFC63F', 4) +
        circle(200, 327, 6, '#2EC0D6')
      : path('M190 326h20l6 14-10 10 12 90h-36l12-90-10-10z', tie);
  return (
    path('M156 300h88l-36 140h-16z', '#FFFFFF') +
    path('M200 330l-34-32 12-8 22 22 22-22 12 8z', '#E6E4F6') +
    collar +
    lapels(lit(cloth, 0.16), shaded(cloth, 0.1)) +
    folds(cloth) +
    path('M268 380l34-6v8l-34 6z', '#fff', 'opacity=".9"')
  );
}

function apron({ cloth, tie }: Person): string {
  return (
    path('M160 302l40 42 40-42-12-10-28 24-28-24z', lit(cloth, 0.6)) +
    folds(cloth) +
    line('M146 306l8 60M254 306l-8 60', lit(tie, 0.35), 11) +
    path('M146 356c36 10 72 10 108 0l6 34 34 20 4 30H102l4-30 34-20z', gradient([lit(tie, 0.55), lit(tie, 0.2)])) +
    line('M164 398v18c0 10 72 10 72 0v-18z', '#fff', 5, 'opacity=".6"')
  );
}

const WEAR: Record<Dress, (person: Person) => string> = {
  scientist: labCoat,
  athlete: tracksuit,
  star: stageDress,
  noble: person => (person.sex === 'f' ? pearlsAndGown(person) : epaulettesAndSash(person)),
  entrepreneur: suit,
  trader: apron,
};

export const clothes = (person: Person) =>
  path(BODY, gradient([lit(person.cloth, 0.22), shaded(person.cloth, 0.22)], 'x2=".35" y2="1"')) +
  WEAR[person.profession](person);

const headband = (cloth: string) =>
  path('M99 122c60-32 142-32 202 0l2 26c-62-32-144-32-206 0z', '#fff') +
  path('M98 131c60-31 144-31 204 0l1 8c-62-31-144-31-206 0z', cloth);

function crown(overBun: boolean): string {
  const jewels =
    circle(0, -46, 8, '#FFE493') +
    circle(-62, -32, 6, '#FFE493') +
    circle(62, -32, 6, '#FFE493') +
    circle(0, -8, 9, '#E8363F') +
    circle(-3, -11, 3, '#fff', 'opacity=".7"');
  return placed(
    200,
    overBun ? 44 : 54,
    0.92,
    path('M-52 14l-10-44 30 20L0-44l32 34 30-20-10 44c-30-10-74-10-104 0z', '#FFC63F') +
      line('M-50 12c30-9 70-9 100 0', '#E58A1E', 7) +
      jewels,
  );
}

/** What is worn on the head. */
export function headwear({ profession, cloth, hair }: Person): string {
  if (profession === 'athlete') return headband(cloth);
  if (profession === 'noble') return crown(hair[0] === 'bun');
  return '';
}

const lens = (x: number) => rect(x, 154, 66, 62, 27, '#fff', 'fill-opacity=".16" stroke="#4A2F5E" stroke-width="7"');

export const glasses = () =>
  lens(122) + lens(212) + line('M188 180c8-6 16-6 24 0M122 178l-16-6M278 178l16-6', '#4A2F5E', 7);
