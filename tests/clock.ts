/** Every test begins on the same Wednesday at ten, since what is open in town depends on the day and the hour. */
const MORNING = Date.parse('2026-06-10T10:00+08:00');

const RealDate = Date;
const shift = MORNING - RealDate.now();

globalThis.Date = class extends RealDate {
  static override now(): number {
    return RealDate.now() + shift;
  }

  constructor(...parts: [] | ConstructorParameters<typeof RealDate>) {
    super(...(parts.length ? parts : [RealDate.now() + shift]) as [number]);
  }
} as DateConstructor;
