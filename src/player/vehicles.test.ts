/*
 * These tests pin down the garage's prices, refunds, free-vehicle search and screen updates. Each
 * one builds a fresh player from the shared `world` tables, feeds records in through the same
 * calls that take them from the server, then compares results. Calls to screens are read back from
 * `done`, so a test can check what was shown, and in which order, without any interface.
 */
import { expect, test } from 'vitest';
import { done, player, talentRecord, vehicleRecord } from './testing';

/**
 * `totalConsume` runs up over the levels of one star: 3 cards for level 1, then 3 + 5 = 8 at level
 * 2. Refunds read that total alone, so a changed `cost` needs a changed total too.
 */
const world = {
  tables: {
    VehicleDB: { 1: { ID: 1, name: '甲', star: 5, reward: '370032=10;100002=5' }, 2: { ID: 2, star: 6, reward: '' } },
    VehicleSkillDB: { 7: { id: 7, effectTalentType: 0 }, 8: { id: 8, effectTalentType: 1 } },
    VehicleStrengthenDB: {
      1: { star: 5, level: 1, cost: '370032=3', totalConsume: 3 },
      2: { star: 5, level: 2, cost: '370032=5', totalConsume: 8 },
      3: { star: 6, level: 1, cost: '370032=4', totalConsume: 4 },
    },
    VehicleViewDB: {
      1: { ID: 1, VehicleID: 400001, rewardPool: 1, goodsicon: 380001, perAddFriendlyValue: 20 },
      2: { ID: 2, VehicleID: 0, rewardPool: 1 },
    },
  },
  params: { VEHICLE_MODIFY_COST: '10000;50', VEHICLE_NEED_EXPANSION: '2;4;8', REPLACE_CAR_TIMES: '50;10' },
};

// 150 and 151 lie on both sides of the chunk limit. Up to 150 the power is taken in one go; from
// 151 on the first 150 are rounded to thousandths before the rest is multiplied in.
test.each([
  [0, 10000],
  [3, 11576.25],
  [150, 15079774.9605], // 1.05^150 = 1507.977496
  [151, 15833758.5], // settled at 1507.977, × 1.05
])('after %i modifications the next costs %d gold', (modifyTimes, price) => {
  const me = player(world);
  expect(Number(me.getVehicleCurModifyCost(vehicleRecord({ modifyTimes })))).toBe(price);
});

test('strengthening takes cards, up to the top', () => {
  const me = player({ ...world, bag: { 370032: 4 } });
  me.initVehicleList({ list: [0, 1, 2].map(lv => vehicleRecord({ vehicleId: lv + 1, lv })) });
  const garage = Object.values(me.vehicleList);
  // The vehicles stand at levels 0, 1 and 2, so they look for the rows of levels 1, 2 and 3. Star
  // 5 has no level 3, which gives 0.
  expect(garage.map(vehicle => me.getVehicleUpdateCost(vehicle))).toEqual([3, 5, 0]);
  // Four cards cover the 3 but not the 5. The last one is refused for its missing row, as a cost
  // of 0 would otherwise always be affordable.
  expect(garage.map(vehicle => me.getVehicleIsCanUpdate(vehicle))).toEqual([true, false, false]);
});

test('recycling gives back what was spent, one entry for each item', () => {
  const me = player(world);
  const list = [
    vehicleRecord({ vehicleId: 1, lv: 2, openHoleCount: 2 }),
    vehicleRecord({ vehicleId: 2, typeId: 2, lv: 1 }),
    vehicleRecord({ vehicleId: 3, lv: 2 }),
  ];
  me.initVehicleList({ list });
  // 10 cards from the vehicle's own reward and 8 for level 2 make 18. The two extensions cost 2 +
  // 4 = 6 of the other card.
  expect(me.getVehicleDestroyReward(me.vehicleList[1]!)).toBe('100002=5;370032=18;370062=6');
  for (const id of [1, 2]) me.vehicleList[id]!.isDestroy = true;
  // The second vehicle has an empty reward and adds only its 4 cards for level 1: 18 + 4 = 22. The
  // third is not marked and must not count.
  expect(me.getAllVehicleDestroyReward(me.vehicleList)).toBe('100002=5;370032=22;370062=6');
});

test('a vehicle of equal skills is finished', () => {
  // Exactly the price of a first modification, so gold is not what stops the vehicle with equal
  // skills.
  const me = Object.assign(player(world), { gold: '10000' });
  const canModify = (...skills: number[]) => me.getVehicleIsCanModify(vehicleRecord({ skills }));
  expect([canModify(7, 7), canModify(7, 8)]).toEqual([false, true]);
});

test('a free vehicle goes to the best talent without one', () => {
  const me = player(world);
  const levels = [9, 5, 7];
  me.initSyncTalentList({ list: levels.map((level, index) => talentRecord({ talentId: index + 1, level })) });
  me.initVehicleList({ list: [vehicleRecord({ vehicleId: 1, talentId: 1 })] });
  // The only vehicle has a driver, so two idle talents are not enough.
  expect([me.getIsFreeVehicleAndIsFreeTalent(), me.getFreeVehicleAndIsFreeTalent()]).toEqual([false, null]);
  me.syncVehicle({ vt: vehicleRecord({ vehicleId: 2 }) });
  // Talent 1 has the highest level but already drives. Of the other two, level 7 beats level 5.
  expect([me.getIsFreeVehicleAndIsFreeTalent(), me.getFreeVehicleAndIsFreeTalent()?.talentId]).toEqual([true, 3]);
});

test('the list of talents counts a car that is worked on elsewhere', () => {
  const me = player({ ...world, open: ['talentLay'] });
  me.syncVehicle({ vt: vehicleRecord({ vehicleId: 1, talentId: 1 }) });
  expect(done.names()).toContain('talentLay.updateUiByState');
});

test('all draws at once: vehicles are revealed, the rest comes in one popup', () => {
  const me = player({ ...world, open: ['vehicleShowLay'] });
  me.vehicleShowInfoList = [{ id: 1, curFriendlyValue: 0, friendlyVlaueMax: 60 }];
  me.disposeVehicleDrawAll({
    ret: 0,
    vehicleviewcost: [{ type: 1, value: 3, costTs: null }],
    vehicleviewdraw: [1, 2, 1].map(id => ({ id, isCrit: 0 })),
    vehicleview: [{ id: 1, curFriendlyValue: 60, friendlyVlaueMax: 60 }],
    reward: '400005=1;100002=8',
  });
  expect([me.vehiclePower, me.isHaveVehicleShowReward()]).toEqual([3, 0]);
  // View 1 is drawn twice and pays 20 each time, as two separate entries; view 2 has no vehicle
  // and adds nothing. The whole list is compared, so the order of the calls counts as well.
  expect(done.calls).toEqual([
    ['vehicleShowLay.showPower'],
    ['commonUi.careteMissionBattleGetReward', { vehicleList: [{ typeId: 400005 }] }],
    ['commonUi.createRewardGet', { reward: '380001=20;380001=20;100002=8' }],
    ['vehicleShowLay.updateInfo'],
  ]);
});
