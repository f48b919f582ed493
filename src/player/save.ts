import type { StaticUserData } from '../core/CommonFront';
import { reg } from '../core/registry';
import { readStored, writeStored } from '../core/stored';
import type { UserMgr } from './UserMgr';

/** What this device remembers of one player. */
export interface PlayerSave {
  /** Unread private lines by own id, then by friend. */
  friendNoReadNum?: Record<number, Record<number, number>>;
  /** The union and its level as last seen. */
  union?: { unionId: number; lv: number } | null;
  /** Absent counts as true. */
  isLookVehicleList?: boolean;
  /** The last lineup of the business war. */
  lastConsortiumBAList?: number[];
  lastBaSelectIndex?: number;
  lastChapterId?: number;
  /** The last step of a guide in the town, and how many shops that had. */
  guide?: { id: number; step: number; shops?: number } | null;
  /** Systems that have opened and wait to be introduced. */
  openings?: number[];
  /** Systems that were open here last. */
  systems?: number[];
  /** What the town has earned without him, until he has closed the news of it. */
  absence?: Pick<UserMgr, 'offlineAward' | 'offlineTime'> | null;
}

/** What outlives the page, in the local store. A store that is full or blocked only forgets. */
export class SaveData {
  static readonly resets: (keyof SaveData)[] = [];

  /** Of every player who logged in on this device, by player id. */
  userData: Record<number, PlayerSave> | null = null;
  userSetting: Record<string, unknown> = {};

  initSaveUserData(this: UserMgr): PlayerSave {
    this.userData = readStored('UserData') ?? {};
    return this.getSaveUserData();
  }

  /** The current player's part: change it, then call `setSaveUserData`. */
  getSaveUserData(this: UserMgr): PlayerSave {
    if (!this.userData) return this.initSaveUserData();
    this.userData[this.playerId] ??= {};
    return this.userData[this.playerId]!;
  }

  /** Others may play in further windows, so their parts are read afresh. */
  setSaveUserData(this: UserMgr): void {
    if (!this.userData) return;
    this.userData = { ...readStored('UserData'), [this.playerId]: this.getSaveUserData() };
    writeStored('UserData', this.userData);
  }

  /** The player knows now what this system is. */
  dropOpening(this: UserMgr, systemId: number): void {
    const save = this.getSaveUserData();
    save.openings = save.openings?.filter(id => id !== systemId);
    this.setSaveUserData();
  }

  /** The settings of the device are kept by the front helpers. */
  getStaticUserData(this: UserMgr): StaticUserData {
    return reg.front.getStaticUserData();
  }

  setStaticUserData(this: UserMgr): void {
    reg.front.setStaticUserData();
  }

  updateUserSetting(this: UserMgr, name: string, value: unknown): void {
    this.userSetting[name] = value;
    writeStored('userSetting', this.userSetting);
  }
}
