/*
 * Handles what a player does with his vehicles: drivers, strength, skills, slots and scrapping.
 * Most requests first find the vehicle among the player's own, then check the rules, take the
 * payment and only then change it, so that a refusal costs nothing. Changes to strength or skills
 * end in tell, which reckons anew whether another slot may be opened and sends the vehicle and the
 * income. A rerolled skill waits in tunedSkills until the player takes or declines it. Dawn renews
 * the free change of driver.
 */
import { prize } from '../../assets/tables/ids';
import { reg } from '../../src/core/registry';
import type { VehicleSkillTemp, VehicleTemp } from '../../src/net/records';
import { SUITED } from '../../src/player/vehicleFormulas';
import { extensionCost, type VehicleEntry } from '../../src/player/vehicles';
import { draw, odds, pick } from '../draws';
import { tellGoldSpeed } from '../earnings';
import type { Answers, Feature } from '../feature';
import type { Player } from '../player';
import { count } from '../progress';
import { earn, pay } from '../purse';
import { demand, refusals } from '../refusals';
import { nextStrength } from '../roster';
import type { Session } from '../Session';
import { formulas } from '../world';
import { ownTalent } from './talents';

declare module '../player' {
  interface Player {
    /** By vehicle: a skill that was paid for and waits to be taken or thrown away. */
    tunedSkills: Record<number, VehicleSkillTemp>;
  }
}

/** Skills of that many per cent open further slots of the better vehicles. */
const MASTERY = 30;

const answers: Answers = {
  M_ID_LOOK_VEHICLE({ game }, { playerId }) {
    const person = game.find(playerId);
    demand(person, refusals.noSuchPlayer);
    return { playerName: person.playerName, list: person.vehicles };
  },

  M_ID_TALENT_EQUIP_VEHICLE(session, { talentId, vehicleId }) {
    const { player } = session;
    ownTalent(player, talentId);
    const former = player.vehicles.find(vehicle => vehicle.talentId === talentId);
    // A vehicleId of 0 means that the talent gets out of whatever he drives now; if he drives
    // nothing, there is no vehicle and the request is refused.
    const vehicle = vehicleId ? ownVehicle(player, vehicleId) : former;
    demand(vehicle, refusals.noVehicle);
    // Both the newcomer and the driver he displaces are checked, as neither may change vehicles
    // while he is in a match.
    const drivers = [talentId, vehicle.talentId];
    demand(!player.war.match?.talentIds.some(id => drivers.includes(id)), refusals.busy);
    // Only a move to another vehicle costs something. Getting out, or choosing the same vehicle
    // again, is free.
    if (vehicleId && vehicle !== former) payEquip(session, vehicle);
    // This must come before the new driver is set: when both are the same vehicle, the other order
    // would leave it empty.
    if (former) former.talentId = 0;
    vehicle.talentId = vehicleId ? talentId : 0;
    // The answer carries only the vehicle asked for, so the one he left is sent separately.
    if (former && former !== vehicle) session.push('M_ID_SYNC_VEHICLE', former);
    tellGoldSpeed(session);
    return { vt: vehicle };
  },

  M_ID_VEHICLE_USE_ITEM(session, { vehicleId }) {
    const vehicle = ownVehicle(session.player, vehicleId);
    const next = nextStrength(vehicle);
    demand(next, refusals.vehicleTop);
    pay(session, next.cost);
    vehicle.lv++;
    count(session, 'strengthenings');
    tell(session, vehicle);
    return {};
  },

  M_ID_VEHICLE_MODIFY_DATA(session, { vehicleId, pos, customModify }) {
    const { player } = session;
    const vehicle = ownVehicle(player, vehicleId);
    // Refuses a slot that has not been opened, and with it any position outside the list.
    demand(vehicle.list[pos], refusals.skillLocked);
    const gold = formulas(player).getVehicleCurModifyCost(vehicle);
    pay(session, customModify ? prize({ modifyCard: 1 }) : prize({ gold }));
    // Counted for cards as well as for gold, so a reroll by card also makes the next one dearer in
    // gold.
    vehicle.modifyTimes = (vehicle.modifyTimes ?? 0) + 1;
    count(session, 'modifications');
    const skillId = pick(Object.values(reg.db.VehicleSkillDB)).id;
    const skill = { pos, skillId, value: draw(customModify ? odds.tunedSkillValue : odds.skillValue) };
    // The vehicle itself is unchanged until the player agrees. There is one place per vehicle, so
    // another reroll replaces a skill still waiting, even one for a different slot.
    player.tunedSkills[vehicleId] = skill;
    return { vehicleId, ...skill, modifyTimes: vehicle.modifyTimes };
  },

  M_ID_VEHICLE_MODIFY_AGREE(session, { vehicleId, pos, isAgree }) {
    const { player } = session;
    const vehicle = ownVehicle(player, vehicleId);
    const skill = player.tunedSkills[vehicleId];
    demand(skill?.pos === pos, refusals.notNow);
    // Removed whatever the player decides, so a skill paid for once cannot be taken a second time.
    delete player.tunedSkills[vehicleId];
    if (!isAgree) return {};
    vehicle.list[pos] = skill;
    tell(session, vehicle);
    return {};
  },

  M_ID_VEHICLE_SKILL_EXTEND(session, { vehicleId }) {
    const vehicle = ownVehicle(session.player, vehicleId);
    const { length } = vehicle.list;
    demand(length < Number(reg.db.VEHICLE_MAX_VACANCY), refusals.slotsFull);
    // The bit must be the one for the very next slot. With three slots in the list that is 1 << 3
    // = 8; a bit left from a shorter list does not fit.
    demand((vehicle.skillUnlockState ?? 0) & (1 << length), refusals.skillLocked);
    pay(session, prize({ extensionCard: extensionCost(vehicle) }));
    vehicle.openHoleCount = (vehicle.openHoleCount ?? 0) + 1;
    vehicle.list.push({
      pos: length,
      skillId: pick(Object.values(reg.db.VehicleSkillDB)).id,
      value: draw(odds.skillValue),
    });
    tell(session, vehicle);
    return {};
  },

  M_ID_VEHICLE_DESTROY(session, { vehicleId }) {
    demand(!ownVehicle(session.player, vehicleId).talentId, refusals.driven);
    const { rewards } = scrap(session, [vehicleId]);
    return { vehicleId, rewards };
  },

  /** What is in use stays. */
  M_ID_ALL_VEHICLE_DESTROY(session, { vehicleId }) {
    // Vehicles that are driven or not his are left out without a word. The request is refused only
    // if nothing remains, and the answer names those that really went.
    const free = session.player.vehicles.filter(vehicle => vehicleId.includes(vehicle.vehicleId) && !vehicle.talentId);
    demand(free.length, refusals.notNow);
    return scrap(
      session,
      free.map(vehicle => vehicle.vehicleId),
    );
  },
};

