import { prize } from '../../assets/tables/ids';
import { systemOpenId } from '../../src/core/enums/home';
import { reg } from '../../src/core/registry';
import type { WorldBossTemp } from '../../src/net/records';
import { mayTrade, sectionAt, type TradeWarRank } from '../../src/player/tradeWar';
import { hourOn } from '../day';
import type { Answers, Feature } from '../feature';
import type { GameServer } from '../GameServer';
import { sendLetter } from '../letters';
import { townNews } from '../news';
import { lot } from '../people/whims';
import type { Player } from '../player';
import { count, demandOpened } from '../progress';
import { earn } from '../purse';
import { demand, refusals } from '../refusals';
import { formulas } from '../world';
import { ownTalent } from './talents';

declare module '../commons' {
  interface Commons {
    /** The latest of each section of the day, by its number. */
    tradeWar: Record<number, Campaign>;
  }
}

interface Campaign {
  /** Server time. */
  end: number;
  isPaid: boolean;
  fighters: Record<number, Fighter>;
  /** How it ended, by group: the people of the town go on growing. */
  boards?: Record<number, Rank[]>;
}

type Rank = TradeWarRank & { harm: number };

interface Fighter {
  group: number;
  boss: WorldBossTemp;
  /** Bosses beaten, and all the harm done, which parts those who have beaten as many. */
  gate: number;
  harm: number;
  /** Server time of his latest blow: whoever has done as much, and earlier, stands before him. */
  struck: number;
}

/** From these identities on a player is in the next group. The first one is for nobody: its bosses fall at once. */
const GROUPS = [0, 0, 16, 20, 23];
const groupOf = ({ identityId }: Player) => GROUPS.filter(first => identityId >= first).length;

/** Whoever has fought today stays in his group until midnight: on the boards of the next one he has no rank. */
function groupToday(game: GameServer, player: Player): number {
  const today = reg.time.getCurZeroTime(game.now());
  const sections = Object.values(game.commons.tradeWar).filter(({ end }) => end > today);
  const fought = sections.flatMap(({ fighters }) => fighters[player.playerId] ?? []);
  return fought.at(-1)?.group ?? groupOf(player);
}

const MOST_ROWS = 100;

const answers: Answers = {
  M_ID_GET_WORLD_BOSS_GROUP_INFO({ game, player }) {
    const { section } = sectionAt(game.now());
    return {
      group: groupToday(game, player),
      businessCoin: player.businessCoin,
      timeSection: section,
      lastChallegeBossInfo: campaignNow(game)?.fighters[player.playerId]?.boss,
    };
  },

  M_ID_FIGHT_WORLD_BOSS(session, { talantId }) {
    const { game, player } = session;
    demandOpened(player, systemOpenId.SYSTEM_TRADE_WAR);
    const campaign = campaignNow(game);
    demand(campaign, refusals.notOpenNow);
    const talent = ownTalent(player, talantId);
    demand(mayTrade(talent, game.now()), refusals.noFightsLeft);
    campaign.fighters[player.playerId] ??= recruit(game, player);
    const fighter = campaign.fighters[player.playerId]!;
    demand(fighter.boss.bossId, refusals.allBeaten);

    const user = formulas(player);
    const isBeaten = strike(fighter, user.getTalentAllAttriValue(user.talentList[talantId]));
    fighter.struck = game.now();
    talent.nextChallengeWorldBossTs = campaign.end;
    session.push('M_ID_SYNC_TALENT_LIST', { list: [talent] });
    const reward = spoils(fighter.group, isBeaten);
    earn(session, reward);
    count(session, 'tradeFights');
    return { challageRet: Number(isBeaten), bossInfo: fighter.boss, reward };
  },
};

/** The section that is open, if there is one. */
function campaignNow(game: GameServer): Campaign | undefined {
  const { section } = sectionAt(game.now());
  return section ? latestOf(game, section) : undefined;
}

/** The town fights in each section, also while nobody plays. */
function latestOf(game: GameServer, section: number): Campaign {
  const { tradeWar } = game.commons;
  const end = latestEnd(section, game.now());
  const known = tradeWar[section];
  if (known?.end === end) return known;
  payRanks(game, section);
  if (game.now() < end) game.talk({ type: townNews.TRADE_WAR, content: String(section), sendTime: game.now() });
  const latest = { end, isPaid: false, fighters: {} };
  tradeWar[section] = latest;
  return latest;
}

/** When the section ends that has begun last, today or yesterday. */
function latestEnd(section: number, now: number): number {
  const { [0]: length = 0, [section]: start = 0 } = reg.db.TradeWarTimeParams;
  const today = hourOn(now, start);
  return (today > now ? hourOn(reg.time.getZeroTimeIn(-1, now), start) : today) + length;
}

function recruit(game: GameServer, player: Player): Fighter {
  const group = groupToday(game, player);
  const { bossId, bossBlood } = reg.db.TradeWarFirstBoss[group]![sectionAt(game.now()).section]!;
  return { group, boss: { bossId, curBlood: bossBlood }, gate: 0, harm: 0, struck: 0 };
}

