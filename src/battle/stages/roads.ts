import type { Vec2 } from '../../engine';

const road = (...places: [x: number, y: number][]): Vec2[] => places.map(([x, y]) => ({ x, y }));

/** Where the six stages of a chapter stand, measured from the middle of the map, for each of the drawn roads. */
export const ROADS: Record<number, readonly Vec2[]> = {
  1: road([-220, 204], [-19, 259], [153, 164], [178, -44], [-30, -170], [-215, -117]),
  2: road([-291, -214], [-116, -93], [58, -164], [196, -30], [253, 160], [95, 303]),
  3: road([242, 306], [26, 225], [-178, 120], [-168, -102], [26, -209], [247, -117]),
};
