import { afterEach, expect, test } from 'vitest';
import { ids } from '../../assets/tables/ids';
import type { Player } from '../../server/player';
import { eventually } from '../../tests/eventually';
import { reg } from '../core/registry';
import { appear, closeScreen, openScreen, tap, texts } from '../ui/testing';
import { record, skills } from './fleet.sample';

afterEach(closeScreen);

const [STAR_CAR, NOBLE_CAR, PLAIN] = [400023, 400025, 400001];
const held = ({ items }: Player, type: number) => items.find(({ itemType }) => itemType === type)?.num ?? 0;
/** What he earns is the same for both sides. */
const speedAgrees = ({ goldSpeed }: Player) => eventually(() => expect(reg.userMgr.goldSpeed).toBe(goldSpeed));

test('a vehicle is strengthened out of the garage, and its driver feels it', async () => {
  const { player } = await openScreen(() => reg.commonUi.createVehicleListLay());
  const [driver] = player.talents;
  const best = player.vehicles.at(-1)!;
  best.talentId = driver!.talentId;
  reg.userMgr.syncVehicle({ vt: best });
  tap('carBut');
  await appear('车辆信息');
  const cards = held(player, ids.strengthenCard);
  tap('upBut');
  tap('upBut');
  await eventually(() => expect(best.lv).toBe(2));
  expect(held(player, ids.strengthenCard)).toBeLessThan(cards);
  await speedAgrees(player);
  await eventually(() => expect(texts()).toContain('2'));
});

test('who has a driver is not scrapped, and who has none is gone for its parts', async () => {
  const vehicles = [
    record(1, STAR_CAR, { talentId: 500001 }),
    record(2, PLAIN, { lv: 3, list: skills([1, 2], [2, 2]) }),
  ];
  const { player, tips } = await openScreen(() => reg.commonUi.createVehicleLay(1), { player: { vehicles } });
  tap('huishouBut');
  expect(tips).toContain('已经装备的座驾不能进行回收，请先卸下吧');
  tap('closeBut');
  reg.commonUi.createVehicleLay(2);
  await appear('车辆信息');
  const cards = held(player, ids.strengthenCard);
  tap('huishouBut');
  await appear('确定');
  tap('确定');
  await eventually(() => expect(player.vehicles.map(({ vehicleId }) => vehicleId)).toEqual([1]));
  await eventually(() => expect(Object.keys(reg.userMgr.vehicleList)).toEqual(['1']));
  expect(held(player, ids.strengthenCard)).toBe(cards + 2 + 3);
});

test('turning the page chooses its first skill; where none is, nothing can be rerolled', async () => {
  const full = record(1, NOBLE_CAR, { list: skills(...Array.from({ length: 8 }, () => [1, 5] as [number, number])) });
  const { tips } = await openScreen(() => reg.commonUi.createVehicleLay(1), { player: { vehicles: [full] } });
  tap('rightBut');
  tap('modifyBut');
  expect(reg.ui.vehicleModifyLay).toBeUndefined();
  tap('slot1');
  expect(tips).toContain('拥有3个30%的技能方可解锁');
});
