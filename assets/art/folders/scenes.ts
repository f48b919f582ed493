import { pictureIn } from '../compose';
import { icon } from '../icons';
import { type Picture, picture } from '../picture';
import { backdrop, SCENE, type Scene, scenery, TOUR } from '../scenery';
import { type Area, ellipse, gradient, line, type Point, path, rect, short } from '../svg';
import { LANDMARKS } from '../town/landmarks';
import { anyName, type Folder, folder, piece, series } from './folder';
import { seedOf } from './people';

/** "chapter_3", "check_bg_00007": the tour's places in turn. Other names get a steady one. */
const placeOf = (name: string): Scene => {
  const number = Number(/\d+$/.exec(name)?.[0] ?? seedOf(name));
  return TOUR[(number + TOUR.length - 1) % TOUR.length]!;
};

/** Battles happen close to the ground. */
const arena = (name: string) => backdrop({ ...placeOf(name), horizon: 900 });

/** Where the six stages of a chapter stand, from the middle of the map, y upwards. The screen has the same points. */
const ROADS: readonly (readonly Point[])[] = [
  [
    [-220, 204],
    [-19, 259],
    [153, 164],
    [178, -44],
    [-30, -170],
    [-215, -117],
  ],
  [
    [-291, -214],
    [-116, -93],
    [58, -164],
    [196, -30],
    [253, 160],
    [95, 303],
  ],
  [
    [242, 306],
    [26, 225],
    [-178, 120],
    [-168, -102],
    [26, -209],
    [247, -117],
  ],
];

/** A smooth way through all points. */
function curve(points: readonly Point[]): string {
  const at = (i: number) => points[Math.max(0, Math.min(points.length - 1, i))]!;
  const bend = (i: number, side: 1 | -1): Point => [
    at(i)[0] + (side * (at(i + 1)[0] - at(i - 1)[0])) / 6,
    at(i)[1] + (side * (at(i + 1)[1] - at(i - 1)[1])) / 6,
  ];
  const text = ([x, y]: Point) => `${short(x)} ${short(y)}`;
  return points
    .map((point, i) => (i ? `C${text(bend(i - 1, 1))} ${text(bend(i, -1))} ${text(point)}` : `M${text(point)}`))
    .join('');
}

function road(number: number): Picture {
  const way = curve(ROADS[number - 1]!.map(([x, y]): Point => [375 + x, 375 - y]));
  return picture(
    line(way, '#27406B', 62, 'opacity=".2" transform="translate(0 8)"') +
      line(way, '#FBF6E8', 62) +
      line(way, '#B3B7D3', 50) +
      line(way, '#FFFFFF', 4, 'stroke-dasharray="16 22" opacity=".8"'),
    [0, 0, 750, 750],
  );
}

/** The map of the rich area: streets from above, by day and for the last pages at dusk. */
function quarter(tint: string, opacity: number): Picture {
  const tile = LANDMARKS.streets();
  const tiles = [0, 1, 2, 3, 4, 5].flatMap(row =>
    [0, 1].map((column): Area => [column * 500 - 140, row * 250 - 60, 500, 250]),
  );
  return {
    ...picture(
      tiles.map(area => pictureIn(tile, area)).join('') + rect(0, 0, 720, 1262, 0, tint, `opacity="${opacity}"`),
      [0, 0, 720, 1262],
    ),
    resolution: 1,
  };
}

/** A stand at the car show: a hall with spotlights. */
function station(name: string): Picture {
  const place = placeOf(name);
  return {
    ...picture(
      scenery({ ...place, plant: undefined, horizon: 640 }) +
        path('M0 980L150 900H600L750 980V1624H0z', gradient(['#FFF6E2', '#E3CB9B'])) +
        path('M0 0h120l260 940h-200z', '#FFFFFF', 'opacity=".16"') +
        path('M750 0h-120l-260 940h200z', '#FFFFFF', 'opacity=".16"'),
      SCENE,
    ),
    resolution: 1,
  };
}

/** A small framed view for lists. */
const view = (name: string): Picture =>
  picture(scenery(placeOf(name)), [0, 600, 750, (750 * 200) / 640], { width: 640, height: 200 });

export const scenes: Record<string, Folder> = {
  singleCrackBg: folder(
    {
      ...series('check_road_0', 1, 3, road),
      check_bg_00000: () => arena('boss_8'),
      talent_img_03: () => quarter('#FFFFFF', 0),
      talent_img_04: () => quarter('#5A3F9E', 0.34),
    },
    anyName(arena),
  ),
  singleCar: folder({}, anyName(station)),
  singleGroup: folder({}, anyName(view)),
  news: folder({}, anyName(arena)),
  check: folder({
    check_btn_01: piece('round-gold'),
    check_btn_02: () => icon('ogre', 84),
    check_btn_03: piece('round-grey'),
    check_icon_05: piece('tick'),
    check_fontImg_01: () => icon('crossed-swords', 44),
    img_dizuo: () => pedestal('#FFE08A', '#E58A1E'),
    img_dizuo_g: () => pedestal('#DCD7CE', '#9C958A'),
  }),
};

const pedestal = (top: string, side: string): Picture =>
  picture(
    ellipse(60, 34, 58, 22, side) + ellipse(60, 24, 58, 22, top) + ellipse(60, 24, 44, 15, '#fff', 'opacity=".4"'),
    [0, 0, 120, 58],
  );
