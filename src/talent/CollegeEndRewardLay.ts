import { reg } from '../core/registry';
import { Button, Component, Label, Node, Sprite } from '../engine';
import { type CollegeSeat, phase } from '../player/college';
import { bind, bindUnder } from '../ui/bind';
import type { Told } from '../ui/common/setups';
import { onTap } from '../ui/common/taps';
import { updateIndetityInfoByData } from '../ui/features/identity';
import { request } from '../ui/request';
import { ScrollViewEx } from '../ui/ScrollViewEx';
import { fillList } from '../ui/widgets/fillList';
import { showHead } from '../ui/widgets/heads';
import { showStanding } from '../ui/widgets/showStanding';
import { enableButton } from '../ui/widgets/states';

declare module '../core/registry' {
  interface Screens {
    collegeEndRewardLay: CollegeEndRewardLay;
  }
}

/** How a class has ended, and what the player takes home. */
export class CollegeEndRewardLay extends Component implements Told<'CollegeEndRewardLay'> {
  static readonly key = 'collegeEndRewardLay';
  private classId = 0;
  private readonly ui = bind(this, {
    classLab: Label,
    closeBut: Button,
    list: ScrollViewEx,
    tipLab: Label,
    lingquBut: Button,
  });

  setData(classId: number): void {
    this.classId = classId;
  }

  override onLoad(): void {
    const { ui, classId } = this;
    ui.classLab.text = reg.db.UniversityClassDB[classId]?.calssname ?? '';
    onTap(ui.closeBut.node, () => this.node.destroy());
    onTap(ui.lingquBut.node, () => this.claim());
    fillList(ui.list, { records: () => reg.userMgr.collegeSeatList, fill: showEntrant });
    this.updateData();
  }

  updateData(): void {
    const { ui, rank } = this;
    const isTaken = Boolean(reg.userMgr.getClassInfoById(this.classId)?.isReward);
    const claim = isTaken ? '名' : '名，请领取奖励';
    ui.tipLab.text = rank ? `您的课程排名第${rank}${claim}` : '您未报名本课程';
    ui.lingquBut.node.active = rank > 0;
    bindUnder(ui.lingquBut.node, 'lab', Label).text = isTaken ? '已领取' : '领取奖励';
    bindUnder(ui.lingquBut.node, 'redSpr', Node).active = !isTaken;
    enableButton(ui.lingquBut, !isTaken, '奖励已领取');
  }

  /** Once a second. With the next term the ranks are gone, and what nobody has claimed is in the mail. */
  loopUpdate(): void {
    if (reg.userMgr.collegeStatus === phase.RESULTS) return;
    const { interactable, node } = this.ui.lingquBut;
    reg.commonUi.createShowTipInfo(node.active && interactable ? '课程奖励已寄到您的邮箱' : '新的课程开始了');
    this.node.destroy();
  }

  /** 0 for whoever wasn't there. */
  private get rank(): number {
    const { collegeSeatList, playerId } = reg.userMgr;
    return collegeSeatList.findIndex(({ uid }) => uid === Number(playerId)) + 1;
  }

  private claim(): void {
    const { classId, rank } = this;
    request(reg.pb.M_ID_DAXUE_REWARD, { classid: classId }, () => reg.userMgr.disposeCollegeReward(classId, rank));
  }
}

function showEntrant(row: Node, entrant: CollegeSeat, index: number): void {
  const { arith, userMgr } = reg;
  const { uid, name, fig, titleId, titleName, nenglihe, talentIdList, talentAbilityList } = entrant;
  showStanding(row, index + 1, uid === Number(userMgr.playerId));
  bindUnder(row, 'nengliLab', Label).text = arith.getCostStrUnitNumber(nenglihe);
  const card = bindUnder(row, 'card', Node);
  const head = bindUnder(card, 'headSpr', Sprite);
  const friend = { playerId: uid, playerName: name ?? '' };
  showHead(head, fig);
  bindUnder(card, 'nameLab', Label).text = friend.playerName;
  updateIndetityInfoByData(bindUnder(card, 'titleSpr', Node), titleId, titleName);
  onTap(head.node, () => reg.commonUi.createFirendButManager({ friend }));
  for (const [place, seat] of bindUnder(row, 'talents', Node).children.entries()) {
    const [talentId, ability] = [talentIdList[place], talentAbilityList[place]];
    reg.commonUi.showTalentHead(bindUnder(seat, 'headSpr', Node), talentId);
    bindUnder(seat, 'lab', Label).text = talentId ? arith.getCostStrUnitNumber(ability) : '';
  }
}
