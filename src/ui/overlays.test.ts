/*
 * Tests what lies above the ordinary screens: waiting signs, the loading page, dialogs, text
 * fields, popups and the guide. Each test gets a new stage from `beforeEach`, and `count` looks at
 * that stage's root. Frames pass where a test steps the engine, and prefabs arrive later, so a
 * test loads them first or waits with `eventually`. `host` is shared by all tests, so those that
 * set its `input` reset it to null at their end.
 */
import { beforeEach, expect, it, vi } from 'vitest';
import { eventually } from '../../tests/eventually';
import { reg } from '../core/registry';
import { EditBox, engine, host, Node, type Prefab } from '../engine';
import { GameNetMgr } from '../net/GameNetMgr';
import { WebNet } from '../net/WebNet';
import { CommonUi } from './CommonUi';
import { ResMgr } from './ResMgr';
import { stage } from './testing';
import { UILoadingLay } from './UILoadingLay';
import { UiEx } from './UiEx';

/**
 * Replaced before each test, and once more within the last one. `count` reads the variable when it
 * is called, so it follows the change.
 */
let root: Node;
/**
 * Looks at direct children only, and leaves out destroyed nodes that may still be in the list.
 */
const count = (name: string) => root.children.filter(node => node.valid && node.name === name).length;

beforeEach(async () => {
  // The parentheses are needed: a statement that starts with a brace would be read as a block.
  ({ root } = await stage());
  Object.assign(reg, { gameNetMgr: new GameNetMgr(), net: WebNet });
});

it('ends both overlays of one reply, and only those', async () => {
  // With the prefab loaded beforehand, the three signs can be counted right after they are
  // created.
  await new Promise(loaded => ResMgr.loadPre('prefabs/waitLoading', loaded));
  for (const id of [602, 602, 603]) CommonUi.createWaitLoading(id);
  expect(count('waitLoading')).toBe(3);
  // Two of the three signs carry 602, so one call has to take both: 3 - 2 = 1 is left, the one for
  // 603.
  reg.gameNetMgr.removeSyncWaitMsg(602);
  engine.step(0.03);
  expect(count('waitLoading')).toBe(1);
  reg.gameNetMgr.removeSyncWaitMsg(603);
  expect(count('waitLoading')).toBe(0);
});

it('offers a new page to whoever waits in vain, but not at once to who was away meanwhile', async () => {
  const prefab = await new Promise<Prefab>(loaded => ResMgr.loadPre('prefabs/LOAD_UILoading', loaded));
  // Set before the page is created, so that its time starts at 0 and moves only when `offersAt`
  // says so.
  const clock = vi.spyOn(performance, 'now').mockReturnValue(0);
  const node = engine.instantiate(prefab);
  const gaveUp = vi.fn();
  Object.assign(node.get(UILoadingLay)!, { gaveUp });
  root.add(node);
  // Runs one frame at each given second and notes how many offers there have been up to then, not
  // how many are new.
  const offersAt = (...seconds: number[]) =>
    seconds.map(second => {
      clock.mockReturnValue(1000 * second);
      engine.step(0.03);
      return gaveUp.mock.calls.length;
    });
  // The frames come at 0, 1 and 30, then at 31 to 44. The 29 seconds without a frame stand for the
  // time away, and must not bring an offer at 30 or soon after. The offer comes at 45, 15 seconds
  // after the return.
  expect(offersAt(0, 1, 30, ...Array.from({ length: 14 }, (_, index) => 31 + index))).not.toContain(1);
  expect(offersAt(45)).toEqual([1]);
  clock.mockRestore();
});

it('keeps the newer dialog registered when the older one closes', async () => {
  CommonUi.createDialogInfo({ title: '一', content: 'one' });
  await eventually(() => expect(count('dialogLay')).toBe(1));
  const older = reg.ui.dialog;
  CommonUi.createDialogInfo({ title: '二', content: 'two' });
  // Read without waiting: the first dialog has already brought the prefab, so the second is
  // registered at once.
  const newer = reg.ui.dialog;
  older?.node.destroy();
  engine.step(0.03);
  // Fails if a closing dialog clears the entry without checking that it is its own.
  expect(reg.ui.dialog).toBe(newer);
  newer?.node.destroy();
  engine.step(0.03);
  expect(reg.ui.dialog).toBeUndefined();
});

