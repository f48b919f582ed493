import type { Node } from '../../src/engine';

/** Prepares a screen before it opens, as its opener would. */
type Sample = (node: Node) => void;

const samples = import.meta.glob<Record<string, Sample>>(['/src/**/*.sample.ts', './*.sample.ts']);

/** The states of a screen by name. Their file bears the name of the prefab, or that of the screen. */
export async function samplesOf(path: string, screen?: string): Promise<Record<string, Sample>> {
  const names = [path.split('/').at(-1), screen].map(name => `/${name}.sample.ts`);
  const found = Object.keys(samples).find(file => names.some(name => file.endsWith(name)));
  return (found && (await samples[found]?.())) || {};
}

/** The names of the states in which a screen is seen. */
export async function statesOf(path: string, screen?: string): Promise<string[]> {
  const states = await samplesOf(path, screen);
  // Some share their helpers with others, which are told more than the page.
  const pages = Object.keys(states).filter(name => typeof states[name] === 'function' && states[name].length < 2);
  return [...new Set(['default', ...pages])];
}
