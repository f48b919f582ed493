import { beforeEach, expect, test } from 'vitest';
import { eventually } from '../../../tests/eventually';
import { CommonTime } from '../../core/CommonTime';
import { reg } from '../../core/registry';
import { Node } from '../../engine';
import type { MemoryAssets } from '../../engine/memory';
import { stage } from '../testing';
import { announce, announceNext, forgetAnnouncements } from './announcements';
import { addFingerLay, removeFingerLay } from './fingers';
import { openUnasked } from './setups';
import { inTurn } from './turns';

const seen: string[] = [];
const say = (text: string) => () => seen.push(text);
const later = () => {
  CommonTime.setServerTime(CommonTime.getServerTime() + 10);
  announceNext();
};

let root: Node;
let assets: MemoryAssets;
let isLed = false;

beforeEach(async () => {
  ({ root, assets } = await stage('town', 'mainBaseLay'));
  Object.assign(reg, { ngm: { isHaveNovice: () => isLed }, userMgr: { firstStory: 0 } });
  CommonTime.setServerTime(1_000_000);
  seen.length = 0;
  forgetAnnouncements();
});

test('what pops up by itself comes one after another, the latest of each kind', () => {
  for (const [key, text] of [
    ['offline', 'income'],
    ['title', 'first'],
    ['title', 'second'],
  ])
    announce(key!, say(text!));
  expect(seen).toEqual(['income']);
  later();
  later();
  expect(seen).toEqual(['income', 'second']);
});

test('it waits for the end of a guide, also of one that is still to come, and of whatever lies over the town', () => {
  reg.userMgr.firstStory = 1;
  announce('title', say('title'));
  isLed = true;
  reg.userMgr.firstStory = 0;
  later();
  const fight = new Node('fight');
  root.add(fight);
  isLed = false;
  later();
  expect(seen).toEqual([]);
  fight.destroy();
  later();
  expect(seen).toEqual(['title']);
});

test.each([
  ['the screen', openUnasked],
  ['the gift box', (path: string, show: () => void) => inTurn(path, 'commonRewardLay', show)],
])('it waits while %s before it still loads, but not for a silent line', (_, open) => {
  assets.load = () => {};
  announce('title', () => open('title', say('title')));
  announce('system', say('system'));
  later();
  expect(seen).toEqual([]);
  later();
  expect(seen).toEqual(['system']);
});

test('it comes as soon as all that was loading has come or is lost', async () => {
  for (const text of ['first', 'second']) openUnasked('banner', say(text), say(text));
  announce('system', say('system'));
  await eventually(() => expect(seen).toEqual(['first', 'second']));
  announceNext();
  expect(seen).toEqual(['first', 'second', 'system']);
});

test('it leaves the player the time to follow a finger, but not for ever', () => {
  const [town] = root.children;
  reg.ui.main = {} as never;
  addFingerLay(town!);
  announce('parade', say('parade'));
  later();
  expect(seen).toEqual([]);
  later();
  expect(seen).toEqual(['parade']);
  removeFingerLay(town);
});
