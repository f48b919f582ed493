import { HOUR } from '../src/core/CommonTime';
import { offerStateType, shelfType } from '../src/core/enums/goods';
import { systemOpenId } from '../src/core/enums/home';
import { reg } from '../src/core/registry';
import { anyOf } from './people/whims';
import type { Player } from './player';
import { hasOpened } from './progress';
import { demand, refusals } from './refusals';
import type { Session } from './Session';

/** What the butler brings from his travels: one pack a day, which is to be had for a while once the player has seen it. */

declare module './player' {
  interface Player {
    /** What he has to offer today. */
    offer: { status: number; showEndTs: number; shopId: number };
  }
}

const { NEW, RUNS, OVER } = offerStateType;
const LASTS = 2 * HOUR;

const packs = () => Object.values(reg.db.MallDB).filter(({ shoptype }) => shoptype === shelfType.HAITAO);

export function newOffer(player: Player): void {
  const pack = anyOf(packs());
  const isOpen = hasOpened(player, systemOpenId.SYSTEM_OVERSEA_GOODS);
  player.offer = { status: pack && isOpen ? NEW : OVER, showEndTs: 0, shopId: pack?.id ?? 0 };
}

export function viewOffer(session: Session): Player['offer'] {
  const { player, game } = session;
  // The first one comes with the system itself, in the middle of a day.
  if (!player.offer.showEndTs) newOffer(player);
  const { offer } = player;
  // Midnight brings the next one.
  const end = Math.min(game.now() + LASTS, reg.time.getZeroTimeIn(1, game.now()));
  if (offer.status === NEW) Object.assign(offer, { status: RUNS, showEndTs: end });
  demand(isOffered(session, offer.shopId), refusals.notNow);
  return offer;
}

export function isOffered({ player: { offer }, game }: Session, shopId: number): boolean {
  return offer.shopId === shopId && offer.status === RUNS && offer.showEndTs > game.now();
}

/** It was bought. */
export function closeOffer(session: Session, shopId: number): void {
  const { offer } = session.player;
  if (offer.shopId !== shopId) return;
  offer.status = OVER;
  tellOffer(session);
}

export function tellOffer(session: Session): void {
  const { status, showEndTs } = session.player.offer;
  session.push('M_ID_NEW_RANDOMGIFT_INFO', { status, showEndTs });
}
