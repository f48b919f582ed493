/**
 * Keeps callbacks by name and passes one argument to all of them, in the order in which they were
 * registered.
 */
declare module './registry' {
  interface Registry {
    eventDisMgr: EventDistMgr;
  }
}

type Callback = (argument: unknown) => void;

/** One callback for each event name; the first that registers stays. */
export class EventDistMgr {
  private _event = new Map<string, Callback>();

  init(): void {
    this._event.clear();
  }

  /**
   * To replace a callback, call destroyEvent first; a second registration is dropped silently.
   */
  registerEvent(name: string, callback: Callback): void {
    if (!this._event.has(name)) this._event.set(name, callback);
  }

  destroyEvent(name: string): void {
    this._event.delete(name);
  }

  /**
   * Names play no part here. A callback that throws keeps the later ones from running.
   */
  updataEvent(argument: unknown): void {
    for (const callback of this._event.values()) callback(argument);
  }
}
