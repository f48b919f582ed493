/*
 * Checks the size and the curtains of a full page while one window changes its shape, with an
 * engine step after each resize so that the alignment runs.
 */
import { beforeEach, expect, test } from 'vitest';
import { engine, Node, Widget } from '../engine';
import { FullPage } from './FullPage';
import { stage } from './testing';

let root: Node;

beforeEach(async () => {
  ({ root } = await stage('mainBuildLay', 'mainBaseLay'));
});

test('a page keeps its width in a wide window, and takes a tall one whole', () => {
  const page = new Node('page');
  Object.assign(page.addComponent(Widget), { left: 0, right: 0, top: 0, bottom: 0 });
  page.addComponent(FullPage);
  root.add(page);
  const shapeIn = (width: number, height: number) => {
    engine.resize(width, height);
    Object.assign(root, engine.visibleSize());
    engine.step(0.03);
    return [Math.round(page.width), Math.round(page.height), ...page.children.map(node => Math.round(node.width))];
  };
  expect(shapeIn(375, 800)).toEqual([750, 1600]);
  // Each curtain gets (1334 - 750) / 2 = 292; the height is below 1624, so the page fills it.
  expect(shapeIn(1334, 1334)).toEqual([750, 1334, 292, 292]);
  // Curtains once hung stay as children, with no width.
  expect(shapeIn(375, 667)).toEqual([750, 1334, 0, 0]);
});
