import { Component } from '../component';
import type { Node } from '../node';
import type { TouchEvt } from '../touch';

/** Switches with each tap and emits "toggle"; setting `checked` in code is silent. */
export class Toggle extends Component {
  interactable = true;
  private isChecked = false;
  private sign: Node | null = null;

  get checked(): boolean {
    return this.isChecked;
  }

  set checked(checked: boolean) {
    this.isChecked = checked;
    if (this.sign) this.sign.active = checked;
  }

  /** Shown only while checked. */
  get mark(): Node | null {
    return this.sign;
  }

  set mark(mark: Node | null) {
    this.sign = mark;
    this.checked = this.isChecked;
  }

  override onTouch(event: TouchEvt): void {
    event.stopPropagation();
    if (event.type !== 'touchend' || !this.interactable) return;
    this.checked = !this.checked;
    this.node.emit('toggle', this);
  }
}
