import { beforeEach, expect, test, vi } from 'vitest';
import { systemGoToId as GO, mainButType, systemOpenId as S } from '../../core/enums/home';
import { reg } from '../../core/registry';
import type { Node } from '../../engine';
import { ResMgr } from '../../ui/ResMgr';
import type { MainUiControl } from '../MainUiControl';
import { at, openTown, seen } from '../testing';
import { goToLayById } from './goTo';

let home: MainUiControl;
let opened: string[];
let fingers: [name: string, x: number, y: number][];

const ALL = 2 ** 20 - 2;
const allBut = (system: number) => ALL - 2 ** system;

const town = (...shops: [staff: number, level: number][]) =>
  Object.fromEntries(
    shops.map(([staffCount, level], index) => {
      const buildingId = 200100 + 100 * index;
      return [buildingId, { buildingId, staffCount, level, talentIds: [] }];
    }),
  );

beforeEach(async () => {
  home = await openTown();
  opened = [];
  fingers = [];
  vi.spyOn(ResMgr, 'loadPre').mockImplementation(path => opened.push(path.replace('prefabs/', '')));
  reg.fun = {
    ...reg.fun,
    addFingerLay: (node: Node | null, { x, y } = { x: 0, y: 0 }) => fingers.push([node!.name, x, y]),
  };
  Object.assign(reg.userMgr, { systemOpenId: ALL, union: null, gold: '0', backPackDatas: {} });
});

test.each([
  ['a number', GO.SHOP_ITEM, 'SC_shangchengLay'],
  ['a text', `${GO.SHOP_ITEM}`, 'SC_shangchengLay'],
  ['a text without its hint', `${GO.SHOP_ITEM}:`, 'SC_shangchengLay'],
  ['a screen', GO.SIGNIN, 'RW_qiandaoLay'],
])('%s leads to a screen', (_, id, path) => {
  goToLayById(id);
  expect(opened).toContain(path);
  expect(seen.tips).toEqual([]);
});

test.each([0, '', null, 1043, 9999, ':1'])('%j leads nowhere', id => {
  goToLayById(id);
  expect([opened, seen.tips, seen.errors]).toEqual([[], [], []]);
});

test.each([
  [GO.TASK_DAILY, { systemOpenId: allBut(S.SYSTEM_DAILY) }, '系统未开启'],
  [GO.STAFF_MANAGER, { systemOpenId: allBut(S.SYSTEM_MANAGER) }, '拥有10级建筑可开启管理系统'],
  [GO.UNION_SHOP, { systemOpenId: allBut(S.SYSTEM_UNION) }, '系统暂未开启!'],
  [GO.UNION_BUILD, { systemOpenId: allBut(S.SYSTEM_UNION) }, '系统暂未开启!'],
  [GO.UNION_SHOP, {}, '你还没有加入商会!'],
  [GO.ACTIVITY_THREE, { isBuyedThreeGif: true }, '该活动未开启!'],
  [GO.TIME_LIMIT_RANK, { activitys: null }, '该活动未开启!'],
  [GO.OPEN_SERVER, { goldSpeed: '0' }, '活动已结束'],
])('%i is refused with %j: %s', (id, state, tip) => {
  Object.assign(reg.userMgr, state);
  goToLayById(id);
  expect([opened, seen.tips]).toEqual([[], [tip]]);
});

const THREE = town([10, 3], [10, 1], [10, 2]);
test.each([
  ['the next plot', GO.BUILDING_LOCK, undefined, 200400],
  ['the next plot for a small number', GO.BUILDING_LOCK, 5000, 200400],
  ['the next plot for one that is not there yet', GO.BUILDING_LOCK, 200900, 200400],
  ['a building', GO.BUILDING_LOCK, '200200', 200200],
  ['the first building', GO.BUILDING_RECRUIT, undefined, 200100],
  ['a plot by its id', GO.BUILDING_RECRUIT, 200900, 200900],
  ['the last one that can grow', GO.BUILDING_UPDATE, undefined, 200300],
  ['the first while none can be paid', GO.BUILDING_UPDATE_LV, undefined, 200100],
  ['the one that lacks least of a level', GO.BUILDING_UPDATE_LV, 3, 200300],
  ['the first while the gold covers no hire', GO.BUILDING_ZHAOMU_COST, undefined, 200100],
])('the finger points at %s', (_, id, about, buildingId) => {
  reg.userMgr.buildList = THREE;
  goToLayById(id, about);
  const { x, y } = home.getBuildingPosition(buildingId)!;
  expect(fingers).toEqual([['compList', x, y]]);
});

