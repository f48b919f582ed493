import type { UniversityClassReward } from '../data/rows';
import { Component, Label, type Node } from '../engine';
import { collegeRewards } from '../player/college';
import { bind, bindUnder } from '../ui/bind';
import type { Told } from '../ui/common/setups';
import { ScrollViewEx } from '../ui/ScrollViewEx';
import { fillList } from '../ui/widgets/fillList';
import { PrizeSlots } from '../ui/widgets/PrizeSlots';
import { showStanding } from '../ui/widgets/showStanding';

declare module '../core/registry' {
  interface Screens {
    collegeRankReward: CollegeRankReward;
  }
}

/** What each place in a class of some level is worth, to the player and to those whom he sends. */
export class CollegeRankReward extends Component implements Told<'CollegeRankReward'> {
  static readonly key = 'collegeRankReward';
  private rewards: UniversityClassReward[] = [];
  private readonly ui = bind(this, { list: ScrollViewEx });

  setData(level: number): void {
    this.rewards = collegeRewards(level);
  }

  override onLoad(): void {
    fillList(this.ui.list, { records: () => this.rewards, fill: showReward });
  }
}

function showReward(row: Node, { reward, talentreward }: UniversityClassReward, index: number): void {
  showStanding(row, index + 1);
  bindUnder(row, 'prizes', PrizeSlots).show(reward);
  bindUnder(row, 'expLab', Label).text = `X${talentreward}`;
}
