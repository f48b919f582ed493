import { backOut, expoOut, quartIn, quartOut } from './easings';
import type { Color } from './geometry';

/** Plain white shapes that the renderer has by itself. They take on any colour. */
export type Shape = 'glow' | 'ray' | 'spark' | 'ring' | 'strip' | 'shard' | 'heart';

/** One part of an effect at one moment. y points up, measured from the node's anchor. */
export interface Mark {
  /** A shape, the path of a picture, or a text. */
  look: Shape | `${string}/${string}` | { text: string };
  color: Color;
  /** Its width in design pixels; for a text the size of its letters. */
  size: number;
  x: number;
  y: number;
  /** Clockwise. */
  rotation: number;
  /** Height for the width. */
  stretch: number;
  /** 0 to 1. */
  alpha: number;
}

/** Draws the moment `t` of a pass, from 0 to 1. */
export type Effect = (t: number) => Mark[];

const AT_REST = { color: '#ffffff', x: 0, y: 0, rotation: 0, stretch: 1, alpha: 1 };

const mark = (look: Mark['look'], size: number, rest: Partial<Mark> = {}): Mark => ({
  look,
  size,
  ...AT_REST,
  ...rest,
});

const several = (count: number, make: (index: number, part: number) => Mark): Mark[] =>
  Array.from({ length: count }, (_, i) => make(i, i / count));

/** Numbers from 0 to 1 that look like chance and are the same each time. */
const chance = (index: number, series = 1) => (Math.abs(Math.sin(index * 12.9898 + series * 78.233)) * 43758.5453) % 1;

/** Up and down again. */
const swell = (t: number) => Math.sin(Math.PI * t);

const around = (turn: number, distance: number) => ({
  x: distance * Math.sin(turn * 2 * Math.PI),
  y: distance * Math.cos(turn * 2 * Math.PI),
});

export const together =
  (...effects: Effect[]): Effect =>
  t =>
    effects.flatMap(effect => effect(t));

/** Plays within a part of the pass. */
export const during =
  (from: number, to: number, effect: Effect): Effect =>
  t =>
    t < from || t >= to ? [] : effect((t - from) / (to - from));

/** A flash, a ring that widens, and sparks in all directions. */
export const burst =
  (color: Color, radius: number, sparks = 12): Effect =>
  t => [
    mark('glow', 2.2 * radius * expoOut(t), { color, alpha: 0.9 * (1 - t) }),
    mark('ring', 2 * radius * quartOut(t), { color, alpha: 1 - quartIn(t) }),
    ...several(sparks, (i, part) =>
      mark('spark', radius * (0.2 + 0.25 * chance(i)) * (1 - t), {
        ...around(part + 0.1 * chance(i), radius * (0.7 + 0.6 * chance(i, 2)) * quartOut(t)),
        color: i % 2 ? color : '#fff6d6',
        rotation: 180 * t,
      }),
    ),
  ];

/** Rays that turn slowly around a glow, without a seam. */
export const halo =
  (color: Color, radius: number): Effect =>
  t => [
    mark('glow', radius * (2 + 0.12 * swell(t)), { color, alpha: 0.75 }),
    ...several(12, (i, part) =>
      mark('ray', radius * 0.42, {
        ...around(part + t / 6, radius * 0.55),
        color,
        stretch: i % 2 ? 2 : 2.7,
        rotation: 360 * (part + t / 6),
        alpha: 0.7,
      }),
    ),
  ];

/** A spark that comes, rises a little and goes, somewhere in a place. */
const spark = (color: Color, width: number, height: number, index: number, life: number): Mark =>
  mark('spark', 44 * (0.6 + 0.6 * chance(index)) * swell(life), {
    x: width * (chance(index, 2) - 0.5),
    y: height * (chance(index, 3) - 0.5) + 20 * life,
    color: index % 3 ? color : '#fffdf4',
    rotation: 90 * life,
  });

/** Sparks that come and go all over a place, without a seam. */
export const twinkle =
  (color: Color, width: number, height: number, count = 9): Effect =>
  t =>
    several(count, (i, part) => spark(color, width, height, i, (t + part) % 1));

/** The same for one pass: all of them have come and gone at its end. */
export const sparkle =
  (color: Color, width: number, height: number, count = 9): Effect =>
  t =>
    several(count, (i, part) => spark(color, width, height, i, Math.min(1, Math.max(0, 2 * t - part))));

/** Rings that run out from a finger tip. */
export const ripples =
  (color: Color, radius: number): Effect =>
  t =>
    [t, (t + 0.5) % 1].map(life => mark('ring', 2 * radius * quartOut(life), { color, alpha: 1 - life }));

const PAPERS: Color[] = ['#fa5560', '#ffb93a', '#5cc453', '#45aaf2', '#ae6bf0', '#ffe08a'];

