import { type Easing, linear, moveTo, type Node, type Tween, Widget } from '../../engine';

/** The way to another distance from an edge of the window; there the node stays when the window changes its size. */
export function slideTo(
  node: Node,
  edge: 'left' | 'right',
  distance: number,
  seconds: number,
  ease: Easing = linear,
): Tween {
  const widget = node.get(Widget)!;
  const from = node.x;
  widget[edge] = distance;
  widget.updateAlignment();
  const { x, y } = node;
  node.x = from;
  return moveTo(seconds, { x, y }).ease(ease);
}
