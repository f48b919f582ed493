/*
 * Announces an opened system and hands over to its guide when the screen goes. setData has to come
 * before onLoad, which looks up the row, fills in icon and name and hides the title; start then
 * uncovers it from the positions that onLoad left. A tap leads to close, which destroys the node,
 * and onDestroy starts the guide.
 */
import { reg } from '../core/registry';
import type { SystemOpen } from '../data/rows';
import { Component, fadeTo, Label, moveTo, Node, parallel, Sprite } from '../engine';
import { bind } from '../ui/bind';
import type { Told } from '../ui/common/setups';
import { onTap } from '../ui/common/taps';
import { ResMgr } from '../ui/ResMgr';

declare module '../core/registry' {
  interface Screens {
    newSystemOpenLay: NewSystemOpenLay;
  }
}

/** Seconds for which it can't be closed by a tap that was meant for something else. */
const READING = 2;
/**
 * Shared by the cover and the title: with two different times the title would drift while it is
 * uncovered.
 */
const UNCOVERING = 0.5;

/** A system opens: its icon in the light, the news, and then the guide that shows it. */
export class NewSystemOpenLay extends Component implements Told<'NewSystemOpenLay'> {
  static readonly key = 'newSystemOpenLay';
  private systemId = 0;
  private startTime = 0;
  private readonly ui = bind(this, {
    tubiaoSpr: Sprite,
    guangSpr: Node,
    mask: Node,
    xingongnengSpr: Node,
    nameLab: Label,
    tipLab: Node,
    click: Node,
  });

  setData(systemId: number): void {
    this.systemId = systemId;
  }

  override onLoad(): void {
    const { ui } = this;
    this.startTime = reg.time.getServerTime();
    ResMgr.loadSpf(`myGui/home/${this.systemData?.icon}`, ui.tubiaoSpr);
    ui.nameLab.text = this.systemData?.name ?? '';
    reg.action.setNodeRotation(ui.guangSpr);
    reg.audioMgr.playSFX(reg.audioMgr.SOUND_PATH_THUMBS_UP);
    onTap(ui.click, () => this.close());
    // The hint appears when close begins to accept taps.
    this.scheduleOnce(() => {
      ui.tipLab.active = true;
    }, READING);
    this.coverTitle();
  }

  /** The title seems to stand still while its cover moves away. */
  override start(): void {
    const { mask, xingongnengSpr } = this.ui;
    const { width } = mask;
    mask.run(moveTo(UNCOVERING, { x: mask.x + width, y: mask.y }));
    xingongnengSpr.run(
      parallel(moveTo(UNCOVERING, { x: xingongnengSpr.x - width, y: xingongnengSpr.y }), fadeTo(0.8, 255)),
    );
  }

  /**
   * The guide hangs on the end of the node, not on the tap. Without a guideId nothing follows;
   * without a town the guide still starts, but nobody is led home and no button is updated.
   */
  override onDestroy(): void {
    const { guideId } = this.systemData ?? {};
    if (!guideId) return;
    const town = reg.ui.main;
    town?.comeHome();
    reg.ngm.addNGDataById(guideId);
    town?.updateMainUiBut(town.getButIdBySystemId(this.systemId));
  }

  private get systemData(): SystemOpen | undefined {
    return reg.db.SystemOpenDB[this.systemId];
  }

  private coverTitle(): void {
    const { mask, xingongnengSpr } = this.ui;
    // With the prefab's numbers the mask goes from 204 to -204 and the title inside it from -204
    // to 204: their sum stays 0, so the title keeps its place on the ribbon.
    mask.x -= mask.width;
    xingongnengSpr.x += mask.width;
    xingongnengSpr.opacity = 0;
  }

  private close(): void {
    if (reg.time.getServerTime() - this.startTime < READING) return;
    reg.userMgr.dropOpening(this.systemId);
    this.node.destroy();
  }
}
