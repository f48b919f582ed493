import { Component } from '../component';

/** A text field; while it has the focus a real input of the page lies over the canvas. Emits "changed" and "done". */
export class EditBox extends Component {
  text = '';
  placeholder = '';
  lines: 'single' | 'several' = 'single';
  /** 0: no limit. */
  maxLength = 0;
  fontSize = 26;
  isPassword = false;
}
