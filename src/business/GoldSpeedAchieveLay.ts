import { reg } from '../core/registry';
import { Button, Component, Label, Node, Sprite } from '../engine';
import { bind } from '../ui/bind';
import type { Told } from '../ui/common/setups';
import { onTap } from '../ui/common/taps';
import { speedText } from '../ui/features/speed';
import { ResMgr } from '../ui/ResMgr';

declare module '../core/registry' {
  interface Screens {
    goldSpeedAchieveLay: GoldSpeedAchieveLay;
  }
}

/** The first milestones are blue, all later ones golden. */
const BLUE_TITLES = 4;
const BLUE = { back: 'blueBg', text: '#a6d3f9', effect: 'tubiao/UItubiaotexiao16' };
const GOLDEN = { back: 'yellowBg', text: '#f9b9fc', effect: 'tubiao/UItubiaotexiao15' };

/** Celebrates a milestone of the gold speed. Several come one after another. */
export class GoldSpeedAchieveLay extends Component implements Told<'GoldSpeedAchieveLay'> {
  static readonly key = 'goldSpeedAchieveLay';
  /** Counted from 1. */
  private titles: number[] = [];
  private readonly ui = bind(this, {
    backSpr: Sprite,
    effectLay: Node,
    titleSpr: Sprite,
    speedCaption: Node,
    speedLab: Label,
    rewardCaption: Node,
    diamondLab: Label,
    nextLab: Label,
    confirmBut: Button,
  });

  setData(titles: number[]): void {
    this.titles = [...titles];
  }

  override onLoad(): void {
    onTap(this.ui.confirmBut.node, () => this.node.destroy());
    reg.audioMgr.playSFX(reg.audioMgr.SOUND_PATH_THUMBS_UP);
    this.showUi();
  }

  /** The others wait for their turn. */
  override onDestroy(): void {
    reg.userMgr.speedCasheList.unshift(...this.titles);
  }

  private showUi(): void {
    const title = this.titles.shift();
    if (!title) return;
    const { ui } = this;
    const { db, userMgr } = reg;
    const next = db.goldSpeedRewards[title];
    ui.speedLab.text = speedText(userMgr.goldSpeed);
    ui.diamondLab.text = db.goldSpeedRewards[title - 1]?.diamond ?? '';
    ui.nextLab.text = next ? `下级称号解锁:${next.title}` : '';
    ResMgr.loadSpf(`myGui/goldSpeed/title${title}`, ui.titleSpr);
    this.dress(title > BLUE_TITLES ? GOLDEN : BLUE);
  }

  private dress({ back, text, effect }: typeof BLUE): void {
    const { ui } = this;
    for (const node of [ui.speedCaption, ui.rewardCaption, ui.nextLab.node]) node.color = text;
    ResMgr.loadSpf(`myGui/goldSpeed/${back}`, ui.backSpr);
    for (const [node, path] of [[ui.effectLay, `${effect}_01`] as const, [ui.backSpr.node, effect] as const]) {
      const actionName = path.split('/').at(-1)!;
      reg.fun.addNodeAndCreateSpineAction({
        node,
        path,
        actionName,
        isloop: true,
        timeScale: 0.5,
        pos: { x: 0, y: 310 },
      });
    }
  }
}
