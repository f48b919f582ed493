/** What the members of a union fight in its caves: ten troubles of business, each known by its outline. */
import { type Picture, picture } from '../picture';
import { type Area, circle, clipped, ellipse, gradient, group, line, mix, path, radial, rect, short } from '../svg';
import { brow, dark, eye, feet, fist, gleam, grin, held, limb, scowl, skin } from './body';

/** They stand on the origin. */
const AREA: Area = [-250, -470, 500, 490];

/** Owes everybody: his pockets hang out, the bill is behind his back. */
function debtor(): string {
  const hue = '#8A6CF0';
  const pocket = (side: number) =>
    path(
      `M${side * 88}-96l${side * 44} 6q${side * 14} 44 ${side * -10} 58-${side * 34} 4-${side * 42}-16z`,
      '#FFFDF4',
    ) + line(`M${side * 98}-84l${side * 20} 40M${side * 114}-84l${side * 4} 34`, '#CFC3EC', 4);
  return (
    limb('M126-190Q206-230 190-310', hue, 46) +
    held('receipt', 186, -352, 118, 14) +
    fist(190, -306, 30, hue) +
    feet(72, hue) +
    path(
      'M0-338C94-338 132-276 138-204 196-166 200-46 152-10Q80 12 0 12T-152-10C-200-46-196-166-138-204-132-276-94-338 0-338z',
      skin(hue),
    ) +
    ellipse(4, -84, 106, 78, '#C9B8FF', 'opacity=".5"') +
    gleam(-82, -284, 32, 15, -42) +
    pocket(-1) +
    pocket(1) +
    limb('M-142-176Q-214-130-168-84', hue, 44) +
    fist(-160, -82, 28, hue) +
    eye(-46, -248, 33, '#E58A1E', 0.26) +
    eye(44, -250, 29, '#E58A1E', 0.26) +
    brow(-48, -292, 30, 9, '#4A2F9E') +
    brow(46, -292, 27, -9, '#4A2F9E') +
    grin(0, -196, 78, 58) +
    held('crown', -14, -378, 142, -10)
  );
}

/** A mountain of copies, with glasses that almost bear the right name. */
function copycat(): string {
  const hue = '#C98A5A';
  const slope = 'M-196 8L-168-116-118-186-102-284-44-372Q-6-424 34-380L88-296 112-206 168-130 200 8Q0 34-196 8z';
  const glass = (x: number) =>
    rect(x - 50, -292, 100, 68, 24, gradient(['#FFE08A', '#D5760F'])) +
    rect(x - 43, -285, 86, 54, 19, gradient(['#2C2350', '#7A4FA8'])) +
    path(`M${x - 24}-234l26-48h20l-26 48z`, '#FFFFFF', 'opacity=".35"');
  return (
    path(slope, skin(hue), `stroke="${dark(hue, 0.25)}" stroke-width="6" stroke-linejoin="round"`) +
    clipped(
      path(slope, '#fff'),
      path('M34-400L88-296 30-190 96-90 60 40H240V-400z', dark(hue, 0.3), 'opacity=".38"') +
        path('M-196 8L-168-116-118-186-82-110-120-20z', '#FFFFFF', 'opacity=".24"') +
        path('M-120-440H110V-318L76-338 52-302 18-336-12-296-46-334-80-300-120-330z', '#FFFFFF') +
        path('M20-440H130V-316L76-338 52-302 34-322z', '#D6E4FA'),
    ) +
    limb('M126-150Q206-160 196-96', hue, 48) +
    held('handbag', 192, -36, 112, 6) +
    fist(196, -92, 28, hue) +
    limb('M-158-150Q-226-180-196-244', hue, 48) +
    fist(-196, -244, 30, hue) +
    held('thumbs-up', -194, -274, 84, -12) +
    glass(-54) +
    glass(56) +
    line('M-8-264h14', '#E58A1E', 10) +
    grin(2, -204, 72, 48) +
    line('M-92-132Q0-34 96-132', '#A9560F', 17) +
    line('M-92-134Q0-36 96-134', '#FFD04A', 11, 'stroke-dasharray="1 16"') +
    circle(0, -66, 38, '#A9560F') +
    circle(0, -69, 36, gradient(['#FFF0A8', '#F2A627'])) +
    held('money-mouth-face', 0, -69, 52)
  );
}

