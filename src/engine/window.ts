import type { Size } from './geometry';

/** Design units in a pixel of the window: what a finger does is measured in pixels. */
export const pixel = { size: 1 };

export const DESIGN: Size = { width: 750, height: 1334 };

/** Tall windows show the design's whole width and more of the height, wide ones its whole height and more at the sides. */
export function visibleSize({ width, height }: Size): Size {
  const isTall = height / width >= DESIGN.height / DESIGN.width;
  if (isTall) return { width: DESIGN.width, height: (DESIGN.width * height) / width };
  return { width: (DESIGN.height * width) / height, height: DESIGN.height };
}
