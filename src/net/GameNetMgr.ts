declare module '../core/registry' {
  interface Registry {
    gameNetMgr: GameNetMgr;
    /** Switches to the loading scene; `started` is called with its component once that has started. */
    openLoadScene(started: (scene: LoadingScene) => void): void;
  }
}

export interface LoadingScene {
  loadDB(): void;
  loadProto(): void;
  /** Called once, when static data and schema are both in. */
  setLoadedCallback(done: () => void): void;
}

/** An overlay that covers the screen until its reply arrives. */
export interface WaitNode {
  node: { readonly valid: boolean; active: boolean; destroy(): void };
}

/** Turns a backend login into a game session and keeps it running. */
export declare class GameNetMgr {
  connectGameServer(address: { ip: string; port: string | number }): void;
  reConnect(text: string): void;
  recheckDisconnect(): void;
  /** Loads the page anew. */
  reStart(): void;
  addSyncWaitMsg<N extends WaitNode>(msgID: number, handler: (node: N) => void, msgNode: N): void;
  /** With `isCall` the handler of each entry is called with its overlay. */
  removeSyncWaitMsg(msgID: number, isCall?: boolean): void;
  /** Drops the entries of a reply and destroys their overlays. */
  removeSyncWaitId(msgID: number): void;
  initHandlers(): void;
  update(): void;
  reset(): void;
  clear(): void;
}
