import { reg } from '../../core/registry';
import { Component, type Node } from '../../engine';

/** Frees the keys under which a screen stands: that of its opener and its own. */
export function freeKeys(node: Node): void {
  const entries = reg.ui as Record<string, Node | Component | undefined>;
  for (const [key, entry] of Object.entries(entries)) {
    if (entry === node || (entry instanceof Component && entry.node === node)) delete entries[key];
  }
}

/** Belongs to every screen that is opened: its keys are free once it has closed. */
export class KeyHolder extends Component {
  override onDestroy(): void {
    freeKeys(this.node);
  }
}
