import { gradient, rect, rim } from '../svg';
import { color, type Pieces, piece } from './pieces';

/** Around a view that grows with the window. That of a poster darkens its foot, where its name stands. */
export const frames: Pieces = {
  frame: piece(72, 72, rim(2.5, 2.5, 67, 67, 28, '#fff', 5), [32, 32, 32, 32]),
  poster: piece(
    72,
    200,
    rect(
      3,
      50,
      66,
      147,
      25,
      gradient([
        [color.background.dim, 0, 0],
        [color.background.dim, 0.62, 0.72],
        [color.background.dim, 1, 0.86],
      ]),
    ) +
      rim(3, 3, 66, 194, 25, '#FFFDF4', 6) +
      rim(7, 7, 58, 186, 21, color.brass.deep, 2.4, 0.9),
    [32, 32, 32, 160],
  ),
};
