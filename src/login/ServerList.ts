import type { ServerRecord } from '../core/CommonFront';
import type { ServerNotice } from '../core/DataMgr';
import { loadingLoginStep } from '../core/enums/home';
import { reportStep } from '../core/platform';
import { refresh } from '../core/refresh';
import { reg } from '../core/registry';
import { form, parse } from '../net/forms';
import type { DialogOptions } from '../ui/DialogLay';
import { decoded } from './backend';

/** Lists travel as JSON texts inside the JSON. */
interface Reply {
  serverList?: string;
  /** Ids of the servers on which the account has a player. */
  userServerList?: string;
  notice?: string;
}

interface Request {
  /** Whom it asks about. */
  openId: string;
  /** A lost one is due again. */
  state: 'due' | 'on its way' | 'here';
}

/** From here on the player is asked before the next attempt. */
const PATIENCE = 3;
/** In seconds. */
const PAUSE = 1;
const NO_OPEN_ID = '12333';
const whoPlays = () => globalThis.sdk?.getOpenid() || NO_OPEN_ID;

/** Asks the backend for its servers until it has some. */
export class ServerList {
  /** The newest first. */
  servers: ServerRecord[] = [];
  userServerList: number[] = [];
  isGetServerList = false;
  /** Attempts since the last good list. */
  private getServerTime = 0;
  private reGetServerWaitTime = 0;
  private isAsking = false;
  /** Only the newest request names the account that plays. */
  private newest: Request = { openId: NO_OPEN_ID, state: 'due' };
  private getServerListFun: (() => void) | undefined;
  /** There is no other way on, so it has no other answer. */
  private readonly question: DialogOptions = {
    title: reg.lang.get('GK_Tip'),
    content: '网络不稳定,是否要重新获取服务器列表',
    hideCloseBtn: true,
    rightData: { fun: () => this.request(this.getServerListFun) },
    gone: () => {
      this.isAsking = false;
    },
  };

  /** `noticed` follows each answer that brings a notice. */
  constructor(
    private readonly scene: { valid: boolean },
    private readonly arrived: () => void,
    private readonly noticed: () => void,
  ) {}

  /** `then` runs when the list for the account that plays by now has arrived. */
  request(then?: () => void): void {
    this.getServerListFun = then;
    this.isGetServerList = true;
    this.reGetServerWaitTime = 0;
    const request: Request = { openId: whoPlays(), state: 'due' };
    this.newest = request;
    if (++this.getServerTime >= PATIENCE) {
      this.askPlayer();
      return;
    }
    request.state = 'on its way';
    const appkey = globalThis.sdk?.getAppKey();
    const param = { channelId: 0, openId: request.openId, ...(appkey && { appkey }) };
    reg.http.sendPost(form(param), answer => this.receive(answer, request), reg.config.getServerList);
  }

  /** Runs `then` at once if the list is that of the account that plays, or else when it is. */
  await(then: () => void): void {
    if (this.newest.state === 'here') then();
    else if (this.newest.state === 'on its way') this.getServerListFun = then;
    else this.request(then);
  }

  /** Once a frame. */
  update(dt: number): void {
    if (this.reGetServerWaitTime <= 0) return;
    this.reGetServerWaitTime -= dt;
    if (this.reGetServerWaitTime <= 0) this.request(this.getServerListFun);
  }

  private receive(answer: string | -1, request: Request): void {
    // The player is on his way into the town.
    if (!this.scene.valid) return;
    const isNewest = request === this.newest;
    // The channel may have named somebody else meanwhile, who belongs elsewhere.
    const isHis = isNewest && request.openId === whoPlays();
    const reply = parse<Reply | ServerRecord[]>(answer) ?? {};
    const { serverList, userServerList, notice }: Reply = Array.isArray(reply) ? {} : reply;
    const servers = serverList ? parse<ServerRecord[]>(serverList) : reply;
    if (isHis && userServerList) this.userServerList = (parse<(number | string)[]>(userServerList) ?? []).map(Number);
    const isGood = Array.isArray(servers) && servers.length > 0;
    request.state = isGood && isHis ? 'here' : 'due';
    if (isGood) this.take(servers, isHis);
    // Of two that were asked for, the other one may have come, which does for whoever taps to log in.
    else if (isNewest && (this.isGetServerList || this.getServerListFun)) this.reGetServerWaitTime = PAUSE;
    if (isNewest && !isHis) this.reGetServerWaitTime = PAUSE;
    if (notice) this.takeNotice(parse<ServerNotice>(notice) ?? null);
  }

  private take(servers: ServerRecord[], isHis: boolean): void {
    // Some backends send their numbers as texts, and a closed server would look open.
    this.servers = servers.map(server => ({ ...server, serverId: +server.serverId, state: +server.state }));
    reg.front.serverList = reg.tool.convertToKeyList(this.servers, 'serverId');
    this.getServerTime = 0;
    this.reGetServerWaitTime = 0;
    this.isGetServerList = false;
    // Somebody waits for the newest one, which was lost, or put off until he is asked.
    if (this.getServerListFun && this.newest.state === 'due') this.reGetServerWaitTime = PAUSE;
    reg.commonUi.takeBackDialog(this.question);
    this.arrived();
    reportStep(loadingLoginStep.SERVER_LIST_COMPLETE);
    if (isHis) this.getServerListFun?.();
  }

  private takeNotice(notice: ServerNotice | null): void {
    reg.data.notice = notice;
    if (!notice?.content) return;
    Object.assign(notice, { title: decoded(notice.title), content: decoded(notice.content) });
    refresh('serverNoticeLay', 'updateUiInfo');
    this.noticed();
  }

  private askPlayer(): void {
    console.log('获取服务器列表失败');
    this.getServerTime = 0;
    if (this.isAsking) return;
    this.isAsking = true;
    reg.commonUi.createDialogInfo(this.question);
  }
}
