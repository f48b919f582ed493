import { Component } from '../component';
import { host } from '../host';
import type { TouchEvt } from '../touch';
import { watch } from '../watch';

/**
 * A text field; while it has the focus a real input of the page lies over the canvas. Emits "changed", "done" and "entered".
 * Its text is drawn by the renderer, the placeholder in its place while it is empty.
 */
export class EditBox extends Component {
  declare text: string;
  declare placeholder: string;
  declare lines: 'single' | 'several';
  /** 0: no limit. */
  declare maxLength: number;
  declare fontSize: number;
  /** Set while the page's own input shows the text instead. */
  declare focused: boolean;
  private static typed: EditBox | null = null;

  /** Ends what is being typed, wherever that is: the page's input lies over all that opens. False if nobody types. */
  static leave(): boolean {
    const box = EditBox.typed;
    box?.finish();
    return box !== null;
  }

  /** What the player has typed so far. */
  type(text: string): void {
    this.text = this.maxLength ? [...text].slice(0, this.maxLength).join('') : text;
    this.node.emit('changed', this);
  }

  /** Another text than the player's, also while he types. */
  write(text: string): void {
    const { focused } = this;
    this.finish();
    this.text = text;
    if (focused) this.focus();
  }

  /** The input has lost the focus, or the player has pressed enter. */
  finish(): void {
    if (!this.focused) return;
    this.focused = false;
    EditBox.typed = null;
    host.input?.close(this);
    this.node.emit('done', this);
  }

  /** Whoever presses enter has written what he wants, and goes on with it. */
  enter(): void {
    this.finish();
    this.node.emit('entered', this);
  }

  /** After enter the next line can be written. On a phone the player sees first what has become of the last one. */
  typeOn(): void {
    if (host.input?.hasKeys) this.focus();
  }

  override onTouch(event: TouchEvt): void {
    event.stopPropagation();
    if (event.type === 'touchend') this.focus();
  }

  private focus(): void {
    if (this.focused || !host.input) return;
    // Not every browser tells that the former field has lost the focus.
    EditBox.leave();
    this.focused = true;
    host.input.open(this);
    EditBox.typed = this;
  }

  override onDisable(): void {
    this.finish();
  }
}

watch(EditBox, { text: '', placeholder: '', lines: 'single', maxLength: 0, fontSize: 26, focused: false }, box =>
  box.node.redraw(),
);