/** Paper strips, thrown up and sinking. */
export const confetti =
  (width: number, height: number): Effect =>
  t =>
    several(44, i => {
      const [side, speed] = [chance(i) - 0.5, 0.7 + 0.6 * chance(i, 2)];
      return mark('strip', 14 + 10 * chance(i, 3), {
        x: width * side * (0.3 + 0.9 * quartOut(t)) + 18 * Math.sin(9 * t + i),
        y: height * (1.9 * t * speed - 2.2 * t * t) - height * 0.25,
        color: PAPERS[i % PAPERS.length]!,
        rotation: 360 * (side + 2 * t * speed),
        stretch: 2 * Math.abs(Math.cos(8 * t + i)) + 0.3,
        alpha: 1 - quartIn(t),
      });
    });

const moved =
  (x: number, y: number, effect: Effect): Effect =>
  t =>
    effect(t).map(part => ({ ...part, x: part.x + x, y: part.y + y }));

/** One burst after the other, in many colours, now left and now right of the middle. */
export const fireworks = (width: number, height: number): Effect =>
  together(
    ...[0, 1, 2, 3, 4].map(i => {
      const place = [(((2 * i + 2) % 5) / 4 - 0.5) * width, (chance(i, 5) - 0.5) * height] as const;
      return during(i * 0.14, i * 0.14 + 0.44, moved(...place, burst(PAPERS[i]!, 100 + 50 * chance(i, 6), 18)));
    }),
  );

/** Blows between two who fight. */
export const clash = (color: Color, radius: number): Effect =>
  together(
    ...[0, 1, 2, 3].map(i =>
      during(
        i * 0.2,
        i * 0.2 + 0.4,
        moved(radius * (chance(i) - 0.5), radius * (chance(i, 2) - 0.5), burst(color, radius)),
      ),
    ),
  );

/** Pieces of something that bursts, falling. */
export const shatter =
  (color: Color, radius: number): Effect =>
  t =>
    several(18, (i, part) => {
      const { x, y } = around(part, radius * (0.5 + chance(i)) * quartOut(t));
      return mark('shard', radius * (0.15 + 0.2 * chance(i, 2)), {
        x,
        y: y - radius * t * t,
        color: i % 2 ? color : '#ffffff',
        rotation: 360 * t * (chance(i, 3) - 0.5),
        alpha: 1 - quartIn(t),
      });
    });

/** A picture that jumps up, stays and leaves upwards, with small ones around it. */
export const cheer =
  (picture: Mark['look'], size: number, small: Shape, color: Color): Effect =>
  t => {
    const alpha = 1 - quartIn(t);
    const grown = t < 0.25 ? backOut(t / 0.25) : 1;
    const escorts = several(8, (i, part) => {
      const life = Math.max(0, t - part * 0.5) / (1 - part * 0.5);
      return mark(small, size * 0.24 * swell(life), {
        x: size * (chance(i) - 0.5) * 1.7,
        y: size * (1.2 * life - 0.5),
        color,
        rotation: 20 * Math.sin(6 * t + i),
      });
    });
    return [...escorts, mark(picture, size * grown, { y: size * 0.3 * t, rotation: 8 * Math.sin(12 * t), alpha })];
  };

/** A word that falls onto the screen and makes it ring. */
export const slam = (text: string, color: Color): Effect =>
  together(during(0.16, 0.8, burst(color, 230, 16)), t => {
    const fall = Math.min(1, t / 0.16);
    const alpha = t < 0.16 ? fall : 1 - quartIn(t);
    return [mark({ text }, 92 * (3 - 2 * fall + 0.12 * t), { color: '#fffdf4', alpha })];
  });

/** Somebody who waits, shifting his weight. */
export const sway =
  (picture: Mark['look'], size: number): Effect =>
  t => [
    mark('glow', size * 0.8, { color: '#12312c', y: -size * 0.47, stretch: 0.2, alpha: 0.5 }),
    mark(picture, size, { y: 5 * swell((2 * t) % 1), rotation: 3 * Math.sin(2 * Math.PI * t) }),
  ];

export const still =
  (picture: Mark['look'], size: number, alpha: number): Effect =>
  () => [mark(picture, size, { alpha })];

/** Pictures that pass from the right to the left, one behind the other. */
export const parade =
  (pictures: readonly Mark['look'][], size: number, width: number): Effect =>
  t =>
    pictures.map((picture, i) => {
      const way = (t + i / pictures.length) % 1;
      return mark(picture, size, { x: width * (0.5 - way), y: 4 * Math.abs(Math.sin(20 * way + i)) });
    });

/** A picture that drops in and wobbles. */
export const drop =
  (picture: Mark['look'], size: number): Effect =>
  t => [
    mark(picture, size * Math.min(1, 0.5 + t), {
      y: 300 * (1 - backOut(Math.min(1, 1.6 * t))),
      rotation: 14 * Math.sin(16 * t) * (1 - t),
    }),
  ];

/** A picture that swells until it gives way to light. */
export const open =
  (picture: Mark['look'], size: number, color: Color): Effect =>
  t => [
    ...burst(color, size * 1.3, 20)(t),
    mark(picture, size * (1 + 0.5 * quartOut(t)), { rotation: 10 * Math.sin(30 * t) * (1 - t), alpha: 1 - t ** 3 }),
  ];
