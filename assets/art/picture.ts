import { type Area, drawing, type Size } from './svg';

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
  /** Pixels for one design pixel. Soft and very large pictures do with fewer than the usual two. */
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

/** How much a sticker outline adds on each side. */
export const stickerRim = (sticker: number) => (sticker ? sticker * 2 + 4 : 0);
