import { warAttackType, warVisitType } from '../src/core/enums/rivals';
import { reg } from '../src/core/registry';
import type {
  ConsortiumEnemyTemp,
  ConsortiumNoticeTemp,
  ConsortiumRecordTemp,
  ConsortiumTemp,
} from '../src/net/records';
import { MOST_NOTICES } from '../src/player/businessWar';
import { sum } from '../src/player/values';
import { ofToday } from './day';
import { defendersOf, fight, teamOf } from './fights';
import type { GameServer } from './GameServer';
import { announce, townNews } from './news';
import type { Player } from './player';
import type { Session } from './Session';
import { signatureOf, titlePlace } from './titles';

/** The business war: what a fight between two companies leaves with both of them, and in the papers. */

const { MATCH, REVENGE } = warAttackType;
const MOST_VISITS = 50;
/** Points that a player loses in a day to those who name him: several who have it in for him would take all that he wins. */
const MOST_LOST = 18;

interface Match {
  rival: number;
  talentIds: number[];
  inspires: number;
  /** A `warAttackType`. */
  kind: number;
}

declare module './player' {
  interface Player {
    /** He has fought this week, whatever is left of his score. */
    hasWarred: boolean;
    war: {
      score: number;
      match: Match | null;
      /** Who has attacked the player, the latest first. */
      visits: ConsortiumRecordTemp[];
      enemies: ConsortiumEnemyTemp[];
      /** What he has not seen yet. */
      fresh: { records: number; papers: number };
    };
  }
}

declare module './commons' {
  interface Commons {
    /** Who has beaten many at once, the latest first. */
    warNews: ConsortiumNoticeTemp[];
    /** The midnight that began the week whose scores count. */
    warWeek: number;
  }
}

/** The fight itself, and what both sides, and the papers, remember of it. */
export function attack(game: GameServer, attacker: Player, defender: Player, { talentIds, inspires, kind }: Match) {
  const inspired = (reg.db.ConsortiumBuffDB[inspires]?.attributeAddition ?? 0) / 10;
  const fought = fight(teamOf(attacker, talentIds), defendersOf(defender), { inspired });
  const { felled } = fought;
  const now = game.now();
  attacker.war.score += 2 * felled;
  defender.war.score = Math.max(0, defender.war.score - lossOf(defender, felled, kind, now));
  const who = { ...foeOf(attacker), lastupdatetime: now };
  defender.war.visits.unshift({
    ...who,
    killTalentCount: felled,
    score: attacker.war.score,
    isFight: false,
    attackType: visitOf(kind),
  });
  defender.war.visits.splice(MOST_VISITS);
  // Who takes revenge leaves no new grudge, or it would never end.
  if (felled && kind !== REVENGE) {
    const others = defender.war.enemies.filter(({ enmyUserId }) => enmyUserId !== attacker.playerId);
    defender.war.enemies = [{ ...who, enmyScore: attacker.war.score }, ...others].slice(0, MOST_VISITS);
  }
  defender.war.fresh.records = Math.min(MOST_VISITS, defender.war.fresh.records + 1);
  const session = game.online(defender.playerId);
  if (session) tellWar(session);
  if (felled > Number(reg.db.CONSORTIUM_NOTICE_TIMES)) report(game, attacker, defender, felled);
  return fought;
}

function lossOf({ war }: Player, felled: number, kind: number, now: number): number {
  const perTalent = Number(reg.db.CONSORTIUM_KILL_SCORE);
  if (kind === MATCH) return felled * perTalent;
  const named = ofToday(war.visits, now).filter(({ attackType }) => attackType !== warVisitType.MATCH);
  const before = sum(named.map(({ killTalentCount }) => killTalentCount)) * perTalent;
  return Math.min(felled * perTalent, Math.max(0, MOST_LOST - before));
}

const visitOf = (kind: number) =>
  kind === MATCH ? warVisitType.MATCH : kind === REVENGE ? warVisitType.REVENGE : warVisitType.CHALLENGE;

/** Somebody who came to fight, as the lists show him. */
export const foeOf = (player: Player) => ({
  enmyUserId: player.playerId,
  enmyNickname: player.playerName,
  enemyTitleId: player.identityId,
  enemyTitleName: titlePlace(player),
  headUrl: player.headUrl,
  unionName: player.unionName,
  city: player.city,
});

function report(game: GameServer, winner: Player, loser: Player, times: number): void {
  const notice: ConsortiumNoticeTemp = {
    ...signatureOf(winner),
    times,
    lastupdatetime: game.now(),
    fightNickName: loser.playerName,
    enemyUnionName: loser.unionName,
    enemyTitleName: titlePlace(loser),
    enemyTitleId: loser.identityId,
  };
  game.commons.warNews.unshift(notice);
  // Twice what the paper shows: whoever has chosen somebody in it still puts his team together.
  game.commons.warNews.splice(2 * MOST_NOTICES);
  announce(game, winner, townNews.WAR, times);
  for (const player of game.players.all) {
    player.war.fresh.papers = Math.min(MOST_NOTICES, player.war.fresh.papers + 1);
    const session = game.online(player.playerId);
    if (session) tellWar(session, notice);
  }
}

/** How he stands, how much of the news is new to him, and the latest of it. */
export function tellWar(session: Session, notice?: ConsortiumNoticeTemp): void {
  const { game, player } = session;
  session.push('M_ID_CONSORTIUM_INFO', { consortium: matchOf(game, player), notice });
  session.push('M_ID_CONSORTIUM_RED_POINT', player.war.fresh);
}

/** The match that waits to be fought, if there is one. */
export function matchOf(game: GameServer, { war }: Player): ConsortiumTemp {
  const { match, score } = war;
  const rival = match && game.find(match.rival);
  return {
    buyBuffTimes: match?.inspires ?? 0,
    talentIdList: match?.talentIds ?? [],
    score,
    enemyUserId: rival?.playerId ?? 0,
    enemyName: rival?.playerName ?? '',
    enemyScore: rival?.war.score ?? 0,
    enemytitleId: rival?.identityId ?? 0,
    enemyTitleName: rival ? titlePlace(rival) : '',
  };
}
