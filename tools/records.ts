/**
 * Writes src/net/records.ts, a type for each record of the schema and each message, and src/net/catalogue.ts, the
 * messages as values. Run by `npm run records`.
 */
import { readFileSync, writeFileSync } from 'node:fs';
import protobuf from 'protobufjs';

interface Message {
  name: string;
  number: number;
  request: string | null;
  reply: string | null;
  direction: string;
  /** False for a constant that no message uses. */
  entry?: boolean;
  meaning: string;
}

const NUMBERS = new Set(['int32', 'uint32', 'int64', 'uint64', 'sint32', 'sint64', 'float', 'double']);

const asset = (name: string) => readFileSync(new URL(`../assets/protobuf/${name}`, import.meta.url), 'utf8');

function valueType(field: protobuf.Field): string {
  if (NUMBERS.has(field.type)) return 'number';
  if (field.type === 'bool') return 'boolean';
  if (field.type === 'bytes') return 'Uint8Array';
  return field.type;
}

function fieldLine(field: protobuf.Field): string {
  const type = valueType(field);
  if (field.repeated) return `  ${field.name}: ${type}[];`;
  return `  ${field.name}: ${type}${field.required ? '' : ' | null'};`;
}

const catalogue = JSON.parse(asset('messages.json')) as Message[];

/** Replies travel under the last four digits of the number: of two messages with the same ones, one would never arrive. */
function demandOwnDigits(): void {
  const names = new Map<number, string>();
  for (const { name, number, direction } of catalogue) {
    if (direction === 'unused') continue;
    const digits = number % 10000;
    const other = names.get(digits);
    if (other) throw new Error(`${name} needs another number: its last four digits are those of ${other}`);
    names.set(digits, name);
  }
}

function recordTypes(): string {
  const { root } = protobuf.parse(asset('SorrelMsg.proto'), { keepCase: true });
  root.resolveAll();
  const types = (root.lookup('com.qv.msg.SorrelMsg') as protobuf.Namespace).nestedArray.filter(
    nested => nested instanceof protobuf.Type,
  );
  const known = new Set(types.map(type => type.name));
  const named = (name: string | null) => (name && known.has(name) ? name : 'null');
  const messages = catalogue.filter(message => message.entry !== false);
  return [
    '// Made by `npm run records` from assets/protobuf. Do not edit.',
    '',
    '// Absent optional fields arrive as null, absent lists empty, 64-bit numbers as plain numbers.',
    ...types.map(type =>
      type.fieldsArray.length
        ? `export interface ${type.name} {\n${type.fieldsArray.map(fieldLine).join('\n')}\n}`
        : `export type ${type.name} = Record<never, never>;`,
    ),
    '',
    '/** What may be left out when a record is sent: optional fields and empty lists. */',
    'type Omissible<T> = { [K in keyof T]-?: null extends T[K] ? K : T[K] extends unknown[] ? K : never }[keyof T];',
    'export type Body<T> = T extends (infer I)[]',
    '  ? Body<I>[]',
    '  : T extends object',
    '    ? { [K in Exclude<keyof T, Omissible<T>>]: Body<T[K]> } & { [K in Omissible<T>]?: Body<T[K]> }',
    '    : T;',
    '',
    '/** Every record by its name. */',
    'export interface Records {',
    ...types.map(type => `  ${type.name}: ${type.name};`),
    '}',
    '',
    '/** Request and reply of each catalogued message. */',
    'export interface Messages {',
    ...messages.flatMap(m => [
      `  /** ${m.meaning} */`,
      `  ${m.name}: { id: ${m.number}; request: ${named(m.request)}; reply: ${named(m.reply)} };`,
    ]),
    '}',
    '',
  ].join('\n');
}

function catalogueRows(): string {
  const quoted = (text: string | null) => (text ? `'${text}'` : null);
  const row = (m: Message) => [
    quoted(m.name),
    m.number,
    quoted(m.request),
    quoted(m.reply),
    m.entry === false && 'false',
  ];
  return [
    '// Made by `npm run records` from assets/protobuf. Do not edit.',
    '',
    'export type CatalogueRow = [name: string, id: number, request: string | null, reply: string | null, used?: false];',
    '',
    '/** Every message constant with the names of its request and reply records. */',
    'export const catalogue: CatalogueRow[] = [',
    ...catalogue.map(
      m =>
        `  [${row(m)
          .filter(cell => cell !== false)
          .map(String)
          .join(', ')}],`,
    ),
    '];',
    '',
  ].join('\n');
}

demandOwnDigits();
const write = (file: string, text: string) => writeFileSync(new URL(`../src/net/${file}`, import.meta.url), text);
write('records.ts', recordTypes());
write('catalogue.ts', catalogueRows());
