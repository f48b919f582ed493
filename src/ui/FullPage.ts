import { Component } from '../engine';
import { setBaseLayShowSwitch } from './common/layers';

/** Screens that cover the whole town. */
const open = new Set<FullPage>();

/** Part of a screen that covers the town: the town rests beneath it, and comes back when the last of them has gone. */
export class FullPage extends Component {
  override onLoad(): void {
    if (!open.size) setBaseLayShowSwitch(false);
    open.add(this);
  }

  override onDestroy(): void {
    open.delete(this);
    if (!open.size) setBaseLayShowSwitch(true);
  }
}
