import { zh } from './texts/zh';

declare module './registry' {
  interface Registry {
    lang: typeof Lang;
  }
}

declare global {
  /** The same as `reg.lang`, for the console. */
  var LANG: typeof Lang;
}

/** Some texts are numbered, and their screens put the key together. */
export type TextKey =
  | keyof typeof zh
  | `JZ_need_talents_quality${number}`
  | `DX_dateDes${number}`
  | `MissionDifficulty${number}`
  | `ZJ_xingjiLab${number}`
  | `talentLay_btnSpr${number}_lab`;
type Value = string | number;

const tables = { zh };

/** The fixed texts of the screens by their keys. */
export class Lang {
  private static texts: Readonly<Record<string, string>> = zh;

  static init(language: keyof typeof tables): void {
    Lang.texts = tables[language];
  }

  /** The text with {0}, {1} ... replaced by the values, or with {name} by the fields of a record. */
  static get(key: TextKey, ...values: Value[] | [Record<string, Value>]): string {
    console.assert(Boolean(key), 'key 为空');
    const text = Object.hasOwn(Lang.texts, key) ? Lang.texts[key]! : key;
    const fields = new Map(Object.entries(typeof values[0] === 'object' ? values[0] : values));
    // In one go: a player may be called "{1}".
    return text.replace(/{(\w+)}/g, (place, name) => String(fields.get(name) ?? place));
  }
}
