import type { UserMgr } from './UserMgr';
import { toBuild } from './values';

/** What this device remembers of one player. */
export interface PlayerSave {
  /** Unread private lines by own id, then by friend. */
  friendNoReadNum?: Record<number, Record<number, number>>;
  /** The union and its level as last seen. */
  union?: { unionId: number; lv: number } | null;
  /** Absent counts as true. */
  isLookVehicleList?: boolean;
  lastConsortiumBAList?: number[];
  lastBaSelectIndex?: number;
  lastChapterId?: number;
}

/** What outlives the page, in the local store. */
export class SaveData {
  static readonly resets: (keyof SaveData)[] = [];

  /** Of every player who logged in on this device. */
  userData: Record<string, PlayerSave> | null = null;
  userSetting: Record<string, unknown> | null = null;

  initSaveUserData(this: UserMgr): PlayerSave {
    return toBuild();
  }
  /** The current player's part: change it, then call `setSaveUserData`. */
  getSaveUserData(this: UserMgr): PlayerSave {
    return toBuild();
  }
  setSaveUserData(this: UserMgr): void {}
  updateUserSetting(this: UserMgr, _name: string, _value: unknown): void {}
}
