/*
 * Leads one talent after another against the boss of the section that was on when the screen
 * opened. `ready` shows the boss and lets both sides come in, a tap goes to `send`, the reply to
 * `fight`, and `end` returns to `ready` until `leave` closes the screen. `section` is fixed at
 * loading while `model` follows the player's data, so a difference between them tells that the
 * time is over. `isReady` holds from `ready` until a reply is played, which keeps a turn of the
 * section from closing the screen in mid-fight.
 */
import { battleResultType, battleType } from '../../core/enums/rivals';
import { reg } from '../../core/registry';
import { Component, Label, Node, ProgressBar, Sprite } from '../../engine';
import type { smFightWorldBoss } from '../../net/records';
import { mayTrade } from '../../player/tradeWar';
import { type Num, num } from '../../player/values';
import { bind, bindUnder } from '../../ui/bind';
import { addNodeAndCreateSpineAction } from '../../ui/common/effects';
import { nodeOf } from '../../ui/common/layers';
import { onTap } from '../../ui/common/taps';
import { whenDrawn } from '../../ui/common/whenDrawn';
import { requestTradeWarRankInfo } from '../../ui/features/tradeWarRanks';
import { ResMgr } from '../../ui/ResMgr';
import { comeIn, stepAside } from '../core/entries';
import { fetchResult } from '../core/fetchResult';
import { Round } from '../core/Round';
import { SectionRanks } from './SectionRanks';
import { SectionWatch } from './SectionWatch';

declare module '../../core/registry' {
  interface Screens {
    tradeWarBattleLay: TradeWarBattleLay;
  }
}

/**
 * Indexed by the section's number. Sections count from 1, as 0 stands for none in `isOver`.
 */
const BOSSES = ['', '地痞流氓', '经济调查', '商业间谍', '恶意收购股东'];
/**
 * `REST` is the pause after a lost fight before `ready` runs again.
 */
const [DRAIN, REST] = [40, 1];

/**
 * `bossBlood` is the full amount and `curBlood` what is left of it. `waveIndex` counts from 0 and
 * is shown with one added.
 */
interface Boss {
  bossBlood: number;
  curBlood: number;
  waveIndex: number;
}

/** One talent after the other against the boss of the section, until all bosses have fallen or the time is over. */
export class TradeWarBattleLay extends Component {
  static readonly key = 'tradeWarBattleLay';
  private talentId = 0;
  private section = 0;
  /**
   * Unset until `ready` has found a boss. `showBlood` divides by its `bossBlood`, so it may be
   * called only after that.
   */
  private boss!: Boss;
  private isReady = false;
  private readonly ui = bind(this, {
    bgSpr: Sprite,
    bossSpr: Sprite,
    figure: Node,
    talentSpr: Node,
    vehicleSpr: Node,
    fightSpi: Node,
    infoLay: Node,
    attriLab: Label,
    boLab: Label,
    bossLab: Label,
    hp: ProgressBar,
    hpLab: Label,
    closeBut: Node,
    fightBut: Node,
    chooseBut: Node,
    moreBut: Node,
    ranks: SectionRanks,
  });

  override onLoad(): void {
    const { commonUi } = reg;
    const { ui } = this;
    onTap(ui.closeBut, () => this.node.destroy());
    onTap(ui.fightBut, () => this.send());
    onTap(ui.chooseBut, () => commonUi.createBattleArrayLay({ type: battleType.TRADE_WAR }));
    onTap(ui.moreBut, () => commonUi.createTradeWarRankLay(this.group, this.section));
    this.node.get(SectionWatch)!.onTurn = () => {
      // While a fight is being shown the turn is passed over here; the `ready` that follows the
      // fight notices it by itself.
      if (!this.isReady || !this.isOver) return;
      // Nobody is chosen for a fight that is over.
      nodeOf('consortiumEditBALay')?.destroy();
      this.leave();
    };
    // Has to come before the next two calls, which both go by the section.
    this.section = this.model?.timeSection ?? 0;
    this.updateRankInfos();
    this.ready();
    fetchResult();
  }

