import type { Act, Action, Run } from './actions';
import type { Node } from './node';

/** One step after the other; what a step leaves of the frame's time goes to the next. */
export function sequence(...steps: Action[]): Action {
  return { start: () => new SequenceRun(steps) };
}

export function parallel(...steps: Action[]): Action {
  return { start: node => new ParallelRun(steps.map(step => step.start(node))) };
}

export function repeat(times: number, action: Action): Action {
  return { start: () => new RepeatRun(action, times) };
}

export const forever = (action: Action): Action => repeat(Number.POSITIVE_INFINITY, action);

/** An action that takes no time. It may destroy the node, stop its actions or start others. */
function instant(work: (node: Node) => void): Action {
  return {
    start: node => ({
      tick: (_act, dt) => {
        work(node);
        return dt;
      },
    }),
  };
}

export const call = (fn: () => void): Action => instant(() => fn());

/** A hidden node stands still, so only steps without a duration can follow. */
export const hide = (): Action =>
  instant(node => {
    node.active = false;
  });

class SequenceRun implements Run {
  private next = 0;
  private run: Run | null = null;

  constructor(private readonly steps: Action[]) {}

  tick(act: Act, dt: number): number | null {
    let left = dt;
    while (act.goesOn) {
      if (!this.run) {
        const step = this.steps[this.next++];
        if (!step) return left;
        this.run = step.start(act.node);
      }
      const rest = this.run.tick(act, left);
      if (rest === null) return null;
      left = rest;
      this.run = null;
    }
    return null;
  }
}

class ParallelRun implements Run {
  constructor(private runs: Run[]) {}

  tick(act: Act, dt: number): number | null {
    let left = dt;
    this.runs = this.runs.filter(run => {
      if (!act.goesOn) return true;
      const rest = run.tick(act, dt);
      if (rest !== null) left = Math.min(left, rest);
      return rest === null;
    });
    return this.runs.length ? null : left;
  }
}

class RepeatRun implements Run {
  private run: Run | null = null;

  constructor(
    private readonly action: Action,
    private times: number,
  ) {}

  tick(act: Act, dt: number): number | null {
    let left = dt;
    while (act.goesOn) {
      if (!this.run) {
        if (this.times-- <= 0) return left;
        this.run = this.action.start(act.node);
      }
      const rest = this.run.tick(act, left);
      if (rest === null) return null;
      this.run = null;
      // An endless repeat of steps without a duration goes on in the next frame.
      if (rest === left && this.times === Number.POSITIVE_INFINITY) return null;
      left = rest;
    }
    return null;
  }
}
