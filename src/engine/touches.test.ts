/*
 * Sends made-up fingers through `engine.touch` and checks which nodes hear of them, and in what
 * order. `area` puts plain rectangles into the scene, `listen` lets them write what they hear into
 * the shared `heard`, and `drag` or `tap` plays a whole touch and returns that record as one text.
 * Nodes lie around the middle of their parent unless placed otherwise, so one of 100 reaches 50 to
 * each side. Each test starts with an emptied scene.
 */
import { beforeEach, expect, test } from 'vitest';
import { Button, Component, engine, Mask, Node, ScrollView, type TouchEvt } from './index';

/**
 * Listeners look this variable up when they fire, so a new array can take its place between two
 * touches.
 */
let heard: string[];

/**
 * `place` is spread last and so wins over `width` and `height`: the table of rectangles below
 * passes 0 for both and sets the real ones there.
 */
function area(name: string, width: number, height: number, parent = engine.scene, place: Partial<Node> = {}): Node {
  const node = Object.assign(new Node(name), { width, height, ...place });
  parent.add(node);
  return node;
}

/** Writes down what the node hears. */
function listen(node: Node, ...events: string[]): Node {
  // Only the gesture's end is written: `touchend` on `row` becomes "row end", while `click` stays
  // whole.
  for (const name of events) node.on(name, () => heard.push(`${node.name} ${name.replace('touch', '')}`));
  return node;
}

/**
 * A single point gives a start and an end without a move. With more of them, the last gets both a
 * move and the end.
 */
function drag(...way: [x: number, y: number][]): string {
  heard = [];
  const points = way.map(([x, y]) => ({ x, y }));
  engine.touch('touchstart', points[0]!);
  for (const point of points.slice(1)) engine.touch('touchmove', point);
  engine.touch('touchend', points.at(-1)!);
  return heard.join(', ');
}
const tap = (x: number, y: number) => drag([x, y]);

beforeEach(() => {
  for (const node of engine.scene.children) node.destroy();
  engine.step(0);
});

test('a cover takes the touch from all beneath, and only what listens is a cover', () => {
  listen(area('below', 100, 100), 'touchend');
  area('picture', 100, 100);
  expect(tap(0, 0)).toBe('below end');
  // The cover reaches 25 from the middle, so a tap at 40 passes it and falls on `below`. In the
  // middle it keeps even the `touchend` that it has no listener for.
  const cover = listen(area('cover', 50, 50), 'touchstart');
  expect(tap(0, 0)).toBe('cover start');
  expect(tap(40, 0)).toBe('below end');
  cover.destroy();
  expect(tap(0, 0)).toBe('below end');
});

test('a touch rises to the ancestors until somebody keeps it', () => {
  const row = listen(area('row', 100, 100), 'touchend');
  const head = listen(area('head', 10, 10, row), 'touchend');
  expect(tap(0, 0)).toBe('head end, row end');
  head.on('touchend', event => event.stopPropagation());
  expect(tap(0, 0)).toBe('head end');
  // The button is the last child of `row` and so lies above `head`. It keeps the touch, hence no
  // "row end".
  listen(area('button', 10, 10, row), 'click').addComponent(Button);
  expect(tap(0, 0)).toBe('button click');
});

// Turned by 90 degrees, 100 by 10 stands upright and holds (0, 40). The point (40, 0) also just
// escapes the help for small targets, since 2 * 40 is not less than `FINGER`. Anchored at its left
// edge and mirrored, the third one reaches from -100 to 0.
test.each<[string, Partial<Node>, [number, number], boolean]>([
  ['turned', { width: 100, height: 10, rotation: 90 }, [0, 40], true],
  ['turned, beside it', { width: 100, height: 10, rotation: 90 }, [40, 0], false],
  ['mirrored and anchored', { width: 100, height: 10, anchorX: 0, scaleX: -1 }, [-90, 0], true],
  ['scaled to nothing', { width: 100, height: 10, scaleX: 0 }, [0, 0], false],
])('hits a rectangle: %s', (_name, place, point, isHit) => {
  listen(area('it', 0, 0, engine.scene, place), 'touchend');
  expect(tap(...point)).toBe(isHit ? 'it end' : '');
});

