import { readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import { expect, test } from 'vitest';

const src = join(import.meta.dirname, '..');
const sources = (readdirSync(src, { recursive: true }) as string[])
  .filter(file => !file.startsWith('engine') && /\.tsx?$/.test(file) && !/\.test\.tsx?$/.test(file))
  .map(file => readFileSync(join(src, file), 'utf8'));

const CLASS = /^export class (\w+) extends [^{]*\{/gm;
const classes = new Map(
  sources.flatMap(source => [...source.matchAll(CLASS)].map(([head, name]) => [name!, { head, source }] as const)),
);
/** The members of an interface that many files add to, as [name, type]. */
const members = (source: string, name: string) =>
  [...source.matchAll(new RegExp(`interface ${name} \\{\\n(.*?)\\n {2}\\}`, 'gs'))].flatMap(([, body]) =>
    [...body!.matchAll(/^ {4}(\w+): (\w*)/gm)].map(([, member, type]) => [member!, type!] as const),
  );

test('screens that are told something implement their line of SetUps', () => {
  const told = sources.flatMap(source => members(source, 'SetUps')).map(([name]) => name);
  expect(told.length).toBeGreaterThan(20);
  const silent = told.filter(name => classes.has(name) && !classes.get(name)!.head.includes(`Told<'${name}'>`));
  expect(silent.map(name => `class ${name} ... implements Told<'${name}'>`)).toEqual([]);
});

test('screens that others reach name their key', () => {
  const keyed = sources.flatMap(source => members(source, 'Screens')).filter(([, type]) => classes.has(type));
  expect(keyed.length).toBeGreaterThan(10);
  const unnamed = keyed.filter(
    ([key, type]) => !new RegExp(`static .*key.* = '${key}'`).test(classes.get(type)!.source),
  );
  expect(unnamed.map(([key, type]) => `${type}: static readonly key = '${key}';`)).toEqual([]);
});
