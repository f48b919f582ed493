import type { Component } from './component';
import { report } from './errors';
import { frame } from './frame';

interface Call {
  fn: () => void;
  /** Seconds between two; null for a single call. */
  interval: number | null;
  wait: number;
}

interface Task extends Call {
  /** The frame in which it was asked for; its time counts from the next one on. */
  born: number;
}

/** Seconds; sums of frames miss a round time by less. */
const ROUNDING = 1e-9;

/** Timed calls of components. They stand still while their component does not run. */
class Scheduler {
  private readonly tasks = new WeakMap<Component, Task[]>();
  private readonly running = new Set<Component>();

  add(owner: Component, call: Call): void {
    if (!owner.valid) return;
    this.tasks.set(owner, [...this.of(owner), { ...call, born: frame.count }]);
    if (owner.running) this.resume(owner);
  }

  remove(owner: Component, fn: () => void): void {
    if (this.tasks.has(owner)) this.keep(owner, task => task.fn !== fn);
  }

  drop(owner: Component): void {
    this.tasks.delete(owner);
    this.running.delete(owner);
  }

  resume(owner: Component): void {
    if (this.tasks.has(owner)) this.running.add(owner);
  }

  pause(owner: Component): void {
    this.running.delete(owner);
  }

  step(dt: number): void {
    for (const owner of this.running) {
      for (const task of this.of(owner)) if (task.born !== frame.count) this.run(owner, task, dt);
      if (this.of(owner).length === 0) this.drop(owner);
    }
  }

  private of(owner: Component): Task[] {
    return this.tasks.get(owner) ?? [];
  }

  private keep(owner: Component, isKept: (task: Task) => boolean): void {
    this.tasks.set(owner, this.of(owner).filter(isKept));
  }

  private run(owner: Component, task: Task, dt: number): void {
    task.wait -= dt;
    while (task.wait <= ROUNDING && owner.running && owner.valid && this.of(owner).includes(task)) {
      if (task.interval === null) this.keep(owner, other => other !== task);
      try {
        task.fn();
      } catch (error) {
        report(error);
      }
      if (!task.interval) return;
      task.wait += task.interval;
    }
  }
}

export const scheduler = new Scheduler();