/** Has an arm for everything in town. */
function monopolist(): string {
  const hue = '#F0629A';
  const arms: [d: string, x: number, y: number, thing: string][] = [
    ['M-60-150Q-170-140-190-236Q-196-290-164-306', -176, -330, 'department-store'],
    ['M60-150Q170-140 194-236Q200-290 168-306', 182, -330, 'money-bag'],
    ['M-70-110Q-190-84-206-16', -198, -44, 'key'],
    ['M70-110Q190-84 206-16', 198, -44, 'house'],
  ];
  const suckers = (side: number) =>
    [0, 1, 2].map(i => circle(side * (112 + i * 30), -112 + i * 22 + i * i * 5, 8 - i, '#FFD3E4')).join('');
  return (
    arms.map(([d]) => limb(d, hue, 40)).join('') +
    suckers(-1) +
    suckers(1) +
    arms.map(([, x, y, thing]) => held(thing, x, y, 98)).join('') +
    limb('M-40-90Q-90-20-128 0', hue, 46) +
    limb('M40-90Q90-20 128 0', hue, 46) +
    limb('M-12-90Q-40-20-44 0M14-90Q40-20 46 0', hue, 46) +
    path(
      'M0-392C88-392 128-330 122-262 116-200 96-176 92-110Q0-62-92-110C-96-176-116-200-122-262-128-330-88-392 0-392z',
      skin(hue),
    ) +
    gleam(-74, -336, 30, 15, -44) +
    eye(-46, -262, 31, '#7C4BD0', 0.2) +
    eye(46, -262, 31, '#7C4BD0', 0.2) +
    path('M-82-266q36-46 74-6-36-16-74 6zM82-266q-36-46-74-6 36-16 74 6z', '#8E2F8A') +
    line('M-80-268l-18-12M-74-282l-14-16M80-268l18-12M74-282l14-16', '#4B1230', 7) +
    path('M-32-196q16-16 32-5 16-11 32 5-12 30-32 30t-32-30z', gradient(['#FF4A5E', '#B3173A'])) +
    line('M-32-196q32 10 64 0', '#7A1030', 4) +
    circle(50, -214, 5, '#7A1030') +
    Array.from({ length: 9 }, (_, i) => {
      const x = (i - 4) * 21;
      return circle(
        x,
        -104 - (x * x) / 260,
        13,
        radial(['#FFFFFF', ['#F4ECFA', 0.5], ['#B9A4D6', 1]], 'cx=".35" cy=".3"'),
      );
    }).join('') +
    ellipse(0, -366, 138, 30, dark('#7C4BD0', 0.3)) +
    ellipse(0, -372, 138, 30, skin('#7C4BD0')) +
    path('M-78-372Q-84-446 0-446T78-372Q0-350-78-372z', skin('#8E5BE0')) +
    path('M-80-384Q0-356 80-384L78-366Q0-344-78-366z', '#FFC845') +
    held('rose', 62, -398, 74, 14)
  );
}

/** Knows one direction. */
function inflation(): string {
  const hue = '#F0524C';
  const arrow = 'M0-430L176-246H98V-26Q0 10-98-26V-246H-176z';
  return (
    limb('M92-150Q170-150 184-88', hue, 42) +
    held('label', 190, -52, 122, 8) +
    fist(184, -92, 28, hue) +
    feet(54, hue) +
    path(
      arrow,
      dark(hue),
      `stroke="${dark(hue)}" stroke-width="42" stroke-linejoin="round" transform="translate(5 7)"`,
    ) +
    path(
      arrow,
      gradient(['#FFC04A', '#FF7A4A', '#E03A4E']),
      'stroke="#FF8A55" stroke-width="34" stroke-linejoin="round"',
    ) +
    path(arrow, gradient(['#FFC04A', '#FF7A4A', '#E03A4E'])) +
    line('M-146-246L-4-396', '#FFFFFF', 14, 'opacity=".5"') +
    limb('M-92-150Q-180-170-184-232', hue, 42) +
    fist(-184, -232, 30, hue) +
    held('coin', -190, -292, 92, -8) +
    eye(-42, -248, 36, '#B3173A', 0.1) +
    eye(42, -248, 36, '#B3173A', 0.1) +
    brow(-46, -296, 34, 15, '#7A1030', 17) +
    brow(46, -296, 34, -15, '#7A1030', 17) +
    grin(0, -186, 74, 66) +
    path('M-50-74l50-34 50 34v22l-50-34-50 34z', '#FFF3C2', 'opacity=".85"')
  );
}

