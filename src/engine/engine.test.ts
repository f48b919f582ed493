/*
 * Runs the shared engine by hand through scene changes, window sizes, timers and animations. Main
 * writes its steps into the log, which is emptied before each test, while the engine and its scene
 * stay as the test before left them. So the window test needs the canvas that the first test
 * loaded.
 */
import { beforeEach, expect, test } from 'vitest';
import { Component, engine, MemoryAssets, Node, part, prefab, Skeleton } from './index';

let log: string[];

class Main extends Component {
  override onLoad = () => log.push(`${engine.scene.name} loads`);
  override start = () => log.push(`${engine.scene.name} starts`);
  override onDestroy = () => log.push('old one ends');
}

const assets = new MemoryAssets();
for (const name of ['one', 'two']) {
  const scene = prefab(`scenes/${name}`, () => ({ props: {}, parts: [part(Main)], children: [] }));
  assets.put(scene.path, 'prefab', scene);
}

beforeEach(() => {
  engine.assets = assets;
  log = [];
});

test('a scene begins when the old one has ended, and hears of its launch before it starts', async () => {
  for (const name of ['one', 'two']) {
    await new Promise<void>(launched => {
      engine.loadScene(name, () => {
        log.push('launched');
        launched();
      });
    });
  }
  // Scene one never starts, as no frame runs between the two loads; this single frame starts scene
  // two.
  engine.step(0.03);
  expect(log).toEqual(['one loads', 'launched', 'old one ends', 'two loads', 'launched', 'two starts']);
  expect(engine.scene.children[0]?.name).toBe('Canvas');
});

// The tall window keeps 750 units across and gets 812 * 2 = 1624 up; the wide one keeps 1334 up
// and gets 2668 across.
test.each([
  ['tall', 375, 812, 750, 1624],
  ['wide', 1334, 667, 2668, 1334],
])('a %s window shows the whole design', (_name, width, height, across, up) => {
  engine.resize(width, height);
  expect(engine.visibleSize()).toEqual({ width: across, height: up });
  expect(engine.scene.children[0]).toMatchObject({ x: across / 2, y: up / 2, width: across, height: up });
});

test('timed calls come in their time, stand still while hidden and end with their node', () => {
  const node = new Node();
  const timer = node.addComponent(Main);
  engine.scene.add(node);
  const calls: string[] = [];
  timer.schedule(() => calls.push('again'), 0.1);
  timer.scheduleOnce(() => calls.push('next frame'));
  engine.step(0.1);
  expect(calls).toEqual(['again', 'next frame']);
  node.active = false;
  engine.step(0.1);
  node.active = true;
  // The hidden 0.1 seconds are not made up for: two frames bring two calls, not three.
  for (let i = 0; i < 2; i++) engine.step(0.1);
  expect(calls).toEqual(['again', 'next frame', 'again', 'again']);
  timer.scheduleOnce(() => calls.push('never'));
  node.destroy();
  engine.step(0.1);
  engine.step(0.1);
  expect(calls).not.toContain('never');
});

test('every animation tells the end of each pass, also one that nobody knows', () => {
  const node = new Node();
  const skeleton = node.addComponent(Skeleton);
  engine.scene.add(node);
  const ends: string[] = [];
  skeleton.onComplete(action => ends.push(action));
  skeleton.play('unknown', false);
  // A frame counts at most 0.2 seconds, so 1.2 seconds need several. At double speed the same
  // frames make 2.4 seconds, enough for two passes but not a third.
  for (let i = 0; i < 12; i++) engine.step(0.1);
  expect(ends).toEqual(['unknown']);
  skeleton.timeScale = 2;
  skeleton.play('again', true);
  for (let i = 0; i < 12; i++) engine.step(0.1);
  expect(ends).toEqual(['unknown', 'again', 'again']);
});
