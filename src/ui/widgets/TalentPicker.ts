import { reg } from '../../core/registry';
import { Component, Node } from '../../engine';
import type { TalentEntry } from '../../player/talents';
import { bind } from '../bind';
import { onTap, spareFingerOnTop } from '../common/taps';
import { ScrollViewEx } from '../ScrollViewEx';
import { fillList } from './fillList';
import { Tabs } from './Tabs';

/** What a screen that fills seats with talents decides for itself. */
export interface Picking {
  /** Talent ids by seat. The list is changed in place while the player chooses; emptying it begins a new one. */
  chosen: number[];
  maxSelect: number;
  /** The player reads it when all seats are taken. */
  full: string;
  /** Who stands under a tab, in the order in which they are shown. */
  roster(tab: number): TalentEntry[];
  /** Whether he may take a seat; whoever says no says why. */
  allows?(talent: TalentEntry): boolean;
  /** Cells and seats are used again, so these set every part of them. */
  showTalent(cell: Node, talent: TalentEntry, isChosen: boolean): void;
  showSeat(seat: Node, talent: TalentEntry | undefined, number: number): void;
  /** Totals and prices of the new choice. */
  changed?(chosen: number[]): void;
}

/**
 * Part of a screen that seats talents: tabs over the roster ("tabs", "talents"), the children of "seats" above it, and
 * "xiazhenBut", which sends everybody away. A tap on a talent seats him or sends him back.
 */
export class TalentPicker extends Component {
  private picking!: Picking;
  private list: TalentEntry[] = [];
  private readonly cells = new Map<Node, TalentEntry>();
  private readonly ui = bind(this, { tabs: Tabs, seats: Node, talents: ScrollViewEx, xiazhenBut: Node });

  get chosen(): number[] {
    return this.picking.chosen;
  }

  /** From the load step of the screen. */
  open(picking: Picking): void {
    this.picking = picking;
    const { ui } = this;
    ui.tabs.onChange = () => {
      this.rebuild();
      ui.talents.scrollToTop();
    };
    onTap(ui.xiazhenBut, () => this.clear());
    fillList(ui.talents, {
      columns: 3,
      records: () => this.list,
      fill: (cell, talent) => {
        this.cells.set(cell, talent);
        this.picking.showTalent(cell, talent, this.chosen.includes(talent.talentId));
      },
      tap: talent => this.cellTouch(talent),
    });
    this.rebuild();
  }

  /** After the talents themselves have changed. */
  rebuild(): void {
    this.list = this.picking.roster(this.ui.tabs.chosen);
    this.draw();
  }

  draw(): void {
    const { picking, chosen } = this;
    const { talentList } = reg.userMgr;
    for (const [index, seat] of this.ui.seats.children.entries()) {
      picking.showSeat(seat, talentList[chosen[index] ?? 0], index + 1);
      onTap(seat, index < chosen.length ? () => this.free(index) : null);
    }
    picking.changed?.(chosen);
    this.ui.talents.reloadData();
  }

  /** For what changes by itself, such as the time until somebody has rested. */
  eachCell(show: (cell: Node, talent: TalentEntry) => void): void {
    for (const [cell, talent] of this.cells) if (cell.active) show(cell, talent);
  }

  private cellTouch(talent: TalentEntry): void {
    const { picking, chosen } = this;
    if (picking.allows?.(talent) === false) return;
    const seat = chosen.indexOf(talent.talentId);
    if (seat >= 0) chosen.splice(seat, 1);
    else if (chosen.length < picking.maxSelect) chosen.push(talent.talentId);
    else {
      reg.commonUi.createShowTipInfo(picking.full);
      return;
    }
    this.draw();
  }

  private free(seat: number): void {
    this.chosen.splice(seat, 1);
    this.draw();
    // The next one has moved up.
    spareFingerOnTop();
  }

  private clear(): void {
    this.picking.chosen = [];
    this.draw();
  }
}
