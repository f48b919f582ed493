/*
 * Checks by reading the source text what the compiler can't see: that paths, keys, components and
 * method names written as strings fit together. Regular expressions collect the names from the
 * sources, and the tests compare them with each other and with the real prefabs. Names must
 * therefore stand as literals in the calls; one passed in a variable goes unnoticed.
 */
import { readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import { prefabs } from 'virtual:prefabs';
import { expect, test } from 'vitest';
import type { NodeSpec } from '../../engine/prefab';

const SRC = join(import.meta.dirname, '../..');
const sources = (readdirSync(SRC, { recursive: true }) as string[])
  .filter(file => /(?<!\.test|\.prefab)\.tsx?$/.test(file))
  .map(file => ({ file, text: readFileSync(join(SRC, file), 'utf8') }));

/**
 * The patterns need the g flag, as matchAll throws without it.
 */
const everywhere = (pattern: RegExp) => sources.flatMap(({ text }) => [...text.matchAll(pattern)]);
/**
 * Takes the first group that matched, so a pattern may have alternatives: `reg.ui.main = ` fills
 * only the second group and gives 'main'.
 */
const named = (pattern: RegExp) => new Set(everywhere(pattern).map(found => found.slice(1).find(Boolean)!));

/**
 * The optional number lets the zOrder of `overlay` stand before the component. A key of null
 * leaves `key` undefined.
 */
const OPENING =
  /\b(?:open|openOutcome|openPlain|openOrTell|overlay)\(\s*'(?<path>\w+)',\s*(?:'(?<key>\w+)'|null)(?:,(?: \d+,)?\s*'(?<component>\w+)')?/g;
const openings = everywhere(OPENING).map(({ groups }) => groups as { path: string; key?: string; component?: string });

test('every screen that is named by its path exists, and the component that its opener tells stands on it', async () => {
  const paths = [...named(/'prefabs\/(\w+)'/g), ...openings.map(({ path }) => path)];
  expect(paths.filter(path => !prefabs[`prefabs/${path}`])).toEqual([]);
  const told = openings.filter(({ component }) => component);
  // Looks only at the root node of the prefab. An unknown path has already failed the expect
  // above, which makes the `!` hold.
  const parts = async (path: string) => (await prefabs[`prefabs/${path}`]!()).default.spec.parts;
  const isThere = await Promise.all(
    told.map(async ({ path, component }) => (await parts(path)).some(({ type }) => type.name === component)),
  );
  expect(told.filter((_, at) => !isThere[at])).toEqual([]);
});

test('a screen is opened under one key, which is no other one’s, and only by openers', () => {
  // The set folds repeated openings into one: identityLay is opened in two ways but gives a single
  // pair.
  const pairs = new Set(openings.flatMap(({ path, key }) => (key ? `${path} ${key}` : [])));
  const twice = (part: number) => {
    const names = [...pairs].map(pair => pair.split(' ')[part]);
    return names.filter((name, at) => names.indexOf(name) !== at);
  };
  // First the paths that have more than one key, then the keys that have more than one path.
  expect([twice(0), twice(1)]).toEqual([[], []]);
  const features = sources.filter(({ file }) => !file.startsWith('ui/'));
  expect(features.filter(({ text }) => text.search(OPENING) >= 0).map(({ file }) => file)).toEqual([]);
});

test('whoever is reached by a key stands under it, and what waits for its turn has the key of its opener', () => {
  const held = named(/static readonly key\b[^=]*= '(\w+)'|\breg\.ui\.(\w+) = /g);
  const reached = named(/\b(?:refresh|nodeOf|opened)\(\s*'(\w+)'|\breg\.ui\.(\w+)/g);
  expect([...reached].filter(key => !held.has(key))).toEqual([]);
  // Those of which any number may be open go by their path.
  const opened = new Set(openings.map(({ path, key = path }) => key));
  // A tip is no screen.
  const announced = named(/\bannounce\(\s*'(\w+)',(?! \(\) => reg\.commonUi\.createShowTipInfo\()/g);
  expect([...announced].filter(key => !opened.has(key))).toEqual([]);
});

test('screens have the methods by which the player state and the pushes tell them of changes', async () => {
  const screens = new Map<string, object>();
  const note = ({ parts, children }: NodeSpec): void => {
    for (const { type } of parts) if ('key' in type) screens.set(String(type.key), type.prototype);
    children.forEach(note);
  };
  for (const load of Object.values(prefabs)) note((await load()).default.spec);
  // The town has its own in fields, and the compiler knows them.
  const calls = everywhere(/\brefresh\(\s*'(?!main')(\w+)',\s*'(\w+)'/g).map(
    ([, key, method]) => [key!, method!] as const,
  );
  // A key that no prefab has passes here, so the count below makes sure that the walk has really
  // found screens.
  const isLost = (key: string, method: string) => screens.has(key) && !(method in screens.get(key)!);
  expect(calls.filter(call => isLost(...call))).toEqual([]);
  expect(screens.size).toBeGreaterThan(100);
});
