/*
 * Drives scroll and page views through the engine: touches and wheel turns are sent in, and frames
 * are stepped by hand with chosen seconds, so movements can be checked midway and at rest. Before
 * each test the scene is emptied and a new view is put into `scroll`, with its events gathered in
 * `heard`. Content of 1000 in a window of 200 leaves offsets from 0 to 800 until a test changes
 * the sizes.
 */
import { beforeEach, expect, test } from 'vitest';
import { engine, Node, PageView, ScrollView } from '../index';

let scroll: ScrollView;
let heard: string[];

/** A window of 100 by 200 over 1000 of content, in the middle of the scene. */
beforeEach(() => {
  for (const node of engine.scene.children) node.destroy();
  const node = new Node();
  node.x = node.y = 300;
  const view = new Node('view');
  const content = new Node('content');
  node.width = view.width = content.width = 100;
  node.height = view.height = 200;
  content.height = 1000;
  node.add(view);
  view.add(content);
  scroll = node.addComponent(ScrollView);
  engine.scene.add(node);
  // Aligns the content to the top. The listeners follow afterwards, so that this first move is not
  // heard.
  engine.step(0);
  heard = [];
  for (const name of ['scrolling', 'reachedEnd']) node.on(name, () => heard.push(name));
});

test('begins at the top, whatever the anchor of the content', () => {
  expect(scroll.getScrollOffset()).toEqual({ x: 0, y: 0 });
  // With both anchors in the middle, 100 - 500 puts the upper edges together.
  expect(scroll.content?.y).toBe(-400);
});

test('jumps at once and tells it', () => {
  scroll.scrollToOffset({ x: 0, y: 300 });
  expect(scroll.getScrollOffset().y).toBe(300);
  expect(heard).toEqual(['scrolling']);
  scroll.scrollToBottom();
  expect(scroll.getScrollOffset().y).toBe(800);
  expect(heard).toEqual(['scrolling', 'scrolling', 'reachedEnd']);
});

test('a content that shrinks stays in the view, one that grows keeps its place', () => {
  scroll.scrollToOffset({ x: 0, y: 500 });
  scroll.content!.height = 2000;
  engine.step(0);
  expect(scroll.getScrollOffset().y).toBe(500);
  // The limit becomes 600 - 200 = 400, which pulls the offset back from 500.
  scroll.content!.height = 600;
  engine.step(0);
  expect(scroll.getScrollOffset().y).toBe(400);
});

test('glides to its end and comes to rest there', () => {
  scroll.scrollToBottom(0.2);
  engine.step(0.1);
  const halfway = scroll.getScrollOffset().y;
  // Completes the 0.2 seconds, so the glide lands exactly on its target.
  engine.step(0.1);
  expect(halfway).toBeGreaterThan(0);
  expect(scroll.getScrollOffset().y).toBe(800);
});

/** One frame for each place of the finger, from the first of which it drags. */
function drag(...way: [x: number, y: number][]): void {
  for (const [at, [x, y]] of way.entries()) {
    engine.touch(at ? 'touchmove' : 'touchstart', { x, y });
    // The view takes the finger's speed from the way covered in each frame, so a frame must follow
    // each move.
    engine.step(0.03);
  }
  const [x, y] = way.at(-1)!;
  engine.touch('touchend', { x, y });
}

function rest(): void {
  // These 1.5 seconds outlast the longest glide, a throw of 1.2.
  for (let i = 0; i < 50; i++) engine.step(0.03);
}

test('follows the finger, and goes on when it is thrown', () => {
  // The two moves leave a speed of 960, enough to carry the content 288 past the 60.
  drag([300, 300], [300, 320], [300, 360]);
  expect(scroll.getScrollOffset().y).toBe(60);
  rest();
  expect(scroll.getScrollOffset().y).toBeGreaterThan(100);
});

test('comes back from beyond its limits, also when a tap stops it on the way', () => {
  // Beyond the top the content follows at half the way: 100 of the finger gives -50.
  drag([300, 300], [300, 250], [300, 200]);
  expect(scroll.getScrollOffset().y).toBe(-50);
  engine.step(0.03);
  // A touch ends the glide back; letting go outside the limits starts it again.
  drag([300, 300]);
  expect(scroll.getScrollOffset().y).toBeLessThan(0);
  rest();
  expect(scroll.getScrollOffset().y).toBe(0);
});

test('steps of the mouse wheel add up, and nothing moves beneath a cover', () => {
  const turn = (y: number) => engine.turnWheel({ x: 0, y }, { x: 300, y: 300 });
  turn(100);
  // Counts from the target of the running glide, not from where the content is by then.
  turn(100);
  rest();
  expect(scroll.getScrollOffset().y).toBe(200);
  turn(-900);
  rest();
  expect(scroll.getScrollOffset().y).toBe(0);
  const cover = Object.assign(new Node(), { x: 300, y: 300, width: 100, height: 100 });
  cover.on('touchend', () => {});
  engine.scene.add(cover);
  turn(100);
  rest();
  expect(scroll.getScrollOffset().y).toBe(0);
});

test('pages snap, and tell each turn once', () => {
  const pages = scroll.node.addComponent(PageView);
  // Both components would otherwise move the same content.
  scroll.enabled = false;
  scroll.content!.height = 200;
  for (let i = 0; i < 3; i++) pages.addPage(Object.assign(new Node(), { width: 100 }));
  const turns: number[] = [];
  scroll.node.on('turned', () => turns.push(pages.currentPage));
  // Four frames at rest let the speed fall from 840 to about 22, too slow for a flick, so 0.6 of a
  // page is rounded to page 1.
  drag([320, 300], [290, 300], [260, 300], [260, 300], [260, 300], [260, 300], [260, 300]);
  rest();
  expect(pages.getScrollOffset().x).toBe(-100);
  pages.scrollToPage(2, 0);
  // Limited to page 2, which is already current, so no third turn is told.
  pages.scrollToPage(9);
  expect(turns).toEqual([1, 2]);
  expect(pages.pages.map(page => page.worldPosition.x)).toEqual([100, 200, 300]);
});

test('a strip of tabs rests where one of them begins', () => {
  Object.assign(scroll, { horizontal: true, vertical: false, snaps: true });
  const { content } = scroll;
  Object.assign(content!, { width: 300, height: 200, anchorX: 0, x: -50 });
  for (const x of [0, 60, 120, 180, 240]) content!.add(Object.assign(new Node(), { width: 60, x: x + 30 }));
  // From 75, the edge at 60 is nearer than 120; from 195, the last edge counts as 200 because 240
  // is past the limit.
  const restFrom = (x: number) => {
    scroll.scrollToOffset({ x, y: 0 });
    rest();
    return Math.abs(scroll.getScrollOffset().x);
  };
  // The last one ends at the right edge.
  expect([20, 75, 95, 195].map(restFrom)).toEqual([0, 60, 120, 200]);
  scroll.scrollToLeft();
  // Lets go at 40 with too little speed for a throw, and 60 is nearer than 0.
  drag([300, 300], [280, 300], [260, 300], [260, 300], [260, 300], [260, 300], [260, 300], [260, 300]);
  rest();
  expect(scroll.getScrollOffset().x).toBe(-60);
});
