import { expect, test, vi } from 'vitest';
import { engine, Node } from '../index';
import { watchFinger } from './finger';

test('one finger counts, and a new one does when the old one was left on the page, rests on its rim or drums with it', () => {
  const canvas = Object.assign(new EventTarget(), {
    style: {},
    setPointerCapture() {},
    getBoundingClientRect: () => ({ left: 0, bottom: 100, width: 100 }),
  });
  watchFinger(canvas as unknown as HTMLCanvasElement);
  const heard: string[] = [];
  const cover = Object.assign(new Node('cover'), { width: 5000, height: 5000 });
  engine.scene.add(cover);
  for (const gesture of ['touchstart', 'touchend', 'touchcancel'] as const)
    cover.on(gesture, () => heard.push(gesture));
  const point = (type: string, pointerId: number, isPrimary = true, clientX = 50) =>
    canvas.dispatchEvent(
      Object.assign(new Event(`pointer${type}`), { pointerId, isPrimary, button: 0, clientX, clientY: 50 }),
    );

  point('down', 1);
  point('down', 2, false);
  point('up', 2, false);
  expect(heard).toEqual(['touchstart']);
  point('down', 3);
  point('up', 3);
  const changed = ['touchstart', 'touchcancel', 'touchstart', 'touchend'];
  expect(heard).toEqual(changed);

  heard.length = 0;
  const slid: number[] = [];
  cover.on('touchcancel', ({ location, startLocation }) => slid.push(location.x - startLocation.x));
  point('down', 4);
  const later = vi.spyOn(performance, 'now').mockReturnValue(performance.now() + 2000);
  point('down', 5, false, 10);
  // Nobody rests who drags, however long.
  later.mockReturnValue(performance.now() + 2000);
  point('move', 5, false, 90);
  point('down', 6, false);
  point('up', 6, false);
  point('up', 5, false, 90);
  point('up', 4);
  expect([heard, slid]).toEqual([changed, [0]]);

  const drum = (overlap: number) => {
    heard.length = 0;
    point('down', 7);
    point('down', 8, false);
    later.mockReturnValue(performance.now() + overlap);
    point('up', 7);
    point('up', 8, false);
    return heard;
  };
  const tap = ['touchstart', 'touchend'];
  expect(drum(50)).toEqual([...tap, ...tap]);
  expect(drum(500)).toEqual(tap);
  later.mockRestore();
});
