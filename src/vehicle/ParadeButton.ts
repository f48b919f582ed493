import { rankType } from '../core/enums/social';
import { reg } from '../core/registry';
import { Component, Label, Node } from '../engine';
import { hasParadedToday, mayParade, ownRank } from '../player/parades';
import { bind } from '../ui/bind';
import { onTap } from '../ui/common/taps';
import { color } from '../ui/kit/look';
import { request } from '../ui/request';

/** Sends the player's vehicles through the town, once a day. */
export class ParadeButton extends Component {
  private readonly ui = bind(this, { paradeBut: Node, paradeLab: Label, redSpr: Node });

  override onLoad(): void {
    onTap(this.ui.paradeBut, () => this.ask());
    // The player may have climbed since he last saw his place.
    reg.userMgr.sendRankMsg(rankType.GOLD_SPEED);
  }

  /** Only who has one of the best vehicles sees it. */
  show(isOwn: boolean): void {
    const { userMgr, config } = reg;
    this.node.active = isOwn && !config.isBanShu && userMgr.getVehicleNumByMaxStar() > 0;
    this.tick();
  }

  /** When they are back, and whether they may go out. */
  tick(): void {
    const { time, userMgr } = reg;
    const { paradeLab, redSpr } = this.ui;
    const hasParaded = hasParadedToday(userMgr);
    redSpr.active = !hasParaded && mayParade(userMgr, ownRank(userMgr));
    const left = time.getZeroTimeIn(1) - time.getServerTime();
    paradeLab.text = hasParaded ? time.getTimeStrByEndTimeDHMS(left, 3) : '每日１次';
    paradeLab.node.color = hasParaded ? color.bad.onDark : color.good.onDark;
  }

  private ask(): void {
    const { commonUi, db, userMgr } = reg;
    if (hasParadedToday(userMgr)) {
      commonUi.createShowTipInfo('倒计时结束后才能出行!');
    } else if (!mayParade(userMgr, ownRank(userMgr))) {
      const fleet = `${db.VEHICLE_LITTLE_GO_OUT_NUM}辆${db.VEHICLE_CAN_GO_OUT_STAR}星`;
      commonUi.createShowTipInfo(`必须集齐${fleet}及以上的座驾且需要本服赚钱榜达到前30名`);
    } else {
      commonUi.createDialogInfo({
        title: '车队出行',
        content: '你确定要让你的车队出去兜兜风！',
        leftData: { name: '取消' },
        rightData: { name: '确定', fun: () => this.send() },
      });
    }
  }

  private send(): void {
    request(reg.pb.M_ID_LOOSE_MONEY, null, ({ looseMoneyTime }) => {
      reg.userMgr.looseMoneyTime = looseMoneyTime;
      reg.commonUi.createShowTipInfo('出行成功，静候车队归来!');
      if (this.valid) this.show(true);
    });
  }
}
