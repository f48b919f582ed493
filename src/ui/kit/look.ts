import tokens from '../tokens.json';

export const { color, size, text } = tokens;

/** The widths of a popup's paper, which pages share, and of what stands on it. */
export const { width: PAPER, contentWidth: CONTENT } = size.popup;

export type TextStyle = keyof typeof text;

/** 0 plain, 1 green, 2 blue, 3 violet, 4 orange, 5 red. */
export type Quality = 0 | 1 | 2 | 3 | 4 | 5;

export type Tone = keyof typeof color.button;

/** Where a piece stands; rows, columns and grids do without the coordinates. */
export type { NodeProps as Place } from '../../engine';
