import { mainButType as B } from '../../../core/enums/home';
import { faults } from '../../../core/guard';
import { reg } from '../../../core/registry';
import { Component, Label, Node, Sprite } from '../../../engine';
import { num } from '../../../player/values';
import { bind, bindUnder } from '../../../ui/bind';
import { ResMgr } from '../../../ui/ResMgr';
import { shownTown } from '../../shownTown';
import { showRed } from '../showRed';
import { FoldingButtons } from './FoldingButtons';
import { nodeAt, PLACES } from './places';
import { RED } from './redPoints';
import type { Rule } from './rule';
import { systemIds } from './systems';
import { nextTier, SHOWN } from './visibility';

/** Many rules walk long lists, so each frame looks at a few buttons only. */
const PER_FRAME = 2;

function setPicture(button: Node, name: string | null): void {
  if (name) ResMgr.loadSpf(`myGui/home/${name}`, bindUnder(button, 'spr', Sprite));
}

/** In another town nothing waits for the player. */
const isNeighbours = (type: number) => !shownTown.isShowSelf && PLACES[type]!.startsWith('mansionLay/');

/** Which buttons of the town are there, and which of them carry a red point. */
export class ButtonStates extends Component {
  private mainButList: Record<number, Node> = {};
  private mainButs: number[] = [];
  private butRedIndex = 0;
  private readonly failed = new Set<Rule>();
  private centerBtn!: Node;
  private drawer!: Node;
  private readonly ui = bind(this, {
    myRightTopLay: FoldingButtons,
    rightActiveBut: Node,
    festivalActBut: Node,
    openSevenBut2: Node,
    identityBut: Node,
    identityEff: Node,
  });

  /** Puts every button into its place at once. */
  showMainUiButsState(): void {
    const scene = reg.commonUi.getRunningCanvas()!;
    this.mainButList = Object.fromEntries(Object.entries(PLACES).map(([type, place]) => [type, nodeAt(scene, place)]));
    this.mainButs = Object.keys(PLACES).map(Number);
    this.centerBtn = nodeAt(scene, 'centerBtn');
    this.drawer = nodeAt(scene, 'leftTopLay2/holder');
    this.updateAllButs();
  }

  updateAllButs(): void {
    for (const type of this.mainButs) this.updateMainUiBut(type);
  }

  /** In each frame, whatever the player looks at: the tabs are always in view. */
  updateFrameRedUpdate(): void {
    if (this.butRedIndex >= this.mainButs.length) this.butRedIndex = 0;
    for (const type of this.mainButs.slice(this.butRedIndex, this.butRedIndex + PER_FRAME)) {
      this.updateMainUiBut(type);
      this.updateRedPoint(type);
    }
    this.butRedIndex += PER_FRAME;
  }

  isShowBut(type: number): boolean {
    return this.follow(SHOWN[type]);
  }

  private hasRedPoint(type: number): boolean {
    return this.follow(RED[type]) && !isNeighbours(type);
  }

  updateMainUiBut(type: number): void {
    const button = this.mainButList[type];
    if (!button) return;
    button.active = this.isShowBut(type);
    if (!button.active) return;
    // Once there has been something to fold away, the toggle stays.
    if (button.parent === this.ui.myRightTopLay.node) this.ui.rightActiveBut.active = true;
    if (type === B.CHARGE_REWARD) setPicture(button, nextTier(reg.userMgr));
  }

  updateRedPoint(type: number): void {
    const button = this.mainButList[type];
    if (!button) return;
    const isRed = this.hasRedPoint(type);
    showRed(button, isRed);
    if (type === B.IDENTITY) this.ui.identityEff.active = isRed;
    this.updateSwitchButRed(button);
  }

  /** The toggle of its group says it for a button that is out of sight. */
  private updateSwitchButRed(button: Node): void {
    const { myRightTopLay } = this.ui;
    if (button.parent === myRightTopLay.node) myRightTopLay.showRed(this.isSomeRed(button.parent));
    if (button.parent === this.drawer) showRed(this.centerBtn, this.isSomeRed(button.parent));
  }

  getButIdBySystemId(systemId: number): number {
    return num(Object.keys(systemIds).find(type => systemIds[Number(type)] === systemId));
  }

  /** Each festival brings its own picture. */
  updateFestivalMenu(): void {
    const festival = reg.db.FestivalDB[reg.userMgr.festivalTypeId];
    if (festival) setPicture(this.ui.festivalActBut, festival.menuIcon);
  }

  /** A gift until the first reward of the opening event is taken. */
  updateSevenMenu(): void {
    const [first] = reg.db.sevenActivityIntegal;
    const isTaken = reg.userMgr.isSevenGetReward(num(first));
    setPicture(this.ui.openSevenBut2, isTaken ? 'home_btn_39' : 'home_btn_40');
  }

  showIdentityTipInfo(): void {
    const { identityBut } = this.ui;
    const row = reg.db.StatusDB[reg.userMgr.identityId];
    identityBut.active = row !== undefined;
    if (!row) return;
    const label = bindUnder(identityBut, 'Lab', Label);
    const place = reg.userMgr.getPlayerIdentityName(row, 1);
    label.text = [place, row.name].filter(Boolean).join('\n');
    reg.commonUi.updateIndetityLabColor(label.node);
    const shield = bindUnder(identityBut, 'shieldSpr', Node);
    reg.commonUi.updateIndetitySprByData(Number(row.ID), shield, shield.child('spr'));
  }

  private isSomeRed(group: Node): boolean {
    const buttons = Object.values(this.mainButList).filter(({ parent }) => parent === group);
    return buttons.some(button => button.active && reg.fun.isButShowRed(button));
  }

  /** A rule that fails is reported once and counts as a no. */
  private follow(rule?: Rule): boolean {
    try {
      return Boolean(rule?.(reg.userMgr));
    } catch (error) {
      if (!this.failed.has(rule!)) faults.handler(error);
      this.failed.add(rule!);
      return false;
    }
  }
}
