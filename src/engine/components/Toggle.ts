import { Component } from '../component';
import type { Node } from '../node';
import type { Wire } from './Button';

/** Switches with each tap and emits "toggle"; setting `checked` in code is silent. */
export class Toggle extends Component {
  checked = false;
  interactable = true;
  /** Shown only while checked. */
  mark: Node | null = null;
  changes: Wire[] = [];
}
