/*
 * Runs the game as a mini-game inside `wx`, with login, payment and reports going through
 * `MiniGameSDK`. A login yields a one-time code that stands in for the account until the backend's
 * reply replaces it and brings the access token, which later orders carry. Whether the host takes
 * money is asked after the login and again after each report, and is kept in `reg.config.canPay`
 * for the rest of the game. Texts are checked by the backend, and its verdicts are remembered per
 * text.
 */
import { guard } from '../../core/guard';
import { refresh } from '../../core/refresh';
import { reg } from '../../core/registry';
import { form, parse } from '../../net/forms';
import { num } from '../../player/values';
import type { LoginForm, LoginReply, NewRole, Purchase, SocketLogin } from '../BasePlatform';
import { leaveGame } from '../leave';
import { settings } from '../settings';
import { askHost, orderNumber, uncoverer } from './order';
import { WeChatUser, type WeChatUsers } from './WeChatUser';

interface LoginResult {
  ret: number;
  content?: { code?: string };
  message?: string;
}

interface Payment {
  cpOrderId?: string;
  isSuccess?: boolean;
}

interface WeChat extends WeChatUsers {
  showShareMenu(): void;
  onShareAppMessage(content: () => { title: string; imageUrl: string; query: string }): void;
  getUpdateManager(): { onUpdateReady(done: () => void): void; applyUpdate(): void };
  showModal(options: { title: string; content: string; success(answer: { confirm: boolean }): void }): void;
  showLoading(options: { title: string; mask: boolean }): void;
  hideLoading(): void;
}

declare global {
  /** The host of the mini-game. */
  var wx: WeChat | undefined;
  /** The channel's part of the mini-game's package. */
  var MiniGameSDK:
    | {
        init(): void;
        login(done: (result: LoginResult | null) => void): void;
        pay(order: object, done: (answer: Payment | null) => void): void;
        report(event: string, role: object, done: () => void): void;
      }
    | undefined;
  var MiniGameKit: { instance: { canPay(): boolean; getShareToken(): string; goCustomerService(): void } } | undefined;
}

type Verdict = { errCode: number; errMsg: string; content: string };

const SHARE_PICTURES = 3;

/** The mini-game. Its host shares by a menu of its own, reads along, and says whether it takes money. */
export class WeChatPlatform extends WeChatUser {
  /**
   * Empty until `onCGILoginCheck` has accepted the backend's reply; each order sends it along.
   */
  private accessToken = '';
  /** What the backend thought of each text. */
  private readonly verdicts = new Map<string, Verdict>();

  override initSdk(): void {
    super.initSdk();
    // An older host lacks some of it, and the player comes in all the same.
    guard(() => this.setUpHost());
    globalThis.MiniGameSDK?.init();
  }

  private setUpHost(): void {
    const { wx, MiniGameKit } = globalThis;
    wx?.showShareMenu();
    // The host calls this function at each share, so picture and token are fetched at that moment
    // and not once at the start.
    wx?.onShareAppMessage(() => ({
      title: this.getShareDesc(),
      imageUrl: this.getShareImg(),
      query: MiniGameKit?.instance.getShareToken() ?? '',
    }));
    const updates = wx?.getUpdateManager();
    updates?.onUpdateReady(() =>
      wx?.showModal({
        title: '更新提示',
        content: '新版本已经准备好，是否重启应用？',
        // Whoever declines keeps playing the running version.
        success: ({ confirm }) => {
          if (confirm) updates.applyUpdate();
        },
      }),
    );
  }

  // Login

  override isAutoName(): boolean {
    return true;
  }

