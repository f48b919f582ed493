import { isSame, matches } from './loose';
import { reg } from './registry';

declare module './registry' {
  interface Registry {
    tool: typeof Tool;
  }
}

type Row = Record<string, unknown>;
type Rows<T> = readonly T[] | Record<string, T>;
type Point = { x: number; y: number };
type Rect = Point & { w: number; h: number };

const SAMPLED_FRAMES = 30;
const NAME_WIDTH = 12;

/** Small operations that everybody needs. */
export class Tool {
  static readonly frameSpeed = { FRAME_SPEED_FAST: 1, FRAME_SPEED_COMMON: 2, FRAME_SPEED_SLOW: 3 } as const;
  /** Frames per second, the latest last. */
  static frameDeltaList: number[] = [];
  static writablePath = '';

  // Callbacks and copies

  /** Binds the first argument. */
  static handler<D, A extends unknown[], R>(
    data: D,
    fn: (data: D, ...args: A) => R,
    target?: object,
  ): (...args: A) => R {
    return (...args) => fn.call(target ?? fn, data, ...args);
  }

  /** Copies lists and records all the way down; functions are shared. */
  static deepCopy<T>(value: T): T {
    if (Array.isArray(value)) return value.map(Tool.deepCopy) as T;
    if (typeof value !== 'object' || value === null) return value;
    return Object.fromEntries(Object.entries(value).map(([name, field]) => [name, Tool.deepCopy(field)])) as T;
  }

  /** Turns a decoded message into plain records, its 64-bit numbers into ordinary ones. */
  static deepCopyByProMsg(message: unknown): unknown {
    if (Array.isArray(message)) return message.map(Tool.deepCopyByProMsg);
    if (typeof message !== 'object' || message === null) return message;
    if ('toNumber' in message && typeof message.toNumber === 'function') return message.toNumber();
    return Object.fromEntries(Object.entries(message).map(([name, field]) => [name, Tool.deepCopyByProMsg(field)]));
  }

  static simpleCopy<T extends object, S extends object>(target: T, source: S): T & S {
    return Object.assign(target, source);
  }

  static pbMsgCopy<T extends object>(message: T, record: object): T {
    return Object.assign(message, record);
  }

  // Tables and lists. Values are compared loosely: the text "1" equals the number 1.

  /** The rows with all values of the filter, as copies unless `copy` is false; null without any. */
  static getDataListByKeyValue<T extends object>(table?: Rows<T> | null, filter?: Row | null, copy = true): T[] | null {
    if (!table || !filter) return null;
    const rows = Object.values<T>(table).filter(row => row && matches(row, filter));
    if (!rows.length) return null;
    return copy ? rows.map(Tool.deepCopy) : rows;
  }

  static convertToKeyList<T extends object>(
    list: Rows<T> | null | undefined,
    key: keyof T,
    copy?: boolean | 1,
  ): Record<string, T> {
    const rows = Object.values<T>(list ?? {});
    return Object.fromEntries(rows.map(row => [String(row[key]), copy ? Tool.deepCopy(row) : row]));
  }

  /** The index; null when there is no such element. */
  static arrayHaveTheValue(list: readonly unknown[] | null | undefined, value: unknown): number | null {
    const index = list?.findIndex(element => isSame(element, value)) ?? -1;
    return index < 0 ? null : index;
  }

  /** Removes the first fitting row, from a copy or in place. */
  static delForkeyValue<T extends object>(list: T[], key: keyof T, value: unknown, inPlace = false): T[] {
    const rows = inPlace ? list : [...list];
    const index = rows.findIndex(row => isSame(row[key], value));
    if (index >= 0) rows.splice(index, 1);
    return rows;
  }

  /** Changes a field of the first row whose key is exactly the value. */
  static updateArrForKeyVal<T extends object, F extends keyof T>(
    list: T[],
    key: keyof T,
    value: unknown,
    field: F,
    newValue: T[F],
  ): void {
    const row = list.find(one => one[key] === value);
    if (row) row[field] = newValue;
  }

  /** A new list; rows with equal keys come out in reverse. */
  static quickSortByKey<T extends object>(list: T[], key: keyof T, descending = false): T[] {
    if (list.length < 2) return list;
    const sign = descending ? -1 : 1;
    return [...list].reverse().sort((a, b) => sign * (Number(a[key]) - Number(b[key])));
  }

  static isArray(value: unknown): value is unknown[] {
    return Array.isArray(value);
  }

  // Texts

  static strIsNullOrEmpty(text: unknown): boolean {
    return !text;
  }

  static strIsHaveKong(text?: string | null): boolean {
    return !text || text.includes(' ');
  }

  /** 7 with a width of 5 gives "00007"; a longer number keeps its last digits. */
  static prefixInteger(value: number | string, width: number): string {
    return String(value).padStart(width, '0').slice(-width);
  }

  /** Wide characters take two places, all others one. */
  static getStrLen(text?: string | null): number {
    let width = 0;
    for (let i = 0; i < (text?.length ?? 0); i++) width += text!.charCodeAt(i) > 255 ? 2 : 1;
    return width;
  }

  static getStrRemoveRichTextLen(text?: string | null): number {
    return Tool.getStrLen(text?.replace(/<.*?>/g, ''));
  }

