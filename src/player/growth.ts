import type { UserMgr } from './UserMgr';

/** The growth guide. */
export class Growth {
  static readonly resets: (keyof Growth)[] = [];

  /** Whether the player could do at once what the guide's row suggests. */
  getSecretBooksIsCanUpdate(this: UserMgr, _rowId: number): boolean {
    return false;
  }
}