  override onDestroy(): void {
    const { commonUi, net } = reg;
    // After a logout nobody asks.
    if (net.connected) commonUi.askForTradeWar();
  }

  updateRankInfos(): void {
    // A board that isn't known yet is passed on as null, which `SectionRanks` shows as an
    // invisible list and not as an empty one.
    if (this.loaded) this.ui.ranks.show(reg.userMgr.getTradeWarRankInfo(this.group, this.section) ?? null);
  }

  /** 0 for nobody. */
  setChosenTalentId(talentId: number): void {
    const { fun, userMgr } = reg;
    const { ui } = this;
    this.talentId = talentId;
    const talent = userMgr.talentList[talentId];
    // Without a talent of this number both the figure and its card are hidden, and `send` then
    // tells that everybody has fought.
    ui.figure.active = ui.infoLay.active = talent !== undefined;
    if (!talent) return;
    const vehicle = userMgr.getCurTalentEquipVehicle(talent);
    fun.addTalentSkillEffect(talent.static, ui.talentSpr);
    ui.vehicleSpr.active = Boolean(vehicle);
    fun.updateVehicleImgByData(vehicle, ui.vehicleSpr);
    bindUnder(ui.infoLay, 'nameLab', Label).text = talent.static?.name ?? '';
    ui.attriLab.text = `能力：${userMgr.getTalentAllAttriValue(talent)}`;
  }

  private get model() {
    return reg.userMgr.tradeWarModel;
  }

  private get group(): number {
    return this.model?.group ?? 0;
  }

  private get isOver(): boolean {
    // Over if no section was on at loading, if the data has moved on to another one, or if all
    // bosses have fallen.
    return !this.section || this.model?.timeSection !== this.section || this.model.isBattleComplete;
  }

  /** The next boss, or the same with what the last talent has left of him. */
  private ready(): void {
    const { ui, section } = this;
    const boss = nextBoss(this.group, section);
    // Every round comes back through here, so a section that ended during a fight closes the
    // screen only once that fight has been shown.
    if (this.isOver || !boss) {
      this.leave();
      return;
    }
    this.boss = boss;
    this.isReady = true;
    const rival = `myGui/singleTradeWar/avatar_0000${section}`;
    ResMgr.loadSpf(groundOf(section), ui.bgSpr);
    ResMgr.loadSpf(rival, ui.bossSpr);
    ui.boLab.text = `第${boss.waveIndex + 1}波`;
    ui.bossLab.text = BOSSES[section] ?? '';
    this.showBlood(boss.curBlood);
    // The buttons stay away until the boss has come in, so that no fight can be sent before.
    this.showButtons(false);
    stepAside(ui.figure, 1);
    stepAside(ui.bossSpr.node, -1);
    this.setChosenTalentId(reg.userMgr.getFirstTradeWarAvailableTalentId());
    const icon = reg.userMgr.talentList[this.talentId]?.static?.icon;
    // Both sides wait for their pictures, or they would come in unseen. With nobody chosen only
    // the boss's picture is waited for.
    whenDrawn(this, icon ? [rival, ResMgr.talentFrontPath + icon] : [rival], () => {
      comeIn(ui.figure);
      comeIn(ui.bossSpr.node, () => this.showButtons(true));
    });
  }

  /** Nothing else tells him why the fight goes on no longer, unless he has beaten them all. */
  private leave(): void {
    if (this.model?.timeSection !== this.section) reg.commonUi.createShowTipInfo('此场次的贸易战争已经结束');
    this.node.destroy();
  }

  private showButtons(isShown: boolean): void {
    this.ui.fightBut.active = this.ui.chooseBut.active = isShown;
  }

