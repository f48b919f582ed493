import type { ServerRecord } from '../core/CommonFront';
import { loadingLoginStep } from '../core/enums/home';
import { reportStep } from '../core/platform';
import { reg } from '../core/registry';
import { Button, EditBox, Label, Node, Sprite } from '../engine';
import { bind, bindUnder } from '../ui/bind';
import { onTap } from '../ui/common/taps';
import { createAgreementLay, createServerListLay } from '../ui/openers/login';
import { AccountLogin, FAILED } from './AccountLogin';
import { fetchAhead } from './ahead';
import { lastHere } from './lastHere';
import { Naming } from './Naming';
import { showNotice, tip } from './notices';
import { takeReturning } from './renewal';
import { ServerList } from './ServerList';
import { lookOf, newestOpen, showLook } from './servers';
import { TownScene } from './TownScene';

declare module '../core/registry' {
  interface Screens {
    loading: register;
  }
}

/** Seconds between two looks of the status line. */
const DOTS_TIME = 0.5;
/** Seconds in which nobody has typed an account, and the scene has the line for itself. */
const READ_TIME = 0.5;
/** Seconds within which a second tap still belongs to the first. */
const DOUBLE_TAP = 0.6;
/** Seconds in which a finger comes from the keyboard's Enter to the button that this has pressed already. */
const FROM_ENTER = 1.2;

/** The login scene: a server, an account, and for new players a name. */
export class register extends TownScene {
  static readonly key = 'loading';
  readonly STATE_REGISTER = 1;
  readonly STATE_LOGIN = 2;
  readonly STATE_CREATENAME = 3;
  state = this.STATE_REGISTER;

  curSelectServer: ServerRecord | null = null;
  /** Of the server that the player has picked himself. */
  private chosenServerId: number | undefined;
  /** Of the one that he logs in to, or comes back to; the channel may name somebody else next time, who belongs elsewhere. */
  private joinedServerId: number | undefined;
  naming!: Naming;

  private readonly list = new ServerList(
    this,
    () => this.showServers(),
    // Whoever is leaving wouldn't read it, and it opens only once.
    () => this.isOnHisWay || showNotice(),
  );
  private readonly account = new AccountLogin(this);
  private isUnderAgreement = true;
  private isSdkLoginComplete = false;
  /** He has tapped the button already, and only the channel's login is missing. */
  private isExpected = false;
  /** Tells him that the channel's login has failed. */
  private readonly loginOffer = {
    title: reg.lang.get('GK_Tip'),
    content: FAILED,
    hideCloseBtn: true,
    rightData: { fun: () => this.logInToChannel() },
  };
  private dots = 1;
  /** Seconds for which the buttons are held next. */
  private rest = DOUBLE_TAP;

  private readonly ui = bind(this, {
    login: Node,
    loginBut: Button,
    loginName: Node,
    createNameLay: Node,
    tipLab: Label,
    verLab: Label,
    noticeBut: Node,
    serverNameLab: Label,
    serverstateNameSpr: Sprite,
    serverStateSpf: Sprite,
    serverChangeLab: Node,
    box: Node,
    gou: Node,
    words: Node,
    renameBut: Node,
    createNameBut: Button,
  });

  override onLoad(): void {
    super.onLoad();
    const { ui } = this;
    this.naming = new Naming(this, bindUnder(ui.createNameLay, 'un_eb', EditBox));
    onTap(ui.serverChangeLab, () => this.openServerList());
    onTap(ui.noticeBut, () => showNotice(true, true));
    onTap(ui.loginBut.node, () => this.logIn());
    this.accountBox.node.on('entered', () => ui.loginBut.node.active && this.logIn(FROM_ENTER));
    onTap(ui.box, () => this.agree(!this.isUnderAgreement));
    onTap(ui.words, createAgreementLay);
    onTap(ui.renameBut, () => this.naming.draw());
    onTap(ui.createNameBut.node, () => this.naming.confirm());
    ui.verLab.text = `Ver:${reg.config.CLIENT_VER}`;
    ui.noticeBut.active = !reg.config.isBanShu && !reg.config.IS_SHOW_CHANGE_ACCOUNT;
    this.agree(true);
    this.setLayShow(false, false, false);
    this.showLoginBut(false);
    reportStep(loadingLoginStep.REGISTER_SHOW);
  }

