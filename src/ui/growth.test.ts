import { expect, test } from 'vitest';
import { engine, Layout, Node } from '../engine';
import { Cover } from './layout/Cover';
import { FillRest } from './layout/FillRest';
import { ToFoot } from './layout/ToFoot';
import { stage } from './testing';

const box = (parent: Node, width: number, height: number): Node => {
  const node = Object.assign(new Node(), { width, height });
  parent.add(node);
  return node;
};

test('on a longer phone a page reaches down to its end, posters share the room, and their pictures cover them', async () => {
  const { root } = await stage('mainBaseLay');
  const page = box(root, 750, 1334);
  const foot = Object.assign(box(page, 700, 0), { anchorY: 1, y: 133 });
  foot.addComponent(ToFoot);
  Object.assign(foot.addComponent(Layout), { type: 'vertical', gapY: 20 });
  box(foot, 700, 60);
  const posters = [box(foot, 700, 0), box(foot, 700, 0)];
  for (const poster of posters) poster.addComponent(FillRest);
  const picture = box(posters[0]!, 700, 350);
  picture.addComponent(Cover);
  const sizesIn = (height: number) => {
    page.height = height;
    engine.step(0.03);
    return [foot.height, ...posters.map(poster => poster.height), picture.scaleX];
  };
  expect(sizesIn(1334)).toEqual([800, 350, 350, 1]);
  expect(sizesIn(1614)).toEqual([940, 420, 420, 1.2]);
});
