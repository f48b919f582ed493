import type { MessageId, RequestArgs } from './messages';

declare module '../core/registry' {
  interface Registry {
    net: typeof WebNet;
  }
}

/** What the state handler is told. */
export const netState = { NET_CONNECT: 1, NET_CLOSE: 2, NET_ERROR: 3 } as const;
export type NetState = (typeof netState)[keyof typeof netState];
export type StateHandler = (state: NetState, event?: Event) => void;

/** The one session with the game server. */
export declare class WebNet {
  static readonly netState: typeof netState;
  /** Address of the socket: scheme, host, and port or path. */
  static ip: string;
  static connected: boolean;

  static connect(netCallBack?: StateHandler): void;
  static reConnect(): void;
  /** Ends the session. The state handler is told, unless the player asked for it. */
  static close(asked?: boolean): void;
  static ping(): void;
  /**
   * Sends a request: `sendPbMsg(pb.M_ID_X, body, reply => ..., pb.M_ID_X)`. With a wait id the screen is covered until
   * that message is answered. Tells whether the request was sent; a wrong body throws.
   */
  static sendPbMsg<I extends MessageId>(id: I, ...args: RequestArgs<I>): boolean;
}
