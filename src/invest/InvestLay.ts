import { mainButType } from '../core/enums/home';
import { rankType } from '../core/enums/social';
import { investType } from '../core/enums/town';
import { reg } from '../core/registry';
import { Component, Label, Node } from '../engine';
import { wantsInvesting } from '../player/companies';
import type { Changed } from '../player/screens';
import { bind } from '../ui/bind';
import { showRedPoint } from '../ui/common/redPoints';
import { onTap } from '../ui/common/taps';
import { speedText } from '../ui/features/speed';
import { Tabs } from '../ui/widgets/Tabs';
import { InvestFace } from './InvestFace';

declare module '../core/registry' {
  interface Screens {
    invest: InvestLay;
  }
}

const { INVEST, COOPERATION } = investType;
const FACES = [INVEST, COOPERATION];
const MAIN_TABS = [mainButType.INVEST, mainButType.BUILDLIST];

/** Two main tabs lead here: companies to invest in, and what the finished ones gain together with others. */
export class InvestLay extends Component {
  static readonly key = 'invest';
  private state = INVEST;
  private readonly ui = bind(this, {
    tabs: Tabs,
    partnersLab: Label,
    totalLab: Label,
    investFace: InvestFace,
    cooperationFace: Node,
    studyBut: Node,
    rankBut: Node,
  });

  override onLoad(): void {
    const { ui } = this;
    ui.tabs.onChange = tab => {
      this.setState(FACES[tab]!);
      reg.ui.main?.markTab(MAIN_TABS[tab]!);
    };
    onTap(ui.studyBut, () => reg.commonUi.createTalentStudyLay());
    onTap(ui.rankBut, () => reg.commonUi.createRankByState(rankType.INVEST_DAY));
    // On a slow line the player has chosen his tab before the screen was there.
    this.setState(reg.ui.main?.shownTab === mainButType.BUILDLIST ? COOPERATION : INVEST);
  }

  override onEnable(): void {
    this.updateUiInfo();
  }

  /** Turns to one of the faces. */
  setState(face: number): void {
    if (!face) return;
    const { ui } = this;
    this.state = face;
    ui.investFace.stop();
    ui.tabs.chosen = FACES.indexOf(face);
    ui.investFace.node.active = face === INVEST;
    ui.cooperationFace.active = face === COOPERATION;
    this.updateUiInfo();
  }

  updateUiInfo(): void {
    if (this.state === INVEST) this.ui.investFace.updateUiBySelectIndex();
    this.updateCooperationSpeedUiInfo();
    this.updateRedPoint();
  }

  updateCooperationSpeedUiInfo(): void {
    const { cooperations, totalCooperationGoldSpeed } = reg.userMgr;
    this.ui.partnersLab.text = cooperations.length;
    this.ui.totalLab.text = speedText(totalCooperationGoldSpeed);
  }

  updateRedPoint(): void {
    const { userMgr } = reg;
    const { ui } = this;
    ui.tabs.showRed(FACES.indexOf(INVEST), wantsInvesting(userMgr));
    ui.tabs.showRed(FACES.indexOf(COOPERATION), userMgr.isHasNewCooperationRequest);
    showRedPoint(ui.studyBut, userMgr.isTalentRed());
  }

  updateItemUiInfo(): void {
    this.updateRedPoint();
  }

  updateAttriUiInfo(changed: Changed): void {
    if (changed.talentExp) this.ui.investFace.showExp();
    if (changed.lifelongCardEndTime || changed.lastGetLifelongCardTime) this.ui.investFace.renderTouchBtnArea();
  }

  /** Once a second, also while another tab is shown. Taps come back and trainings end without any news of it. */
  loopUpdate(): void {
    this.ui.investFace.showTaps();
    this.updateRedPoint();
  }
}
