/*
 * Sells a talent's next star and then celebrates it, as one screen with two states. setData has to
 * hand over the talent before onLoad draws, since the getters look up the tables by his id and
 * star. In the base state the offer compares the present star with the next and lists the prices;
 * raise sends the request, and its reply switches the state, after which the same redraw shows the
 * party instead.
 */
import { talentUpdateStarType } from '../core/enums/town';
import { reg } from '../core/registry';
import type { PrizeEntry } from '../data/DbGoods';
import { Button, Component, Label, Node } from '../engine';
import type { TalentTemp } from '../net/records';
import type { TalentEntry } from '../player/talents';
import { bind, bindUnder } from '../ui/bind';
import { addCommonGoodInfo } from '../ui/common/cells';
import { entriesOf } from '../ui/common/prizes';
import type { Told } from '../ui/common/setups';
import { onTap, spareFingerOnTop } from '../ui/common/taps';
import { addTalentSkillEffect } from '../ui/features/pictures';
import { request } from '../ui/request';
import { shownStars, showStars, tintPlate } from '../ui/widgets/looks';
import { canPay } from '../ui/widgets/prices';
import { tint } from '../ui/widgets/states';
import { showPortrait } from './portrait';

declare module '../core/registry' {
  interface Screens {
    talentupdateStarLay: TalentUpdateStarLay;
  }
}

const { BASE, UPDATE_COMPELETED } = talentUpdateStarType;

/** A further star for a talent who has reached the end of his last one, and then the party. */
export class TalentUpdateStarLay extends Component implements Told<'TalentUpdateStarLay'> {
  static readonly key = 'talentupdateStarLay';
  private talent!: TalentEntry;
  private state = BASE;
  private readonly ui = bind(this, {
    baseLay: Node,
    heroSpr: Node,
    nameLab: Label,
    stars: Node,
    starLab1: Label,
    levelLab1: Label,
    starLab2: Label,
    levelLab2: Label,
    prices: Node,
    tupoBut: Button,
    updateCompletedLay: Node,
    talentSpr: Node,
    earnedStars: Node,
    levelLab: Label,
    starLab: Label,
    quedingBut: Button,
  });

  setData(talent: TalentTemp): void {
    this.talent = talent;
  }

  override onLoad(): void {
    const { ui } = this;
    const close = () => this.node.destroy();
    onTap(ui.tupoBut.node, () => this.raise());
    onTap(ui.quedingBut.node, close);
    onTap(ui.updateCompletedLay, close);
    this.updateUiInfo();
  }

  /**
   * Goods matter to the offer alone, so a change in them leaves a running party undisturbed; a
   * full redraw would start its sound and stars again.
   */
  updateItemUiInfo(): void {
    if (this.state === BASE) this.showOffer();
  }

  private get row() {
    return reg.db.TalentDB[this.talent.talentId]!;
  }

  private get price(): PrizeEntry[] {
    return entriesOf(this.now.consume);
  }

  /**
   * Looked up afresh at each use, so after a raise it is the row of the new star.
   */
  private get now() {
    return reg.db.TalentUpdateStarDB[this.talent.star]!;
  }

  private updateUiInfo(): void {
    this.ui.baseLay.active = this.state === BASE;
    this.ui.updateCompletedLay.active = this.state === UPDATE_COMPELETED;
    if (this.state === BASE) this.showOffer();
    else this.celebrate();
  }

  private showOffer(): void {
    const { ui, now, row, price } = this;
    // There is no row after the last star; the labels for the next one are then left empty.
    const next = reg.db.TalentUpdateStarDB[now.star + 1];
    showPortrait(ui.heroSpr, row);
    tintPlate(ui.nameLab.node, row.quality);
    showStars(ui.stars, shownStars(now.star));
    ui.nameLab.text = row.name;
    ui.starLab1.text = now.title;
    ui.levelLab1.text = now.level;
    ui.starLab2.text = next?.title ?? '';
    ui.levelLab2.text = next?.level ?? '';
    for (const [index, place] of ui.prices.children.entries()) this.showPrice(place, price[index]);
  }

  private showPrice(place: Node, price: PrizeEntry | undefined): void {
    place.active = price !== undefined;
    if (!price) return;
    const { arith, userMgr } = reg;
    const held = userMgr.getItemNumByType(price.typeId);
    const count = bindUnder(place, 'countLab', Label);
    // A copy, because the price keeps its own count for the text below.
    const reward = { ...price, count: -1 };
    addCommonGoodInfo({ node: bindUnder(place, 'cell', Node), reward, isHaveFrame: true, isShowInfo: true });
    bindUnder(place, 'nameLab', Label).text = price.name;
    count.text = `${arith.getCostStrUnitNumber(held)} / ${arith.getCostStrUnitNumber(price.count)}`;
    tint(count, arith.isBigSame(held, price.count));
  }

  private raise(): void {
    if (!canPay(...this.price)) return;
    request(reg.pb.M_ID_TALENT_STAR_UP, { talentId: this.talent.talentId }, reply => {
      // The player's data take the reply even if the screen was closed in the meantime; only the
      // redraw needs a living node. The party reads the new star through this.talent, which is not
      // set again here, so it relies on updateSingleTalent changing that same object.
      reg.userMgr.updateSingleTalent(reply);
      if (!this.valid) return;
      this.state = UPDATE_COMPELETED;
      this.updateUiInfo();
    });
  }

  /** One star after another lights up. */
  private celebrate(): void {
    spareFingerOnTop();
    const { ui, now, row } = this;
    const { audioMgr, db, fun } = reg;
    // By now the talent has his new star, so the one before it is the old one: raised from 1 to 2,
    // the row of star 1 gives the left side of "40 → 80".
    const last = db.TalentUpdateStarDB[now.star - 1]!;
    addTalentSkillEffect(row, ui.talentSpr);
    ui.levelLab.text = `${last.level} → ${now.level}`;
    ui.starLab.text = `${last.title} → ${now.title}`;
    audioMgr.playSFX(audioMgr.SOUND_PATH_THUMBS_UP);
    const earned = shownStars(now.star);
    showStars(ui.earnedStars, earned);
    for (const [index, node] of ui.earnedStars.children.slice(0, earned).entries()) {
      const actionName = 'shengxingcheliang01';
      const shine = () => fun.addNodeAndCreateSpineAction({ node, path: `rencai/${actionName}`, actionName });
      // Delays of 0.5, 1 and 1.5 for the first three make the stars shine in turn.
      this.scheduleOnce(shine, (index + 1) / 2);
    }
  }
}
