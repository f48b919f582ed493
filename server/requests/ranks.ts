import { prize } from '../../assets/tables/ids';
import { MINUTE } from '../../src/core/CommonTime';
import { rankType, rankWorshipType } from '../../src/core/enums/social';
import { worshipGold } from '../../src/player/ranks';
import { LARGEST } from '../../src/player/values';
import {
  isNeighbour,
  isWith,
  localUnions,
  placeOf,
  playerBoard,
  rankedUnion,
  serverOf,
  standingsOf,
  unionStandings,
} from '../boards';
import type { Answers, Feature } from '../feature';
import type { GameServer } from '../GameServer';
import { announce, townNews } from '../news';
import { count } from '../progress';
import { earn } from '../purse';
import { demand, refusals } from '../refusals';
import type { Session } from '../Session';
import { sendOtherData } from '../state';

declare module '../commons' {
  interface Commons {
    /** Who leads the boards that are talked about, by their numbers and that of the server. */
    leaders: Record<string, number>;
  }
}

/** At the boards that the ranking screen shows. Those across servers are hidden. */
const STATUES = [rankWorshipType.GOLD_SPEED, rankWorshipType.CONSORTIUM_TURN_TIMES, rankWorshipType.TALENT_ATTRI];

const answers: Answers = {
  M_ID_PLAYER_RANK: ({ game, player }, { type }) => playerBoard(game, player, type),

  M_ID_CROSS_PLAYER_RANK({ game, player }, { type }) {
    const { worldRanks, myRank } = playerBoard(game, player, type, standingsOf(game, type));
    const rankList = worldRanks.rankList.map(entry => ({
      ...entry,
      serverId: serverOf(game.look(entry.playerId)!, player),
    }));
    return { myRank, worldRanks: { rankList } };
  },

  M_ID_CROSS_UNION_RANK_LIST({ game, player }) {
    const board = unionStandings(game, rankType.GOLD_SPEED);
    const rankList = board.map(union => ({ serverId: serverOf(union.master, player), ...rankedUnion(union) }));
    return { worldRanks: { rankList }, myRank: placeOf(board, ({ unionName }) => unionName === player.unionName) };
  },

  M_ID_UNION_ACTIVITY_RANK({ game, player }, { type }) {
    const board = localUnions(game, player, type);
    const own = board.find(union => isWith(player, union));
    const rankList = board.map(({ unionId, unionName, experience, master, value }) => ({
      unionId,
      unionName,
      masterName: master.playerName,
      experience,
      totalAsset: value,
    }));
    return { worldRanks: { rankList }, myRank: placeOf(board, union => union === own), value: own?.value ?? '0' };
  },

  M_ID_GET_PLAYER_UNION_ATTRI({ game }, { unionId, actId }) {
    const values = new Map(standingsOf(game, actId).map(({ person, value }) => [person.playerId, value]));
    const members = unionStandings(game, actId).find(union => union.unionId === unionId)?.members ?? [];
    return {
      list: members.map(member => ({
        name: member.playerName,
        headUrl: member.headUrl,
        attri: values.get(member.playerId) ?? '0',
      })),
    };
  },

  M_ID_RANK_WORSHIP: worship,
};

/** Each board once a day. */
function worship(session: Session, { type }: { type: number }) {
  const { player } = session;
  const statue = 2 ** type;
  demand(STATUES.includes(type), refusals.notNow);
  demand((player.worshipTimes & statue) === 0, refusals.usedUpToday, sendOtherData);
  player.worshipTimes |= statue;
  const gold = worshipGold(player);
  earn(session, prize({ gold }));
  count(session, 'bows');
  return { gold: Math.min(Number(gold), LARGEST), worshipTimes: player.worshipTimes };
}

/** The boards whose leaders are talked about, and how a notice calls them. */
const FAMOUS: Record<number, string> = {
  [rankType.GOLD_SPEED]: '赚钱榜',
  [rankType.CONSORTIUM_TURN_TIMES]: '商战榜',
  [rankType.TALENT_ATTRI]: '人才榜',
};

/**
 * Once a minute. Whom the town finds at the top on its first day is no news. Everybody hears of each server's leader, so
 * the notice names the server, unless one of the made-up people leads on all.
 */
function pulse(game: GameServer, since: number): void {
  if (Math.floor(since / MINUTE) === Math.floor(game.now() / MINUTE)) return;
  const { leaders } = game.commons;
  for (const [type, board] of Object.entries(FAMOUS)) {
    const standings = standingsOf(game, Number(type));
    const isEverywhere = !standings[0]?.person.account;
    for (const server of game.servers) {
      const leader = standings.find(({ person }) => isNeighbour(person, server))?.person;
      const key = `${type}_${server.serverId}`;
      if (!leader || leader.playerId === leaders[key]) continue;
      if (leaders[key]) announce(game, leader, townNews.LEADER, isEverywhere ? board : server.name + board);
      leaders[key] = leader.playerId;
    }
  }
}

export const ranks: Feature = {
  answers,
  pulse,
  found: () => ({ leaders: {} }),
  dawn(player) {
    player.worshipTimes = 0;
  },
  /** Everybody may be worshipped again. */
  tellDay: sendOtherData,
};
