import { reg } from '../core/registry';
import { Component, Node } from '../engine';
import { activityKind, shownActivities } from '../player/activities';
import { bind } from '../ui/bind';
import { onTap } from '../ui/common/taps';
import type { Race } from '../ui/openers/ranks';
import { ScrollViewEx } from '../ui/ScrollViewEx';
import { fillList } from '../ui/widgets/fillList';
import { fetchBoard } from '../ui/widgets/racePrize';
import { RaceCard } from './RaceCard';
import { isSame } from './tiers';

declare module '../core/registry' {
  interface Screens {
    activityTimeLimitRank: ActivityTimeLimitRank;
  }
}

/** Every race that is announced, on, or still pays. */
export class ActivityTimeLimitRank extends Component {
  static readonly key = 'activityTimeLimitRank';
  private activityList: Race[] = [];
  /** Every cell that the list has made; hidden ones do no harm. */
  private readonly cards = new Set<RaceCard>();
  private readonly ui = bind(this, { guanbiBut: Node, list: ScrollViewEx });

  override onLoad(): void {
    const { guanbiBut, list } = this.ui;
    onTap(guanbiBut, () => this.node.destroy());
    this.updateState();
    // The red point that led here may mean the last one, which stands below the edge.
    list.reloadData(() => list.reveal(this.activityList.findLastIndex(race => reg.userMgr.isRacePaying(race))));
  }

  /** Also after every list that the server sends. */
  updateState(): void {
    this.activityList = racesNow();
    for (const race of this.activityList) fetchBoard(race);
    this.updateUiInfo();
  }

  updateUiInfo(): void {
    fillList(this.ui.list, {
      row: RaceCard,
      records: () => this.activityList,
      fill: (card, race) => {
        this.cards.add(card);
        card.show(race);
      },
      tap: race => reg.commonUi.createRankSingleLay(race),
    });
  }

  /** A board has come. */
  updateRankInfo(): void {
    for (const card of this.cards) card.showRank();
  }

  /** Once a second. */
  loopUpdate(): void {
    if (!isSame(this.activityList, racesNow())) this.updateState();
    for (const card of this.cards) card.tick();
  }
}

/** Those that are over come last. */
function racesNow(): Race[] {
  const races = shownActivities(activityKind.RANK_RACE);
  const isOver = ({ static: { endTime } }: Race) => endTime < reg.time.getServerTime();
  return [...races.filter(race => !isOver(race)), ...races.filter(isOver)];
}
