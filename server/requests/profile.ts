import { prize } from '../../assets/tables/ids';
import { reg } from '../../src/core/registry';
import { hasMoved, MOVED } from '../../src/player/profile';
import { nameFault } from '../accounts';
import { signCompanies } from '../companies';
import type { Answers, Feature } from '../feature';
import type { GameServer } from '../GameServer';
import { showInHalls } from '../halls';
import { Pace } from '../Pace';
import type { Player } from '../player';
import { earn, pay } from '../purse';
import { demand, Refusal, refusals } from '../refusals';
import { showInClasses } from './college';
import { showInForums } from './forum';

declare module '../player' {
  interface Player {
    /** Gift codes that he has redeemed. */
    codes: string[];
    /** Server time at which he was last paid for telling others of the game. */
    shareRewardTime: number;
    /** He was paid for putting the game on his first page. */
    hasShortcut: boolean;
  }
}

/** What is written on the town's posters. */
const CODES: Record<string, string> = { 黄铜早市: prize({ diamonds: 100, renameCard: 1 }) };

const isPlace = (position: string) =>
  Object.values(reg.db.ChangeCity).some(({ city, provice, countryShow }) =>
    city.split(';').some(name => [name, provice, countryShow].join('|') === position),
  );

/** Where others keep his name, his face and his identity. */
export function showAnew(game: GameServer, player: Player): void {
  showInForums(game, player);
  showInClasses(game, player);
  showInHalls(game, player);
}

/** Of new names and faces: of a champion's everybody hears, with all that the hall of fame holds. */
const pace = new Pace(3, 10);

const answers: Answers = {
  M_ID_CHANGE_NAME(session, { name }) {
    const fault = nameFault(session.game, name);
    if (fault) throw new Refusal(fault);
    pace.keep(session);
    pay(session, prize({ renameCard: 1 }));
    session.player.playerName = name;
    signCompanies(session.game, session.player);
    showAnew(session.game, session.player);
    return { name };
  },

  /** The first changes are free. */
  M_ID_SET_HEAD_URL(session, { headUrl }) {
    const { player } = session;
    const { headNoFreeTime, headCostDiamond, headMaxNum } = reg.db;
    const picture = Number(headUrl);
    demand(Number.isInteger(picture) && picture >= 1 && picture <= headMaxNum, refusals.notNow);
    pace.keep(session);
    if (player.chargeHeadUrlTime >= headNoFreeTime) pay(session, prize({ diamonds: headCostDiamond }));
    player.headUrl = String(picture);
    player.chargeHeadUrlTime++;
    showAnew(session.game, session.player);
    return { headUrl: player.headUrl, chargeHeadUrlTime: player.chargeHeadUrlTime };
  },

  M_ID_MODIFY_POSITION(session, { position }) {
    const { player } = session;
    demand(!hasMoved(player), refusals.notNow);
    demand(isPlace(position), refusals.notNow);
    const [city = '', provincial = '', country = ''] = position.split('|');
    demand(city !== player.city || provincial !== player.provincial, refusals.livesThere);
    Object.assign(player, { city, provincial, country, flag: player.flag | MOVED });
    showAnew(session.game, session.player);
    return {};
  },

  M_ID_COVERSION_REWARD(session, { code }) {
    const { codes } = session.player;
    const reward = Object.hasOwn(CODES, code) ? CODES[code] : undefined;
    demand(reward, refusals.unknownCode);
    demand(!codes.includes(code), refusals.codeUsed);
    codes.push(code);
    earn(session, reward);
    return { reward };
  },

  M_ID_GET_TASK_SHARE(session) {
    const { player, game } = session;
    demand(player.shareRewardTime < reg.time.getCurZeroTime(game.now()), refusals.alreadyTaken);
    player.shareRewardTime = game.now();
    earn(session, reg.db.SHARE_REWARD);
    return { shareRewardTime: player.shareRewardTime };
  },

  M_SHARE_DESKTOP(session) {
    demand(!session.player.hasShortcut, refusals.alreadyTaken);
    session.player.hasShortcut = true;
    earn(session, reg.db.SHARE_REWARD);
    return { reward: reg.db.SHARE_REWARD };
  },
};

export const profile: Feature = {
  answers,
  begin() {
    const [city = '', provincial = '', country = '', zhou = ''] = reg.db.TITLE_AREA_NAME.split(';');
    return { codes: [], shareRewardTime: 0, hasShortcut: false, city, provincial, country, zhou };
  },
};
