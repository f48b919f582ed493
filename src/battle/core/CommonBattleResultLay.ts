import { storyType } from '../../core/enums/home';
import { battleResultType, battleType } from '../../core/enums/rivals';
import { refresh } from '../../core/refresh';
import { reg } from '../../core/registry';
import { Button, Component, engine, Label, Node, RichText, Sprite, Widget } from '../../engine';
import { num } from '../../player/values';
import { bind, bindUnder } from '../../ui/bind';
import { addCommonGoodInfo } from '../../ui/common/cells';
import { nodeOf } from '../../ui/common/layers';
import { entriesOf } from '../../ui/common/prizes';
import type { Told } from '../../ui/common/setups';
import { onTap, spareResult } from '../../ui/common/taps';
import { FullPage } from '../../ui/layout/FullPage';
import type { BattleResult } from '../../ui/openers/battles';
import { ResMgr } from '../../ui/ResMgr';
import { toneButton } from '../../ui/widgets/states';
import { summaryOf } from './summary';

declare module '../../core/registry' {
  interface Screens {
    commonBattleResultLay: CommonBattleResultLay;
  }
}

const { CONSORTIUM, CONSORTIUMBOSS, MISSION, RICH, TRADE_WAR } = battleType;
const { LOST, PASS } = battleResultType;
const CELLS = 5;
/** From the lowest line to the panel's lower edge, and from its upper edge to the first. */
const [BELOW, ABOVE] = [30, 44];
/** Where the panel ends for which the scene behind it is drawn. */
const USUAL_TOP = 640;
const SCENE_HEIGHT = 1624;

/** How a fight has ended: the cup or the rain, below it what it brought and the way on. */
export class CommonBattleResultLay extends Component implements Told<'CommonBattleResultLay'> {
  static readonly key = 'commonBattleResultLay';
  private result: BattleResult | null = null;
  /** Who joins the player here would speak beneath the story of the stage. */
  private reveal = () => {};
  /** How high the panel reaches. */
  private top = USUAL_TOP;
  private readonly ui = bind(this, {
    sceneLay: Node,
    wonSpr: Node,
    lostSpr: Node,
    confettiSpr: Node,
    titleSpr: Sprite,
    perfectSpr: Node,
    panelSpr: Node,
    contentLay: Node,
    rewardLay: Node,
    iconLay1: Node,
    iconLay2: Node,
    ritLay: Node,
    rit: RichText,
    growLay: Node,
    vehicleWay: Node,
    goldWay: Node,
    talentBut: Node,
    vehicleBut: Node,
    goldBut: Node,
    xiangqingBut: Node,
    jixuBut: Button,
    jixuLab: Node,
    killLay: Node,
    killLab: Label,
    shangbaoSpr: Node,
    wanshengSpr: Node,
  });

  setData(result: BattleResult): void {
    this.result = { ...result };
    this.node.get(FullPage)!.isPassing = Boolean(result.isAuto);
    if (this.loaded) this.updateUiInfo();
  }

  override onLoad(): void {
    const { ui } = this;
    const { goods, userMgr, enum: names } = reg;
    for (const node of [ui.jixuBut.node, this.node]) onTap(node, () => this.close());
    onTap(ui.talentBut, () => this.grow(names.systemGoToId.TALENT));
    onTap(ui.vehicleBut, () => this.grow(names.systemGoToId.VEHICLE));
    // Whoever has got what the rival takes by now goes back to him.
    onTap(ui.goldBut, () => {
      const wanted = { itemType: goods.PRIZE_GOLD_ID, num: userMgr.getCurMissionCostValue(), isGoTo: true };
      if (userMgr.isEnoughItemNum(wanted)) this.close();
    });
    onTap(ui.xiangqingBut, () => reg.commonUi.createCommonBattleResultXiangqingLay(() => this.butEndCallBack()));
    spareResult(this.node);
    this.updateUiInfo();
  }

  /** Automatic battles go on by themselves. */
  override update(): void {
    const { result } = this;
    if (!result?.isAuto) return;
    result.maxIndex = num(result.maxIndex) - 1;
    if (result.maxIndex <= 0) this.close();
  }

  /** However the result is left, the battle behind it goes on. */
  override onDestroy(): void {
    const { result } = this;
    if (!result) return;
    const { net, userMgr } = reg;
    this.goOn();
    if (result.state === RICH) {
      refresh('richStationLay', 'updateData');
      // After a logout nobody asks.
      if (net.connected) userMgr.sendGetRichPlayerData(userMgr.playerId);
    }
    if (result.state === MISSION && num(userMgr.missionRemoveBlood) === 0) {
      userMgr.ShowStory(storyNow(), this.reveal);
    } else this.reveal();
  }

