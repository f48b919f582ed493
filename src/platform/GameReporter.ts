/*
 * Turns a failure into one JSON record and posts it to the store named in the configuration. The
 * short entry points choose a record class and its details; `report` adds a snapshot of client,
 * account and player, and sends everything under a time limit. Callers get no result: without a
 * store address the record is dropped, and a request that breaks off or takes too long ends as a
 * line in the console.
 */
import { reg } from '../core/registry';

declare module '../core/registry' {
  interface Registry {
    reporter: typeof GameReporter;
  }
}

declare module '../core/platform' {
  interface Platform {
    getUid(): string;
    getPlayerTID(): string;
  }
}

type RecordClass = 'Error' | 'ProtoError' | 'ProtoMsgs';

const TIMEOUT = 10_000;

/** Posts what went wrong to the deployment's report store. The game never waits for it, and players never see it. */
export class GameReporter {
  static reportError(error: string): void {
    GameReporter.report('Error', { error });
  }

  /**
   * The error becomes text first, because `JSON.stringify` turns a plain Error object into `{}`
   * and its message would be lost.
   */
  static reportProtoError(msgId: number, error: unknown): void {
    GameReporter.report('ProtoError', { msgId, error: String(error) });
  }

  /** By hand, from the console. */
  static reportProtoMsgs(desc: string): void {
    GameReporter.report('ProtoMsgs', { desc, sendMsgs: [], recvMsgs: [] });
  }

  static async report(className: RecordClass, details: object): Promise<void> {
    // An early error may come before the configuration. The empty object then leaves `url`
    // undefined, and the method returns before `_fillBase` reads `config` unchecked.
    const { url, appId, appKey } = reg.config?.reportStore ?? {};
    if (!url) return;
    try {
      // `details` is spread last, so its fields win over snapshot fields of the same name. The
      // body is built inside the `try`, so an exception from the snapshot is logged too instead of
      // rejecting a promise that nobody awaits. Where `AbortSignal.timeout` is missing, the
      // request goes out without a limit.
      const response = await fetch(`${url}/1.1/classes/${className}`, {
        method: 'POST',
        headers: { 'Content-Type': 'application/json', 'X-LC-Id': appId, 'X-LC-Key': appKey },
        body: JSON.stringify({ ...GameReporter._fillBase(), ...GameReporter._fillExt(), ...details }),
        signal: AbortSignal.timeout?.(TIMEOUT),
      });
      // `fetch` doesn't throw for an error status such as 404, so such an answer leaves no line in
      // the console.
      if (response.ok) console.log('postReport succeed: ', await response.text());
    } catch (error) {
      const isLate = error instanceof DOMException && error.name === 'TimeoutError';
      if (isLate) console.log('postReport timeout');
      else console.log('postReport error: ', error);
    }
  }

  /** An error may come before any of these services. */
  private static _fillBase(): object {
    const { config, userMgr } = reg;
    const sdk = globalThis.sdk;
    return {
      clientVersion: config.CLIENT_VER,
      pageUrl: location.href,
      serverUrl: config.baseServerUrl,
      platformName: sdk?.getSdkPlatformName() ?? '',
      openId: sdk?.getUid() ?? '',
      uid: userMgr?.playerId ?? 0,
      tempId: sdk?.getPlayerTID() ?? '',
      serverId: userMgr?.curServer?.serverId ?? 0,
    };
  }

  /** Nothing as long as there is no player. */
  private static _fillExt(): object {
    const { userMgr } = reg;
    if (!userMgr) return {};
    return {
      userName: userMgr.playerName,
      userCity: userMgr.city,
      userProvince: userMgr.provincial,
      userCountry: userMgr.country,
      vipLevel: userMgr.vipLevel,
      diamonds: userMgr.diamond,
      goldSpeed: userMgr.goldSpeed,
      identityId: userMgr.identityId,
      titleId: userMgr.titleId1,
      titlePrefix: userMgr.titleName,
      unionId: userMgr.union?.unionId ?? 0,
      serverTs: reg.time.getServerTime(),
    };
  }
}
