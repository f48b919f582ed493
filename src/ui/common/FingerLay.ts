import { Component, forever, moveTo, Node, quartIn, quartOut, sequence } from '../../engine';
import { bind } from '../bind';
import { getGameWinSize } from './fit';

const REST = { x: 0, y: 0 };
const LIFTED = { x: 16, y: -22 };
/** How far the lifted hand reaches to the right, and how far down. */
const REACH = 190;
/** Turned so far it lies almost flat. */
const FLAT = 55;

/**
 * A hand that taps again and again. At the right edge it comes from the left, and at the lower one from the side, so
 * that it is never cut off.
 */
export class FingerLay extends Component {
  private readonly ui = bind(this, { hand: Node });

  override onLoad(): void {
    const { hand } = this.ui;
    Object.assign(hand, LIFTED);
    hand.run(forever(sequence(moveTo(0.35, REST).ease(quartIn), moveTo(0.65, LIFTED).ease(quartOut))));
  }

  override update(): void {
    const { node } = this;
    const { x, y } = node.worldPosition;
    node.scaleX = x > getGameWinSize().width - REACH ? -1 : 1;
    node.rotation = y < REACH ? -FLAT * node.scaleX : 0;
  }
}
