import { beforeEach, expect, test } from 'vitest';
import { engine, Node, ScrollView } from '../index';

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
  engine.step(0);
  heard = [];
  for (const name of ['scrolling', 'reachedEnd']) node.on(name, () => heard.push(name));
});

test('begins at the top, whatever the anchor of the content', () => {
  expect(scroll.getScrollOffset()).toEqual({ x: 0, y: 0 });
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
  scroll.content!.height = 600;
  engine.step(0);
  expect(scroll.getScrollOffset().y).toBe(400);
});

test('glides to its end and comes to rest there', () => {
  scroll.scrollToBottom(0.2);
  engine.step(0.1);
  const halfway = scroll.getScrollOffset().y;
  engine.step(0.1);
  expect(halfway).toBeGreaterThan(0);
  expect(scroll.getScrollOffset().y).toBe(800);
});

test('follows the finger and comes back from beyond its limits', () => {
  engine.touch('touchstart', { x: 300, y: 300 });
  engine.touch('touchmove', { x: 300, y: 320 });
  engine.touch('touchmove', { x: 300, y: 360 });
  expect(scroll.getScrollOffset().y).toBe(60);
  engine.touch('touchmove', { x: 300, y: 200 });
  expect(scroll.getScrollOffset().y).toBeLessThan(0);
  engine.touch('touchend', { x: 300, y: 200 });
  for (let i = 0; i < 20; i++) engine.step(0.05);
  expect(scroll.getScrollOffset().y).toBe(0);
});
