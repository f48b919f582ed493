import { Component } from '../component';

/**
 * A text field; while it has the focus a real input of the page lies over the canvas. Emits "changed" and "done".
 * Its text is drawn by the renderer, the placeholder in its place while it is empty.
 */
export class EditBox extends Component {
  text = '';
  placeholder = '';
  lines: 'single' | 'several' = 'single';
  /** 0: no limit. */
  maxLength = 0;
  fontSize = 26;
  isPassword = false;
  /** Set while the page's own input shows the text instead. */
  focused = false;

  /** What the player has typed so far. */
  type(_text: string): void {}

  /** The input has lost the focus, or the player has pressed enter. */
  finish(): void {}
}
