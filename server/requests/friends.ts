import { wishType } from '../../src/core/enums/social';
import type { Answers, Feature } from '../feature';
import { befriend, friendOf, part } from '../friends';
import { change } from '../purse';
import { demand, refusals } from '../refusals';
import { passBy, wish } from '../wishes';

const answers: Answers = {
  /** The made-up people of the town are glad about everybody. */
  M_ID_ADD_FRIEND(session, { playerId }) {
    const { game, player } = session;
    const person = game.population.get(playerId);
    demand(person, refusals.noSuchPlayer);
    demand(!player.friends.includes(playerId), refusals.alreadyFriends);
    befriend(player, person);
    session.push('M_ID_SYNC_FRIEND', { friend: friendOf(person) });
    return {};
  },

  M_ID_DEL_FRIEND(session, { playerId }) {
    const { game, player } = session;
    const person = game.find(playerId);
    demand(person && player.friends.includes(playerId), refusals.notFriends);
    part(player, person);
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

export const friends: Feature = {
  answers,
  act: passBy,
  greet(session) {
    const { game, player } = session;
    const friends = player.friends.flatMap(id => game.find(id) ?? []);
    session.push('M_ID_GET_FRIEND_LIST', { friends: friends.map(friend => friendOf(friend)) });
    session.push('M_ID_GET_APPLY_LIST', {});
    session.push('M_ID_WISH_RUMOR_LIST', { list: player.wishes });
  },
};
