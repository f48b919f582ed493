import { reportType } from '../core/enums/home';
import { reg } from '../core/registry';
import { Account } from './Account';

/** Kinds of reports beside those of the start and the guide. */
const MSG_DELAY = 6;
const ACTION = 7;

/** Signed reports to the backend. Nobody waits for them, and a lost one is not repeated. */
export class Reports extends Account {
  /** A step of the road into the game, or of the guide. */
  reportLoadAndNoviceFun(type: number, value: number): void {
    this.report(type, value);
  }

  /** A reply that the player had to wait for. */
  reportMsgDelay(msgID: number, milliseconds: number): void {
    this.report(MSG_DELAY, milliseconds, msgID);
  }

  /** What a new player does in his first minutes. */
  reportAction(kind: string, detail: string | object = ''): void {
    const { isUploadAction, uploadActionEndTime } = reg.config;
    if (!isUploadAction || Date.now() > uploadActionEndTime) return;
    const value = typeof detail === 'string' ? detail : JSON.stringify(detail);
    this.report(ACTION, encodeURIComponent(JSON.stringify({ type: kind, value })), kind);
  }

  private report(type: number, value: string | number, msg?: string | number): void {
    const now = reg.time.getServerTime();
    const fields = {
      sign: reg.md5Qrv.hex_md5(`${now}${reg.config.reportSalt}`),
      uid: type === reportType.LOAD ? this.getPlayerTID() : reg.userMgr.playerId,
      type,
      value,
      ts: now,
      appkey: this.getAppKey(),
      ...(msg !== undefined && { msg }),
    };
    const body = Object.entries(fields).map(field => field.join('='));
    reg.http.sendPost(body.join('&'), () => {}, reg.config.reportCgi);
  }
}
