import { reg } from '../core/registry';
import { Button, Component, Label } from '../engine';
import { type ActivityEntry, activityKind, isRunning, shownActivities } from '../player/activities';
import { bind } from '../ui/bind';
import { onTap } from '../ui/common/taps';
import { ScrollViewEx } from '../ui/ScrollViewEx';
import { sayOver } from '../ui/sayOver';
import { enableButton } from '../ui/widgets/states';
import { ActivityInfo } from './ActivityInfo';
import { isSame, recordsOf, showTiers } from './tiers';

declare module '../core/registry' {
  interface Screens {
    activityUnionLimitRecharge: ActivityUnionLimitRecharge;
  }
}

const DIAMONDS = 1;

/** The more members of the union recharge, the more there is for each. */
export class ActivityUnionLimitRecharge extends Component {
  static readonly key = 'activityUnionLimitRecharge';
  private activity: ActivityEntry[] = [];
  private readonly ui = bind(this, { num: Label, rechargeBtn: Button, tiers: ScrollViewEx });

  override onLoad(): void {
    onTap(this.ui.rechargeBtn.node, () => reg.commonUi.createShopLay(DIAMONDS, () => this.node.destroy()));
    this.updateState();
  }

  /** Also after every list that the server sends. */
  updateState(): void {
    const { ui } = this;
    this.activity = driveNow();
    const [drive] = this.activity;
    if (!drive) {
      sayOver(this);
      return;
    }
    const records = recordsOf(drive);
    const value = records[0]?.value ?? '';
    ui.num.text = `${value}人`;
    enableButton(ui.rechargeBtn, isRunning(drive), '活动时间已结束');
    this.node.get(ActivityInfo)?.show(drive, value);
    showTiers(ui.tiers, records);
  }

  /** Once a second. */
  loopUpdate(): void {
    if (isSame(this.activity, driveNow())) this.node.get(ActivityInfo)?.tick();
    else this.updateState();
  }
}

/** One at a time. */
const driveNow = () => shownActivities(activityKind.UNION_DRIVE).slice(0, 1);
