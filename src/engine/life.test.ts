/*
 * Checks which component steps run, and in what order, as nodes are attached, hidden, detached and
 * destroyed. Components write their steps into one shared log, and `steps` joins what a piece of
 * work and the frame after it have logged into one string to compare. The engine and its scene are
 * shared by the tests, so each test begins with an emptied scene.
 */
import { beforeEach, expect, test } from 'vitest';
import { Component, engine, Node } from './index';

let log: string[] = [];

type Name = 'onLoad' | 'onEnable' | 'start' | 'update' | 'onDisable' | 'onDestroy';

/** Writes down its steps, and does something else in some of them. */
class Diary extends Component {
  also: Partial<Record<Name, () => void>> = {};
  override onLoad = () => this.note('onLoad');
  override onEnable = () => this.note('onEnable');
  override start = () => this.note('start');
  override update = () => this.note('update');
  override onDisable = () => this.note('onDisable');
  override onDestroy = () => this.note('onDestroy');

  private note(step: Name) {
    // Logged before the extra work, so that steps caused by it stand behind this one.
    log.push(`${this.node.name} ${step}`);
    this.also[step]?.();
  }
}

function diary(name: string, parent?: Node, also: Diary['also'] = {}): Node {
  const node = new Node(name);
  // The node is still outside the tree, so no step can run before `also` is in place.
  node.addComponent(Diary).also = also;
  parent?.add(node);
  return node;
}

/** The steps that the work causes within its call, and behind the bar those of the next frame. */
function steps(work: () => void): string {
  log = [];
  work();
  log.push('|');
  engine.step(0.03);
  // Shortens "onLoad" to "Load" and leaves "start" and "update" alone. A node name with "on" in it
  // would be cut as well.
  return log.join(', ').replaceAll('on', '');
}

beforeEach(() => {
  for (const node of engine.scene.children) node.destroy();
  // Destroyed nodes stay in the scene until their last steps have run. Run here, those steps stay
  // out of the next test's log.
  engine.flushDestroyed();
});

test('what is attached loads first, is enabled then, and starts in the next frame', () => {
  const a = diary('a');
  diary('b', a);
  const hidden = diary('c');
  // Hidden before it is attached, so c is passed over and neither loads nor enables with a and b.
  hidden.active = false;
  a.add(hidden);
  expect(steps(() => engine.scene.add(a))).toBe(
    'a Load, b Load, a Enable, b Enable, |, a start, b start, a update, b update',
  );
  const show = () => {
    hidden.active = true;
  };
  expect(steps(show)).toBe('c Load, c Enable, |, c start, a update, b update, c update');
  expect(steps(() => a.detach())).toBe('a Disable, b Disable, c Disable, |');
  // Loading and starting happen once in a life: attached again, all three are only enabled and go
  // straight back to their updates.
  expect(steps(() => engine.scene.add(a))).toBe('a Enable, b Enable, c Enable, |, a update, b update, c update');
});

test.each<[string, Name, (node: Node) => void, string]>([
  ['destroyed while it loads', 'onLoad', node => node.destroy(), 'a Load, |, a Destroy'],
  [
    'hidden while it loads',
    'onLoad',
    node => {
      node.active = false;
    },
    'a Load, |',
  ],
  [
    'destroyed by its start step',
    'start',
    node => node.destroy(),
    'a Load, b Load, a Enable, b Enable, |, a start, a Disable, b Disable, a Destroy, b Destroy',
  ],
])('%s, a node gets no further steps', (_name, step, work, expected) => {
  // `a` is read only when the step runs, long after it has been assigned. Where it is destroyed in
  // onLoad, it is owed onDestroy but no onDisable, and b, which never loaded, gets nothing.
  const a = diary('a', undefined, { [step]: () => work(a) });
  diary('b', a);
  expect(steps(() => engine.scene.add(a))).toBe(expected);
});

test('last steps run at the end of the frame, those of nodes destroyed meanwhile too', () => {
  const b = diary('b', engine.scene);
  const a = diary('a', engine.scene, {
    onDestroy: () => {
      b.destroy();
      // The second call returns at once, since b is no longer valid, so b is queued and ends once.
      b.destroy();
      diary('new', engine.scene);
    },
  });
  // Gets the start steps out of the way before the log that counts begins.
  engine.step(0);
  const work = () => {
    a.destroy();
    expect([a.valid, a.activeInTree, a.parent === engine.scene]).toEqual([false, false, true]);
  };
  expect(steps(work)).toBe('|, b update, a Disable, a Destroy, new Load, new Enable, b Disable, b Destroy, new start');
});

test('a flush within a last step finishes every other step once', () => {
  const a = diary('a', engine.scene, { onDestroy: () => engine.flushDestroyed() });
  a.addComponent(Diary);
  diary('b', a);
  engine.step(0);
  // Both components of a and the one of b are disabled before the first onDestroy. The flush in
  // that step runs the other two, and the outer loop then finds its queue empty.
  expect(steps(() => a.destroy())).toBe('|, a Disable, a Disable, b Disable, a Destroy, a Destroy, b Destroy');
});
