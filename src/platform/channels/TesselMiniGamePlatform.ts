/*
 * Runs the game as a mini-game on top of `MiniSuperSDK`. `initWechatSdk` starts that SDK and, once
 * it reports ready, goes on to the login, whose answer supplies the account, timestamp and
 * signature that the parent class puts into the backend's login form. While the SDK starts, two
 * timers show first a cover and then a dialog, and both have to be taken back when it answers.
 * Login and payment go through `askHost`, so that a call which fails ends in the same handler as a
 * refusal.
 */
import { reg } from '../../core/registry';
import type { Purchase } from '../BasePlatform';
import { leaveGame } from '../leave';
import { settings } from '../settings';
import { askHost, coverGame, orderNumber, untilDone } from './order';
import { SignedPlatform } from './SignedPlatform';

interface Reply {
  status?: number | string;
  msg?: { openid?: string; timestamp?: string; sign?: string; userInfo?: { shareserverid?: unknown } };
}

interface SuperSDK {
  initialStatus?: number;
  init(ids: object, done: (reply: Reply) => void): void;
  login(button: object, done: (reply: Reply | null) => void): void;
  pay(order: object, done: (reply: Reply | null) => void): void;
  share(content: object, done?: () => void): void;
  save(event: object): void;
  locationInfo(done: (place: { Latitude: unknown; Longitude: unknown }) => void): void;
}

declare global {
  var MiniSuperSDK: (new () => SuperSDK) | undefined;
}

const READY = 200;
/** In milliseconds: when the player sees that the host is slow, and when he hears that it doesn't answer. */
const [SLOW, SILENT] = [3000, 20_000];
const BUTTON = { width: 100, height: 50, bottom: 110 };

/** The mini-game of the third channel. No page opens it: `reg.test.useChannel('TesselMiniGamePlatform')`. */
export class TesselMiniGamePlatform extends SignedPlatform {
  /**
   * Created once with the platform object. Without the host's class it stays null, and the methods
   * below have to allow for that.
   */
  private readonly sdk = globalThis.MiniSuperSDK ? new globalThis.MiniSuperSDK() : null;
  private readonly ids = settings.miniGame;
  private timers: ReturnType<typeof setTimeout>[] = [];
  private cover: { destroy(): void } | null = null;
  private shareServerId: unknown = null;
  private readonly noNetwork = {
    title: '温馨提示',
    content: '无网络，麻烦检查您的网络？',
    hideCloseBtn: true,
    rightData: { fun: leaveGame },
  };
  initCallback: ((isReady: boolean) => void) | null = null;

  getShareServerId(): unknown {
    return this.shareServerId;
  }

  /**
   * The waiting signs go up before `init` and come down first thing in its answer, ahead of the
   * login or the failure callback.
   */
  initWechatSdk(): void {
    if (this.sdk?.initialStatus) this.sdk.initialStatus = 0;
    const [aid, pid, cid, singkey] = this.ids;
    this._showLoading();
    this.sdk?.init({ aid, pid, cid, singkey }, ({ status }) => {
      this._hideLoading();
      // The status may be a number or a string, hence the conversion. The login reuses the
      // callback of an earlier request, or an empty one if nobody has asked yet.
      if (Number(status) === READY) this.login(this.loginCallback ?? (() => {}));
      else this.initCallback?.(false);
    });
  }

  /**
   * Clears the previous round first, so that two starts in a row never leave two sets of timers
   * running. The cover appears after 3 seconds and the dialog after 20.
   */
  _showLoading(): void {
    this._hideLoading();
    const askToLeave = () => reg.commonUi.createDialogInfo(this.noNetwork);
    const showCover = () => {
      this.cover = reg.gameNetMgr.createWaitLoading();
    };
    this.timers = [setTimeout(showCover, SLOW), setTimeout(askToLeave, SILENT)];
  }

