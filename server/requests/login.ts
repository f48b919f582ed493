import { beginDay } from '../day';
import type { Answers, Feature } from '../feature';
import { isAdmitted } from '../gate';
import { demand, refusals } from '../refusals';
import { sendState } from '../state';

/** The client that this server is made for. A page with an older one is asked to load anew. */
const CLIENT_VER = 2019100901;

const answers: Answers = {
  /** The reply comes first: the client prepares itself for the state with it. */
  M_ID_LOGIN(session, { playerId, password }) {
    const { game } = session;
    const player = game.players.get(playerId);
    demand(player && isAdmitted(player, session.ticket) && password === game.socketPassword, refusals.unknownPlayer);
    session.enter(player);
    session.afterwards(() => {
      beginDay(player, game.now());
      sendState(session);
    });
    return { clientVer: CLIENT_VER, vipRechargeNumber: '1000000', QQNumberDB: '' };
  },

  M_ID_PING: session => ({ time: session.game.now() }),
};

export const login: Feature = {
  answers,
};
