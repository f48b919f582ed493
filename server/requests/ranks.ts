import { ids } from '../../assets/tables/ids';
import { rankType, rankWorshipType } from '../../src/core/enums/social';
import { worshipGold } from '../../src/player/ranks';
import { LARGEST } from '../../src/player/values';
import { measureOf, placeOf, playerBoard, rankedUnion, unionStandings } from '../boards';
import type { Answers, Feature } from '../feature';
import { count } from '../progress';
import { earn } from '../purse';
import { demand, refusals } from '../refusals';
import type { Session } from '../Session';
import { sendOtherData } from '../state';

const STATUES = Object.values(rankWorshipType);

const answers: Answers = {
  M_ID_PLAYER_RANK: ({ game, player }, { type }) => playerBoard(game, player, type),

  /** This server stands for all of them. */
  M_ID_CROSS_PLAYER_RANK({ game, player }, { type }) {
    const { worldRanks, myRank } = playerBoard(game, player, type);
    const serverOf = (playerId: number) => game.find(playerId)?.serverId ?? 1;
    const rankList = worldRanks.rankList.map(entry => ({ ...entry, serverId: serverOf(entry.playerId) }));
    return { myRank, worldRanks: { rankList } };
  },

  M_ID_CROSS_UNION_RANK_LIST({ game, player }) {
    const board = unionStandings(game, rankType.GOLD_SPEED);
    const rankList = board.map(union => ({ serverId: 1, ...rankedUnion(union) }));
    return { worldRanks: { rankList }, myRank: placeOf(board, ({ unionName }) => unionName === player.unionName) };
  },

  M_ID_UNION_ACTIVITY_RANK({ game, player }, { type }) {
    const board = unionStandings(game, type);
    const own = board.find(({ unionName }) => unionName === player.unionName);
    const rankList = board.map(({ unionId, unionName, experience, master, value }) => ({
      unionId,
      unionName,
      masterName: master.playerName,
      experience,
      totalAsset: value,
    }));
    return { worldRanks: { rankList }, myRank: placeOf(board, union => union === own), value: own?.value ?? '0' };
  },

  M_ID_GET_PLAYER_UNION_ATTRI({ game }, { unionName, actId }) {
    const measure = measureOf(game, actId);
    const members = game.people.filter(person => person.unionName && person.unionName === unionName);
    return {
      list: members.map(member => ({
        name: member.playerName,
        headUrl: member.headUrl,
        attri: String(measure?.(member) ?? 0),
      })),
    };
  },

  M_ID_RANK_WORSHIP: worship,
  M_ID_CROSS_RANK_WORSHIP: worship,
};

/** Each board once a day. */
function worship(session: Session, { type }: { type: number }) {
  const { player } = session;
  const statue = 2 ** type;
  demand(STATUES.includes(type), refusals.notNow);
  demand((player.worshipTimes & statue) === 0, refusals.usedUpToday);
  player.worshipTimes |= statue;
  const gold = worshipGold(player);
  earn(session, `${ids.gold}=${gold}`);
  count(session, 'bows');
  return { gold: Math.min(Number(gold), LARGEST), worshipTimes: player.worshipTimes };
}

export const ranks: Feature = {
  answers,
  /** Everybody may be worshipped again. */
  tellDay: sendOtherData,
};
