import { reg } from '../core/registry';
import { Component } from '../engine';
import type { TalentLearnSiteTemp } from '../net/records';
import { nextSeatPrice, seatState } from '../player/training';
import { bind } from '../ui/bind';
import { request } from '../ui/request';
import { ScrollViewEx } from '../ui/ScrollViewEx';
import { fillList } from '../ui/widgets/fillList';
import { SiteLevelPanel } from './SiteLevelPanel';
import { outputOf, TrainingSite } from './TrainingSite';

declare module '../core/registry' {
  interface Screens {
    talentStudyLay: TalentStudyLay;
  }
}

/** Collecting all that are through. */
const ALL = -1;

/** Every finished company has a few armchairs where talents learn while the player does something else. */
export class TalentStudyLay extends Component {
  static readonly key = 'talentStudyLay';
  /** Where a seat was just bought. */
  addInvestmentId = 0;
  private sites: TalentLearnSiteTemp[] = [];
  /** Talents who were through when the list was drawn. */
  private finished = 0;
  private readonly ui = bind(this, { sites: ScrollViewEx, levelPanel: SiteLevelPanel });

  override onLoad(): void {
    fillList(this.ui.sites, {
      row: TrainingSite,
      records: () => this.sites,
      fill: (row, site) => this.fill(row, site),
      tap: site => this.visit(site),
    });
    this.updateUiInfo();
  }

  updateUiInfo(): void {
    const { sites: list, levelPanel } = this.ui;
    const placeOfBought = () => this.sites.findIndex(({ investmentId }) => investmentId === this.addInvestmentId);
    const before = placeOfBought();
    this.sites = makeSort(Object.values(reg.userMgr.talentLearns));
    this.finished = finishedIn(this.sites);
    const place = placeOfBought();
    // With a free seat its site moves up, and whoever has paid for it goes along.
    list.reloadData(() => place !== before && list.reveal(place));
    levelPanel.updateLvUpUi();
  }

  /** Once a second. Whoever is through brings his site to the top, also from where nobody sees it. */
  loopUpdate(): void {
    if (finishedIn(this.sites) > this.finished) this.updateUiInfo();
  }

  private fill(row: TrainingSite, site: TalentLearnSiteTemp): void {
    const { investmentId } = site;
    row.show(site, {
      collect: () => this.collect(site),
      choose: () => choose(site),
      expand: () => reg.commonUi.createAddHoleLay(site, nextSeatPrice(this.sites)),
      grow: () => this.ui.levelPanel.open(investmentId),
    });
    if (this.addInvestmentId !== investmentId) return;
    this.addInvestmentId = 0;
    row.unlock();
  }

  /** Whoever is through is collected first. */
  private visit(site: TalentLearnSiteTemp): void {
    const states = statesOf(site);
    if (states.includes('finished')) this.collect(site);
    else if (states.includes('free')) choose(site);
  }

  private collect(site: TalentLearnSiteTemp): void {
    const { investmentId } = site;
    const output = outputOf(site);
    request(reg.pb.M_ID_TALENT_LEARN_REWARD, { investmentId, holeNumber: ALL }, reply => {
      reg.userMgr.updateSingleTalentLearm(reply.site);
      reg.commonUi.createTalentStudyRewardLay(reply.talentids, output);
    });
  }
}

const statesOf = ({ holes }: TalentLearnSiteTemp) => holes.map(seat => seatState(seat));

const finishedIn = (sites: TalentLearnSiteTemp[]) =>
  sites.flatMap(statesOf).filter(state => state === 'finished').length;

/** Where something can be collected, where somebody can learn, where all are busy, the others. */
function makeSort(sites: TalentLearnSiteTemp[]): TalentLearnSiteTemp[] {
  const groupOf = (site: TalentLearnSiteTemp) => {
    const states = statesOf(site);
    const group = (['finished', 'free', 'training'] as const).findIndex(state => states.includes(state));
    return group < 0 ? 3 : group;
  };
  const byLevel = (group: number, a: TalentLearnSiteTemp, b: TalentLearnSiteTemp) =>
    group === 1 || group === 2 ? b.lv - a.lv : 0;
  return sites.toSorted((a, b) => groupOf(a) - groupOf(b) || byLevel(groupOf(a), a, b));
}

function choose(site: TalentLearnSiteTemp): void {
  const emptyHoles = site.holes.filter(seat => seatState(seat) === 'free').map(seat => seat.holeNumber ?? 0);
  reg.commonUi.createTzChooseTalentLay(site.investmentId, outputOf(site), emptyHoles);
}
