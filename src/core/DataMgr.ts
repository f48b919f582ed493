import type { Registry } from './registry';
import { Tool } from './Tool';

declare module './registry' {
  interface Registry {
    data: DataMgr;
  }
}

/** A line for a notice bar, dropped once its times are used up. */
export interface Notice {
  type: number;
  times: number;
  content: string;
  sendTime: number;
}

export interface ServerNotice {
  id: number;
  title: string;
  content: string;
}

/** The backend's answer to a login. */
export interface LoginData {
  result?: number;
  msg?: string;
  /** The player's id in the game session. */
  userId: number;
  /** The channel's account and its token. */
  user_id?: string;
  access_token?: string;
  nickName?: string;
  /** The socket of the game server. */
  address?: string;
  port?: string | number;
  adminPort?: string | number;
}

interface ShopRecord {
  goodId: number;
  /** Tells whether the first purchase still counts double. */
  doubleState: number;
}

/** What lasts until the next logout or reconnect. */
class Session {
  noticeInfos: Notice[] | null = null;
  unionNoticeInfos: Notice[] | null = null;
  /** All of the session, the newest first. */
  baseUnionNoticeInfos: Notice[] | null = null;
  partyWorldNoticeInfos: Notice[] | null = null;
  partyWorldNoticeInfosTemp: Notice[] | null = null;
  partyPrivateNoticeInfos: Notice[] | null = null;
  partyPrivateNoticeInfosTemp: Notice[] | null = null;
  /** The server has sent all that the home screen starts with. */
  isStateIn = false;
  /** The sign-in screen has opened by itself. */
  isFirstOutSignIn: boolean | null = null;
  /** By goods id. */
  shopDataList: Record<number, ShopRecord> | null = null;
  showGoldNodePool: InstanceType<Registry['nodePool']> | null = null;
}

/** Shared data that belongs to no screen. */
export class DataMgr extends Session {
  /** The `ret` of a reply that means success. */
  readonly RET_SUCCESS = 0;
  /** Private chat lines kept for each friend. */
  readonly talkMaxSize = 10;
  /** In pixels a second. */
  readonly noticeScrollSpeed = 80;

  latitude: string | undefined;
  longitude: string | undefined;
  loginData: LoginData | null = null;
  notice: ServerNotice | null = null;
  /** The login made a new player. */
  isRegister = false;
  isShared = false;
  /** Server time of the first floating reward. */
  loadFontTime: number | undefined;

  init(): void {
    this.noticeInfos = [];
  }

  setDataNull(): void {
    this.showGoldNodePool?.clear();
    Object.assign(this, new Session());
  }

  updateShopData(message: { shopDatas: ShopRecord[] }): void {
    this.shopDataList ??= {};
    for (const shop of message.shopDatas) this.shopDataList[shop.goodId] = Tool.deepCopy(shop);
  }

  setLocation(latitude: unknown, longitude: unknown): void {
    this.latitude = String(latitude);
    this.longitude = String(longitude);
  }
}
