import { loadingLoginStep } from '../core/enums/home';
import { guard } from '../core/guard';
import { reportStep } from '../core/platform';
import { reg } from '../core/registry';
import { form, parse } from '../net/forms';
import { createServerWaitLay } from '../ui/openers/login';
import { decoded, type LoginForm, type LoginReply } from './backend';
import { noteChannelLogin, noteLogin } from './lastHere';
import { showNotice, tip } from './notices';
import type { register } from './register';
import { socketAddress } from './socketAddress';

export const FAILED = '登录失败，请重新登录！';
const NAME_FAULTS = ['Same NickName', 'NickName Exception', 'Dirty NickName'];
/** Seconds in which the channel has to confirm an account. */
const CHECK_TIME = 20;

/** Logs an account in on the chosen server, from the form to the address of the game's socket. */
export class AccountLogin {
  /** What is on its way to the backend, or being checked. */
  private attempt: LoginForm | null = null;
  /** What the channel was asked to confirm last. */
  private checked: LoginForm | null = null;
  /** The backend wants nothing of what the channel has handed out last: some of it expires, or serves once. */
  isRefused = false;
  /** The answer that asked for a name; it says where the game is. */
  private unnamed: LoginReply | null = null;

  constructor(private readonly scene: register) {}

  get isLoginingServer(): boolean {
    return this.attempt !== null;
  }

  /** The channel may send him out at any time, also in the middle of his login. */
  private get isOver(): boolean {
    return reg.ui.loading !== this.scene;
  }

  /** Whoever logs in to the channel anew goes another way. */
  forget(): void {
    this.checked = null;
    this.isRefused = false;
  }

  /** With a `userId` it gives a new player his name, which logs him in as well. */
  start(userName?: string, userId?: number, nickName = ''): void {
    const server = this.scene.curSelectServer;
    if (!server) return;
    if (this.isLoginingServer) {
      tip('在登录中，请稍候！');
      return;
    }
    const sdk = globalThis.sdk!;
    const { serverId } = server;
    const request: LoginForm = {
      sex: 1,
      platform: sdk.getSdkPlatformName(),
      serverId,
      ...(userId && { userId }),
      nickName,
      country: sdk.getCountry(),
      ...(userName && { userName, headUrl: '' }),
    };
    this.forget();
    this.wait(request);
    reportStep(userId ? loadingLoginStep.CGI_RENAME_START : loadingLoginStep.CGI_LOGIN_START);
    reg.front.curServer = server;
    if (!sdk.adaptCGILoginInfo(request)) {
      this.end();
      return;
    }
    reg.front.rememberServer(serverId);
    const url = `${server.url}/${userId ? 'reName' : 'login'}`;
    reg.http.sendPost(form(request), answer => this.receive(request, answer), url);
  }

  private wait(request: LoginForm): void {
    this.attempt = request;
    this.scene.showWait();
  }

  private receive(request: LoginForm, answer: string | -1): void {
    // Somebody else may be logging in by now.
    if (this.isOver) return;
    const reply = parse<(LoginReply & { data?: LoginReply }) | null>(answer);
    if (!reply) {
      if (reply !== undefined) reg.data.loginData = null;
      this.end(FAILED);
    } else if (reply.data?.msg === 'ONLINE_FULL') this.queue(request, reply.data.ququecount || 1);
    else if (reply.data?.allowLogin === 0) this.refuse();
    else if (reply.data) this.take(request, reply.data);
    else if (reply.msg === 'RENICKNAME_SUCC') this.takeNamed(request);
    else if (NAME_FAULTS.includes(reply.msg ?? '')) this.refuseName(request, reply.msg!);
    else this.take(request, reply);
  }

  private take(request: LoginForm, reply: LoginReply): void {
    const sdk = globalThis.sdk!;
    reg.config.curSelectServer = reg.front.curServer;
    // Some backends send the id as a text, and no message would take it.
    reply.userId = Number(reply.userId);
    reg.data.loginData = reply;
    if (reply.result !== 1) {
      if (/^https?:/.test(reply.redirect_URL ?? '')) reg.tool.goToUrl(reply.redirect_URL!);
      this.end(decoded(reply.msg) || FAILED);
      this.isRefused = true;
      return;
    }
    sdk.setUid(request.userName ?? '');
    sdk.savePlayerData();
    if (this.scene.isLocal) noteLogin({ userName: request.userName ?? '', serverId: request.serverId });
    else if (!this.scene.isPlain) noteChannelLogin();
    this.check(request, reply);
  }

  /** Has the channel confirm who plays. */
  private check(request: LoginForm, reply: LoginReply): void {
    // The session that it has handed out is used up by now, and somebody else may have logged in to it since.
    const refuse = () => {
      this.attempt = null;
      this.scene.offerChannelLogin();
    };
    this.scene.scheduleOnce(refuse, CHECK_TIME);
    this.checked = request;
    const judged = (goOn: () => void) => {
      this.scene.unschedule(refuse);
      // What comes late still counts, unless the player has gone another way.
      if (this.checked !== request || this.isOver) return;
      this.checked = null;
      goOn();
    };
    const go = (confirmed: LoginReply) => {
      this.scene.takeBackOffer();
      this.wait(request);
      this.enter(confirmed);
    };
    globalThis.sdk!.onCGILoginCheck(
      reply,
      confirmed => judged(() => go(confirmed)),
      () => judged(refuse),
    );
  }

  /** The answer to a name tells nothing else, so the earlier one goes on from here. */
  private takeNamed(request: LoginForm): void {
    const { unnamed } = this;
    if (!unnamed) {
      this.end(FAILED);
      return;
    }
    const { serverId, name: serverName } = reg.front.curServer!;
    const { userId: roleId = 0, nickName: roleName } = request;
    const role = { openId: unnamed.user_id, roleId, roleName, serverId, serverName };
    guard(() => globalThis.sdk?.reportCreateRole(role));
    this.take(request, { ...unnamed, msg: 'Login Succeed', nickName: roleName });
  }

  private enter(reply: LoginReply): void {
    if (reply.msg === 'Registered Succeed' || !reply.nickName) {
      this.unnamed = reply;
      this.attempt = null;
      reg.data.isRegister = true;
      reportStep(loadingLoginStep.CGI_RENAME_WAIT);
      this.scene.naming.begin(reply.userId);
      return;
    }
    const { pageVars } = reg;
    const isSecure = pageVars.getPageVarAsBoolean(pageVars.PV_IS_SSL) && !globalThis.CommonControl;
    reportStep(loadingLoginStep.CGI_LOGIN_COMPLETE);
    reg.gameNetMgr.connectGameServer(socketAddress(reply, isSecure, reg.front.curServer?.wsIndex));
  }

  private refuseName(request: LoginForm, fault: string): void {
    if (!request.userId) {
      reg.data.loginData = null;
      this.end(FAILED);
      return;
    }
    this.attempt = null;
    this.scene.naming.refuse(fault);
  }

  private refuse(): void {
    showNotice(true);
    reg.data.loginData = null;
    this.end();
  }

  private queue(request: LoginForm, ququecount: number): void {
    createServerWaitLay(ququecount, reg.front.curServer!, request);
    this.end();
  }

  /** The player may try again, with his name or with his account. */
  private end(text?: string): void {
    const isNaming = Boolean(this.attempt?.userId);
    this.attempt = null;
    if (text) tip(text);
    this.scene.changeState(isNaming ? this.scene.STATE_CREATENAME : this.scene.STATE_LOGIN);
    this.scene.showLoginBut(!isNaming);
    this.scene.holdButtons();
  }
}
