import type { UniversityClassReward } from '../data/rows';
import { Component, Label, Node, Sprite } from '../engine';
import { collegeRewards } from '../player/college';
import { bind, bindUnder } from '../ui/bind';
import type { Told } from '../ui/common/setups';
import { ResMgr } from '../ui/ResMgr';
import { ScrollViewEx } from '../ui/ScrollViewEx';
import { fillList } from '../ui/widgets/fillList';
import { PrizeSlots } from '../ui/widgets/PrizeSlots';

declare module '../core/registry' {
  interface Screens {
    collegeRankReward: CollegeRankReward;
  }
}

const MEDALS = 3;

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
  const hasMedal = index < MEDALS;
  ResMgr.loadSpf(`ui/${hasMedal ? `row-${index + 1}` : 'row'}`, bindUnder(row, 'ground', Sprite));
  for (let place = 1; place <= MEDALS; place++) bindUnder(row, `medal${place}`, Node).active = place === index + 1;
  bindUnder(row, 'rankLab', Label).text = hasMedal ? '' : index + 1;
  bindUnder(row, 'prizes', PrizeSlots).show(reward);
  bindUnder(row, 'expLab', Label).text = `X${talentreward}`;
}
