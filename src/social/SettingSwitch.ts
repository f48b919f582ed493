import { Component, Node, Sprite } from '../engine';
import { bind } from '../ui/bind';
import { onTap } from '../ui/common/taps';
import { ResMgr } from '../ui/ResMgr';

/** How far the knob stands from the middle. */
const SIDE = 38;

/** One of the player's settings, switched by a tap. */
export class SettingSwitch extends Component {
  private readonly ui = bind(this, { yinyueSpr: Node, track: Sprite, btn: Node });

  /** `toggle` changes the setting, `isOn` reads it. */
  show(isOn: () => boolean, toggle: () => void): void {
    const { yinyueSpr } = this.ui;
    onTap(yinyueSpr, () => {
      toggle();
      this.draw(isOn());
    });
    this.draw(isOn());
  }

  private draw(isOn: boolean): void {
    const { track, btn } = this.ui;
    ResMgr.loadSpf(`myGui/common/common_btn_0${isOn ? 3 : 4}`, track);
    btn.x = isOn ? SIDE : -SIDE;
  }
}
