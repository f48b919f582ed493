import { expect, test, vi } from 'vitest';
import { engine, Node } from '../index';
import { watchFinger } from './finger';

test('one finger counts, and a new one does when the old one was left on the page or rests on its rim', () => {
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
  const point = (type: string, pointerId: number, isPrimary = true) =>
    canvas.dispatchEvent(
      Object.assign(new Event(`pointer${type}`), { pointerId, isPrimary, button: 0, clientX: 50, clientY: 50 }),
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
  point('down', 4);
  const later = vi.spyOn(performance, 'now').mockReturnValue(performance.now() + 2000);
  point('down', 5, false);
  point('up', 5, false);
  point('up', 4);
  later.mockRestore();
  expect(heard).toEqual(changed);
});
