import { MINUTE } from '../core/CommonTime';
import { itemInputType } from '../core/enums/goods';
import { sysRule } from '../core/enums/home';
import { reg } from '../core/registry';
import { Button, Component, Label, Node, Sprite } from '../engine';
import { CLASSROOM, type CollegeClass, collegeTicket, phase } from '../player/college';
import { bind, bindUnder } from '../ui/bind';
import { onTap } from '../ui/common/taps';
import { professionIcon, professionName } from '../ui/features/professions';
import { ResMgr } from '../ui/ResMgr';
import { ScrollViewEx } from '../ui/ScrollViewEx';
import { fillList } from '../ui/widgets/fillList';
import { toneButton } from '../ui/widgets/states';
import { write } from '../ui/write';
import { phaseText, phaseTime } from './collegeClock';

declare module '../core/registry' {
  interface Screens {
    collegeLay: CollegeLay;
  }
}

const LEVELS = ['', 'hight', 'middle', 'low'];
/** From left to right. */
const TICKET_LEVELS = [3, 2, 1];
/** Seconds after which it is asked again who has come, and, until it has begun, for the next phase. */
const [USUAL, PATIENCE] = [MINUTE, 5];

/** All classes of the term, below the board that counts down to the end of its phase. */
export class CollegeLay extends Component {
  static readonly key = 'collegeLay';
  private askedAt = 0;
  private readonly ui = bind(this, {
    stateLab: Label,
    timeLab: Label,
    guizeBut: Button,
    closeBut: Button,
    tickets: Node,
    lessons: ScrollViewEx,
  });

  override onLoad(): void {
    const { ui } = this;
    reg.audioMgr.playSFX(reg.audioMgr.SOUND_PATH_COLLEGE);
    // It is looked at, whichever way has led here.
    reg.userMgr.universityFlag ||= 1;
    reg.userMgr.collegeLogin = false;
    onTap(ui.guizeBut.node, () => reg.commonUi.createRuleLay(sysRule.COLLEGE_RULE));
    onTap(ui.closeBut.node, () => this.node.destroy());
    for (const [index, ticket] of ui.tickets.children.entries()) {
      const goodId = collegeTicket(TICKET_LEVELS[index]!);
      ResMgr.loadSpf(`myGui/item/${reg.db.GoodsDB[goodId]?.iconId}`, bindUnder(ticket, 'spr', Sprite));
      onTap(ticket, () => reg.commonUi.createItemUseLay({ goodId, itemState: itemInputType.ITEM_INFO }));
    }
    fillList(ui.lessons, { records: () => reg.userMgr.classList, fill: (row, lesson) => this.fill(row, lesson) });
    this.updateItemUiInfo();
    this.updateUiInfo();
    this.ask();
  }

  updateUiInfo(): void {
    this.ui.stateLab.text = phaseText();
    this.ui.lessons.reloadData();
    this.showTime();
  }

  updateItemUiInfo(): void {
    for (const [index, ticket] of this.ui.tickets.children.entries()) {
      const held = reg.userMgr.getItemNumByType(collegeTicket(TICKET_LEVELS[index]!));
      bindUnder(ticket, 'lab', Label).text = held;
    }
  }

  /** Once a second. */
  loopUpdate(): void {
    this.showTime();
    const { collegeEndTs } = reg.userMgr;
    const now = reg.time.getServerTime();
    if (collegeEndTs && now >= this.askedAt + (now >= collegeEndTs ? PATIENCE : USUAL)) this.ask();
  }

  /** The answer redraws all college screens. */
  private ask(): void {
    this.askedAt = reg.time.getServerTime();
    reg.net.sendPbMsg(reg.pb.M_ID_DAXUE_GETALL, {});
  }

  private showTime(): void {
    this.ui.timeLab.text = phaseTime();
  }

  private fill(row: Node, { classid, static: lesson, count, isReward, isSignUped }: CollegeClass): void {
    if (!lesson) return;
    const { commonUi, userMgr } = reg;
    const hasPrize = userMgr.collegeStatus === phase.RESULTS && isSignUped && !isReward;
    const isComing = userMgr.collegeStatus === phase.SIGN_UP && isSignUped;
    const button = bindUnder(row, 'jinruBut', Button);
    ResMgr.changeSpf(`myGui/item/${lesson.icon}`, bindUnder(row, 'iconSpr', Sprite));
    ResMgr.loadSpf(`myGui/newCommon/${LEVELS[lesson.level] ?? LEVELS.at(-1)}`, bindUnder(row, 'levelSpr', Sprite));
    ResMgr.loadSpf(professionIcon(lesson.type), bindUnder(row, 'jobSpr', Sprite));
    write(row, { nameLab: lesson.calssname, jobLab: professionName(lesson.type), countLab: `${count}/${CLASSROOM}` });
    bindUnder(button.node, 'lab', Label).text = hasPrize ? '领取奖励' : isComing ? '已报名' : '进入教室';
    bindUnder(button.node, 'redSpr', Node).active = hasPrize;
    toneButton(button, hasPrize || isComing ? 'green' : 'gold');
    onTap(button.node, () =>
      hasPrize ? commonUi.createCollegeEndRewardLay(classid) : commonUi.createCollegeStationLay(classid),
    );
  }
}
