/*
 * Follows one car from the show stand through upgrade, tuning and a driver to a parade, then lets
 * the player watch somebody else's parade. The garage is filled on the server before he logs in,
 * so the client starts with the same cars. Earnings and strength are worked out on both sides, and
 * the test compares them once the driver is seated and again at the end.
 */
import { expect, test } from 'vitest';
import { startParade } from '../../server/requests/parade';
import { newVehicle } from '../../server/roster';
import { reg as world } from '../../src/core/registry';
import { SMALL, withGame } from '../browser/game';
import { eventually } from '../eventually';

const game = withGame();

/** Enough for the best of the town. */
const PLOTS = 28;
/**
 * With the car that is won there are seven; recycling all of one star takes three and leaves four.
 */
const GARAGE = [400026, 400027, 400028, 400001, 400002, 400003];
const STAND = 1;

test('a player wins a car, works on it, finds it a driver, and goes out with all of them', async () => {
  const { server } = game;
  const player = game.settle('driver', '老司机', PLOTS);
  // He is not asked to sign in, which would come before the parade.
  Object.assign(player, { vehicles: [], identityId: 0 });
  for (const typeId of GARAGE) player.vehicles.push(newVehicle(player, typeId));
  // Set before he enters, so that the car on this stand can be claimed at once.
  player.carShow.friendliness[STAND] = 100;
  const { VehicleID } = world.db.VehicleViewDB[STAND]!;
  // Finds the car by its type at each call; until it has been claimed there is nothing to find.
  const won = () => player.vehicles.find(({ typeId }) => typeId === VehicleID)!;

  const hand = await game.enter('driver', SMALL);
  const { page } = hand;
  // Both figures are read again at each try, since the client hears of a change later than the
  // server makes it.
  const bothAgree = () =>
    eventually(async () => {
      const client = await page.evaluate(() => {
        const { goldSpeed } = reg!.userMgr;
        return { goldSpeed, strength: reg!.userMgr.getAllTalentAllAttriValue() };
      });
      expect(client).toEqual({ goldSpeed: player.goldSpeed, strength: player.strength });
    });

  await hand.go('VEHICLE_SHOW');
  await hand.tap('提车');
  await hand.tap('quedingBut');
  expect(player.vehicles).toHaveLength(GARAGE.length + 1);
  await hand.tap('closeBut');

  await hand.tap('recycleBut');
  await hand.tap('一星');
  await hand.tap('全选');
  await hand.tap('确定');
  await hand.see('回收座驾');
  await hand.tap('确定');
  await eventually(() => expect(player.vehicles).toHaveLength(4));
  await hand.tap('closeBut');

  await hand.tap(world.db.VehicleDB[VehicleID]!.name);
  await hand.tap('carBut');
  await hand.tap('upBut');
  await eventually(() => expect(won().lv).toBe(1));
  await hand.tap('modifyBut');
  await hand.see('改装结果');
  await hand.tap('modifyBut');
  await eventually(() => expect(player.tunedSkills[won().vehicleId]).toBeDefined());
  // A tuned skill is kept apart from the car until the player agrees. It is remembered here to
  // show that just this one becomes the first in the car's list.
  const skill = player.tunedSkills[won().vehicleId];
  await hand.tap('agreeBut');
  await eventually(() => expect(won().list[0]).toEqual(skill));

  await hand.tap('seatBut');
  await hand.tap('equipBut');
  await hand.see('更换座驾');
  await hand.tap('配 备');
  await eventually(() => expect(won().talentId).toBeGreaterThan(0));
  await bothAgree();

  await hand.tap('closeBut');
  await hand.go('VEHICLE');
  await hand.tap('paradeBut');
  await hand.tap('确定');
  await eventually(() => expect(player.looseMoneyTime).toBeGreaterThan(0));
  await hand.tap('closeBut');
  await hand.see('vehicleTeamLay');
  await hand.tap('skipBut');

  const [owner] = server.population.some(1);
  owner!.vehicles = owner!.vehicles.slice(0, 2);
  startParade(server, owner!);
  const parade = server.commons.parades.underWay.at(-1)!;
  await hand.see('vehicleTeamLay');
  // His own parade was skipped; this one has to run until its screen goes away by itself, and then
  // he must be its one viewer.
  await page.waitForFunction(() => !reg?.ui.vehicleTeamLay);
  expect(parade.viewers).toEqual([player.playerId]);
  await eventually(async () => expect(await page.evaluate(() => Number(reg!.userMgr.diamond))).toBe(player.diamond));
  await bothAgree();
  expect(hand.errors).toEqual([]);
});
