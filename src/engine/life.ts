import type { Component } from './component';
import { report } from './errors';
import { frame } from './frame';
import type { Node } from './node';

type Step = 'onLoad' | 'onEnable' | 'start' | 'onDisable' | 'onDestroy';

export function runStep(component: Component, step: Step): void {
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
    if (component.update) frame.updating.add(component);
    runStep(component, 'onEnable');
  } else {
    frame.updating.delete(component);
    runStep(component, 'onDisable');
  }
}

/** Parent before children, components in their order. Steps may change the tree, so each list is a copy. */
function walk(node: Node, visit: (component: Component) => void): void {
  for (const component of [...node.components]) visit(component);
  for (const child of [...node.children]) walk(child, visit);
}

/** Loads and enables what has become active in the running tree, first all load steps, then all enable steps. */
export function wake(node: Node): void {
  walk(node, component => {
    if (component.loaded || !component.node.activeInTree) return;
    component.loaded = true;
    if (component.start) frame.starting.push(component);
    runStep(component, 'onLoad');
  });
  walk(node, component => {
    if (component.loaded && component.enabled && component.node.activeInTree) setRunning(component, true);
  });
}

export function sleep(node: Node): void {
  walk(node, component => setRunning(component, false));
}

/** First steps of everything that is active; what waits on hidden nodes keeps waiting. */
export function runStarts(): void {
  const waiting = frame.starting;
  frame.starting = [];
  for (const component of waiting) {
    if (component.running) runStep(component, 'start');
    else if (component.valid) frame.starting.push(component);
  }
}

/** Runs the last steps of destroyed nodes, also of those that are destroyed meanwhile. */
export function bury(): void {
  for (let node = frame.dying.shift(); node; node = frame.dying.shift()) {
    sleep(node);
    walk(node, component => {
      if (!component.loaded) return;
      component.loaded = false;
      runStep(component, 'onDestroy');
    });
    node.remove();
  }
}