test.each([
  ['the later of two equal prices', { 200100: 90, 200200: 50, 200300: 50 }, 200300],
  ['only what the gold covers', { 200100: 0, 200200: 100, 200300: 300 }, 200200],
])('hiring goes on where it is cheapest: %s', (_, prices, buildingId) => {
  Object.assign(reg.userMgr, { buildList: THREE, gold: '100' });
  vi.spyOn(reg.userMgr, 'getBuildNextCost').mockImplementation(id => prices[id as keyof typeof prices]);
  goToLayById(GO.BUILDING_ZHAOMU_COST);
  expect(fingers[0]?.[2]).toBe(home.getBuildingPosition(buildingId)!.y);
});

test.each([
  ['not with a lower one', [200100, 200300]],
  ['not with the first one, as low as that is', [200300]],
])('upgrades go on with the lowest building that can be paid, %s', (_, ready) => {
  reg.userMgr.buildList = ready.length > 1 ? THREE : town([10, 1], [10, 1], [10, 2]);
  vi.spyOn(reg.userMgr, 'getBuildIsCanUpdateLv').mockImplementation(id => ready.includes(id));
  goToLayById(GO.BUILDING_UPDATE_LV);
  expect(fingers[0]?.[2]).toBe(home.getBuildingPosition(200300)!.y);
});

test('a full town has nothing left to build on', () => {
  reg.userMgr.buildList = town(...Array(30).fill([1, 1]));
  goToLayById(GO.BUILDING_LOCK);
  expect([fingers, seen.tips]).toEqual([[], ['你没有未解锁的建筑']]);
});

test('bricks lead to the town also when no building can grow any more', () => {
  reg.userMgr.buildList = town([1, reg.userMgr.buildMaxLevel]);
  home.showPlayerInfo(false, null);
  goToLayById(GO.BUILDING_UPDATE);
  expect([at(home, 'myselfUILay').active, fingers]).toEqual([true, []]);
});

test('who looks for the goddess while she is away hears when she comes', () => {
  reg.userMgr.lastGetRumorCardTime = reg.time.getServerTime();
  goToLayById(GO.GODS_WOMAN);
  expect([opened, seen.tips]).toEqual([[], [expect.stringContaining('后可领取谣言卡')]]);
});

test('who comes for visitors when none are there hears it, and who comes for the treasure box finds that', () => {
  goToLayById(GO.BUILD, 0);
  expect([opened, seen.tips]).toEqual([[], ['现在没有访客，稍后再来看看']]);
  reg.userMgr.identityId = 1;
  goToLayById(GO.BUILD, '1');
  expect([opened, seen.tips.at(-1)]).toEqual([[], '系统暂未开启!']);
  reg.userMgr.identityId = 3;
  goToLayById(GO.BUILD, '1');
  expect(opened).toContain('HD_boxLay');
});

test('the way to equip a car ends at the garage while that is closed', () => {
  Object.assign(reg.userMgr, { systemOpenId: allBut(S.SYSTEM_VEHICLE) });
  goToLayById(GO.VEHICLE_NO_EQUIP_TALENT);
  expect([home.shownTab, at(home, 'lockLay').active]).toEqual([mainButType.VEHICLE, true]);
});

test('from a visit the way leads home first', () => {
  home.showPlayerInfo(false, null);
  goToLayById(GO.MANSION_UPDATE);
  expect(at(home, 'myselfUILay').active).toBe(true);
  expect(opened).toContain('fingerLay');
});