/** Gives one star, always, and is one. */
function critic(): string {
  const hue = '#5C8FE8';
  const tip = (i: number, r: number) => {
    const angle = (i * Math.PI) / 5;
    return `${short(r * Math.sin(angle))} ${short(-206 - r * Math.cos(angle))}`;
  };
  const star = `M${Array.from({ length: 10 }, (_, i) => tip(i, i % 2 ? 112 : 204)).join('L')}z`;
  return (
    path(
      star,
      dark(hue),
      `stroke="${dark(hue)}" stroke-width="52" stroke-linejoin="round" transform="translate(4 7)"`,
    ) +
    path(star, hue, 'stroke="#6D9CEE" stroke-width="44" stroke-linejoin="round"') +
    path(star, skin(hue, 'cx=".4" cy=".3" r=".8"')) +
    line('M-40-328L-4-396', '#FFFFFF', 16, 'opacity=".5"') +
    held('thumbs-down', -200, -196, 116, 8) +
    held('thumbs-down', 204, -196, 116, -8) +
    circle(0, -226, 84, dark(hue, 0.5)) +
    eye(0, -228, 78, '#E58A1E', 0) +
    path('M-86-232Q-80-318 0-318T86-232Q0-270-86-232z', skin('#4577CF')) +
    line('M-86-232Q0-270 86-232', '#27407F', 9) +
    scowl(0, -104, 50, 30) +
    held('megaphone', 118, -40, 100, -10)
  );
}

/** Rings when everybody wants to go home. */
function overtime(): string {
  const hue = '#C8334A';
  const wing = (side: number) =>
    path(
      `M${side * 90}-230Q${side * 150}-350 ${side * 236}-346 ${side * 206}-296 ${side * 232}-244 ${side * 190}-240 ${side * 186}-184 ${side * 146}-196 ${side * 110}-160z`,
      gradient(['#8A3A9E', '#4A1F6E']),
      'stroke="#5E2A80" stroke-width="6" stroke-linejoin="round"',
    );
  const bell = (side: number) =>
    group(
      `rotate(${side * 32} 0 -190)`,
      path('M-56-336a56 48 0 0 1 112 0z', skin('#FFB93A')) +
        path('M-15-382Q-10-440 22-452 12-416 17-382z', skin('#8A3A9E')),
    );
  const hours = Array.from({ length: 12 }, (_, i) =>
    group(`rotate(${i * 30} 0 -190)`, rect(-3.5, -294, 7, i % 3 ? 11 : 20, 3, '#A9560F')),
  );
  return (
    wing(-1) +
    wing(1) +
    limb('M-78-80L-104-8M78-80L104-8', hue, 40) +
    ellipse(-112, 0, 44, 17, skin('#8A2044')) +
    ellipse(112, 0, 44, 17, skin('#8A2044')) +
    bell(-1) +
    bell(1) +
    circle(4, -184, 146, dark(hue, 0.5)) +
    circle(0, -190, 146, skin(hue)) +
    circle(0, -190, 118, '#A9560F') +
    circle(0, -188, 114, radial(['#FFFDF0', ['#FFF0C8', 0.7], ['#F2D08A', 1]], 'cx=".4" cy=".35" r=".8"')) +
    hours.join('') +
    ellipse(-44, -176, 34, 28, '#B98AC0', 'opacity=".6"') +
    ellipse(44, -176, 34, 28, '#B98AC0', 'opacity=".6"') +
    eye(-44, -200, 30, '#C8334A', 0.05) +
    eye(44, -200, 30, '#C8334A', 0.05) +
    line('M0-222L-76-254M0-222L84-246', '#3A1D4E', 14) +
    circle(0, -222, 11, '#FFB93A') +
    grin(0, -146, 54, 38) +
    gleam(-98, -290, 28, 11, -42) +
    limb('M132-140Q206-120 192-66', hue, 38) +
    held('hot-beverage', 192, -50, 108) +
    limb('M-132-140Q-206-120-190-66', hue, 38) +
    held('clipboard', -190, -48, 104, -10)
  );
}

