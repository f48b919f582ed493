import { OWN_ICONS } from '../icons';
import { beams, circle, ellipse, gradient, group, line, path, radial, rect, rim } from '../svg';
import { brass, color, type Pieces, piece, shine } from './pieces';

type Tone = (typeof color.quality)['1'];

const cell = ({ light, base, deep }: Tone) =>
  piece(
    108,
    108,
    rect(0, 0, 108, 108, 22, gradient([base, deep])) +
      rim(2, 2, 104, 104, 20, '#fff', 2.5, 0.45) +
      rect(7, 7, 94, 94, 16, gradient(['#FFFFFF', light])) +
      circle(54, 50, 38, '#fff', 'opacity=".6"'),
    // Most are drawn smaller, and a broad middle would then be squeezed until its edge goes pale.
    [50, 50, 50, 50],
  );

const card = ({ light, base, deep }: Tone) =>
  piece(
    120,
    160,
    rect(0, 4, 120, 156, 26, deep) +
      rect(0, 0, 120, 154, 26, gradient([base, deep])) +
      rim(2, 2, 116, 150, 24, '#fff', 3, 0.5) +
      rect(8, 8, 104, 138, 19, gradient([light, base])),
    [34, 34, 34, 40],
  );

const plate = ({ base, deep }: Tone) =>
  piece(
    72,
    44,
    rect(0, 0, 72, 44, 14, deep) + rect(0, 0, 72, 41, 14, gradient([base, deep])) + shine(72, 41, 14, 0.4, 2),
    [20, 20, 20, 20],
  );

const byQuality: Pieces = Object.fromEntries(
  Object.entries(color.quality).flatMap(([quality, tone]) => [
    [`cell-${quality}`, cell(tone)],
    [`card-${quality}`, card(tone)],
    [`plate-${quality}`, plate(tone)],
  ]),
);

const mark = (fill: string, d: string) =>
  piece(44, 44, circle(22, 22, 22, '#fff') + circle(22, 22, 19, fill) + line(d, '#fff', 6));

function medal(top: string, bottom: string, edge: string, ribbon: string) {
  const points = Array.from({ length: 24 }, (_, i) => {
    const angle = (i * Math.PI) / 12;
    const reach = i % 2 ? 31 : 35;
    return `${(36 + reach * Math.sin(angle)).toFixed(1)},${(35 - reach * Math.cos(angle)).toFixed(1)}`;
  });
  return piece(
    72,
    88,
    path('M16 52l-4 32 13-7 9 9 4-30z', ribbon) +
      path('M56 52l4 32-13-7-9 9-4-30z', ribbon) +
      `<polygon points="${points.join(' ')}" fill="${edge}" stroke="${edge}" stroke-width="3" stroke-linejoin="round"/>` +
      circle(36, 34, 28, gradient([top, bottom])) +
      circle(36, 34, 23, 'none', 'stroke="#fff" stroke-opacity=".7" stroke-width="2.5"'),
  );
}

/** Light around the middle, fading outwards. */
function rays() {
  const light = radial(
    [
      ['#fff', 0, 0.95],
      ['#fff', 1, 0],
    ],
    'gradientUnits="userSpaceOnUse" cx="256" cy="256" r="250"',
  );
  return { ...piece(512, 512, path(beams(256, 256, 256, 6), light)), resolution: 1 };
}

const glow = () => ({
  ...piece(
    128,
    128,
    circle(
      64,
      64,
      64,
      radial([
        ['#fff', 0],
        ['#fff', 1, 0],
      ]),
    ),
  ),
  resolution: 1,
});

/** Turns while something loads: its tail is fainter than its head. */
function spinner() {
  const beads = Array.from({ length: 10 }, (_, i) => {
    const angle = (i * Math.PI) / 5;
    const opacity = (0.15 + (i * 0.85) / 9).toFixed(2);
    return circle(
      40 + 29 * Math.sin(angle),
      40 - 29 * Math.cos(angle),
      4 + i * 0.45,
      '#FFE27A',
      `opacity="${opacity}"`,
    );
  });
  return piece(80, 80, beads.join(''));
}

const frame = (edge: string, metal: string) =>
  piece(
    104,
    104,
    rect(0, 0, 104, 104, 30, edge) + rect(1.5, 1.5, 101, 101, 28.5, metal) + rect(8, 8, 88, 88, 23, '#8FD9EE'),
    [36, 36, 36, 36],
  );

export const marks: Pieces = {
  ...byQuality,
  head: frame(color.brass.edge, brass()),
  /** The player's own among others. */
  'head-own': frame('#17602A', gradient(['#C6F58B', '#45B33A'])),
  select: piece(
    96,
    96,
    rim(3, 3, 90, 90, 24, color.brass.edge, 6, 0.5) + rim(3, 3, 90, 90, 24, '#FFE27A', 5),
    [34, 34, 34, 34],
  ),
  /** Fills the inside of a card in the colour that it is given. */
  inside: piece(48, 48, rect(0, 0, 48, 48, 19, '#fff'), [21, 21, 21, 21]),
  /** Over a prize that has been taken. */
  veil: piece(64, 64, rect(0, 0, 64, 64, 22, color.panel.row, 'opacity=".6"'), [24, 24, 24, 24]),
  /** Round what is done for good: "已签到". */
  stamp: piece(56, 56, rim(2.5, 2.5, 51, 51, 15, '#4DB83A', 5), [18, 18, 18, 18]),
  tick: mark('#4DB83A', 'M13 23l6.5 6.5L31 17'),
  cross: mark('#F0524C', 'M15 15l14 14M29 15L15 29'),
  people: piece(64, 64, group('scale(2)', OWN_ICONS.people)),
  person: piece(64, 64, group('scale(2)', OWN_ICONS.person)),
  red: piece(
    36,
    36,
    circle(18, 18, 18, '#fff') +
      circle(18, 18, 14.5, color.redPoint) +
      ellipse(14, 12, 5, 3.4, '#fff', 'opacity=".4" transform="rotate(-30 14 12)"'),
  ),
  'red-count': piece(44, 40, rect(0, 0, 44, 40, 20, '#fff') + rect(3, 3, 38, 34, 17, color.redPoint), [20, 19, 20, 19]),
  'medal-1': medal('#FFEF9E', '#FFB21E', '#D07C0A', '#F0524C'),
  'medal-2': medal('#FFFFFF', '#B4C4DA', '#7F93B2', '#4FA7E8'),
  'medal-3': medal('#FFD9B8', '#DD8A50', '#A85C2A', '#5DB84A'),
  tag: piece(
    64,
    36,
    path('M0 10A10 10 0 0 1 10 0h44a10 10 0 0 1 10 10v8a18 18 0 0 1-18 18H0z', gradient(['#FF8A74', '#E93F43'])),
    [14, 14, 22, 20],
  ),
  /** Stands before a heading. */
  beam: piece(8, 28, rect(0, 0, 8, 28, 4, color.brass.deep)),
  arrow: piece(24, 32, line('M7 7l10 9-10 9', '#F39D2A', 6.5)),
  spinner: spinner(),
  rays: rays(),
  glow: glow(),
};
