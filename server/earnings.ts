import { reg } from '../src/core/registry';
import { heartPercent } from '../src/player/friends';
import { sum } from '../src/player/values';
import { LINEUP } from './fights';
import type { Player } from './player';
import type { Session } from './Session';
import { formulas } from './world';

/** Gold per second: what the town earns, with the bonuses of blessings, mansion and cards and the doubling card. */
export const goldSpeed = (player: Player, now: number): string =>
  speedOf(player, now, formulas(player).getTotalBuildGoldSpeed());

function speedOf(player: Player, now: number, buildings: string): string {
  const { arith, db } = reg;
  const week = player.weekCardEndTime > now ? db.weekAddGoldAdition : 0;
  const card = player.goldSpeedAddEndTime > now ? player.goldSpeedAddValue / 1000 : 1;
  const passing = heartPercent(player.heartNum) + week;
  return arith.getNumberRemoveDian(arith.mul(withBonus(player, now, buildings, passing), card));
}

/** What `buildings` earn with the bonuses that stay, and with `passing` percent more. */
function withBonus(player: Player, now: number, buildings: string, passing = 0): string {
  const { arith, db } = reg;
  const lifelong = player.lifelongCardEndTime > now ? db.lifelongAddGoldAdition : 0;
  const mansion = Math.trunc((db.MansionUpdateDB[player.mansionLevel]?.addGoldAddition ?? 0) / 10);
  const town = arith.mul(buildings, (100 + mansion + lifelong + passing) / 100);
  return arith.add(town, player.totalCooperationGoldSpeed);
}

/** Counts anew what the company earns and how strong its talents are. */
export function assess(player: Player, now: number): void {
  const user = formulas(player);
  const buildings = user.getTotalBuildGoldSpeed();
  player.goldSpeed = speedOf(player, now, buildings);
  if (reg.arith.isBig(buildings, player.bestBuildings)) player.bestBuildings = buildings;
  player.steadySpeed = reg.arith.getNumberRemoveDian(withBonus(player, now, player.bestBuildings));
  const abilities = Object.values(user.talentList).map(talent => user.getTalentAllAttriValue(talent));
  player.strength = sum(abilities);
  player.prowess = sum(abilities.sort((a, b) => b - a).slice(0, LINEUP));
}

/** Books what came in since the last time: from the buildings, and from the mansion's automatic taps. */
export function bookGold(player: Player, now: number): void {
  const cardEnd = player.goldSpeedAddEndTime;
  if (player.goldTime < cardEnd && cardEnd < now) {
    book(player, cardEnd);
    player.goldSpeed = goldSpeed(player, cardEnd);
  }
  book(player, now);
}

function book(player: Player, until: number): void {
  const { arith, db } = reg;
  const { addGoldSpeed = 0, autoClickTimes = 0 } = db.MansionUpdateDB[player.mansionLevel] ?? {};
  const speed = arith.add(player.goldSpeed, addGoldSpeed * autoClickTimes);
  player.gold = arith.add(player.gold, arith.mul(speed, Math.max(0, until - player.goldTime)));
  player.goldTime = until;
}

/** After anything that changes what the town earns. */
export function updateGoldSpeed({ game, player }: Session): void {
  bookGold(player, game.now());
  assess(player, game.now());
}

export function tellGoldSpeed(session: Session): void {
  updateGoldSpeed(session);
  const { gold, goldSpeed } = session.player;
  session.push('M_ID_SYNC_GOLD_SPEED', { totalGold: gold, goldSpeed });
}
