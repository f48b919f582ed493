/*
 * Turns a prefab or a live node into a new tree without a parent. Both ways plant all nodes and
 * components first, noting each component in a list, and assign the components' settings
 * afterwards. A setting may point to a node anywhere in the tree, so that node must exist by then.
 */
import { Component } from './component';
import { report } from './errors';
import { Node } from './node';
import { At, type NodeSpec, type Part, type Prefab } from './prefab';

/** Makes an independent detached tree, from a description or as a copy of a live node. */
export function instantiate(source: Prefab | Node): Node {
  return source instanceof Node ? copy(source) : build(source);
}

type Settle = (value: unknown) => unknown;

function build({ path, spec }: Prefab): Node {
  const made: [Component, Part][] = [];
  const root = plant(spec, made);
  // A name from the prefab's props wins; otherwise the last part of the path serves, so
  // "scenes/one" gives "one".
  root.name ||= path.slice(path.lastIndexOf('/') + 1);
  for (const [component, part] of made) {
    assign(component, part.settings, value => {
      if (!(value instanceof At)) return value;
      // The search begins at the component's own node. When it finds nothing, the error is
      // reported and the rest of the tree is still built.
      const node = component.node.find(value.path);
      if (!node) report(new Error(`${root.name} has no node ${value.path}`));
      return node;
    });
  }
  return root;
}

function plant(spec: NodeSpec, made: [Component, Part][]): Node {
  const node = new Node('');
  assign(node, spec.props);
  for (const part of spec.parts) {
    const component = node.addComponent(part.type);
    component.madeFrom = part;
    made.push([component, part]);
  }
  for (const child of spec.children) node.add(plant(child, made));
  return node;
}

/** What is undefined keeps its initial value. */
function assign(target: object, values: object, resolve: Settle = value => value): void {
  for (const [key, value] of Object.entries(values)) {
    if (value !== undefined) Reflect.set(target, key, resolve(value));
  }
}

const PROPS = [
  'width',
  'height',
  'x',
  'y',
  'anchorX',
  'anchorY',
  'scaleX',
  'scaleY',
  'rotation',
  'opacity',
  'cascadeOpacity',
  'color',
  'zOrder',
  'active',
] as const;

function copy(source: Node): Node {
  const copies = new Map<Node, Node>();
  const made: [Component, Component][] = [];
  const root = plantCopy(source, copies, made);
  // A node inside the copied tree is replaced by its copy, one outside stays shared. Only the
  // value itself is looked at, not the members of a list.
  const resolve: Settle = value => (value instanceof Node ? (copies.get(value) ?? value) : value);
  for (const [from, to] of made) assign(to, settingsOf(from), resolve);
  // Pictures and texts have set sizes of their own meanwhile.
  for (const [from, to] of copies) to.resize(from.width, from.height);
  return root;
}

function plantCopy(source: Node, copies: Map<Node, Node>, made: [Component, Component][]): Node {
  const node = new Node(source.name);
  for (const prop of PROPS) Reflect.set(node, prop, source[prop]);
  copies.set(source, node);
  for (const from of source.components) {
    const to = node.addComponent(from.constructor as new () => Component);
    // Lets a copy be copied again, since settingsOf takes keys from here.
    to.madeFrom = from.madeFrom;
    to.enabled = from.enabled;
    made.push([from, to]);
  }
  for (const child of source.children) if (child.valid) node.add(plantCopy(child, copies, made));
  return node;
}

/** As they are now: what the prefab has set, and what has a setter of its own. */
function settingsOf(component: Component): Record<string, unknown> {
  const found = accessorsOf(Object.getPrototypeOf(component));
  // A plain field that the prefab does not set is not carried over and starts afresh in the copy.
  const keys = new Set([...Object.keys(component.madeFrom?.settings ?? {}), ...found]);
  return Object.fromEntries([...keys].map(key => [key, Reflect.get(component, key)]));
}

/** By the prototype of the components. Lists copy their cells by the dozen. */
const accessors = new Map<object, readonly string[]>([[Component.prototype, []]]);

/**
 * Walks up the prototypes and ends at Component, whose entry is in the map from the start; without
 * it the walk would go on into Object. A getter without a setter is left out, as it could not be
 * assigned.
 */
function accessorsOf(type: object): readonly string[] {
  const known = accessors.get(type);
  if (known) return known;
  const members = Object.entries(Object.getOwnPropertyDescriptors(type));
  const own = members.filter(([, { get, set }]) => get && set).map(([key]) => key);
  const found = [...own, ...accessorsOf(Object.getPrototypeOf(type))];
  accessors.set(type, found);
  return found;
}
