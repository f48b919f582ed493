import { HOUR, MINUTE } from '../src/core/CommonTime';
import { wishType } from '../src/core/enums/social';
import { reg } from '../src/core/registry';
import type { WishRumorTemp } from '../src/net/records';
import { tellGoldSpeed } from './earnings';
import type { GameServer } from './GameServer';
import { anyOf } from './people/whims';
import type { Player } from './player';
import { change } from './purse';
import { demand, refusals } from './refusals';
import type { Session } from './Session';
import { signatureOf, updated } from './titles';

declare module './player' {
  interface Player {
    /** What others wished him, the newest first. */
    wishes: WishRumorTemp[];
    /** Server time up to which his heart has calmed down. */
    heartTime: number;
    /** The heart that he left with: by it he earns until he comes back, whatever others wish him meanwhile. */
    heartLeft?: number;
  }
}

const { LIKE, RUMOUR } = wishType;
/** Likes warm the host's heart and rumours cool it down, and with it his earnings. */
const WARMEST = 10;
const MOST = 30;
/** Seconds after which the next one comes by, however many friends he has: each changes his earnings, which he is told. */
const QUIET = 5 * MINUTE;

/** What a visitor leaves behind, once an hour each. */
export function wish(session: Session, hostId: number, kind: number): void {
  const { game, player } = session;
  const host = game.find(hostId);
  demand(host && host !== player, refusals.noSuchPlayer);
  const last = host.wishes.find(({ userid, operType }) => userid === player.playerId && operType === kind);
  demand(!last || last.lastupdatetime + HOUR <= game.now(), refusals.tooFast);
  leave(game, player, host, kind);
  // He stands before the host's door and sees what others have left there.
  session.afterwards(() => session.push('M_ID_WISH_OTHERPLAYER_LIST', { list: host.wishes }));
}

export const wishesFor = (game: GameServer, { wishes }: Player): WishRumorTemp[] =>
  wishes.map(wish => updated(game, wish, wish.userid, signatureOf));

/** Now and then somebody of the town thinks of a friend who is there, once an hour at most. */
export function passBy(game: GameServer, person: Player): void {
  const host = anyOf(person.friends.flatMap(id => game.online(id)?.player ?? []));
  if (
    !host ||
    host.wishes.some(
      ({ userid, lastupdatetime }) => lastupdatetime + (userid === person.playerId ? HOUR : QUIET) > game.now(),
    )
  )
    return;
  leave(game, person, host, host.heartNum < WARMEST ? LIKE : RUMOUR);
}

/** What neighbours think is forgotten little by little, also while he is away. */
export function calmed(player: Player, now: number): number {
  const pause = Number(reg.db.BLESSING_ADD_TIME);
  const steps = Math.max(0, Math.floor((now - player.heartTime) / pause));
  player.heartTime += steps * pause;
  return Math.sign(player.heartNum) * Math.max(0, Math.abs(player.heartNum) - steps);
}

export function calmDown(session: Session): void {
  const { game, player } = session;
  const heartNum = calmed(player, game.now());
  if (heartNum === player.heartNum) return;
  change(session, { heartNum });
  tellGoldSpeed(session);
}

function leave(game: GameServer, from: Player, host: Player, operType: number): void {
  const record = {
    operType,
    lastupdatetime: game.now(),
    ...signatureOf(from),
  };
  host.wishes = [record, ...host.wishes].slice(0, MOST);
  const before = calmed(host, game.now());
  // A heart at rest forgets nothing yet: its time begins with this wish.
  if (!before) host.heartTime = game.now();
  const heartNum = Math.max(-WARMEST, Math.min(WARMEST, before + (operType === LIKE ? 1 : -1)));
  const session = game.online(host.playerId);
  if (!session) {
    host.heartNum = heartNum;
    return;
  }
  change(session, { heartNum });
  session.push('M_ID_SYNC_WISH_RUMOR', record);
  tellGoldSpeed(session);
}
