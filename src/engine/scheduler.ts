import type { Component } from './component';

interface Task {
  owner: Component;
  fn: () => void;
  interval: number;
  /** Further calls after the next one. */
  left: number;
  wait: number;
}

/** Timed calls of components, in their order of arrival. They stand still while their component does not run. */
class Scheduler {
  private tasks: Task[] = [];

  add(owner: Component, fn: () => void, interval: number, left: number, wait: number): void {
    this.tasks.push({ owner, fn, interval, left, wait });
  }

  remove(owner: Component, fn?: () => void): void {
    this.tasks = this.tasks.filter(task => task.owner !== owner || (fn && task.fn !== fn));
  }

  step(_dt: number): void {}
}

export const scheduler = new Scheduler();
