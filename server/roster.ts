import { reg } from '../src/core/registry';
import type { Talent } from '../src/data/rows';
import type { TalentTemp, VehicleTemp } from '../src/net/records';
import { findRow } from '../src/player/tables';
import { APTITUDE_SLOT, openSkills } from '../src/player/talentFormulas';
import { chance, pick } from './draws';
import type { Player } from './player';

const SKILL_SLOTS = 6;
export const DAILY_FIGHTS = 3;

/** So often a talent fights for seats in a day: once more while the player has a privilege card. */
export const seatFights = ({ weekCardEndTime, lifelongCardEndTime }: Player, now: number): number =>
  DAILY_FIGHTS + Number(Math.max(weekCardEndTime, lifelongCardEndTime) >= now);

/** Whether somebody works for him. */
export const employs = ({ talents }: Pick<Player, 'talents'>, id: number): boolean =>
  talents.some(({ talentId }) => talentId === id);

/** Whoever comes with a level has the stars that it takes. */
export function newTalent(talentId: number, level = 1): TalentTemp {
  const row = reg.db.TalentDB[talentId];
  const stars = Object.values(reg.db.TalentUpdateStarDB);
  const { star } = stars.find(cap => cap.level >= level) ?? stars.at(-1)!;
  return {
    talentId,
    apt: row ? inborn(row) : 0,
    level,
    star,
    lvs: openSlots([], row?.quality ?? 1, star),
    exp: 0,
    richareaId: 0,
    richareaFightTimes: DAILY_FIGHTS,
    richareaBuyTimes: 0,
    consortiumFightTimes: DAILY_FIGHTS,
    consortiumChallengeTimes: DAILY_FIGHTS,
    consortiumBuyTimes: 0,
    consortiumCurTotalFightTimes: 0,
    coolStartTime: 0,
    attackUnionBoosTime: 0,
    unionFightTimes: 0,
    curApt: null,
    curAttriValue: null,
    vehicleTypeId: null,
    nextSignUpTs: 0,
    nextJoinPartyTs: 0,
    nextChallengeWorldBossTs: 0,
  };
}

/** Players are told a newcomer's whole aptitude. Whatever a skill of his adds to it is counted with that skill. */
function inborn({ quality, qualification, skill4 }: Talent): number {
  const isTaught = openSkills(quality, 1) > APTITUDE_SLOT;
  return qualification - (isTaught ? reg.db.TalentSkillDB[skill4]!.param3 : 0);
}

/** The levels of all skills; one that a star opens begins at 1. */
export const openSlots = (levels: number[], quality: number, star: number): number[] =>
  Array.from({ length: SKILL_SLOTS }, (_, slot) => levels[slot] || Number(slot < openSkills(quality, star)));

/** The next level of a vehicle, if there is one. */
export const nextStrength = ({ typeId, lv }: VehicleTemp) =>
  findRow(reg.db.VehicleStrengthenDB, { star: reg.db.VehicleDB[typeId]!.star, level: lv + 1 });

/** A new vehicle has as many skills as its star counts, each drawn by lot. */
export function newVehicle(player: Player, typeId: number): VehicleTemp {
  const { db } = reg;
  const slots = db.skillAptValues[db.VehicleDB[typeId]?.star ?? 1]?.skillNum ?? 1;
  const skills = Object.values(db.VehicleSkillDB);
  return {
    vehicleId: Math.max(0, ...player.vehicles.map(vehicle => vehicle.vehicleId)) + 1,
    typeId,
    lv: 0,
    talentId: 0,
    list: Array.from({ length: slots }, (_, pos) => ({
      pos,
      skillId: pick(skills).id,
      value: 1 + Math.floor(chance() * 5),
    })),
    equipTimes: 1,
    modifyTimes: 0,
    buyTimes: 0,
    openHoleCount: 0,
    unionFightTimes: 0,
    skillUnlockState: 0,
  };
}