/**
 * Looks only among the player's own vehicles, so the number of somebody else's is refused like an
 * unknown one.
 */
function ownVehicle({ vehicles }: Player, vehicleId: number): VehicleTemp {
  const vehicle = vehicles.find(other => other.vehicleId === vehicleId);
  demand(vehicle, refusals.noVehicle);
  return vehicle;
}

function payEquip(session: Session, vehicle: VehicleTemp): void {
  // With one free change and none bought, the first change leaves 0 free, the second costs the
  // price for 0 and the third the price for 1. The count rises after payment, so a refusal does
  // not make the next try dearer.
  const [free, bought] = [vehicle.equipTimes ?? 0, vehicle.buyTimes ?? 0];
  if (free > 0) vehicle.equipTimes = free - 1;
  else {
    pay(session, prize({ diamonds: formulas(session.player).getVehicleEquipCost(bought) }));
    vehicle.buyTimes = bought + 1;
  }
}

/** After a change that its driver feels, and the town with him. */
function tell(session: Session, vehicle: VehicleTemp): void {
  // Reckoned before the vehicle is sent, as the client gets this field with it and a later request
  // to open a slot relies on it.
  vehicle.skillUnlockState = nextSlot(vehicle);
  session.push('M_ID_SYNC_VEHICLE', vehicle);
  tellGoldSpeed(session);
}

/** The bit of the slot that may be opened now; the further it is, the more masterly skills it asks for. */
function nextSlot({ typeId, list }: VehicleTemp): number {
  const { star } = reg.db.VehicleDB[typeId]!;
  const masterly = list.filter(({ value }) => value >= MASTERY).length;
  // A vehicle may have as many slots as stars without any masterly skill, and each slot from there
  // on asks for one more. If 4 stars reach SUITED, 4 slots need none and give 1 << 4 = 16, while 6
  // slots need two skills of 30 or more. Otherwise it is 0, and no slot can be opened.
  return star >= SUITED && masterly >= list.length - star ? 1 << list.length : 0;
}

function scrap(session: Session, vehicleId: number[]): { vehicleId: number[]; rewards: string } {
  const { player } = session;
  const user = formulas(player);
  const scrapped = Object.values(user.vehicleList).filter(vehicle => vehicleId.includes(vehicle.vehicleId));
  // The reward formula gets marked copies, so the player's own records do not carry the mark.
  const marked = scrapped.map((vehicle): VehicleEntry => ({ ...vehicle, isDestroy: true }));
  // Reckoned while the player still has the vehicles, before the list is cut down.
  const rewards = user.getAllVehicleDestroyReward(marked);
  player.vehicles = player.vehicles.filter(vehicle => !vehicleId.includes(vehicle.vehicleId));
  // A skill still waiting goes with its vehicle, otherwise its entry would stay behind for good.
  for (const id of vehicleId) delete player.tunedSkills[id];
  earn(session, rewards);
  return { vehicleId, rewards };
}

export const vehicles: Feature = {
  answers,
  begin: () => ({ tunedSkills: {} }),
  /** Each may change its driver once a day for nothing. */
  dawn(player) {
    for (const vehicle of player.vehicles) {
      // Set and not added to, so free changes that were not used do not pile up. With buyTimes at
      // 0 the price starts from the bottom again.
      vehicle.equipTimes = 1;
      vehicle.buyTimes = 0;
    }
  },
  // Sends the whole list, because dawn has changed the counts of every vehicle.
  tellDay(session) {
    const { player } = session;
    session.push('M_ID_VEHICLE_LIST', { list: player.vehicles });
  },
};
