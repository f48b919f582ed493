import { MINUTE } from '../core/CommonTime';
import { reg } from '../core/registry';
import { isDone } from '../core/reply';
import type { UniversityClass } from '../data/rows';
import { Button, Component, Label, Node, Sprite } from '../engine';
import type { classSignUpTemp } from '../net/records';
import { phase } from '../player/college';
import { bind, bindUnder } from '../ui/bind';
import type { Told } from '../ui/common/setups';
import { onTap } from '../ui/common/taps';
import { getIndetityTotalName } from '../ui/features/identity';
import { showHead } from '../ui/widgets/heads';
import { write } from '../ui/write';
import { phaseText, phaseTime } from './collegeClock';

declare module '../core/registry' {
  interface Screens {
    collegeStationLay: CollegeStationLay;
  }
}

/** One class: thirty seats, the strongest in front, and who led the last term. */
export class CollegeStationLay extends Component implements Told<'CollegeStationLay'> {
  static readonly key = 'collegeStationLay';
  private classId = 0;
  /** When they were seated last, and the end of the phase in which they were. */
  private seatedAt = reg.time.getServerTime();
  private seatedUntil = 0;
  private readonly ui = bind(this, {
    classLab: Label,
    stateLab: Label,
    timeLab: Label,
    seatLay: Node,
    topLay: Node,
    jiangliBut: Button,
    yulanBut: Button,
    closeBut: Button,
  });

  setData(classId: number): void {
    this.classId = classId;
  }

  override onLoad(): void {
    const { ui, classData: lesson } = this;
    ui.classLab.text = lesson.calssname;
    onTap(ui.yulanBut.node, () => reg.commonUi.createCollegeRankRewardLay(lesson.level));
    onTap(ui.jiangliBut.node, () => reg.commonUi.createCollegeEndRewardLay(this.classId));
    onTap(ui.closeBut.node, () => this.node.destroy());
    this.seatedUntil = reg.userMgr.collegeEndTs;
    this.updateData();
  }

  /** The list behind it still has the heads of when it was opened. */
  override onDestroy(): void {
    const { net, pb } = reg;
    if (net.connected) net.sendPbMsg(pb.M_ID_DAXUE_GETALL, {});
  }

  updateData(): void {
    this.updateUiInfo();
  }

  updateUiInfo(): void {
    const { ui } = this;
    const { userMgr } = reg;
    const { classLastPlayer, collegeEndTs, collegeSeatList, collegeStatus } = userMgr;
    ui.stateLab.text = phaseText();
    const canJoin = collegeStatus === phase.SIGN_UP && !userMgr.getClassInfoById(this.classId)?.isSignUped;
    for (const [index, seat] of ui.seatLay.children.entries()) {
      const entrant = collegeSeatList[index];
      bindUnder(seat, 'renLay', Node).active = entrant !== undefined;
      bindUnder(seat, 'kongSpr', Node).active = entrant === undefined;
      bindUnder(seat, 'joinSpr', Node).active = canJoin;
      if (entrant) showEntrant(seat, entrant);
      onTap(seat, entrant ? null : () => this.sit());
    }
    ui.jiangliBut.node.active = collegeStatus === phase.RESULTS;
    ui.yulanBut.node.active = collegeStatus !== phase.RESULTS;
    ui.topLay.active = classLastPlayer !== null;
    if (classLastPlayer) showEntrant(ui.topLay, classLastPlayer);
    this.loopUpdate();
    if (collegeEndTs !== this.seatedUntil) this.callIn();
  }

  /** Once a second. Others come in while the player looks on. */
  loopUpdate(): void {
    const { time, userMgr } = reg;
    this.ui.timeLab.text = phaseTime();
    if (userMgr.collegeStatus === phase.SIGN_UP && time.getServerTime() >= this.seatedAt + MINUTE) this.callIn();
  }

  private get classData(): UniversityClass {
    return reg.db.UniversityClassDB[this.classId]!;
  }

  /** Who stays into the next term sees its class, not the one that has gone home. */
  private callIn(): void {
    const { net, pb, time, userMgr } = reg;
    this.seatedAt = time.getServerTime();
    this.seatedUntil = userMgr.collegeEndTs;
    net.sendPbMsg(pb.M_ID_DAXUE_GET_CLASSINFO, { classId: this.classId }, reply => {
      if (isDone(reply) && this.valid) userMgr.updateClassInfo(reply);
    });
  }

  private sit(): void {
    const { commonUi, userMgr } = reg;
    if (userMgr.collegeStatus === phase.SIGN_UP) commonUi.createCollegeChooseTalentLay(this.classId);
    else commonUi.createShowTipInfo(userMgr.collegeStatus === phase.SETTLING ? '结算中，不可报名' : '报名还未开始');
  }
}

function showEntrant(place: Node, entrant: classSignUpTemp): void {
  showHead(bindUnder(place, 'headSpr', Sprite), entrant.fig);
  write(place, { nameLab: entrant.name ?? '', titleLab: getIndetityTotalName(entrant.titleId, entrant.titleName) });
}
