import { reg } from '../src/core/registry';
import type { UnionBossDamageTemp, UnionBossTemp } from '../src/net/records';
import { unionLevel } from '../src/player/union';
import { num } from '../src/player/values';
import type { GameServer } from './GameServer';
import type { Filled, Player } from './player';
import type { Session } from './Session';
import { type Union, unionOf } from './unions';

declare module './unions' {
  interface Union {
    /** Of the day that began at that time. */
    dungeon?: { day: number; bosses: Record<number, Boss> };
  }
}

type Blow = Filled<UnionBossDamageTemp>;

export interface Boss extends UnionBossTemp {
  /** Only in a world that had them here, until midnight. */
  blows?: Blow[];
  /** How many blows it had taken before it was brought back. */
  before: number;
}

/**
 * What the monsters of a union have suffered today, by their ids. It has a record of its own: whoever asks anything of his
 * union has all unions written, and their members strike thousands of times a day.
 */
const BLOWS = 'blows/';

export const blowsAgainst = ({ store }: GameServer, { unionId }: Union, { bossId, blows = [] }: Boss): Blow[] =>
  (store.look(BLOWS + unionId) as Record<number, Blow[]> | undefined)?.[bossId] ?? blows;

export function noteBlow(game: GameServer, union: Union, boss: Boss, blow: Blow): void {
  const key = BLOWS + union.unionId;
  game.store.set(key, {
    ...(game.store.look(key) as object),
    [boss.bossId]: [...blowsAgainst(game, union, boss), blow],
  });
}

export const forgetBlows = ({ store }: GameServer, unionId: number): void => store.forget([BLOWS + unionId]);

/** Those that the union is large enough for. */
export function bossesOf(game: GameServer, union: Union): Record<number, Boss> {
  const day = reg.time.getCurZeroTime(game.now());
  if (union.dungeon?.day !== day) {
    union.dungeon = { day, bosses: {} };
    game.store.set(BLOWS + union.unionId, {});
  }
  const { bosses } = union.dungeon;
  const { Lv } = unionLevel(union.experience);
  for (const { id, needLevel, qualification } of Object.values(reg.db.UnionBoss)) {
    if (needLevel > Lv) continue;
    bosses[id] ??= { bossId: id, isOpen: 0, remainBlood: qualification, resetTimes: 0, before: 0 };
  }
  return bosses;
}

export const listOf = (game: GameServer, union?: Union) => ({
  ret: 0,
  unionBossList: Object.values(union ? bossesOf(game, union) : {}).map(
    ({ bossId, isOpen, remainBlood, resetTimes }): UnionBossTemp => ({ bossId, isOpen, remainBlood, resetTimes }),
  ),
});

/** To whoever comes into town or into a union. */
export function tellDungeon(session: Session): void {
  const union = unionOf(session.game, session.player);
  if (union) session.push('M_ID_UNION_BOSS_DATA', listOf(session.game, union));
}

/**
 * Whoever has fought for one union today is tired in the next, with all his talents: else a strong one went from door to
 * door, felled what others had woken, and was gone with the thanks.
 */
export function arriveTired(game: GameServer, { playerId, talents }: Player): void {
  if (!talents.some(({ attackUnionBoosTime }) => attackUnionBoosTime)) return;
  for (const talent of talents) talent.attackUnionBoosTime = num(reg.db.UNION_BOSS_CHALLENGE_TIMES);
  game.online(playerId)?.push('M_ID_SYNC_TALENT_LIST', { list: talents });
}
