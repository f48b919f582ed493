/*
 * Sets the table rows of two union levels side by side and writes what differs as "old→new".
 * `setData` has to come before `onLoad`, because the levels are read only there; without it both
 * are 1.
 */
import { reg } from '../core/registry';
import { Component, Node } from '../engine';
import { findRow } from '../player/tables';
import { bind } from '../ui/bind';
import type { Told } from '../ui/common/setups';
import { onTap } from '../ui/common/taps';
import { write } from '../ui/write';
import { reduced } from './UnionShopLay';

/**
 * Declaration merging: the screen adds itself to the registry's `Screens` type from here, and the
 * registry needs no import of it.
 */
declare module '../core/registry' {
  interface Screens {
    unionUpdateLay: UnionUpdateLay;
  }
}

/** The union has grown, and what that changes for its members. */
export class UnionUpdateLay extends Component implements Told<'UnionUpdateLay'> {
  static readonly key = 'unionUpdateLay';
  private levels = { lastLv: 1, curLv: 1 };
  private readonly ui = bind(this, { deputyLay: Node, unlockLay: Node, quedingBut: Node });

  setData(levels: { lastLv: number; curLv: number }): void {
    this.levels = levels;
  }

  override onLoad(): void {
    const { deputyLay, unlockLay, quedingBut } = this.ui;
    const before = findRow(reg.db.Union, { Lv: this.levels.lastLv });
    const now = findRow(reg.db.Union, { Lv: this.levels.curLv });
    onTap(quedingBut, () => this.node.destroy());
    reg.audioMgr.playSFX(reg.audioMgr.SOUND_PATH_UPGRAD_SMALL);
    // Without both rows there is nothing to compare. The button is wired above this line, so the
    // popup can be closed even then.
    if (!before || !now) return;
    deputyLay.active = before.FuMengZhuCount !== now.FuMengZhuCount;
    // A `describes` of '0' counts as nothing unlocked, and its line is hidden instead of showing
    // the digit.
    unlockLay.active = now.describes !== '0';
    write(this.node, {
      levelLab: `${before.Lv}→${now.Lv}`,
      memberLab: `${before.MaxPeopleNum}→${now.MaxPeopleNum}`,
      deputyLab: `${before.FuMengZhuCount}→${now.FuMengZhuCount}`,
      eliteLab: `${before.JingYingCount}→${now.JingYingCount}`,
      discountLab: `${reduced(before.discount)}→${reduced(now.discount)}`,
      unlockLab: now.describes,
    });
  }
}