  /** The beginning of a text. A wide character may reach beyond the width. */
  static subStringForLen(text: string | null | undefined, width: number, ellipsis = false): string {
    let taken = '';
    let room = width;
    for (const character of text ?? '') {
      if (room <= 0) return ellipsis ? `${taken}...` : taken;
      taken += character;
      room -= Tool.getStrLen(character);
    }
    return taken;
  }

  static subNameLen(name?: string | null): string {
    return Tool.subStringForLen(name, NAME_WIDTH, true);
  }

  /** Counts three bytes a character, as the server does for names and notices. */
  static truncateStringInBytes(text: string, maxBytes?: number): string {
    if (!text || !maxBytes) return text;
    const size = new TextEncoder().encode(text).length;
    if (Math.ceil(size / 3) * 3 <= maxBytes) return text;
    return text.slice(0, Math.floor(maxBytes / 3)).replace(/[\uD800-\uDBFF]$/, '');
  }

  static getLineStr(text: string): string {
    return text.replaceAll('|', '\n');
  }

  /** "0_2_5" gives "1区 3街 6号". */
  static getStringFromPos(text: string): string {
    const parts = text.split('_');
    if (parts.length !== 3) return text;
    const [district, street, house] = parts.map(part => Number(part) + 1);
    return `${district}区 ${street}街 ${house}号`;
  }

  // Chance

  /** 0 to n - 1. */
  static getRandom(n: number): number {
    return Math.floor(Math.random() * n);
  }

  /** From a to b inclusive, 0 unless 0 < a <= b. */
  static getRandomByDis(a: number, b: number): number {
    return a > 0 && a <= b ? a + Tool.getRandom(b - a + 1) : 0;
  }

  /** A surname and a given name; empty while the names are not loaded. */
  static createName(): string {
    const { db } = reg;
    if (!db.NameDataDB) return '';
    const parts = Object.values(db.NameDataDB);
    db.surNameStrs ??= parts.map(part => part.surname).filter(Boolean);
    db.playNameStrs ??= parts.map(part => part.name).filter(Boolean);
    const draw = (names: string[]) => names[Tool.getRandom(names.length)] ?? '';
    return draw(db.surNameStrs) + draw(db.playNameStrs);
  }

  // Banned words, matched exactly

  static isHaveDirtyByStr(text: string): boolean {
    return bannedWords().some(word => text.includes(word));
  }

  static getShieldedStr(text: string): string {
    return bannedWords()
      .filter(word => text.includes(word))
      .reduce((masked, word) => masked.replaceAll(word, '***'), text);
  }

  // Device

  static copyClipboard(text?: string | null): void {
    if (globalThis.CommonControl) globalThis.CommonControl.copyText(text ?? '');
    else if (!copyInPage(text)) return;
    reg.commonUi.createShowTipInfo('复制成功！');
  }

  /** The app opens the address; a browser loads the page anew. */
  static goToUrl(url: string): void {
    if (globalThis.CommonControl) globalThis.CommonControl.openUrl(url);
    else location.reload();
  }

  static getWritablePath(): string {
    Tool.writablePath ||= globalThis.CommonControl?.getWritablePath() ?? '';
    return Tool.writablePath;
  }

  // Frame rate and geometry

  /** Once a frame, with the duration of the last one in seconds. */
  static insertFrameDeltaTime(seconds: number): void {
    Tool.frameDeltaList = [...Tool.frameDeltaList, 1 / seconds].slice(-SAMPLED_FRAMES);
  }

  static getFrameSpeedBySec(): number {
    const rates = Tool.frameDeltaList;
    return Math.floor(rates.reduce((sum, rate) => sum + rate, 0) / (rates.length || 1));
  }

  static getFrameSpeedTypeBySec(): number {
    const rate = Tool.getFrameSpeedBySec();
    const { FRAME_SPEED_FAST, FRAME_SPEED_COMMON, FRAME_SPEED_SLOW } = Tool.frameSpeed;
    return rate >= 43 ? FRAME_SPEED_FAST : rate >= 30 ? FRAME_SPEED_COMMON : FRAME_SPEED_SLOW;
  }

  static isContainsPoint(point: Point, { x, y, w, h }: Rect): boolean {
    return Tool.isContainsXY(point.x, point.y, x, y, x + w, y + h);
  }

  static isContainsXY(px: number, py: number, x1: number, y1: number, x2: number, y2: number): boolean {
    return px >= x1 && px <= x2 && py >= y1 && py <= y2;
  }
}

/** The list arrives some time after the start. */
const bannedWords = () => reg.dirty?.shieldStr ?? [];

/** Through a hidden text area: the clipboard interface is missing on pages without https. */
function copyInPage(text?: string | null): boolean {
  console.log('复制');
  if (!text) return false;
  const area = document.createElement('textarea');
  area.value = text;
  area.readOnly = true;
  area.style.cssText = 'position: absolute; left: -9999px; font-size: 12pt';
  const selection = getSelection();
  const before = selection?.rangeCount ? selection.getRangeAt(0) : null;
  document.body.append(area);
  area.select();
  area.setSelectionRange(0, text.length);
  const copied = runCopyCommand();
  area.remove();
  if (before) {
    selection?.removeAllRanges();
    selection?.addRange(before);
  }
  return copied;
}

function runCopyCommand(): boolean {
  try {
    return document.execCommand('copy');
  } catch {
    return false;
  }
}
