import { guard } from './guard';
import { reg, type Screens } from './registry';

type Method<S> = { [K in keyof S]-?: S[K] extends (...args: never[]) => unknown ? K : never }[keyof S];
type Args<F> = F extends (...args: infer A) => unknown ? A : never;

/**
 * Calls a method of an open screen. Nothing happens while the screen is closed or still loading, when its entry is a
 * bare node without the method. A screen that throws does not stop its caller.
 */
export function refresh<K extends keyof Screens, M extends Method<Screens[K]>>(
  key: K,
  method: M,
  ...args: Args<Screens[K][M]>
): void {
  const screen = reg.ui[key] as Record<PropertyKey, unknown> | undefined;
  const call = screen?.[method];
  if (typeof call === 'function') guard(() => call.apply(screen, args));
}