  /** Whoever starts for the first time on this device is let in without a tap. */
  override login(...request: Parameters<WeChatUser['login']>): void {
    super.login(...request);
    if (!globalThis.MiniGameSDK) {
      this.loginCB(false);
      return;
    }
    const take = (result: LoginResult | null) => {
      // After the backend has named the account, a repeated answer would overwrite its uid and
      // openid with a new code. The flag is cleared at the start of every login.
      if (this.isNamed) return;
      const { ret, content, message } = result ?? {};
      // A null result leaves `ret` undefined, which becomes NaN and takes this branch too.
      if (Number(ret) !== 1) {
        console.log(message);
        this.loginCB(false);
        return;
      }
      const code = content?.code ?? '';
      // The code fills all three fields because the login form reads sign, openid and user name
      // from them. `takeAccount` later replaces uid and openid with the backend's `user_id`.
      this.setSign(code);
      this.setOpenid(code);
      this.setUid(code);
      const { pageVars } = reg;
      if (pageVars.hasPageVar(pageVars.PV_APPKEY)) this.setAppKey(pageVars.getPageVarAsString(pageVars.PV_APPKEY));
      this.askWhetherToPay();
      // A remembered last server marks a player who has been here before; only without one is
      // `autoLogin` set.
      const isKnown = Boolean(reg.front.getStaticUserData().lastServerId);
      this.loginCB(true, isKnown ? {} : { autoLogin: true });
    };
    askHost(
      () => globalThis.MiniGameSDK?.login(take),
      () => take(null),
    );
  }

  override adaptCGILoginInfo(form: LoginForm): boolean {
    super.adaptCGILoginInfo(form);
    // Has to follow the call to the parent, which sets `headUrl` to an empty string and would wipe
    // out the encoded one.
    Object.assign(form, { headUrl: globalThis.Base64.encode(this.getHeadUrl()), appkey: this.getAppKey() });
    return true;
  }

  override onCGILoginCheck(reply: LoginReply, goOn: (reply: LoginReply) => void, refuse: () => void): void {
    if (!this.takeAccount(reply, refuse)) return;
    // The token can't be missing here, since `takeAccount` has already refused a reply without it.
    // It is stored before `goOn`, so that whatever follows can pay.
    this.accessToken = reply.access_token!;
    goOn(reply);
  }

  override adaptSocketLoginInfo(login: SocketLogin): boolean {
    // Only the leading digits of the key count: `42abc` gives 42. With no digits in front the
    // result is null, the player has been told, and `clientVer` stays untouched.
    const number = this.appNumber();
    if (number === null) return false;
    login.clientVer = number;
    return true;
  }

  override switchAccount(): void {
    leaveGame();
  }

  exitGame(): void {
    this.switchAccount();
  }

  // Texts that others will read

  override msgSecCheck(content: string, done?: (verdict: Verdict) => void): void {
    if (!done) return;
    // An empty text passes without a request, and a text judged before gets its old verdict at
    // once, so `done` may run before this method returns.
    const known = content ? this.verdicts.get(content) : { errCode: 0, errMsg: '', content };
    if (known) {
      done(known);
      return;
    }
    const url = `${reg.config.baseServerUrl}check`;
    reg.http.sendPost(form({ content }), answer => done(this.judge(content, answer)), url);
  }

  /** A lost line says nothing about the text, so that the next try asks again. */
  private judge(content: string, answer: string | -1): Verdict {
    const reply = parse<{ errcode?: number | string; errMsg?: string }>(answer);
    // Returned without being stored in `verdicts`, unlike the verdict below.
    if (!reply) return { errCode: 1, errMsg: '发送失败，请重试', content };
    // The code may arrive as a string: `'3'` becomes 3, and a missing one becomes 0, which is also
    // the code an empty text gets.
    const verdict = { errCode: Number(reply.errcode) || 0, errMsg: reply.errMsg || '', content };
    this.verdicts.set(content, verdict);
    return verdict;
  }

  // Money

  override pay(goods: Purchase): void {
    // Asks the host afresh instead of reading `reg.config.canPay`, so the choice fits the moment
    // of the purchase. If it takes no money, the parent class handles the order.
    if (this.takesMoney()) this.doPay(goods);
    else super.pay(goods);
  }

