import { Component } from '../component';
import type { Node } from '../node';

/** Calls a method of a component, with a text of the prefab's choice. */
export interface Wire {
  node: Node | null;
  component: string;
  method: string;
  custom?: string;
}

/** Emits "click" on its node when it is released inside. Without `interactable` it takes the touch and stays silent. */
export class Button extends Component {
  interactable = true;
  clicks: Wire[] = [];
}
