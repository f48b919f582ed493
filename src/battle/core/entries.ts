import { backOut, call, moveTo, type Node, sequence, type Vec2 } from '../../engine';
import { getGameWinSize } from '../../ui/common/fit';

/** Seconds that it takes somebody to come in. */
export const goToTime = 0.6;

const places = new WeakMap<Node, Vec2>();

/** Where somebody stands in the end: where he stood when he was first asked about. */
export function placeOf(node: Node): Vec2 {
  const place = places.get(node) ?? { x: node.x, y: node.y };
  places.set(node, place);
  return place;
}

/** Beyond the left (-1) or the right edge (1), and behind whoever comes in before him. */
export function stepAside(node: Node, side: number, behind = 0): void {
  const { y } = placeOf(node);
  node.stopActions();
  Object.assign(node, { active: true, x: side * (getGameWinSize().width / 2 + node.width / 2 + behind), y });
}

/** From there to his place. */
export function comeIn(node: Node, done = () => {}, pace = 1, place = placeOf(node)): void {
  node.run(sequence(moveTo(goToTime / pace, place).ease(backOut), call(done)));
}
