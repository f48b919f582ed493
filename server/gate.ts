import type { IncomingMessage } from 'node:http';
import type { Player } from './player';

/** Who gets in: pages of known hosts, and whoever holds the ticket that his login was given. */

/** Other hosts whose pages may play here: `PAGE_HOSTS=town.example,www.town.example npm start` */
const known = () => ['localhost', '127.0.0.1', '[::1]', ...(process.env['PAGE_HOSTS'] ?? '').split(',')];

/** Browsers name the page that asks; what is no browser has no player whose name it could misuse. */
export function isWelcome({ headers: { origin, host } }: IncomingMessage): boolean {
  if (origin === undefined) return true;
  const page = hostOf(origin);
  return page !== '' && (known().includes(page) || page === hostOf(`http://${host}`));
}

const hostOf = (address: string) => (URL.canParse(address) ? new URL(address).hostname : '');

/** A part of the address at which a player's client opens its sockets. The one before is worth nothing from now on. */
export function newTicket(player: Player): string {
  player.ticket = crypto.randomUUID();
  return player.ticket;
}

/** Pages behind a secure host add a path of their own. */
export const ticketOf = ({ url = '' }: IncomingMessage): string => url.split(/[/?]/)[1] ?? '';

export const isAdmitted = (player: Player, ticket: string): boolean => ticket !== '' && ticket === player.ticket;
