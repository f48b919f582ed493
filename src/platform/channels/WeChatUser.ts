import { reg } from '../../core/registry';
import { Node } from '../../engine';
import { bindUnder } from '../../ui/bind';
import { SignedPlatform } from './SignedPlatform';

interface UserInfo {
  country?: string;
  province?: string;
  city?: string;
}

interface UserButton {
  show(): void;
  destroy(): void;
  onTap(tapped: (answer: { errMsg: string; userInfo?: UserInfo }) => void): void;
}

export interface WeChatUsers {
  getSetting(answers: { success(answer: { authSetting: Record<string, boolean> }): void; fail(): void }): void;
  getUserInfo(options: {
    withCredentials: boolean;
    lang: string;
    success(answer: { userInfo: UserInfo }): void;
    fail(): void;
  }): void;
  createUserInfoButton(options: { type: 'text'; text: string; style: object }): UserButton;
}

const COUNTRY = '中国';
/** By how many pixels the host's button is larger than the one below it. */
const RIM = 10;

/** Where the player is, by what the host knows about him. It tells only with his consent, and nothing asks for that yet. */
export abstract class WeChatUser extends SignedPlatform {
  private userInfo: UserInfo | null = null;

  override getLocation(): void {
    if (this.userInfo?.country === COUNTRY) this.setLocationInfo(this.userInfo);
  }

  /** To be called from the console until a screen does. */
  getWechatUserInfoAuth(): void {
    const host = globalThis.wx!;
    const goOn = () => this.loginCB(true);
    const fetchUser = () =>
      host.getUserInfo({
        withCredentials: false,
        lang: 'zh_CN',
        success: ({ userInfo }) => {
          this.userInfo = userInfo;
          this.onUsrInfoInited(false);
        },
        fail: goOn,
      });
    host.getSetting({
      success: ({ authSetting }) => (authSetting['scope.userInfo'] ? fetchUser() : this.createAuthBtn()),
      fail: goOn,
    });
  }

  /** The host wants the player to tap a button of its own: it lies unseen over the one for the login. */
  createAuthBtn(): void {
    const canvas = reg.commonUi.getRunningCanvas()!;
    const { worldPosition, width, height } = bindUnder(canvas, 'loginBut', Node);
    const scale = innerWidth / canvas.width;
    const size = { width: width * scale + RIM, height: height * scale + RIM };
    const left = worldPosition.x * scale - size.width / 2;
    const top = innerHeight - worldPosition.y * scale - size.height / 2;
    const button = globalThis.wx!.createUserInfoButton({ type: 'text', text: '', style: { left, top, ...size } });
    button.onTap(({ errMsg, userInfo }) => {
      if (!errMsg.includes('ok')) return;
      button.destroy();
      this.userInfo = userInfo ?? null;
      this.onUsrInfoInited(true);
    });
    button.show();
  }

  onUsrInfoInited(autoLogin: boolean): void {
    this.getLocation();
    this.loginCB(true, { autoLogin });
  }
}
