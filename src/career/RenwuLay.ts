/*
 * Switches between two pages under a tab strip and puts a red dot on the second tab while some
 * achievement can be claimed. Loading hooks up the tabs, shows the page of the tab already chosen
 * and works out the dot. When the screen is destroyed, it asks the main screen to refresh its own
 * dot.
 */
import { mainButType, taskStateType } from '../core/enums/home';
import { reg } from '../core/registry';
import { Component, Node } from '../engine';
import { bind } from '../ui/bind';
import type { Told } from '../ui/common/setups';
import { Tabs } from '../ui/widgets/Tabs';

declare module '../core/registry' {
  interface Screens {
    renwuLay: RenwuLay;
  }
}

const [DAILY, ACHIEVEMENTS] = [0, 1];

/** The tasks of the day, and the deeds that stay. Each page cares for itself while it is shown. */
export class RenwuLay extends Component implements Told<'RenwuLay'> {
  static readonly key = 'renwuLay';
  private readonly ui = bind(this, { tabs: Tabs, meiriLay: Node, chengjiuLay: Node });

  override onLoad(): void {
    this.ui.tabs.onChange = tab => this.switchTab(tab);
    this.switchTab(this.ui.tabs.chosen);
    this.checkAchievementRedDot();
  }

  override onDestroy(): void {
    reg.ui.main?.updateRedPoint(mainButType.DAILY);
  }

  switchTab(tab: number): void {
    const { ui } = this;
    // Written back because callers can also switch from outside, and the tab strip has to agree
    // with the page.
    ui.tabs.chosen = tab;
    ui.meiriLay.active = tab === DAILY;
    ui.chengjiuLay.active = tab === ACHIEVEMENTS;
  }

  checkAchievementRedDot(): void {
    // Until the achievements exist the list counts as empty, which turns the dot off.
    const deeds = Object.values(reg.userMgr.sortAchievements ?? {});
    this.setAchievementRedDot(deeds.some(deed => reg.fun.getDailyState(deed) === taskStateType.CLAIMABLE));
  }

  setAchievementRedDot(isShown: boolean): void {
    this.ui.tabs.showRed(ACHIEVEMENTS, isShown);
  }

  close(): void {
    this.node.destroy();
  }
}
