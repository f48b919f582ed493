import { beforeEach, expect, it } from 'vitest';
import { at, engine, Mask, Node, part, ScrollView, TouchEvt } from '../engine';
import { ScrollViewEx } from './ScrollViewEx';
import { stage } from './testing';

let list: ScrollViewEx;
let built: Node[];
let filled: number[];
let count: number;

const scroll = () => list.node.find('scroll')?.get(ScrollView);
const shown = () => built.filter(cell => cell.active).map(cell => cell.name);
const frame = () => engine.step(0.03);

beforeEach(async () => {
  const { root } = await stage();
  const size = { width: 300, height: 100 };
  const content = { props: { name: 'content', ...size, anchorY: 1, y: 50 }, parts: [], children: [] };
  const view = { props: { name: 'view', ...size }, parts: [part(Mask)], children: [content] };
  const box = { props: { name: 'scroll', ...size }, parts: [part(ScrollView)], children: [view] };
  const spec = {
    props: { name: 'list', ...size },
    parts: [part(ScrollViewEx, { disposeScv: at('scroll') })],
    children: [box],
  };
  const node = engine.instantiate({ path: '', spec });
  list = node.get(ScrollViewEx) as ScrollViewEx;
  [built, filled, count] = [[], [], 100];
  list.setColNum(3);
  list.registerHandler(() => count, 'cellNum');
  list.registerHandler(() => ({ width: 100, height: 50 }), 'cellSize');
  list.registerHandler((_, index) => {
    const cell = list.dequeueCell() ?? new Node();
    if (!built.includes(cell)) {
      built.push(cell);
      list.addCell(cell);
    }
    filled.push(index);
    return cell;
  }, 'cellAtIndex');
  root.add(node);
  frame();
});

it('builds no more cells than fit the view and one row', () => {
  list.reloadData();
  frame();
  expect(filled).toEqual([0, 1, 2, 3, 4, 5]);
  for (let y = 0; y <= 1600; y += 25) scroll()?.scrollToOffset({ x: 0, y });
  expect(built.length).toBeLessThanOrEqual(9);
  expect(new Set(filled).size).toBe(100);
});

it('takes the row that left for the row that comes', () => {
  list.reloadData();
  frame();
  filled.length = 0;
  scroll()?.scrollToOffset({ x: 0, y: 50 });
  expect(filled).toEqual([6, 7, 8]);
  expect(built).toHaveLength(6);
  expect(shown().sort()).toEqual(['modelNode4', 'modelNode5', 'modelNode6', 'modelNode7', 'modelNode8', 'modelNode9']);
});

it('leaves each row in its cell when it reloads, since a finger may be on it', () => {
  list.reloadData();
  frame();
  for (const y of [75, 100]) scroll()?.scrollToOffset({ x: 0, y });
  const before = shown();
  list.reloadData();
  frame();
  expect(shown()).toEqual(before);
});

it('scrolls in the callback before any cell is drawn, also when that reloads again', () => {
  let again = true;
  list.reloadData(() => {
    scroll()?.scrollToBottom();
    if (again) list.reloadData();
    again = false;
  });
  frame();
  expect(Math.min(...filled)).toBeGreaterThanOrEqual(96);
  frame();
  expect(shown()).toContain('modelNode100');
});

it('shrinks with its data', () => {
  list.reloadData();
  frame();
  count = 1;
  list.reloadData();
  frame();
  expect(shown()).toEqual(['modelNode1']);
});

it.each([
  { x: 150, y: 75, hit: 4 },
  { x: 100, y: 75, hit: null },
])('a tap at $x, $y hits $hit', ({ x, y, hit }) => {
  let touched: number | null = null;
  list.registerHandler((_list, _cell, index) => {
    touched = index;
  }, 'cellTouched');
  list.reloadData();
  frame();
  const content = list.node.find('scroll/view/content') as Node;
  const point = content.toWorld({ x, y: -y });
  content.emit('touchend', new TouchEvt('touchend', content, point, point));
  expect(touched).toBe(hit);
});
