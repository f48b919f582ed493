import { type Component, type ComponentClass, Node } from '../engine';

type Wanted = Record<string, ComponentClass | typeof Node>;
type Bound<W extends Wanted> = { readonly [K in keyof W]: InstanceType<W[K]> };

/** Nodes that a screen looked for and did not find, as "Screen: node"; the gallery lists them. */
export const missing = new Set<string>();

/**
 * The nodes of a screen by their names, each looked up when it is first used:
 *
 *     private readonly ui = bind(this, { levelLab: Label, upgradeBut: Button, panel: Node });
 *
 * A name is searched everywhere under the screen. A missing node is reported once and replaced by a loose one, so that
 * the rest of the screen works.
 */
export function bind<W extends Wanted>(screen: Component, wanted: W): Bound<W> {
  // Without a prototype it has no shape that it shares with others: that would hold on to the screen through its getters.
  const bound = Object.create(null);
  for (const [name, type] of Object.entries(wanted)) {
    Object.defineProperty(bound, name, {
      configurable: true,
      enumerable: true,
      get() {
        const value = look(screen.node, screen.constructor.name, name, type);
        Object.defineProperty(bound, name, { value });
        return value;
      },
    });
  }
  return bound as Bound<W>;
}

/** The same for one node of a tree without a screen of its own, such as a row or a tip. */
export function bindUnder<T extends ComponentClass | typeof Node>(root: Node, name: string, type: T): InstanceType<T> {
  return look(root, root.name, name, type) as InstanceType<T>;
}

/** The same for a node that is at hand. */
export function componentOf<T extends Component>(node: Node, type: ComponentClass<T>, owner = node.name): T {
  return node.get(type) ?? report(owner, `${node.name} as ${type.name}`).addComponent(type);
}

function look(root: Node, owner: string, name: string, type: ComponentClass | typeof Node): Node | Component {
  const node = findUnder(root, name) ?? report(owner, name);
  return type === Node ? node : componentOf(node, type as ComponentClass, owner);
}

/** The nearest node of that name, layer by layer; null where a layout does without it. */
export function findUnder(root: Node, name: string): Node | null {
  let layer: readonly Node[] = [root];
  while (layer.length) {
    const found = layer.find(node => node.name === name);
    if (found) return found;
    layer = layer.flatMap(node => node.children);
  }
  return null;
}

function report(owner: string, what: string): Node {
  const name = `${owner}: ${what}`;
  if (!missing.has(name)) console.warn(`node not found: ${name}`);
  missing.add(name);
  return new Node(what);
}
