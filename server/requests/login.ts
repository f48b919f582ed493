import { complain } from '../../src/core/complain';
import { reg } from '../../src/core/registry';
import { beginDay } from '../day';
import { tellGoldSpeed } from '../earnings';
import type { Answers, Feature } from '../feature';
import { Pace } from '../Pace';
import { demand, refusals } from '../refusals';
import type { Session } from '../Session';
import { comeBack, sendState } from '../state';
import { isAdmitted } from '../web/gate';

/** The client that this server is made for. A page with an older one is asked to load anew. */
const CLIENT_VER = 2019100901;

/** Of new lines: who comes in is told everything, and a script that opens a hundred at once would hold up everybody. */
const pace = new Pace(2, 5);

/** Pages ask for the time every ten seconds. What hasn't for so many milliseconds was held still by its browser or app. */
const STILL = 30_000;
/** When each of them did last. */
const askedAt = new WeakMap<Session, number>();

const answers: Answers = {
  /** The reply comes first: the client prepares itself for the state with it. */
  M_ID_LOGIN(session, { playerId, password }) {
    const { game } = session;
    // Clients do it once a line. To tell everything takes longest of all.
    demand(!session.isLoggedIn, refusals.notNow);
    const player = game.players.get(playerId);
    if (player && isAdmitted(player, session.ticket) && password !== game.socketPassword) {
      // Nobody gets in with such a page, and players only read that they are unknown.
      complain("game server: refused a player whose page wasn't built with this server's VITE_SOCKET_PASSWORD");
    }
    // Without a name nobody could find him: seats that he took would be his for ever.
    demand(player?.playerName && session.ticket && password === game.socketPassword, refusals.unknownPlayer);
    // Most likely it was good until the player logged in again, in another window or on another device.
    demand(isAdmitted(player, session.ticket), refusals.loggedInElsewhere);
    pace.keep({ game, player });
    session.enter(player);
    // At once: the next request may come before the state is on its way.
    beginDay(player, game.now());
    const income = comeBack(session);
    session.afterwards(() => sendState(session, income));
    const [vipWChatNumber, vipRechargeNumber] = reg.db.BIGVIP_MESSAGE.split(';');
    return { clientVer: CLIENT_VER, vipWChatNumber, vipRechargeNumber, QQNumberDB: '' };
  },

  M_ID_PING(session) {
    const now = performance.now();
    // It has just read what came meanwhile, and takes the gold of then for that of now.
    if (now > (askedAt.get(session) ?? now) + STILL) session.afterwards(() => tellGoldSpeed(session));
    askedAt.set(session, now);
    return { time: session.game.now() };
  },
};

export const login: Feature = {
  answers,
};
