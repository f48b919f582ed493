import type { Component, ComponentClass } from './component';
import type { Color } from './geometry';
import type { Node } from './node';

/** A node named by its path from the component's own one. */
export class At {
  constructor(readonly path: string) {}
}
export const at = (path: string) => new At(path);

/** The public fields of a component, as a prefab may set them; nodes of the same prefab are given with `at(path)`. */
type Settings<T extends Component> = {
  [K in Exclude<keyof T, keyof Component> as T[K] extends (...args: never[]) => unknown ? never : K]?: Node extends T[K]
    ? T[K] | At
    : T[K];
};

export interface Part {
  type: ComponentClass;
  settings: Record<string, unknown>;
}

/** A component for a node of a prefab: `parts={[part(Sprite, { path: 'myGui/head/1' })]}`. */
export function part<T extends Component>(type: ComponentClass<T>, settings: Settings<T> = {}): Part {
  return { type, settings };
}

export interface NodeProps {
  /** Without a name the node is a mere box: `find` looks through it. */
  name?: string;
  x?: number;
  y?: number;
  width?: number;
  height?: number;
  anchorX?: number;
  anchorY?: number;
  scaleX?: number;
  scaleY?: number;
  rotation?: number;
  opacity?: number;
  cascadeOpacity?: boolean;
  color?: Color;
  zOrder?: number;
  active?: boolean;
}

/** A node as a description; any number of trees are made from it. */
export interface NodeSpec {
  props: NodeProps;
  parts: Part[];
  children: NodeSpec[];
}

export interface Prefab {
  path: string;
  spec: NodeSpec;
}

/** Describes a screen. The build finds it by its path, so nothing else has to name it. */
export function prefab(path: string, describe: () => NodeSpec): Prefab {
  return { path, spec: describe() };
}
