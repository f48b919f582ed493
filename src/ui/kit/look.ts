import tokens from '../tokens.json';

export const { color, size, space, type: text } = tokens;

/** No touch area is smaller, also when its picture is. */
export const minTouch = tokens.stage.minTouch;

export type TextStyle =
  'title' | 'heading' | 'button' | 'buttonSmall' | 'number' | 'body' | 'caption' | 'captionOnMap' | 'badge';

/** 0 plain, 1 green, 2 blue, 3 violet, 4 orange, 5 red. */
export type Quality = 0 | 1 | 2 | 3 | 4 | 5;

export type Tone = keyof typeof color.button;

/** Where a piece stands; rows, columns and grids do without the coordinates. */
export interface Place {
  name?: string;
  x?: number;
  y?: number;
  width?: number;
  height?: number;
  anchorX?: number;
  anchorY?: number;
  zOrder?: number;
  active?: boolean;
  opacity?: number;
  color?: string;
  rotation?: number;
  scaleX?: number;
  scaleY?: number;
}
