import { actions } from './actions';
import type { Component } from './component';
import { report } from './errors';
import { frame } from './frame';
import type { Node } from './node';
import { scheduler } from './scheduler';

type Step = 'onLoad' | 'onEnable' | 'start' | 'onDisable' | 'onDestroy';

function runStep(component: Component, step: Step): void {
  try {
    component[step]?.();
  } catch (error) {
    report(error);
  }
}

/** Switches a loaded component on or off within the running tree. */
export function setRunning(component: Component, running: boolean): void {
  if (component.running === running) return;
  component.running = running;
  if (running) {
    if (!component.hasStarted) frame.starting.push(component);
    else if (component.update) frame.updating.add(component);
    scheduler.resume(component);
    runStep(component, 'onEnable');
  } else {
    frame.updating.delete(component);
    scheduler.pause(component);
    runStep(component, 'onDisable');
  }
}

/** Parent before children, components in their order. Steps may change the tree, so each list is a copy. */
function walk(node: Node, visit: (component: Component) => void): void {
  if (node.components.length) for (const component of [...node.components]) visit(component);
  for (const child of node.children) walk(child, visit);
}

function load(component: Component): void {
  if (component.loaded || !component.node.activeInTree) return;
  component.loaded = true;
  runStep(component, 'onLoad');
}

function enable(component: Component): void {
  if (component.loaded && component.enabled && component.node.activeInTree) setRunning(component, true);
}

/**
 * Loads and enables what has become active in the running tree: first everything gets its place, then all load steps
 * run, then all enable steps.
 */
export function wake(node: Node): void {
  enter(node);
  walk(node, load);
  walk(node, enable);
}

/** The same for a component that comes to an active node. */
export function join(component: Component): void {
  if (component.onAlign) frame.aligned.add(component.node);
  load(component);
  enable(component);
}

function enter(node: Node): void {
  node.live = true;
  if (node.unsettled) frame.unsettled.push(node);
  if (node.acts) actions.resume(node);
  for (const component of node.components) {
    if (!component.onAlign) continue;
    frame.aligned.add(node);
    component.onAlign();
  }
  for (const child of node.children) if (child.active && child.valid) enter(child);
}

export function sleep(node: Node): void {
  leave(node);
  walk(node, component => setRunning(component, false));
}

function leave(node: Node): void {
  node.live = false;
  if (node.acts) actions.pause(node);
  frame.aligned.delete(node);
  for (const child of node.children) if (child.live) leave(child);
}

/** First steps of everything new, also of what they bring. What is hidden again by then waits until it is shown. */
export function runStarts(): void {
  const { starting } = frame;
  for (const component of starting) {
    if (component.hasStarted || !component.running || !component.node.activeInTree) continue;
    component.hasStarted = true;
    runStep(component, 'start');
    if (component.update && component.running) frame.updating.add(component);
  }
  starting.length = 0;
}

export function runUpdates(dt: number): void {
  for (const component of frame.updating) {
    if (!component.node.activeInTree) continue;
    try {
      component.update?.(dt);
    } catch (error) {
      report(error);
    }
  }
}

/** Last steps in their order. */
const leaving: (() => void)[] = [];

/**
 * Runs the last steps of destroyed nodes, also of those that are destroyed meanwhile. Called again from within a last
 * step it finishes everything, and the outer call finds nothing left.
 */
export function bury(): void {
  while (leaving.length || frame.dying.length) {
    const step = leaving.shift();
    if (step) step();
    else take(frame.dying.shift()!);
  }
}

function take(node: Node): void {
  sleep(node);
  walk(node, component => leaving.push(() => end(component)));
  leaving.push(() => {
    node.remove();
    forget(node);
  });
}

function end(component: Component): void {
  scheduler.drop(component);
  if (!component.loaded) return;
  component.loaded = false;
  runStep(component, 'onDestroy');
}

function forget(node: Node): void {
  node.acts = null;
  node.view?.destroy();
  node.view = null;
  for (const child of node.children) forget(child);
}
