import { BASE, layerIsShow, setBaseLayShowSwitch } from '../common/layers';
import { spareFingerOnTop } from '../common/taps';
import { Curtains } from './Curtains';

/** Pages in sight that cover the whole town. */
const open = new Set<FullPage>();

/**
 * Part of a screen that covers the town: the town rests beneath it, and comes back when the last of them is gone or
 * hidden, as during a visit. A page beneath it doesn't rest, so it takes all taps.
 */
export class FullPage extends Curtains {
  /** Comes and goes without a tap, again and again: whoever wants to call that off must find the button free. */
  isPassing = false;

  override onEnable(): void {
    // Where there is no town, the page itself would be all that could rest.
    if (!open.size && layerIsShow(BASE)) setBaseLayShowSwitch(false);
    open.add(this);
    if (!this.isPassing) spareFingerOnTop();
  }

  override onDisable(): void {
    open.delete(this);
    if (!open.size) setBaseLayShowSwitch(true);
    if (!this.isPassing) spareFingerOnTop();
  }

  override onTouch(): void {}
}
