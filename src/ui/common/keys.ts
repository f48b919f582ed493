import { reg, type Screens } from '../../core/registry';
import { Component, type Node } from '../../engine';

/** Keys hold a screen's node while it opens, then its component. */
type Entries = Partial<Record<string, Node | Component>>;

export const isTaken = (key: string | null): boolean => key !== null && (reg.ui as Entries)[key]?.valid === true;

/** A visit hides the screens from which it began. Until it ends they would keep others like them from opening. */
export function dropHidden(key: string | null): void {
  const entry = (reg.ui as Entries)[key ?? ''];
  const node = entry instanceof Component ? entry.node : entry;
  if (node?._lastActive) node.destroy();
}

export function takeKey(key: string, node: Node): void {
  (reg.ui as Entries)[key] = node;
}

/** A screen that others reach says so in its class: `static readonly key = 'buildingLay'`. */
const keyOf = (component: Component) => (component.constructor as { key?: keyof Screens }).key;

/** Frees the keys under which a screen stands: that of its opener and its own. */
export function freeKeys(node: Node): void {
  freeKeysOf(entry => entry === node || (entry instanceof Component && entry.node === node));
}

function freeKeysOf(isGone: (entry: Node | Component | undefined) => boolean): void {
  const entries = reg.ui as Entries;
  for (const [key, entry] of Object.entries(entries)) if (isGone(entry)) delete entries[key];
}

/** Belongs to every screen: it stands in `reg.ui` from its load step on, and its keys are free once it has closed. */
export class KeyHolder extends Component {
  override onLoad(): void {
    for (const component of this.node.components) {
      const key = keyOf(component);
      if (key) (reg.ui as Entries)[key] = component;
    }
  }

  override onDestroy(): void {
    freeKeys(this.node);
  }
}

/** A panel within a screen. Others reach it by its key while it is shown, and only then. */
export abstract class ShownPanel extends Component {
  override onEnable(): void {
    const key = keyOf(this);
    if (key) (reg.ui as Entries)[key] = this;
  }

  override onDisable(): void {
    freeKeysOf(entry => entry === this);
  }
}

export function holdKeys(node: Node): void {
  if (!node.get(KeyHolder)) node.addComponent(KeyHolder);
}
