/**
 * How the town's pictures lie around the point where they stand, the middle of their plot: left, top, width, height.
 * The drawings are cut by these areas, and the map anchors its nodes by them.
 */
export const AREAS = {
  building: [-150, -286, 360, 366],
  site: [-150, -80, 300, 160],
  mansion: [-290, -330, 580, 480],
  statue: [-60, -100, 120, 130],
  pool: [-80, -50, 160, 100],
  hall: [-140, -184, 290, 276],
  garage: [-140, -160, 300, 240],
  airship: [-100, -60, 220, 166],
  goddess: [-64, -146, 128, 184],
  butler: [-62, -130, 124, 146],
  square: [-160, -110, 320, 210],
  castle: [-236, -330, 480, 450],
  treasury: [-136, -210, 300, 280],
  lair: [-146, -218, 340, 280],
  park: [-180, -142, 360, 252],
  fountain: [-56, -72, 122, 106],
  tree: [-30, -64, 70, 76],
  bush: [-24, -26, 56, 38],
  lamp: [-14, -60, 30, 66],
  car: [-42, -34, 88, 54],
} as const;

/** `<Picture path="town/college" {...anchorOf('hall')} />` puts the hall's middle at the node's place. */
export function anchorOf(what: keyof typeof AREAS): { anchorX: number; anchorY: number } {
  const [left, top, width, height] = AREAS[what];
  return { anchorX: -left / width, anchorY: 1 + top / height };
}

/** Of a node that takes taps so far above and so far below the point where it stands. */
export const reaching = (above: number, below: number) => ({
  height: above + below,
  anchorY: below / (above + below),
});
