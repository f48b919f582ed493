import { forumEnd } from '../../core/enums/rivals';
import { html2Escape } from '../../core/markup';
import { reg } from '../../core/registry';
import { Button, Component, Label, RichText } from '../../engine';
import type { ForumRewardTemp } from '../../net/records';
import { bind } from '../../ui/bind';
import type { Told } from '../../ui/common/setups';
import { onTap } from '../../ui/common/taps';

const { ENDED, DRIVEN_OUT } = forumEnd;

/** What an afternoon at the forum was good for. The experience is the player's already; this only says so. */
export class TopForumResultLay extends Component implements Told<'TopForumResultLay'> {
  private reward!: ForumRewardTemp;
  private readonly ui = bind(this, { expLab: Label, resultRit: RichText, okBtn: Button });

  setRewardInfo(reward: ForumRewardTemp): void {
    this.reward = reward;
  }

  override onLoad(): void {
    const { ui, reward } = this;
    ui.resultRit.text = `<color=#6f370a>${story(reward)}</color>`;
    ui.expLab.text = reward.addForumExp;
    onTap(ui.okBtn.node, () => this.confirm());
  }

  /** The server sends the next one, if there is any. */
  private confirm(): void {
    const { net, pb, userMgr } = reg;
    userMgr.updateForumReward(null);
    this.node.destroy();
    net.sendPbMsg(pb.M_ID_TOPFORUM_GET_REWARD, {}, null, pb.M_ID_TOPFORUM_GET_REWARD);
  }
}

function story({ type, isChairman, time, param1, param2 }: ForumRewardTemp): string {
  if (type === DRIVEN_OUT) {
    const [when, who] = [reg.time.TimeToDate(param1), html2Escape(param2 ?? '')];
    return `您在${when}时间被${who}赶出论坛，参加论坛${time}分钟，获得以下收益`;
  }
  if (type !== ENDED) return '';
  return isChairman
    ? '巅峰论坛已经圆满结束，获得以下收益'
    : `巅峰论坛已经圆满结束，参加论坛累计时间${time}分钟，获得以下收益`;
}
