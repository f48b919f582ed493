import { refresh } from '../core/refresh';
import { reg } from '../core/registry';
import type { Status } from '../data/rows';
import { Button, Component, Label, Node, ProgressBar, RichText } from '../engine';
import { num } from '../player/values';
import { bind, bindUnder } from '../ui/bind';
import { addFingerById } from '../ui/common/fingers';
import { entriesOf } from '../ui/common/prizes';
import type { Told } from '../ui/common/setups';
import { onTap } from '../ui/common/taps';
import { request } from '../ui/request';
import { PrizeSlots } from '../ui/widgets/PrizeSlots';
import { enableButton } from '../ui/widgets/states';

declare module '../core/registry' {
  interface Screens {
    identityLay: IdentityLay;
  }
}

declare module '../core/platform' {
  interface Platform {
    reportLevelup(): void;
  }
}

const TAKEN_TODAY = '今日奖励已领取，请明天再来';

/** Who the player is in town: what the next rank takes and brings, and what each day gives. */
export class IdentityLay extends Component implements Told<'IdentityLay'> {
  static readonly key = 'identityLay';
  /** He wanted to rise, and takes the reward of the day first. */
  private isWaitForFocusAtUpgradeButton = false;
  private readonly ui = bind(this, {
    dangqianSpr: Node,
    xiajiSpr: Node,
    topSpr: Node,
    perks1: Node,
    perks2: Node,
    suduPrb: ProgressBar,
    suduLab: Label,
    anniuBut: Button,
    countLab: Label,
    moreLay: PrizeSlots,
    lingquBut: Button,
  });

  /** The finger shows where to press. At the top there is nothing more to press. */
  focusAtUpgradeButton(): void {
    if (this.next) pointAt('anniuBut');
  }

  override onLoad(): void {
    const { ui } = this;
    onTap(ui.anniuBut.node, () => this.rise());
    onTap(ui.lingquBut.node, () => this.claim());
    this.updateUiInfo();
  }

  updateUiInfo(): void {
    const { ui, current, next } = this;
    updateIdentityInfo(ui.dangqianSpr, ui.perks1, current);
    updateIdentityInfo(ui.xiajiSpr, ui.perks2, next);
    ui.topSpr.active = !next;
    ui.moreLay.show(entriesOf(current?.reward).slice(1));
    this.loopUpdate();
  }

  /** Once a second: the town earns more meanwhile, and midnight brings the next reward. */
  loopUpdate(): void {
    const { ui, current, next, isFast } = this;
    const { arith } = reg;
    const speed = arith.getCostStrUnitNumber(this.speed);
    const need = arith.getCostStrUnitNumber(current?.goldSpeed);
    ui.suduLab.text = next ? `${speed}/${need}` : `${speed}（至高无上）`;
    ui.suduPrb.progress = next ? Math.min(1, num(this.speed) / num(current!.goldSpeed)) : 1;
    enableButton(ui.anniuBut, next !== undefined, '已经是最高身份');
    bindUnder(ui.anniuBut.node, 'redSpr', Node).active = next !== undefined && isFast;
    const isDue = current !== undefined && isRewardDue();
    ui.countLab.text = `X${entriesOf(current?.reward)[0]?.count ?? 0}`;
    enableButton(ui.lingquBut, isDue, TAKEN_TODAY);
    bindUnder(ui.lingquBut.node, 'redSpr', Node).active = isDue;
  }

  private get current(): Status | undefined {
    return reg.db.StatusDB[reg.userMgr.identityId ?? 0];
  }

  private get next(): Status | undefined {
    return reg.db.StatusDB[(reg.userMgr.identityId ?? 0) + 1];
  }

  /** Without what the doubling card adds. */
  private get speed(): string {
    return reg.userMgr.getNotAddBeiCardGoldSpeed();
  }

  private get isFast(): boolean {
    return reg.arith.isBigSame(this.speed, this.current?.goldSpeed);
  }

  private claim(): void {
    const { current } = this;
    if (!current || !isRewardDue()) return;
    request(reg.pb.M_ID_IDENTITY_GET_REWARD, {}, ({ identityGetRewardTime }) => {
      reg.userMgr.identityGetRewardTime = identityGetRewardTime ?? 0;
      reg.commonUi.createRewardFloatEffectByNode(current.reward, this.ui.lingquBut.node);
      reg.ui.main?.showIdentityTipInfo();
      this.updateUiInfo();
      if (this.isWaitForFocusAtUpgradeButton) this.focusAtUpgradeButton();
      this.isWaitForFocusAtUpgradeButton = false;
    });
  }

  /** Who earns too little is told how to earn more. */
  private rise(): void {
    const { commonUi, config, pb, userMgr } = reg;
    if (!this.next) return;
    if (!this.isFast) {
      if (!config.isBanShu) commonUi.createSecretBooksLay();
    } else if (isRewardDue()) {
      commonUi.createShowTipInfo('请先领取下方的每日奖励！');
      this.isWaitForFocusAtUpgradeButton = true;
      pointAt('lingquBut');
    } else {
      // Companies take gold by the rank of the moment: what the game invests by itself goes out before.
      userMgr.sendInvestTaps();
      request(pb.M_ID_UPDATE_IDENTITY, {}, reply => {
        const identityId = reply.identityId ?? 0;
        Object.assign(userMgr, { identityId, identityGetRewardTime: 0 });
        this.updateUiInfo();
        reg.ui.main?.showIdentityTipInfo();
        // The way here may have led over the companies, which say how much the player may invest now.
        refresh('invest', 'updateUiInfo');
        commonUi.createIdentityUpdateCompleteLay(identityId);
        globalThis.sdk?.reportLevelup();
      });
    }
  }
}

const pointAt = (button: string) => addFingerById(`identityLay^identityLay/${button}`);

const isRewardDue = () => num(reg.userMgr.identityGetRewardTime) <= reg.time.getCurZeroTime();

function updateIdentityInfo(badge: Node, perks: Node, rung: Status | undefined): void {
  const { commonUi, userMgr } = reg;
  badge.active = perks.active = rung !== undefined;
  if (!rung) return;
  const label = bindUnder(badge, 'Lab', Label);
  label.text = userMgr.getPlayerIdentityName(rung);
  commonUi.updateIndetityLabColor(label.node);
  commonUi.updateIndetitySprByData(rung.ID, bindUnder(badge, 'spr', Node), bindUnder(badge, 'iconSpr', Node));
  bindUnder(perks, 'descRit', RichText).text = `${rung.description}`;
}
