/*
 * Connects the game to a page that surrounds it and shares from its own menu. At the start it
 * hands that page the link, title, picture and text, along with the name of a global function to
 * call after a share. The account is read from `userData`, which has to be filled before the
 * login. A purchase goes to the game's backend first, and only a reply that counts as done is
 * passed on to the page as the order.
 */
import { reg } from '../../core/registry';
import { isDone } from '../../core/reply';
import { BasePlatform, type Purchase, type ShareData } from '../BasePlatform';
import { TITLE } from './shortcut';

declare global {
  /** The page around the game, with a menu of its own for sharing. */
  var PageShellSDK:
    | {
        config(version: string, shared: string, options?: object): void;
        setShareInfo(link: string, title: string, picture: string, text: string): void;
        pay(order: object): void;
      }
    | undefined;
  var wxShareRes: (() => void) | undefined;
  var userData: { userId?: string | number } | undefined;
}

const SHARED = 'wxShareRes';

/** A page inside a messenger. No page opens it: `reg.test.useChannel('QVWXPlatform')`. */
export class QVWXPlatform extends BasePlatform {
  override init(): void {
    super.init();
    this.setShareData();
    // The page is told this function's name as a string, so it has to be a global under exactly
    // that name.
    globalThis[SHARED] = () => this.shareCBFun(true);
    globalThis.PageShellSDK?.config('2', SHARED);
  }

  override setShareData(data?: ShareData): void {
    if (data) super.setShareData(data);
    const link = `${location.origin}/Sorrel/?gid=2&pid=${globalThis.userData?.userId ?? ''}`;
    globalThis.PageShellSDK?.setShareInfo(link, TITLE, this.getShareImg(), this.getShareDesc());
  }

  override login(...request: Parameters<BasePlatform['login']>): void {
    super.login(...request);
    const { userId } = globalThis.userData ?? {};
    if (userId) this.setUid(String(userId));
    this.setOpenid(this.getUid());
    // Both are needed: a user id without the surrounding page still fails the login.
    this.loginCB(Boolean(userId && globalThis.PageShellSDK));
  }

  override pay({ id }: Purchase): void {
    const { M_QZONE_PAY } = reg.pb;
    const order = { openid: this.getOpenid(), openkey: '', pf: '', zoneid: '', appid: '', itemid: String(id) };
    // Nobody pays for what he can't have.
    const hand = (reply: { ret: number }) => {
      this.payCB();
      if (isDone(reply)) globalThis.PageShellSDK?.pay(reply);
    };
    reg.net.sendPbMsg(M_QZONE_PAY, order, hand, M_QZONE_PAY);
    this.isUnderWay = reg.net.watchAnswers();
  }

  override share(): void {}
}
