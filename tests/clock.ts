/** Each file of tests begins on the same Wednesday at ten, since what is open in town depends on the day and the hour. */
const MORNING = Date.parse('2026-06-10T10:00+08:00');
const shift = MORNING - Date.now();

globalThis.Date = class Clock extends Date {
  static override now = () => super.now() + shift;

  constructor(...parts: unknown[]) {
    super(...((parts.length ? parts : [Clock.now()]) as [number]));
  }
} as DateConstructor;
