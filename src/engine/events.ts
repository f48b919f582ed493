import { report } from './errors';

export type Listener<T = unknown> = (event: T) => void;

interface Entry {
  name: string;
  listener: Listener<never>;
  once: boolean;
}

/** Most nodes never get a listener. */
const NONE: Entry[] = [];

/** Listeners by name. They may be added and removed while an event is delivered. */
export class Emitter {
  private entries = NONE;

  on<T>(name: string, listener: Listener<T>): void {
    this.entries = [...this.entries, { name, listener, once: false }];
  }

  once<T>(name: string, listener: Listener<T>): void {
    this.entries = [...this.entries, { name, listener, once: true }];
  }

  /** Without a listener all listeners of that name go. */
  off(name: string, listener?: Listener<never>): void {
    this.entries = this.entries.filter(entry => entry.name !== name || (listener && entry.listener !== listener));
  }

  has(name: string): boolean {
    return this.entries.some(entry => entry.name === name);
  }

  /** Is there any listener at all? */
  get any(): boolean {
    return this.entries.length > 0;
  }

  emit(name: string, event?: unknown): void {
    for (const entry of this.entries) {
      if (entry.name !== name || !this.entries.includes(entry)) continue;
      if (entry.once) this.entries = this.entries.filter(other => other !== entry);
      try {
        entry.listener(event as never);
      } catch (error) {
        report(error);
      }
    }
  }
}
