/*
 * Tests the hint fingers in an opened town, both those set on a node and those armed for a screen
 * by a path. Each test gets a new town and root, then places or arms a finger and lets frames pass
 * by hand. The results are read from the node tree: town fingers hang in a layer of the map, the
 * others directly in the root.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { ErJiFingerDB } from '../../../assets/tables/guides';
import { reg } from '../../core/registry';
import { Button, engine, Node, TouchEvt } from '../../engine';
import type { MainUiControl } from '../../home/MainUiControl';
import { at, openTown } from '../../home/testing';
import { ResMgr } from '../ResMgr';
import { addFingerById, addFingerLay, loopLookFingerLayer, removeFingerLay } from './fingers';

let home: MainUiControl;
let root: Node;

// The finger's prefab is loaded here, so that the tests don't start with its first load.
beforeEach(async () => {
  home = await openTown();
  root = reg.commonUi.getGameRootNode()!;
  await new Promise(done => ResMgr.loadPre('prefabs/fingerLay', done));
});

/**
 * One frame in the order the hints expect: first the look at the top screen, then the engine's
 * step.
 */
function pass(): void {
  loopLookFingerLayer();
  engine.step(0.03);
}

/**
 * Adds the screen last to the root, which makes it the top one, and returns it before its buttons.
 */
function openScreen(name: string, ...buttons: string[]): Node[] {
  const screen = new Node(name);
  const nodes = buttons.map(button => {
    const node = new Node(button);
    node.addComponent(Button);
    screen.add(node);
    return node;
  });
  root.add(screen);
  return [screen, ...nodes];
}

/**
 * Looks among the root's own children, so a finger in the town gives null here.
 */
const finger = () => root.child('fingerLay');

// The late removal for `signs` must not take the finger that already points at `butler`.
test('there is one finger in the town, which goes where it is wanted last, and no visitor stands on its hand', () => {
  const [signs, butler, visitors] = [at(home, 'compList'), at(home, 'guanliBut'), at(home, 'buildEventList')];
  const above = visitors.parent!.children.slice(visitors.parent!.children.indexOf(visitors) + 1);
  const places = () => above.flatMap(layer => layer.child('fingerLay')?.worldPosition ?? []);
  addFingerLay(signs, { x: 1, y: 2 });
  addFingerLay(signs, { x: 3, y: 4 });
  pass();
  expect(places()).toEqual([signs.toWorld({ x: 3, y: 4 })]);
  addFingerLay(butler);
  removeFingerLay(signs);
  pass();
  expect(places()).toEqual([butler.worldPosition]);
  removeFingerLay(butler);
  pass();
  expect(places()).toEqual([]);
});

// A hidden button keeps the hint armed, so it appears once the button is active.
test('a hint waits for its screen and its button, hands the tap on, and leaves', () => {
  addFingerById('shop^shop/buyBut');
  pass();
  expect(finger()).toBeNull();
  const [, button] = openScreen('shop', 'buyBut');
  button!.active = false;
  pass();
  expect(finger()).toBeNull();
  button!.active = true;
  button!.x = 50;
  pass();
  expect(finger()?.x).toBe(50);
  const clicked = vi.fn();
  button!.on('click', clicked);
  finger()!.emit('touchend', new TouchEvt('touchend', finger()!, { x: 0, y: 0 }, { x: 0, y: 0 }));
  pass();
  expect(clicked).toHaveBeenCalledOnce();
  expect(finger()).toBeNull();
});

test('a hint for a house moves with the town, beneath the bars', () => {
  addFingerById(ErJiFingerDB[3]!.compPath);
  pass();
  const pointing = at(home, 'floatLay').child('fingerLay');
  expect([pointing?.worldPosition, finger()]).toEqual([at(home, 'huiyizhongxin').worldPosition, null]);
});

// The hint is disarmed once shown, so closing the popup can't bring it back.
test('another screen takes the hint away for good', () => {
  openScreen('shop', 'buyBut');
  addFingerById('shop^shop/buyBut');
  pass();
  expect(finger()).not.toBeNull();
  const [popup] = openScreen('popup');
  pass();
  popup!.destroy();
  pass();
  expect(finger()).toBeNull();
});

// Window points are converted to the signs' own space, so the finger lands at x 100 and 700
// wherever the map lies.
test('the hand comes from the left where it would be cut off', () => {
  const signs = at(home, 'compList');
  const turn = (x: number) => {
    addFingerLay(signs, signs.toLocal({ x, y: 600 }));
    pass();
    return at(home, 'floatLay').child('fingerLay')?.scaleX;
  };
  expect([turn(100), turn(700)]).toEqual([1, -1]);
});
