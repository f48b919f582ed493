/*
 * Turns the game's SDK calls into named messages with an optional JSON parameter, whose delivery
 * is left to a subclass's `send`. Answers come back through one global function, which `sdkInit`
 * installs, so it has to run before a host can answer. `receive` parses an answer and picks its
 * handler by type; the handler calls the callback kept from the request, or one of the events.
 */
import type { Account, Callback, Events, GameSDKInterface, Order, Role } from './GameSDKInterface';
import { findPlace } from './place';
import { accountRecord, enterRecord, orderRecord, roleRecord } from './records';
import { outcome, parseReply, type Reply, success, withSession } from './replies';

declare global {
  /** The host's way into the page. */
  var onGameSDKInterfaceCallback: ((type: string, data: string) => void) | undefined;
}

const ENTRY = 'onGameSDKInterfaceCallback';
const ORDER =
  'cp_order_id:orderId amount:moneySum product_count product_id product_name rate product_desc notify_url role_id role_name server_name server_id apple_product_id';
const ROLE = 'uid role_id server_id server_name role_name role_level';

export interface Call {
  functionName: string;
  /** JSON. */
  parameter?: string;
}

/** A host that takes messages: the page around the game's frame, or an iOS app around its web view. */
export abstract class MessageHost implements GameSDKInterface {
  private events: Events = {};
  /**
   * One slot for each kind of request: a newer request replaces the callback of an older one, and
   * an answer doesn't empty the slot.
   */
  private readonly pending: { init?: Callback; login?: Callback; pay?: Callback } = {};

  private readonly answers: Record<string, (reply: Reply) => void> = {
    init: reply => {
      const answer = success(reply);
      // Only a failed answer carries the host's `msg`.
      this.pending.init?.(answer.code ? { ...answer, msg: reply.msg } : answer);
    },
    login: reply => this.pending.login?.(withSession(outcome(reply), reply)),
    switch_account: reply => this.events.onSwitchAccount?.(withSession(success(reply), reply)),
    pay: reply => this.pending.pay?.(outcome(reply)),
    logout: ({ ret }) => {
      if (ret === 1) this.events.onLogout?.();
    },
  };

  constructor(private readonly withType: boolean) {}

  /** Nothing happens where there is no host. */
  protected abstract send(call: Call): void;

  sdkInit(events: Events, done?: Callback): void {
    // Set before `onInit` goes out, so that a host which answers at once finds it.
    globalThis[ENTRY] = (type, data) => this.receive(type, data);
    this.events = events;
    this.pending.init = done;
    this.call('onInit', JSON.stringify({ orientation: events.orientation || 1, callback: ENTRY }));
  }

  sdkLoginGame(done: Callback): void {
    this.pending.login = done;
    this.call('onLogin');
  }

  /** The host only takes note. */
  sdkLoginVerify(account: Account, done: Callback): void {
    this.call('onLoginRsp', accountRecord(account));
    done({ code: 0 });
  }

  sdkLogoutGame(): void {
    this.call('onLogout');
  }

  sdkGetLocation(done: Callback): void {
    findPlace(done);
  }

  sdkPay(order: Order, done: Callback): void {
    this.pending.pay = done;
    this.call('onPay', orderRecord(ORDER, order));
  }

  sdkEnterServerRoleInfo(role: Role): void {
    this.call('onLoginRoleInfo', enterRecord(ROLE, role, this.withType));
  }

  sdkUploadRoleInfo(role: Role): void {
    this.call('onUpdateRoleInfo', roleRecord(ROLE, role));
  }

  sdkGetBundleID(): string {
    return 'Corvel_iOSH5';
  }

  sdkGetDeviceID(): string {
    return '';
  }

  protected receive(type: unknown, data: unknown): void {
    const reply = parseReply(data);
    // `hasOwn` keeps out names that every object inherits, such as `constructor`, which would
    // otherwise be called as handlers.
    if (reply && typeof type === 'string' && Object.hasOwn(this.answers, type)) this.answers[type]!(reply);
  }

  private call(functionName: string, parameter?: string): void {
    // Without a parameter the key itself is missing from the message, rather than present as
    // undefined.
    this.send({ functionName, ...(parameter && { parameter }) });
  }
}
