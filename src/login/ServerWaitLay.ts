import type { ServerRecord } from '../core/CommonFront';
import { reg } from '../core/registry';
import { Component, Label, Sprite } from '../engine';
import { form, parse } from '../net/forms';
import { bind } from '../ui/bind';
import type { Told } from '../ui/common/setups';
import type { LoginForm } from './backend';
import { BUSY, showLook } from './servers';

declare module '../core/registry' {
  interface Screens {
    serverWaitLay: ServerWaitLay;
  }
}

/** All in seconds: what a place in the queue stands for, and the pauses after an answer and after a lost one. */
const singleWaitTime = 300;
const waitTimeSendMsg = 0.1;
const LOST_PAUSE = 2;

interface Place {
  ququecount?: number;
  isAllowLogin?: boolean;
}

/** The queue before a full server. It asks for the player's place until he is let in. */
export class ServerWaitLay extends Component implements Told<'ServerWaitLay'> {
  static readonly key = 'serverWaitLay';
  private ququecount = 0;
  private selectServerData!: ServerRecord;
  /** The login that was put off. */
  private param!: LoginForm;
  private readonly ui = bind(this, {
    quLab: Label,
    lighSpr: Sprite,
    dianSpr: Sprite,
    weiLab: Label,
    Lab: Label,
  });

  setData(ququecount: number, selectServerData: ServerRecord, param: LoginForm): void {
    Object.assign(this, { ququecount, selectServerData, param });
  }

  override onLoad(): void {
    this.ui.quLab.text = this.selectServerData.name;
    showLook(BUSY, this.ui.lighSpr, this.ui.dianSpr);
    this.updateUiInfo();
  }

  updateUiInfo(): void {
    this.ui.weiLab.text = `您位于${this.ququecount}位`;
    this.ui.Lab.text = reg.time.getTimeStrByTime(this.ququecount * singleWaitTime, 1);
    this.scheduleOnce(() => this.ask(), waitTimeSendMsg);
  }

  private ask(): void {
    const { openid, userName } = this.param;
    const url = `${this.selectServerData.url}/getLoginQueueCount`;
    reg.http.sendPost(form({ openid: openid || userName }), answer => this.receive(parse<Place>(answer)), url);
  }

  private receive(place?: Place): void {
    if (!this.valid) return;
    if (typeof place?.ququecount !== 'number') {
      this.scheduleOnce(() => this.ask(), LOST_PAUSE);
      return;
    }
    this.ququecount = Math.max(1, place.ququecount);
    if (this.ququecount === 1 && place.isAllowLogin) this.enter();
    else this.updateUiInfo();
  }

  private enter(): void {
    const { loading } = reg.ui;
    this.node.destroy();
    // On a channel with accounts of its own somebody else may have logged in meanwhile.
    loading?.goToServer(loading.isLocal ? this.param.userName : undefined);
  }
}
