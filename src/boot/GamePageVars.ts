/**
 * Holds the settings of a page in one static map and reads them back as raw value, text, whole
 * number or boolean. initPageVars has to run first: it drops what was there, lays down the
 * built-in values and puts those of getGamePageVars on top. importPageVars can add further values
 * at a later time. The typed readers all go through getPageVar, so they agree on when a key is
 * absent.
 */
declare module '../core/registry' {
  interface Registry {
    pageVars: typeof GamePageVars;
  }
}

declare global {
  /** The page's variables: built-in values, then those of its address. */
  var getGamePageVars: (() => Record<string, unknown>) | undefined;
}

const DEFAULTS = { pf: 'local', isSSL: false, isShowBanHao: false, hasLogo: true };

/** What a deployment sets on its page. A later source replaces an earlier one key by key. */
export class GamePageVars {
  static readonly PV_SERVER = 'server';
  static readonly PV_IS_SSL = 'isSSL';
  static readonly PV_IS_LOG = 'isLog';
  static readonly PV_IS_GM_RECHARGE = 'isGmRecharge';
  static readonly PV_PF = 'pf';
  static readonly PV_APPKEY = 'appkey';
  static readonly PV_OPENID = 'openid';
  static readonly PV_IP = 'ip';
  static readonly PV_IOS_TEST = 'iosTest';
  static readonly PV_IS_LOG_TOUCH_INFO = 'isLogTouchInfo';
  static readonly PV_IS_SHOW_BANHAO = 'isShowBanHao';
  static readonly PV_CAN_PAY = 'canPay';
  static readonly PV_REMOTE_DATA_URL = 'remoteDataUrl';
  static readonly PV_IS_AUDIT = 'isAudit';
  static readonly PV_IS_OPEN_STORY = 'isOpenStory';
  static readonly PV_HAS_SERVICE = 'hasService';
  static readonly PV_HAS_LOGO = 'hasLogo';
  static readonly PV_SERIES = 'series';
  static readonly PV_LOGO = 'logo';
  static readonly PV_LOADING = 'loading';
  static readonly PV_BG = 'bg';

  static _pageVars = new Map<string, unknown>();

  static initPageVars(): void {
    // A new map, so values imported before a second call are gone afterwards.
    GamePageVars._pageVars = new Map(Object.entries(DEFAULTS));
    if (globalThis.getGamePageVars) GamePageVars.importPageVars(globalThis.getGamePageVars());
  }

  /**
   * Null adds nothing. Keys that are not in the new values keep what they had.
   */
  static importPageVars(values: Record<string, unknown> | null): void {
    for (const [key, value] of Object.entries(values ?? {})) GamePageVars._pageVars.set(key, value);
  }

  /** An empty text counts as well. */
  static hasPageVar(key: string): boolean {
    return GamePageVars._pageVars.has(key);
  }

  /**
   * The fallback depends on the key being there, not on its value: a stored "", 0 or false is
   * returned as it is.
   */
  static getPageVar(key: string, absent?: unknown): unknown {
    return GamePageVars.hasPageVar(key) ? GamePageVars._pageVars.get(key) : absent;
  }

  static getPageVarAsString(key: string, absent = ''): string {
    return String(GamePageVars.getPageVar(key, absent));
  }

  /**
   * Reads leading digits, so "12px" gives 12. A text without any gives 0 and not the fallback,
   * which serves absent keys alone.
   */
  static getPageVarAsInt(key: string, absent = 0): number {
    return Number.parseInt(GamePageVars.getPageVarAsString(key, String(absent)), 10) || 0;
  }

  /** True only for 1, true and "1". */
  static getPageVarAsBoolean(key: string, absent = false): boolean {
    const value = GamePageVars.getPageVar(key, absent);
    return value === 1 || value === true || value === '1';
  }
}