  /**
   * Works at any moment: before the cover is up it only stops the timers, and afterwards it also
   * destroys the cover. Setting the field to null keeps a second call from destroying the same
   * cover twice.
   */
  _hideLoading(): void {
    for (const timer of this.timers) clearTimeout(timer);
    this.cover?.destroy();
    this.cover = null;
    // Its only answer would send the player out again.
    reg.commonUi.takeBackDialog(this.noNetwork);
  }

  /** The host wants the player to tap a picture of its own. */
  override login(...request: Parameters<SignedPlatform['login']>): void {
    super.login(...request);
    const { sdk } = this;
    if (!sdk) {
      this.loginCB(false);
      return;
    }
    this.awaitPlayer();
    const { width, height, bottom } = BUTTON;
    // Centred, and measured from the lower edge: in a window of 400 by 700 the picture starts at
    // left 150 and top 590, and ends 60 pixels above the bottom.
    const place = { left: innerWidth / 2 - width / 2, top: innerHeight - bottom, width, height };
    const image = `${settings.resourceRoot}/myGui/loadingscene/wx_start_game.png`;
    const take = (reply: Reply | null) => {
      // A null reply becomes NaN here and so counts as a refusal, which is how the failure path of
      // `askHost` uses it.
      const isOk = Number(reply?.status) === 1;
      if (isOk) {
        const { openid = '', timestamp = '', sign, userInfo } = reply?.msg ?? {};
        // Uid and openid both hold the host's openid until the backend names the account in
        // `takeAccount`.
        this.setUid(openid);
        this.setOpenid(openid);
        this.setTimestamp(timestamp);
        this.setSign(sign);
        this.shareServerId = userInfo?.shareserverid ?? null;
        this.setAppId(this.ids[0] ?? '');
      }
      this.loginCB(isOk);
    };
    askHost(
      () => sdk.login({ type: 'image', image, style: place }, take),
      () => take(null),
    );
  }

  override pay(goods: Purchase): void {
    this.doPay(goods);
  }

  doPay(goods: Purchase): void {
    const { sdk } = this;
    if (!sdk) return;
    const uncover = coverGame();
    // A fraction is cut off before the multiplication, so both amounts agree: a price of 6 gives a
    // `Bill` of 6 and a `ProductNum` of 600.
    const Bill = Math.trunc(goods.priceRMB);
    const order = {
      Bill,
      ServerId: reg.userMgr.curServer?.serverId,
      // The channel hands it to the backend with the money, which learns by nothing else who has paid.
      CustomInfo: goods.orderNum ?? orderNumber(),
      ProductName: goods.goodsName,
      ZoneID: 1,
      ProductNum: 100 * Bill,
    };
    const take = untilDone((reply: Reply | null) => {
      const isPaid = Number(reply?.status) === 1;
      uncover();
      this.payCB(isPaid && goods);
      if (isPaid) goods.fun?.(true);
      else reg.commonUi.createShowTipInfo('支付失败');
      // Tells `untilDone` whether the payment is settled; a refusal returns false.
      return isPaid;
    });
    askHost(
      () => sdk.pay(order, take),
      () => take(null),
    );
  }

  override share(title?: string, picture?: string, packaged?: boolean, done?: () => void): void {
    // A packaged picture is a name without folder or ending; otherwise the argument is already a
    // complete address.
    const imageUrl = packaged ? `${settings.resourceRoot}/${picture}.jpg` : picture;
    this.sdk?.share({ title, imageUrl }, done);
  }

  override setShareData(): void {}

  override reportData({ type }: { type: number }): void {
    const { titleId1, curServer } = reg.userMgr;
    const role = { Roleid: this.getUid(), Rolename: this.getName(), Rolelevel: titleId1 || 0 };
    this.sdk?.save({ Datatype: type, ...role, Serverid: curServer?.serverId });
  }

  override switchAccount(): void {}

  override getLocation(): void {
    this.sdk?.locationInfo(({ Latitude, Longitude }) => reg.data.setLocation(Latitude, Longitude));
  }
}
