import { unionPartyType } from '../../src/core/enums/rivals';
import { reg } from '../../src/core/registry';
import type { smUnionPartyState } from '../../src/net/records';
import type { Answers, Feature } from '../feature';
import type { GameServer } from '../GameServer';
import type { Player } from '../player';
import { demand, refusals } from '../refusals';
import { endBanquet } from '../unionBanquets';
import { news, report, tellMembers, type Union, unionOf } from '../unions';
import { ledBy, ownUnion } from './union';

declare module '../player' {
  interface Player {
    /** The midnight before the last banquet at which he sat. */
    feasted: number;
  }
}

const rules = () => reg.db.BanquetOpenDB[unionPartyType.DBINDEX]!;

const answers: Answers = {
  M_ID_UNION_PARTY_INFO: ({ game, player }) => stateOf(game, unionOf(game, player)),

  M_ID_UNION_PARTY_OPEN(session) {
    const { game, player } = session;
    const union = ledBy(session);
    const now = game.now();
    demand(!union.banquet || now > union.banquet.openTime + rules().coolCd, refusals.notNow);
    union.banquet = { openTime: now, guests: [], isOver: false };
    report(game, union, news.BANQUET, player.playerName);
    tellGuests(game, union);
    return {};
  },

  M_ID_UNION_PARTY_JOIN(session) {
    const union = ownUnion(session);
    demand(isRunning(session.game, union), refusals.banquetOver);
    demand(isHungry(session.player, union), refusals.usedUpToday);
    demand(takeSeat(session.game, union, session.player), refusals.seatsTaken);
    return {};
  },
};

function stateOf(game: GameServer, union?: Union): smUnionPartyState {
  const { openTime = 0, guests = [] } = union?.banquet ?? {};
  return {
    openTime,
    unionUserList: guests.flatMap(playerId => {
      const guest = game.look(playerId);
      if (!guest) return [];
      return { userId: playerId, playerName: guest.playerName, headUrl: guest.headUrl, pos: guest.member.position };
    }),
  };
}

function tellGuests(game: GameServer, union: Union): void {
  const state = stateOf(game, union);
  tellMembers(game, union, 'M_ID_UNION_PARTY_INFO', state);
}

const isRunning = (game: GameServer, { banquet }: Union) =>
  banquet !== undefined && game.now() < banquet.openTime + rules().banquetTime;

const dayOf = ({ banquet }: Union) => reg.time.getCurZeroTime(banquet!.openTime);

/** One banquet a day, also for whoever goes from union to union. */
const isHungry = ({ feasted }: Player, union: Union) => feasted < dayOf(union);

function takeSeat(game: GameServer, union: Union, guest: Player): boolean {
  const { guests } = union.banquet!;
  if (!isHungry(guest, union) || guests.length >= rules().peopleUppe) return false;
  guests.push(guest.playerId);
  guest.feasted = dayOf(union);
  tellGuests(game, union);
  return true;
}

export const unionBanquet: Feature = {
  answers,
  begin: () => ({ feasted: 0 }),
  act(game, person) {
    const union = unionOf(game, person);
    if (union && isRunning(game, union)) takeSeat(game, union, person);
  },
  pulse(game) {
    for (const union of Object.values(game.commons.unions)) {
      if (!isRunning(game, union)) endBanquet(game, union);
    }
  },
};