  /** What was paid for comes from the game server. */
  doPay(goods?: Purchase | null): void {
    if (!goods) return;
    const { wx } = globalThis;
    const { playerId, playerName, buildCountKeyed, curServer, vipLevel } = reg.userMgr;
    wx?.showLoading({ title: '加载中', mask: true });
    // The mask belongs to the host, so it is lifted by `hideLoading`; `take` does so for success
    // and refusal alike.
    const uncover = uncoverer(() => wx?.hideLoading());
    // The price is sent multiplied by 100, so 6 becomes 600.
    const order = {
      access_token: this.accessToken,
      productName: goods.goodsName,
      productId: goods.id,
      productPrice: goods.priceRMB * 100,
      cpOrderId: `CP${orderNumber()}`,
      roleId: playerId,
      roleName: playerName,
      roleLevel: buildCountKeyed,
      serverId: curServer?.serverId,
      serverName: curServer?.name,
      roleVip: num(vipLevel),
    };
    const take = (answer: Payment | null) => {
      const { cpOrderId, isSuccess } = answer ?? {};
      uncover();
      // A refusal or a null answer passes a falsy value instead of the goods, which closes the
      // purchase as not paid.
      this.payCB(isSuccess && goods);
      console.log(`order ${cpOrderId}: ${isSuccess}`);
    };
    askHost(
      () => globalThis.MiniGameSDK?.pay(order, take),
      () => {
        // Comes before the tip, so that the mask is gone when the player is to read it.
        take(null);
        reg.commonUi.createShowTipInfo('支付失败');
      },
    );
  }

  private askWhetherToPay(): void {
    reg.config.canPay = this.takesMoney();
  }

  /** Whoever can't be asked takes none. */
  private takesMoney(): boolean {
    // A missing kit gives undefined, and `Boolean` turns that into a plain false for the shared
    // setting.
    return Boolean(guard(() => globalThis.MiniGameKit?.instance.canPay()));
  }

  // Sharing and service

  /** The host has no desktop. */
  override doShortcut(): void {}

  override getShareImg(): string {
    // The file names begin at 01, hence the addition: a draw of 0 picks `01.jpg`.
    return `${settings.resourceRoot}/shareImgs/0${reg.tool.getRandom(SHARE_PICTURES) + 1}.jpg`;
  }

  override gotoService(): void {
    globalThis.MiniGameKit?.instance.goCustomerService();
  }

  // Reports to the channel

  override reportCreateRole({ openId, roleId, roleName, serverId, serverName }: NewRole): void {
    // The channel gets ids as strings, here as in `reportRole`.
    const [uid, id, server] = [openId, String(roleId), String(serverId)];
    const role = { uid, roleId: id, roleName, roleLevel: 0, serverId: server, serverName, roleVip: 0, rolePower: 0 };
    globalThis.MiniGameSDK?.report('createrole', role, () => this.askWhetherToPay());
  }

  override reportLoginBuilding(): void {
    this.reportRole('GAME');
  }

  override reportBuildingCount(): void {
    this.reportRole('ROLEUPDATE');
  }

  private reportRole(event: string): void {
    const { playerId, playerName, buildCountKeyed, curServer, vipLevel } = reg.userMgr;
    const role = {
      uid: this.getOpenid(),
      roleId: String(playerId),
      roleName: playerName,
      roleLevel: buildCountKeyed,
      serverId: String(curServer?.serverId),
      serverName: curServer?.name,
      roleVip: num(vipLevel),
      rolePower: 0,
    };
    globalThis.MiniGameSDK?.report(event, role, () => {
      // The setting is renewed first, so that the main screen and the activities refreshed next
      // find the current answer in it.
      this.askWhetherToPay();
      refresh('main', 'updateChargeStatus');
      reg.userMgr.updateActivityPayStatus();
    });
  }
}
