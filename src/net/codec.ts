import Long from 'long';
import protobuf from 'protobufjs';

// Bundlers hide the package from the codec, which then rounds 64-bit numbers by itself.
protobuf.util.Long = Long;
protobuf.configure();

/**
 * At the first use of a record the package writes the code for all that it could do with it. Ours only travel one way,
 * and the town waits for the first of fifty kinds: here each use has its code written when it is there.
 */
const { converter, decoder, encoder, Reader, Type, util, Writer } = protobuf;
const typesIn = (type: protobuf.Type) => type.fieldsArray.map(field => field.resolve().resolvedType);
Type.prototype.encode = function (...args) {
  this.encode = encoder(this)({ Writer, types: typesIn(this), util }) as typeof this.encode;
  return this.encode(...args);
};
Type.prototype.decode = function (...args) {
  this.decode = decoder(this)({ Reader, types: typesIn(this), util, C: this.ctor }) as typeof this.decode;
  return this.decode(...args);
};
Type.prototype.toObject = function (...args) {
  this.toObject = converter.toObject(this)({ types: typesIn(this), util }) as typeof this.toObject;
  return this.toObject(...args);
};

const PACKAGE = 'com.qv.msg';
const PLAIN = { longs: Number, arrays: true };

/** Reads the schema text. A type is found by the name that the catalogue gives it, "SorrelMsg.smLogin". */
export function parseSchema(text: string): (name: string) => RecordType | undefined {
  const { root } = protobuf.parse(text, { keepCase: true });
  root.resolveAll();
  return name => {
    const type = root.lookup(`${PACKAGE}.${name}`);
    return type instanceof protobuf.Type ? new RecordType(type) : undefined;
  };
}

export class RecordType {
  private readonly gaps: Gaps | null;

  constructor(readonly type: protobuf.Type) {
    this.gaps = gapsOf(type);
  }

  /** Unknown fields, missing required ones and values that a field cannot hold throw. */
  encode(record: object): Uint8Array {
    checkNames(this.type, record, this.type.name);
    return this.encodeKnown(record);
  }

  /** The same without its unknown fields. */
  encodeKnown(record: object): Uint8Array {
    check(this.type, record, this.type.name);
    return this.type.encode(record).finish();
  }

  /** Gives a plain object that has every field: null or an empty list where nothing came. */
  decode(bytes: Uint8Array): object {
    const record = this.type.toObject(this.type.decode(bytes), PLAIN);
    fillGaps(this.gaps, record);
    return record;
  }
}

type Fields = Record<string, unknown>;

const INTEGERS: Record<string, [min: number, max: number]> = {
  int32: [-(2 ** 31), 2 ** 31 - 1],
  uint32: [0, 2 ** 32 - 1],
  int64: [Number.MIN_SAFE_INTEGER, Number.MAX_SAFE_INTEGER],
};

function checkNames(type: protobuf.Type, record: object, path: string): void {
  for (const [name, value] of Object.entries(record)) {
    if (!Object.hasOwn(type.fields, name)) throw new TypeError(`${path} has no field ${name}`);
    const inner = type.fields[name]!.resolvedType;
    if (!(inner instanceof protobuf.Type)) continue;
    for (const item of [value].flat()) if (item instanceof Object) checkNames(inner, item, `${path}.${name}`);
  }
}

function check(type: protobuf.Type, record: object, path: string): void {
  const fields = record as Fields;
  for (const field of type.fieldsArray) {
    const value = fields[field.name];
    const fieldPath = `${path}.${field.name}`;
    if (value === null || value === undefined) {
      if (field.required) throw new TypeError(`${fieldPath} is missing`);
    } else if (field.repeated) {
      if (!Array.isArray(value)) throw new TypeError(`${fieldPath} is no list`);
      for (const item of value) checkValue(field, item, fieldPath);
    } else checkValue(field, value, fieldPath);
  }
}

function checkValue(field: protobuf.Field, value: unknown, path: string): void {
  if (field.resolvedType instanceof protobuf.Type) {
    if (typeof value !== 'object' || value === null) throw new TypeError(`${path} is no record`);
    check(field.resolvedType, value, path);
    return;
  }
  const range = INTEGERS[field.type];
  const fits = range
    ? Number.isInteger(value) && (value as number) >= range[0] && (value as number) <= range[1]
    : typeof value === (field.type === 'bool' ? 'boolean' : 'string');
  if (!fits) throw new TypeError(`${path} cannot hold ${JSON.stringify(value)}`);
}

/** Where a decoded record may lack fields: its own optional ones and those of the records inside. */
interface Gaps {
  optional: string[];
  inner: [name: string, gaps: Gaps][];
}

/** Null when every field always arrives, so that the most frequent pushes skip the walk. */
function gapsOf(type: protobuf.Type): Gaps | null {
  const gaps: Gaps = { optional: [], inner: [] };
  for (const field of type.fieldsArray) {
    if (!field.required && !field.repeated) gaps.optional.push(field.name);
    const inner = field.resolvedType instanceof protobuf.Type ? gapsOf(field.resolvedType) : null;
    if (inner) gaps.inner.push([field.name, inner]);
  }
  return gaps.optional.length || gaps.inner.length ? gaps : null;
}

function fillGaps(gaps: Gaps | null, record: Fields): void {
  if (!gaps) return;
  for (const name of gaps.optional) record[name] ??= null;
  for (const [name, inner] of gaps.inner) {
    const value = record[name] as Fields | Fields[] | null;
    if (Array.isArray(value)) for (const item of value) fillGaps(inner, item);
    else if (value) fillGaps(inner, value);
  }
}
