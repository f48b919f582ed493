import { readFileSync } from 'node:fs';
import { WebSocket } from 'ws';
import { running } from '../server/serve';
import { newTicket } from '../server/web/gate';
import { CommonTime } from '../src/core/CommonTime';
import { DataMgr } from '../src/core/DataMgr';
import { GlobalEnumConfig } from '../src/core/GlobalEnumConfig';
import { Lang } from '../src/core/Lang';
import { reg } from '../src/core/registry';
import { GameNetMgr, type LoadingScene } from '../src/net/GameNetMgr';
import type { BodyOf, MessageId, ReplyOf, RequestArgs } from '../src/net/messages';
import { protobuffList } from '../src/net/protobuffList';
import { WebNet } from '../src/net/WebNet';

interface Dialog {
  content: string;
  rightData: { fun(): void };
  gone(): void;
}

/** What the player would have seen. */
export interface Seen {
  tips: string[];
  dialogs: Dialog[];
  /** Ids of the damaged frames that were reported. */
  faults: number[];
}

/** The client's session without a page: screens, channel and reports only note what they are asked for. */
export function bindClient(): Seen {
  const seen: Seen = { tips: [], dialogs: [], faults: [] };
  const loading: LoadingScene = {
    loadDB: () => {},
    loadProto: () => {},
    setLoadedCallback: done => setImmediate(done),
  };
  Object.assign(globalThis, { WebSocket });
  Object.assign(reg, {
    ui: {},
    config: { isLog: false, CLIENT_TYPE: 1, CLIENT_VER: 2019100901, socketPassword: '' },
    data: new DataMgr(),
    time: CommonTime,
    enum: GlobalEnumConfig,
    lang: Lang,
    db: reg.db ?? {},
    pb: protobuffList,
    net: WebNet,
    gameNetMgr: new GameNetMgr(),
    game: { clearCacheData: () => {} },
    fun: { addTouchInfoByStr1: () => {} },
    resMgr: { loadSubpackage: (done: () => void) => done() },
    front: { showErrorMsg: () => {} },
    reporter: { reportProtoError: (id: number) => seen.faults.push(id) },
    openLoadScene: (started: (scene: LoadingScene) => void) => started(loading),
    commonUi: {
      createWaitLoading: () => null,
      createPlayerWorldTalk: () => {},
      createShowTipInfo: (text: string) => seen.tips.push(text),
      createDialogInfo: (dialog: Dialog) => seen.dialogs.push(dialog),
    },
  });
  // A new page knows nothing of the server's clock, which the test before may have moved by weeks.
  CommonTime.serverTime = -1;
  protobuffList.initAllMsgData();
  protobuffList.protoTxt = readFileSync(new URL('../assets/protobuf/SorrelMsg.proto', import.meta.url), 'utf8');
  protobuffList.initStaticParseAllCmdMsg();
  return seen;
}

/** Logs a player in with a ticket of his own, and waits for the end of his initial state. Who has no name yet gets one. */
export async function logIn(port: number, userId: number): Promise<void> {
  const player = running.get(port)!.players.get(userId)!;
  player.playerName ||= '新来的老板';
  const ticket = newTicket(player);
  reg.data.loginData = { userId };
  const complete = new Promise<void>(done => {
    reg.net.resvMsg = { ...reg.net.resvMsg, smInitDataEnd: () => done() };
  });
  reg.gameNetMgr.connectGameServer({ ip: `ws://localhost:${port}/${ticket}`, port: '' });
  await complete;
}

/** Ends the session on purpose, so that nobody is asked whether to reconnect. */
export function logOut(): void {
  reg.gameNetMgr.isDisconnect = true;
  reg.net.close();
}

/** What the server answers to the player who has logged in. */
export const ask = <I extends MessageId>(id: I, body: BodyOf<I> | null = null) =>
  new Promise<ReplyOf<I>>(answer => reg.net.sendPbMsg(id, ...([body, answer] as unknown as RequestArgs<I>)));
