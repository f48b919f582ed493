export interface Vec2 {
  x: number;
  y: number;
}

export interface Size {
  width: number;
  height: number;
}

/** "#rrggbb" */
export type Color = string;

export const WHITE: Color = '#ffffff';