/** Whatever burns, somebody else held the pan. */
function blamer(): string {
  const hue = '#5CBF5A';
  return (
    path(
      'M-90-250Q-210-140-196-6-130-30-96 0-40-26 0-4 60-30 110 0 150-26 200-6 206-150 90-250z',
      gradient(['#F2505A', '#9E1F48']),
    ) +
    circle(8, -206, 172, '#23203C') +
    circle(0, -212, 172, radial(['#8C8FB4', ['#4A4A72', 0.5], ['#2C2A4C', 1]], 'cx=".3" cy=".25" r=".9"')) +
    circle(0, -212, 150, 'none', 'stroke="#A9ACCB" stroke-width="5" opacity=".5"') +
    rect(-26, -420, 52, 50, 16, '#4A4A72') +
    feet(66, hue) +
    path(
      'M0-330C82-330 118-270 116-196 146-130 140-40 108-10Q50 10 0 10T-108-10C-140-40-146-130-116-196-118-270-82-330 0-330z',
      skin(hue),
    ) +
    ellipse(0, -78, 76, 62, '#D6F5B8', 'opacity=".6"') +
    path('M-118-272Q0-312 118-272L124-212Q60-176 0-216-60-176-124-212z', gradient(['#F2505A', '#B3274A'])) +
    eye(-50, -240, 30, '#2F8A2C', 0.34) +
    eye(50, -240, 30, '#2F8A2C', 0.34) +
    grin(6, -176, 58, 40) +
    gleam(-64, -306, 24, 11, -36) +
    limb('M110-170Q180-190 196-262', hue, 42) +
    held('cooking', 196, -316, 142, 10) +
    fist(192, -258, 28, hue) +
    limb('M-110-170Q-186-176-204-126', hue, 42) +
    fist(-204, -128, 26, hue) +
    held('backhand-index-pointing-left', -216, -132, 76, 0)
  );
}

/** Draws everybody in, faster and faster. */
function whirl(): string {
  const hue = '#35B5C2';
  const rings = Array.from({ length: 9 }, (_, i) => {
    const [x, y, r] = [Math.sin(i * 1.1) * 15, -8 - i * 42, 36 + i * 19 + (i > 6 ? -8 : 0)];
    const tone = mix(hue, i % 2 ? '#FFFFFF' : '#2A5FB8', i % 2 ? 0.28 : 0.22);
    return (
      ellipse(x + 3, y + 7, r, 31, dark(tone, 0.5)) +
      ellipse(x, y, r, 31, gradient([mix(tone, '#FFFFFF', 0.45), tone, dark(tone, 0.34)], 'x2="1" y2="0.4"')) +
      line(
        `M${short(x - r * 0.82)} ${y + 7}Q${short(x - r * 0.2)} ${y + 29} ${short(x + r * 0.5)} ${y + 21}`,
        '#FFFFFF',
        6,
        'opacity=".55"',
      )
    );
  });
  return (
    held('bookmark-tabs', -196, -120, 92, -22) +
    held('alarm-clock', 176, -96, 92, 16) +
    rings.join('') +
    ellipse(6, -350, 122, 20, '#1C4F86', 'opacity=".55"') +
    eye(-58, -272, 42, '#E03A4E', 0.2) +
    eye(56, -272, 42, '#E03A4E', -0.2) +
    brow(-62, -326, 40, 17, '#123F6E', 18) +
    brow(60, -326, 40, -17, '#123F6E', 18) +
    grin(0, -202, 76, 62) +
    held('briefcase', -214, -330, 96, 18) +
    held('graduation-cap', 212, -318, 100, -14) +
    held('laptop', 30, -414, 92, 12)
  );
}

