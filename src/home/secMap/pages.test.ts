import { afterEach, beforeEach, expect, test } from 'vitest';
import { eventually } from '../../../tests/eventually';
import { reg } from '../../core/registry';
import { engine } from '../../engine';
import type { MainUiControl } from '../MainUiControl';
import { shownTown } from '../shownTown';
import { at, openTown, seen } from '../testing';
import { getBuildPageIndex, PLOTS } from '../town/plots';
import type { SecMapLay } from './SecMapLay';

const END = '201500';
const usual = reg.db.UNLOCK_SPACE_BUILD_ID;

let home: MainUiControl;
const pages = () => home.map as SecMapLay;

/** The first so many plots of a town. */
const built = (count: number) =>
  Object.fromEntries(
    [...PLOTS.keys()].slice(0, count).map(id => [id, { buildingId: id, staffCount: 7, level: 2, talentIds: [] }]),
  );

beforeEach(async () => {
  reg.db.UNLOCK_SPACE_BUILD_ID = END;
  home = await openTown();
  reg.config.isUnlockMultimap = true;
  reg.userMgr.buildList = built(17);
  home.openSecMap();
  await eventually(() => expect(home.map).not.toBe(home.topics.mainBuildLay));
  engine.step(0.03);
});

afterEach(() => {
  reg.db.UNLOCK_SPACE_BUILD_ID = usual;
  reg.config.isUnlockMultimap = false;
});

const frames = (count: number) => {
  for (let i = 0; i < count; i++) engine.step(1 / 30);
};
const isShown = (...places: string[]) => places.map(place => at(home, place).activeInTree);

test.each([
  ['201500', 201500, 1],
  ['201500', 201600, 2],
  ['', 202500, 1],
  ['', 202600, 2],
])('the first page ends with "%s": %d lies on page %d', (end, id, page) => {
  reg.db.UNLOCK_SPACE_BUILD_ID = end;
  expect(getBuildPageIndex(id)).toBe(page);
});

test('each shop stands on its own page, and so does the sign over the next plot', () => {
  pages().setBuildPage(2);
  expect(isShown('buildSrv2/buildList/201500', 'buildSrv2/buildList/201600', 'buildSrv2/compList/201700')).toEqual([
    false,
    true,
    true,
  ]);
  expect(isShown('buildSrv2/buildToolSpf')).toEqual([true]);
  pages().setBuildPage(1);
  expect(isShown('buildList/201500', 'buildList/201600', 'buildToolSpf')).toEqual([true, false, false]);
});

test.each([
  ['to the left', [-100, 0], 2],
  ['to the left, at 20 degrees', [-100, 36], 2],
  ['to the left, at 40 degrees', [-100, 84], 1],
  ['a little to the left', [-79, 0], 1],
  ['to the right', [100, 0], 1],
])('a slide %s', (_, [dx, dy], page) => {
  slide({ x: 300, y: 500 }, { x: 300 + dx!, y: 500 + dy! });
  expect(pages().page).toBe(page);
});

const slide = (from: { x: number; y: number }, to: { x: number; y: number }) => {
  engine.touch('touchstart', from);
  engine.touch('touchmove', to);
  engine.touch('touchend', to);
};

test('the page turns within fifteen frames, and nothing turns it back meanwhile', () => {
  at(home, 'rightPageSpr/but').emit('click');
  frames(14);
  expect(isShown('buildSrv', 'buildSrv2', 'moveSpi')).toEqual([true, true, true]);
  pages().setBuildPageAction(1);
  frames(1);
  expect([pages().page, ...isShown('buildSrv', 'buildSrv2', 'moveSpi')]).toEqual([2, false, true, false]);
  expect(isShown('leftPageSpr', 'rightPageSpr')).toEqual([true, false]);
});

test('a tap reaches the shop beneath; one that ends on another shop reaches neither', () => {
  const opened: number[] = [];
  reg.commonUi.createBuildLay = building => opened.push(building!.buildingId);
  home.scrollToOffset(200200);
  frames(2);
  const [first, second] = ['200200', '200300'].map(id => at(home, `buildList/${id}`).toWorld({ x: 0, y: 30 }));
  slide(first!, first!);
  slide(first!, second!);
  expect(opened).toEqual([200200]);
});

test('who is shown a plot is led to its page', () => {
  home.scrollToOffset(201700);
  frames(16);
  const middle = engine.visibleSize().height / 2;
  expect(pages().page).toBe(2);
  expect(at(home, 'buildSrv2/buildList/201700').worldPosition.y).toBeCloseTo(middle, 0);
  home.scrollToMassion();
  expect(pages().page).toBe(1);
});

test('only a town that has grown so far has a second page', () => {
  pages().setBuildPage(2);
  Object.assign(shownTown, { otherPlayerBuildList: built(14) });
  home.showPlayerInfo(false);
  expect([pages().page, ...isShown('sliderLay', 'rightPageSpr')]).toEqual([1, false, false]);
  home.showPlayerInfo(true);
  expect(isShown('sliderLay', 'rightPageSpr')).toEqual([true, true]);
  expect(seen.errors).toEqual([]);
});
