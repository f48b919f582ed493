import type { ServerRecord } from '../core/CommonFront';
import type { ServerNotice } from '../core/DataMgr';
import { loadingLoginStep } from '../core/enums/home';
import { reportStep } from '../core/platform';
import { refresh } from '../core/refresh';
import { reg } from '../core/registry';
import type { Component } from '../engine';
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

/** Some backends give the list alone. An empty one is none. */
function read(answer: string | -1): Omit<Reply, 'serverList'> & { servers: ServerRecord[] | null } {
  const reply = parse<Reply | ServerRecord[]>(answer) ?? {};
  const { serverList, userServerList, notice }: Reply = Array.isArray(reply) ? {} : reply;
  const servers = serverList ? parse<ServerRecord[]>(serverList) : reply;
  return { userServerList, notice, servers: Array.isArray(servers) && servers.length ? servers : null };
}

/** Asks the backend for its servers until it has some. */
export class ServerList {
  /** The newest first. */
  servers: ServerRecord[] = [];
  userServerList: number[] = [];
  isGetServerList = false;
  /** Attempts since the last good list. */
  private getServerTime = 0;
  /** Only the newest request names the account that plays. */
  private newest: Request = { openId: NO_OPEN_ID, state: 'due' };
  private getServerListFun: (() => void) | undefined;
  private readonly repeat = () => this.request(this.getServerListFun);
  /** There is no other way on, so it has no other answer. */
  private readonly question: DialogOptions = {
    title: reg.lang.get('GK_Tip'),
    content: '网络不稳定,是否要重新获取服务器列表',
    hideCloseBtn: true,
    rightData: { fun: this.repeat },
  };

  /** `noticed` follows each answer that brings a notice. */
  constructor(
    private readonly scene: Component,
    private readonly arrived: () => void,
    private readonly noticed: () => void,
  ) {}

  /** `then` runs when the list for the account that plays by now has arrived. */
  request(then?: () => void): void {
    this.getServerListFun = then;
    this.isGetServerList = true;
    this.scene.unschedule(this.repeat);
    if (++this.getServerTime >= PATIENCE) {
      this.askPlayer();
      return;
    }
    const request: Request = { openId: whoPlays(), state: 'on its way' };
    this.newest = request;
    const appkey = globalThis.sdk?.getAppKey();
    const param = { channelId: 0, openId: request.openId, ...(appkey && { appkey }) };
    reg.http.sendPost(form(param), answer => this.receive(answer, request), reg.config.getServerList);
  }

  /** The channel may have named somebody else since the list was asked for, who belongs elsewhere. */
  get isHis(): boolean {
    return this.newest.openId === whoPlays();
  }

  /** Runs `then` at once if the list is that of the account that plays, or else when it is. */
  await(then: () => void): void {
    if (this.newest.state === 'here') then();
    else if (this.newest.state === 'on its way') this.getServerListFun = then;
    else this.request(then);
  }

  private receive(answer: string | -1, request: Request): void {
    // The player is on his way into the town.
    if (!this.scene.valid) return;
    const isHis = request === this.newest && this.isHis;
    const { servers, userServerList, notice } = read(answer);
    if (isHis && userServerList) this.userServerList = (parse<(number | string)[]>(userServerList) ?? []).map(Number);
    request.state = servers && isHis ? 'here' : 'due';
    if (servers) this.take(servers);
    if (request.state === 'here') this.getServerListFun?.();
    else if (this.newest.state === 'due' && this.isMissed) this.scene.scheduleOnce(this.repeat, PAUSE);
    if (notice) this.takeNotice(parse<ServerNotice>(notice) ?? null);
  }

  /** Any list does for whoever has not tapped yet, unless it is that of somebody else. */
  private get isMissed(): boolean {
    return this.isGetServerList || Boolean(this.getServerListFun) || !this.isHis;
  }

  private take(servers: ServerRecord[]): void {
    // Some backends send their numbers as texts, and a closed server would look open.
    this.servers = servers.map(server => ({ ...server, serverId: +server.serverId, state: +server.state }));
    reg.front.serverList = reg.tool.convertToKeyList(this.servers, 'serverId');
    this.getServerTime = 0;
    this.isGetServerList = false;
    this.scene.unschedule(this.repeat);
    reg.commonUi.takeBackDialog(this.question);
    this.arrived();
    reportStep(loadingLoginStep.SERVER_LIST_COMPLETE);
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
    reg.commonUi.createDialogInfo(this.question);
  }
}