  private showBlood(blood: Num): void {
    const { arith } = reg;
    const whole = arith.getNumberRemoveDian(blood);
    // The bar goes from 0 to 1: 300 left of 1200 gives 0.25.
    this.ui.hp.progress = num(whole) / this.boss.bossBlood;
    this.ui.hpLab.text = `能力： ${arith.getCostStrUnitNumber(whole)}`;
  }

  private send(): void {
    const { pb, userMgr } = reg;
    const talent = userMgr.talentList[this.talentId];
    if (!talent) {
      reg.commonUi.createShowTipInfo('所有人才均已出战');
      return;
    }
    if (!mayTrade(talent)) {
      reg.commonUi.createShowTipInfo('人才在此时间段内已参与过贸易战争');
      return;
    }
    // Hidden before asking, so that a second tap can't send the same talent twice. The last
    // callback of `ask` brings them back.
    this.showButtons(false);
    const decided = (reply: smFightWorldBoss) => {
      // Stored even if the screen has been closed meanwhile, since `nextBoss` reads it on the next
      // visit. A reply without a boss is stored as number 0, for which `nextBoss` takes the
      // section's first one.
      userMgr.updateTradeWarBossInfo(reply.bossInfo ?? { bossId: 0, curBlood: 0 });
      if (this.valid) this.fight(reply);
    };
    this.round.ask(pb.M_ID_FIGHT_WORLD_BOSS, { talantId: this.talentId, flag: 0 }, decided, () =>
      this.showButtons(true),
    );
  }

  private get round(): Round {
    return this.node.get(Round)!;
  }

  private fight({ challageRet, bossInfo, reward }: smFightWorldBoss): void {
    const name = 'zhandoudonghua4';
    this.isReady = false;
    addNodeAndCreateSpineAction({ node: this.ui.fightSpi, path: `fight/${name}`, actionName: name });
    // After a win the bar has to run down to 0, as `bossInfo` is then what `nextBoss` takes the
    // next rival from. After a loss it stops at what is left of this one.
    const left = challageRet ? 0 : (bossInfo?.curBlood ?? 0);
    this.round.fight(
      DRAIN,
      [[this.boss.curBlood, left]],
      blood => this.showBlood(blood!),
      () => this.end(Boolean(challageRet), reward ?? ''),
    );
  }

  private end(isWon: boolean, reward: string): void {
    const { commonUi } = reg;
    // Any earlier, the board would tell who wins.
    requestTradeWarRankInfo(this.group, this.section);
    // A win is told on a screen of its own, and the next boss comes when that calls `fun`. A loss
    // only lets the reward float up, and after the pause the same boss stands there again.
    if (isWon) {
      commonUi.createBattleResultLay({
        maxIndex: DRAIN,
        state: battleType.TRADE_WAR,
        reward,
        resultType: battleResultType.WIN,
        // The battle may be gone by the time the result calls back.
        fun: () => this.valid && this.ready(),
      });
    } else {
      commonUi.createRewardFloatEffect(reward);
      this.scheduleOnce(() => this.ready(), REST);
    }
  }
}

/** The picture behind the fight. */
export const groundOf = (section: number) => `myGui/singleTradeWar/bg_0000${section}`;

/**
 * With a boss on record he is looked up by his number and keeps his wounds: of 1000 with 400 left,
 * the next talent faces 400. Without one, the section's first boss comes at full strength. Null
 * means that the tables have nobody for this group.
 */
function nextBoss(group: number, section: number): Boss | null {
  const { db, userMgr } = reg;
  const { bossId = 0, curBlood = 0 } = userMgr.tradeWarModel?.bossInfo ?? {};
  const boss = bossId ? db.TradeWar[group]?.[bossId] : db.TradeWarFirstBoss[group]?.[section];
  if (!boss) return null;
  // A boss without a `waveIndex` gets 0 and is shown as the first wave.
  const { bossBlood, waveIndex = 0 } = boss;
  return { bossBlood, waveIndex, curBlood: bossId ? curBlood : bossBlood };
}
