import { report } from './errors';
import type { Node } from './node';

/** Calls a method of a component, with a text of the prefab's choice. */
export interface Wire {
  node: Node | null;
  component: string;
  method: string;
  custom?: string;
}

/** Methods get what the event brings and, last, the wire's own text. They are looked up now, since screens replace them. */
export function callWires(wires: readonly Wire[], ...event: unknown[]): void {
  for (const { node, component, method, custom } of [...wires]) {
    const target = node?.valid ? (node.get(component) as Record<string, unknown> | null) : null;
    const call = target?.[method];
    try {
      if (typeof call === 'function') call.call(target, ...event, custom ?? '');
      else if (node?.valid) throw new Error(`${node.name} has no ${component}.${method}`);
    } catch (error) {
      report(error);
    }
  }
}
