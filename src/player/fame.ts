/*
 * Keeps the halls of fame and whether the player has worshipped, both null until a first record
 * arrives, and redraws the open view when either is synced.
 */
import { refresh } from '../core/refresh';
import type { FameTemp, smSyncHallOfFame } from '../net/records';
import type { UserMgr } from './UserMgr';
import { num } from './values';

/** The hall of fame. */
export class Fame {
  static readonly resets: (keyof Fame)[] = [];

  /** `hallOfFameList` by kind of hall. */
  fame: { hasWorship: boolean; hallOfFameList?: Record<number, FameTemp[]> } | null = null;

  /** "1" once the player has worshipped today. */
  syncFameHasWorship(this: UserMgr, value: string): void {
    // The spread keeps the halls already loaded; with none yet, the list stays undefined and
    // lookups give null.
    this.fame = { ...this.fame, hasWorship: num(value) !== 0 };
    refresh('famousLay', 'updateUiInfo');
  }

  syncFameInfo(this: UserMgr, { hasWorship, hallOfFameList }: smSyncHallOfFame): void {
    const halls = hallOfFameList.map(({ fameType, fameList }) => [fameType, fameList]);
    this.fame = { hasWorship, hallOfFameList: Object.fromEntries(halls) };
    refresh('famousLay', 'updateUiInfo');
  }

  getFameList(this: UserMgr, fameType: number): FameTemp[] | null {
    return this.fame?.hallOfFameList?.[fameType] ?? null;
  }

  updatePlayerFameLikes(this: UserMgr, id: number, likeValue: number): void {
    // Flattening copies the arrays but not their entries, so the new value reaches every hall that
    // lists the player. Nothing is redrawn here.
    const entries = Object.values(this.fame?.hallOfFameList ?? {}).flat();
    for (const entry of entries) if (entry.playerId === id) entry.likeValue = likeValue;
  }
}
