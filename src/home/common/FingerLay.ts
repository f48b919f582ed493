import { Component, forever, moveTo, Node, quartIn, quartOut, sequence } from '../../engine';
import { bind } from '../../ui/bind';

const REST = { x: 0, y: 0 };
const LIFTED = { x: 16, y: -22 };

/** A hand that taps again and again. */
export class FingerLay extends Component {
  private readonly ui = bind(this, { hand: Node });

  override onLoad(): void {
    const { hand } = this.ui;
    Object.assign(hand, LIFTED);
    hand.run(forever(sequence(moveTo(0.35, REST).ease(quartIn), moveTo(0.65, LIFTED).ease(quartOut))));
  }
}
