import { complain } from './complain';

/** What the device remembers under a key. A store that is full or blocked only forgets. */
export function readStored<T extends object>(key: string): T | null {
  try {
    const stored: unknown = JSON.parse(localStorage.getItem(key) || 'null');
    return typeof stored === 'object' ? (stored as T | null) : null;
  } catch (error) {
    complain(`the stored ${key} does not parse`, error);
    return null;
  }
}

export function writeStored(key: string, record: object): void {
  try {
    localStorage.setItem(key, JSON.stringify(record));
  } catch (error) {
    complain('the device stores nothing', error);
  }
}
