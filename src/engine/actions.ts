import type { Vec2 } from './geometry';
import type { Node } from './node';

export type Easing = (t: number) => number;

/** A running action; `tick` answers the time it did not need once it is over, else null. */
export interface Running {
  tick(node: Node, dt: number): number | null;
}

/** A plan that any number of nodes can run. */
export interface Action {
  start(node: Node): Running;
  ease(easing: Easing): Action;
}

export interface ActionHandle {
  readonly done: boolean;
}

class Actions {
  run(_node: Node, _action: Action): ActionHandle {
    return { done: true };
  }
  stop(_handle: ActionHandle): void {}
  stopAll(_node: Node): void {}
  step(_dt: number): void {}
}

export const actions = new Actions();

export declare function moveTo(seconds: number, to: Vec2): Action;
export declare function moveBy(seconds: number, by: Vec2): Action;
export declare function scaleTo(seconds: number, x: number, y?: number): Action;
export declare function rotateTo(seconds: number, degrees: number): Action;
export declare function rotateBy(seconds: number, degrees: number): Action;
export declare function jumpBy(seconds: number, by: Vec2, height: number, jumps: number): Action;
export declare function bezierTo(seconds: number, first: Vec2, second: Vec2, end: Vec2): Action;
export declare function fadeTo(seconds: number, opacity: number): Action;
export declare function blink(seconds: number, times: number): Action;
export declare function delay(seconds: number): Action;
export declare function call(fn: () => void): Action;
export declare function show(): Action;
export declare function hide(): Action;
export declare function sequence(...steps: Action[]): Action;
export declare function parallel(...steps: Action[]): Action;
export declare function repeat(times: number, action: Action): Action;
export declare function forever(action: Action): Action;
