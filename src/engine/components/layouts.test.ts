/*
 * Checks where Layout and Widget put and size nodes, against fixed numbers. x and y are the middle
 * of a child measured from the middle of its parent, with y pointing up. Layout results are read
 * straight after a change, while widgets are checked after a frame of no duration.
 */
import { expect, test } from 'vitest';
import { engine, Layout, Node, Widget } from '../index';

function box(width: number, height: number, parent?: Node): Node {
  const node = new Node();
  node.width = width;
  node.height = height;
  parent?.add(node);
  return node;
}

/** Each case: the layout's own size and settings, width and height of each child, and then its size and their places. */
test.each<[string, [number, number], Partial<Layout>, number[], [number, number], number[]]>([
  ['row', [100, 40], { gapX: 10 }, [20, 10, 30, 10], [100, 40], [-40, 0, -5, 0]],
  ['row in the middle', [100, 40], { justify: 'center' }, [20, 10, 30, 10], [100, 40], [-15, 0, 10, 0]],
  ['row over the whole width', [100, 40], { justify: 'between' }, [20, 10, 30, 10], [100, 40], [-40, 0, 35, 0]],
  ['row that fits', [0, 0], { fit: true, gapX: 10, paddingTop: 4 }, [20, 10, 30, 20], [60, 24], [-20, -2, 15, -2]],
  ['column', [40, 100], { type: 'vertical', align: 'start' }, [20, 10, 30, 20], [40, 100], [-10, 45, -5, 30]],
  ['column that fits', [0, 0], { type: 'vertical', fit: true }, [20, 10, 30, 20], [30, 30], [0, 10, 0, -5]],
  [
    'grid',
    [50, 0],
    { type: 'grid', fit: true, gapY: 5 },
    [20, 10, 20, 10, 20, 10],
    [50, 25],
    [-15, 7.5, 5, 7.5, -15, -7.5],
  ],
])('%s', (_name, size, settings, sizes, fitted, places) => {
  const node = box(...size);
  for (let i = 0; i < sizes.length; i += 2) box(sizes[i]!, sizes[i + 1]!, node);
  // An inactive child must take no room: neither its 999 nor a gap for it may show in the sizes
  // and places. It is added last, so the slice below leaves it out.
  box(999, 999, node).active = false;
  Object.assign(node.addComponent(Layout), settings);
  expect([node.width, node.height]).toEqual(fitted);
  expect(node.children.slice(0, -1).flatMap(({ x, y }) => [x, y])).toEqual(places);
});

test('layouts around a node follow when it grows', () => {
  const outer = new Node();
  outer.addComponent(Layout).fit = true;
  const inner = new Node();
  inner.addComponent(Layout).fit = true;
  outer.add(inner);
  const leaf = box(10, 10, inner);
  engine.scene.add(outer);
  // This frame settles both layouts; afterwards the outer width must follow the leaf through two
  // levels without another frame.
  engine.step(0);
  leaf.width = 50;
  expect(outer.width).toBe(50);
  leaf.active = false;
  expect(outer.width).toBe(0);
});

// In a parent of 100 by 200 the stretched node gets 100 - 10 - 0 = 90 across, and its middle lies
// at -50 + 10 + 45 = 5.
test.each<[string, Partial<Widget>, [number, number, number, number]]>([
  ['left and top', { left: 5, top: 5 }, [-40, 90, 10, 10]],
  ['right and bottom', { right: 5, bottom: 5 }, [40, -90, 10, 10]],
  ['stretched', { left: 10, right: 0, top: 0, bottom: 20 }, [5, 10, 90, 180]],
  ['the centre', { centerX: 3, centerY: 0 }, [3, 0, 10, 10]],
])('keeps to %s of its parent', (_name, settings, place) => {
  const parent = box(1, 1, engine.scene);
  const node = box(10, 10, parent);
  Object.assign(node.addComponent(Widget), settings);
  parent.width = 100;
  parent.height = 200;
  engine.step(0);
  expect([node.x, node.y, node.width, node.height]).toEqual(place);
});
