/*
 * Sends each request to an iOS app by function name and text parameter. A callback travels with
 * every request that expects an answer, so this class keeps no table of pending ones and needs no
 * global entry point. The helper `call` serves these requests, while the two ids are read
 * synchronously. Without the app's object, callbacks for login, verification and payment don't
 * run, and the ids are empty strings.
 */
import type { Account, Callback, Events, GameSDKInterface, Order, Role } from './GameSDKInterface';
import { findPlace } from './place';
import { accountRecord, enterRecord, orderRecord, roleRecord } from './records';
import { parseAnswer } from './replies';

declare global {
  /** The app around the page. */
  var JKEventHandler:
    | {
        callNativeFunction(name: string, parameter: string, callback: ((answer?: unknown) => void) | null): void;
        callNativeFunctionSync(name: string): string;
      }
    | undefined;
}

const ORDER =
  'order_id money_sum product_count product_id product_name rate product_desc notify_url role_id role_name server_name server_id apple_product_id';
const ROLE = 'role_id server_id server_name role_name role_level';

/** An iOS app that puts an object of its own into the page. It answers each call by the callback that came with it. */
export class IosNative implements GameSDKInterface {
  constructor(private readonly withType: boolean) {}

  sdkInit({ onLogout }: Events, done?: Callback): void {
    // Registered once for later logouts; what the app passes along is dropped. `done` follows at
    // once without waiting for the app.
    if (onLogout) call('SetSdkLogoutCallback', '', () => onLogout());
    done?.({ code: 0 });
  }

  sdkLoginGame(done: Callback): void {
    call('SdkLoginGame', '', answer => {
      const login = parseAnswer(answer);
      // The order of the spread matters: code 1, a failure, holds unless the parsed answer brings
      // its own code. `sessionId` comes last and is text in any case: a `session_id` of 42 becomes
      // "42", a missing one "".
      done({ code: 1, ...login, sessionId: String(login?.['session_id'] ?? '') });
    });
  }

  sdkLoginVerify(account: Account, done: Callback): void {
    call('SdkLoginVerify', accountRecord(account), () => done({ code: 0 }));
  }

  sdkLogoutGame(): void {
    call('SdkLogoutGame');
  }

  sdkGetLocation(done: Callback): void {
    findPlace(done);
  }

  sdkPay(order: Order, done: Callback): void {
    // An answer that parses to nothing leaves code 1, so the payment counts as failed rather than
    // staying open.
    call('SdkPay', orderRecord(ORDER, order), answer => done({ code: 1, ...parseAnswer(answer, 'payCode') }));
  }

  sdkEnterServerRoleInfo(role: Role): void {
    // `withType` matters only on entering; the later updates in `sdkUploadRoleInfo` are built
    // without it.
    call('SdkEnterServerRoleInfo', enterRecord(ROLE, role, this.withType));
  }

  sdkUploadRoleInfo(role: Role): void {
    call('SdkUploadRoleInfo', roleRecord(ROLE, role));
  }

  sdkGetBundleID(): string {
    return globalThis.JKEventHandler?.callNativeFunctionSync('SdkGetBundleID') ?? '';
  }

  sdkGetDeviceID(): string {
    return globalThis.JKEventHandler?.callNativeFunctionSync('SdkGetDeviceID') ?? '';
  }
}

/**
 * The app's function gets all three arguments each time: an omitted parameter goes out as an empty
 * string, an omitted callback as null.
 */
function call(name: string, parameter = '', answer: ((told?: unknown) => void) | null = null): void {
  globalThis.JKEventHandler?.callNativeFunction(name, parameter, answer);
}
