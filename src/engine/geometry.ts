/**
 * Plain shapes for points, sizes and colours, with helpers that pick a size out of a larger object
 * and compare two exactly.
 */
export interface Vec2 {
  x: number;
  y: number;
}

export interface Size {
  width: number;
  height: number;
}

export const sizeOf = ({ width, height }: Size): Size => ({ width, height });
export const isSameSize = (one: Size, other: Size) => one.width === other.width && one.height === other.height;

/** "#rrggbb" */
export type Color = string;

export const WHITE: Color = '#ffffff';
