import { reg } from '../core/registry';
import type { PrizeEntry } from '../data/DbGoods';
import { Button, Component, Label, Node, Sprite } from '../engine';
import { findRow } from '../player/tables';
import { APTITUDE_SLOT, type HeldSkill } from '../player/talentFormulas';
import type { TalentEntry } from '../player/talents';
import { num } from '../player/values';
import { bind, bindUnder } from '../ui/bind';
import { entriesOf } from '../ui/common/prizes';
import { onTap } from '../ui/common/taps';
import { color } from '../ui/kit/look';
import { ResMgr } from '../ui/ResMgr';
import { shownStars } from '../ui/widgets/looks';
import { showCost } from '../ui/widgets/prices';
import { tint } from '../ui/widgets/states';

/** Low enough for the third one to look out at the end of the list. */
export const SKILL_HEIGHT = 150;

/** A skill: locked, ready to be raised, or as good as it gets. */
export class SkillRow extends Component {
  onRaise: (() => void) | null = null;
  private readonly ui = bind(this, {
    iconSpr: Sprite,
    skillLab: Label,
    lvLab: Label,
    effectLab: Label,
    nextLab: Label,
    conditionLab: Label,
    statusLab: Label,
    cost: Node,
    upBut: Button,
  });

  /** `place` counts from 1. */
  show(talent: TalentEntry, skill: HeldSkill, place: number): void {
    const { ui } = this;
    const { db, userMgr } = reg;
    const { pic, name, type, description, isCanUpdate } = skill.static;
    const next = findRow(db.TalentSkillUpdateDB, { level: skill.lv, skillType: type });
    const price = entriesOf(next?.consume)[0];
    const isOpen = place <= userMgr.getTalentOpenSkillNum(talent);
    const hasNext = isCanUpdate === 1 && num(price?.count) > 0;
    const isRaisable = isOpen && hasNext;
    const value = userMgr.getTalentSkillAddPer(skill, skill.lv || 1);
    ResMgr.loadSpf(ResMgr.talentSkillPath + pic, ui.iconSpr);
    ui.skillLab.text = name;
    ui.lvLab.text = isOpen ? `LV${skill.lv}` : '';
    ui.effectLab.text = (hasNext ? '' : '描述：') + userMgr.getSkillAddPerDesc(description, value);
    ui.nextLab.node.active = isRaisable;
    ui.cost.active = isRaisable;
    ui.upBut.node.active = isRaisable;
    ui.statusLab.node.active = !isRaisable;
    ui.conditionLab.node.active = isRaisable || !isOpen;
    if (isRaisable) {
      this.showNext(talent, skill, next!.needTalentLv);
      this.offer(talent, skill, price!, talent.level >= next!.needTalentLv);
    } else if (isOpen) this.showEnd(Boolean(isCanUpdate));
    else this.showLock(userMgr.getTalentSkillNeedOpenStarData(talent, place)?.star);
  }

  celebrate(): void {
    const { audioMgr, fun } = reg;
    const path = 'rencai/UItubiaotexiao8';
    fun.addNodeAndCreateSpineAction({ node: this.node, path, actionName: 'UItubiaotexiao8', timeScale: 0.5 });
    audioMgr.playSFX(audioMgr.SOUND_PATH_UPGRAD_SMALL);
  }

  private showNext({ level }: TalentEntry, skill: HeldSkill, needed: number): void {
    const { nextLab, conditionLab } = this.ui;
    const { lang, userMgr } = reg;
    const unit = skill.pos === APTITUDE_SLOT ? '' : '%';
    nextLab.text = lang.get('RC_skill_next', userMgr.getTalentSkillAddPer(skill, skill.lv + 1) + unit);
    conditionLab.text = lang.get('RC_skill_need_level', needed);
    tint(conditionLab, level >= needed);
  }

  /** It was raised as far as it goes, or never can be. */
  private showEnd(isRaised: boolean): void {
    const { statusLab } = this.ui;
    statusLab.text = reg.lang.get(isRaised ? 'RC_shengjiLay_bukeLab' : 'RC_skill_fixed');
    statusLab.node.color = isRaised ? color.quality[4].deep : color.bad.onLight;
  }

  /** `star` opens it, if any does. */
  private showLock(star: number | undefined): void {
    const { conditionLab, statusLab } = this.ui;
    statusLab.text = reg.lang.get('RC_skill_locked');
    statusLab.node.color = color.text.onLightHint;
    conditionLab.node.active = star !== undefined;
    conditionLab.text = reg.lang.get('RC_skill_need_star', shownStars(star ?? 1));
    conditionLab.node.color = color.text.onLightSoft;
  }

  /** Some skills are paid from what the talent has learned himself. */
  private offer(talent: TalentEntry, { static: row, lv }: HeldSkill, price: PrizeEntry, isReady: boolean): void {
    const { ui } = this;
    const { goods, userMgr } = reg;
    const isLearned = price.typeId === goods.PRIZE_TALENT_STUDY_EXP;
    const held = isLearned ? num(talent.exp) : userMgr.getItemNumByType(price.typeId);
    showCost(ui.cost, price, held);
    bindUnder(ui.upBut.node, 'redSpr', Node).active =
      isLearned && userMgr.getTalentSkillIsCanUpdate(talent, row.id, lv);
    onTap(ui.upBut.node, () => {
      const check = { itemType: price.typeId, curNum: held, num: price.count, isGoTo: true, useParam: talent.talentId };
      // Who is too young is refused with the reason, before he is sold books.
      if (!isReady || userMgr.isEnoughItemNum(check)) this.onRaise?.();
    });
  }
}
