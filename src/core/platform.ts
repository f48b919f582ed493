import { reportType } from './enums/home';

/**
 * The publishing channel that hosts the game. Callers add here what they need of it; the adapters in src/platform
 * implement it, and the bootstrap chooses one.
 */
export interface Platform {
  /** "wechat" on the one host with its own rules for sound and tall screens. */
  getSdkPlatformName(): string;
  reportAction(action: string, detail?: string | object): void;
  reportLoadAndNoviceFun(type: number, value: number): void;
  reportMsgDelay(msgID: number, milliseconds: number): void;
  share(text: string, picture: string, packaged: boolean, done?: () => void): void;
}

declare global {
  /** Missing until the second stage of the start. */
  var sdk: Platform | undefined;
}

/** Reports a step of the road from the page into the game, a `loadingLoginStep`. */
export const reportStep = (step: number): void => globalThis.sdk?.reportLoadAndNoviceFun(reportType.LOAD, step);
