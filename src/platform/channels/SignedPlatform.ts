import { reg } from '../../core/registry';
import { BasePlatform, type LoginForm, type LoginReply } from '../BasePlatform';
import { addShortcut, onAddShortcut } from './shortcut';

/** A channel that signs its logins: the backend checks the signature, and the channel confirms the backend's answer. */
export abstract class SignedPlatform extends BasePlatform {
  private sign: string | undefined;
  private timestamp: string | undefined;
  private isLoggedIn = false;
  /** The backend has named the player. A host that tells his login once more only has another session for him. */
  protected isNamed = false;

  getSign(): string | undefined {
    return this.sign;
  }
  setSign(sign: string | undefined): void {
    this.sign = sign;
  }

  getTimestame(): string | undefined {
    return this.timestamp;
  }
  setTimestamp(timestamp: string): void {
    this.timestamp = timestamp;
  }

  override login(...request: Parameters<BasePlatform['login']>): void {
    this.isLoggedIn = this.isNamed = false;
    super.login(...request);
  }

  /** Behind a login some hosts tell that their window was closed. */
  override loginCB(...[isOk, options]: Parameters<BasePlatform['loginCB']>): void {
    if (this.isLoggedIn && !isOk) return;
    this.isLoggedIn = isOk;
    super.loginCB(isOk, options);
  }

  override adaptCGILoginInfo(form: LoginForm): boolean {
    form.userName ||= this.getUid() || undefined;
    const openid = this.getOpenid() || undefined;
    const signature = { timestamp: this.timestamp, sign: this.sign, openid, pt: this.getPT() };
    Object.assign(form, { headUrl: '', ...signature });
    return true;
  }

  /** Takes over who the player is for the backend, which needs both fields of the answer. */
  protected takeAccount({ access_token, user_id }: LoginReply, refuse: () => void): boolean {
    if (!access_token || !user_id) {
      refuse();
      reg.commonUi.createShowTipInfoLoading('缺少平台二次验证参数');
      return false;
    }
    this.setUid(user_id);
    this.setOpenid(user_id);
    this.isNamed = true;
    return true;
  }

  /** The key of the application as a number, which the game server wants; null once the player knows that it is none. */
  protected appNumber(): number | null {
    const key = this.getAppKey();
    const number = Number.parseInt(key, 10);
    if (!Number.isNaN(number)) return number;
    reg.commonUi.createDialogInfo({ title: '温馨提示', content: `无效的appkey:${key}` });
    return null;
  }

  /** By the host's own menu, if it has one. */
  override share(..._content: Parameters<BasePlatform['share']>): void {}

  setShortcut(): void {
    onAddShortcut(() => this.doShortcut());
  }

  override doShortcut(): void {
    addShortcut();
  }
}
