import tokens from '../../../src/ui/tokens.json' with { type: 'json' };
import { type Picture, picture, type Slices } from '../picture';
import { gradient, rim } from '../svg';

export type Pieces = Record<string, Picture>;

export const { color } = tokens;

/** The colours of a quality from 0 to 5. */
export const toneOf = (quality: number) => color.quality[`${quality}` as '1'];

export function piece(width: number, height: number, body: string, slices?: Slices): Picture {
  const drawn = picture(body, [0, 0, width, height]);
  return slices ? { ...drawn, slices } : drawn;
}

/** A bright line inside the upper edge: everything in the kit is lit from above. */
export const shine = (width: number, height: number, r: number, opacity: number, stroke = 3) =>
  rim(stroke / 2, stroke / 2, width - stroke, height - stroke, r - stroke / 2, '#fff', stroke, opacity);

export const brass = () => gradient([color.brass.light, color.brass.deep]);
