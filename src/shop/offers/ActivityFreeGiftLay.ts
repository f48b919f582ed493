import { DAY } from '../../core/CommonTime';
import { reg } from '../../core/registry';
import { Button, Component, Label, Node, Sprite } from '../../engine';
import type { activityConditionTemp } from '../../net/records';
import { activities, activityKind, isShown } from '../../player/activities';
import { num } from '../../player/values';
import { bind, bindUnder } from '../../ui/bind';
import { onTap } from '../../ui/common/taps';
import { ResMgr } from '../../ui/ResMgr';
import { PrizeSlots } from '../../ui/widgets/PrizeSlots';
import { enableButton } from '../../ui/widgets/states';
import { Tabs } from '../../ui/widgets/Tabs';
import { buyOpened, contentsOf } from './packs';

declare module '../../core/registry' {
  interface Screens {
    activityFreeGiftLay: ActivityFreeGiftLay;
  }
}

const GROUNDS = ['0yuan_chaozihh', '0yuan_haohuahh', '0yuan_zhuanshuhh'];
/** "2019年5月5号", and the same with the hour and the minute. */
const [DATE, DATE_AND_TIME] = [4, 6];

/** Three packs whose diamonds come back some days later. */
export class ActivityFreeGiftLay extends Component {
  static readonly key = 'activityFreeGiftLay';
  private readonly ui = bind(this, {
    tabs: Tabs,
    bgSpr: Sprite,
    yimaiLay: Node,
    items: PrizeSlots,
    shijianBtLab: Label,
    shijianLab: Label,
    goumaiBut: Button,
    noteLab: Label,
  });

  override onLoad(): void {
    const { tabs } = this.ui;
    tabs.chosen = Math.max(
      0,
      this.gifts.findIndex(gift => !gift.isGetReward),
    );
    tabs.onChange = () => this.updateUiInfo();
    this.updateUiInfo();
  }

  /** After each change of an activity. */
  updateUiInfo(): void {
    const { ui, gifts } = this;
    const { db, time } = reg;
    const gift = gifts[ui.tabs.chosen];
    ResMgr.loadSpf(`myGui/0yuan/${GROUNDS[ui.tabs.chosen]}`, ui.bgSpr);
    for (const [index, tab] of ui.tabs.node.children.entries()) tab.active = gifts[index] !== undefined;
    const { param1, param2 } = db.ActivityConditionDB?.[gift?.conditionId ?? 0] ?? {};
    const offer = db.MallDB[num(param1)];
    const { activity } = this;
    ui.goumaiBut.node.active = offer !== undefined;
    if (!gift || !offer || !activity) return;
    const isBought = Boolean(gift.isGetReward);
    ui.items.show(contentsOf(offer));
    ui.yimaiLay.active = isBought;
    enableButton(ui.goumaiBut, !isBought, '已经购买过了');
    bindUnder(ui.goumaiBut.node, 'lab', Label).text = isBought ? '已购买' : '购 买';
    onTap(ui.goumaiBut.node, () => buyOpened(offer));
    ui.shijianBtLab.text = isBought ? '钻 石 返 还 时 间 :' : '活 动 时 间 :';
    const date = (text: string) => time.TimeToDateHang(time.DateToTime(text) ?? 0, DATE) ?? '';
    const back = (num(gift.startTime) || time.getServerTime()) + num(param2) * DAY;
    ui.shijianLab.text = isBought
      ? (time.TimeToDateHang(back, DATE_AND_TIME) ?? '')
      : `${date(activity.beginTime)}~${date(activity.endTime)}`;
    const isBack = isBought && back <= time.getServerTime();
    ui.noteLab.text = isBack ? '*钻石已通过邮件返还，请注意查收~' : '*届时钻石将会通过邮件返还，请注意查收~';
  }

  private get activity() {
    return activities(activityKind.FREE_GIFT).find(isShown);
  }

  private get gifts(): activityConditionTemp[] {
    const { activityId } = this.activity ?? {};
    if (!activityId) return [];
    const { sort, userMgr } = reg;
    return userMgr.getActivityListDefaultData(activityId, userMgr.activitys?.[activityId]).sort(sort.activitySort);
  }
}
