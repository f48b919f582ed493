import { HOUR } from '../src/core/CommonTime';
import { reg } from '../src/core/registry';
import { tellOffer } from './butler';
import { bookGold, updateGoldSpeed } from './earnings';
import { friendOf } from './friends';
import type { Player } from './player';
import { type MessageName, messageOf, type Reply } from './protocol';
import type { Session } from './Session';

/** Absences from this many seconds on are worth a word, and up to that many earn gold. */
const AWAY = 300;
const LONGEST_AWAY = 8 * HOUR;

/** Everything that a client must know before its home screen opens. It drops attributes that come before the first. */
export function sendState(session: Session): void {
  const income = comeBack(session);
  updateGoldSpeed(session);
  const { player } = session;
  session.push('M_ID_PLAYER_DATA', part(player, 'M_ID_PLAYER_DATA'));
  sendOtherData(session);
  session.push('M_ID_SYNC_GOLD_SPEED', { totalGold: player.gold, goldSpeed: player.goldSpeed });
  sendCompany(session);
  sendDay(session);
  sendRivals(session);
  sendNews(session);
  if (income.offlineTime >= AWAY) session.push('M_ID_PLAYER_OFFLINE_AWARD', income);
  session.push('M_ID_END', {});
}

/** Cards, counters and places: what a client takes over as a whole. */
export function sendOtherData(session: Session): void {
  session.push('M_ID_PLAYER_OTHER_DATA', part(session.player, 'M_ID_PLAYER_OTHER_DATA'));
}

function sendCompany(session: Session): void {
  const { player } = session;
  session.push('M_ID_BUILDING_LIST', { buildList: player.buildings });
  session.push('M_ID_BUILDING_MANAGER', { buildMangerList: player.managers });
  session.push('M_ID_MISSION_INFO', part(player, 'M_ID_MISSION_INFO'));
  session.push('M_ID_TALENT_LIST', { list: player.talents });
  session.push('M_ID_VEHICLE_LIST', { list: player.vehicles });
  session.push('M_ID_DEPOT_DATA', { items: player.items });
  session.push('M_ID_INVEST_LIST', {});
  session.push('M_ID_INVESTMENT_LEVEL_LIST', {});
  session.push('M_ID_COOPERATION_INFO', { strategicId: 0 });
  session.push('M_ID_SYNC_TALENT_LEARN', {});
}

/** Tasks, limits and offers; they begin anew with each day. */
export function sendDay(session: Session): void {
  const { player } = session;
  session.push('M_ID_GET_ACHIEVEMENT_DATA', { achievements: player.tasks });
  session.push('M_ID_SYNC_ACTIVITY_VALUE', player.activity);
  session.push('M_ID_SYNC_SEVEN_VALUE', player.sevenDays);
  session.push('M_ID_SYNC_SIGN_IN', part(player, 'M_ID_SYNC_SIGN_IN'));
  session.push('M_ID_USER_BUY_SHOP_COUNT_LIST', { list: player.bought });
  const shopDatas = player.doubled.map(goodId => ({ goodId, doubleState: 1 }));
  session.push('M_ID_GET_SHOP_DATAS', { shopDatas });
  session.push('M_ID_ACTIVITY_LIST', {});
}

function sendRivals(session: Session): void {
  session.push('M_ID_CONSORTIUM_INFO', { consortium: { buyBuffTimes: 0, score: 0 } });
  session.push('M_ID_CONSORTIUM_BOSS_DATA', {});
  session.push('M_ID_CONSORTIUM_RED_POINT', {});
  session.push('M_ID_UNION_ALL', { type: 0 });
  session.push('M_ID_UNION_JOIN_LIST', {});
  session.push('M_ID_SYNC_HALL_OF_FAME', { hasWorship: false });
}

function sendNews(session: Session): void {
  const { game, player } = session;
  const friends = player.friends.flatMap(id => game.find(id) ?? []);
  session.push('M_ID_GET_FRIEND_LIST', { friends: friends.map(friend => friendOf(friend)) });
  session.push('M_ID_GET_APPLY_LIST', {});
  session.push('M_ID_INIT_WORLD_TALK_LIST', { list: game.lines });
  session.push('M_ID_GET_NOT_READ_CHAT_USER', {});
  session.push('M_ID_GET_MES_AND_MAIL', {});
  session.push('M_ID_WISH_RUMOR_LIST', { list: player.wishes });
  tellOffer(session);
}

/** The fields of a record, out of the player's own. */
export function part<M extends MessageName>(player: Player, name: M): Reply<M> {
  const { fields } = messageOf(name).reply!.type;
  return Object.fromEntries(Object.entries(player).filter(([field]) => fields[field])) as Reply<M>;
}

/** The income of the time away. */
function comeBack({ player, game }: Session): Reply<'M_ID_PLAYER_OFFLINE_AWARD'> {
  const now = game.now();
  const before = player.gold;
  const offlineTime = now - player.lastSeen;
  player.lastSeen = now;
  player.goldTime = Math.max(player.goldTime, now - LONGEST_AWAY);
  bookGold(player, now);
  return { offlineTime, goldCount: reg.arith.sub(player.gold, before) };
}
