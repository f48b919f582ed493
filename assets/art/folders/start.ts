import { readFileSync } from 'node:fs';
import { label, pictureIn } from '../compose';
import { icon } from '../icons';
import { type Picture, picture } from '../picture';
import { SCENE, scenery, sun, TOUR } from '../scenery';
import { type Area, gradient, group, inset, placed, rect } from '../svg';
import { CARS, car } from '../town/cars';
import { fountain, tree } from '../town/greenery';
import { LANDMARKS } from '../town/landmarks';
import { mansion } from '../town/mansion';
import { PAIRS, shop } from '../town/shops';
import { WHITE } from './common';
import { type Folder, folder, piece, series, sticker } from './folder';

/** The word mark is drawn by hand. */
function logo(width: number): Picture {
  const svg = readFileSync(new URL('../logo.svg', import.meta.url), 'utf8');
  const [, , w, h] = (/viewBox="([^"]+)"/.exec(svg)?.[1] ?? '0 0 720 200').split(' ').map(Number);
  return { svg, width, height: Math.round((width * h!) / w!) };
}

const TREES = [
  [168, 808],
  [90, 836],
  [48, 868],
  [630, 842],
  [682, 834],
] as const;

const GROVE = [
  [40, 838, 1.2],
  [150, 826, 1.1],
  [330, 842, 1.4],
  [420, 824, 1],
  [610, 846, 1.3],
  [715, 830, 1.1],
] as const;

/** What only the longest phones show, above and below. */
const MARGIN = 145;
const SKY = ['#42B4EE', '#BDEBFA'] as const;

/** A wide sky with the far town below it, streets, and the dark ground on which the scenes write. */
function view(...things: string[]): Picture {
  const tile = LANDMARKS.streets();
  const streets = [0, 1, 2, 3].flatMap(row =>
    [0, 1].map((column): Area => [column * 500 - 125, 890 + row * 250, 500, 250]),
  );
  return {
    ...picture(
      rect(0, 0, 750, MARGIN + 1, 0, SKY[0]) +
        group(
          `translate(0 ${MARGIN})`,
          scenery({ sky: SKY, land: '#9AD65C', far: 'skyline', horizon: 568, sunless: true }),
        ) +
        streets.map(area => pictureIn(tile, area)).join('') +
        things.join('') +
        rect(
          0,
          1075,
          750,
          549,
          0,
          gradient([
            ['#14533F', 0, 0],
            ['#14533F', 0.3, 0.84],
            ['#0B4440', 1, 1],
          ]),
        ),
      SCENE,
    ),
    // Nearly as large as a picture may be, and each tile of the streets ends on a whole pixel.
    resolution: 1.2,
  };
}

/** Behind the login and the loading bar. */
const town = () => ({
  ...view(
    ...TREES.map(([x, y]) => placed(x, y, 1.3, tree())),
    placed(395, 880, 1.17, mansion(3)),
    placed(134, 1055, 0.9, shop({ colours: PAIRS[0], tier: 2, roof: 'flat', sign: 'hamburger' })),
    placed(606, 1055, 0.9, shop({ colours: PAIRS[1], tier: 2, roof: 'hip', sign: 'bouquet' })),
    placed(375, 1066, 1.1, fountain()),
    placed(250, 1100, 1, car(CARS[0]!)),
    placed(520, 1122, 1, car(CARS[1]!)),
  ),
  small: true,
});

/** Where the town ends: what a wide window shows on both sides of it. */
const meadow = () => ({ ...view(...GROVE.map(([x, y, size]) => placed(x, y, size, tree()))), resolution: 1 });

/** What friends are shown in a chat: the name over one of our shops. */
function invitation(number: number): Picture {
  const view = inset([0, 0, 500, 400], '0 480 750 600', scenery(TOUR[(number * 3) % TOUR.length]!));
  const building = shop({
    colours: PAIRS[(number * 2) % PAIRS.length]!,
    tier: 3,
    roof: number % 2 ? 'hip' : 'flat',
    sign: ['pancakes', 'hamburger', 'crown', 'key'][number],
  });
  return picture(view + placed(250, 326, 0.8, building) + pictureIn(logo(300), [90, 0, 320, 135]), [0, 0, 500, 400]);
}

export const start: Record<string, Folder> = {
  WechatShare: folder(series('share_', 0, 3, invitation)),
  loadingscene: folder({
    bg_2_1: () => logo(640),
    town,
    meadow,
    sun: () => ({ ...picture(sun(), [-130, -110, 520, 520]), resolution: 0.25 }),
    notice: () => sticker('megaphone'),
    dice: () => icon('game-die', 48),
    // The button is cut at odd places: between two pixels its seams would show.
    wx_start_game: () => ({ ...label('开始游戏', piece('btn-gold'), 200, 100, 36, WHITE), resolution: 2 }),
  }),
};
