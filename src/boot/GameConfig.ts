import type { ServerRecord } from '../core/CommonFront';
import { GamePageVars } from './GamePageVars';
import { deployment } from './page/deployment';

declare module '../core/registry' {
  interface Registry {
    config: typeof GameConfig;
  }
}

const clientType = { H5: 1, ANDROIDAPP: 2, IOSAPP: 3, OTHER: 4 };

/** Versions, backend addresses and switches. */
export const GameConfig = {
  /** Shown as "V1.0.0". */
  GAME_VER: 100,
  /** The build; the server compares it with its own. */
  CLIENT_VER: 2019100901,
  clientType,
  CLIENT_TYPE: clientType.H5,
  langType: 'zh' as const,

  /** Ends in "/cgi/". */
  baseServerUrl: '',
  getServerList: '',
  reportCgi: '',

  /** Traffic and flow go to the console. */
  isLog: true,
  isLogTouchInfo: false,
  /** The edition that a store reviews: no paid offers. */
  isIosTiSheng: false,
  /** Shows the publication licence. */
  isShowBanHou: false,
  canPay: true,
  /** Purchases are granted by a game master's command instead of being paid. */
  isGmRecharge: true,
  /** The edition for the publication's review: some features are hidden. */
  isBanShu: false,
  /** The rank button opens the boards of this server only. */
  isHideCrossRank: true,
  isEscapeNoviceGuide: false,
  /** A second page of the town. */
  isUnlockMultimap: false,
  /** Tells the stories between the stages, and opens the game with the morning paper. */
  isOpenStory: false,
  /** An edition of its own: no server notices, and no question about a newer client. */
  IS_SHOW_CHANGE_ACCOUNT: false,
  isUploadAction: false,
  /** Device time in milliseconds until which actions are reported. */
  uploadActionEndTime: 0,

  /** The package with the features. */
  splitSubScriptNameDefault: 'subScriptDefault',
  /** The servers of the list have a package and a root of assets of their own. */
  isUseSplitPackage: false,
  splitPackageServerIDList: { 10300002: 1 } as Record<number, number>,
  splitSubScriptNameNew: '',
  splitPackagePath: '',
  currentSplitPackagePath: '',

  /** Known to the game server, the same for every player. */
  socketPassword: deployment.socketPassword,
  /** Signs the reports to the backend. */
  reportSalt: deployment.reportSalt,
  /** Takes the reports of errors; without an address none are sent. */
  reportStore: deployment.reportStore,

  /** Where VIP players find help when the server names nobody. */
  vipContact: 'BrassmoorVIP',

  /** Played on a plain page, outside every channel. */
  isH5Login: false,
  curSelectServer: null as ServerRecord | null,

  /** Takes over the page's variables. */
  init(): void {
    const {
      PV_IOS_TEST,
      PV_IS_LOG_TOUCH_INFO,
      PV_IS_SHOW_BANHAO,
      PV_IS_LOG,
      PV_CAN_PAY,
      PV_IS_GM_RECHARGE,
      PV_IS_OPEN_STORY,
    } = GamePageVars;
    const flag = GamePageVars.getPageVarAsBoolean;
    this.isIosTiSheng = flag(PV_IOS_TEST, this.isIosTiSheng);
    this.isLogTouchInfo = flag(PV_IS_LOG_TOUCH_INFO, this.isLogTouchInfo);
    this.isShowBanHou = flag(PV_IS_SHOW_BANHAO, this.isShowBanHou);
    this.isLog = flag(PV_IS_LOG, this.isLog);
    this.canPay = flag(PV_CAN_PAY, this.canPay);
    this.isGmRecharge = flag(PV_IS_GM_RECHARGE, this.isGmRecharge);
    this.isOpenStory = flag(PV_IS_OPEN_STORY, this.isOpenStory);
    this.CLIENT_TYPE = ownClientType();
    this.baseServerUrl = backendAddress();
    this.getServerList = `${this.baseServerUrl}select`;
    this.reportCgi = `${this.baseServerUrl}report`;
  },
};

/** A browser, unless the game runs inside an app. */
function ownClientType(): number {
  if (!globalThis.CommonControl) return clientType.H5;
  if (/android/i.test(navigator.userAgent)) return clientType.ANDROIDAPP;
  return /iphone|ipad|ipod/i.test(navigator.userAgent) ? clientType.IOSAPP : clientType.OTHER;
}

function backendAddress(): string {
  const { PV_IP, PV_SERVER, PV_IS_SSL } = GamePageVars;
  const { hasPageVar, getPageVarAsString, getPageVarAsBoolean } = GamePageVars;
  if (hasPageVar(PV_IP)) return `http://${getPageVarAsString(PV_IP)}:7000/cgi/`;
  if (!hasPageVar(PV_SERVER)) return `http://${deployment.fallbackHost}:7000/cgi/`;
  return `${getPageVarAsBoolean(PV_IS_SSL) ? 'https' : 'http'}://${getPageVarAsString(PV_SERVER)}/cgi/`;
}
