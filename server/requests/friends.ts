import { wishType } from '../../src/core/enums/social';
import { friendOf } from '../friends';
import { change } from '../purse';
import { demand, refusals } from '../refusals';
import { wish } from '../wishes';
import type { Handlers } from './handler';

export const friends: Handlers = {
  /** The made-up people of the town are glad about everybody. */
  M_ID_ADD_FRIEND(session, { playerId }) {
    const { game, player } = session;
    const person = game.neighbours.find(other => other.playerId === playerId);
    demand(person, refusals.noSuchPlayer);
    demand(!player.friends.includes(playerId), refusals.alreadyFriends);
    player.friends.push(playerId);
    session.push('M_ID_SYNC_FRIEND', { friend: friendOf(person) });
    return {};
  },

  M_ID_DEL_FRIEND(session, { playerId }) {
    const { game, player } = session;
    const person = game.find(playerId);
    demand(person && player.friends.includes(playerId), refusals.notFriends);
    player.friends = player.friends.filter(friend => friend !== playerId);
    session.push('M_ID_SYNC_FRIEND', { friend: friendOf(person, false) });
    return {};
  },

  M_ID_DIANZAN(session, { playerId }) {
    const { player } = session;
    demand(player.friends.includes(playerId), refusals.notFriends);
    demand(player.likeTimes > 0, refusals.usedUpToday);
    wish(session, playerId, wishType.LIKE);
    change(session, { likeTimes: player.likeTimes - 1 });
    return {};
  },
};