  override start(): void {
    this.setLayShow(false, true, false);
    this.list.request();
    this.showStatus();
    this.schedule(() => this.showStatus(), DOTS_TIME);
    this.logInToChannel();
  }

  changeState(state: number): void {
    this.state = state;
    if (state === this.STATE_CREATENAME) {
      if (!this.naming.name) this.naming.draw();
      this.setLayShow(false, false, true);
      this.holdButtons();
    } else {
      this.showLoginUi();
      this.ui.loginName.active = this.isPlain;
      if (this.isPlain && !this.accountBox.text)
        this.accountBox.text = lastHere()?.userName ?? globalThis.sdk?.getUid() ?? '';
    }
  }

  setLayShow(needShowLoginLay: boolean, needShowTips: boolean, needShowNameLay: boolean): void {
    const { login, tipLab, createNameLay } = this.ui;
    login.active = needShowLoginLay;
    tipLab.node.active = needShowTips;
    createNameLay.active = needShowNameLay;
  }

  showLoginBut(shown: boolean): void {
    this.ui.loginBut.node.active = shown;
  }

  /** Nothing is to be chosen until somebody else has answered. */
  showWait(): void {
    this.setLayShow(false, true, false);
    this.showLoginBut(false);
  }

  showLoginUi(): void {
    this.setLayShow(true, false, false);
  }

  /** The player's own choice outlives further lists. */
  selectServerById(serverId: number): void {
    this.chosenServerId = serverId;
    this.select(serverId);
  }

  /** Logs in; with a `userId` the account gets the chosen name first. */
  loginPlayer(userName?: string, userId?: number): void {
    // What the backend has refused it would refuse again, so the channel has to say anew who plays.
    if (this.account.isRefused && !this.isLocal) {
      this.naming.isConfirmed = Boolean(userId);
      this.state = this.STATE_LOGIN;
      this.logInToChannel(true);
      return;
    }
    this.joinedServerId = this.curSelectServer?.serverId;
    this.account.start(userName, userId, userId ? this.naming.name : '');
  }

  /** An unknown server gives way to the newest open one. */
  private select(serverId: number): void {
    const { servers } = this.list;
    const newest = newestOpen(servers);
    const server = servers.find(one => one.serverId === serverId) ?? newest ?? servers[0];
    if (!server) return;
    this.curSelectServer = server;
    this.ui.serverNameLab.text = server.name;
    showLook(lookOf(server, newest?.serverId), this.ui.serverstateNameSpr, this.ui.serverStateSpf);
  }

  /** They come back beneath his finger: a double tap must neither take a name nor answer a hint that nobody has read. */
  holdButtons(): void {
    const { createNameBut, loginBut } = this.ui;
    createNameBut.interactable = loginBut.interactable = false;
    this.scheduleOnce(() => {
      createNameBut.interactable = loginBut.interactable = true;
    }, this.rest);
    this.rest = DOUBLE_TAP;
  }

  /** The game has accounts of its own. Instant games may run under the plain page's name, but say who plays. */
  get isLocal(): boolean {
    return this.isPlain && !globalThis.sdk?.getOpenid();
  }

  get isPlain(): boolean {
    return globalThis.sdk?.getSdkPlatformName() === globalThis.sdkData.PF_LOCAL;
  }

  private get accountBox(): EditBox {
    return bindUnder(this.ui.loginName, 'un_eb', EditBox);
  }

  /** A late list must not disturb who is on his way already. */
  private showServers(): void {
    if (!this.curSelectServer) {
      // On a weak line the music alone would keep this list from coming in time.
      reg.audioMgr.playBGM(reg.audioMgr.SOUND_PATH_BGM_LOGIN);
      this.scheduleOnce(fetchAhead, READ_TIME);
    }
    const last = (this.isLocal && lastHere()?.serverId) || reg.front.getStaticUserData().lastServerId;
    const own = this.list.userServerList.at(-1) ?? last;
    this.select(this.chosenServerId ?? this.joinedServerId ?? own ?? 0);
    if (!this.isOnHisWay) this.changeState(this.STATE_LOGIN);
  }

