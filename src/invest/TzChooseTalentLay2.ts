/*
 * Lets the player pick idle talents for the free seats of one investment and sends them off in a
 * single request. The numbers come in through setData, which has to run before onLoad, since the
 * label and the picker are filled only there. The TalentPicker on the same node keeps the choice;
 * a tap on the button reads it back and pairs it with the free seats. The answer updates the
 * player's data and closes the screen.
 */
import { reg } from '../core/registry';
import { Component, Label, Node } from '../engine';
import type { TalentEntry } from '../player/talents';
import { num } from '../player/values';
import { bind, bindUnder } from '../ui/bind';
import type { Told } from '../ui/common/setups';
import { onTap } from '../ui/common/taps';
import { request } from '../ui/request';
import { TalentPicker } from '../ui/widgets/TalentPicker';
import { showCandidate } from '../ui/widgets/talentCard';
import { write } from '../ui/write';

declare module '../core/registry' {
  interface Screens {
    tzChooseTalentLay2: TzChooseTalentLay2;
  }
}

/** Who takes the free armchairs of a company. */
export class TzChooseTalentLay2 extends Component implements Told<'TzChooseTalentLay2'> {
  static readonly key = 'tzChooseTalentLay2';
  private investmentId = 0;
  private addExperience = 0;
  /** Numbers of the free ones. */
  private holes: number[] = [];
  private readonly ui = bind(this, { outputLab: Label, tabs: Node, jinxiuBut: Node });

  setData(investmentId: number, addExperience: number, holes: number[]): void {
    Object.assign(this, { investmentId, addExperience, holes });
  }

  override onLoad(): void {
    const { holes, ui } = this;
    ui.outputLab.text = this.addExperience;
    // The first tab stays as it is; the flag decides only about those behind it.
    for (const tab of ui.tabs.children.slice(1)) tab.active = !reg.config.isBanShu;
    onTap(ui.jinxiuBut, () => this.learn());
    this.node.get(TalentPicker)?.open({
      chosen: [],
      maxSelect: holes.length,
      full: '进修位置已满',
      roster: idleTalents,
      showTalent,
      showSeat(seat, talent, number) {
        // This counts seats from 1: with three holes the seats 1 to 3 show, and a fourth is
        // hidden.
        seat.active = number <= holes.length;
        reg.commonUi.showTalentHead(bindUnder(seat, 'headSpr', Node), talent?.talentId);
      },
    });
  }

  private learn(): void {
    const { commonUi, pb, userMgr } = reg;
    const { holes, investmentId } = this;
    const chosen = this.node.get(TalentPicker)?.chosen ?? [];
    if (!chosen.length) {
      commonUi.createShowTipInfo('你未设置进修人才');
      return;
    }
    // The order of choice decides the seat: with holes [0, 1, 3] the third talent chosen goes to
    // hole 3, not 2. The `!` relies on the picker keeping to maxSelect, so that there are never
    // more talents than holes.
    const learnInfo = chosen.map((talentId, index) => ({ talentId, holeNumber: holes[index]! }));
    request(pb.M_ID_TALENT_MULTI_LEARN, { learnInfo, investmentId }, ({ site }) => {
      userMgr.updateSingleTalentLearm(site);
      commonUi.createShowTipInfo('进修成功');
      // The screen may have been closed before the answer came. The player's data is updated all
      // the same, but only a node that is still valid is destroyed.
      if (this.valid) this.node.destroy();
    });
  }
}

/** Whoever sits in none of the armchairs; 0 stands for all qualities. */
function idleTalents(quality: number): TalentEntry[] {
  const { sort, userMgr } = reg;
  const idle = userMgr.getTalentListByProp(quality).filter(({ talentId }) => !userMgr.isTalentBySite(talentId));
  // The sorting works in place, but on the array that filter has just made, so the list it came
  // from keeps its order.
  return idle.sort(sort.talentStudySort);
}

function showTalent(cell: Node, talent: TalentEntry, isChosen: boolean): void {
  const row = talent.static!;
  const skill = reg.db.TalentSkillDB[row.skill2];
  showCandidate(cell, row, isChosen);
  write(cell, { skillLab: skill ? `${skill.name}: LV${talent.lvs[1] ?? 0}` : '', expLab: num(talent.exp) });
}
