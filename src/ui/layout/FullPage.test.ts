import { beforeEach, expect, test } from 'vitest';
import { Button, engine, Node, Widget } from '../../engine';
import { stage } from '../testing';
import { FullPage } from './FullPage';

let root: Node;

beforeEach(async () => {
  ({ root } = await stage('mainBuildLay', 'mainBaseLay'));
});

test('a page fills a tall window, and stands between curtains in one that is wider or taller than its scenery', () => {
  const page = new Node('page');
  Object.assign(page.addComponent(Widget), { left: 0, right: 0, top: 0, bottom: 0 });
  page.addComponent(FullPage);
  root.add(page);
  const shapeIn = (width: number, height: number) => {
    engine.resize(width, height);
    Object.assign(root, engine.visibleSize());
    engine.step(0.03);
    return [page, ...page.children.filter(curtain => curtain.active)].map(node => [
      Math.round(node.width),
      Math.round(node.height),
    ]);
  };
  expect(shapeIn(375, 800)).toEqual([[750, 1600]]);
  expect(shapeIn(360, 640)).toEqual([[750, 1333]]);
  expect(shapeIn(360, 800)).toEqual([[750, 1624]]);
  expect(page.scaleY * page.height).toBeCloseTo(engine.visibleSize().height);
  expect(shapeIn(320, 568)).toEqual([[750, 1331]]);
  expect(page.scaleX * page.width).toBeCloseTo(engine.visibleSize().width);
  const side = [292, 1334];
  expect(shapeIn(1334, 1334)).toEqual([[750, 1334], side, side]);
  const end = [750, 89];
  expect(shapeIn(360, 900)).toEqual([[750, 1624], end, end]);
  expect(shapeIn(375, 667)).toEqual([[750, 1334]]);
});

test('the second half of a double tap that opens or closes a page reaches nothing that lies there now', () => {
  const heard: string[] = [];
  const [town, page] = [new Node('town'), new Node('page')];
  page.addComponent(FullPage);
  for (const node of [town, page]) {
    Object.assign(node, { width: 750, height: 1334 });
    node.on('touchend', () => heard.push(node.name));
  }
  const tapTwice = (then: () => void) => {
    for (const isFirst of [true, false]) {
      for (const type of ['touchstart', 'touchend'] as const) engine.touch(type, root.worldPosition);
      if (isFirst) then();
      engine.step(0.03);
    }
    for (let frame = 0; frame < 5; frame++) engine.step(0.1);
  };
  root.add(town);
  tapTwice(() => root.add(page));
  tapTwice(() => page.destroy());
  expect(heard).toEqual(['town', 'page']);
});

test('nothing beneath a page is pressed through it', () => {
  const heard: string[] = [];
  for (const name of ['lower', 'upper']) {
    const page = Object.assign(new Node(name), { width: 750, height: 1334 });
    page.addComponent(FullPage);
    const button = Object.assign(new Node(`${name}But`), { width: 100, height: 100, x: name === 'upper' ? 300 : 0 });
    button.addComponent(Button);
    button.on('click', () => heard.push(button.name));
    page.add(button);
    root.add(page);
  }
  for (let frame = 0; frame < 5; frame++) engine.step(0.1);
  for (const type of ['touchstart', 'touchend'] as const) engine.touch(type, root.worldPosition);
  expect(heard).toEqual([]);
});
