/*
 * Runs the screen of one building and decides which of its faces is in view. The building must be
 * set before loading; after that, new records for it arrive through the same method and cause a
 * redraw. Loading creates one set of staff orders, which the upgrade card and the staff card
 * share, so both reckon with the same hires. A timer sends these orders, and so does closing the
 * screen. Each redraw ends by choosing the page and filling only the parts on show.
 */
import { sysRule } from '../core/enums/home';
import { reg } from '../core/registry';
import { Button, Component, Label, Node, Sprite } from '../engine';
import type { buildingTemp } from '../net/records';
import { levelRow } from '../player/tables';
import { bind } from '../ui/bind';
import type { Told } from '../ui/common/setups';
import { onTap } from '../ui/common/taps';
import { speedText } from '../ui/features/speed';
import { ResMgr } from '../ui/ResMgr';
import { Tabs } from '../ui/widgets/Tabs';
import { DispatchPage } from './DispatchPage';
import { LockedFace } from './LockedFace';
import { LooksPanel } from './LooksPanel';
import { StaffCard } from './StaffCard';
import { loopSendMsgTime, StaffOrders } from './StaffOrders';
import { UpgradeCard } from './UpgradeCard';

/**
 * Adds the screen to the registry's type, so that reg.ui.buildingLay is known under this class.
 */
declare module '../core/registry' {
  interface Screens {
    buildingLay: BuildingLay;
  }
}

/**
 * Positions of the tabs, in the order in which the layout lists their texts.
 */
const [BASE_PAGE, DISPATCH_PAGE] = [0, 1];

/** One building: what it takes to put it up, and from then on its level, its staff and its talents. */
export class BuildingLay extends Component implements Told<'BuildingLay'> {
  static readonly key = 'buildingLay';
  private building!: buildingTemp;
  private orders!: StaffOrders;
  private readonly ui = bind(this, {
    helpBut: Button,
    titleLab: Label,
    levelLab: Label,
    buildSpr: Sprite,
    looksBut: Button,
    looksPanel: LooksPanel,
    detailBut: Button,
    speedLab: Label,
    lockedFace: LockedFace,
    tabs: Tabs,
    upgradeCard: UpgradeCard,
    topLevelCard: Node,
    descriptionLab: Label,
    staffCard: StaffCard,
    dispatchPage: DispatchPage,
  });

  /** From the opener, and from the player state for every building that changes. */
  setBuildData(building: buildingTemp): void {
    // Records of other buildings are passed over. On the first call there is no building yet, so
    // whatever the opener brings is taken.
    if (this.building && this.building.buildingId !== building.buildingId) return;
    this.building = building;
    // Before loading there are no orders to show; onLoad draws the screen itself once it has made
    // them.
    if (this.loaded) this.updateUiShow();
  }

  override onLoad(): void {
    const { ui } = this;
    const { buildingId } = this.building;
    // An answer may arrive after the screen is gone, not least to the orders sent on destroy, so
    // nothing is drawn unless the component is still valid.
    this.orders = new StaffOrders(buildingId, isHired => this.valid && this.updateStaff(isHired));
    this.schedule(() => this.orders.sendStaffMsg(), loopSendMsgTime);
    onTap(ui.helpBut.node, () => reg.commonUi.createRuleLay(sysRule.BUILDING_RULE));
    // The id can be kept from loading time because setBuildData never lets it change. The record
    // can be replaced, which is why the next line reads it at the moment of the tap.
    onTap(ui.looksBut.node, () => ui.looksPanel.open(buildingId));
    onTap(ui.detailBut.node, () => reg.commonUi.createBuildingDetailLay(this.building));
    ui.tabs.onChange = () => this.showPage();
    ui.staffCard.onHired = () => {
      reg.action.setNodeToUpAction(ui.buildSpr.node);
      // A hire counts towards what the next level asks for, so the upgrade card is refreshed at
      // once and not only when the server answers.
      ui.upgradeCard.show(this.building, this.orders);
    };
    this.updateUiShow();
  }

  /**
   * The timer stops with the screen; orders gathered since it last ran would otherwise stay
   * behind.
   */
  override onDestroy(): void {
    this.orders.sendStaffMsg();
  }

  /** Gold comes in all the time, and with it what the player can afford. */
  loopUpdate(): void {
    this.updateUiShow();
  }

  updateUiShow(): void {
    const { ui, building } = this;
    const { buildingId, level } = building;
    const { name, description } = reg.db.BuildBaseDB[buildingId]!;
    ui.titleLab.text = name;
    ui.descriptionLab.text = description;
    ui.levelLab.text = reg.lang.get('JZ_level', level);
    ui.speedLab.text = speedText(reg.userMgr.getSingleBuildGoldSpeed(buildingId));
    ResMgr.loadSpf(`myGui/build1/${levelRow(buildingId, level)?.pic}`, ui.buildSpr);
    ui.tabs.showRed(DISPATCH_PAGE, reg.userMgr.getBuildIsCanEmpoyTalent(buildingId));
    this.showPage();
  }

  /** The empty plot, or the page that the player has chosen. Only what is in view is kept up to date. */
  private showPage(): void {
    const { ui, building, orders } = this;
    // A staff of 0 means an empty plot, whatever the level says. With 420 staff at level 12 and
    // the first tab chosen, the upgrade and staff cards show; from the highest level on, the top
    // level card takes the upgrade card's place.
    const isBuilt = building.staffCount > 0;
    const isBase = isBuilt && ui.tabs.chosen === BASE_PAGE;
    const isTop = building.level >= reg.userMgr.buildMaxLevel;
    ui.lockedFace.node.active = !isBuilt;
    ui.tabs.node.active = isBuilt;
    ui.upgradeCard.node.active = isBase && !isTop;
    ui.topLevelCard.active = isBase && isTop;
    ui.staffCard.node.active = isBase;
    ui.dispatchPage.node.active = isBuilt && !isBase;
    if (isBase) {
      ui.upgradeCard.show(building, orders);
      ui.staffCard.show(orders);
    } else if (isBuilt) ui.dispatchPage.show(building);
    else ui.lockedFace.show(building);
  }

  /**
   * Redraws after a refusal as well, so the figures follow the orders either way; only a
   * successful hire makes the card pulse.
   */
  private updateStaff(isHired: boolean): void {
    this.updateUiShow();
    if (isHired) this.ui.staffCard.pulse();
  }
}
