import { reg } from '../../core/registry';
import { Component, Label, Outline, type Vec2 } from '../../engine';
import { firstPrize } from '../../player/tables';
import { bind } from '../../ui/bind';
import { CompAction } from '../../ui/CompAction';
import { color } from '../../ui/kit';

/** The sign over the plot that can be built on next. It bobs, and tells the price. */
export class NextPlot extends Component {
  private price: string | number | null = null;
  private readonly ui = bind(this, { lab: Label });

  show(buildingId: number, place: Vec2 | undefined): void {
  }

  hide(): void {
    this.node.active = false;
  }
}
