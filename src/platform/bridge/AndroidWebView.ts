/*
 * Links the game to an Android app that sends its answers through one global function. The
 * constructor installs `onSDKCallback`, and `sdkInit` tells the app its name; each answer is
 * parsed, matched by its type in `answers`, and passed to the callback kept in `pending`. Requests
 * fill their slot before they call the app, so even an immediate answer finds it. A newer instance
 * takes the global function over from an older one.
 */
import type { Account, Callback, Events, GameSDKInterface, Order, Role } from './GameSDKInterface';
import { findPlace } from './place';
import { accountRecord, enterRecord, orderRecord, roleRecord } from './records';
import { outcome, parseReply, type Reply, success, withSession } from './replies';

declare global {
  /** The app around the page. */
  var android:
    | {
        onInit(version: number, entry: string): void;
        onLogin(): void;
        onLoginRsp(account: string): void;
        onPay(order: string): void;
        onLoginRoleInfo(role: string): void;
        onUpdateRoleInfo(role: string): void;
      }
    | undefined;
  /** The app's way into the page. */
  var onSDKCallback: ((type: string, data: string | object) => void) | undefined;
}

const ORDER =
  'cp_order_id:orderId server_id server_name role_id role_name amount:moneySum rate product_desc product_id product_name product_count notify_url';
const ROLE = 'uid role_id server_id server_name role_name role_level';

/** An Android app that shows the game in a web view. It has no ids to tell and nothing to be told of a logout. */
export class AndroidWebView implements GameSDKInterface {
  private readonly pending: { init?: Callback; login?: Callback; verify?: Callback; pay?: Callback } = {};
  private onLogout: Events['onLogout'];

  private readonly answers: Record<string, (reply: Reply) => void> = {
    init: reply => this.pending.init?.(success(reply)),
    // The slot is emptied first, so a repeated login answer finds no callback, while a login
    // started from within the callback keeps its own. The other slots hold their callback until
    // the next request replaces it.
    login: reply => {
      const { login } = this.pending;
      delete this.pending.login;
      login?.(withSession(outcome(reply), reply));
    },
    // An account switched inside the app reaches the game as a logout.
    switch_account: reply => this.onLogout?.(outcome(reply)),
    user_info: reply => this.pending.verify?.(success(reply)),
    pay: reply => this.pending.pay?.(outcome(reply)),
  };

  constructor(private readonly withType: boolean) {
    globalThis.onSDKCallback = (type, data) => {
      const reply = parseReply(data);
      // The type comes from the app. Only the table's own keys count, so a name such as "toString"
      // can't reach an inherited function.
      if (reply && Object.hasOwn(this.answers, type)) this.answers[type]!(reply);
    };
  }

  sdkInit({ onLogout }: Events, done?: Callback): void {
    // `done` waits for the app's `init` answer. Without the app it is kept but not called.
    this.pending.init = done;
    if (!globalThis.android) return;
    this.onLogout = onLogout;
    // The text must match the global that the constructor sets, or the app's answers go nowhere.
    // `onLogout` is already stored by now, in case the app answers during this call.
    globalThis.android.onInit(1, 'onSDKCallback');
  }

  sdkLoginGame(done: Callback): void {
    this.pending.login = done;
    globalThis.android?.onLogin();
  }

  sdkLoginVerify(account: Account, done: Callback): void {
    this.pending.verify = done;
    globalThis.android?.onLoginRsp(accountRecord(account));
  }

  sdkLogoutGame(): false {
    return false;
  }

  sdkGetLocation(done: Callback): void {
    // No second argument, unlike in `AndroidNative`: this app declares no method that fetches an
    // address for the page.
    findPlace(done);
  }

  sdkPay(order: Order, done: Callback): void {
    this.pending.pay = done;
    globalThis.android?.onPay(orderRecord(ORDER, order));
  }

  sdkEnterServerRoleInfo(role: Role): void {
    globalThis.android?.onLoginRoleInfo(enterRecord(ROLE, role, this.withType));
  }

  sdkUploadRoleInfo(role: Role): void {
    globalThis.android?.onUpdateRoleInfo(roleRecord(ROLE, role));
  }

  sdkGetBundleID(): string {
    return '';
  }

  sdkGetDeviceID(): string {
    return '';
  }
}
