import { report } from './errors';
import type { Node } from './node';

/** One run of an action on a node. */
export interface Run {
  /** Goes on by `dt` seconds. Answers the time that it did not need once it is over, else null. */
  tick(act: Act, dt: number): number | null;
}

/** A plan that any number of nodes can run. */
export interface Action {
  start(node: Node): Run;
}

export interface ActionHandle {
  readonly done: boolean;
}

/** An action on its node. */
export class Act implements ActionHandle {
  done = false;
  private run: Run | null = null;

  constructor(
    readonly node: Node,
    private readonly action: Action,
  ) {}

  /** Are further steps wanted? A step may have stopped its own action or destroyed its node. */
  get goesOn(): boolean {
    return !this.done && this.node.valid;
  }

  /** The first tick only begins: the frame before it may have been a long one. */
  tick(dt: number): void {
    const first = !this.run;
    this.run ??= this.action.start(this.node);
    if (this.run.tick(this, first ? 0 : dt) !== null) this.done = true;
  }
}

/** Runs the actions of all nodes in the running tree. On other nodes they stand still. */
class Actions {
  private readonly nodes = new Set<Node>();

  run(node: Node, action: Action): ActionHandle {
    const act = new Act(node, action);
    if (!node.valid) return act;
    node.acts ??= [];
    node.acts.push(act);
    if (node.live) this.resume(node);
    return act;
  }

  stop(handle: ActionHandle): void {
    if (handle instanceof Act) handle.done = true;
  }

  stopAll(node: Node): void {
    for (const act of node.acts ?? []) act.done = true;
  }

  resume(node: Node): void {
    this.nodes.add(node);
  }

  pause(node: Node): void {
    this.nodes.delete(node);
  }

  step(dt: number): void {
    for (const node of this.nodes) this.stepNode(node, dt);
  }

  private stepNode(node: Node, dt: number): void {
    const acts = node.acts ?? [];
    let over = 0;
    for (const act of acts) {
      if (!act.done && node.activeInTree) this.tick(act, dt);
      if (act.done) over++;
    }
    if (over === 0) return;
    node.acts = over === acts.length ? null : acts.filter(act => !act.done);
    if (!node.acts) this.nodes.delete(node);
  }

  private tick(act: Act, dt: number): void {
    try {
      act.tick(dt);
    } catch (error) {
      act.done = true;
      report(error);
    }
  }
}

export const actions = new Actions();
