import { beforeEach, expect, test } from 'vitest';
import { Component, engine, Node } from './index';

let log: string[] = [];

/** Writes down its steps, and does something else in one of them. */
class Diary extends Component {
  at: Partial<Record<string, () => void>> = {};
  override onLoad = () => this.note('load');
  override onEnable = () => this.note('enable');
  override start = () => this.note('start');
  override update = () => this.note('update');
  override onDisable = () => this.note('disable');
  override onDestroy = () => this.note('destroy');

  private note(step: string) {
    log.push(`${this.node.name} ${step}`);
    this.at[step]?.();
  }
}

function diary(name: string, parent?: Node, at: Diary['at'] = {}): Node {
  const node = new Node(name);
  node.addComponent(Diary).at = at;
  parent?.add(node);
  return node;
}

/** The steps that the work causes, by itself and then in the next frame. */
function steps(work: () => void): string[] {
  log = [];
  work();
  log.push('|');
  engine.step(0.03);
  return log;
}

beforeEach(() => {
  for (const node of engine.scene.children) node.destroy();
  engine.flushDestroyed();
});

test('loads parents first, all before any is enabled, and starts in the next frame', () => {
  const root = diary('a');
  diary('b', root);
  diary('hidden', root).active = false;
  expect(steps(() => engine.scene.add(root))).toEqual([
    'a load',
    'b load',
    'a enable',
    'b enable',
    '|',
    'a start',
    'b start',
    'a update',
    'b update',
  ]);
  expect(
    steps(() => {
      root.child('hidden')!.active = true;
    }),
  ).toEqual(['hidden load', 'hidden enable', '|', 'hidden start', 'a update', 'b update', 'hidden update']);
});
