import type { IncomingMessage } from 'node:http';
import { parseAddress } from '../../src/core/address';
import { complain } from '../../src/core/complain';
import type { Player } from '../player';

/** Who gets in: pages of known hosts, and whoever holds the ticket that his login was given. */

/** Other names of this machine, and hosts whose pages may play here: `PAGE_HOSTS=town.example,www.town.example npm run play` */
const others = () =>
  (process.env['PAGE_HOSTS'] ?? '')
    // Not everybody who reads a file of settings takes off its quotes.
    .split(/[\s,;"']+/)
    // Some copy the whole address.
    .map(name => hostOf(name.includes('://') ? name : `http://${name}`))
    // What is no name must not let in pages without one.
    .filter(Boolean);
const isOwn = (host: string) => ['localhost', '127.0.0.1', '[::1]'].includes(host);
const isKnown = (host: string) => isOwn(host) || others().includes(host);
const isAddress = (host: string) => /^(\[.*\]|\d+(\.\d+){3})$/.test(host);

/**
 * Browsers name the page that asks; what is no browser has no player whose name it could misuse. Any site can let a
 * name of its own lead to this machine, and would ask as if it were at home here: so unknown names get no answer.
 */
export function isWelcome({ headers: { origin, host = '', 'sec-fetch-site': site } }: IncomingMessage): boolean {
  const here = hostOf(`http://${host}`);
  const page = origin === undefined ? here : hostOf(origin);
  // Proxies may have a word of their own for the server behind them: who listed it would send his players there.
  const isRenamed = site === 'same-origin' && page !== here && !isKnown(here);
  if (isRenamed) complainOfProxy();
  if (!isKnown(here) && !isAddress(here)) {
    if (!isRenamed) warnOf(here, page === here ? '' : PROXY_ADVICE);
    return false;
  }
  if (origin === undefined) return true;
  if (isKnown(page) || page === here) {
    // Pages look for the game where this server was asked for.
    const isOtherPort = !isFrom(host, origin) && (site === 'same-origin' || !/:\d+$/.test(host));
    const isAstray = page === here ? isOtherPort : isOwn(here) && !isOwn(page);
    if (isAstray) complainOfProxy();
    return true;
  }
  warnOf(page, PROXY_ADVICE);
  return false;
}

const PROXY_ADVICE = '. A proxy there must also pass on the Host that the browser asked for';

function complainOfProxy(): void {
  const advice = 'that the browser asked for, with its port';
  complain(`game server: nobody can log in through a proxy that doesn't pass on the Host ${advice}`);
}

/** Whether a page came from just there. Some proxies write down the port that browsers leave out. */
function isFrom(host: string, origin: string): boolean {
  const page = parseAddress(origin);
  // What is a host for one kind of page may be none for another.
  return page !== null && parseAddress(`${page.protocol}//${host}`)?.host === page.host;
}

/** Browsers keep a secure page from plain addresses, but for those of their own machine. */
export const needsSecureLine = (host: string, origin = ''): boolean =>
  origin.startsWith('https:') && (!isOwn(hostOf(`http://${host}`)) || isFrom(host, origin));

/** Anybody can make up names, and many do: the one that players use must still be told behind the first of them. */
const MOST_WARNINGS = 20;
const warned = new Set<string>();

/** His players only read that their line is bad. */
function warnOf(host: string, advice = ''): void {
  if (!host || warned.has(host) || warned.size >= MOST_WARNINGS) return;
  warned.add(host);
  console.warn(`game server: nobody can play at "${host}" unless PAGE_HOSTS lists it${advice}`);
}

const hostOf = (address: string) => parseAddress(address)?.hostname ?? '';

/** A part of the address at which a player's client opens its sockets. The one before is worth nothing from now on. */
export function newTicket(player: Player): string {
  player.ticket = crypto.randomUUID();
  return player.ticket;
}

/** Pages behind a secure host add a path of their own. */
export const ticketOf = ({ url = '' }: IncomingMessage): string => url.split(/[/?]/)[1] ?? '';

export const isAdmitted = (player: Player, ticket: string): boolean => ticket !== '' && ticket === player.ticket;