test('a small button can be hit a little beside it, but takes nothing from its neighbours', () => {
  const panel = listen(area('panel', 300, 300), 'touchend');
  listen(area('small', 60, 20, panel), 'click').addComponent(Button);
  listen(area('next', 60, 20, panel, { y: 30 }), 'click').addComponent(Button);
  // `small` is 20 high but counts as 80 for a near miss: 2 * 38 is below that, 2 * 42 is not. The
  // tap at 25 is within its reach too, yet lies on `next`, and a direct hit wins.
  expect([tap(0, -38), tap(0, 5), tap(0, 25), tap(0, -42)]).toEqual([
    'small click',
    'small click',
    'next click',
    'panel end',
  ]);
  // The cover listens to `touchend`, so it is no ground, and the search for a near miss doesn't go
  // on to what lies beneath it.
  listen(area('cover', 300, 300), 'touchend');
  expect(tap(0, -38)).toBe('cover end');
});

test('a small button can be hit a little beside it also where a popup keeps taps from what lies beneath', () => {
  const popup = area('popup', 300, 300);
  const shade = listen(area('shade', 300, 300, popup), 'click');
  shade.addComponent(Button);
  area('ground', 200, 200, shade).addComponent(Button);
  listen(area('small', 60, 20, area('panel', 200, 200, popup)), 'click').addComponent(Button);
  // At -38 the finger lands on `ground`, and the search climbs by way of `shade` to `popup`, whose
  // later child `panel` holds `small`. At -42 `ground` keeps the tap, though nobody listens to it.
  // At -120 the finger is beyond its 100, on `shade`.
  expect([tap(0, -38), tap(0, -42), tap(0, -120)]).toEqual(['small click', '', 'shade click']);
});

test('a small button can be hit a little beside it also where it lies over a list', () => {
  const list = area('list', 300, 300);
  list.addComponent(ScrollView);
  listen(list, 'scrolling');
  listen(area('small', 60, 20), 'click').addComponent(Button);
  expect([tap(0, -38), tap(0, -42)]).toEqual(['small click', '']);
  area('content', 300, 900, list);
  // The touch first belongs to `small`. At 40 the finger has moved too far to lie still and is off
  // the button, so the list gets the touch from its start. In the next drag it ends at -5, on the
  // button itself, which keeps it.
  expect(drag([0, -38], [0, 40])).toBe('list scrolling');
  expect(drag([0, -38], [0, -5])).toBe('small click');
});

test('nothing reacts outside a mask', () => {
  const mask = area('mask', 20, 20);
  mask.addComponent(Mask);
  listen(area('row', 100, 100, mask), 'touchend');
  expect(tap(0, 0)).toBe('row end');
  // The row would reach 50, but the mask ends at 10. Both the direct hit and the search for near
  // misses leave out what it cuts off.
  expect(tap(30, 0)).toBe('');
});

test('a finger lifted elsewhere cancels', () => {
  listen(area('it', 20, 20), 'touchend', 'touchcancel', 'click').addComponent(Button);
  expect(drag([0, 0], [50, 0])).toBe('it cancel');
  // Only where the finger lifts counts, not where it has been meanwhile.
  expect(drag([0, 0], [50, 0], [5, 0])).toBe('it click, it end');
});

test('what is hidden beneath the finger lets go of it', () => {
  const node = listen(area('it', 20, 20), 'touchstart', 'touchend', 'touchcancel');
  heard = [];
  engine.touch('touchstart', { x: 0, y: 0 });
  node.active = false;
  engine.step(0.03);
  engine.touch('touchend', { x: 0, y: 0 });
  // Hiding the node has already ended the touch, so the lifting finger finds no target and adds
  // nothing.
  expect(heard).toEqual(['it start', 'it cancel']);
});

