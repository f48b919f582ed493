import { reg } from '../../core/registry';
import type { LoginForm, LoginReply, NewRole, Purchase, SocketLogin } from '../BasePlatform';
import type { Answer, Order, Role } from '../bridge/GameSDKInterface';
import { leaveGame } from '../leave';
import { askHost, coverGame, orderNumber, untilDone } from './order';
import { SignedPlatform } from './SignedPlatform';

const [FAILED, CANCELLED] = [1, 2];
/** Milliseconds in which a host answers to a logout. What comes later, once more, or behind a login is its own doing. */
const LOGOUT_TIME = 10_000;

const bridge = () => globalThis.GameSDKInterface;

/** A channel's own app around the game, or its page. All that is asked of it goes over the bridge. */
export abstract class ShellPlatform extends SignedPlatform {
  /** Takes the channel's account out of the answer to a login. */
  protected abstract takeLogin(answer: Answer): void;
  protected abstract clientVersion(appNumber: number): number;

  /** Until then a logout is the host's answer to the game's own. */
  private answersUntil = 0;

  override initSdk(): void {
    super.initSdk();
    const sdk = bridge();
    if (!sdk) return;
    // Whoever thinks better of changing his account stays in the game.
    const left = (answer?: Answer) => {
      if (!answer?.code) leaveGame();
    };
    const onLogout = (answer?: Answer) => {
      const isAnswer = performance.now() < this.answersUntil;
      this.answersUntil = 0;
      if (!isAnswer) left(answer);
    };
    sdk.sdkInit({ onLogout, onSwitchAccount: left });
    this.setPackageId(sdk.sdkGetBundleID());
    this.setDeviceId(sdk.sdkGetDeviceID());
  }

  override login(...request: Parameters<SignedPlatform['login']>): void {
    super.login(...request);
    const sdk = bridge();
    if (!sdk) {
      this.loginCB(false);
      return;
    }
    const take = (answer: Answer) => {
      if (this.isNamed) return;
      if (!answer.code) {
        // Some hosts never answer to a logout, and some name whom they have yet to log out.
        this.answersUntil = 0;
        this.takeLogin(answer);
        this.takeAppKey(answer.appkey);
      }
      this.loginCB(!answer.code);
    };
    askHost(
      () => sdk.sdkLoginGame(take),
      () => take({ code: FAILED }),
    );
  }

  private takeAppKey(key: string | undefined): void {
    const { pageVars } = reg;
    const own = key || pageVars.getPageVarAsString(pageVars.PV_APPKEY);
    if (own) this.setAppKey(String(own));
  }

  override adaptCGILoginInfo(form: LoginForm): boolean {
    super.adaptCGILoginInfo(form);
    const appkey = this.getAppKey();
    Object.assign(form, { appkey });
    if (!appkey) reg.commonUi.createDialogInfo({ title: '温馨提示', content: '没有传递appkey' });
    return Boolean(appkey);
  }

  override onCGILoginCheck(reply: LoginReply, goOn: (reply: LoginReply) => void, refuse: () => void): void {
    const { access_token: accessToken = '', user_id: userId = '' } = reply;
    if (!this.takeAccount(reply, refuse)) return;
    const take = ({ code, msg }: Answer) => {
      if (!code) {
        goOn(reply);
        return;
      }
      console.log(`the channel refuses the login: ${msg}`);
      refuse();
    };
    askHost(() => bridge()?.sdkLoginVerify({ accessToken, userId }, take), refuse);
  }

  override adaptSocketLoginInfo(login: SocketLogin): boolean {
    const number = this.appNumber();
    if (number === null) return false;
    login.clientVer = this.clientVersion(number);
    return true;
  }

  override pay(goods: Purchase): void {
    this.doPay(goods);
  }

  /** What was paid for comes from the game server. */
  doPay(goods?: Purchase | null): void {
    if (!goods) return;
    const sdk = bridge();
    if (!sdk) {
      this.payCB();
      reg.commonUi.createShowTipInfo('支付失败');
      return;
    }
    const uncover = coverGame();
    const take = untilDone(({ code }: Answer) => {
      uncover();
      this.payCB(!code && goods);
      if (code) reg.commonUi.createShowTipInfo(code === CANCELLED ? '取消支付' : '支付失败');
      return !code;
    });
    askHost(
      () => sdk.sdkPay(orderOf(goods), take),
      () => take({ code: FAILED }),
    );
  }

  override switchAccount(): void {
    leaveGame();
    this.answersUntil = performance.now() + LOGOUT_TIME;
    if (bridge()?.sdkLogoutGame() === false) this.answersUntil = 0;
  }

  exitGame(): void {
    this.switchAccount();
  }

  override getLocation(): void {
    bridge()?.sdkGetLocation?.(answer => {
      if (answer?.code === 0) this.setLocationInfo(answer);
    });
  }

  override reportCreateRole({ openId = '', roleId, roleName, serverId, serverName }: NewRole): void {
    const role = { uid: openId, roleId, roleName, roleLevel: 0, serverId, serverName, type: 0 };
    bridge()?.sdkEnterServerRoleInfo?.(role);
  }

  override reportLogin(): void {
    bridge()?.sdkEnterServerRoleInfo?.({ ...this.role(), type: 1 });
  }

  override reportLevelup(): void {
    bridge()?.sdkUploadRoleInfo?.(this.role());
  }

  private role(): Role {
    const { playerId, playerName, identityId, curServer } = reg.userMgr;
    return {
      uid: this.getOpenid(),
      roleId: playerId,
      roleName: playerName,
      roleLevel: identityId,
      serverId: curServer?.serverId ?? 0,
      serverName: curServer?.name ?? '',
    };
  }
}

function orderOf({ id, num, goodsName, priceRMB }: Purchase): Order {
  const { playerId, playerName, curServer } = reg.userMgr;
  return {
    orderId: orderNumber(),
    moneySum: priceRMB * 100,
    productCount: num,
    productId: id,
    productName: goodsName,
    rate: 100,
    productDesc: goodsName,
    notifyUrl: `${reg.config.baseServerUrl}velcordeliver`,
    roleId: playerId,
    roleName: playerName,
    serverName: curServer?.name ?? '',
    serverId: curServer?.serverId ?? 0,
    appleProductId: storeProduct(id),
  };
}

/** Apps of one series sell the same goods under names of their own. */
function storeProduct(goodsId: number): string {
  const { pageVars, db } = reg;
  const series = pageVars.getPageVarAsString(pageVars.PV_SERIES);
  return (series && db.IAPDB[series]?.[goodsId]?.product_id) || String(goodsId);
}
