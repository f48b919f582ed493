/*
 * Answers what a player asks about his plots: opening and raising a building, hiring staff,
 * posting talents and training managers. Each answer first checks the request with demand, which
 * ends it with a refusal, then takes the price if there is one, and only then changes the player's
 * record. All of them end by telling the new gold speed, since staff, levels, talents and managers
 * bear on it. On greeting, the player is sent his buildings and managers as they stand.
 */
import { prize } from '../../assets/tables/ids';
import { buildingPostType } from '../../src/core/enums/town';
import { reg } from '../../src/core/registry';
import type { buildingTemp } from '../../src/net/records';
import { levelRow } from '../../src/player/tables';
import { chance } from '../draws';
import { bookGold, tellGoldSpeed } from '../earnings';
import type { Answers, Feature } from '../feature';
import type { Player } from '../player';
import { count } from '../progress';
import { pay } from '../purse';
import { demand, refusals } from '../refusals';
import { employs } from '../roster';
import type { Session } from '../Session';
import { formulas } from '../world';

/**
 * Bounds the loop that adds up prices one by one: 1000 in one request are accepted, 1001 are
 * refused.
 */
const MOST_HIRES = 1000;

/** Plots, staff and their managers. */
const answers: Answers = {
  M_ID_UNLOCK_BUILD(session, { buildingId }) {
    const { player } = session;
    const row = reg.db.BuildBaseDB[buildingId];
    // Plots open one after the other, and an unknown id has no row and is refused here too.
    demand(row && formulas(player).getLastCanBuildId() === buildingId, refusals.plotLocked);
    demand(reg.arith.isBigSame(player.goldSpeed, row.goldSpeed), refusals.speedTooLow);
    demand(player.missionPassId >= row.companyCount, refusals.stageFirst);
    pay(session, row.consume);
    const building = { buildingId, staffCount: 1, level: 1, talentIds: [] };
    player.buildings.push(building);
    tellGoldSpeed(session);
    return { building };
  },

  M_ID_UPDATE_BUILD(session, { buildingId }) {
    const building = owned(session.player, buildingId);
    // The row of the present level holds what the step to the next one takes, in staff and in
    // price.
    const row = levelRow(buildingId, building.level);
    demand(row && building.level < formulas(session.player).buildMaxLevel, refusals.topLevel);
    demand(building.staffCount >= row.needStaffCount, refusals.staffFirst);
    pay(session, row.consume);
    building.level++;
    count(session, 'upgrades', 1, buildingId);
    tellGoldSpeed(session);
    return { building };
  },

  M_ID_RECRUIT_STAFF(session, { buildingId, staffCount }) {
    const building = owned(session.player, buildingId);
    // Without a number one is hired; a 0 that was sent stays 0 and is refused.
    const hires = staffCount ?? 1;
    demand(hires > 0 && hires <= MOST_HIRES, refusals.notNow);
    // Must come before gold is read below, or what was earned since the last booking would be
    // missing from it.
    bookGold(session.player, session.game.now());
    const player = formulas(session.player);
    const { gold } = session.player;
    // With 100 gold and prices of 40, 45 and 50 the sum goes 40, 85, 135. Once it is above the
    // gold the loop stops, and pay refuses the price.
    let price = '0';
    // What is too dear already isn't reckoned up to its end: a thousand prices take a while, and everybody waits for it.
    for (let hired = 0; hired < hires && reg.arith.isBigSame(gold, price); hired++) {
      // Each one is priced by the staff there would be by then: from 5 staff, three hires are
      // reckoned at 5, 6 and 7.
      price = reg.arith.add(price, player.getBuildStaffCost(buildingId, building.staffCount + hired));
    }
    pay(session, prize({ gold: price }));
    building.staffCount += hires;
    count(session, 'hires', hires, buildingId);
    tellGoldSpeed(session);
    return { building };
  },

  M_ID_BUILD_CONSTITUTE(session, { buildingId, talentIds, operate }) {
    const { player } = session;
    const building = owned(player, buildingId);
    // Ids sent twice count once, so they can't use up places. Dismissing empties the building
    // whatever ids came with it.
    const wanted = operate === buildingPostType.DISMISS ? [] : [...new Set(talentIds)];
    const able = formulas(player).getBuildTalenAddSkillById(buildingId).talent;
    demand(
      wanted.every(id => employs(player, id)),
      refusals.notHired,
    );
    demand(
      wanted.every(id => able.includes(id)),
      refusals.unsuited,
    );
    demand(wanted.length <= reg.db.buildMaxEmpoyTalentNum, refusals.seatsTaken);
    leaveOtherBuildings(session, building, wanted);
    building.talentIds = wanted;
    tellGoldSpeed(session);
    return { building };
  },

  M_ID_UPDATE_BUILDING_MANAGER(session, { buildMangerId }) {
    const { player } = session;
    const { buildManagerList, StaffManagerStarPer: step } = formulas(player);
    // A copy, so that a refusal below leaves the manager as he was. An unknown id gives an empty
    // object, which the next line refuses.
    const manager = { ...buildManagerList[buildMangerId]! };
    demand(manager.id, refusals.notNow);
    // With a step of 100, an exp of 250 stands at 2 and needs row 3. Where no row follows, he is
    // at the top.
    const next = reg.db.BuildManagUpdateDB[Math.floor(manager.exp / step) + 1];
    demand(next, refusals.managerTop);
    pay(session, next.consume);
    // The first step is certain. Later ones succeed by chance in thousandths, 250 being one in
    // four, and are paid for either way.
    if (manager.exp === 0) manager.exp = step;
    else if (chance() < next.fakeprobability / 1000) manager.exp += next.addExp;
    player.managers = [...player.managers.filter(({ id }) => id !== manager.id), manager];
    tellGoldSpeed(session);
    return { buildManager: manager };
  },
};

function owned(player: Player, buildingId: number): buildingTemp {
  const building = player.buildings.find(other => other.buildingId === buildingId);
  demand(building, refusals.plotLocked);
  return building;
}

/** Nobody works in two places. */
function leaveOtherBuildings(session: Session, building: buildingTemp, talentIds: number[]): void {
  // Found before the ids are taken out, since afterwards nothing would tell which buildings to
  // report.
  const left = session.player.buildings.filter(
    other => other !== building && other.talentIds.some(id => talentIds.includes(id)),
  );
  for (const other of left) other.talentIds = other.talentIds.filter(id => !talentIds.includes(id));
  if (left.length) session.push('M_ID_SYNC_BUILD_DATA', { buildList: left });
}

export const buildings: Feature = {
  answers,
  greet(session) {
    session.push('M_ID_BUILDING_LIST', { buildList: session.player.buildings });
    session.push('M_ID_BUILDING_MANAGER', { buildMangerList: session.player.managers });
  },
};
