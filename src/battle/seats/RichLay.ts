import { sysRule } from '../../core/enums/home';
import { reg } from '../../core/registry';
import { Component, Label, Node } from '../../engine';
import type { Changed } from '../../player/screens/traits';
import { num, sum } from '../../player/values';
import { bind } from '../../ui/bind';
import { showRedPoint } from '../../ui/common/redPoints';
import { onTap } from '../../ui/common/taps';
import { ScrollViewEx } from '../../ui/ScrollViewEx';
import { fillList } from '../../ui/widgets/fillList';
import { openReports } from '../core/ConsortiumSingleBattleInfo';
import { isPosted } from '../core/lineups/seats';
import { depthOf, PAGE, PAGES, StationPage } from './StationPage';

declare module '../../core/registry' {
  interface Screens {
    richLay: RichLay;
  }
}

/** The last houses can be scrolled up from behind the balance. */
const BELOW = 230;
/** What the screen shows above the map hides so much of it. More would fill its middle with houses that turn him away. */
const ABOVE = 300;
const TEAM = 6;

/** The tab of the rich area: a map of houses whose seats earn finance coins for whoever holds them. */
export class RichLay extends Component {
  static readonly key = 'richLay';
  private isListed = false;
  private hasBegun = false;
  private readonly ui = bind(this, {
    stations: ScrollViewEx,
    ruleBut: Node,
    rankBut: Node,
    reportBut: Node,
    financeLab: Label,
    exchangeBut: Node,
    paizhuBut: Node,
  });

  override onLoad(): void {
    const { ui } = this;
    const { commonUi, enum: names, fun } = reg;
    onTap(ui.ruleBut, () => commonUi.createRuleLay(sysRule.RICH_RULE));
    onTap(ui.rankBut, () => commonUi.createRichRankSingleLay());
    onTap(ui.reportBut, openReports);
    onTap(ui.exchangeBut, () => fun.goToLayById(names.systemGoToId.RICH_SHOP));
    onTap(ui.paizhuBut, () => commonUi.createRichMyStationLay());
  }

  override onEnable(): void {
    reg.userMgr.sendGetRichstationPlayerNum();
    this.updateUiInfo();
  }

  /** The map waits until it is known which seats are taken. */
  updateUiInfo(): void {
    this.updateRed();
    this.updateFinance();
    if (!reg.userMgr.richStationPlayerNums) return;
    if (!this.isListed) this.list();
    // Once the map knows its length.
    this.ui.stations.reloadData(() => this.showReach());
  }

  updateRed(): void {
    const { reportBut } = this.ui;
    showRedPoint(reportBut, reg.userMgr.richReportNoRead);
  }

  updateMyStationButIsRed(isRed: boolean): void {
    showRedPoint(this.ui.paizhuBut, isRed);
  }

  updateAttriUiInfo({ finance }: Changed): void {
    if (finance) this.updateFinance();
  }

  private updateFinance(): void {
    this.ui.financeLab.text = reg.arith.getCostStrUnitNumber(reg.userMgr.finance);
  }

  private list(): void {
    const { stations } = this.ui;
    this.isListed = true;
    fillList(stations, {
      row: StationPage,
      records: () => PAGES,
      fill(page, number) {
        page.show(number);
        // Houses reach up into the page before.
        page.node.zOrder = number;
      },
    });
    const isLast = (index: number) => index === PAGES.length - 1;
    stations.registerHandler(
      (_, index) => ({ width: PAGE.width, height: PAGE.height + (isLast(index) ? BELOW : 0) }),
      'cellSize',
    );
  }

  /** The player begins where the best of those who are free may sit: the first houses are for the strongest in town. */
  private showReach(): void {
    if (this.hasBegun) return;
    this.hasBegun = true;
    const { db, userMgr } = reg;
    const talents = Object.values(userMgr.talentList);
    const free = talents.filter(talent => !isPosted(talent));
    const abilities = (free.length ? free : talents).map(talent => num(userMgr.getTalentAllAttriValue(talent)));
    const best = abilities.sort((a, b) => b - a).slice(0, TEAM);
    const strength = sum(best);
    const houses = Object.values(db.RichBattleDB);
    const { ID } = houses.find(({ attriLimit }) => attriLimit <= strength) ?? houses.at(-1)!;
    this.ui.stations.scrollTo(Math.max(0, depthOf(ID) - ABOVE));
  }
}
