/*
 * Checks how points pass between a node and the world, how children are ordered, and how paths are
 * found. The trees never join the engine's scene, so no life-cycle steps run.
 */
import { expect, test } from 'vitest';
import { Node } from './index';

function placed(place: Partial<Node>, parent?: Node): Node {
  const node = Object.assign(new Node(), place);
  parent?.add(node);
  return node;
}

test.each<[string, Partial<Node>, Partial<Node>, [number, number]]>([
  ['positions add up from anchor to anchor', { x: 100, y: 50, width: 40, anchorX: 0 }, { x: 5, y: 5 }, [106, 57]],
  ['scales', { x: 100, scaleX: 2, scaleY: -1 }, { x: 10, y: 10 }, [122, -12]],
  ['turns clockwise', { rotation: 90 }, { x: 10 }, [2, -11]],
  ['turns back', { rotation: 90 }, { x: 10, rotation: -90 }, [1, -8]],
])('world points: %s', (_name, outer, inner, [x, y]) => {
  // In the row with scales the point (1, 2) becomes (11, 12) in the outer node, is scaled to (22,
  // -12) and moved by 100 to (122, -12).
  const node = placed(inner, placed(outer));
  const world = node.toWorld({ x: 1, y: 2 });
  expect(world.x).toBeCloseTo(x);
  expect(world.y).toBeCloseTo(y);
  const back = node.toLocal(world);
  expect(back.x).toBeCloseTo(1);
  expect(back.y).toBeCloseTo(2);
});

test('children stand in drawing order at every moment, and a list once read does not change', () => {
  const root = new Node();
  for (const name of ['a', 'b', 'c']) root.add(new Node(name));
  const names = () => root.children.map(child => child.name).join('');
  const before = root.children;
  root.child('c')!.zOrder = -1;
  // d comes after c, which has the same order, because it arrived later.
  root.add(new Node('d'), -1);
  expect(names()).toBe('cdab');
  root.child('a')!.zOrder = 2;
  // Back at 0, a stands before b again: a change of order keeps the time of arrival, which decides
  // between equals.
  root.child('a')!.zOrder = 0;
  expect(names()).toBe('cdab');
  expect(before).toHaveLength(3);
});

test('paths look through nameless boxes', () => {
  const root = new Node();
  const leaf = new Node('leaf');
  const box = new Node('');
  const panel = new Node('panel');
  root.add(box);
  box.add(panel);
  panel.add(leaf);
  expect(root.find('panel/leaf')).toBe(leaf);
  expect(root.find('panel/none')).toBeNull();
});