test('a button moves only for whoever listens, and comes back to its scale unless an animation has changed it', () => {
  const node = area('it', 20, 20, engine.scene, { scaleX: -2, scaleY: 2 });
  node.addComponent(Button);
  const scales = () => [node.scaleX, node.scaleY];
  // Twenty frames of 0.05 make a second, long enough for the button's animation to end.
  const seconds = (count: number) => Array.from({ length: count * 20 }, () => engine.step(0.05));
  const press = () => engine.touch('touchstart', { x: 0, y: 0 });
  const release = () => engine.touch('touchend', { x: 0, y: 0 });

  press();
  seconds(1);
  expect(scales()).toEqual([-2, 2]);
  release();

  listen(node, 'click');
  press();
  seconds(1);
  // Pressed, it shrinks to 0.94 of its own scale: 2 becomes 1.88, and the mirrored side keeps its
  // sign.
  expect(scales()).toEqual([-1.88, 1.88]);
  release();
  engine.step(0.05);
  // This press comes while the button is still growing back. It must not take that passing scale
  // for the one to return to.
  press();
  release();
  seconds(1);
  expect(scales()).toEqual([-2, 2]);

  press();
  engine.step(0.05);
  node.active = false;
  // No frame runs between hiding and this check: the scale has to be back at once.
  expect(scales()).toEqual([-2, 2]);

  node.active = true;
  press();
  engine.step(0.05);
  // Somebody else sets the scale in the middle of the press, and the release must not undo that.
  node.scale = 3;
  release();
  seconds(1);
  expect(scales()).toEqual([3, 3]);
});

test('a scroll view takes over the finger that drags, but not the one that taps', () => {
  const list = area('list', 100, 100);
  const content = area('content', 100, 500, area('view', 100, 100, list));
  listen(area('row', 100, 500, listen(content, 'touchend')), 'click', 'touchcancel').addComponent(Button);
  const scroll = list.addComponent(ScrollView);
  engine.step(0);
  // A way of 6 is within `STILL`, so it is still a tap.
  expect(drag([0, 0], [0, 6])).toBe('row click');
  expect(drag([0, 0], [0, 6], [0, 30])).toBe('row cancel');
  // The content follows by the whole way from the landing, including the part in which the finger
  // still seemed to tap.
  expect(scroll.getScrollOffset().y).toBe(30);
});

test('a finger that stops a thrown content taps nothing there', () => {
  const list = area('list', 100, 100);
  const content = area('content', 100, 5000, area('view', 100, 100, list));
  listen(area('row', 100, 5000, content), 'click').addComponent(Button);
  const scroll = list.addComponent(ScrollView);
  engine.step(0);
  // Moves of 20 and 25 in two short frames give the content its speed, and its height of 5000
  // leaves it room to roll on.
  for (const y of [0, 20, 45]) {
    engine.touch(y ? 'touchmove' : 'touchstart', { x: 0, y });
    engine.step(0.03);
  }
  engine.touch('touchend', { x: 0, y: 45 });
  engine.step(0.1);
  const { y } = scroll.getScrollOffset();
  // It rolls a little as it lifts.
  engine.touch('touchstart', { x: 0, y: 0 });
  // A way of 4 would be a tap on a content at rest.
  engine.touch('touchmove', { x: 0, y: 4 });
  engine.step(0.03);
  heard = [];
  engine.touch('touchend', { x: 0, y: 4 });
  expect(heard).toEqual([]);
  engine.step(0.5);
  // Neither the rest of the throw nor the 4 of the finger has moved the content.
  expect(scroll.getScrollOffset().y).toBe(y);
  expect(tap(0, 0)).toBe('row click');
});

test('touches can be handed on to other nodes', () => {
  const target = listen(area('target', 10, 10, area('host', 10, 10)), 'touchend');
  const cover = area('cover', 100, 100);
  // `target` lies beneath `cover` and would hear nothing by itself.
  cover.on('touchend', (event: TouchEvt) => target.dispatch(event));
  expect(tap(0, 0)).toBe('target end');
});

test('what a tap has closed is gone before the next one, also within a frame', () => {
  class Popup extends Component {
    override onDestroy(): void {
      listen(area('heir', 10, 10), 'touchend');
    }
  }
  const popup = area('popup', 10, 10);
  popup.addComponent(Popup);
  popup.on('touchend', () => popup.destroy());
  engine.step(0);
  tap(0, 0);
  // No frame runs between the two taps. `heir` comes into being in `onDestroy`, so it can hear the
  // second only if the first has taken the popup down at once.
  expect(tap(0, 0)).toBe('heir end');
});
