import { MINUTE } from '../../core/CommonTime';
import { battleLogType } from '../../core/enums/rivals';
import { reg } from '../../core/registry';
import { Component, Node, RichText } from '../../engine';
import { bind } from '../../ui/bind';
import { freeKeys } from '../../ui/common/keys';
import { onTap } from '../../ui/common/taps';

const { CONSORTIUM, RICH } = battleLogType;

/** The newest line of a battle log, a `battleLogType`; a tap opens the whole log. */
export class ConsortiumSingleBattleInfo extends Component {
  state = CONSORTIUM;
  private readonly ui = bind(this, { newsRit: RichText, red: Node });

  override onLoad(): void {
    this.node.active = !reg.config.isBanShu;
    onTap(this.node, () => this.open());
    this.ask();
    // The line says how long ago it was.
    this.schedule(() => reg.userMgr.updateBattleNoticeInfo(this.state), MINUTE);
  }

  /** Several pages have one; the news goes to the one in sight. */
  override onEnable(): void {
    if (this.state === RICH) reg.ui.consortiumSingleBattleInfo2 = this;
    else reg.ui.consortiumSingleBattleInfo1 = this;
    this.updateRed();
    reg.userMgr.updateBattleNoticeInfo(this.state);
  }

  override onDestroy(): void {
    freeKeys(this.node);
  }

  /** Nothing new leaves the last line. */
  showTalk(line: string): void {
    if (line) this.ui.newsRit.text = line;
    this.updateRed();
  }

  updateRed(): void {
    this.ui.red.active = this.state === RICH && reg.userMgr.richReportNoRead;
  }

  private ask(): void {
    if (this.state === RICH) askForReports();
    // For the server whoever asks has read them all. The latest comes unasked.
    else if (!reg.userMgr.battleNotices1.length) askForNews();
  }

  private open(): void {
    if (this.state === RICH) openReports();
    else reg.commonUi.createConsortiumBattleInfo();
  }
}

/** Who attacked the player's seats; by then he has read it. */
export function openReports(): void {
  markReportsRead();
  askForReports();
  reg.commonUi.createCommonBattleInfo();
}

export const markReportsRead = () => reg.net.sendPbMsg(reg.pb.M_ID_READ_RICH_REPORT, null);

function askForReports(): void {
  reg.net.sendPbMsg(reg.pb.M_ID_RICH_AREA_FIGHT_RECORD_LIST, null, ({ list }) =>
    reg.userMgr.initBattleNotices(list, null, RICH),
  );
}

export function askForNews(): void {
  reg.net.sendPbMsg(reg.pb.M_ID_CONSORTIUM_NOTICE, null, ({ list }) =>
    reg.userMgr.initBattleNotices(list, null, CONSORTIUM),
  );
}
