import { DAY } from '../core/CommonTime';
import { reg } from '../core/registry';
import { Button, Component, engine, Label, Node, Sprite } from '../engine';
import { UNION_BOARD } from '../player/activities';
import { hallOf, seasonTiers, type Tier } from '../player/tiers';
import { bind, bindUnder } from '../ui/bind';
import type { Told } from '../ui/common/setups';
import { onTap } from '../ui/common/taps';
import { showMyRank } from '../ui/features/boards';
import type { Race } from '../ui/openers/ranks';
import { ResMgr } from '../ui/ResMgr';
import { PrizeSlots } from '../ui/widgets/PrizeSlots';
import { awaitDecision, claimPlace, fetchBoard, tiersOfRace, tierTitle, whyNoPrize } from '../ui/widgets/racePrize';
import { enableButton } from '../ui/widgets/states';
import { catchUp, conditionsOf, ownValueText } from './race';

declare module '../core/registry' {
  interface Screens {
    rankRewardShow: RankRewardShow;
  }
}

/** Two entries are no races but seasons of the business war: this week's and the last one. */
const SEASONS = [1, 2];

/** What each place in a race wins, and the own prize once it is over. */
export class RankRewardShow extends Component implements Told<'RankRewardShow'> {
  static readonly key = 'rankRewardShow';
  private race!: Race;
  private readonly ui = bind(this, {
    rankLabTitle: Label,
    rankLab: Label,
    valueLabTitle: Label,
    valueLab: Label,
    firstTier: Node,
    nextTier: Node,
    tipLab: Node,
    getBut: Button,
  });

  setData(race: Race): void {
    this.race = race;
    if (this.loaded) this.updateState();
  }

  override onLoad(): void {
    this.ui.firstTier.active = this.ui.nextTier.active = false;
    onTap(this.ui.getBut.node, () => this.claim());
    this.updateState();
  }

  updateUiInfo(): void {
    const { ui, race, isUnions } = this;
    const { lang } = reg;
    catchUp(race);
    ui.rankLabTitle.text = isUnions ? '商会排名：' : lang.get('ZJ_sancaibangLay_paimingLab1');
    ui.rankLab.text = showMyRank(this.board?.rank ?? -1, race.static.childType);
    ui.valueLabTitle.text = `${race.static.conditionalText1 ?? ''}：`;
    ui.valueLab.text = ownValueText(race);
    ui.tipLab.active = isUnions;
    // A race that leaves the tables takes none of what is shown away.
    for (const [index, tier] of this.tiers.entries()) this.showTier(index, tier);
    this.updateBtnStateInfo();
  }

  /** Once a second. */
  loopUpdate(): void {
    if (!this.isSeason) awaitDecision(this.race);
    this.updateBtnStateInfo();
  }

  private updateBtnStateInfo(): void {
    const { ui, race } = this;
    const why = whyNoPrize(race);
    const text = race.list?.[0]?.isGetReward ? 'weekcard_yilingquLab' : 'TZ_rencaijinxiuLay_lingquBut_Lab';
    bindUnder(ui.getBut.node, 'lab', Label).text = reg.lang.get(text);
    bindUnder(ui.getBut.node, 'redSpr', Node).active = !why;
    enableButton(ui.getBut, !why, why);
  }

  private updateState(): void {
    if (!this.isSeason) fetchBoard(this.race);
    this.updateUiInfo();
  }

  private get isSeason(): boolean {
    return SEASONS.includes(this.race.activityId);
  }

  private get isUnions(): boolean {
    return this.race.static.childType === UNION_BOARD;
  }

  private get board() {
    return reg.userMgr.rankList[this.race.activityId];
  }

  private get tiers(): Tier[] {
    const season = SEASONS.indexOf(this.race.activityId);
    if (season >= 0) return seasonTiers(reg.userMgr, reg.time.getServerTime() - season * 7 * DAY);
    return tiersOfRace(this.race);
  }

  private showTier(index: number, tier: Tier): void {
    const row = index ? this.rowOf(index) : this.ui.firstTier;
    row.active = true;
    bindUnder(row, 'paimingLab', Label).text = tierTitle(tier);
    bindUnder(row, 'goodLay', PrizeSlots).show(tier.reward);
    if (!index) this.showCup(bindUnder(row, 'jueshiSpr', Node));
  }

  private rowOf(index: number): Node {
    const { nextTier } = this.ui;
    const [name, list] = [`rewardNode${index}`, nextTier.parent!];
    const known = list.child(name);
    if (known) return known;
    const row = engine.instantiate(nextTier);
    row.name = name;
    list.add(row);
    return row;
  }

  private showCup(cup: Node): void {
    const hall = hallOf(conditionsOf(this.race));
    cup.active = hall !== undefined;
    if (!hall) return;
    ResMgr.loadSpf(`myGui/famous/mrt_trophy_00${hall}`, bindUnder(cup, 'trophySpr', Sprite));
    ResMgr.loadSpf(`myGui/famous/mrt_title_00${hall}`, bindUnder(cup, 'titleSpr', Sprite));
  }

  private claim(): void {
    claimPlace(this.race, this.ui.getBut.node, () => {
      if (this.valid) this.updateBtnStateInfo();
      reg.ui.activityTimeLimitRank?.updateState();
    });
  }
}
