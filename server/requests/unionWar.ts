import { ids, prize } from '../../assets/tables/ids';
import { unionFightStage } from '../../src/core/enums/rivals';
import { reg } from '../../src/core/registry';
import type { smUnionFightTalentInfo } from '../../src/net/records';
import { warStage } from '../../src/player/unionWar';
import type { Answers, Feature } from '../feature';
import type { GameServer } from '../GameServer';
import { pay } from '../purse';
import { demand, refusals } from '../refusals';
import type { Session } from '../Session';
import { toMembers, type Union } from '../unions';
import { formulas } from '../world';
import { ownUnion } from './unionHouse';

/** The war of the unions, as far as it can be prepared: nobody fights it out yet. */

declare module '../unions' {
  interface Union {
    war?: War;
  }
}

interface War {
  /** The Monday of its week. */
  week: number;
  team: { playerId: number; talentId: number }[];
  /** By who read them. */
  books: Record<number, number>;
  gold: string;
}

const BOOKS = 48;

const answers: Answers = {
  M_ID_UNION_FIGHT_DISPATCH_TALENT(session, { upTalentId, downTalentId }) {
    const { game, player } = session;
    const { union, war } = during(session, unionFightStage.PQ);
    const isOwn = (entry: War['team'][number], talentId: number) =>
      entry.playerId === player.playerId && entry.talentId === talentId;
    const others = war.team.filter(entry => !isOwn(entry, downTalentId));
    const seats = war.books[player.playerId] === ids.lurkBook ? 2 : 1;
    if (upTalentId) {
      const talent = player.talents.find(({ talentId }) => talentId === upTalentId);
      const [most = 0] = reg.db.UNION_WAR_MONTH_TIMES?.split(';').map(Number) ?? [];
      demand(talent && !others.some(entry => isOwn(entry, upTalentId)), refusals.notHired);
      demand(Number(talent.unionFightTimes) < most, refusals.noFightsLeft);
      demand(others.filter(({ playerId }) => playerId === player.playerId).length < seats, refusals.seatsTaken);
      others.push({ playerId: player.playerId, talentId: upTalentId });
    } else demand(!war.books[player.playerId], refusals.notNow);
    war.team = others;
    tellTeam(game, union, war);
    return {};
  },

  M_ID_UNION_FIGHT_INSPIRE(session, { money }) {
    const { union, war } = during(session, unionFightStage.MZ);
    demand(/^[1-9]\d*$/.test(money), refusals.notNow);
    pay(session, prize({ gold: money }));
    war.gold = reg.arith.add(war.gold, money);
    const pool = { myGold: war.gold };
    toMembers(session.game, union, member => member.push('M_ID_UNION_SYNC_CAPITAL_POOL', pool));
    return {};
  },

  /** Each reader has one book a war, and somebody to read it to. */
  M_ID_UNION_FIGHT_USE_BOOK(session, { bookType }) {
    const { game, player } = session;
    const { union, war } = during(session, unionFightStage.PQ);
    demand(reg.db.GoodsDB[bookType]?.category === BOOKS, refusals.notUsable);
    demand(!war.books[player.playerId], refusals.alreadyTaken);
    demand(
      war.team.some(({ playerId }) => playerId === player.playerId),
      refusals.talentFirst,
    );
    pay(session, `${bookType}=1`);
    war.books[player.playerId] = bookType;
    tellTeam(game, union, war);
    return {};
  },
};

/** The war of this week, at the only time for what the player wants. */
function during(session: Session, stage: number): { union: Union; war: War } {
  const union = ownUnion(session);
  const now = session.game.now();
  const week = reg.time.getCurWeekFirstDataZeroTime(now);
  demand(warStage(now)?.stage === stage, refusals.notNow);
  if (union.war?.week !== week) union.war = { week, team: [], books: {}, gold: '0' };
  return { union, war: union.war };
}

function tellTeam(game: GameServer, union: Union, { team, books }: War): void {
  const talents = team.flatMap(({ playerId, talentId }) => {
    const player = game.find(playerId);
    if (!player) return [];
    const user = formulas(player);
    const attr = user.getTalentAllAttriValue(user.talentList[talentId]);
    const { playerName: nickName, member } = player;
    return { playerId, nickName, talentId, attr, position: member.position, bookType: books[playerId] ?? 0 };
  });
  const info: smUnionFightTalentInfo = { nums: talents.length, talents, rewardState: null, timeStage: null };
  toMembers(game, union, session => session.push('M_ID_UNION_FIGHT_TALENT_INFO', info));
}

export const unionWar: Feature = { answers };
