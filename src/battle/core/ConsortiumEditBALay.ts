import { itemIdType } from '../../core/enums/goods';
import { reg } from '../../core/registry';
import { Component, Label, Node, Sprite } from '../../engine';
import { isBattleSkill } from '../../player/calls';
import { skillsOf } from '../../player/talentFormulas';
import type { TalentEntry } from '../../player/talents';
import { num } from '../../player/values';
import { bind, bindUnder } from '../../ui/bind';
import { entriesOf } from '../../ui/common/prizes';
import type { Told } from '../../ui/common/setups';
import { onTap } from '../../ui/common/taps';
import { color } from '../../ui/kit/look';
import type { BattleRequest } from '../../ui/openers/battles';
import { ResMgr } from '../../ui/ResMgr';
import { tint } from '../../ui/widgets/states';
import { TalentPicker } from '../../ui/widgets/TalentPicker';
import { showCandidate } from '../../ui/widgets/talentCard';
import { lineupFor } from './lineups';
import { type Fitness, type Lineup, refuse } from './lineups/Lineup';

declare module '../../core/registry' {
  interface Screens {
    consortiumEditBALay: ConsortiumEditBALay;
  }
}

/** Battle skills stand in the first slots. Those that wait for a star are shown, too. */
const SKILL_SLOTS = 4;
const CARD = itemIdType.CONSORTIUM_CHALLENGE_CARD;

/** Who goes into battle: the places above, the roster below. Each kind of battle brings its own rules. */
export class ConsortiumEditBALay extends Component implements Told<'ConsortiumEditBALay'> {
  static readonly key = 'consortiumEditBALay';
  private lineup!: Lineup;
  private readonly ui = bind(this, {
    countLab: Label,
    sumLab: Label,
    abilityLab: Label,
    kapianLay: Node,
    kapianSpr: Sprite,
    kapianLab: Label,
    zuanshiSumLay: Node,
    zuanshiSumLab: Label,
    chuzhanBut: Node,
  });

  setData(battle: BattleRequest): void {
    this.lineup = lineupFor(battle);
  }

  private get picker(): TalentPicker {
    return this.node.get(TalentPicker)!;
  }

  override onLoad(): void {
    const { ui, lineup } = this;
    const { chosen, isByPower } = lineup;
    if (isByPower) ui.sumLab.text = '总战力：';
    ui.kapianLay.active = Boolean(lineup.takesCard);
    ResMgr.loadSpf(entriesOf(`${CARD}=1`)[0]?.icon ?? '', ui.kapianSpr);
    onTap(ui.chuzhanBut, () => this.battleCallBack());
    this.picker.open({
      chosen,
      get maxSelect() {
        return lineup.maxSelect;
      },
      full: '出战人才已满',
      roster: profession => lineup.ordered(reg.userMgr.getTalentListByProfession(profession)),
      allows: lineup.allows,
      showTalent: (cell, talent, isChosen) => this.showTalent(cell, talent, isChosen),
      showSeat: (seat, talent, number) => this.showSeat(seat, talent, number),
      changed: ids => this.showTotals(ids),
    });
  }

  /** Somebody has rested. */
  updateUiState(): void {
    this.picker.rebuild();
  }

  updateUiInfo(): void {
    this.picker.draw();
  }

  updateItemUiInfo(): void {
    this.picker.draw();
  }

  /** Once a second: rest goes by. */
  loopUpdate(): void {
    this.picker.eachCell((cell, talent) => showFitness(cell, this.lineup.fitness(talent)));
  }

  private showTotals(chosen: number[]): void {
    const { ui, lineup } = this;
    const { arith, userMgr } = reg;
    const total = lineup.isByPower
      ? userMgr.getZLTalentAllAttriValue(chosen)
      : userMgr.getDATalentAllAttriValue(chosen);
    const price = lineup.price?.(chosen) ?? 0;
    const cards = num(userMgr.getItemNumByType(CARD));
    ui.countLab.text = `${chosen.length}/${lineup.maxSelect}`;
    const { least } = lineup;
    ui.abilityLab.text = arith.getCostStrUnitNumber(total) + (least ? `/${arith.getCostStrUnitNumber(least)}` : '');
    if (least) ui.abilityLab.node.color = total < least ? color.bad.onDark : color.good.onDark;
    ui.zuanshiSumLay.active = price > 0;
    ui.zuanshiSumLab.text = price;
    ui.kapianLab.text = `${cards}/1`;
    ui.kapianLab.node.color = cards ? color.good.onDark : color.bad.onDark;
  }

  private showTalent(cell: Node, talent: TalentEntry, isChosen: boolean): void {
    const { arith, userMgr } = reg;
    const { lineup } = this;
    const isPosted = lineup.isPosted?.(talent) === true;
    const strength = lineup.isByPower
      ? `战力:${arith.getCostStrUnitNumber(userMgr.getTalentAptByLv(talent))}`
      : `能力:${arith.getCostStrUnitNumber(userMgr.getTalentAllAttriValue(talent))}`;
    showCandidate(cell, talent.static!, isChosen);
    bindUnder(cell, 'nengliLab', Label).text = strength;
    bindUnder(cell, 'paiqianSpr', Node).active = isPosted;
    bindUnder(cell, 'greySpr', Node).active = isPosted;
    this.showSkills(cell, talent);
    showFitness(cell, lineup.fitness(talent));
  }

  private showSkills(cell: Node, talent: TalentEntry): void {
    const skills = skillsOf(talent).filter(skill => skill.pos < SKILL_SLOTS && isBattleSkill(skill));
    for (const [index, icon] of bindUnder(cell, 'jinengLay', Node).children.entries()) {
      const skill = this.lineup.isByPower ? undefined : skills[index];
      icon.active = skill !== undefined;
      if (skill) ResMgr.loadSpf(ResMgr.talentSkillPath + skill.static.pic, icon.get(Sprite));
    }
  }

  private showSeat(seat: Node, talent: TalentEntry | undefined, number: number): void {
    const { closed = [], maxSelect } = this.lineup;
    const lock = closed[number - maxSelect - 1];
    seat.active = number <= maxSelect || lock !== undefined;
    bindUnder(seat, 'suoLay', Node).active = lock !== undefined;
    bindUnder(seat, 'suoLab', Label).text = lock ?? '';
    bindUnder(seat, 'emptySpr', Node).active = !talent && !lock;
    bindUnder(seat, 'fullLay', Node).active = talent !== undefined;
    const { times = '', diamonds, isFit } = talent ? this.lineup.fitness(talent) : { isFit: true };
    const label = bindUnder(seat, 'countLab', Label);
    label.text = diamonds ? '' : times;
    label.node.color = isFit ? color.good.onDark : color.bad.onDark;
    showPrice(seat, diamonds);
    if (talent) reg.commonUi.showTalentHead(bindUnder(seat, 'headSpr', Node), talent.talentId);
  }

  private battleCallBack(): void {
    const { chosen } = this.picker;
    if (chosen.length) this.lineup.send(chosen, () => this.valid && this.node.destroy());
    else refuse('你未设置出阵的人才');
  }
}

function showFitness(cell: Node, { text, isFit, diamonds }: Fitness): void {
  const label = bindUnder(cell, 'cishuLab', Label);
  label.text = text;
  tint(label, isFit);
  showPrice(cell, diamonds);
}

function showPrice(holder: Node, diamonds?: number): void {
  bindUnder(holder, 'zuanshiLay', Node).active = Boolean(diamonds);
  bindUnder(holder, 'zuanshiLab', Label).text = diamonds ?? '';
}
