import { reg } from './registry';
import { readStored, writeStored } from './stored';

declare module './registry' {
  interface Registry {
    front: typeof CommonFront;
  }
}

/** An entry of the server list. */
export interface ServerRecord {
  serverId: number;
  name: string;
  /** 0 open, 1 closed. */
  state: number;
  /** Base address of the server's own login. */
  url: string;
  /** Path of its secure socket. */
  wsIndex?: string | number;
}

/** What the device remembers for all players. Whoever saves adds his own field. */
export interface StaticUserData {
  lastServerId?: number;
  /** The latest first. */
  historyServerIds?: number[];
  lastShowNoticeId?: number;
  dingweiTime?: number;
  music?: { bgmVolume: number; sfxVolume: number; bgmIsPlay: boolean; sfxIsPlay: boolean; language?: string };
}

/** A node, as far as taps go. */
interface Tappable {
  [extra: `_${string}`]: unknown;
  get(component: string): object | null;
  on(event: string, listener: (event: never) => void): void;
  off(event: string): void;
}
type TapHandler = (event: never) => void;

const SAVE_KEY = 'StaticUserData';
/** Servers in the player's own list. */
const HISTORY = 20;

/** Helpers of the screens that open before the player state exists. */
export class CommonFront {
  static staticUserData: StaticUserData | null = null;
  static serverList: Record<number, ServerRecord> = {};
  static curServer: ServerRecord | null = null;

  /** Read afresh each time: change your own field and save at once. */
  static getStaticUserData(): StaticUserData {
    CommonFront.staticUserData = readStored(SAVE_KEY) ?? CommonFront.staticUserData ?? {};
    return CommonFront.staticUserData;
  }

  static setStaticUserData(): void {
    if (CommonFront.staticUserData) writeStored(SAVE_KEY, CommonFront.staticUserData);
  }

  /** The server on which somebody plays: the next login proposes it, and it comes first in the player's own list. */
  static rememberServer(serverId: number): void {
    const saved = CommonFront.getStaticUserData();
    saved.lastServerId = serverId;
    const others = (saved.historyServerIds ?? []).filter(id => id !== serverId);
    saved.historyServerIds = [serverId, ...others].slice(0, HISTORY);
    CommonFront.setStaticUserData();
  }

  /** Wires the owner's nodes by their field names. The handler is looked up at the tap, so it may change. */
  static addButtonFun<K extends string>(
    buttons: Partial<Record<K, TapHandler>>,
    owner: Partial<Record<NoInfer<K>, Tappable | null>>,
    redPath?: string,
  ): void {
    for (const name of Object.keys(buttons) as K[]) {
      const node = owner[name];
      if (!node) continue;
      if (redPath) node._redPath = redPath;
      CommonFront.addSingleButtonFun(node, event => buttons[name]?.(event));
    }
  }

  static addSingleButtonFun(node: Tappable, handler: TapHandler): void {
    node.on(tapOf(node), event => {
      // The dialog about a missing network opens before there is sound.
      reg.audioMgr?.playSFX(reg.audioMgr.SOUND_PATH_BUTTON);
      handler(event);
    });
  }

  static removeButtonFun(node: Tappable): void {
    node.off(tapOf(node));
  }

  static showErrorMsg(error: unknown): void {
    if (error instanceof Error && error.stack) console.error(`error stack====${error.stack}`);
  }
}

const tapOf = (node: Tappable) => (node.get('Button') ? 'click' : 'touchend');
