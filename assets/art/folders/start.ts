import { readFileSync } from 'node:fs';
import { label, pictureIn } from '../compose';
import { type Picture, picture } from '../picture';
import { SCENE, scenery } from '../scenery';
import { type Area, gradient, rect } from '../svg';
import { CARS, car } from '../town/cars';
import { fountain, tree } from '../town/greenery';
import { LANDMARKS } from '../town/landmarks';
import { mansion } from '../town/mansion';
import { PAIRS, shop } from '../town/shops';
import { WHITE } from './common';
import { type Folder, folder, piece } from './folder';

/** The word mark is drawn by hand. */
function logo(width: number): Picture {
  const svg = readFileSync(new URL('../logo.svg', import.meta.url), 'utf8');
  const [, , w, h] = (/viewBox="([^"]+)"/.exec(svg)?.[1] ?? '0 0 720 200').split(' ').map(Number);
  return { svg, width, height: Math.round((width * h!) / w!) };
}

const put = (x: number, y: number, scale: number, body: string) =>
  `<g transform="translate(${x} ${y}) scale(${scale})">${body}</g>`;

/** A piece of the town under a wide sky: behind the login and the loading bar. */
function town(): Picture {
  const tile = LANDMARKS.streets();
  const streets = [0, 1, 2, 3].flatMap(row =>
    [0, 1].map((column): Area => [column * 500 - 125, 890 + row * 250, 500, 250]),
  );
  return {
    ...picture(
      scenery({ sky: ['#45B6EE', '#BDEBFA'], land: '#9AD65C', far: 'city', horizon: 700 }) +
        streets.map(area => pictureIn(tile, area)).join('') +
        [40, 95, 660, 712].map((x, i) => put(x, 790 + (i % 2) * 22, 1.3, tree())).join('') +
        put(390, 870, 1, mansion(3)) +
        put(120, 1010, 0.95, shop({ colours: PAIRS[0], tier: 2, roof: 'flat', sign: 'hamburger' })) +
        put(632, 1010, 0.95, shop({ colours: PAIRS[1], tier: 2, roof: 'hip', sign: 'bouquet' })) +
        put(375, 1040, 1.05, fountain()) +
        put(250, 1100, 1, car(CARS[0]!)) +
        put(520, 1120, 1, car(CARS[1]!)) +
        rect(
          0,
          1120,
          750,
          504,
          0,
          gradient([
            ['#14533F', 0, 0],
            ['#14533F', 0.4, 0.82],
            ['#0F4436', 1, 0.94],
          ]),
        ),
      SCENE,
    ),
    resolution: 1.5,
  };
}

export const start: Record<string, Folder> = {
  loadingscene: folder({
    bg_2_1: () => logo(640),
    town,
    wx_start_game: () => label('开始游戏', piece('btn-gold'), 200, 100, 36, WHITE),
  }),
};
