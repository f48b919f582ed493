/** What the host of a publishing channel answers. */
export interface Answer {
  /** 0 done, 1 failed, 2 cancelled by the player. */
  code?: number;
  msg?: string;
  /** Of a login: the channel's account, by the names that its app uses. */
  sessionId?: string;
  mem_id?: string;
  user_token?: string;
  appkey?: string;
  /** Of a place. */
  country?: string;
  province?: string;
  city?: string;
}

export type Callback = (answer: Answer) => void;

export interface Events {
  onLogout?: (answer?: Answer) => void;
  onSwitchAccount?: (answer?: Answer) => void;
  orientation?: number;
}

export interface Account {
  accessToken: string;
  userId: string | number;
}

export interface Order {
  orderId: string;
  /** In fen. */
  moneySum: number;
  productCount: number;
  productId: number;
  productName: string;
  /** Units for a yuan. */
  rate: number;
  productDesc: string;
  /** Where the channel reports the payment. */
  notifyUrl: string;
  roleId: number;
  roleName: string;
  serverName: string;
  serverId: number;
  appleProductId: string;
  accessToken?: string;
}

export interface Role {
  uid: string;
  roleId: number;
  roleName: string;
  roleLevel: number;
  serverId: number;
  serverName: string;
  /** 0: has just been created. */
  type?: number;
}

/** The one seam between the game and the app or page of a channel. The script `sdk/...` of the page defines it. */
export interface GameSDKInterface {
  sdkInit(events: Events, done?: Callback): void;
  sdkLoginGame(done: Callback): void;
  /** Asks the channel whether the account is genuine. */
  sdkLoginVerify(account: Account, done: Callback): void;
  /** False where the host is told nothing, and so has nothing to answer. */
  sdkLogoutGame(): unknown;
  sdkGetLocation(done: Callback): void;
  sdkPay(order: Order, done: Callback): void;
  sdkEnterServerRoleInfo(role: Role): void;
  sdkUploadRoleInfo(role: Role): void;
  sdkGetBundleID(): string;
  sdkGetDeviceID(): string;
}

declare global {
  var GameSDKInterface: GameSDKInterface | undefined;
}
