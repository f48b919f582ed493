/*
 * Shows what a building gained by its latest level, by comparing that level with the one below.
 * The building must be handed over with its new level already in it, and before loading, because
 * everything is filled in once at that point. Pictures and factors come from the level table,
 * speeds from the player state's own calculation.
 */
import { reg } from '../core/registry';
import { Button, Component, Label, Sprite } from '../engine';
import type { buildingTemp } from '../net/records';
import { levelRow } from '../player/tables';
import { bind } from '../ui/bind';
import type { Told } from '../ui/common/setups';
import { onTap } from '../ui/common/taps';
import { ResMgr } from '../ui/ResMgr';
import { heldAndNeeded } from '../ui/widgets/prices';

declare module '../core/registry' {
  interface Screens {
    buildUpdateLay: BuildUpdateLay;
  }
}

/**
 * The longest side a building's picture may have before it is scaled down.
 */
const BOX = 400;

/** What the new level of a building has brought. */
export class BuildUpdateLay extends Component implements Told<'BuildUpdateLay'> {
  static readonly key = 'buildUpdateLay';
  private building!: buildingTemp;
  private readonly ui = bind(this, {
    oldSpr: Sprite,
    newSpr: Sprite,
    oldLevelLab: Label,
    newLevelLab: Label,
    oldFactorLab: Label,
    newFactorLab: Label,
    oldSpeedLab: Label,
    newSpeedLab: Label,
    confirmBut: Button,
  });

  setData(building: buildingTemp): void {
    this.building = building;
  }

  override onLoad(): void {
    const { ui } = this;
    const { audioMgr } = reg;
    const { level } = this.building;
    audioMgr.playSFX(audioMgr.SOUND_PATH_BUILD_UP);
    onTap(ui.confirmBut.node, () => this.node.destroy());
    this.show(level - 1, ui.oldSpr, ui.oldLevelLab, ui.oldFactorLab);
    this.show(level, ui.newSpr, ui.newLevelLab, ui.newFactorLab);
    // The last levels add a twentieth: "1.1亿" before and after would look like nothing.
    [ui.oldSpeedLab.text, ui.newSpeedLab.text] = heldAndNeeded(this.speedAt(level - 1), this.speedAt(level));
  }

  /** With the staff and talents of today, so that only the level makes the difference. */
  private speedAt(level: number): string {
    return reg.userMgr.getSingleBuildGoldSpeed(this.building.buildingId, level);
  }

  /**
   * Fills one side of the comparison. Where the table has no row for the level, that side keeps
   * what the layout gave it.
   */
  private show(level: number, picture: Sprite, levelLab: Label, factorLab: Label): void {
    const { buildingId } = this.building;
    const row = levelRow(buildingId, level);
    if (!row) return;
    levelLab.text = `LV${level}`;
    factorLab.text = reg.lang.get('JZ_gold_double', row.productionAddition);
    // The size is known only once the picture has loaded, hence the callback. 800 by 600 is scaled
    // by 0.5, while 300 by 200 stays at 1, as small pictures are never enlarged.
    ResMgr.loadSpf(`myGui/build/${row.pic}`, picture, ({ width, height }) => {
      picture.node.scale = Math.min(1, BOX / Math.max(width, height));
    });
  }
}
