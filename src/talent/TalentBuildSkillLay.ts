import { buildingPostType, strategyPostType, talentBuildExpandType } from '../core/enums/town';
import { refresh } from '../core/refresh';
import { reg } from '../core/registry';
import type { Talent, TalentSkill } from '../data/rows';
import { Button, Component, Label, Node } from '../engine';
import { skillIds } from '../player/talentFormulas';
import { bind, bindUnder } from '../ui/bind';
import type { Told } from '../ui/common/setups';
import { onTap } from '../ui/common/taps';
import { color } from '../ui/kit/look';
import { request } from '../ui/request';
import { ScrollViewEx } from '../ui/ScrollViewEx';
import { fillList } from '../ui/widgets/fillList';
import { toneButton } from '../ui/widgets/states';
import { showHead } from './portrait';

declare module '../core/registry' {
  interface Screens {
    talentBuildSkillLay: TalentBuildSkillLay;
  }
}

const { CONSTITUTE, SKILL_UPDATE } = talentBuildExpandType;

interface Candidate {
  talent: Talent;
  /** Where the skill stands, from 0. */
  slot: number;
}

/** Whoever has the skill that serves one building or company: to appoint him, or to raise it. */
export class TalentBuildSkillLay extends Component implements Told<'TalentBuildSkillLay'> {
  static readonly key = 'talentBuildSkillLay';
  private buildingId = 0;
  private investmentId = 0;
  private mode = SKILL_UPDATE;
  private skill: TalentSkill | undefined;
  private list: Candidate[] = [];
  private readonly ui = bind(this, { biaotiLab: Label, candidates: ScrollViewEx });

  setData(buildingId?: number | null, investmentId?: number | null, mode?: number): void {
    if (!buildingId && !investmentId) return;
    Object.assign(this, { buildingId: buildingId ?? 0, investmentId: investmentId ?? 0, mode: mode ?? SKILL_UPDATE });
    this.updateData();
  }

  override onLoad(): void {
    fillList(this.ui.candidates, { records: () => this.list, fill: (row, candidate) => this.fill(row, candidate) });
    this.updateUiInfo();
  }

  override onDestroy(): void {
    refresh('expandLay', 'updateUiInfo');
  }

  updateData(): void {
    const { db, userMgr } = reg;
    this.skill = db.getDbDataBySearch(db.TalentSkillDB, { param1: this.buildingId || this.investmentId });
    const isMissing = ({ talent }: Candidate) => Number(!userMgr.talentList[talent.Id]);
    this.list = Object.values(db.TalentDB)
      .map(talent => ({ talent, slot: this.slotOf(talent) }))
      .filter(({ slot }) => slot >= 0)
      .sort((a, b) => isMissing(a) - isMissing(b));
    if (this.loaded) this.updateUiInfo();
  }

  updateUiInfo(): void {
    this.ui.biaotiLab.text = this.skill?.name ?? '';
    this.ui.candidates.reloadData();
  }

  /** An empty slot ends the list of skills. */
  private slotOf(talent: Talent): number {
    const slots = skillIds(talent);
    const end = slots.indexOf(0);
    return this.skill ? slots.slice(0, end < 0 ? undefined : end).indexOf(this.skill.id) : -1;
  }

  private get appointed(): number[] {
    const { buildList, investLevelList } = reg.userMgr;
    const place = this.buildingId ? buildList[this.buildingId] : investLevelList[this.investmentId];
    return place?.talentIds ?? [];
  }

  private fill(row: Node, { talent, slot }: Candidate): void {
    const held = reg.userMgr.talentList[talent.Id];
    const isAppointing = this.mode === CONSTITUTE;
    const isThere = isAppointing && this.appointed.includes(talent.Id);
    const button = bindUnder(row, 'tishengBut', Button);
    const name = bindUnder(row, 'nameLab', Label);
    showHead(bindUnder(row, 'headSpr', Node), talent, held !== undefined);
    name.text = talent.name;
    name.node.color = held ? color.quality[4].deep : color.text.onLightHint;
    bindUnder(row, 'levelLab', Label).text = `LV${held?.lvs[slot] ?? 0}`;
    bindUnder(row, 'levelLay', Node).active = held !== undefined;
    bindUnder(row, 'noHaveLab', Node).active = !held;
    bindUnder(row, 'employSpr', Node).active = isThere;
    button.node.active = !isThere;
    bindUnder(button.node, 'tishengLab', Label).text = held
      ? isAppointing
        ? '聘 请'
        : reg.lang.get('RC_rencaijinengLay_tishengBut_tishengLab')
      : '前往获取';
    toneButton(button, held ? 'gold' : 'blue');
    onTap(button.node, () => this.act(talent.Id));
  }

  private act(talentId: number): void {
    const { commonUi, userMgr } = reg;
    if (!userMgr.talentList[talentId]) commonUi.createShowTalentInfo(talentId);
    else if (this.mode === CONSTITUTE) this.appoint(talentId);
    else {
      commonUi.createTalentUpLay(talentId);
      this.node.destroy();
      refresh('buildingLay', 'updateUiShow');
    }
  }

  private appoint(talentId: number): void {
    const { pb } = reg;
    const { buildingId, investmentId } = this;
    const close = () => this.valid && this.node.destroy();
    if (buildingId) {
      const talentIds = [...this.appointed, talentId];
      request(pb.M_ID_BUILD_CONSTITUTE, { buildingId, talentIds, operate: buildingPostType.APPOINT }, reply => {
        reg.userMgr.updateBuildByMsg(reply);
        close();
      });
    } else
      request(
        pb.M_ID_INVESTEMNT_LEVEL_ADD_TALENT,
        { investmentId, talentId, operate: strategyPostType.APPOINT },
        ({ investment }) => {
          if (investment) reg.userMgr.syscInvestmentLevelByMsg({ im: investment });
          close();
        },
      );
  }
}
