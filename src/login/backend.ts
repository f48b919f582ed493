import type { LoginData } from '../core/DataMgr';

/** Field by field what the login of a game server is told. */
export interface LoginForm {
  sex: number;
  platform: string;
  serverId: number;
  /** Only when the account gets its name. */
  userId?: number;
  nickName: string;
  country: string;
  userName?: string;
  headUrl?: string;
  /** Channels that sign their logins add it. */
  openid?: string;
}

export interface LoginReply extends LoginData {
  /** 0: nobody gets in now. */
  allowLogin?: number;
  /** Place in the queue of a full server. */
  ququecount?: number;
  redirect_URL?: string;
}

interface NewRole {
  openId?: string;
  roleId: number;
  roleName: string;
  serverId: number;
  serverName: string;
}

/** What the login scene asks of the channel. */
declare module '../core/platform' {
  interface Platform {
    login(answer: (isOk: boolean, options: { autoLogin?: boolean }) => void): void;
    /** Completes the form; false keeps it from being sent. */
    adaptCGILoginInfo(form: LoginForm): boolean;
    /** Goes on when the channel confirms the account; one that it refuses has to log in to it anew. */
    onCGILoginCheck(reply: LoginReply, goOn: (reply: LoginReply) => void, refuse: () => void): void;
    getOpenid(): string;
    getAppKey(): string;
    getCountry(): string;
    setUid(uid: string): void;
    /** True: new players are named by the game. */
    isAutoName(): boolean;
    reportCreateRole(role: NewRole): void;
  }
}

/** Texts for players come escaped, but some with a plain "%". */
export function decoded(text = ''): string {
  try {
    return decodeURIComponent(text);
  } catch {
    return text;
  }
}
