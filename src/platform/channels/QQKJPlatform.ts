import { reg } from '../../core/registry';
import { readStored, writeStored } from '../../core/stored';
import { form, parse } from '../../net/forms';
import { BasePlatform, type Purchase, type ShareData } from '../BasePlatform';
import { askHost, coverGame, untilDone } from './order';
import { addShortcut, type OpenData, onAddShortcut, TITLE } from './shortcut';

declare global {
  /** Functions of the hall's page. */
  var getOpenKey:
    | ((done: (answer: { code: number | string; data?: { openkey?: string } }) => void) => void)
    | undefined;
  var popPayTips: ((order: object) => void) | undefined;
  var reportRegister: (() => void) | undefined;
  var reportLogin: (() => void) | undefined;
  /** What it calls when its payment dialog ends. */
  var __paySuccess: (() => void) | undefined;
  var __payError: (() => void) | undefined;
  var __payClose: (() => void) | undefined;
}

interface User {
  ret?: number | string;
  msg?: string;
  userName?: string;
  nickname?: string;
  figureurl?: string;
}

/** The hall sells for points of its own, ten for a yuan. */
const POINTS = 10;
const POOR = -1;
const OWED = 'owedByHall';
/** In milliseconds: so long after their payment points may come, and so often the game asks for them. */
const [BOOKING, PAUSE] = [120_000, 15_000];

type Owed = Purchase & { paidAt: number };

const tip = (text: string) => reg.commonUi.createShowTipInfo(text);

/** The game hall of a social network. No page opens it: `reg.test.useChannel('QQKJPlatform')`. */
export class WBPlatform extends BasePlatform {
  private isFirstLogin = true;
  /**
   * The player has bought points for it, and the game server has not been asked for anything since. His page may be loaded
   * anew in between.
   */
  private owed: Owed | null = null;

  override init(): void {
    super.init();
    this.setOpenid(this.getOpenData()?.openid ?? '');
    this.setShareData({ title: TITLE, desc: this.getShareDesc() });
    if (hasShortcuts(this.getOpenData())) this.setShortcut();
  }

  getOpenData(): OpenData | undefined {
    return globalThis.OPEN_DATA;
  }

  getOpenKey(done: (key: string) => void, refused = () => {}): void {
    const take = untilDone((key: string | undefined) => {
      if (key) done(key);
      else {
        console.log('获取不到openkey');
        refused();
      }
      return Boolean(key);
    });
    askHost(
      () =>
        globalThis.getOpenKey!(({ code, data }) => take(Number.parseInt(String(code), 10) === 0 ? data?.openkey : '')),
      () => take(''),
    );
  }

  /** `address` is where the backend tells about users. The page brings a key for the first login only. */
  override login(callback: Parameters<BasePlatform['login']>[0], address?: unknown): void {
    super.login(callback, address);
    const key = this.isFirstLogin && this.getOpenData()?.openkey;
    this.isFirstLogin = false;
    if (key) this.fetchUser(key);
    else {
      this.getOpenKey(
        fresh => this.fetchUser(fresh),
        () => this.loginCB(false),
      );
    }
  }

  private fetchUser(openkey: string): void {
    const { openid, appid, pf, userip, platform } = this.getOpenData()!;
    const body = form({ openid, openkey, appid, pf, userip, platform });
    const url = `${this.loginParam ?? reg.config.baseServerUrl.replace(/\/$/, '')}/qzoneUserinfo`;
    reg.http.sendPost(body, answer => this.takeUser(parse<User>(answer) ?? {}), url);
  }

  private takeUser({ ret, msg, userName = '', nickname = '', figureurl = '' }: User): void {
    if (Number.parseInt(String(ret), 10) === 0) {
      this.setUid(userName);
      this.setName(nickname);
      this.setHeadUrl(figureurl);
      this.loginCB(true);
      return;
    }
    reg.commonUi.createShowTipInfoLoading(msg || '获取用户信息失败,请重新登录');
    this.loginCB(false);
  }

  override pay(goods: Purchase): void {
    this.doPay(goods);
  }

