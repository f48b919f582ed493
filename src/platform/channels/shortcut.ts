import { reg } from '../../core/registry';

declare global {
  /** The mobile app from which some channels are opened. */
  var mqq:
    | {
        invoke(area: 'ui', name: string, options: object, answer?: (reply: { retCode: number }) => void): void;
        callback(work: (...args: never[]) => void): string;
        ui: { showShareMenu(): void; addShortcut(options: object): void };
      }
    | undefined;
  /** What the page of such a channel knows. */
  var OPEN_DATA: OpenData | undefined;
}

export interface OpenData {
  openid: string;
  openkey?: string;
  appid: string;
  pf: string;
  userip: string;
  platform: string;
  /** The app around the page. */
  qua?: { app: string; version: number };
  shareurl: string;
  appicon: string;
  jumpurl: string;
}

export const TITLE = 'Halvering';

/** For the shortcut that the app's own menu offers. */
export function onAddShortcut(add: () => void): void {
  const { mqq } = globalThis;
  mqq?.invoke('ui', 'setOnAddShortcutHandler', { callback: mqq.callback(add) });
}

export function addShortcut(): void {
  // The menu is there before the game is.
  reg.fun?.shotcutCb(true);
  const { appicon: icon, jumpurl: url } = globalThis.OPEN_DATA ?? {};
  globalThis.mqq?.ui.addShortcut({ action: 'web', title: TITLE, icon, url });
}