  private updateUiInfo(): void {
    const { result, ui } = this;
    if (!result) return;
    const { audioMgr, userMgr } = reg;
    const { state, resultType } = result;
    const isLost = resultType === LOST;
    const { line, reward } = summaryOf(result);
    ui.lostSpr.active = isLost;
    ui.wonSpr.active = ui.confettiSpr.active = !isLost;
    ui.perfectSpr.active = resultType === PASS;
    ResMgr.loadSpf(`myGui/group/group_fontImg_0${resultType}`, ui.titleSpr);
    audioMgr.playSFX(isLost ? audioMgr.SOUND_PATH_BATTLE_LOSE : audioMgr.SOUND_PATH_BATTLE_VICTORY);
    this.showButton(result, isLost);
    ui.ritLay.active = line !== '';
    ui.rit.text = line;
    this.showRewards(reward);
    ui.growLay.active = isLost && state !== TRADE_WAR;
    // The garage opens with a stage: whoever loses before would be sent back to the one that he has just lost.
    ui.vehicleWay.active = userMgr.getSystemIsOpenById(reg.enum.systemOpenId.SYSTEM_VEHICLE);
    ui.goldWay.active = state === MISSION;
    ui.xiangqingBut.active = state === RICH && num(userMgr.battleResultData?.enemyTalentList.length) > 0;
    this.fit();
    if (isLost) ui.titleSpr.node.y -= 70;
    const story = state === MISSION && resultType === PASS && userMgr.storyToTell(storyNow());
    if (story) reg.commonUi.fetchStory(story);
  }

  /** The wars between companies have a button and count a streak; all others go on by a tap anywhere. */
  private showButton({ state, killTalentCount, enemyTalentCount }: BattleResult, isLost: boolean): void {
    const { ui } = this;
    const isWar = state === CONSORTIUM || state === CONSORTIUMBOSS;
    const felled = num(killTalentCount);
    ui.jixuBut.node.active = isWar;
    ui.jixuLab.active = !isWar || isLost;
    bindUnder(ui.jixuBut.node, 'lab', Label).text = isLost ? '退 出' : '继 续';
    toneButton(ui.jixuBut, isLost ? 'blue' : 'gold');
    ui.killLay.active = isWar && !isLost;
    ui.killLab.text = felled;
    ui.shangbaoSpr.active = state === CONSORTIUM && felled > num(reg.db.CONSORTIUM_NOTICE_TIMES);
    ui.wanshengSpr.active = felled === enemyTalentCount;
  }

  private showRewards(reward: string): void {
    const { rewardLay, iconLay1, iconLay2 } = this.ui;
    const prizes = entriesOf(reward).slice(0, 2 * CELLS);
    rewardLay.active = prizes.length > 0;
    iconLay2.active = prizes.length > CELLS;
    for (const [index, cell] of [...iconLay1.children, ...iconLay2.children].entries()) {
      cell.active = prizes[index] !== undefined;
      addCommonGoodInfo({ node: cell, reward: prizes[index], isHaveFrame: true });
    }
  }

  /** The scene stands on the panel, as far as it still reaches up to the edge, also when the window gets higher. */
  override onAlign(): void {
    const spare = Math.max(0, SCENE_HEIGHT - engine.visibleSize().height);
    this.ui.sceneLay.y = -Math.min(spare, Math.max(0, USUAL_TOP - this.top)) / 2;
  }

  /** The panel is as high as what it holds. */
  private fit(): void {
    const { contentLay, killLay, panelSpr } = this.ui;
    for (const child of contentLay.children) child.settle();
    contentLay.settle();
    const top = BELOW + contentLay.height + ABOVE;
    panelSpr.height = top + 40;
    this.top = top;
    const widget = killLay.get(Widget);
    if (widget) widget.bottom = top - 30;
  }

  private close(): void {
    const { result } = this;
    if (result?.state === MISSION && result.resultType === PASS && result.missionStatic) {
      const { missionStatic } = result;
      if (missionStatic.unlockbuilding && missionStatic.unlockbuilding !== '0') {
        // The reveal leaves the battle by itself.
        result.fun = null;
        this.reveal = () => reg.commonUi.careteMissionBattleGetReward({ missionStatic });
      } else nodeOf('missionBattleLay')?.destroy();
    }
    this.butEndCallBack();
  }

  private butEndCallBack(): void {
    this.goOn();
    if (this.valid) this.node.destroy();
  }

  private goOn(): void {
    const { fun } = this.result ?? {};
    if (!fun) return;
    this.result!.fun = null;
    fun();
  }

  private grow(place: number): void {
    this.butEndCallBack();
    for (const key of ['missionBattleLay', 'commonBattleLay', 'richStationLay'] as const) nodeOf(key)?.destroy();
    reg.fun.goToLayById(place);
  }
}

/** After the stage that has just been cleared. */
const storyNow = () => ({ type: storyType.MISSION, levelId: num(reg.userMgr.missionPassId) });
