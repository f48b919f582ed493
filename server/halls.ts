import { DAY } from '../src/core/CommonTime';
import type { FameTemp, HallOfFameTemp } from '../src/net/records';
import type { GameServer } from './GameServer';
import type { Player } from './player';
import { titlePlace } from './titles';

declare module './player' {
  interface Player {
    /** How often somebody bowed to him in the hall of fame. */
    popularity: number;
    /** He has bowed today. */
    hasWorship: boolean;
  }
}
declare module './commons' {
  interface Commons {
    /** Champions by hall, the latest first. */
    halls: Record<number, FameTemp[]>;
  }
}

/** Halls that had champions before the first player came; the last one waits for its first. */
const OLD_HALLS = 8;
const FORMER = 3;

/** The winner of a race enters the hall that it leads to. */
function enterHall(game: GameServer, kind: number, champion: Player, enterTime = game.now()): void {
  const { halls } = game.commons;
  const talent = champion.talents.reduce((best, other) => (other.level > best.level ? other : best));
  const car = champion.vehicles.find(({ talentId }) => talentId === talent.talentId) ?? champion.vehicles.at(-1);
  const entry: FameTemp = {
    playerId: champion.playerId,
    playerName: champion.playerName,
    headUrl: champion.headUrl,
    totalAsset: champion.goldSpeed,
    titleId: champion.identityId,
    titleName: titlePlace(champion),
    unionName: champion.unionName,
    city: champion.city,
    enterTime,
    likeValue: champion.popularity,
    talentId: talent.talentId,
    vehicleTypeId: car?.typeId ?? null,
    vehicleLevel: car?.lv ?? null,
  };
  halls[kind] = [entry, ...(halls[kind] ?? [])];
}

export function hallsOf(game: GameServer): HallOfFameTemp[] {
  const { halls } = game.commons;
  if (!Object.keys(halls).length) remember(game);
  return Object.entries(halls).map(([kind, fameList]) => ({ fameType: Number(kind), fameList }));
}

/** The town has a past. */
function remember(game: GameServer): void {
  const heroes = game.population.some(OLD_HALLS, OLD_HALLS);
  for (const hero of heroes) hero.popularity ||= 20 + (hero.playerId % 97);
  for (let kind = 1; kind <= OLD_HALLS; kind++) {
    for (let week = FORMER; week > 0; week--) {
      enterHall(game, kind, heroes[(kind + week) % heroes.length]!, game.now() - 7 * week * DAY);
    }
  }
}
