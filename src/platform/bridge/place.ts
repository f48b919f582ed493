import { settings } from '../settings';
import type { Answer } from './GameSDKInterface';

/** Where the caller's address is: its JSON stands in the text of a script, which is read and never run. */
const LOOKUP = `${settings.placeLookup}/cityjson?ie=utf-8`;
const COUNTRY = '中国';

/** Finds a city that the first lookup doesn't name. */
type Fallback = (ip: string, done: (place: Answer) => void) => void;

export async function findPlace(done: (place: Answer) => void, fallback?: Fallback): Promise<void> {
  const text = settings.placeLookup
    ? await fetch(LOOKUP)
        .then(response => (response.ok ? response.text() : null))
        .catch(() => null)
    : null;
  if (text === null) {
    done({ code: 1, msg: 'Net error.' });
    return;
  }
  const found = recordIn(text);
  if (!found) done({ code: 1, msg: "'returnCitySN' not defined." });
  else if (fallback && !found.cname.includes('市')) fallback(found.cip, done);
  else done({ code: 0, country: COUNTRY, ...partsOf(found.cname) });
}

function recordIn(text: string): { cip: string; cname: string } | null {
  try {
    const { cip, cname } = JSON.parse(/returnCitySN\s*=\s*(\{[^}]*\})/.exec(text)?.[1] ?? '');
    return { cip: String(cip ?? ''), cname: String(cname ?? '') };
  } catch {
    return null;
  }
}

/** "广东省深圳市" into its two names. What belongs to no province is a city and a province at once. */
function partsOf(name: string): { province: string; city: string } {
  const place = name.slice(0, name.indexOf('市') + 1);
  const mark = ['省', '自治区'].find(end => place.includes(end));
  if (!mark) return { province: place, city: place };
  const end = place.indexOf(mark);
  return { province: place.slice(0, end), city: place.slice(end + mark.length) };
}

interface Names {
  names?: { 'zh-CN'?: string };
}

/** The answer of the second lookup, which knows addresses all over the world. */
export function worldPlace({ code, response }: { code?: number; response?: unknown }): Answer {
  try {
    const { city, subdivisions }: { city?: Names; subdivisions?: Names[] } = code ? null : JSON.parse(String(response));
    const name = city?.names?.['zh-CN'] ?? '';
    return { code: 0, country: COUNTRY, city: name, province: (name && subdivisions?.[0]?.names?.['zh-CN']) || '' };
  } catch {
    return { code: 1 };
  }
}
