/*
 * Carries the game's calls to an Android app as text records and brings later answers back to
 * whoever asked. Login, verification, payment and web lookups each store a callback in `pending`
 * before they call the app; the app answers through `__sdkCallback` with the name of that slot,
 * which empties the slot and runs the callback. Without the app's object, login, verification and
 * payment stay unanswered, and both ids are empty strings.
 */
import { settings } from '../settings';
import type { Account, Answer, Callback, Events, GameSDKInterface, Order, Role } from './GameSDKInterface';
import { findPlace, worldPlace } from './place';
import { accountRecord, enterRecord, orderRecord, roleRecord } from './records';
import { parseAnswer } from './replies';

declare global {
  /** The app around the page. */
  var androidApp:
    | {
        SdkLogin(): void;
        SdkLoginVerify(account: string): void;
        SdkLogout(): void;
        SdkPay(order: string): void;
        SdkInitRoleInfo(role: string): void;
        SdkUpdateRoleInfo(role: string): void;
        GetPackageName(): string;
        GetDeviceId(): string;
        /** Fetches what a page may not. */
        GetWebHttpResponse(url: string): void;
        switchAccount?(): void;
      }
    | undefined;
}

const ORDER =
  'order_id money_sum product_count product_id product_name rate product_desc notify_url role_id role_name server_name server_id access_token';
const ROLE = 'user_id:uid role_id server_id role_name role_level';

/**
 * The app answers with these very strings, so renaming one here would leave its callbacks waiting.
 */
type Kind = 'login' | 'verify' | 'pay' | 'onWebResponse';

/** An Android app that puts an object of its own into the page, and calls `__sdkCallback`. */
export class AndroidNative implements GameSDKInterface {
  /**
   * One slot for each kind: a second request before the answer replaces the first callback, which
   * then never runs.
   */
  private readonly pending: Partial<Record<Kind, Callback>> = {};
  private onLogout: Events['onLogout'];

  constructor(private readonly withType: boolean) {}

  sdkInit({ onLogout }: Events, done?: Callback): void {
    if (globalThis.androidApp) this.onLogout = onLogout;
    // Nothing is asked of the app here, so success is reported at once, even without the app.
    done?.({ code: 0 });
  }

  sdkLoginGame(done: Callback): void {
    this.pending.login = done;
    globalThis.androidApp?.SdkLogin();
  }

  sdkLoginVerify(account: Account, done: Callback): void {
    this.pending.verify = done;
    globalThis.androidApp?.SdkLoginVerify(accountRecord(account));
  }

  sdkLogoutGame(): void {
    globalThis.androidApp?.SdkLogout();
  }

  sdkPay(order: Order, done: Callback): void {
    this.pending.pay = done;
    globalThis.androidApp?.SdkPay(orderRecord(ORDER, order));
  }

  sdkEnterServerRoleInfo(role: Role): void {
    globalThis.androidApp?.SdkInitRoleInfo(enterRecord(ROLE, role, this.withType));
  }

  sdkUploadRoleInfo(role: Role): void {
    globalThis.androidApp?.SdkUpdateRoleInfo(roleRecord(ROLE, role));
  }

  sdkGetBundleID(): string {
    return globalThis.androidApp?.GetPackageName() ?? '';
  }

  sdkGetDeviceID(): string {
    return globalThis.androidApp?.GetDeviceId() ?? '';
  }

  sdkGetLocation(done: Callback): void {
    const app = globalThis.androidApp;
    const askApp = (ip: string, answer: Callback) => {
      // Stored before the app is called, so that an answer arriving during the call already finds
      // it.
      this.pending.onWebResponse = reply => answer(worldPlace(reply));
      // Encoding keeps the address within one path segment: "::1" becomes "%3A%3A1".
      const path = `geoip/v2.1/city/${encodeURIComponent(ip)}`;
      app?.GetWebHttpResponse(`${settings.worldPlaceLookup}/${path}?demo=1`);
    };
    // Without the app the second argument is undefined, and `findPlace` has no detour to offer.
    findPlace(done, app && askApp);
  }

  /** The app's way in. */
  __sdkCallback(name: string, answer: Answer | string): void {
    const reply = parseAnswer(answer);
    // Handled before the check for a readable reply, so a logout counts even when nothing useful
    // came with it.
    if (name === 'logout') this.onLogout?.(reply ?? undefined);
    if (!reply || !Object.hasOwn(this.pending, name)) return;
    const callback = this.pending[name as Kind];
    // Emptied before the callback runs: if that starts another request of the same kind, the new
    // callback must not be deleted.
    delete this.pending[name as Kind];
    callback?.(reply);
  }
}