/** A blow takes off what the talent is able to. What is left of it does not reach the next boss. */
function strike(fighter: Fighter, ability: number): boolean {
  const { group, boss } = fighter;
  const harm = Math.min(boss.curBlood, Math.floor(ability));
  fighter.harm += harm;
  if (harm < boss.curBlood) {
    fighter.boss = { ...boss, curBlood: boss.curBlood - harm };
    return false;
  }
  const bosses = bossesOf(group, reg.db.TradeWar[group]![boss.bossId]!.type);
  const next = bosses[bosses.findIndex(({ bossId }) => bossId === boss.bossId) + 1];
  fighter.gate++;
  fighter.boss = { bossId: next?.bossId ?? 0, curBlood: next?.bossBlood ?? 0 };
  return true;
}

const bossesOf = (group: number, section: number) =>
  reg.db.WorldBossDB[group]?.bossList.filter(({ type }) => type === section) ?? [];

const spoils = (group: number, isBeaten: boolean) =>
  prize({ talentExp: 20 * 4 ** (group - 1), ...(isBeaten && { tradeCoins: 2 * group }) });

/** The best first. The people of the town send their talents one after the other while the section is open. */
function ranked(game: GameServer, group: number, section: number): Rank[] {
  const campaign = game.commons.tradeWar[section];
  if (!campaign) return [];
  if (campaign.boards) return campaign.boards[group] ?? [];
  const fighterOf = ({ playerId }: Player) => campaign.fighters[playerId]!;
  // Everybody looks here after each of his fights, and whoever is asked of `game.find` is saved anew.
  const fighters = game.players.all
    .filter(player => fighterOf(player)?.group === group)
    .sort((one, other) => fighterOf(one).struck - fighterOf(other).struck)
    .map(player => {
      const { gate, harm } = fighterOf(player);
      return { uid: player.playerId, name: player.playerName, gate, harm };
    });
  const [length = 0] = reg.db.TradeWarTimeParams;
  const passed = Math.min(1, 1 - (campaign.end - game.now()) / length);
  const bosses = bossesOf(group, section);
  const people = game.population.all
    .filter(person => groupOf(person) === group)
    .map(({ playerId: uid, playerName: name, strength }) => {
      const harm = strength * passed * diligence(uid, campaign.end);
      return { uid, name, gate: beatenBy(harm, bosses), harm };
    });
  return [...fighters, ...people].filter(({ gate }) => gate > 0).sort((a, b) => b.gate - a.gate || b.harm - a.harm);
}

/** How many of his talents somebody sends this time. */
const diligence = (uid: number, end: number) => 0.3 + 0.6 * lot(uid, end);

function beatenBy(harm: number, bosses: { bossBlood: number }[]): number {
  let left = harm;
  const survivor = bosses.findIndex(({ bossBlood }) => {
    left -= bossBlood;
    return left < 0;
  });
  return survivor < 0 ? bosses.length : survivor;
}

/** What the backend answers about a group's board of one section. */
export function tradeWarBoard(game: GameServer, group: number, section: number, uid: number) {
  const board = ranked(game, group, section);
  const place = board.findIndex(rank => rank.uid === uid);
  // The made-up people are at home on each server.
  const home = (id: number) => (game.population.isOne(id) ? game.look(uid)?.serverId : undefined);
  const user = board.slice(0, MOST_ROWS).map(rank => ({
    uid: rank.uid,
    name: rank.name,
    gate: rank.gate,
    serverId: home(rank.uid),
  }));
  return { rank: group, time: section, user, self: place + 1, gate: board[place]?.gate ?? 0 };
}

/** Rewards for their ranks come by mail, once. */
function payRanks(game: GameServer, section: number): void {
  const campaign = game.commons.tradeWar[section];
  if (!campaign || campaign.isPaid) return;
  campaign.isPaid = true;
  campaign.boards = Object.fromEntries(GROUPS.map((_, index) => [index + 1, ranked(game, index + 1, section)]));
  for (const [id, { group }] of Object.entries(campaign.fighters)) {
    const player = game.find(Number(id));
    const rank = ranked(game, group, section).findIndex(({ uid }) => uid === Number(id)) + 1;
    const reward = reg.db.getTradeWarRankRewardsStr(group, section, rank);
    if (!player || !reward) continue;
    const content = `亲爱的老板：<br/>第${section}场贸易战争已经收兵，您名列第${rank}名，这是您的奖励。`;
    sendLetter(game, player, { title: '贸易战争排行奖励', content, prize: reward });
  }
}

export const tradeWar: Feature = {
  answers,
  found: () => ({ tradeWar: {} }),
  pulse(game) {
    for (let section = 1; section < reg.db.TradeWarTimeParams.length; section++) {
      if (latestOf(game, section).end <= game.now()) payRanks(game, section);
    }
  },
};