const bubble = (x: number, y: number, r: number, tone: string) =>
  circle(
    x,
    y,
    r,
    radial([
      ['#FFFFFF', 0, 0.5],
      [tone, 0.62, 0.62],
      [tone, 0.88, 0.92],
      [mix(tone, '#FFFFFF', 0.6), 1],
    ]),
  ) +
  gleam(x - r * 0.42, y - r * 0.5, r * 0.26, r * 0.13, -42) +
  circle(x + r * 0.46, y + r * 0.5, r * 0.09, '#FFFFFF', 'opacity=".8"');

/** Looks like a fortune as long as nobody touches him. */
function froth(): string {
  const [sea, rose] = ['#5FC0F2', '#E58AE0'];
  return (
    bubble(-84, -46, 62, '#7C9CF2') +
    bubble(86, -46, 62, '#7C9CF2') +
    bubble(-174, -206, 58, rose) +
    bubble(178, -206, 58, rose) +
    bubble(-204, -118, 42, sea) +
    bubble(208, -118, 42, sea) +
    held('coin', -174, -204, 62) +
    held('gem-stone', 178, -204, 62) +
    bubble(0, -148, 128, sea) +
    held('house-with-garden', 0, -112, 116) +
    bubble(0, -322, 118, rose) +
    bubble(-104, -404, 34, sea) +
    bubble(112, -398, 42, '#7C9CF2') +
    bubble(30, -440, 22, sea) +
    eye(-42, -330, 34, '#2A6FC9', 0.12) +
    eye(46, -330, 34, '#2A6FC9', 0.12) +
    brow(-46, -378, 30, 10, '#7A3A9E') +
    brow(50, -378, 30, -10, '#7A3A9E') +
    grin(2, -282, 52, 44)
  );
}

/** All that is left of a large company. */
function ghost(): string {
  const sheet =
    'M0-396C104-396 140-312 140-220 142-130 172-70 186-16 150-44 122-30 104 4 78-28 50-26 32 6 10-26-16-28-40 6-62-28-92-28-112 2-128-30-156-40-186-14-166-76-142-130-140-220-140-312-104-396 0-396z';
  return (
    held('money-with-wings', 186, -352, 118, 8) +
    held('money-with-wings', -196, -300, 92, -14) +
    path(sheet, radial(['#FFFFFF', ['#E4F0FF', 0.5], ['#9FB4EA', 1]], 'cx=".36" cy=".26" r=".9"')) +
    path(
      'M84-340Q140-250 120-110 150-60 186-16 150-44 122-30 104 4 78-28 66-27 56-18 110-190 84-340z',
      '#6F7FD0',
      'opacity=".28"',
    ) +
    ellipse(-48, -262, 34, 44, '#3B3A78') +
    ellipse(50, -262, 34, 44, '#3B3A78') +
    circle(-42, -254, 13, '#8CF0FF') +
    circle(56, -254, 13, '#8CF0FF') +
    ellipse(0, -168, 34, 46, '#3B3A78') +
    ellipse(0, -146, 22, 18, '#7C6BD0') +
    path('M66-212q18 28 0 38-18-10 0-38z', '#6CCBF8') +
    limb('M-132-170Q-204-160-186-108', '#DCE8FC', 42) +
    limb('M132-170Q204-160 186-108', '#DCE8FC', 42) +
    held('purse', 186, -86, 104, 172) +
    ellipse(-8, -376, 128, 24, '#241F48') +
    group(
      'rotate(-7 0 -380)',
      path('M-76-380L-84-462Q0-480 84-462L76-380Q0-362-76-380z', gradient(['#5A5490', '#2C2757'])) +
        path('M-79-408Q0-388 79-408L76-380Q0-362-76-380z', '#E03A4E') +
        rect(22, -450, 34, 30, 4, '#8A83C4', 'stroke="#FFE08A" stroke-width="4" stroke-dasharray="6 5"'),
    )
  );
}

const MONSTERS = [debtor, copycat, monopolist, inflation, critic, overtime, blamer, whirl, froth, ghost] as const;

/** In the order of their table, so many pixels wide. */
export const monster = (number: number, width: number = AREA[2]): Picture => ({
  ...picture(MONSTERS[(number - 1) % MONSTERS.length]!(), AREA, { width, height: (width * AREA[3]) / AREA[2] }),
  sticker: 4,
});