  private get isOnHisWay(): boolean {
    return this.state === this.STATE_CREATENAME || this.account.isLoginingServer;
  }

  /** The channel keeps the callback for good and may call it again, so it finds the scene that is there by then. */
  private logInToChannel(isExpected = false): void {
    this.isExpected = isExpected;
    this.isSdkLoginComplete = false;
    this.account.forget();
    globalThis.sdk?.login((isOk, { autoLogin }) => reg.ui.loading?.takeChannelLogin(isOk, autoLogin));
  }

  /** The channel's own login has ended. */
  private takeChannelLogin(isOk: boolean, autoLogin = false): void {
    if (!isOk) {
      this.isSdkLoginComplete = false;
      this.offerChannelLogin();
      return;
    }
    if (!this.list.isHis) this.joinedServerId = undefined;
    // Some hosts tell it twice, which would count as one more list that was lost. Later it may be another account.
    if (this.isSdkLoginComplete && this.list.isGetServerList && !autoLogin) return;
    this.isSdkLoginComplete = true;
    this.takeBackOffer();
    reportStep(loadingLoginStep.SDK_LOGIN_COMPLETE);
    this.greet(autoLogin);
  }

  /** Shows the servers of whoever plays. Who has come back, or has tapped already, is led on. */
  private greet(autoLogin: boolean): void {
    const returning = takeReturning();
    // The channel may name somebody else by now, who would begin anew there.
    if (returning && (this.isLocal || returning.userName === globalThis.sdk?.getUid())) {
      this.joinedServerId = returning.serverId;
    }
    const isGoingOn = autoLogin || Boolean(returning) || this.isExpected;
    this.isExpected = false;
    if (!this.isOnHisWay) this.showLoginBut(!isGoingOn);
    const goOn = () => {
      // A channel with accounts of its own has just said who plays.
      if (!this.isOnHisWay) this.loginPlayer(this.isLocal ? returning?.userName : undefined);
    };
    this.list.request(isGoingOn ? goOn : undefined);
  }

  offerChannelLogin(): void {
    this.changeState(this.STATE_LOGIN);
    reg.commonUi.createDialogInfo(this.loginOffer);
  }

  /** To log in by a message takes some players longer than the channel waits. */
  takeBackOffer(): void {
    reg.commonUi.takeBackDialog(this.loginOffer);
  }

  private logIn(rest = DOUBLE_TAP): void {
    this.rest = rest;
    if (!this.isUnderAgreement) {
      tip('请先同意用户协议');
      return;
    }
    reg.audioMgr.playSFX(reg.audioMgr.SOUND_PATH_GAME_START);
    const account = this.isLocal ? this.accountBox.text.split(',')[0]!.trim() : undefined;
    if (!this.isSdkLoginComplete || (this.isLocal && !this.curSelectServer)) tip('初始化未完成,请稍等一下');
    else if (account === '') tip('请输入用户名');
    else {
      this.goToServer(account);
      fetchAhead();
    }
  }

  /** The list that names his own server may still be on its way: without it he would begin anew on another one. */
  goToServer(account: string | undefined): void {
    if (this.isLocal || this.chosenServerId !== undefined) {
      this.loginPlayer(account);
      return;
    }
    this.showWait();
    this.list.await(() => this.loginPlayer());
  }

  private agree(isAgreed: boolean): void {
    this.isUnderAgreement = isAgreed;
    this.ui.gou.active = isAgreed;
  }

  private openServerList(): void {
    const { servers, userServerList } = this.list;
    createServerListLay(servers, this.curSelectServer?.serverId ?? 0, userServerList);
  }

  private showStatus(): void {
    this.dots = (this.dots + 1) % 4;
    const subject = this.list.isGetServerList ? '获取服务器列表中' : reg.lang.get('register_tipLab');
    this.ui.tipLab.text = subject + '.'.repeat(this.dots);
  }
}
