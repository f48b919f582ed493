import { AREAS } from '../../../src/ui/anchors';
import { pictureIn } from '../compose';
import { icon } from '../icons';
import { personOf } from '../people/options';
import { portrait } from '../people/person';
import { type Picture, picture } from '../picture';
import { CARS, car } from '../town/cars';
import { COMFORTS, mansion, STATUES, type Stage } from '../town/mansion';
import { PAIRS, shop } from '../town/shops';
import { type Folder, folder, ifIcon, piece, series, sticker } from './folder';
import { passerBy } from './people';

/** A round button with its glyph, as one picture. */
export function round(tone: string, glyph: string): Picture {
  const button = piece(`round-${tone}`);
  return picture(pictureIn(button, [0, 0, 72, 76]) + pictureIn(piece(`i-${glyph}`), [14, 12, 44, 44]), [0, 0, 72, 76]);
}

/** The house, the pool to its right and the statue to its left: "main_3", "east_3", "west_3". */
function mansionPart(name: string): Picture | null {
  const [, part, digit] = /^mansion_(main|east|west)_([1-4])$/.exec(name) ?? [];
  const stage = Number(digit) as Stage;
  if (part === 'main') return { ...picture(mansion(stage), AREAS.mansion), later: true };
  if (part === 'west') return picture(STATUES[stage](), AREAS.statue);
  if (part === 'east') return picture(COMFORTS[stage](), AREAS.pool);
  return null;
}

/** They all drive to the left: towards us, and away from us. */
const cars = Object.fromEntries(
  CARS.flatMap((look, index) =>
    [{ mirrored: true }, { leaving: true }].map((way, facing) => [
      `car0${index + 1}_${facing + 1}`,
      () => picture(car({ ...look, ...way }), AREAS.car),
    ]),
  ),
);

const visitor = (number: number): Picture => ({
  ...portrait(passerBy(`visitor${number}`), 80),
  sticker: 3,
  later: true,
});

/** The home screen's buttons by their nodes. */
const BUTTONS = {
  shopBut: 'shopping-bags',
  activityRewardBut: 'hourglass-not-done',
  activityChargeBut: 'credit-card',
  activityRankBut: 'chequered-flag',
  freeGiftBut: 'gem-stone',
  smallGiftBut: 'red-envelope',
  serviceBut: 'reminder-ribbon',
  luckPoolBut: 'four-leaf-clover',
  openSevenBut2: 'spiral-calendar',
  festivalActBut: 'party-popper',
  threeRechargeBut: 'glowing-star',
  monthCardBut: 'admission-tickets',
  chargeRewardBut: 'money-bag',
  abroadBut: 'airplane-departure',
  welfareBut: 'wrapped-gift',
  dailyBut: 'clipboard',
  friendBut: 'people',
  bagBut: 'backpack',
  unionBut: 'classical-building',
  boxBut: 'toolbox',
  secretBooksBut: 'open-book',
  mailBut: 'envelope',
  managerBut: 'identification-card',
  signInBut: 'calendar',
  kefuBut: 'headphone',
  likeBut: 'red-heart',
  rumorBut: 'newspaper',
  vehicleBut: 'automobile',
  worldCircleBut: 'house-with-garden',
} as const;

const TAB = 84;
const TALENT = personOf(500003, 'entrepreneur', 'f');

/** The feature tabs by their nodes. */
const TABS = {
  industryBut: () =>
    picture(shop({ colours: PAIRS[0], tier: 2, roof: 'flat' }), [-142, -204, 284, 284], { width: TAB, height: TAB }),
  investBut: () => icon('chart-increasing', TAB),
  industrysBut: () => icon('handshake', TAB),
  richBut: () => icon('crown', TAB),
  consortiumBut: () => icon('crossed-swords', TAB),
  missionBut: () => icon('world-map', TAB),
  talentBut: () => picture(pictureIn(portrait(TALENT), [5, 0, 74, TAB]), [0, 0, TAB, TAB]),
};

export const home: Record<string, Folder> = {
  home: folder(
    {
      bnt_ce1: () => round('blue', 'back'),
      bnt_ce2: () => round('blue', 'menu'),
      common_icon_21: piece('red'),
      home_btn_39: () => sticker('spiral-calendar'),
      home_btn_40: () => sticker('wrapped-gift'),
      ...Object.fromEntries(Object.entries(BUTTONS).map(([node, name]) => [node, () => sticker(name)])),
      ...TABS,
      // Announces the first system that opens, larger than any button.
      talents: () => ({ ...portrait(TALENT, 150), cut: false, sticker: 6, later: true }),
      ...cars,
      ...series('p', 0, 9, visitor),
    },
    name => mansionPart(name) ?? ifIcon(known => sticker(known))(name),
  ),
};
