import { reg } from '../../core/registry';
import { Component } from '../../engine';

type Entries = Record<string, Component | undefined>;

/** A panel within the hub. Others reach it by its `key` while it is shown, and only then. */
export abstract class HubPanel extends Component {
  override onEnable(): void {
    (reg.ui as Entries)[this.key] = this;
  }

  override onDisable(): void {
    const entries = reg.ui as Entries;
    if (entries[this.key] === this) delete entries[this.key];
  }

  private get key(): string {
    return (this.constructor as unknown as { key: string }).key;
  }
}
