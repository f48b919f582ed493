/*
 * Follows prefabs from their path to live nodes. The first two tests cover loading, with and
 * without working pictures; the others instantiate one small hand-written screen, from its
 * description or from a live node, and compare the resulting trees.
 */
import { expect, test, vi } from 'vitest';
import { at, Component, engine, Label, type Node, type Prefab, part, prefab, Sprite } from './index';
import { MemoryAssets } from './memory';
import { loadPictures } from './pictures';

const load = (path: string) =>
  new Promise<Prefab>((resolve, reject) => {
    // A missing result rejects with the error, so tests can await either outcome.
    engine.assets.load(path, 'prefab', (error, found) => (found ? resolve(found) : reject(error)));
  });

test('finds a prefab by its path, with its first pictures', async () => {
  const node = engine.instantiate(await load('prefabs/uiBgLay'));
  expect(node.name).toBe('uiBgLay');
  // Looked at without waiting: the pictures have to be loaded before the prefab is handed out.
  expect(node.get(Sprite)?.frame).not.toBeNull();
  await expect(load('prefabs/none')).rejects.toThrow('prefabs/none');
});

test('a picture that a bad line has lost fills its gap later', async () => {
  // Only setTimeout is faked; the other timers and the clock stay real.
  vi.useFakeTimers({ toFake: ['setTimeout'] });
  const lost = vi.spyOn(console, 'error').mockReturnValue();
  const assets = new MemoryAssets();
  const find = assets.load.bind(assets);
  let isDead = true;
  assets.load = (path, kind, done) => (isDead ? done(new Error('no line'), null) : find(path, kind, done));
  // Must resolve although the picture fails, or the test would end here.
  await loadPictures(['late'], assets);
  const sprite = engine
    .instantiate(prefab('Late', () => ({ props: {}, parts: [part(Sprite, { path: 'late' })], children: [] })))
    .get(Sprite)!;
  expect(sprite.frame).toBeNull();
  vi.advanceTimersByTime(2000);
  isDead = false;
  // The line was dead for the first two seconds and works for these four; two errors in all may
  // have been logged by the end.
  vi.advanceTimersByTime(4000);
  await vi.waitFor(() => expect(sprite.frame?.name).toBe('late'));
  expect(lost).toHaveBeenCalledTimes(2);
  vi.useRealTimers();
});

class Screen extends Component {
  panel: Node | null = null;
  button: Node | null = null;
}

const screen = prefab('prefabs/Test', () => ({
  props: { width: undefined },
  parts: [part(Screen, { panel: at('panel'), button: at('panel/button') })],
  children: [
    {
      props: { name: 'panel', x: 5 },
      parts: [part(Label, { text: 'abcd', fontSize: 20 })],
      children: [{ props: { name: 'button' }, parts: [], children: [] }],
    },
  ],
}));

test.each<[string, () => Node]>([
  ['made from its description', () => engine.instantiate(screen)],
  ['copied from a live node', () => engine.instantiate(engine.instantiate(screen))],
])('a tree %s has its own nodes in its settings', (_name, make) => {
  const node = make();
  const component = node.get(Screen)!;
  // `toBe` compares identity: a copy whose fields still pointed into the original's tree would
  // fail here.
  expect(component.panel).toBe(node.find('panel'));
  expect(component.button).toBe(node.find('panel/button'));
  // No width is given, so it comes from the label: four letters at size 20 make 40, ten each.
  expect(node.find('panel')).toMatchObject({ x: 5, width: 40 });
});

test('a copy looks as its original does now', () => {
  const original = engine.instantiate(screen);
  original.find('panel')!.get(Label)!.text = 'ab';
  original.find('panel')!.opacity = 7;
  const copy = engine.instantiate(original).find('panel')!;
  // Two letters make 20, so the width follows the changed text and not the description's 40.
  expect([copy.get(Label)?.text, copy.width, copy.opacity]).toEqual(['ab', 20, 7]);
});
