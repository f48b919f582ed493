import type { Node } from '../engine';

declare module '../core/registry' {
  interface Registry {
    nodePool: typeof CNodePool;
  }
}

/** Nodes of one kind that are used again: list rows, coins, the spinner. A cache, not a limit. */
export class CNodePool {
  private readonly myPool: Node[] = [];
  private readonly getArray = new Set<Node>();
  private buildNodeFun: (() => Node) | null = null;

  init(count: number, build: () => Node): void {
    this.buildNodeFun = build;
    for (let i = 0; i < count; i++) this.put(build());
  }

  /** A waiting node, or a new one when none waits. */
  get(): Node | null {
    const node = this.myPool.pop() ?? this.buildNodeFun?.() ?? null;
    if (node) this.getArray.add(node);
    return node;
  }

  put(node: Node): void {
    this.getArray.delete(node);
    if (!node.valid || this.myPool.includes(node)) return;
    node.detach();
    this.myPool.push(node);
  }

  size(): number {
    return this.myPool.length;
  }

  /** Destroys what waits; what was handed out goes with its parent. */
  clear(): void {
    for (const node of this.myPool.splice(0)) node.destroy();
  }

  /** Takes back everything that was handed out. */
  resetAllPut(): void {
    for (const node of this.getArray) this.put(node);
  }
}
