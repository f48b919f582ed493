import type { NodeProps, NodeSpec, Part } from '../prefab';

/** What may stand between tags: nodes, lists of them, and the leavings of a condition. */
export type Children = NodeSpec | Children[] | null | undefined | false | '';

export declare namespace JSX {
  type Element = NodeSpec;
  interface ElementChildrenAttribute {
    children: Children;
  }
  interface IntrinsicElements {
    /** The one built-in element; everything else is a function that is made of it. */
    node: NodeProps & { parts?: Part[]; children?: Children };
  }
}

const flat = (children: Children): NodeSpec[] => {
  if (!children) return [];
  return Array.isArray(children) ? children.flatMap(flat) : [children];
};

export function jsx<P extends object>(type: 'node' | ((props: P) => NodeSpec), props: P): NodeSpec {
  if (typeof type === 'function') return type(props);
  const { parts = [], children, ...own } = props as JSX.IntrinsicElements['node'];
  return { props: own, parts, children: flat(children) };
}

export const jsxs = jsx;

export const Fragment = ({ children }: { children: Children }) => flat(children) as unknown as NodeSpec;
