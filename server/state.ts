import { DAY } from '../src/core/CommonTime';
import { guard } from '../src/core/guard';
import { reg } from '../src/core/registry';
import { rankByIncome } from './boards';
import { runsAt } from './calendar';
import { bookGold, goldSpeed, updateGoldSpeed } from './earnings';
import { features } from './feature';
import { countProgress } from './participation';
import type { Player } from './player';
import { closeUntoldSystems, takeStock } from './progress';
import { type MessageName, messageOf, type Reply } from './protocol';
import type { Session } from './Session';
import { titlePlace } from './titles';

/** Absences from this many seconds on are worth a word if they brought anything, and up to that many earn gold. */
const AWAY = 300;
const LONGEST_AWAY = DAY;

/** Everything that a client must know before its home screen opens. It drops attributes that come before the first. */
export function sendState(session: Session, income: Income): void {
  updateGoldSpeed(session);
  const { game, player } = session;
  takeStock(player);
  closeUntoldSystems(player);
  player.rank = rankByIncome(game, player);
  session.push('M_ID_PLAYER_DATA', profileOf(player));
  sendOtherData(session);
  session.push('M_ID_SYNC_GOLD_SPEED', { totalGold: player.gold, goldSpeed: player.goldSpeed });
  // Whatever one of them can't tell must not keep him out of his town.
  for (const feature of features) {
    guard(() => feature.greet?.(session));
    guard(() => feature.tellDay?.(session));
  }
  const isWorthAWord = income.offlineTime >= AWAY && reg.arith.isBig(income.goldCount, 0);
  if (isWorthAWord) session.push('M_ID_PLAYER_OFFLINE_AWARD', income);
  session.push('M_ID_END', {});
}

/** Cards, counters and places: what a client takes over as a whole. */
export const sendOtherData = (session: Session): void => tellOwn(session, 'M_ID_PLAYER_OTHER_DATA');

/** Who somebody is and what he has, for himself and his visitors. */
export const profileOf = (player: Player): Reply<'M_ID_PLAYER_DATA'> => ({
  ...fieldsOf(player, 'M_ID_PLAYER_DATA'),
  titleId1: player.identityId,
  titleName: titlePlace(player),
});

/** Tells his client a record that is made of the player's own fields. */
export function tellOwn<M extends MessageName>(session: Session, name: M): void {
  session.push(name, fieldsOf(session.player, name));
}

function fieldsOf<M extends MessageName>(player: Player, name: M): Reply<M> {
  const { fields } = messageOf(name).reply!.type;
  return Object.fromEntries(Object.entries(player).filter(([field]) => fields[field])) as Reply<M>;
}

/** What he earned and did with the page open is his, however long that was, also if he does it and goes. */
export function markSeen(player: Player, now: number): void {
  bookGold(player, now);
  countProgress(player, runsAt(now), now);
  player.lastSeen = now;
  player.heartLeft = player.heartNum;
}

type Income = Reply<'M_ID_PLAYER_OFFLINE_AWARD'>;

/** The income of the time away. It is booked before anything else can be. */
export function comeBack({ player, game }: Session): Income {
  const now = game.now();
  const { gold: before, heartNum } = player;
  const offlineTime = Math.min(now - player.lastSeen, LONGEST_AWAY);
  player.lastSeen = now;
  // It is the first day that counts, with the doubling card and the heart of then.
  player.heartNum = player.heartLeft ?? heartNum;
  player.goldSpeed = goldSpeed(player, player.goldTime);
  bookGold(player, Math.min(now, player.goldTime + LONGEST_AWAY));
  Object.assign(player, { goldTime: now, heartNum });
  return { offlineTime, goldCount: reg.arith.sub(player.gold, before) };
}
