import type { Prize } from '../src/data/rows';
import type { Session } from './Session';

declare module './player' {
  interface Player {
    /** What his payments have brought, as long as it is not certain that he has heard of it. */
    receipts: { brought: Prize }[];
  }
}

/** The latest are news enough for one login; what the others brought he has all the same. */
const MOST_RECEIPTS = 50;

/** Remembers what a payment has brought until his client has heard of it. Call it after the push that says so. */
export function keepReceipt(session: Session, brought: Prize): void {
  const { player } = session;
  player.receipts = [...player.receipts, { brought }].slice(-MOST_RECEIPTS);
  awaitHearing(session);
}

/** After a broken line: he has it, and nobody told him. */
export function repeatReceipts(session: Session): void {
  const all = session.player.receipts.map(({ brought }) => brought);
  const reward = all.filter(Boolean).join(';');
  if (reward) session.push('M_ID_RMB_BUY', { reward });
  // A fund brings nothing at once.
  if (all.includes('')) session.push('M_ID_RMB_BUY', { reward: '' });
  awaitHearing(session);
}

function awaitHearing(session: Session): void {
  const { game, player } = session;
  const told = [...player.receipts];
  if (!told.length) return;
  session.whenHeard(() => {
    player.receipts = player.receipts.filter(receipt => !told.includes(receipt));
    game.players.keep(player);
  });
}
