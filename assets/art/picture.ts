import { type Area, clipped, drawing, rect, rim, type Size } from './svg';

/** Left, top, right, bottom: the borders that do not stretch. */
export type Slices = [left: number, top: number, right: number, bottom: number];

/** What the build draws. Lengths are design pixels. */
export interface Picture extends Size {
  svg: string;
  slices?: Slices;
  /** Width of the cream outline, with a soft shadow, of what stands free on the map. It makes the picture larger. */
  sticker?: number;
  /** What is drawn ends at its lower edge, so it has no outline there. */
  cut?: boolean;
  grey?: boolean;
  /** Only the shape, in this colour. */
  silhouette?: string;
  /** Turns all colours by so many degrees: the same car in another paint. */
  hue?: number;
  /** Pixels for one design pixel. Soft and very large pictures do with fewer than the others. */
  resolution?: number;
  /** Small windows get a copy with one pixel for a design pixel. For large pictures that a page begins with. */
  small?: boolean;
  /** Stays out of its folder's atlas, since it is repeated over a ground. */
  alone?: boolean;
  /** Goes into its folder's second atlas, which is fetched when something in it is asked for. */
  later?: boolean;
}

/** A picture of the given area of a drawing, in its own size or shrunk into another one. */
export const picture = (body: string, area: Area, size?: Size): Picture => ({
  svg: drawing(body, area, size),
  width: size?.width ?? area[2],
  height: size?.height ?? area[3],
});

/** With round corners and a light edge, as a field in a popup has them. */
export const field = (width: number, height: number, drawn: string, edge = '#FFFFFF', opacity = 0.9): Picture =>
  picture(
    clipped(rect(0, 0, width, height, 26, '#fff'), drawn) + rim(2.5, 2.5, width - 5, height - 5, 24, edge, 5, opacity),
    [0, 0, width, height],
  );

/** How much a sticker outline adds on each side. */
export const stickerRim = (sticker: number) => (sticker ? sticker * 2 + 4 : 0);
