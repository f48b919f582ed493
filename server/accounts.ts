import { NAME_WIDTH } from '../src/core/names';
import { firstIdOn } from '../src/core/playerIds';
import { reg } from '../src/core/registry';
import { Tool } from '../src/core/Tool';
import { newOffer } from './butler';
import { befriend } from './friends';
import type { GameServer } from './GameServer';
import { establish, joinedBy } from './people/established';
import { companyOf, publish } from './people/partners';
import { newPlayer, type Player } from './player';
import { refusals } from './refusals';
import { isClearName, isUnfitName } from './wording';

/** The same heart can be written with what nobody sees and without. */
const plain = (name: string) => name.normalize('NFKC').replace(/\ufe0f|\u200d/g, '');
export const isSameName = (one: string, other: string) => plain(one) === plain(other);
export const MAX_ACCOUNT = 64;
/** The account that starts in the middle of the game. On a channel it is somebody's name like any other. */
const DEMO = 'local:demo';
const DEMO_PLOTS = 14;
const DEMO_FRIENDS = 5;
const DEMO_OFFERS = 2;

export interface Credentials {
  platform?: string;
  userName?: string;
  serverId?: number;
}

/** Lists can be read as texts, too, but nested ones take seconds, in which nobody in town gets an answer. */
export function accountName({ platform = 'local', userName = '' }: Credentials): string {
  if (typeof platform === 'object' || typeof userName === 'object') throw new TypeError('an account is named by texts');
  return `${platform}:${userName}`;
}

/** The player of an account on one server. */
export function findPlayer(game: GameServer, credentials: Credentials): Player | undefined {
  const account = accountName(credentials);
  const player = game.players.all.find(other => other.account === account && other.serverId === credentials.serverId);
  return player && game.players.get(player.playerId);
}

/**
 * Where whom a channel names has players, the latest at the end: not where he has only looked in, and taken no name.
 * Without a channel nobody is known yet.
 */
export function serversOf(game: GameServer, openId?: string): number[] {
  return game.players.all
    .filter(({ account }) => !account.startsWith('local:') && account.slice(account.indexOf(':') + 1) === openId)
    .filter(({ playerName }) => playerName)
    .sort((one, other) => one.lastSeen - other.lastSeen)
    .map(player => player.serverId);
}

/** Where else somebody has a town who types his account: his page can't ask for his servers before. */
export function otherHome(game: GameServer, credentials: Credentials): string | undefined {
  const account = accountName(credentials);
  const home = account.startsWith('local:') && game.players.all.find(one => one.account === account && one.playerName);
  return home ? game.servers.find(({ serverId }) => serverId === home.serverId)?.name : undefined;
}

/** Whoever is forgotten leaves his to others: a script that only logs in would soon reach the players of the next server. */
function freeId({ players }: GameServer, serverId: number): number {
  const taken = new Set(players.all.map(({ playerId }) => playerId));
  let id = firstIdOn(serverId) + 1;
  while (taken.has(id)) id++;
  return id;
}

export function register(game: GameServer, credentials: Credentials): Player {
  const serverId = credentials.serverId ?? 1;
  const player = newPlayer(freeId(game, serverId), serverId, accountName(credentials), game.now());
  if (player.account === DEMO) {
    establish(player, '黄铜先生', DEMO_PLOTS, game.now(), joinedBy(DEMO_PLOTS));
    // He has paid nothing yet.
    player.vipLevel = 0;
    newOffer(player);
    // What nobody can get has no use yet either.
    player.items = player.items.filter(({ itemType }) => reg.db.GoodsDB[itemType]?.getWay !== '0');
    for (const [index, friend] of game.population.some(DEMO_FRIENDS, player.playerId).entries()) {
      befriend(player, friend);
      if (index < DEMO_OFFERS) publish(game, companyOf(friend), player);
    }
  }
  game.players.add(player);
  game.store.save();
  return player;
}

/** What is wrong with a nickname, as a result code; nothing for a good one. */
export function nameFault(game: GameServer, name: string): number | undefined {
  const width = Tool.getStrLen(name);
  if (!isClearName(name)) return refusals.unreadable;
  if (width < NAME_WIDTH.min || width > NAME_WIDTH.max) return refusals.nameLength;
  if (isUnfitName(name)) return refusals.unfit;
  const isTaken = game.people.some(({ playerName }) => isSameName(playerName, name));
  return isTaken ? refusals.nameTaken : undefined;
}
