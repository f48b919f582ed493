import { systemOpenId } from '../src/core/enums/home';
import { reg } from '../src/core/registry';
import type { CooperationTemp, investmentTemp, TalentLearnSiteTemp } from '../src/net/records';
import { IDLE, investingOf } from '../src/player/companies';
import type { GameServer } from './GameServer';
import type { Filled, Player } from './player';
import { hasOpened } from './progress';
import { formulas } from './world';

/** Companies that players invest in, finish and lead into cooperations, and the sites where talents learn. */

declare module './player' {
  interface Player {
    /** The one that the player is investing in; none until the feature is open. */
    company: Filled<investmentTemp> | null;
    /** Finished ones, until each has cooperated once. */
    cooperations: CooperationTemp[];
    /** The number of the last one. */
    lastCompany: number;
    sites: TalentLearnSiteTemp[];
  }
}

/** The only slot that the client shows. */
const SLOT = 1;
/** Taps of the full amount that fill a company. */
const FULL = 30;
/** Of what the buildings earn, a new company brings so much. */
const SHARE = 0.001;

/** Strategy cards of somebody who has cooperated before. */
const CARDS = 12;

/** What a company earns that the player invests in now. */
export const worthOf = (buildings: string): string =>
  reg.arith.getNumberRemoveDian(reg.arith.add(1, reg.arith.mul(buildings, SHARE)));

/** The next to invest in. The industries take turns; taps go over from the one before. */
export function nextCompany(player: Player, now: number): Filled<investmentTemp> {
  const industries = Object.keys(reg.db.InvestCompanyDB).map(Number);
  const { singleGold = 0, investmentTimes = 0 } = investingOf(player) ?? {};
  return {
    index: SLOT,
    investmentId: industries[player.totalInvestemntTimes % industries.length]!,
    name: '',
    currentGold: '0',
    totalGold: reg.arith.getNumberRemoveDian(reg.arith.mul(singleGold, FULL)),
    exp: 0,
    investmentTimes: player.company?.investmentTimes ?? investmentTimes,
    coolTime: player.company?.coolTime ?? now,
    baseGoldSpeed: '0',
    level: 1,
    getGoldSpeed: worthOf(formulas(player).getTotalBuildGoldSpeed()),
  };
}

export const canInvest = (player: Player) => hasOpened(player, systemOpenId.SYSTEM_INVEST);
export const canCooperate = (player: Player) => hasOpened(player, systemOpenId.SYSTEM_COOPERATION);

/** A company that can cooperate from now on. */
export function found(player: Player, name: string, typeId: number, speed: string): CooperationTemp {
  const company: CooperationTemp = {
    id: ++player.lastCompany,
    name,
    typeId,
    speed,
    userid: player.playerId,
    nickName: player.playerName,
    cooperationId: 0,
    cooperationNickName: '',
    cooperationTime: 0,
    status: IDLE,
  };
  player.cooperations.push(company);
  return company;
}

/** Partners read whose they are, and whom they have offered one, also after he has changed his name. */
export function signCompanies(game: GameServer, { playerId, playerName }: Player): void {
  for (const { playerId: owner, cooperations } of game.players.all) {
    for (const cooperation of cooperations) {
      if (owner === playerId) cooperation.nickName = playerName;
      else if (cooperation.cooperationId === playerId) cooperation.cooperationNickName = playerName;
      else continue;
      game.online(owner)?.push('M_ID_COOPERATION_SYNC_INFO', { cooperation });
    }
  }
}

export const newSeat = (holeNumber: number) => ({ talentId: 0, learnTimes: 0, learnTime: 0, holeNumber });

/** Where talents learn, with one seat to begin with. */
export const newSite = (investmentId: number): TalentLearnSiteTemp => ({
  investmentId,
  lv: 1,
  totalHole: 1,
  holes: [newSeat(0)],
});

/** For a player who has been in business for a while: one half filled, three finished. */
export function settleCompanies(player: Player, now: number): void {
  const names = Object.keys(reg.db.InvestNameDB);
  for (let finished = 0; finished < 3; finished++) {
    const { investmentId, getGoldSpeed } = nextCompany(player, now);
    const { cardsArr, shortName } = reg.db.InvestCompanyDB[investmentId]!;
    player.items.push({ itemId: player.items.length + 1, itemType: cardsArr, num: CARDS, isExist: true });
    found(player, `${names[7 * finished]} ${shortName}`, investmentId, getGoldSpeed);
    player.sites.push(newSite(investmentId));
    player.totalInvestemntTimes++;
    player.totalCooperationGoldSpeed = reg.arith.add(player.totalCooperationGoldSpeed, getGoldSpeed);
  }
  player.company = nextCompany(player, now);
  player.company.currentGold = reg.arith.getNumberRemoveDian(reg.arith.div(player.company.totalGold, 2));
}
