/*
 * Runs action plans on one fresh node in the engine's scene and checks where the node ends up or
 * when callbacks fire. Time passes only through engine.step, so the tests wait for no real clock.
 * The helpers share node, done and now, which are reset before each test.
 */
import { beforeEach, expect, test } from 'vitest';
import {
  type Action,
  bezierTo,
  blink,
  call,
  delay,
  engine,
  fadeTo,
  forever,
  hide,
  jumpBy,
  moveBy,
  moveTo,
  Node,
  parallel,
  repeat,
  rotateTo,
  scaleTo,
  sequence,
} from './index';

let node: Node;
let done: number[];
let now: number;

/**
 * Rounded to milliseconds, because adding 0.1 again and again drifts.
 */
const note = () => call(() => done.push(Math.round(now * 1000) / 1000));

/** Frames of a tenth of a second. The first one only begins. */
function run(action: Action, frames: number): void {
  node.run(action);
  engine.step(0.1);
  pass(frames);
}

function pass(frames: number): void {
  for (let i = 0; i < frames; i++) {
    // Advanced before the step, so that a note made in this frame records the time at its end.
    now += 0.1;
    engine.step(0.1);
  }
}

beforeEach(() => {
  node?.destroy();
  node = new Node();
  engine.scene.add(node);
  done = [];
  now = 0;
});

test.each<[string, Action, Partial<Node>]>([
  ['moves', moveTo(0.3, { x: 9, y: -9 }), { x: 9, y: -9 }],
  [
    'moves add up',
    parallel(moveBy(0.3, { x: 9, y: 0 }), moveBy(0.2, { x: 1, y: 5 }), jumpBy(0.3, { x: 0, y: 0 }, 50, 2)),
    { x: 10, y: 5 },
  ],
  [
    'shakes end where they began',
    sequence(...[-10, 20, -20, 20, -20, 10].map(y => moveBy(0.05, { x: 0, y }))),
    { x: 0, y: 0 },
  ],
  ['curves', bezierTo(0.3, { x: 0, y: 0 }, { x: 90, y: 0 }, { x: 90, y: 90 }), { x: 90, y: 90 }],
  ['takes its start when it begins', sequence(moveTo(0.1, { x: 5, y: 0 }), moveBy(0.1, { x: 5, y: 0 })), { x: 10 }],
  [
    'scales, turns and fades',
    parallel(scaleTo(0.3, -2, 1), rotateTo(0.3, 3600), fadeTo(0.3, 7)),
    { scaleX: -2, scaleY: 1, rotation: 3600, opacity: 7 },
  ],
  ['blinks and stays', blink(0.3, 3), { opacity: 255, active: true }],
])('%s', (_name, action, end) => {
  // The longest plan takes 0.3 seconds; the fourth frame leaves room for rounding.
  run(action, 4);
  for (const [key, value] of Object.entries(end)) expect(node[key as 'x']).toBe(value);
});

test('what a step leaves of the time goes to the next one', () => {
  // The delays end at 0.25, 0.5 and 0.75, noted in the frames at 0.3, 0.5 and 0.8. The last 0.05
  // fits into that same frame; without carrying over, the notes would come at 0.3, 0.6 and 0.9.
  run(sequence(repeat(3, sequence(delay(0.25), note())), delay(0.05), note()), 9);
  expect(done).toEqual([0.3, 0.5, 0.8, 0.8]);
});

test('steps without a duration run in one frame, and an endless repeat of them does not hang', () => {
  run(sequence(note(), hide(), note()), 0);
  expect(done).toEqual([0, 0]);
  // The hidden node would not be ticked.
  node.active = true;
  run(forever(note()), 2);
  // Two notes from before, then one for each of three steps.
  expect(done).toHaveLength(5);
});

test('actions stand still with their node and go with it', () => {
  run(sequence(delay(0.2), note()), 1);
  node.detach();
  pass(5);
  expect(done).toEqual([]);
  engine.scene.add(node);
  // The delay had 0.1 left, and now has reached 0.6 meanwhile.
  pass(1);
  expect(done).toEqual([0.7]);
  run(
    sequence(
      call(() => node.destroy()),
      note(),
    ),
    2,
  );
  expect(done).toEqual([0.7]);
});

test('a step can stop the actions of its node and start others', () => {
  run(
    sequence(
      call(() => node.stopActions()),
      note(),
    ),
    1,
  );
  expect(done).toEqual([]);
  run(
    call(() => node.run(note())),
    1,
  );
  expect(done).toHaveLength(1);
});
