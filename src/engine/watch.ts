import type { Component } from './component';

/**
 * Gives a component fields that tell it when they change. The class only declares them, with `declare`; this sets their
 * first values.
 */
export function watch<T extends Component>(
  type: abstract new () => T,
  first: { [K in keyof T]?: T[K] },
  onChange: (component: T) => void,
): void {
  for (const [key, value] of Object.entries(first)) {
    const slot = `_${key}`;
    Reflect.set(type.prototype, slot, value);
    Object.defineProperty(type.prototype, key, {
      get(this: Record<string, unknown>) {
        return this[slot];
      },
      set(this: Record<string, unknown> & T, next: unknown) {
        if (next === this[slot]) return;
        Reflect.set(this, slot, next);
        onChange(this);
      },
    });
  }
}