it.each([
  { answer: true, open: 1 },
  { answer: undefined, open: 0 },
])('a button that answers $answer leaves $open dialog open', async ({ answer, open }) => {
  CommonUi.createDialogInfo({ content: 'text', rightFun: () => answer });
  await eventually(() => expect(count('dialogLay')).toBe(1));
  const button = root.find('dialogLay/butLay/rightBut');
  // Only `rightFun` was given, so the left button has to be hidden.
  expect(root.find('dialogLay/butLay/leftBut')?.active).toBe(false);
  button?.emit('click', {});
  expect(count('dialogLay')).toBe(open);
});

it('a dialog that comes while the player types is not written over', async () => {
  const close = vi.fn();
  host.input = { hasKeys: true, open: () => {}, close };
  // The node needs a size, or the touch at its position would have nothing to hit.
  const box = Object.assign(new Node(), { width: 100, height: 50 }).addComponent(EditBox);
  root.add(box.node);
  for (const gesture of ['touchstart', 'touchend'] as const) engine.touch(gesture, box.node.worldPosition);
  expect(box.focused).toBe(true);
  CommonUi.createDialogInfo({ content: 'text' });
  await eventually(() => expect(count('dialogLay')).toBe(1));
  expect(box.focused).toBe(false);
  expect(close).toHaveBeenCalledWith(box);
  host.input = null;
});

it('the next field takes the typing over where the browser does not end it', () => {
  host.input = { hasKeys: false, open: () => {}, close: () => {} };
  // The fields are 50 high and 200 apart, so each tap can hit only one of them.
  const boxes = [200, 400].map(y => Object.assign(new Node(), { width: 100, height: 50, y }).addComponent(EditBox));
  // Notes the focus of both fields after each tap, so that a first field which stays focused shows
  // up in the second row.
  const typed = boxes.map(({ node }) => {
    root.add(node);
    for (const gesture of ['touchstart', 'touchend'] as const) engine.touch(gesture, node.worldPosition);
    return boxes.map(({ focused }) => focused);
  });
  expect(typed).toEqual([
    [true, false],
    [false, true],
  ]);
  host.input = null;
});

it('a tap beside a popup first ends what is being typed there', () => {
  host.input = { hasKeys: false, open: () => {}, close: () => {} };
  const popup = new Node('popup');
  const panel = Object.assign(new Node(), { width: 300, height: 200 });
  popup.add(panel);
  panel.addComponent(EditBox);
  popup.addComponent(UiEx);
  root.add(popup);
  // Lets 10 × 0.1 = 1 second pass before touching, then tells whether the popup still stands.
  const tap = (y: number) => {
    // What has just opened takes no tap yet.
    for (let frames = 0; frames < 10; frames++) engine.step(0.1);
    for (const gesture of ['touchstart', 'touchend'] as const) engine.touch(gesture, { x: 375, y });
    return popup.valid;
  };
  // The order matters. The tap at 667 lands in the field and starts the typing, the first at 100
  // only ends it, and the second at 100 closes the popup.
  expect([tap(667), tap(100), tap(100)]).toEqual([true, true, false]);
  host.input = null;
});

it('leaves a guide behind that arrives after its town was left', async () => {
  const path = 'prefabs/COMMON_yindaoLay';
  const prefab = await new Promise<Prefab>(loaded => ResMgr.loadPre(path, loaded));
  // Swallows just the next load, so the guide's callback is kept in the mock's calls and can be
  // run by hand later.
  const load = vi.spyOn(ResMgr, 'loadPre').mockImplementationOnce(() => {});
  CommonUi.createNoviceGuideLay({ content: '欢迎' });
  ({ root } = await stage());
  // Delivers the prefab only now, when a new stage has replaced the one where the guide was asked
  // for.
  load.mock.calls[0]![1](prefab);
  expect(count('noviceGuideLay')).toBe(0);
});
