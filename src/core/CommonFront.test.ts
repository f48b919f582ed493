/*
 * Checks how the saved settings and the tap wiring of CommonFront behave, with a map in place of
 * the device's storage. Settings pass through a static field that outlives a test, so storage and
 * field are both reset before each one.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { Node } from '../engine';
import { Button } from '../engine/components/Button';
import { CommonFront } from './CommonFront';
import { reg } from './registry';

const store = new Map<string, string>();

beforeEach(() => {
  vi.spyOn(console, 'warn').mockReturnValue();
  store.clear();
  // This copy is the fallback when nothing can be read, so a leftover would show up in the next
  // test.
  CommonFront.staticUserData = null;
  vi.stubGlobal('localStorage', {
    getItem: (key: string) => store.get(key) ?? null,
    setItem: (key: string, value: string) => store.set(key, value),
  });
});

test('each holder of the saved settings keeps the fields of the others', () => {
  store.set('StaticUserData', '{"lastServerId":3}');
  CommonFront.getStaticUserData().dingweiTime = 5;
  CommonFront.setStaticUserData();
  expect(JSON.parse(store.get('StaticUserData')!)).toEqual({ lastServerId: 3, dingweiTime: 5 });
});

test.each(['{broken', '5', '""', 'null'])('saved settings that read %s count as none', text => {
  store.set('StaticUserData', text);
  expect(CommonFront.getStaticUserData()).toEqual({});
});

test('a device that stores nothing stops nobody', () => {
  const refuse = () => {
    throw new Error('blocked');
  };
  vi.stubGlobal('localStorage', { getItem: refuse, setItem: refuse });
  // The change lands in the object held in memory, which the next read falls back to when storage
  // throws.
  CommonFront.getStaticUserData().lastServerId = 7;
  CommonFront.setStaticUserData();
  expect(CommonFront.getStaticUserData().lastServerId).toBe(7);
});

test('a tap plays the sound and finds the handler of the moment', () => {
  const playSFX = vi.fn();
  reg.audioMgr = { SOUND_PATH_BUTTON: 'click', playSFX } as unknown as typeof reg.audioMgr;
  const owner = { okBut: new Node(), plainNode: new Node() };
  owner.okBut.addComponent(Button);
  const buttons = { okBut: vi.fn(), plainNode: vi.fn(), missing: vi.fn() };
  CommonFront.addButtonFun(buttons, owner, 'shop');
  const later = vi.fn();
  // Replaced after the wiring: the tap must reach this function, not the one first passed in.
  buttons.plainNode = later;
  owner.okBut.emit('click');
  // A node with a Button listens to "click" alone, so this adds neither a call nor a sound. The
  // two sounds come from the click and from the plain node's touch.
  owner.okBut.emit('touchend');
  owner.plainNode.emit('touchend');
  expect([buttons.okBut, later, playSFX].map(fn => fn.mock.calls.length)).toEqual([1, 1, 2]);
  expect(owner.okBut._redPath).toBe('shop');
  CommonFront.removeButtonFun(owner.okBut);
  owner.okBut.emit('click');
  expect(buttons.okBut).toHaveBeenCalledTimes(1);
});
