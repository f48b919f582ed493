import { comeIn, goToTime, stepAside } from '../battle/core/entries';
import { fetchResult } from '../battle/core/fetchResult';
import { Round } from '../battle/core/Round';
import { reg } from '../core/registry';
import type { UnionBoss } from '../data/rows';
import { Component, call, Label, moveTo, Node, ProgressBar, Sprite, sequence } from '../engine';
import { num } from '../player/values';
import { bind, bindUnder } from '../ui/bind';
import { CompAction } from '../ui/CompAction';
import { addNodeAndCreateSpineAction } from '../ui/common/effects';
import { whenDrawn } from '../ui/common/whenDrawn';
import { ResMgr } from '../ui/ResMgr';
import { bandOf, thirdsLost } from './bossBar';

declare module '../core/registry' {
  interface Screens {
    unionBossBattleLay: UnionBossBattle;
  }
}

/** Frames in which a third of the boss runs out. */
const maxBaseIndex = 40;
/** Seconds between the boss's landing and the fight. */
const REST = 0.5;
const SPACING = 130;
const HEIGHT = 100;
/** The second talent comes from nearest by. */
const ORDER = [2, 1, 3, 4];

/** The pictures of the three bars, the last one first. */
const BARS = ['03', '02', '04'];

interface Fight {
  isKill: boolean;
  damage: number;
  /** What the talents can do together. */
  selfBlood: number;
  /** The boss's hit points when it is well, and before this attack. */
  enemyBlood: number;
  left: number;
}

/** An attack on a monster whose outcome is known: both sides come in, and both bars run down to it. */
export class UnionBossBattle extends Component {
  static readonly key = 'unionBossBattleLay';
  private band = -1;
  private readonly ui = bind(this, {
    bgSpr: Sprite,
    titleLab: Label,
    bossSpr: Sprite,
    hitSpi: Node,
    bossPrb: ProgressBar,
    bossLab: Label,
    backSpr: Sprite,
    ownPrb: ProgressBar,
    ownLab: Label,
  });

  override onLoad(): void {
    const { db, userMgr } = reg;
    const { ui } = this;
    const attack = userMgr.UnionBossBattleData;
    const row = db.UnionBoss[attack?.boosId ?? 0];
    if (!attack || !row) return;
    ui.titleLab.text = row.name;
    ResMgr.loadSpf(arenaOf(row), ui.bgSpr);
    const damage = num(attack.realDamage);
    const talents = attack.talentList ?? [];
    const fight: Fight = {
      isKill: attack.isKill === 1,
      damage,
      selfBlood: userMgr.getZLTalentAllAttriValue(talents),
      enemyBlood: row.qualification,
      left: num(attack.left) + damage,
    };
    this.showOwn(fight.selfBlood, fight.selfBlood);
    this.showBoss(fight.left, fight.enemyBlood);
    const boss = ResMgr.checkFrontPath + row.bossIcon.split(';')[0];
    ResMgr.loadSpf(boss, ui.bossSpr);
    ui.bossSpr.node.active = false;
    for (const slot of ORDER.keys()) this.slot(slot).active = false;
    const own = talents.map(id => `${ResMgr.talentFrontPath}${db.TalentDB[id]?.icon}`);
    whenDrawn(this, [boss, ...own], () => this.begin(fight, talents));
    fetchResult('JIAZ_shengliLay');
  }

  /** After a warning, both sides come in. */
  private begin(fight: Fight, talents: number[]): void {
    addNodeAndCreateSpineAction({
      node: this.node,
      path: 'boss/boss',
      name: 'warnSpi',
      zIndex: 1,
      fun: () => {
        const warning = this.node.child('warnSpi');
        if (warning) warning.active = false;
        this.drop(this.ui.bossSpr.node, fight);
        for (const [slot, id] of talents.entries()) this.bring(slot, id);
      },
    });
  }

  private slot(index: number): Node {
    return bindUnder(this.node, `talent${index + 1}`, Node);
  }

  private bring(slot: number, talentId: number): void {
    const node = this.slot(slot);
    reg.fun.addTalentSkillEffect(reg.db.TalentDB[talentId], node);
    stepAside(node, 1, SPACING * (ORDER[slot]! - 1));
    comeIn(node);
  }

  private drop(boss: Node, fight: Fight): void {
    const land = call(() => {
      CompAction.singleScreenShake(this.node);
      this.scheduleOnce(() => this.fight(fight), REST);
    });
    const way = moveTo(goToTime / 5, { x: boss.x, y: boss.y });
    Object.assign(boss, { active: true, y: HEIGHT });
    boss.run(sequence(way, land));
  }

  /** The loser's bar runs out; the winner loses what his rival was worth. */
  private fight({ isKill, damage, selfBlood: power, enemyBlood: whole, left }: Fight): void {
    const enemyLifeNum = thirdsLost(damage, whole);
    this.hit(enemyLifeNum, isKill);
    this.node.get(Round)!.fight(
      maxBaseIndex * enemyLifeNum,
      [
        [power, isKill ? reg.arith.sub(power, damage) : 0],
        [left, isKill ? 0 : reg.arith.sub(left, damage)],
      ],
      (own, boss) => {
        this.showOwn(num(own), power);
        this.showBoss(num(boss), whole);
      },
      () => reg.commonUi.createUnionBossBattleEndLay(),
    );
  }

  private hit(times: number, isKill: boolean): void {
    if (!times || !this.valid) return;
    const actionName = isKill && times === 1 ? 'lai' : 'hong';
    const fun = () => this.hit(times - 1, isKill);
    addNodeAndCreateSpineAction({ node: this.ui.hitSpi, path: 'lights/lights', actionName, fun });
  }

  private showOwn(power: number, full: number): void {
    this.ui.ownPrb.progress = power / full;
    this.ui.ownLab.text = `战力:${reg.arith.getCostStrUnitNumber(Math.floor(power))}`;
  }

  private showBoss(blood: number, whole: number): void {
    const { ui } = this;
    const left = Math.max(0, Math.floor(blood));
    const { band, share } = bandOf(left, whole);
    ui.bossPrb.progress = share;
    ui.bossLab.text = `${(Math.floor((left / whole) * 10000) / 100).toFixed(2)}%`;
    if (band === this.band) return;
    this.band = band;
    ResMgr.loadSpf(`myGui/commonBattle/check_other_${BARS[band]}`, bindUnder(ui.bossPrb.node, 'bar', Sprite));
    ui.backSpr.node.active = band > 0;
    if (band) ResMgr.loadSpf(`myGui/commonBattle/check_other_${BARS[band - 1]}`, ui.backSpr);
  }
}

/** The picture behind the fight. */
export const arenaOf = ({ battlepic }: UnionBoss) => ResMgr.crackFrontPath + battlepic;
