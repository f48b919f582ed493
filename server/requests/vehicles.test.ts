/*
 * Tests the requests about vehicles with one established player, and sets up a new server and
 * player for each test. Expected prices come from the same formulas that the server charges by, so
 * the tests check when a price applies and not how high it is.
 */
import { afterEach, beforeEach, expect, test } from 'vitest';
import { ids } from '../../assets/tables/ids';
import { type SecondPlayer, secondPlayer } from '../../tests/secondPlayer';
import { establish } from '../people/established';
import { held } from '../purse';
import { refusals } from '../refusals';
import { type Served, serve } from '../serve';
import { formulas } from '../world';

let served: Served;
let owner: SecondPlayer;

beforeEach(async () => {
  served = await serve();
  owner = await secondPlayer(served, '车主');
  establish(owner.player, '车主', 14, served.game.now());
});

afterEach(async () => {
  owner.leave();
  await served.close();
});

test('a vehicle changes its driver once a day for nothing, and then for more each time', async () => {
  const { ask, player } = owner;
  const { vehicleId } = player.vehicles[0]!;
  const spent: number[] = [];
  for (const { talentId } of player.talents.slice(-4)) {
    const { diamond } = player;
    expect(await ask('M_ID_TALENT_EQUIP_VEHICLE', { talentId, vehicleId })).toMatchObject({ ret: 0 });
    spent.push(diamond - player.diamond);
  }
  const user = formulas(player);
  // The first change uses up the free one of the day. The next three cost what the formula asks
  // after 0, 1 and 2 paid changes.
  expect(spent).toEqual([0, ...[0, 1, 2].map(times => user.getVehicleEquipCost(times))]);
});

test('a reroll takes gold, more each time, or a card', async () => {
  const { ask, player } = owner;
  const vehicle = player.vehicles[0]!;
  const { vehicleId } = vehicle;
  // Dearer than what comes in meanwhile.
  vehicle.modifyTimes = 300;
  const reroll = (customModify: boolean) => ask('M_ID_VEHICLE_MODIFY_DATA', { vehicleId, pos: 0, customModify });
  const cards = Number(held(player, ids.modifyCard));
  const price = () => Number(formulas(player).getVehicleCurModifyCost(vehicle));
  const first = price();
  // Enough for two rerolls at the first price. The first one raises the price, so what is left no
  // longer pays for the second.
  player.gold = String(2 * first);
  expect([(await reroll(false)).ret, (await reroll(false)).ret]).toEqual([0, refusals.noGold]);
  expect(price()).toBeGreaterThan(first);
  expect([(await reroll(true)).ret, held(player, ids.modifyCard)]).toEqual([0, cards - 1]);
});

test('no vehicle is scrapped under its driver', async () => {
  const { ask, player } = owner;
  const [driven, free] = player.vehicles;
  free!.talentId = 0;
  const vehicleId = driven!.vehicleId;
  expect(await ask('M_ID_VEHICLE_DESTROY', { vehicleId })).toMatchObject({ ret: refusals.driven });
  const all = player.vehicles.map(vehicle => vehicle.vehicleId);
  // The request names every vehicle, but only the one without a driver goes, and the answer lists
  // just that one.
  expect(await ask('M_ID_ALL_VEHICLE_DESTROY', { vehicleId: all })).toMatchObject({ vehicleId: [free!.vehicleId] });
  expect(player.vehicles).toHaveLength(all.length - 1);
});
