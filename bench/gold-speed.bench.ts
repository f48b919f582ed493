/*
 * Times one call that sums up the gold speed of all buildings, on a player built in memory. The
 * town function fills the tables first, then hands over talents, vehicles and buildings, which
 * refer to one another by id. The same player serves all runs, and the median of their times is
 * held against the limit.
 */
import { player, talentRecord, vehicleRecord } from '../src/player/testing';
import { median } from './averages';
import { atMost } from './results';

const LIMIT = 2;
const RUNS = 200;

/**
 * Counts from 1, not 0: upTo(3) is [1, 2, 3].
 */
const upTo = (count: number) => Array.from({ length: count }, (_, index) => index + 1);
const byKey = <Row>(keys: number[], row: (key: number) => Row) => Object.fromEntries(keys.map(key => [key, row(key)]));

/** A full town: 30 buildings of 100 levels with four talents each, 60 talents, 200 vehicles. */
function town() {
  // Ids run from 200100 to 203000. The level table finds them by position: key 101 gives plots[1],
  // which is 200200, at level 1.
  const plots = upTo(30).map(plot => 200000 + plot * 100);
  const talents = upTo(60);
  const skills = { skill1: 1, skill2: 2, skill3: 3, skill4: 4, skill5: 5, skill6: 6 };
  const me = player({
    tables: {
      BuildBaseDB: byKey(plots, () => ({ staffAddGold: 250 })),
      BuildUpdateDB: byKey(upTo(3000), key => ({
        buildingId: plots[Math.floor((key - 1) / 100)]!,
        Level: ((key - 1) % 100) + 1,
        productionAddition: 1.5,
      })),
      BuildManagUpdateDB: { 0: { addition: 10 } },
      TalentDB: byKey(talents, Id => ({ Id, type: (Id % 5) + 1, quality: 3, goldSpeed: 30, ...skills })),
      TalentSkillDB: byKey(upTo(6), id => ({
        id,
        type: id === 2 ? 12 : 1,
        param1: 203000,
        param3: 10,
        param4: 2,
        isCanUpdate: 1,
      })),
      VehicleDB: { 1: { ID: 1, star: 5, vehicleType: 1, qualification: 40, bonusPercent: 10, bonusPercent2: 5 } },
      VehicleSkillDB: byKey(upTo(5), id => ({ id, effectTalentType: id })),
    },
    params: {
      TALENT_ATTRIBUTE: '5',
      TALENT_GOLDSPEED: '2;0.5',
      BUILD_TALENT_ADD: '1=0;2=10;3=20;4=40',
      VEHICLE_SKILL_APT_VALUE: '5=4=5',
      VEHICLE_SKILL_ADD_PRE: '2=20;3=50',
      VEHICLE_MAX_VACANCY: '8',
    },
  });
  me.initSyncTalentList({ list: talents.map(talentId => talentRecord({ talentId, apt: 120, level: 80 })) });
  // Vehicles 1 to 60 go to the talent of the same number; the other 140 carry talentId 0.
  me.initVehicleList({
    list: upTo(200).map(vehicleId =>
      vehicleRecord({ vehicleId, talentId: vehicleId <= 60 ? vehicleId : 0, skills: [1, 1, 2, 3] }),
    ),
  });
  // Level 90 must stay within the 100 levels that the table holds for each building.
  const staffed = (buildingId: number) => ({ buildingId, staffCount: 1500, level: 90, talentIds: [1, 2, 3, 4] });
  me.initBuildListByMsg({ buildList: plots.map(staffed) });
  return me;
}

export default async function goldSpeed() {
  const me = town();
  // Building the town stays outside the clock.
  const times = upTo(RUNS).map(() => {
    const start = performance.now();
    me.getTotalBuildGoldSpeed();
    return performance.now() - start;
  });
  const value = median(times);
  return atMost(LIMIT, 'gold-speed', value, 'ms');
}
