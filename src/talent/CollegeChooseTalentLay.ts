import { reg } from '../core/registry';
import { isDone, refused } from '../core/reply';
import type { UniversityClass } from '../data/rows';
import { Button, Component, Label, Node, Sprite } from '../engine';
import { collegeTicket, MOST_PUPILS } from '../player/college';
import type { TalentEntry } from '../player/talents';
import { num } from '../player/values';
import { bind, bindUnder } from '../ui/bind';
import type { Told } from '../ui/common/setups';
import { onTap } from '../ui/common/taps';
import { professionIcon, professionName } from '../ui/features/professions';
import { ResMgr } from '../ui/ResMgr';
import { tint } from '../ui/widgets/states';
import { TalentPicker } from '../ui/widgets/TalentPicker';
import { showCandidate } from '../ui/widgets/talentCard';

declare module '../core/registry' {
  interface Screens {
    collegeChooseTalentLay: CollegeChooseTalentLay;
  }
}

/** Chooses who goes to a class: up to six of its profession, each once a term. */
export class CollegeChooseTalentLay extends Component implements Told<'CollegeChooseTalentLay'> {
  static readonly key = 'collegeChooseTalentLay';
  private classId = 0;
  private readonly ui = bind(this, {
    needSpr: Sprite,
    needLab: Label,
    totalLab: Label,
    ticketSpr: Sprite,
    ticketLab: Label,
    chuzhanBut: Button,
  });

  setData(classId: number): void {
    this.classId = classId;
  }

  override onLoad(): void {
    const { ui, classData: lesson } = this;
    ResMgr.loadSpf(professionIcon(lesson.type), ui.needSpr);
    ui.needLab.text = professionName(lesson.type);
    ResMgr.loadSpf(`myGui/item/${reg.db.GoodsDB[this.ticket]?.iconId}`, ui.ticketSpr);
    this.showPrice();
    onTap(ui.chuzhanBut.node, () => this.signUp());
    this.picker.open({
      chosen: [],
      maxSelect: MOST_PUPILS,
      full: '出战人才已满',
      roster: tab => this.roster(tab),
      allows: talent => {
        const { chosen } = this.picker;
        return (
          chosen.length === MOST_PUPILS || chosen.includes(talent.talentId) || (this.fits(talent) && isFree(talent))
        );
      },
      showTalent: (cell, talent, isChosen) => this.showTalent(cell, talent, isChosen),
      showSeat: (seat, talent) => reg.commonUi.showTalentHead(bindUnder(seat, 'headSpr', Node), talent?.talentId),
      changed: chosen => {
        ui.totalLab.text = reg.arith.getCostStrUnitNumber(reg.userMgr.getDATalentAllAttriValue(chosen));
      },
    });
  }

  /** He may have bought a ticket on the way. */
  updateItemUiInfo(): void {
    this.showPrice();
    this.picker.draw();
  }

  private get picker(): TalentPicker {
    return this.node.get(TalentPicker)!;
  }

  private get classData(): UniversityClass {
    return reg.db.UniversityClassDB[this.classId]!;
  }

  private get ticket(): number {
    return collegeTicket(this.classData.level);
  }

  private showPrice(): void {
    const { ticketLab } = this.ui;
    const held = reg.userMgr.getItemNumByType(this.ticket);
    ticketLab.text = `${reg.db.GoodsDB[this.ticket]?.name} ${held}/1`;
    tint(ticketLab, num(held) > 0);
  }

  private fits(talent: TalentEntry): boolean {
    return talent.static?.type === this.classData.type;
  }

  /** Under the first tab everybody, those of the class's profession before the others. */
  private roster(profession: number): TalentEntry[] {
    const ability = new Map<TalentEntry, number>();
    for (const talent of reg.userMgr.getTalentListByProfession(profession))
      ability.set(talent, reg.userMgr.getTalentAllAttriValue(talent));
    return [...ability.keys()].sort(
      (a, b) =>
        Number(this.fits(b)) - Number(this.fits(a)) ||
        Number(isFree(b)) - Number(isFree(a)) ||
        ability.get(b)! - ability.get(a)!,
    );
  }

  private showTalent(cell: Node, talent: TalentEntry, isChosen: boolean): void {
    const { arith, userMgr } = reg;
    const [fits, free] = [this.fits(talent), isFree(talent)];
    showCandidate(cell, talent.static!, isChosen);
    bindUnder(cell, 'greySpr', Node).active = !fits || !free;
    bindUnder(cell, 'noJob', Node).active = !fits;
    bindUnder(cell, 'noCount', Node).active = fits && !free;
    const ability = arith.getCostStrUnitNumber(userMgr.getTalentAllAttriValue(talent));
    bindUnder(cell, 'abilityLab', Label).text = `能力:${ability}`;
    const times = bindUnder(cell, 'timesLab', Label);
    times.text = free ? '1次' : '0次';
    tint(times, free);
  }

  private signUp(): void {
    const { commonUi, net, pb, userMgr } = reg;
    const { classId, picker, ticket } = this;
    const talentId = [...picker.chosen];
    if (!talentId.length) {
      commonUi.createShowTipInfo('你未设置出阵的人才');
      return;
    }
    // Who is in this class already hears so, before he is sold another ticket.
    const isIn = userMgr.getClassInfoById(classId)?.isSignUped;
    if (!isIn && !userMgr.isEnoughItemNum({ itemType: ticket, num: 1, isGoTo: true })) return;
    const id = pb.M_ID_DAXUE_SIGNUP;
    net.sendPbMsg(
      id,
      { classid: classId, talentId },
      reply => {
        // Others have come meanwhile: the answer brings the new list. Some servers say only that the class is full.
        const isFull = reply.ret === refused.classFull && reply.signupList.length > 0;
        if (isDone(reply) || isFull || reply.ret === refused.talentSignedUp) userMgr.SyncClassSignUp(reply, classId);
        if (isDone(reply) && this.valid) this.node.destroy();
      },
      id,
    );
  }
}

const isFree = ({ nextSignUpTs }: TalentEntry) => num(nextSignUpTs) <= reg.time.getServerTime();
