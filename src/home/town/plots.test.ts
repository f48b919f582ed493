import { beforeEach, expect, test, vi } from 'vitest';
import { eventually } from '../../../tests/eventually';
import { systemGoToId } from '../../core/enums/home';
import { reg } from '../../core/registry';
import { engine, Label, type Node, ScrollView } from '../../engine';
import type { buildingTemp } from '../../net/records';
import { ResMgr } from '../../ui/ResMgr';
import { firstSight } from '../common/firstSight';
import { goToLayById } from '../common/goTo';
import type { MainUiControl } from '../MainUiControl';
import { shownTown } from '../shownTown';
import { at, openTown, seen } from '../testing';
import { PLOTS, SPOTS } from './plots';

let home: MainUiControl;
const opened: (buildingTemp | null | undefined)[] = [];

beforeEach(async () => {
  home = await openTown();
  opened.length = 0;
  reg.commonUi.createBuildLay = building => opened.push(building);
});

/** The first so many plots of the town. */
const built = (count: number): Record<number, buildingTemp> =>
  Object.fromEntries(
    [...PLOTS.keys()].slice(0, count).map(id => [id, { buildingId: id, staffCount: 7, level: 2, talentIds: [] }]),
  );
const own = (count: number) => {
  reg.userMgr.buildList = built(count);
  home.updateBuildUi();
};
const tap = (place: string) => at(home, place).emit('click');
const sign = () => at(home, 'buildToolSpf');

test('thirty plots from top to bottom', () => {
  const depths = [...PLOTS.values()].map(({ y }) => -y);
  expect([...PLOTS.keys()]).toEqual(Array.from({ length: 30 }, (_, i) => 200100 + 100 * i));
  expect(depths).toEqual(depths.toSorted((a, b) => a - b));
  expect(depths.at(-1)).toBeLessThan(8560);
});

test.each([
  [0, 200100, 50],
  [4, 200500, 50],
  [5, 200600, 80],
])('with %d shops the sign stands over plot %d, %d above its middle', (count, next, height) => {
  own(count);
  const plot = PLOTS.get(next)!;
  expect([sign().active, sign().y]).toEqual([true, plot.y + height]);
  expect(Math.abs(sign().x - plot.x)).toBeLessThan(20);
});

test('the price of the next plot hides no level of a shop', () => {
  const hidden = [...PLOTS.keys()].filter((_, count, ids) => {
    own(count);
    const price = sign();
    if (!price.active) return false;
    return ids.slice(0, count).some(shop => {
      const level = at(home, `compList/${shop}`);
      const [aside, above] = [Math.abs(level.x - price.x), Math.abs(level.y - price.y)];
      return aside < (level.width + price.width) / 2 && above < (level.height + price.height) / 2;
    });
  });
  expect(hidden).toEqual([]);
});

test.each([
  [0, 1600],
  [10, 3547],
  [30, 8560],
])('with %d shops the map is %d high', (count, height) => {
  own(count);
  expect(Math.round(at(home, 'buildSrv/content').height)).toBe(height);
});

test('when all is built there is no sign', () => {
  own(30);
  expect(sign().active).toBe(false);
});

test('own plots open, the next one as an empty shop, later ones not yet', () => {
  own(1);
  for (const id of [200100, 200200, 200300]) tap(`buildList/${id}`);
  tap('buildToolSpf');
  const empty = { buildingId: 200200, staffCount: 0, level: 1, talentIds: [] };
  expect(opened).toEqual([reg.userMgr.buildList[200100], empty, empty]);
  expect(seen.tips).toEqual(['你不能解锁该地块.']);
});

test('whoever comes to receive visitors is led from his last shop to the one who waits', () => {
  own(20);
  const visitor = at(home, `buildEventList/${SPOTS.length}`);
  visitor.active = true;
  home.scrollToOffset(202000);
  goToLayById(systemGoToId.BUILD);
  expect(visitor.worldPosition.y).toBeCloseTo(engine.visibleSize().height / 2, 0);
});

test("another player's town shows his shops from the top, and nothing of it can be touched", () => {
  own(10);
  home.scrollToOffset(200900);
  Object.assign(shownTown, { isShowSelf: false, otherPlayerBuildList: built(2) });
  home.updateBuildUi();
  const isShown = (id: number) => at(home, `compList/${id}`).active;
  expect([200100, 200200, 200300].map(isShown)).toEqual([true, true, false]);
  expect([sign().active, at(home, 'buildEventList').active]).toEqual([false, false]);
  expect(at(home, 'buildSrv').get(ScrollView)!.getScrollOffset().y).toBe(0);
  tap('buildList/200100');
  expect([opened, seen.tips]).toEqual([[], ['其它玩家你不能操作']]);
});

test('a shop takes taps on its sign, and none that are meant for another one', () => {
  const shops = [...PLOTS.keys()].map(id => at(home, `buildList/${id}`));
  const [first] = shops;
  expect(first!.height * (1 - first!.anchorY)).toBeGreaterThan(180);
  // Two of them meet at a corner.
  const covers = (one: Node, other: Node) =>
    one !== other && Math.abs(one.x - other.x) < one.width - 5 && Math.abs(one.y - other.y) < one.height;
  expect(shops.filter(one => shops.some(other => covers(one, other)))).toEqual([]);
});

test('a building shows its level and staff', () => {
  own(1);
  home.updateSingleBuild({ buildingId: 200100, staffCount: 12, level: 3, talentIds: [] });
  const texts = ['lvLab', 'perNumLab'].map(name => `${at(home, `compList/200100/${name}`).get(Label)!.text}`);
  expect(texts).toEqual(['Lv3', '12']);
});

test('what is waited for before the town opens is what the town draws', () => {
  const drawn = vi.spyOn(ResMgr, 'loadSpf');
  own(6);
  home.topics.mansionLay.updateMansionUiInfo();
  home.updatePlayerHeadUi();
  const expected = firstSight();
  expect(expected).toContain('myGui/build/200100_01');
  expect(drawn.mock.calls.map(([path]) => path)).toEqual(expect.arrayContaining(expected));
});

test('the builders stay until the new shop can be seen', async () => {
  own(27);
  const site = () => at(home, 'siteSpr').y;
  // Its picture at the top level is one that no other test has loaded.
  const building = { buildingId: 202800, staffCount: 1, level: 20, talentIds: [] };
  reg.userMgr.buildList[202800] = building;
  home.updateSingleBuild(building);
  expect(site()).toBe(PLOTS.get(202800)!.y);
  await eventually(() => expect(site()).toBe(PLOTS.get(202900)!.y));
});
