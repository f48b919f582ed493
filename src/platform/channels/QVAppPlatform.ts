import { guard } from '../../core/guard';
import { reg } from '../../core/registry';
import { form, parse } from '../../net/forms';
import { BasePlatform } from '../BasePlatform';
import { askHost } from './order';

interface Receipt {
  isSuccess?: number;
  /** JSON with the number of the order. */
  payload?: string;
  orderId: string;
  receipt?: string;
  msg?: string;
}

declare global {
  /** The maker's own app around the game. */
  var qvSDK:
    | {
        login(done: (isOk: boolean) => void): void;
        getSessionId(): string;
        share(content: string, done: (isShared: boolean) => void): void;
        recharge(order: object, done: (result: Receipt) => void): void;
        restoreOrders(done: (result: Receipt) => void): void;
        removeTransaction(orderId: string): void;
        getWritablePath(): string;
      }
    | undefined;
}

const tip = (text: string) => reg.commonUi.createShowTipInfo(text);

/** The maker's own app. No page opens it: `reg.test.useChannel('QVAppPlatform')`. */
export class QVAppPlatform extends BasePlatform {
  /** The store hands out receipts, which the backend has to check. */
  isIosRecharge = false;
  /** The first one is on its way to the backend. */
  private readonly receipts: Receipt[] = [];

  /** No offer leads to its store yet. */
  override initSdk(): void {
    this.sellNothing();
  }

  override login(...request: Parameters<BasePlatform['login']>): void {
    super.login(...request);
    let isLoggedIn = false;
    const take = (isOk: boolean) => {
      // Behind a login some apps tell that their window was closed.
      isLoggedIn ||= isOk;
      if (isOk) this.logInToBackend(globalThis.qvSDK!.getSessionId());
      else if (!isLoggedIn) this.loginCB(false);
    };
    askHost(
      () => globalThis.qvSDK!.login(take),
      () => take(false),
    );
  }

  private logInToBackend(session: string): void {
    const cover = reg.gameNetMgr.createWaitLoading();
    post(`code=${session}&state=1`, 'weixinlogin', ({ ret, token, playerId }) => {
      cover?.destroy();
      const isOk = ret === 0;
      if (isOk) {
        this.setToken(token ?? '');
        this.setUid(String(playerId ?? ''));
        this.setOpenid(this.getUid());
      }
      this.loginCB(isOk, { autoLogin: isOk });
    });
  }

  override share(): void {
    const { qvSDK } = globalThis;
    const picture = this.shareData?.isShowImg === 1 && { showImgPath: `${qvSDK?.getWritablePath()}screenPng.png` };
    qvSDK?.share(JSON.stringify({ ...this.shareData, ...picture }), isShared => this.shareCBFun(isShared));
  }

  recharge(order: object): void {
    globalThis.qvSDK?.recharge(order, result => {
      if (this.isIosRecharge) this.queue(result);
      else if (result.isSuccess === 1) tip('恭喜您充值成功!');
    });
  }

  /** Orders that were paid when the game ended. */
  iosChargeRestoreInventoryOrder(): void {
    globalThis.qvSDK?.restoreOrders(result => {
      if (result.isSuccess === 1) this.queue(result);
      else if (result.msg) tip(result.msg);
    });
  }

  /** The store tells an order again as long as it knows it, and the player would read that he has paid twice. */
  private queue(receipt: Receipt): void {
    if (this.receipts.some(({ orderId }) => orderId === receipt.orderId)) return;
    if (this.receipts.push(receipt) === 1) this.send(receipt);
  }

  /** One after the other. The store forgets an order once the backend knows it. */
  private send({ payload, orderId, receipt }: Receipt): void {
    if (!payload) {
      forget(orderId);
      this.sendNext();
      return;
    }
    const { orderNum } = parse<{ orderNum: string }>(payload) ?? {};
    post(form({ orderNum, receipt }), 'applecharge', ({ ret }) => {
      const isKnown = ret === 0 || ret === 1;
      if (isKnown) forget(orderId);
      if (ret !== undefined) tip(isKnown ? '充值成功' : '充值失败');
      this.sendNext();
    });
  }

  private sendNext(): void {
    this.receipts.shift();
    const [next] = this.receipts;
    if (next) this.send(next);
  }
}

/** An order that an older app can't forget is only told again. */
const forget = (orderId: string) => guard(() => globalThis.qvSDK?.removeTransaction(orderId));

interface Reply {
  ret: number;
  token: string;
  playerId: string | number;
}

function post(body: string, path: string, done: (reply: Partial<Reply>) => void): void {
  reg.http.sendPost(body, answer => done(parse(answer) ?? {}), reg.config.baseServerUrl + path);
}
