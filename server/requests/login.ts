import { type MessageName, messageOf, type Reply } from '../protocol';
import { Refusal, refusals } from '../refusals';
import type { Session } from '../Session';
import type { Handlers } from './handler';

export const login: Handlers = {
  M_ID_LOGIN(session, { playerId, password }) {
    const player = session.game.players.get(playerId);
    if (!player || password !== session.game.socketPassword) throw new Refusal(refusals.unknownPlayer);
    session.enter(player);
    session.afterwards(() => sendState(session));
    return { vipRechargeNumber: '1000000', QQNumberDB: '' };
  },

  M_ID_PING: session => ({ time: session.game.now() }),
};

/** Everything that a client must know before its home screen opens. The order is what the client relies on. */
function sendState(session: Session): void {
  const { player } = session;
  session.push('M_ID_PLAYER_DATA', part(player, 'M_ID_PLAYER_DATA'));
  session.push('M_ID_PLAYER_OTHER_DATA', part(player, 'M_ID_PLAYER_OTHER_DATA'));
  session.push('M_ID_SYNC_GOLD_SPEED', { totalGold: player.gold, goldSpeed: player.goldSpeed });
  session.push('M_ID_BUILDING_LIST', { buildList: player.buildings });
  session.push('M_ID_END', {});
}

/** The fields of a record that the player's own record has. */
function part<M extends MessageName>(player: object, name: M): Reply<M> {
  const fields = messageOf(name).reply!.type.fields;
  return Object.fromEntries(Object.entries(player).filter(([field]) => fields[field])) as Reply<M>;
}