  doPay(goods: Purchase, lacksPoints = () => this.sellPoints(goods)): void {
    const { isUnderWay } = this;
    // The key may come so late that he has ordered anew, or plays as somebody else.
    const isWanted = () => this.isUnderWay === isUnderWay && isUnderWay();
    // What he has paid for already comes while he plays on.
    const uncover = this.owed ? () => {} : coverGame();
    const buy = (openkey: string) => {
      uncover();
      const send = () => isWanted() && this.send(goods, openkey, lacksPoints);
      // Phones cut the line of a game whose player pays elsewhere, often without a word: only one that answers will do.
      if (this.owed) reg.net.sendPbMsg(reg.pb.M_ID_PING, {}, send);
      else send();
    };
    this.getOpenKey(buy, () => {
      uncover();
      if (isWanted()) this.end('购买失败');
    });
  }

  private send(goods: Purchase, openkey: string, lacksPoints: () => void): void {
    const { openid, pf, platform, appid } = this.getOpenData()!;
    const order = { openid, openkey, pf, zoneid: platform, appid, itemid: String(goods.id) };
    const { M_QZONE_PAY } = reg.pb;
    const finish = ({ ret }: { ret: number }) => {
      if (ret === POOR) lacksPoints();
      else this.end(ret === 0 ? '恭喜你，购买成功!' : '购买失败');
    };
    if (reg.net.sendPbMsg(M_QZONE_PAY, order, finish, M_QZONE_PAY)) this.owe(null);
    this.isUnderWay = reg.net.watchAnswers();
  }

  private end(text: string): void {
    this.payCB();
    tip(text);
  }

  /** With the points the player buys the goods after all: once, also when the dialog tells it twice and then closes. */
  private sellPoints(goods: Purchase): void {
    this.awaitWindow();
    let isPaid = false;
    const failed = (text: string) => () => isPaid || this.end(text);
    globalThis.__paySuccess = () => {
      if (isPaid) return;
      isPaid = true;
      tip('支付成功');
      this.owe({ ...goods, paidAt: Date.now() });
      this.buyOwed();
    };
    globalThis.__payError = failed('支付失败');
    globalThis.__payClose = failed('支付取消');
    const defaultScore = POINTS * Math.trunc(goods.priceRMB);
    const order = { version: 'v2', defaultScore, appid: this.getOpenData()?.appid };
    askHost(() => globalThis.popPayTips!(order), globalThis.__payError);
  }

  private owe(goods: Owed | null): void {
    this.owed = goods;
    writeStored(OWED, { goods });
  }

  private buyOwed(): void {
    const { owed } = this;
    if (owed?.buyer !== reg.userMgr.playerId) return;
    this.awaitWindow();
    this.doPay(owed, () => this.awaitPoints(owed));
  }

  /** He has paid, and isn't asked to once more. Points that never come he has spent on another device. */
  private awaitPoints(owed: Owed): void {
    if (Date.now() < owed.paidAt + BOOKING) {
      tip('正在发货，请稍候');
      this.awaitWindow();
      this.owe(owed);
      setTimeout(() => this.owed === owed && this.buyOwed(), PAUSE);
    } else this.payCB();
  }

  /** Whoever had to connect anew gets in his new town what he has paid for, unless another window has got it for him. */
  override reportLogin(): void {
    const stored = readStored<{ goods: Owed | null }>(OWED);
    if (stored) this.owed = stored.goods;
    this.buyOwed();
  }

  override share(): void {
    globalThis.mqq?.ui.showShareMenu();
  }

  override setShareData(data: ShareData): void {
    super.setShareData(data);
    const { mqq } = globalThis;
    const { shareurl: share_url, appicon: image_url } = this.getOpenData() ?? {};
    const send = (share_type: number) => {
      const message = { title: data.title, desc: data.desc, share_type, share_url, image_url, back: true };
      mqq?.invoke('ui', 'shareMessage', message, ({ retCode }) => this.shareCBFun(retCode === 0));
    };
    mqq?.invoke('ui', 'setOnShareHandler', { callback: mqq.callback(send) });
  }

  setShortcut(): void {
    onAddShortcut(() => this.doShortcut());
  }

  override doShortcut(): void {
    addShortcut();
  }

  override reportData({ type }: { type: number }): void {
    const { REGISTER, LOGIN } = BasePlatform.reportType;
    if (type === REGISTER) globalThis.reportRegister?.();
    else if (type === LOGIN) globalThis.reportLogin?.();
  }
}

function hasShortcuts(page: OpenData | undefined): boolean {
  const { app, version = 0 } = page?.qua ?? {};
  const android = Number(/Android (\d+(?:\.\d+)?)/.exec(navigator.userAgent)?.[1] ?? 0);
  return (app === 'SQ' && android >= 6.6) || (app === 'QZ' && version >= 7.3);
}
