import { type Action, call, type Node } from '../../engine';

/** The last step of an effect: tells its caller and takes the node away. */
export function finish(node: Node, done?: (() => void) | null): Action {
  return call(() => {
    done?.();
    node.destroy();
  });
}
