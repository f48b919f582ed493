declare module './registry' {
  interface Registry {
    arith: typeof Arith;
  }
}

/** A decimal text of any length such as "12.50000", or a plain number. */
export type Amount = string | number;

/** What is absent counts as 0, but is neither greater nor smaller than anything. */
type Maybe = Amount | null | undefined;

const FRACTION_DIGITS = 5;
const SCALE = 10n ** BigInt(FRACTION_DIGITS);

/** The power of ten of a unit and its text, the largest first. */
type Unit = readonly [exponent: number, text: string];

const UNITS: readonly Unit[] = [
  [32, '亿*4'],
  [28, '万亿*3'],
  [24, '亿亿亿'],
  [20, '万亿亿'],
  [16, '亿亿'],
  [12, '万亿'],
  [8, '亿'],
  [4, '万'],
];
const BALANCE_UNITS: readonly Unit[] = [[40, '亿*5'], [36, '万亿*4'], ...UNITS];
const HOURLY_UNITS: readonly Unit[] = [
  [32, '亿亿亿亿'],
  [24, '亿亿亿'],
  [16, '亿亿'],
  [8, '亿'],
];

/** Exact arithmetic on amounts with five fraction digits, and the short texts in which they are shown. */
export class Arith {
  static readonly _fixNumber = FRACTION_DIGITS;

  static add(a: Maybe, b: Maybe): string {
    return write(read(a) + read(b));
  }

  static sum(amounts: Maybe[]): string {
    return write(amounts.reduce<bigint>((total, amount) => total + read(amount), 0n));
  }

  static sub(a: Maybe, b: Maybe): string {
    return write(read(a) - read(b));
  }

  static mul(a: Maybe, b: Maybe): string {
    return write((read(a) * read(b)) / SCALE);
  }

  /** Nothing for a zero divisor. The other operations read that as "0". */
  static div(a: Maybe, b: Maybe): string | undefined {
    const divisor = read(b);
    if (divisor === 0n) {
      console.error(`被除数错误${b || 0}`);
      return undefined;
    }
    return write(read(a, 2 * FRACTION_DIGITS) / divisor);
  }

  // Comparisons look at the integer part only, and are false when an operand is absent.

  static isBig(a: Maybe, b: Maybe): boolean {
    return given(a, b) && compare(a, b) > 0;
  }

  static isBigSame(a: Maybe, b: Maybe): boolean {
    return given(a, b) && compare(a, b) >= 0;
  }

  static isSmall(a: Maybe, b: Maybe): boolean {
    return given(a, b) && compare(a, b) < 0;
  }

  static isSmallSame(a: Maybe, b: Maybe): boolean {
    return given(a, b) && compare(a, b) <= 0;
  }

  /** The integer parts, the larger first, with "not" behind them when that is b's. */
  static getMax(a: Maybe, b: Maybe): Maybe[] {
    if (!given(a, b)) return [a, b];
    const parts = [whole(a), whole(b)];
    return compare(a, b) < 0 ? [...parts.reverse(), 'not'] : parts;
  }

  static getNumberRemoveDian(x: Maybe): string {
    return whole(x);
  }

  /** The integer part of x ÷ 10^digits. */
  static divByNum(x: Maybe, digits: number): string {
    return whole(x).slice(0, -digits || undefined) || '0';
  }

  /** 23456 gives "2.3万". A unit applies once `minDigits` digits stand before it. */
  static getCostStrUnitNumber(x: Maybe, _unused?: unknown, minDigits = 1): string {
    if (!x) return '0';
    const [sign, digits] = splitSign(whole(x));
    const unit = unitOf(UNITS, digits, minDigits < 0 ? 1 : minDigits);
    if (!unit) return sign + digits;
    const [exponent, text] = unit;
    return `${sign}${digits.slice(0, -exponent)}.${digits.at(-exponent)}${text}`;
  }

  /** 234567890 gives "23,456.7万": the balances of the top bar. */
  static getStrUnitNumber(x: Maybe, minDigits = 5): string {
    if (!x) return '0';
    const digits = whole(x);
    const unit = unitOf(BALANCE_UNITS, digits, minDigits < 0 ? 5 : minDigits);
    if (!unit) return Arith.addCommasByNumber(digits);
    const [exponent, text] = unit;
    const next = digits.at(-exponent);
    return Arith.addCommasByNumber(digits.slice(0, -exponent)) + (next === '0' ? '' : `.${next}`) + text;
  }

  /** 23456789012 gives "234亿": the gold of an hour. */
  static coventNumberFormat(x: Maybe): string {
    if (!x) return '0';
    const digits = whole(x);
    const unit = unitOf(HOURLY_UNITS, digits, 3);
    if (!unit) return plain(x);
    const [exponent, text] = unit;
    return Arith.addCommasByNumber(digits.slice(0, -exponent)) + text;
  }

  /** The same in every language of the device: others group by points, and a point stands before the decimal. */
  static addCommasByNumber(x: Maybe): string {
    return Number(x ?? 0).toLocaleString('en-US');
  }
}

/** As decimal text without an exponent. */
function plain(x: Maybe): string {
  const text = String(x ?? '');
  if (typeof x !== 'number' || !text.includes('e')) return text;
  return x.toLocaleString('en-US', { useGrouping: false, maximumFractionDigits: 20 });
}

const whole = (x: Maybe) => plain(x).split('.')[0]!;

/** The amount times 10^digits, cut toward zero. */
function read(x: Maybe, digits = FRACTION_DIGITS): bigint {
  const [, sign, integer, fraction] = /^(-?)(\d*)\.?(\d*)/.exec(plain(x))!;
  const scaled = BigInt(integer + fraction!.slice(0, digits).padEnd(digits, '0'));
  return sign ? -scaled : scaled;
}

function write(scaled: bigint): string {
  const [sign, digits] = splitSign(scaled.toString());
  const padded = digits.padStart(FRACTION_DIGITS + 1, '0');
  const fraction = padded.slice(-FRACTION_DIGITS);
  return sign + padded.slice(0, -FRACTION_DIGITS) + (Number(fraction) ? `.${fraction}` : '');
}

const splitSign = (text: string) => (text.startsWith('-') ? ['-', text.slice(1)] : ['', text]) as [string, string];

const given = (a: Maybe, b: Maybe) => a != null && b != null;

/** Amounts carry no leading zeros, so the longer integer part is the greater. */
function compare(a: Maybe, b: Maybe): number {
  const [left, right] = [whole(a), whole(b)];
  return left.length - right.length || Number(left > right) - Number(left < right);
}

const unitOf = (units: readonly Unit[], digits: string, minDigits: number) =>
  units.find(([exponent]) => digits.length >= exponent + minDigits);
