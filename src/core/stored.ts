import { complain } from './complain';

/** The second one lasts as long as the page's window. */
type Store = 'localStorage' | 'sessionStorage';

/** What the device remembers under a key. A store that is full or blocked only forgets. */
export function readStored<T extends object>(key: string, store: Store = 'localStorage'): T | null {
  try {
    const stored: unknown = JSON.parse(globalThis[store].getItem(key) || 'null');
    return typeof stored === 'object' ? (stored as T | null) : null;
  } catch (error) {
    complain(`the stored ${key} does not parse`, error);
    return null;
  }
}

export function writeStored(key: string, record: object, store: Store = 'localStorage'): void {
  try {
    globalThis[store].setItem(key, JSON.stringify(record));
  } catch (error) {
    complain('the device stores nothing', error);
  }
}
